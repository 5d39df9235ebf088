/*
 * Heading and hint for the display name, which the profile shows.
 */
import type {TranslationTable} from '@src/languages/types';

export const displayNamePage = {
    headerTitle: '显示名称',
    isShownOnProfile: '您的显示名称会显示在个人资料中。',
} satisfies TranslationTable['displayNamePage'];

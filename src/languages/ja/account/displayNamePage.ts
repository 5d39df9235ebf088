/*
 * Supplies the Japanese title and hint for the display name.
 */
import type {TranslationTable} from '@src/languages/types';

export const displayNamePage = {
    headerTitle: '表示名',
    isShownOnProfile: '表示名はプロフィールに表示されます。',
} satisfies TranslationTable['displayNamePage'];

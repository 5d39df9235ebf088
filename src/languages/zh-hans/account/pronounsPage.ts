/*
 * Search hint for pronouns and the note that the profile shows them.
 */
import type {TranslationTable} from '@src/languages/types';

export const pronounsPage = {
    isShownOnProfile: '您的代词会显示在个人资料中。',
    placeholderText: '搜索以查看选项',
    pronouns: '代词',
} satisfies TranslationTable['pronounsPage'];

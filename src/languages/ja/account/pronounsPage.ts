/*
 * Supplies the Japanese heading, search hint and visibility note for choosing pronouns.
 */
import type {TranslationTable} from '@src/languages/types';

export const pronounsPage = {
    isShownOnProfile: '代名詞はプロフィールに表示されます。',
    placeholderText: '検索して候補を表示',
    pronouns: '代名詞',
} satisfies TranslationTable['pronounsPage'];

/*
 * Japanese text for a people list that is still empty.
 */
import type {TranslationTable} from '@src/languages/types';

export const emptyList = {
    create: {
        subtitleText: '上に名前、メールアドレス、電話番号を入力して、相手を検索または招待してください。',
        title: 'まだ誰もいません',
    },
} satisfies TranslationTable['emptyList'];

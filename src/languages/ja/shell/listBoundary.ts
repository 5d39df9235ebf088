/*
 * Japanese error and retry label for a message list that failed to load more.
 */
import type {TranslationTable} from '@src/languages/types';

export const listBoundary = {
    errorMessage: 'メッセージの追加読み込み中にエラーが発生しました',
    tryAgain: '再試行',
} satisfies TranslationTable['listBoundary'];

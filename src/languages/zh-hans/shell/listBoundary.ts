/*
 * Chinese error and retry label for loading more messages.
 */
import type {TranslationTable} from '@src/languages/types';

export const listBoundary = {
    errorMessage: '加载更多消息时发生错误',
    tryAgain: '重试',
} satisfies TranslationTable['listBoundary'];

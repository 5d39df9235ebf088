/*
 * Provides Japanese typing-indicator texts, with identical wording for one typist and several.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportTypingIndicator = {
    areTyping: '入力中...',
    isTyping: '入力中...',
    multipleMembers: '複数のメンバー',
} satisfies TranslationTable['reportTypingIndicator'];

/*
 * Typing notices in Chinese, where singular and plural share the same wording.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportTypingIndicator = {
    areTyping: '正在输入...',
    isTyping: '正在输入...',
    multipleMembers: '多位成员',
} satisfies TranslationTable['reportTypingIndicator'];

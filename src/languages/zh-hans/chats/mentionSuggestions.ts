/*
 * Explains in Chinese that a mention notifies everyone in the conversation.
 */
import type {TranslationTable} from '@src/languages/types';

export const mentionSuggestions = {
    hereAlternateText: '通知此对话中的所有人',
} satisfies TranslationTable['mentionSuggestions'];

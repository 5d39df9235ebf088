/*
 * Describes in Japanese the mention that notifies everyone in the conversation.
 */
import type {TranslationTable} from '@src/languages/types';

export const mentionSuggestions = {
    hereAlternateText: 'この会話の全員に通知',
} satisfies TranslationTable['mentionSuggestions'];

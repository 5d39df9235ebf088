/*
 * Supplies the Portuguese hint for a mention that notifies everyone in the conversation.
 */
import type {TranslationTable} from '@src/languages/types';

export const mentionSuggestions = {
    hereAlternateText: 'Notificar todos nesta conversa',
} satisfies TranslationTable['mentionSuggestions'];

/*
 * French hint explaining that the mention notifies everyone in the conversation.
 */
import type {TranslationTable} from '@src/languages/types';

export const mentionSuggestions = {
    hereAlternateText: 'Notifier tout le monde dans cette conversation',
} satisfies TranslationTable['mentionSuggestions'];

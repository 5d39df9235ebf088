/*
 * German hint that the mention notifies everyone in the conversation.
 */
import type {TranslationTable} from '@src/languages/types';

export const mentionSuggestions = {
    hereAlternateText: 'Benachrichtige alle in diesem Gespräch',
} satisfies TranslationTable['mentionSuggestions'];

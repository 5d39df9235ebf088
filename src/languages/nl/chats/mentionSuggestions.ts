/*
 * Dutch explanation of a mention that notifies everyone in the conversation.
 */
import type {TranslationTable} from '@src/languages/types';

export const mentionSuggestions = {
    hereAlternateText: 'Iedereen in dit gesprek een melding sturen',
} satisfies TranslationTable['mentionSuggestions'];

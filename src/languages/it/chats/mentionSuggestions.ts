/*
 * Describes in Italian the mention that notifies everyone in the conversation.
 */
import type {TranslationTable} from '@src/languages/types';

export const mentionSuggestions = {
    hereAlternateText: 'Avvisa tutti in questa conversazione',
} satisfies TranslationTable['mentionSuggestions'];

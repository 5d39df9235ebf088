/*
 * Describes in Spanish the mention that notifies everyone in the conversation.
 */
import type {TranslationTable} from '@src/languages/types';

export const mentionSuggestions = {
    hereAlternateText: 'Avisar a todos en esta conversación',
} satisfies TranslationTable['mentionSuggestions'];

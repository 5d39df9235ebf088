import type {TranslationTable} from '@src/languages/types';

export const mentionSuggestions = {
    hereAlternateText: 'Powiadom wszystkich w tej rozmowie',
} satisfies TranslationTable['mentionSuggestions'];

/*
 * Polish texts for a general failure screen.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * helpTextValetor ends with "napisz do", so a contact must follow it.
 */
export const genericErrorPage = {
    body: {
        helpTextValetor: 'Zamknij aplikację i otwórz ją ponownie lub napisz do',
    },
    cannotBeShown: 'Nie można tego wyświetlić.',
    refresh: 'Odśwież',
    title: 'O nie, coś poszło nie tak!',
} satisfies TranslationTable['genericErrorPage'];

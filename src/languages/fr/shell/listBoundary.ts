/*
 * Holds the French error and retry label for a failed load of further messages.
 */
import type {TranslationTable} from '@src/languages/types';

export const listBoundary = {
    errorMessage: "Une erreur s'est produite lors du chargement de plus de messages",
    tryAgain: 'Réessayez',
} satisfies TranslationTable['listBoundary'];

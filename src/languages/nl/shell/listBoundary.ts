/*
 * Supplies the Dutch error and retry label for when loading more messages fails.
 */
import type {TranslationTable} from '@src/languages/types';

export const listBoundary = {
    errorMessage: 'Er is een fout opgetreden bij het laden van meer berichten',
    tryAgain: 'Probeer het opnieuw',
} satisfies TranslationTable['listBoundary'];

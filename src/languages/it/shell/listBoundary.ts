/*
 * Italian error and retry label for when loading more messages fails.
 */
import type {TranslationTable} from '@src/languages/types';

export const listBoundary = {
    errorMessage: 'Si è verificato un errore durante il caricamento di altri messaggi',
    tryAgain: 'Riprova',
} satisfies TranslationTable['listBoundary'];

/*
 * Polish texts for a failure while loading further messages, with a retry label.
 */
import type {TranslationTable} from '@src/languages/types';

export const listBoundary = {
    errorMessage: 'Wystąpił błąd podczas wczytywania kolejnych wiadomości',
    tryAgain: 'Spróbuj ponownie',
} satisfies TranslationTable['listBoundary'];

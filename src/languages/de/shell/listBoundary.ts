/*
 * German error and retry text for a message list that could not load further entries.
 */
import type {TranslationTable} from '@src/languages/types';

export const listBoundary = {
    errorMessage: 'Beim Laden weiterer Nachrichten ist ein Fehler aufgetreten.',
    tryAgain: 'Versuchen Sie es erneut.',
} satisfies TranslationTable['listBoundary'];

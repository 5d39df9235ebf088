/*
 * Supplies the Dutch wording for a failed data load; the subtitle ends in "contact op met" and
 * needs a contact appended.
 */
import type {TranslationTable} from '@src/languages/types';

export const openAppFailureModal = {
    refreshAndTryAgain: 'Vernieuwen en opnieuw proberen',
    subtitle:
        'We konden niet al uw gegevens laden. We zijn op de hoogte en onderzoeken het probleem. Als dit aanhoudt, neem dan contact op met',
    title: 'Er is iets misgegaan...',
} satisfies TranslationTable['openAppFailureModal'];

/*
 * Supplies the Dutch wording for a general failure; the help text stops at "contact op met", so a
 * contact must follow it.
 */
import type {TranslationTable} from '@src/languages/types';

export const genericErrorPage = {
    body: {
        helpTextValetor: 'Sluit de app en open hem opnieuw, of neem contact op met',
    },
    cannotBeShown: 'Dit kan niet worden getoond.',
    refresh: 'Vernieuwen',
    title: 'O nee, er is iets misgegaan!',
} satisfies TranslationTable['genericErrorPage'];

/*
 * German messages for names that are refused: a reserved word, a comma or semicolon, or an empty
 * first name.
 */
import type {TranslationTable} from '@src/languages/types';

export const personalDetails = {
    error: {
        containsReservedWord: 'Der Name darf die Wörter Tallivo und Valetor nicht enthalten',
        hasInvalidCharacter: 'Der Name darf kein Komma und kein Semikolon enthalten',
        requiredFirstName: 'Der Vorname darf nicht leer sein',
    },
} satisfies TranslationTable['personalDetails'];

/*
 * Dutch errors for a name with reserved words, a comma or semicolon, or no first name.
 */
import type {TranslationTable} from '@src/languages/types';

export const personalDetails = {
    error: {
        containsReservedWord: 'Naam mag de woorden Tallivo of Valetor niet bevatten',
        hasInvalidCharacter: 'Naam mag geen komma of puntkomma bevatten',
        requiredFirstName: 'Voornaam mag niet leeg zijn',
    },
} satisfies TranslationTable['personalDetails'];

/*
 * Supplies the Italian validation errors for a name that is empty, holds a comma or semicolon, or
 * uses a reserved word.
 */
import type {TranslationTable} from '@src/languages/types';

export const personalDetails = {
    error: {
        containsReservedWord: 'Il nome non può contenere le parole Tallivo o Valetor',
        hasInvalidCharacter: 'Il nome non può contenere una virgola o un punto e virgola',
        requiredFirstName: 'Il nome non può essere vuoto',
    },
} satisfies TranslationTable['personalDetails'];

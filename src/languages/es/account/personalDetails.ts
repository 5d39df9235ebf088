/*
 * Provides the Spanish validation errors for a name: reserved words, commas or semicolons, and an
 * empty first name.
 */
import type {TranslationTable} from '@src/languages/types';

export const personalDetails = {
    error: {
        containsReservedWord: 'El nombre no puede contener las palabras Tallivo o Valetor',
        hasInvalidCharacter: 'El nombre no puede contener comas ni punto y coma',
        requiredFirstName: 'El nombre no puede estar vacío',
    },
} satisfies TranslationTable['personalDetails'];

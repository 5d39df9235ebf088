/*
 * Gives the validation errors for a display name: reserved words, commas or semicolons, and a
 * blank first name.
 */
import type {TranslationTable} from '@src/languages/types';

export const personalDetails = {
    error: {
        containsReservedWord: 'O nome não pode conter as palavras Tallivo ou Valetor',
        hasInvalidCharacter: 'O nome não pode conter vírgula nem ponto e vírgula',
        requiredFirstName: 'O nome não pode ficar em branco',
    },
} satisfies TranslationTable['personalDetails'];

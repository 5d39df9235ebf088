/*
 * Supplies French validation messages for names: reserved words, commas or semicolons, and an
 * empty first name.
 */
import type {TranslationTable} from '@src/languages/types';

export const personalDetails = {
    error: {
        containsReservedWord: 'Le nom ne peut pas contenir les mots Tallivo ou Valetor',
        hasInvalidCharacter: 'Le nom ne peut pas contenir de virgule ou de point-virgule',
        requiredFirstName: 'Le prénom ne peut pas être vide',
    },
} satisfies TranslationTable['personalDetails'];

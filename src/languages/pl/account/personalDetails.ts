/*
 * Polish validation errors for a person's name: reserved words, a comma or semicolon, and an empty
 * first name.
 */
import type {TranslationTable} from '@src/languages/types';

export const personalDetails = {
    error: {
        containsReservedWord: 'Nazwa nie może zawierać słów Tallivo ani Valetor',
        hasInvalidCharacter: 'Nazwa nie może zawierać przecinka ani średnika',
        requiredFirstName: 'Imię nie może być puste',
    },
} satisfies TranslationTable['personalDetails'];

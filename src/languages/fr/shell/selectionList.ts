/*
 * Supplies the French label for a people search field.
 */
import type {TranslationTable} from '@src/languages/types';

export const selectionList = {
    nameEmailOrPhoneNumber: 'Nom, e-mail ou numéro de téléphone',
} satisfies TranslationTable['selectionList'];

/*
 * Italian label for a people search field.
 */
import type {TranslationTable} from '@src/languages/types';

export const selectionList = {
    nameEmailOrPhoneNumber: 'Nome, email o numero di telefono',
} satisfies TranslationTable['selectionList'];

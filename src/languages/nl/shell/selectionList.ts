/*
 * Supplies the Dutch label for searching people by name, email or phone.
 */
import type {TranslationTable} from '@src/languages/types';

export const selectionList = {
    nameEmailOrPhoneNumber: 'Naam, e-mail of telefoonnummer',
} satisfies TranslationTable['selectionList'];

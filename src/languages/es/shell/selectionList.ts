/*
 * Spanish label for a field that takes a name, an email address or a phone number.
 */
import type {TranslationTable} from '@src/languages/types';

export const selectionList = {
    nameEmailOrPhoneNumber: 'Nombre, correo electrónico o teléfono',
} satisfies TranslationTable['selectionList'];

/*
 * Brazilian Portuguese prompt for finding people by name, email or phone.
 */
import type {TranslationTable} from '@src/languages/types';

export const selectionList = {
    nameEmailOrPhoneNumber: 'Nome, e-mail ou telefone',
} satisfies TranslationTable['selectionList'];

/*
 * German label for a search field that accepts a name, email or phone number.
 */
import type {TranslationTable} from '@src/languages/types';

export const selectionList = {
    nameEmailOrPhoneNumber: 'Name, E-Mail oder Telefonnummer',
} satisfies TranslationTable['selectionList'];

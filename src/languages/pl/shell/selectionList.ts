/*
 * Polish prompt naming what identifies a person: name, e-mail or phone number.
 */
import type {TranslationTable} from '@src/languages/types';

export const selectionList = {
    nameEmailOrPhoneNumber: 'Imię, e-mail lub numer telefonu',
} satisfies TranslationTable['selectionList'];

/*
 * Japanese prompt for searching people by name, email address or phone number.
 */
import type {TranslationTable} from '@src/languages/types';

export const selectionList = {
    nameEmailOrPhoneNumber: '名前、メールアドレス、電話番号',
} satisfies TranslationTable['selectionList'];

/*
 * Holds the Chinese label for searching people by contact details.
 */
import type {TranslationTable} from '@src/languages/types';

export const selectionList = {
    nameEmailOrPhoneNumber: '姓名、电子邮件或电话号码',
} satisfies TranslationTable['selectionList'];

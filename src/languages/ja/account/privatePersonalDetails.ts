/*
 * Supplies the Japanese labels, prompts and input errors for legal name, birth date, address and
 * phone number.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const privatePersonalDetails = {
    address: '住所',
    enterAddress: '住所を入力してください',
    enterDateOfBirth: '生年月日を入力してください',
    enterLegalName: '法的氏名を入力してください',
    enterPhoneNumber: '電話番号を入力してください',
    error: {
        // より後 excludes the given date, so this wording fits a strict lower bound.
        dateShouldBeAfter: ({dateString}) => `${dateString}より後の日付にしてください`,
        dateShouldBeBefore: ({dateString}) => `${dateString}より前の日付にしてください`,
        hasInvalidCharacter: '名前はローマ字で入力してください',
        // Both the argument and zipFormat may be left out; the text then ends after the first
        // statement. With zipFormat 12345 it goes on with 。許容される形式: 12345.
        incorrectZipFormat: ({zipFormat} = {}) => `無効な郵便番号形式です${zipFormat ? `。許容される形式: ${zipFormat}` : ''}`,
        invalidPhoneNumber: () => `有効な電話番号を入力してください（例: ${CONST.EXAMPLE_PHONE_NUMBER}）`,
    },
    legalFirstName: '法的な名前',
    legalLastName: '法的な姓',
    legalName: '法的氏名',
    personalDetails: '個人情報',
    privateDataMessage: 'これらの情報は旅行と支払いに使用されます。公開プロフィールに表示されることはありません。',
} satisfies TranslationTable['privatePersonalDetails'];

/*
 * Japanese wording for collecting the user's own legal name, birth date, address, phone number and
 * last four SSN digits.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Several keys hold the same sentence, such as enterYourAddress and whatsYourAddress, or dontWorry
 * and noPersonalChecks, so change such pairs together.
 */
export const personalInfoStep = {
    address: '住所',
    byAddingThisBankAccount: 'この銀行口座を追加すると、次の内容を読み、理解し、同意したものとみなされます:',
    dontWorry: '個人の信用調査は行いませんのでご安心ください！',
    enterTheLast4: '社会保障番号の下4桁を入力してください',
    enterYourAddress: '住所を入力してください',
    enterYourDateOfBirth: '生年月日を入力してください',
    enterYourLegalFirstAndLast: '法的氏名を入力してください',
    last4SSN: 'SSNの下4桁',
    legalFirstName: '法的な名前',
    legalLastName: '法的な姓',
    legalName: '法的氏名',
    letsDoubleCheck: '内容に間違いがないか確認しましょう。',
    noPersonalChecks: '個人の信用調査は行いませんのでご安心ください！',
    personalInfo: '個人情報',
    weNeedThisToVerify: 'ウォレットの確認に必要です。',
    whatsYourAddress: '住所を入力してください',
    whatsYourDOB: '生年月日を入力してください',
    whatsYourLegalName: '法的氏名を入力してください',
    whatsYourPhoneNumber: '電話番号を入力してください',
    whatsYourSSN: '社会保障番号の下4桁を入力してください',
} satisfies TranslationTable['personalInfoStep'];

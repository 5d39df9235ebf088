/*
 * Japanese wording for collecting the owners of a company: questions about who holds a share, then
 * an owner's legal name, birth date, address and last four SSN digits.
 */
import type {TranslationTable} from '@src/languages/types';

export const beneficialOwnerInfoStep = {
    address: '住所',
    // Asks whether there are further owners, whereas doAnyIndividualOwn25percent asks whether
    // there are any at all.
    areThereMoreIndividualsWhoOwn25percent: ({companyName}) => `${companyName}の25%以上を所有する個人は他にもいますか？`,
    byAddingThisBankAccount: 'この銀行口座を追加すると、次の内容を読み、理解し、同意したものとみなされます:',
    companyOwner: '会社の所有者',
    doAnyIndividualOwn25percent: ({companyName}) => `${companyName}の25%以上を所有する個人はいますか？`,
    // Asks about the user's own share rather than that of other individuals.
    doYouOwn25percent: ({companyName}) => `あなたは${companyName}の25%以上を所有していますか？`,
    dontWorry: '個人の信用調査は行いませんのでご安心ください！',
    enterLegalFirstAndLastName: '所有者の法的氏名を入力してください',
    enterTheDateOfBirthOfTheOwner: 'オーナーの生年月日を入力してください',
    enterTheLast4: '所有者の社会保障番号の下4桁を入力してください',
    enterTheOwnersAddress: 'オーナーの住所を入力してください',
    last4SSN: 'SSNの下4桁',
    legalFirstName: '法的な名前',
    legalLastName: '法的な姓',
    legalName: '法的氏名',
    letsDoubleCheck: '内容に間違いがないか確認しましょう。',
    owners: '所有者',
    regulationRequiresUsToVerifyTheIdentity: '規制により、事業の25%超を所有するすべての個人の本人確認が必要です。',
} satisfies TranslationTable['beneficialOwnerInfoStep'];

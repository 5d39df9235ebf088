/*
 * Japanese headings for the steps of adding a personal bank account, from country and currency
 * through account details to confirmation. The confirmation subheading tells the user to tick the
 * terms before confirming.
 */
import type {TranslationTable} from '@src/languages/types';

export const addPersonalBankAccount = {
    acceptTerms: '利用規約に同意します。',
    accountDetailsStepHeader: '口座情報を入力してください',
    accountHolderInformationStepHeader: '口座名義人の情報を入力してください',
    accountTypeStepHeader: '口座の種類を選択してください',
    bankInformationStepHeader: '銀行情報を入力してください',
    confirmationStepHeader: '入力内容を確認してください。',
    confirmationStepSubHeader: '以下の内容を確認し、利用規約にチェックを入れて確定してください。',
    countrySelectionStepHeader: '銀行口座はどの国にありますか？',
    currencyHeader: '銀行口座の通貨は何ですか？',
    howDoWeProtectYourData: 'データの保護について',
} satisfies TranslationTable['addPersonalBankAccount'];

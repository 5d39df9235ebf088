/*
 * Words the steps of adding a personal bank account in Simplified Chinese, from country, currency
 * and account details to a final check where the user ticks the terms to confirm.
 */
import type {TranslationTable} from '@src/languages/types';

export const addPersonalBankAccount = {
    acceptTerms: '我接受服务条款。',
    accountDetailsStepHeader: '请填写您的账户信息',
    accountHolderInformationStepHeader: '请填写账户持有人信息',
    accountTypeStepHeader: '这是什么类型的账户？',
    bankInformationStepHeader: '请填写您的银行信息',
    confirmationStepHeader: '请核对您的信息。',
    confirmationStepSubHeader: '请仔细核对以下信息，并勾选条款以确认。',
    countrySelectionStepHeader: '您的银行账户开在哪里？',
    currencyHeader: '您的银行账户使用什么货币？',
    howDoWeProtectYourData: '我们如何保护您的数据？',
} satisfies TranslationTable['addPersonalBankAccount'];

/*
 * Explains the one currency into which personal expenses are converted.
 */
import type {TranslationTable} from '@src/languages/types';

export const billingCurrency = {
    paymentCurrency: '付款货币',
    paymentCurrencyDescription: '选择一种统一货币，所有个人费用都将换算为该货币',
} satisfies TranslationTable['billingCurrency'];

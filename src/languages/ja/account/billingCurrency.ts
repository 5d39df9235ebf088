/*
 * Supplies the Japanese label and explanation for choosing the payment currency.
 */
import type {TranslationTable} from '@src/languages/types';

export const billingCurrency = {
    paymentCurrency: '支払い通貨',
    paymentCurrencyDescription: 'すべての個人経費の換算先となる通貨を選択してください',
} satisfies TranslationTable['billingCurrency'];

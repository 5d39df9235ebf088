/*
 * Brazilian Portuguese text for choosing the currency that personal expenses are converted to.
 */
import type {TranslationTable} from '@src/languages/types';

export const billingCurrency = {
    paymentCurrency: 'Moeda de pagamento',
    paymentCurrencyDescription: 'Selecione a moeda para a qual todas as despesas pessoais serão convertidas',
} satisfies TranslationTable['billingCurrency'];

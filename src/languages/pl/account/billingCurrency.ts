/*
 * Polish label and explanation for the currency into which personal expenses are converted.
 */
import type {TranslationTable} from '@src/languages/types';

export const billingCurrency = {
    paymentCurrency: 'Waluta płatności',
    paymentCurrencyDescription: 'Wybierz walutę, na którą mają być przeliczane wszystkie wydatki osobiste',
} satisfies TranslationTable['billingCurrency'];

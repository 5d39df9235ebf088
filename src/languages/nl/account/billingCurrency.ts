/*
 * Dutch texts for choosing the currency that personal expenses are converted to.
 */
import type {TranslationTable} from '@src/languages/types';

export const billingCurrency = {
    paymentCurrency: 'Betalingsvaluta',
    paymentCurrencyDescription: 'Selecteer de valuta waarnaar alle persoonlijke uitgaven worden omgerekend',
} satisfies TranslationTable['billingCurrency'];

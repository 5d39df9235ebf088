/*
 * Supplies the French label and explanation for choosing the currency personal expenses are
 * converted into.
 */
import type {TranslationTable} from '@src/languages/types';

export const billingCurrency = {
    paymentCurrency: 'Devise de paiement',
    paymentCurrencyDescription: 'Sélectionnez la devise dans laquelle convertir toutes vos dépenses personnelles',
} satisfies TranslationTable['billingCurrency'];

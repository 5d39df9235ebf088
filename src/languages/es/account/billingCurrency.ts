/*
 * Provides the Spanish texts for selecting the currency that personal expenses are converted to.
 */
import type {TranslationTable} from '@src/languages/types';

export const billingCurrency = {
    paymentCurrency: 'Moneda de pago',
    paymentCurrencyDescription: 'Selecciona la moneda a la que se convertirán todos los gastos personales',
} satisfies TranslationTable['billingCurrency'];

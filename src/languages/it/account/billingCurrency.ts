/*
 * Supplies the Italian label and description for choosing the currency that personal expenses are
 * converted to.
 */
import type {TranslationTable} from '@src/languages/types';

export const billingCurrency = {
    paymentCurrency: 'Valuta di pagamento',
    paymentCurrencyDescription: 'Seleziona la valuta in cui convertire tutte le spese personali',
} satisfies TranslationTable['billingCurrency'];

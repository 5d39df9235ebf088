/*
 * German label and explanation for choosing the one currency into which personal expenses are
 * converted.
 */
import type {TranslationTable} from '@src/languages/types';

export const billingCurrency = {
    paymentCurrency: 'Zahlungswährung',
    paymentCurrencyDescription: 'Wählen Sie eine einheitliche Währung, in die alle persönlichen Ausgaben umgerechnet werden',
} satisfies TranslationTable['billingCurrency'];

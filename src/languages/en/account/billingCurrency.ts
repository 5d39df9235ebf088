/**
 * Labels and explains, in English, the currency that personal expenses are converted to.
 */
export const billingCurrency = {
    paymentCurrency: 'Payment currency',
    paymentCurrencyDescription: 'Select a standardized currency that all personal expenses should be converted to',
};

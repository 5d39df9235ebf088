/**
 * Words the English step for confirming a business bank account's country and its currency, which
 * must match the workspace currency.
 */
export const countryStep = {
    confirmBusinessBank: 'Confirm business bank account currency and country',
    confirmCurrency: 'Confirm currency and country',
    findCountry: 'Find country',
    selectCountry: 'Select country',
    youCanChange: 'You can change your workspace currency in your',
    yourBusiness: 'Your business bank account currency must match your workspace currency.',
};

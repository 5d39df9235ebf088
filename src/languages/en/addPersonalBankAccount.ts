/**
 * English headings for the steps of adding a personal bank account, covering country, account
 * type, holder details and final confirmation. The confirmation subheading mentions a terms box,
 * so it relies on that step having one.
 */
export const addPersonalBankAccount = {
    accountDetailsStepHeader: 'Account details step header',
    accountHolderInformationStepHeader: 'Account holder information step header',
    accountTypeStepHeader: 'What type of account is this?',
    bankInformationStepHeader: 'Bank information step header',
    confirmationStepHeader: 'Check your info.',
    confirmationStepSubHeader: 'Double check the details below, and check the terms box to confirm.',
    countrySelectionStepHeader: "Where's your bank account located?",
    currencyHeader: 'Currency header',
    howDoWeProtectYourData: 'How do we protect your data',
};

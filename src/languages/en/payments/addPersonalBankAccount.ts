/**
 * Collects the English step headings for adding a personal bank account, covering country,
 * currency, bank, account type, account details and holder, then a final check. The confirmation
 * subheading refers to a terms box, which pairs with the acceptTerms label.
 */
export const addPersonalBankAccount = {
    acceptTerms: 'I accept the terms of service.',
    accountDetailsStepHeader: 'What are your account details?',
    accountHolderInformationStepHeader: 'What are the account holder details?',
    accountTypeStepHeader: 'What type of account is this?',
    bankInformationStepHeader: 'What are your bank details?',
    confirmationStepHeader: 'Check your info.',
    confirmationStepSubHeader: 'Double check the details below, and check the terms box to confirm.',
    countrySelectionStepHeader: "Where's your bank account located?",
    currencyHeader: "What's your bank account's currency?",
    howDoWeProtectYourData: 'How do we protect your data?',
};

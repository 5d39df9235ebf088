/**
 * Guides the user in English through validating a bank account with small test transactions, then
 * securing it with 2FA. The copy promises three transactions and shows 1.51 as the entry format,
 * so both must stay in step with the validation form and its process.
 */
export const connectBankAccountStep = {
    description:
        'Within 1-2 business days, we\'ll send three (3) small transactions to your bank account from a name like "Tallivo, Inc. Validation".',
    descriptionCTA: 'Please enter each transaction amount in the fields below. Example: 1.51.',
    enable2FAText: 'We take your security seriously. Please set up 2FA now to add an extra layer of protection to your account.',
    enable2FATitle: 'Prevent fraud, enable two-factor authentication (2FA)',
    letsChatText: 'Almost there! We need your help verifying a few last bits of information over chat. Ready?',
    maxAttemptsReached: 'Validation for this bank account has been disabled due to too many incorrect attempts.',
    secureYourAccount: 'Secure your account',
    validateButtonText: 'Validate',
    validateYourBankAccount: 'Validate your bank account',
    validationInputLabel: 'Transaction',
};

/**
 * Words the English step that collects and double-checks a workspace's business bank account
 * details.
 */
export const bankInfoStep = {
    accountHolderNameDescription: "Authorized signer's full name",
    accountNumber: 'Account number',
    letsDoubleCheck: 'Let’s double check that everything looks fine.',
    thisBankAccount: 'This bank account will be used for business payments on your workspace',
    whatAreYour: 'What are your business bank account details?',
};

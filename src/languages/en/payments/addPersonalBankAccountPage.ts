/**
 * Words the English page for choosing and adding a personal bank account, including its duplicate
 * and success messages.
 */
export const addPersonalBankAccountPage = {
    alreadyAdded: 'This account has already been added.',
    chooseAccountLabel: 'Account',
    enterPassword: 'Enter Tallivo password',
    successMessage: 'Congrats, your bank account is set up and ready to receive reimbursements.',
    successTitle: 'Personal bank account added!',
};

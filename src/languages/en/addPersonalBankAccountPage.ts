/**
 * English field labels, a duplicate account error and the success text for adding a personal bank
 * account.
 */
export const addPersonalBankAccountPage = {
    alreadyAdded: 'This account has already been added.',
    chooseAccountLabel: 'Choose account label',
    enterPassword: 'Enter Tallivo password',
    successMessage: 'Congrats, your bank account is set up and ready to receive reimbursements.',
    successTitle: 'Personal bank account added!',
};

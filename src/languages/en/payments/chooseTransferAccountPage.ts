/**
 * Holds the English prompt for choosing a transfer account.
 */
export const chooseTransferAccountPage = {
    chooseAccount: 'Choose account',
};

/**
 * Holds the English labels and error for choosing a workspace's authorized payer.
 */
export const workflowsPayerPage = {
    admins: 'Admins',
    genericErrorMessage: 'The authorized payer could not be changed. Please try again.',
    payer: 'Payer',
    paymentAccount: 'Payment account',
    title: 'Authorized payer',
};

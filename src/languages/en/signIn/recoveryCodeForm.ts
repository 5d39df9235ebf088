export const recoveryCodeForm = {
    error: {
        incorrectRecoveryCode: 'Incorrect recovery code. Please try again.',
        pleaseFillRecoveryCode: 'Please enter your recovery code',
    },
    recoveryCode: 'Recovery code',
    use2fa: 'Use two-factor authentication code',
    useRecoveryCode: 'Use recovery code',
};

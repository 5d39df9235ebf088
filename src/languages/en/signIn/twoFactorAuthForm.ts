export const twoFactorAuthForm = {
    error: {
        incorrect2fa: 'Incorrect two-factor authentication code. Please try again.',
        pleaseFillTwoFactorAuth: 'Please enter your two-factor authentication code',
    },
};

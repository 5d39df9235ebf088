export const twoFactorAuthForm = {
    error: {
        incorrect2fa: 'Incorrect2fa',
        pleaseFillTwoFactorAuth: 'Please fill two factor auth',
    },
};

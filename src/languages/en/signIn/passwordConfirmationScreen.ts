export const passwordConfirmationScreen = {
    allSet: 'You’re all set. Keep your new password safe.',
    passwordUpdated: 'Password updated!',
};

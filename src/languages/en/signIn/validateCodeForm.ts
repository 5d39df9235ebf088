export const validateCodeForm = {
    enterAuthenticatorCode: 'Please enter your authenticator code',
    enterRecoveryCode: 'Please enter your recovery code',
    error: {
        expiredMagicCode: 'This magic code has expired. Request a new one to go on.',
        incorrectMagicCode: 'Incorrect or invalid magic code. Please try again or request a new code.',
        pleaseFillMagicCode: 'Please enter your magic code',
        pleaseFillTwoFactorAuth: 'Please enter your two-factor authentication code',
    },
    magicCodeNotReceived: "Didn't receive a magic code?",
    requestNewCode: ({timeRemaining}: {timeRemaining: string}) => `Request a new code in <a>${timeRemaining}</a>`,
    requestNewCodeAfterErrorOccurred: 'Request a new code',
    requiredWhen2FAEnabled: 'Required when 2FA is enabled',
};

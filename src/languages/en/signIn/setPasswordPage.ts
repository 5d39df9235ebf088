export const setPasswordPage = {
    enterPassword: 'Enter a password',
    newPasswordPrompt: 'Your password must have at least 8 characters, 1 capital letter, 1 lowercase letter, and 1 number.',
    passwordFormTitle: 'Welcome back to the New Tallivo! Please set your password.',
    passwordNotSet: 'We were unable to set your new password. We have sent you a new password link to try again.',
    setPassword: 'Set password',
    setPasswordLinkInvalid: 'This set password link is invalid or has expired. A new one is waiting for you in your email inbox!',
    validateAccount: 'Validate account',
};

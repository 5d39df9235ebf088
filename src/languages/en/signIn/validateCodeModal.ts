export const validateCodeModal = {
    description: 'Enter it where you started to sign in.',
    expiredCodeDescription: 'Go back to the original device and request a new code',
    expiredCodeTitle: 'Magic code expired',
    or: ', or',
    requestOneHere: 'request one here',
    signInHere: 'Sign in here instead',
    successfulSignInDescription: 'Head back to your original tab to continue.',
    successfulSignInTitle: "You're signed in!",
    tfaRequiredDescription: "Please enter the two-factor authentication code where you're trying to sign in.",
    tfaRequiredTitle: 'Two-factor authentication required',
    title: "Here's your magic code",
};

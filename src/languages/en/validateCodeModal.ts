export const validateCodeModal = {
    expiredCodeDescription: 'Expired code description',
    expiredCodeTitle: 'Expired code title',
    or: 'Or',
    requestOneHere: 'Request one here',
    successfulSignInDescription: 'Successful sign in description',
    successfulSignInTitle: 'Successful sign in title',
    tfaRequiredDescription: 'Tfa required description',
    tfaRequiredTitle: 'Tfa required title',
};

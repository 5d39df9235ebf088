/**
 * Gives the English wording for the end of wallet activation: success, still under review, and the
 * two ways to continue.
 */
export const activateStep = {
    activatedMessage: 'Congrats, your wallet is set up and ready to make payments.',
    activatedTitle: 'Wallet activated!',
    checkBackLaterMessage: "We're still reviewing your information. Please check back later.",
    checkBackLaterTitle: 'Just a minute...',
    continueToPayment: 'Continue to payment',
    continueToTransfer: 'Continue to transfer',
    headerTitle: 'Enable payments',
};

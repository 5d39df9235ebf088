/**
 * English confirmation that the old card is permanently deactivated and a new virtual card is
 * available.
 */
export const reportFraudConfirmationPage = {
    buttonText: 'Got it, thanks!',
    description:
        'We’ve permanently deactivated your existing card. When you go back to view your card details, you’ll have a new virtual card available.',
    title: 'Card fraud reported',
};

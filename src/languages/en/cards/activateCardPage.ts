/**
 * English text for activating a card by entering its last four digits. The errors separate a
 * single mismatch, which invites a retry, from too many failed attempts, which asks the user to
 * wait or get help.
 */
export const activateCardPage = {
    activateCard: 'Activate card',
    activatePhysicalCard: 'Activate physical card',
    error: {
        thatDidNotMatch: "That didn't match the last 4 digits on your card. Please try again.",
        throttled:
            "You've incorrectly entered the last 4 digits of your Tallivo Card too many times. If you're sure the numbers are correct, please reach out to Valetor to resolve. Otherwise, try again later.",
    },
    pleaseEnterLastFour: 'Please enter the last four digits of your card.',
    rememberPin: "Your card is ready to use. Remember this PIN: it won't be shown again.",
};

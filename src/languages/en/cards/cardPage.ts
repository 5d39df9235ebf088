/**
 * English text for viewing a card: its limits, its details and its fraud alerts. Functions insert
 * values such as amounts and card digits that the caller has already formatted as strings, so no
 * currency or date formatting happens here. The three limit types share a name and title shape,
 * and each title explains what happens as the limit is used.
 */
export const cardPage = {
    availableSpend: 'Remaining limit',
    // The word Wallet is added here, so pass just the platform name: 'Apple' gives 'Added to Apple
    // Wallet'.
    cardAddedToWallet: ({platform}: {platform: string}) => `Added to ${platform} Wallet`,
    cardDetails: {
        address: 'Address',
        cardNumber: 'Virtual card number',
        copyCardNumber: 'Copy card number',
        cvv: 'CVV',
        expiration: 'Expiration',
        revealCvv: 'Reveal CVV',
        revealDetails: 'Reveal details',
        updateAddress: 'Update address',
    },
    cardDetailsLoadingFailure: 'An error occurred while loading the card details. Please check your internet connection and try again.',
    cardFraudAlert: {
        // The blank line inside the template literal is part of the message and separates the
        // question from the charge details. Indenting those lines would put extra spaces in the
        // output. The text starts with a lower case verb, so it reads as following a subject.
        alertMessage: ({
            cardLastFour,
            amount,
            merchant,
            date,
        }: {
            cardLastFour: string;
            amount: string;
            merchant: string;
            date: string;
        }) => `identified suspicious activity on card ending in ${cardLastFour}. Do you recognize this charge?

${amount} for ${merchant} - ${date}`,
        // The x before the digits is literal text, so '1234' reads as 'card x1234'.
        clearedMessage: ({cardLastFour}: {cardLastFour: string}) =>
            `cleared the suspicious activity and reactivated card x${cardLastFour}. All set to keep expensing!`,
        confirmButtonText: 'Yes, I do',
        // Like the other alert outcomes, this is a fragment without a subject, and it leaves off
        // the closing full stop.
        deactivatedMessage: ({cardLastFour}: {cardLastFour: string}) => `deactivated the card ending in ${cardLastFour}`,
        reportFraudButtonText: "No, it wasn't me",
    },
    cardLocked: "Your card is temporarily locked while our team reviews your company's account.",
    // The contact method is shown to the user word for word, so it should be in readable form.
    enterMagicCode: ({contactMethod}: {contactMethod: string}) =>
        `Please enter the magic code sent to ${contactMethod} to view your card details. It should arrive within a minute or two.`,
    fixedLimit: {
        name: 'Fixed limit',
        // A fixed limit does not reset: the text says the card deactivates once the amount is
        // spent.
        title: ({formattedLimit}: {formattedLimit: string}) =>
            `You can spend up to ${formattedLimit} on this card, and then it will deactivate.`,
    },
    getPhysicalCard: 'Get physical card',
    // Returns markup with an anchor tag, so it must be rendered as HTML; shown as plain text, the
    // tag itself would appear.
    missingPrivateDetails: ({missingDetailsLink}: {missingDetailsLink: string}) =>
        `Please <a href="${missingDetailsLink}">add your personal details</a>, then try again.`,
    monthlyLimit: {
        name: 'Monthly limit',
        // Resets by calendar month, not by a rolling thirty days from first use.
        title: ({formattedLimit}: {formattedLimit: string}) =>
            `You can spend up to ${formattedLimit} on this card per month. The limit will reset on the 1st day of each calendar month.`,
    },
    pacewiseLimit: {
        name: 'Pacewise limit',
        // Resets through approval of submitted expenses, with no date involved, unlike the monthly
        // limit.
        title: ({formattedLimit}: {formattedLimit: string}) =>
            `You can spend up to ${formattedLimit} on this card, and the limit will reset as your submitted expenses are approved.`,
    },
    physicalCardNumber: 'Physical card number',
    physicalCardPin: 'PIN',
    reportFraud: 'Report virtual card fraud',
    reportTravelFraud: 'Report travel card fraud',
    reviewTransaction: 'Review transaction',
    suspiciousBannerDescription: 'We noticed suspicious transactions on your card. Tap below to review.',
    suspiciousBannerTitle: 'Suspicious transaction',
    tallivoCard: 'Tallivo Card',
    tallivoTravelCard: 'Tallivo Travel Card',
    travelCardCvv: 'Travel card CVV',
    unexpectedError: 'There was an error trying to get your Tallivo card details. Please try again.',
    validateCardTitle: "Let's make sure it's you",
    virtualCardNumber: 'Virtual card number',
};

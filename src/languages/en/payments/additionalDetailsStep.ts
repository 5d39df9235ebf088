/**
 * Holds the English prompts, field labels and errors for collecting extra identity details before
 * a wallet can send or receive money. It also covers follow-up questions and the request for a
 * full nine-digit SSN.
 */
export const additionalDetailsStep = {
    // The address is used twice, as the mailto target and as the visible link text, so pass a bare
    // email address without a display name.
    failedKYCMessage: ({valetorEmail}: {valetorEmail: string}) =>
        `We weren't able to verify your identity. Please try again later or reach out to <a href="mailto:${valetorEmail}">${valetorEmail}</a> if you have any questions.`,
    headerTitle: 'Additional details',
    helpLink: 'Learn more about why we need this.',
    helpText: 'We need to confirm the following information before you can send and receive money from your wallet.',
    helpTextIdologyQuestions: 'We need to ask you just a few more questions to finish validating your identity.',
    legalFirstNameLabel: 'Legal first name',
    legalLastNameLabel: 'Legal last name',
    legalMiddleNameLabel: 'Legal middle name',
    needSSNFull9: "We're having trouble verifying your SSN. Please enter the full nine digits of your SSN.",
    pleaseFixIt: 'Please fix this information before continuing',
    selectAnswer: 'Please select a response to proceed',
    ssnFull9Error: 'Please enter a valid nine-digit SSN',
    weCouldNotVerify: "We couldn't verify",
    wrongAnswers: "Those answers don't match your details. Please try again.",
};

export const smsDeliveryFailurePage = {
    smsDeliveryFailureMessage: ({login}: {login: string}) =>
        `We've been unable to deliver SMS messages to ${login}, so we've suspended it temporarily. Please try validating your number:`,
    validationFailed: ({timeData}: {timeData: string}) => `Validation failed ${timeData}`,
    validationSuccess: 'Your number has been validated! Click below to send a new magic sign-in code.',
};

function inUnits(count: number | undefined, unit: string) {
    return count ? `${count} ${unit}${count === 1 ? '' : 's'}` : '';
}

export const smsDeliveryFailurePage = {
    smsDeliveryFailureMessage: ({login}: {login: string}) =>
        `We've been unable to deliver SMS messages to ${login}, so we've suspended it temporarily. Please try validating your number:`,
    validationFailed: ({timeData}: {timeData?: {days?: number; hours?: number; minutes?: number}} = {}) => {
        if (!timeData) {
            return 'Please wait a moment before trying again.';
        }
        const parts = [inUnits(timeData.days, 'day'), inUnits(timeData.hours, 'hour'), inUnits(timeData.minutes, 'minute')].filter(Boolean);
        const wait = parts.length > 2 ? `${parts.slice(0, -1).join(', ')}, and ${parts.at(-1)}` : parts.join(' and ');
        return wait
            ? `Hold tight! You need to wait ${wait} before trying to validate your number again.`
            : 'Please wait a moment before trying again.';
    },
    validationSuccess: 'Your number has been validated! Click below to send a new magic sign-in code.',
};

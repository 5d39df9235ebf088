/*
 * German text for a phone number blocked after failed SMS delivery, including how long to wait
 * before validating it again.
 */
import type {TranslationTable} from '@src/languages/types';
import {joinNames} from '../shell/wording';

/**
 * Zero or undefined gives an empty string, so the caller can drop that unit.
 */
function inUnits(count: number | undefined, one: string, many: string) {
    return count ? `${count} ${count === 1 ? one : many}` : '';
}

export const smsDeliveryFailurePage = {
    smsDeliveryFailureMessage: ({login}) =>
        `Wir konnten SMS-Nachrichten nicht an ${login} zustellen, daher haben wir es vorübergehend gesperrt. Bitte versuchen Sie, Ihre Nummer zu validieren:`,
    // Works without arguments or timeData, falling back to a general request to wait.
    validationFailed: ({timeData} = {}) => {
        // Empty units are filtered out before joining, or stray commas would appear. With 1 day, 0
        // hours and 5 minutes the result is "1 Tag und 5 Minuten".
        const wait = joinNames(
            [
                inUnits(timeData?.days, 'Tag', 'Tage'),
                inUnits(timeData?.hours, 'Stunde', 'Stunden'),
                inUnits(timeData?.minutes, 'Minute', 'Minuten'),
            ].filter(Boolean),
        );
        // An empty wait means no unit was above zero or given.
        return wait
            ? `Bitte warten Sie! Sie müssen ${wait} warten, bevor Sie erneut versuchen, Ihre Nummer zu validieren.`
            : 'Bitte warten Sie einen Moment, bevor Sie es erneut versuchen.';
    },
    validationSuccess: 'Ihre Nummer wurde validiert! Klicken Sie unten, um einen neuen magischen Anmeldecode zu senden.',
} satisfies TranslationTable['smsDeliveryFailurePage'];

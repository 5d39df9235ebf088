/*
 * Dutch texts for a phone number suspended after failed SMS delivery. The waiting time is
 * assembled from days, hours and minutes, with a general sentence as the fallback.
 */
import type {TranslationTable} from '@src/languages/types';
import {joinNames} from '../shell/wording';

/**
 * Zero and undefined both give an empty string, which the filter later drops; 1 gives the
 * singular.
 */
function inUnits(count: number | undefined, one: string, other: string) {
    return count ? `${count} ${count === 1 ? one : other}` : '';
}

export const smsDeliveryFailurePage = {
    smsDeliveryFailureMessage: ({login}) =>
        `We konden geen sms-berichten bezorgen op ${login} en hebben het nummer daarom tijdelijk opgeschort. Probeer je nummer te valideren:`,
    // The default {} allows a call without arguments; timeData is then undefined and no unit is
    // produced.
    validationFailed: ({timeData} = {}) => {
        // With days 0, hours 1 and minutes 30, joinNames receives '1 uur' and '30 minuten'.
        const wait = joinNames(
            [
                inUnits(timeData?.days, 'dag', 'dagen'),
                inUnits(timeData?.hours, 'uur', 'uren'),
                inUnits(timeData?.minutes, 'minuut', 'minuten'),
            ].filter(Boolean),
        );
        return wait
            ? `Even geduld! Je moet ${wait} wachten voordat je je nummer opnieuw kunt valideren.`
            : 'Wacht een moment voordat je het opnieuw probeert.';
    },
    validationSuccess: 'Je nummer is gevalideerd! Klik hieronder om een nieuwe magische inlogcode te sturen.',
} satisfies TranslationTable['smsDeliveryFailurePage'];

/*
 * Builds the Italian texts for a phone number that SMS messages fail to reach. The waiting time is
 * turned into one phrase per unit, empty phrases are dropped, and joinList connects the rest into
 * a sentence.
 */
import type {TranslationTable} from '@src/languages/types';
import {joinList} from '../shell/wording';

function inUnits(count: number | undefined, one: string, other: string) {
    // A missing or zero count gives an empty string, which the caller filters out; 1 gives "1 ora"
    // and 2 gives "2 ore".
    return count ? `${count} ${count === 1 ? one : other}` : '';
}

export const smsDeliveryFailurePage = {
    smsDeliveryFailureMessage: ({login}) =>
        `Non riusciamo a recapitare SMS a ${login}, quindi lo abbiamo sospeso temporaneamente. Prova a convalidare il tuo numero:`,
    // The default argument allows a call with nothing at all, and the optional chaining below
    // covers an absent timeData.
    validationFailed: ({timeData} = {}) => {
        const parts = [
            inUnits(timeData?.days, 'giorno', 'giorni'),
            inUnits(timeData?.hours, 'ora', 'ore'),
            inUnits(timeData?.minutes, 'minuto', 'minuti'),
        ].filter(Boolean);
        // With 0 days, 1 hour and 30 minutes, the wait reads "1 ora e 30 minuti". When no unit is
        // left, a general sentence is used, since the wait would otherwise be blank.
        return parts.length
            ? `Aspetta! Devi attendere ${joinList(parts)} prima di provare a convalidare nuovamente il tuo numero.`
            : 'Attendere un momento prima di riprovare.';
    },
    validationSuccess: 'Il tuo numero è stato convalidato! Fai clic qui sotto per ricevere un nuovo codice magico di accesso.',
} satisfies TranslationTable['smsDeliveryFailurePage'];

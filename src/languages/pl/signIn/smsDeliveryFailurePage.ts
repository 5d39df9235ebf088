/*
 * Polish texts for a phone number suspended because SMS messages could not be delivered.
 * validationFailed turns the remaining time into words: inUnits makes one phrase per unit and
 * joinWithAnd links them into a sentence.
 */
import type {TranslationTable} from '@src/languages/types';
import {joinWithAnd} from '../shell/wording';

/**
 * Created once and reused by each inUnits call.
 */
const pluralRules = new Intl.PluralRules('pl');

/** "1 godzinę", "2 godziny", "5 godzin". */
function inUnits(count: number | undefined, one: string, few: string, many: string) {
    // Only the one and few forms are listed; other categories use the many form through the
    // fallback below.
    const words: Partial<Record<Intl.LDMLPluralRule, string>> = {one, few};
    // A zero or missing count gives an empty string, so the unit can be dropped later. For
    // minutes, 22 selects few and gives "22 minuty", while 12 selects many and gives "12 minut".
    return count ? `${count} ${words[pluralRules.select(count)] ?? many}` : '';
}

export const smsDeliveryFailurePage = {
    smsDeliveryFailureMessage: ({login}) =>
        `Nie możemy dostarczyć SMS-ów na numer ${login}, dlatego tymczasowo go zawiesiliśmy. Spróbuj go zweryfikować:`,
    // The default lets this be called with no argument, which leads to the general message at the
    // end.
    validationFailed: ({timeData} = {}) => {
        const parts = [
            inUnits(timeData?.days, 'dzień', 'dni', 'dni'),
            inUnits(timeData?.hours, 'godzinę', 'godziny', 'godzin'),
            inUnits(timeData?.minutes, 'minutę', 'minuty', 'minut'),
        ];
        // Removing empty parts first prevents stray commas: 1 day, 0 hours and 5 minutes become "1
        // dzień i 5 minut".
        const wait = joinWithAnd(parts.filter(Boolean));
        // With no non-zero unit the text is empty, so the user is asked to wait a moment without a
        // stated time.
        return wait
            ? `Proszę czekać! Musisz poczekać ${wait}, zanim ponownie spróbujesz zweryfikować swój numer.`
            : 'Proszę poczekać chwilę przed ponowną próbą.';
    },
    validationSuccess: 'Twój numer został zweryfikowany! Kliknij poniżej, aby wysłać nowy magiczny kod logowania.',
} satisfies TranslationTable['smsDeliveryFailurePage'];

import type {TranslationTable} from '@src/languages/types';
import {joinWithAnd} from '../shell/wording';

function inUnits(count: number | undefined, one: string, other: string) {
    return count ? `${count} ${count === 1 ? one : other}` : '';
}

export const smsDeliveryFailurePage = {
    smsDeliveryFailureMessage: ({login}) =>
        `Nie możemy dostarczyć SMS-ów na numer ${login}, dlatego tymczasowo go zawiesiliśmy. Spróbuj go zweryfikować:`,
    validationFailed: ({timeData} = {}) => {
        const parts = [
            inUnits(timeData?.days, 'dzień', 'dni'),
            inUnits(timeData?.hours, 'godzina', 'godziny'),
            inUnits(timeData?.minutes, 'minuta', 'minuty'),
        ];
        const wait = joinWithAnd(parts.filter(Boolean));
        return wait
            ? `Proszę czekać! Musisz poczekać ${wait}, zanim ponownie spróbujesz zweryfikować swój numer.`
            : 'Proszę poczekać chwilę przed ponowną próbą.';
    },
    validationSuccess: 'Twój numer został zweryfikowany! Kliknij poniżej, aby wysłać nowy magiczny kod logowania.',
} satisfies TranslationTable['smsDeliveryFailurePage'];

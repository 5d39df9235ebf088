/*
 * Explains why a phone number was suspended and how long to wait before validating it again. The
 * wait is built from day, hour and minute counts, where empty parts are dropped before joining.
 */
import type {TranslationTable} from '@src/languages/types';
import {joinNames} from '../shell/wording';

/**
 * Zero and undefined both give an empty string, which the caller filters out. Adding 's' suits the
 * three units used below: 1 with 'dia' gives '1 dia', 3 gives '3 dias'.
 */
function inUnits(count: number | undefined, unit: string) {
    return count ? `${count} ${unit}${count === 1 ? '' : 's'}` : '';
}

export const smsDeliveryFailurePage = {
    // Ends with a colon because the validation action is expected to follow it.
    smsDeliveryFailureMessage: ({login}) =>
        `Não conseguimos entregar SMS para ${login}, por isso o número foi suspenso temporariamente. Por favor, tente validá-lo:`,
    // The empty default lets callers omit the argument, and the optional chaining covers a missing
    // timeData.
    validationFailed: ({timeData} = {}) => {
        // With days 0, hours 1 and minutes 30 the filtered list is '1 hora', '30 minutos'. Without
        // the filter, the empty day entry would reach joinNames too.
        const wait = joinNames(
            [inUnits(timeData?.days, 'dia'), inUnits(timeData?.hours, 'hora'), inUnits(timeData?.minutes, 'minuto')].filter(Boolean),
        );
        // An empty wait selects the general sentence, which names no duration.
        return wait
            ? `Aguarde! Você precisa esperar ${wait} antes de tentar validar seu número novamente.`
            : 'Por favor, aguarde um momento antes de tentar novamente.';
    },
    validationSuccess: 'Seu número foi validado! Clique abaixo para enviar um novo código mágico de login.',
} satisfies TranslationTable['smsDeliveryFailurePage'];

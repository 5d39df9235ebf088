/*
 * Builds the Spanish messages for a phone number whose SMS delivery is suspended. The waiting time
 * goes through inUnits, which relies on counted for singular and plural, and validationFailed then
 * joins the units that remain.
 */
import type {TranslationTable} from '@src/languages/types';
import {counted} from '../shell/wording';

/**
 * Units must end in a vowel, because counted forms the plural by adding an s.
 */
function inUnits(count: number | undefined, unit: string) {
    // Zero and undefined both give an empty string, which validationFailed filters out.
    return count ? counted(count, unit) : '';
}

export const smsDeliveryFailurePage = {
    smsDeliveryFailureMessage: ({login}) =>
        `No hemos podido entregar mensajes SMS a ${login}, así que lo hemos suspendido temporalmente. Por favor, intenta validar tu número:`,
    // The default and the optional chaining let this work with no argument or no timeData.
    validationFailed: ({timeData} = {}) => {
        const parts = [inUnits(timeData?.days, 'día'), inUnits(timeData?.hours, 'hora'), inUnits(timeData?.minutes, 'minuto')].filter(
            Boolean,
        );
        // One day and 2 hours with 0 minutes gives "1 día y 2 horas"; with 5 minutes as well it
        // becomes "1 día, 2 horas, y 5 minutos".
        const wait = parts.length > 2 ? `${parts.slice(0, -1).join(', ')}, y ${parts.at(-1)}` : parts.join(' y ');
        // An empty wait means that no unit had a value, so the message names no duration.
        return wait
            ? `¡Un momento! Debes esperar ${wait} antes de intentar validar tu número nuevamente.`
            : 'Por favor, espera un momento antes de intentarlo de nuevo.';
    },
    validationSuccess: '¡Tu número se ha validado! Haz clic abajo para enviar un nuevo código mágico de inicio de sesión.',
} satisfies TranslationTable['smsDeliveryFailurePage'];

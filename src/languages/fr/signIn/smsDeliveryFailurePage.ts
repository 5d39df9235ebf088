/*
 * French wording for a phone number whose SMS delivery is suspended. The wait before the next try
 * is put together from days, hours and minutes, then joined into one phrase by `joinNames`.
 */
import type {TranslationTable} from '@src/languages/types';
import {joinNames} from '../shell/wording';

function inUnits(count: number | undefined, unit: string) {
    // Zero and undefined both give an empty string; 1 gives "1 jour" and 2 gives "2 jours".
    return count ? `${count} ${unit}${count === 1 ? '' : 's'}` : '';
}

export const smsDeliveryFailurePage = {
    smsDeliveryFailureMessage: ({login}) =>
        `Nous n'avons pas pu livrer les messages SMS à ${login}, nous l'avons donc suspendu temporairement. Veuillez essayer de valider votre numéro :`,
    // The `{}` default allows a call with no argument, which ends in the general message.
    validationFailed: ({timeData} = {}) => {
        // Empty units must go before joining, or they would leave stray commas. With 0 days, 2
        // hours and 5 minutes the phrase is "2 heures et 5 minutes".
        const parts = [inUnits(timeData?.days, 'jour'), inUnits(timeData?.hours, 'heure'), inUnits(timeData?.minutes, 'minute')].filter(
            Boolean,
        );
        return parts.length
            ? `Patientez un peu ! Vous devez attendre ${joinNames(parts)} avant de réessayer de valider votre numéro.`
            : 'Veuillez patienter un moment avant de réessayer.';
    },
    validationSuccess: 'Votre numéro a été validé ! Cliquez ci-dessous pour envoyer un nouveau code de connexion magique.',
} satisfies TranslationTable['smsDeliveryFailurePage'];

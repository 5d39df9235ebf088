/*
 * French notices for a login that isn't validated yet; the email version offers a new link by
 * email, the phone version by SMS.
 */
import type {TranslationTable} from '@src/languages/types';

export const loginField = {
    emailHasNotBeenValidated: "L'e-mail n'a pas été validé. Cliquez sur le bouton pour renvoyer le lien de validation par e-mail.",
    numberHasNotBeenValidated: "Le numéro n'a pas été validé. Cliquez sur le bouton pour renvoyer le lien de validation par SMS.",
} satisfies TranslationTable['loginField'];

/*
 * French wording for sending the sign-in link again.
 */
import type {TranslationTable} from '@src/languages/types';

export const resendValidationForm = {
    linkHasBeenResent: 'Le lien a été renvoyé',
    resendLink: 'Renvoyer le lien',
    // `loginType` follows "votre", so it has to be a noun that fits there, such as "téléphone".
    weSentYouMagicSignInLink: ({login, loginType}) =>
        `J'ai envoyé un lien magique de connexion à ${login}. Veuillez vérifier votre ${loginType} pour vous connecter.`,
} satisfies TranslationTable['resendValidationForm'];

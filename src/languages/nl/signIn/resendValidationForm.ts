/*
 * Dutch texts for sending a sign-in link again.
 */
import type {TranslationTable} from '@src/languages/types';

export const resendValidationForm = {
    linkHasBeenResent: 'De link is opnieuw verzonden',
    resendLink: 'Link opnieuw verzenden',
    // loginType follows "Controleer je", so it must already be a Dutch noun.
    weSentYouMagicSignInLink: ({login, loginType}) =>
        `Ik heb een magische inloglink gestuurd naar ${login}. Controleer je ${loginType} om in te loggen.`,
} satisfies TranslationTable['resendValidationForm'];

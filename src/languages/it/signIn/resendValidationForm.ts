/*
 * Holds the Italian texts for sending a sign-in link again.
 */
import type {TranslationTable} from '@src/languages/types';

export const resendValidationForm = {
    linkHasBeenResent: 'Il link è stato inviato di nuovo',
    resendLink: 'Reinvia link',
    // loginType follows "il tuo", so it has to be a noun that fits a masculine singular phrase.
    weSentYouMagicSignInLink: ({login, loginType}) =>
        `Ho inviato un link magico per l'accesso a ${login}. Controlla il tuo ${loginType} per accedere.`,
} satisfies TranslationTable['resendValidationForm'];

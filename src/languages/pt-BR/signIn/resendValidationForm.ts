/*
 * Words the notice that a sign-in link was sent, and the offer to send it again.
 */
import type {TranslationTable} from '@src/languages/types';

export const resendValidationForm = {
    linkHasBeenResent: 'O link foi reenviado',
    resendLink: 'Reenviar link',
    // Parameter types come from the satisfies clause, so neither needs an annotation here.
    // loginType must already be a Portuguese noun that fits after 'seu'.
    weSentYouMagicSignInLink: ({login, loginType}) =>
        `Enviei um link mágico de login para ${login}. Por favor, verifique seu ${loginType} para entrar.`,
} satisfies TranslationTable['resendValidationForm'];

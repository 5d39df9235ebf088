/*
 * Spanish texts for resending a sign-in link and confirming that it went out.
 */
import type {TranslationTable} from '@src/languages/types';

export const resendValidationForm = {
    linkHasBeenResent: 'El enlace se ha reenviado',
    resendLink: 'Reenviar enlace',
    // loginType follows "revisa tu", so it must be a Spanish noun that fits there, such as "correo
    // electrónico".
    weSentYouMagicSignInLink: ({login, loginType}) =>
        `Te he enviado un hiperenlace mágico para iniciar sesión a ${login}. Por favor, revisa tu ${loginType}`,
} satisfies TranslationTable['resendValidationForm'];

/*
 * Spanish texts for signing in through another provider, including the return to the desktop app.
 */
import type {TranslationTable} from '@src/languages/types';

export const thirdPartySignIn = {
    // The provider's name is inserted as given, without translation.
    goBackMessage: ({provider}) => `¿No quieres iniciar sesión con ${provider}?`,
    redirectToDesktopMessage: 'Te llevaremos a la aplicación de escritorio cuando termines de iniciar sesión.',
} satisfies TranslationTable['thirdPartySignIn'];

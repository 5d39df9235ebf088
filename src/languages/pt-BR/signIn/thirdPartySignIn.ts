/*
 * Texts for signing in through an outside provider and returning to the desktop app.
 */
import type {TranslationTable} from '@src/languages/types';

export const thirdPartySignIn = {
    // The provider name is inserted unchanged, as in 'Não quer entrar com X?'.
    goBackMessage: ({provider}) => `Não quer entrar com ${provider}?`,
    redirectToDesktopMessage: 'Levaremos você ao aplicativo para desktop assim que o login for concluído.',
} satisfies TranslationTable['thirdPartySignIn'];

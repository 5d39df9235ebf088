/*
 * Holds the Italian texts for signing in through a provider and being taken on to the desktop app.
 */
import type {TranslationTable} from '@src/languages/types';

export const thirdPartySignIn = {
    goBackMessage: ({provider}) => `Non vuoi accedere con ${provider}?`,
    redirectToDesktopMessage: "Completato l'accesso, ti porteremo all'app desktop.",
} satisfies TranslationTable['thirdPartySignIn'];

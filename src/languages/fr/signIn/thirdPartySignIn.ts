/*
 * French wording for signing in through another provider, and for returning to the desktop app
 * afterwards.
 */
import type {TranslationTable} from '@src/languages/types';

export const thirdPartySignIn = {
    goBackMessage: ({provider}) => `Vous ne voulez pas vous connecter avec ${provider} ?`,
    redirectToDesktopMessage: "Nous vous redirigerons vers l'application de bureau une fois la connexion terminée.",
} satisfies TranslationTable['thirdPartySignIn'];

/*
 * Polish texts for signing in through another provider.
 */
import type {TranslationTable} from '@src/languages/types';

export const thirdPartySignIn = {
    // The provider name is inserted as given, after "przez".
    goBackMessage: ({provider}) => `Nie chcesz logować się przez ${provider}?`,
    redirectToDesktopMessage: 'Po zalogowaniu przeniesiemy Cię do aplikacji na komputer.',
} satisfies TranslationTable['thirdPartySignIn'];

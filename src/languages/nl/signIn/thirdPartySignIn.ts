/*
 * Dutch texts for signing in through another provider, whose name is inserted into goBackMessage.
 */
import type {TranslationTable} from '@src/languages/types';

export const thirdPartySignIn = {
    goBackMessage: ({provider}) => `Liever niet inloggen met ${provider}?`,
    redirectToDesktopMessage: 'Na het inloggen brengen we je naar de desktopapp.',
} satisfies TranslationTable['thirdPartySignIn'];

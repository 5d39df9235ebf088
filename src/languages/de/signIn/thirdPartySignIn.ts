/*
 * Supplies the German texts for signing in through a third-party provider, checked against the
 * matching section of `TranslationTable`.
 */
import type {TranslationTable} from '@src/languages/types';

export const thirdPartySignIn = {
    // `provider` takes its type from the `satisfies` clause below, which is why the parameter
    // carries no annotation.
    goBackMessage: ({provider}) => `Sie möchten sich nicht mit ${provider} anmelden?`,
    redirectToDesktopMessage: 'Nach der Anmeldung leiten wir Sie zur Desktop-App weiter.',
} satisfies TranslationTable['thirdPartySignIn'];

/*
 * Supplies the Dutch wording shown while the desktop app is being opened from the web. Several
 * entries are fragments: doNotSeePrompt, tryAgain, or and continueInWeb read as one sentence pair,
 * which is why or begins with a comma.
 */
import type {TranslationTable} from '@src/languages/types';

export const deeplinkWrapper = {
    continueInWeb: 'ga door naar de webapp',
    doNotSeePrompt: 'Zie je de melding niet?',
    expired: 'Je sessie is verlopen.',
    launching: 'Tallivo wordt gestart',
    loggedInAs: ({email}) =>
        `Je bent ingelogd als ${email}. Kies "Link openen" in de melding om met dit account in te loggen in de desktopapp.`,
    or: ', of',
    signIn: 'Log opnieuw in.',
    tryAgain: 'Probeer het opnieuw',
} satisfies TranslationTable['deeplinkWrapper'];

/*
 * German text shown while a link is handed from the browser to the desktop app, including the
 * expired session and retry cases. The leading space in the "or" text belongs to the value.
 */
import type {TranslationTable} from '@src/languages/types';

export const deeplinkWrapper = {
    continueInWeb: 'zur Web-App wechseln',
    doNotSeePrompt: 'Sie sehen keine Abfrage?',
    expired: 'Ihre Sitzung ist abgelaufen.',
    launching: 'Tallivo wird gestartet',
    loggedInAs: ({email}) =>
        `Sie sind als ${email} angemeldet. Wählen Sie in der Abfrage "Link öffnen", um sich mit diesem Konto in der Desktop-App anzumelden.`,
    or: ' oder',
    signIn: 'Bitte melden Sie sich erneut an.',
    tryAgain: 'Erneut versuchen',
} satisfies TranslationTable['deeplinkWrapper'];

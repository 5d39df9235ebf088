/*
 * Supplies Italian text for handing a session over to the desktop app, with short fragments such
 * as ", oppure" that join neighbouring links into a sentence.
 */
import type {TranslationTable} from '@src/languages/types';

export const deeplinkWrapper = {
    continueInWeb: "continua nell'app web",
    doNotSeePrompt: 'Non vedi la richiesta?',
    expired: 'La tua sessione è scaduta.',
    launching: 'Avvio di Tallivo',
    // Quotes the button "Apri link", which must match the prompt the user sees.
    loggedInAs: ({email}) =>
        `Hai effettuato l'accesso come ${email}. Scegli "Apri link" nella richiesta per accedere all'app desktop con questo account.`,
    or: ', oppure',
    signIn: 'Accedi di nuovo.',
    tryAgain: 'Riprova',
} satisfies TranslationTable['deeplinkWrapper'];

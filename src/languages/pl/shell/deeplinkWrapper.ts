/*
 * Polish texts for moving from the browser to the desktop app, with a web fallback and an expired
 * session notice.
 */
import type {TranslationTable} from '@src/languages/types';

export const deeplinkWrapper = {
    continueInWeb: 'przejdź do aplikacji internetowej',
    doNotSeePrompt: 'Nie widzisz komunikatu?',
    expired: 'Twoja sesja wygasła.',
    launching: 'Uruchamianie Tallivo',
    // Quotes the prompt's button „Otwórz link”, so the wording must match that button.
    loggedInAs: ({email}) =>
        `Zalogowano jako ${email}. Wybierz „Otwórz link” w komunikacie, aby zalogować się na to konto w aplikacji na komputer.`,
    or: ' lub',
    signIn: 'Zaloguj się ponownie.',
    tryAgain: 'Spróbuj ponownie',
} satisfies TranslationTable['deeplinkWrapper'];

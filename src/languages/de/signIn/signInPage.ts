/*
 * German text for the sign-in page, whose titles and messages vary with what is known about the
 * login: new, suspended, secondary, or tied to a company's single sign-on.
 */
import type {TranslationTable} from '@src/languages/types';

export const signInPage = {
    // Used for email and phone alike, so the sentence speaks only of sending; the titles
    // titleCodeByEmail and titleCodeByPhone say where to look.
    codeSentTo: ({login}) =>
        `Geben Sie den magischen Code ein, den wir an ${login} gesendet haben. Er sollte in ein bis zwei Minuten ankommen.`,
    emailSuspendedTitle: 'Unsere E-Mails erreichen Sie nicht',
    newCodeSent: 'Wir haben Ihnen einen neuen Code gesendet.',
    // Says that no account exists yet and that the code is sent only after the user joins.
    newHere: ({login}) => `Für ${login} gibt es noch kein Konto. Treten Sie bei, und wir senden Ihnen einen magischen Code.`,
    newHereTitle: 'Schön, Sie kennenzulernen',
    orSignInWith: 'oder anmelden mit',
    phoneSuspendedTitle: 'Unsere Nachrichten erreichen Sie nicht',
    phoneValidatedTitle: 'Ihre Nummer funktioniert wieder',
    secondaryLoginTitle: 'Dieser Login gehört zu einem anderen Konto',
    singleSignOn: 'Per Einmalanmeldung anmelden',
    // Here login identifies the user whose company runs its own sign-in page.
    singleSignOnRequired: ({login}) => `Das Unternehmen hinter ${login} meldet seine Mitarbeiter über eine eigene Seite an.`,
    singleSignOnTitle: 'Ihr Unternehmen meldet Sie an',
    startHere: 'Ob neu hier oder wieder da: Los geht es mit Ihrer E-Mail-Adresse oder Telefonnummer.',
    title: 'Schön, Sie zu sehen',
    titleCodeByEmail: 'Sehen Sie in Ihr Postfach',
    titleCodeByPhone: 'Sehen Sie in Ihre Nachrichten',
} satisfies TranslationTable['signInPage'];

/*
 * German text for the simulated bank login and identity check. Both notices state that nothing
 * real is contacted or checked, and the user picks the result of the identity check from the
 * listed outcomes.
 */
import type {TranslationTable} from '@src/languages/types';

export const trialProviders = {
    bankLogin: {
        title: 'Test-Bankanmeldung',
        notice: 'Dies ist ein Test. Es wird keine echte Bank kontaktiert, und die Konten sind erfunden.',
        chooseBank: 'Bank auswählen',
        logIn: 'Anmelden',
    },
    identityCheck: {
        title: 'Test-Identitätsprüfung',
        notice: 'Dies ist ein Test. Es wird weder ein Dokument noch ein Gesicht aufgenommen oder geprüft: Sie wählen, wie die Prüfung endet.',
        chooseOutcome: 'Wie soll die Prüfung enden?',
        passed: 'Meine Identität wird bestätigt',
        unreadable: 'Mein Ausweis ist nicht lesbar',
        pending: 'Jemand muss es nachprüfen',
        failed: 'Meine Identität kann nicht bestätigt werden',
        finish: 'Prüfung abschließen',
    },
    // Both values are number endings that steer the simulation: one leads to the full number being
    // requested, the other to further questions. They are passed in so the notice can match the
    // endings the simulation reacts to.
    ssnNotice: ({fullSSN, questions}) =>
        `Dies ist ein Test, und niemand wird überprüft. Denken Sie sich eine Nummer aus: Endet sie auf ${fullSSN}, wird sie vollständig abgefragt; endet sie auf ${questions}, folgen weitere Fragen.`,
    fail: 'Fehler simulieren',
    leave: 'Verlassen',
} satisfies TranslationTable['trialProviders'];

/*
 * German texts for a campaign that shares the cost of school supplies with teachers. The reader is
 * either a teacher or knows one, and the texts ask for contact details or for an introduction to
 * the principal, who is asked to confirm the expenses. The errors separate a missing address, an
 * invalid one and one that should be swapped for another.
 */
import type {TranslationTable} from '@src/languages/types';

export const chalkwingPage = {
    chalkwing: 'Chalkwing',
    error: {
        enterEmail: 'Geben Sie eine E-Mail-Adresse ein',
        enterPhoneEmail: 'Geben Sie eine gültige E-Mail-Adresse oder Telefonnummer ein',
        enterValidEmail: 'Geben Sie eine gültige E-Mail-Adresse ein',
        tryDifferentEmail: 'Bitte versuchen Sie es mit einer anderen E-Mail-Adresse',
    },
    getInTouch: 'Ausgezeichnet! Bitte nennen Sie uns die Kontaktdaten, damit wir uns melden können.',
    iAmATeacher: 'Ich bin Lehrer.',
    iKnowATeacher: 'Ich kenne einen Lehrer.',
    introSchoolPrincipal: 'Stellen Sie uns Ihren Schulleiter vor',
    joinTallivoCause:
        'Schließen Sie sich TallivoCause an, um Ungerechtigkeit auf der ganzen Welt zu beseitigen. Die aktuelle Kampagne "Chalkwing" unterstützt Lehrer überall, indem sie die Kosten für wichtige Schulmaterialien aufteilt.',
    principalFirstName: 'Vorname des Schulleiters',
    principalLastName: 'Nachname des Schulleiters',
    principalWorkEmail: 'Dienstliche E-Mail-Adresse des Schulleiters',
    // Spells out the settings path in words and links its last step, so if those menu labels are
    // renamed, this sentence has to follow.
    schoolMailAsDefault: ({contactMethodsRoute}) =>
        `Bevor Sie fortfahren, stellen Sie bitte sicher, dass Sie Ihre Schul-E-Mail als Ihre Standardkontaktmethode festlegen. Das geht unter Einstellungen > Profil > <a href="${contactMethodsRoute}">Kontaktmethoden</a>.`,
    schoolPrincipalVerifyExpense:
        'TallivoCause beteiligt sich an den Kosten wichtiger Schulmaterialien für Schüler aus einkommensschwachen Haushalten. Ihr Schulleiter wird gebeten, Ihre Ausgaben zu bestätigen.',
    updateEmail: 'E-Mail-Adresse aktualisieren',
    updateYourEmail: 'Aktualisieren Sie Ihre E-Mail-Adresse',
} satisfies TranslationTable['chalkwingPage'];

import type {TranslationTable} from '@src/languages/types';

export const additionalDetailsStep = {
    failedKYCMessage: ({valetorEmail}) =>
        `Wir konnten Ihre Identität nicht verifizieren. Bitte versuchen Sie es später erneut oder wenden Sie sich an <a href="mailto:${valetorEmail}">${valetorEmail}</a>, wenn Sie Fragen haben.`,
    headerTitle: 'Zusätzliche Details',
    helpLink: 'Erfahren Sie, wozu wir das brauchen.',
    helpText: 'Wir müssen die folgenden Angaben bestätigen, bevor Sie mit Ihrem Wallet Geld senden und empfangen können.',
    helpTextIdologyQuestions: 'Wir haben nur noch ein paar Fragen, um die Prüfung Ihrer Identität abzuschließen.',
    legalFirstNameLabel: 'Amtlicher Vorname',
    legalLastNameLabel: 'Amtlicher Nachname',
    legalMiddleNameLabel: 'Zweiter Vorname (amtlich)',
    needSSNFull9: 'Wir können Ihre SSN nicht verifizieren. Bitte geben Sie alle neun Ziffern Ihrer SSN ein.',
    pleaseFixIt: 'Bitte korrigieren Sie diese Angaben, bevor Sie fortfahren',
    selectAnswer: 'Bitte wählen Sie eine Antwort aus, um fortzufahren',
    ssnFull9Error: 'Bitte geben Sie eine gültige neunstellige SSN ein',
    weCouldNotVerify: 'Nicht verifizieren konnten wir',
    wrongAnswers: 'Diese Antworten passen nicht zu Ihren Angaben. Bitte versuchen Sie es erneut.',
} satisfies TranslationTable['additionalDetailsStep'];

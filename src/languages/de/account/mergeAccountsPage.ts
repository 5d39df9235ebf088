/*
 * German texts for merging two accounts: naming the account, confirming with a magic code, and the
 * success or failure that follows. The mergeFailure entries explain why a merge was refused, some
 * as fixed strings and some as functions that name the account concerned. Many sentences are HTML
 * in which muted-text and centered-text wrap the whole message and strong marks an account, so the
 * tags must stay balanced when a sentence is reworded.
 */
import type {TranslationTable} from '@src/languages/types';

export const mergeAccountsPage = {
    accountDetails: {
        // The login is the account that is merged into; the user types in the other one.
        accountToMergeInto: ({login}) => `Geben Sie das Konto ein, das Sie in <strong>${login}</strong> zusammenführen möchten`,
        notReversibleConsent: 'Mir ist bewusst, dass dies nicht rückgängig gemacht werden kann',
    },
    accountValidate: {
        confirmMerge: 'Möchten Sie die Konten wirklich zusammenführen?',
        // Here login is where the code was sent, which is the inbox the user has to open.
        enterMagicCode: ({login}) =>
            `Um fortzufahren, geben Sie bitte den magischen Code ein, der an <strong>${login}</strong> gesendet wurde.`,
        errors: {
            fallback: 'Etwas ist schiefgelaufen. Bitte versuchen Sie es später erneut.',
            incorrectMagicCode: 'Falscher oder ungültiger magischer Code. Bitte versuche es erneut oder fordere einen neuen Code an.',
        },
        // Here login names the account that loses its unsubmitted expenses, whereas in
        // accountToMergeInto it names the one merged into.
        lossOfUnsubmittedData: ({login}) =>
            `Das Zusammenführen Ihrer Konten ist endgültig. Alle nicht eingereichten Ausgaben von <strong>${login}</strong> gehen dabei verloren.`,
    },
    mergeAccount: 'Konten zusammenführen',
    mergeFailure2FA: {
        // The address appears twice, first as the reason for the refusal and then in the request
        // to switch 2FA off for that same account.
        description: ({email}) =>
            `<muted-text><centered-text>Sie können die Konten nicht zusammenführen, weil für <strong>${email}</strong> die Zwei-Faktor-Authentifizierung (2FA) aktiviert ist. Bitte deaktivieren Sie 2FA für <strong>${email}</strong> und versuchen Sie es erneut.</centered-text></muted-text>`,
        learnMore: 'Erfahren Sie mehr über das Zusammenführen von Konten.',
    },
    mergeFailureAccountLockedDescription: ({email}) =>
        `<muted-text><centered-text>Sie können <strong>${email}</strong> nicht zusammenführen, weil es gesperrt ist. Bitte <valetor-link>wenden Sie sich an Valetor</valetor-link>, um Hilfe zu erhalten.</centered-text></muted-text>`,
    mergeFailureGenericHeading: 'Konten können nicht zusammengeführt werden',
    // The direction matters: this refuses merging other accounts into the given one.
    mergeFailureInvoicedAccountDescription: ({email}) =>
        `<muted-text><centered-text>Sie können keine Konten in <strong>${email}</strong> zusammenführen, weil für dieses Konto eine Abrechnung per Rechnung besteht.</centered-text></muted-text>`,
    // The reverse of the invoiced case: this account cannot be merged into others, but the others
    // can be merged into it, which is what the second sentence suggests.
    mergeFailureSAMLAccountDescription: ({email}) =>
        `<muted-text><centered-text>Sie können <strong>${email}</strong> nicht in andere Konten überführen, weil Ihr Domain-Admin es als Ihr primäres Login festgelegt hat. Bitte führen Sie stattdessen die anderen Konten in diesem zusammen.</centered-text></muted-text>`,
    // The controlling domain is cut out of the email: splitting "name@domain" at the @ gives
    // "name" and "domain", and at(1) takes the second. Without an @ there is no second part, so
    // at(1) gives undefined and ?? puts in an empty string, which keeps the word "undefined" out
    // of the sentence.
    mergeFailureSAMLDomainControlDescription: ({email}) =>
        `<muted-text><centered-text>Sie können <strong>${email}</strong> nicht zusammenführen, da es von <strong>${email.split('@').at(1) ?? ''}</strong> kontrolliert wird. Bitte <valetor-link>wenden Sie sich an Valetor</valetor-link>, um Hilfe zu erhalten.</centered-text></muted-text>`,
    mergeFailureScanwisenerAccountDescription: ({email}) =>
        `<muted-text><centered-text>Sie können <strong>${email}</strong> nicht in andere Konten überführen. Bitte führen Sie stattdessen die anderen Konten in diesem zusammen.</centered-text></muted-text>`,
    mergeFailureSelfMerge: {
        description: 'Sie können ein Konto nicht mit sich selbst zusammenführen.',
    },
    mergeFailureTooManyAttempts: {
        description: 'Es gab zu viele Versuche, Konten zusammenzuführen. Bitte versuchen Sie es später erneut.',
        heading: 'Versuchen Sie es später erneut',
    },
    // Needs a link target besides the email, because the sentence offers adding the address as a
    // contact method in place of a merge.
    mergeFailureUncreatedAccountDescription: ({email, contactMethodLink}) =>
        `<muted-text><centered-text>Sie können Konten nicht zusammenführen, weil <strong>${email}</strong> kein Tallivo-Konto hat. Bitte <a href="${contactMethodLink}">fügen Sie es stattdessen als Kontaktmethode hinzu</a>.</centered-text></muted-text>`,
    mergeFailureUnvalidatedAccount: {
        description:
            'Sie können dieses Konto nicht mit anderen zusammenführen, weil es nicht verifiziert ist. Bitte verifizieren Sie das Konto und versuchen Sie es erneut.',
    },
    mergePendingSAML: {
        goToTallivoClassic: 'Gehe zu Tallivo Classic',
        limitedSupport: 'In New Tallivo lassen sich Konten noch nicht zusammenführen. Bitte erledigen Sie dies in Tallivo Classic.',
        reachOutForHelp:
            '<muted-text><centered-text>Wenn Sie Fragen haben, wenden Sie sich <valetor-link>bitte an Valetor</valetor-link>!</centered-text></muted-text>',
        weAreWorkingOnIt: 'Wir arbeiten daran',
    },
    mergeSuccess: {
        accountsMerged: 'Konten zusammengeführt!',
        // The data moved out of the first account and into the second; swapping the two would turn
        // the statement around.
        description: ({from, to}) =>
            `<muted-text><centered-text>Sie haben erfolgreich alle Daten von <strong>${from}</strong> in <strong>${to}</strong> zusammengeführt. In Zukunft können Sie beide Logins für dieses Konto verwenden.</centered-text></muted-text>`,
    },
} satisfies TranslationTable['mergeAccountsPage'];

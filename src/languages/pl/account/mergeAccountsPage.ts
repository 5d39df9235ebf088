/*
 * Polish texts for merging two accounts, following the flow from naming the account, through
 * confirming with a code, to success or one of many failures. Each cause of failure has its own
 * text that says why the merge is impossible and, where possible, what to do instead. Many
 * messages are functions that insert the login concerned, and they carry markup for bold text,
 * centring and links, so they must be rendered as markup.
 */
import type {TranslationTable} from '@src/languages/types';

export const mergeAccountsPage = {
    accountDetails: {
        // The login here is the account that stays; the user is asked to enter the other one.
        accountToMergeInto: ({login}) => `Wprowadź konto, które chcesz scalić z <strong>${login}</strong>.`,
        notReversibleConsent: 'Rozumiem, że nie można tego cofnąć',
    },
    accountValidate: {
        confirmMerge: 'Czy na pewno chcesz scalić konta?',
        enterMagicCode: ({login}) => `Aby kontynuować, wprowadź magiczny kod wysłany na <strong>${login}</strong>.`,
        errors: {
            fallback: 'Coś poszło nie tak. Spróbuj ponownie później.',
            incorrectMagicCode: 'Magiczny kod jest błędny lub nieważny. Spróbuj ponownie albo poproś o nowy kod.',
        },
        // The login is the account whose unsubmitted expenses will be lost, so passing the
        // surviving account would warn about the wrong data.
        lossOfUnsubmittedData: ({login}) =>
            `Scalenie kont jest nieodwracalne i spowoduje utratę wszystkich nieprzesłanych wydatków z konta <strong>${login}</strong>.`,
    },
    mergeAccount: 'Scal konta',
    mergeFailure2FA: {
        // The email appears twice, first as the account that blocks the merge and then as the one
        // on which 2FA must be turned off.
        description: ({email}) =>
            `<muted-text><centered-text>Nie można scalić kont, ponieważ <strong>${email}</strong> ma włączone uwierzytelnianie dwuskładnikowe (2FA). Wyłącz 2FA dla <strong>${email}</strong> i spróbuj ponownie.</centered-text></muted-text>`,
        learnMore: 'Dowiedz się więcej o scalaniu kont.',
    },
    mergeFailureAccountLockedDescription: ({email}) =>
        `<muted-text><centered-text>Nie można scalić konta <strong>${email}</strong>, ponieważ jest zablokowane. <valetor-link>Skontaktuj się z Valetor</valetor-link>, aby uzyskać pomoc.</centered-text></muted-text>`,
    mergeFailureGenericHeading: 'Nie można scalić kont',
    mergeFailureInvoicedAccountDescription: ({email}) =>
        `<muted-text><centered-text>Nie można scalić kont z kontem <strong>${email}</strong>, ponieważ jest ono rozliczane na podstawie faktur.</centered-text></muted-text>`,
    // Direction matters: this account cannot be merged into another, but others can be merged into
    // it. The wording must keep that distinction, as must
    // mergeFailureScanwisenerAccountDescription.
    mergeFailureSAMLAccountDescription: ({email}) =>
        `<muted-text><centered-text>Nie można włączyć konta <strong>${email}</strong> do innego konta, ponieważ administrator domeny ustawił je jako Twój główny login. Zamiast tego włącz do niego inne konta.</centered-text></muted-text>`,
    // Shows the domain as the controlling party by splitting the email at "@" and taking the
    // second piece, so a login at example.com shows "example.com". Without an "@" there is no
    // second piece, and the fallback prints nothing instead of "undefined".
    mergeFailureSAMLDomainControlDescription: ({email}) =>
        `<muted-text><centered-text>Nie można scalić konta <strong>${email}</strong>, ponieważ jest ono kontrolowane przez <strong>${email.split('@').at(1) ?? ''}</strong>. <valetor-link>Skontaktuj się z Valetor</valetor-link>, aby uzyskać pomoc.</centered-text></muted-text>`,
    mergeFailureScanwisenerAccountDescription: ({email}) =>
        `<muted-text><centered-text>Nie można włączyć konta <strong>${email}</strong> do innego konta. Zamiast tego włącz do niego inne konta.</centered-text></muted-text>`,
    mergeFailureSelfMerge: {
        description: 'Nie można scalić konta z nim samym.',
    },
    mergeFailureTooManyAttempts: {
        description: 'Było zbyt wiele prób scalenia kont. Spróbuj ponownie później.',
        heading: 'Spróbuj ponownie później',
    },
    // Besides the email it needs a link target, because the suggested way out is to add the
    // address as a contact method rather than merge.
    mergeFailureUncreatedAccountDescription: ({email, contactMethodLink}) =>
        `<muted-text><centered-text>Nie możesz scalić kont, ponieważ <strong>${email}</strong> nie ma konta Tallivo. Zamiast tego <a href="${contactMethodLink}">dodaj je jako metodę kontaktu</a>.</centered-text></muted-text>`,
    mergeFailureUnvalidatedAccount: {
        description: 'Nie można scalić tego konta z innymi, ponieważ nie jest zweryfikowane. Zweryfikuj je i spróbuj ponownie.',
    },
    mergePendingSAML: {
        goToTallivoClassic: 'Przejdź do Tallivo Classic',
        limitedSupport: 'Nie obsługujemy jeszcze łączenia kont w New Tallivo. Proszę wykonać tę czynność w Tallivo Classic.',
        reachOutForHelp:
            '<muted-text><centered-text>Jeśli masz jakiekolwiek pytania, <valetor-link>skontaktuj się z Valetor</valetor-link>!</centered-text></muted-text>',
        weAreWorkingOnIt: 'Pracujemy nad tym',
    },
    mergeSuccess: {
        accountsMerged: 'Konta scalone!',
        // from is the account that was absorbed and to the one that now holds the data; swapping
        // them would report the merge backwards.
        description: ({from, to}) =>
            `<muted-text><centered-text>Pomyślnie scalono wszystkie dane z <strong>${from}</strong> do <strong>${to}</strong>. W przyszłości możesz używać dowolnego loginu dla tego konta.</centered-text></muted-text>`,
    },
} satisfies TranslationTable['mergeAccountsPage'];

/*
 * Supplies the Polish wording for the QuickBooks Desktop connection: setup on the right computer,
 * import of accounts, classes, customers and items, export options and automatic sync. All entries
 * are fixed strings except one setup error, which takes a link. The setup texts reflect a
 * two-stage flow: the connection has to be made on the computer that holds the company file, after
 * which sync and export work from anywhere. Several export texts depend on other workspace
 * settings, since enabled taxes or locations rule out certain export types.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Under accounts, each export type is a code plus optional suffixes joined without a separator:
 * CHECK is the label, and CHECKAccountDescription, CHECKDescription and CHECKError belong to it.
 * Not every code has the full set; JOURNAL_ENTRY has only a label and an error. Checks and vendor
 * bills are unavailable while locations are enabled, journal entries while taxes are. Some
 * sentences appear twice and should be edited together: CHECKDescription equals
 * exportCheckDescription, and JOURNAL_ENTRYError equals outOfPocketTaxEnabledError. The two long
 * vendor bill texts are not identical, as only the one under accounts mentions the date of the
 * last expense.
 */
export const qbd = {
    account: 'Konto',
    accountDescription: 'Wybierz, gdzie księgować wpisy do dziennika.',
    accountingMethods: {
        alternateText: {
            ACCRUAL: 'Wydatki z własnej kieszeni zostaną wyeksportowane po ostatecznym zatwierdzeniu.',
            CASH: 'Wydatki z własnej kieszeni zostaną wyeksportowane po opłaceniu',
        },
        description: 'Wybierz, kiedy eksportować wydatki:',
        label: 'Kiedy eksportować',
        values: {
            ACCRUAL: 'Metoda memoriałowa',
            CASH: 'Metoda kasowa',
        },
    },
    accounts: {
        CHECK: 'Czek',
        CHECKAccountDescription: 'Wybierz, skąd wysyłać czeki.',
        CHECKDescription: 'Utworzymy szczegółowy czek dla każdego raportu Tallivo i wyślemy go z poniższego konta bankowego.',
        CHECKError: 'Czeki są niedostępne, gdy lokalizacje są włączone. Proszę wybrać inną opcję eksportu.',
        CREDIT_CARD_CHARGE: 'Karta kredytowa',
        CREDIT_CARD_CHARGEAccountDescription: 'Wybierz miejsce eksportu transakcji kartą kredytową.',
        CREDIT_CARD_CHARGEDescription:
            'Automatycznie dopasujemy nazwę sprzedawcy z transakcji kartą kredytową do dostawców w QuickBooks. Jeśli nie będzie pasującego, utworzymy dostawcę "Credit Card Misc.".',
        JOURNAL_ENTRY: 'Wpis do dziennika',
        JOURNAL_ENTRYError: 'Wpisy do dziennika są niedostępne, gdy podatki są włączone. Proszę wybrać inną opcję eksportu.',
        VENDOR_BILL: 'Faktura od dostawcy',
        VENDOR_BILLAccountDescription: 'Wybierz dostawcę, aby zastosować do wszystkich transakcji kartą kredytową.',
        VENDOR_BILLDescription:
            'Utworzymy wyszczególnioną fakturę od dostawcy dla każdego raportu Tallivo z datą ostatniego wydatku i dodamy ją do poniższego konta. Jeśli ten okres jest zamknięty, zaksięgujemy na 1. dzień następnego otwartego okresu.',
        VENDOR_BILLError: 'Rachunki dostawców są niedostępne, gdy lokalizacje są włączone. Proszę wybrać inną opcję eksportu.',
    },
    accountsDescription: 'Twój plan kont z QuickBooks Desktop zostanie zaimportowany do Tallivo jako kategorie.',
    accountsPayable: 'Zobowiązania',
    accountsPayableDescription: 'Wybierz, gdzie tworzyć faktury od dostawców.',
    accountsSwitchDescription: 'Członkowie będą mogli wybierać włączone kategorie przy tworzeniu wydatków.',
    accountsSwitchTitle: 'Wybierz, czy importować nowe konta jako kategorie włączone, czy wyłączone.',
    advancedConfig: {
        autoSyncDescription: 'Tallivo będzie codziennie automatycznie synchronizować się z QuickBooks Desktop.',
        createEntities: 'Automatycznie twórz podmioty',
        createEntitiesDescription: 'Tallivo automatycznie utworzy w QuickBooks Desktop dostawców, których jeszcze tam nie ma.',
    },
    bankAccount: 'Konto bankowe',
    bankAccountDescription: 'Wybierz, skąd wysyłać czeki.',
    classes: 'Klasy',
    classesDescription: 'Wybierz, jak obsługiwać w Tallivo klasy z QuickBooks Desktop.',
    creditCardAccount: 'Konto karty kredytowej',
    customers: 'Klienci/projekty',
    customersDescription: 'Wybierz, jak obsługiwać w Tallivo klientów/projekty z QuickBooks Desktop.',
    date: 'Data eksportu',
    defaultVendorDescription: 'Ustaw domyślnego dostawcę dla wszystkich eksportowanych transakcji kartą kredytową.',
    exportCheckDescription: 'Utworzymy szczegółowy czek dla każdego raportu Tallivo i wyślemy go z poniższego konta bankowego.',
    exportCompanyCardsDescription: 'Ustaw, jak eksportować zakupy kartami firmowymi do QuickBooks Desktop.',
    exportDate: {
        description: 'Użyj tej daty przy eksporcie raportów do QuickBooks Desktop.',
        label: 'Data eksportu',
        values: {
            LAST_EXPENSE: {
                description: 'Data najnowszego wydatku w raporcie.',
                label: 'Data ostatniego wydatku',
            },
            REPORT_EXPORTED: {
                description: 'Data, kiedy raport został wyeksportowany do QuickBooks Desktop.',
                label: 'Data eksportu',
            },
            REPORT_SUBMITTED: {
                description: 'Data, kiedy raport został przesłany do zatwierdzenia.',
                label: 'Data złożenia',
            },
        },
    },
    exportDescription: 'Skonfiguruj eksport danych z Tallivo do QuickBooks Desktop.',
    exportInvoices: 'Eksportuj faktury do',
    exportJournalEntryDescription:
        'Utworzymy szczegółowy wpis do dziennika dla każdego raportu Tallivo i zaksięgujemy go na poniższym koncie.',
    exportOutOfPocketExpensesCheckToggle: 'Oznacz czeki jako „wydrukuj później”',
    exportOutOfPocketExpensesDescription: 'Ustaw, jak eksportować wydatki z własnej kieszeni do QuickBooks Desktop.',
    exportTallivoCard: 'Eksportuj transakcje kartą Tallivo jako',
    exportVendorBillDescription:
        'Utworzymy wyszczególnioną fakturę od dostawcy dla każdego raportu Tallivo i dodamy ją do poniższego konta. Jeśli ten okres jest zamknięty, zaksięgujemy ją na 1. dzień następnego otwartego okresu.',
    importDescription: 'Wybierz, które ustawienia dekretacji zaimportować z QuickBooks Desktop do Tallivo.',
    items: 'Pozycje',
    itemsDescription: 'Wybierz, jak obsługiwać w Tallivo pozycje z QuickBooks Desktop.',
    noAccountsFound: 'Nie znaleziono kont',
    noAccountsFoundDescription: 'Dodaj konto w QuickBooks Desktop i ponownie zsynchronizuj połączenie',
    notConfigured: 'Nie skonfigurowano',
    outOfPocketTaxEnabledDescription:
        'QuickBooks Desktop nie obsługuje podatków przy eksporcie wpisów do dziennika. W Twojej przestrzeni roboczej podatki są włączone, więc ta opcja eksportu jest niedostępna.',
    outOfPocketTaxEnabledError: 'Wpisy do dziennika są niedostępne, gdy podatki są włączone. Proszę wybrać inną opcję eksportu.',
    qbdSetup: 'Konfiguracja QuickBooks Desktop',
    reportFieldsDisplayedAsDescription: 'Poziom raportu',
    requiredSetupDevice: {
        body1: 'To połączenie trzeba skonfigurować na komputerze, na którym znajduje się plik firmy QuickBooks Desktop.',
        body2: 'Po połączeniu synchronizacja i eksport będą możliwe z dowolnego miejsca.',
        title: 'Nie można połączyć się z tego urządzenia',
    },
    setupPage: {
        body: 'Aby dokończyć konfigurację, otwórz poniższy link na komputerze, na którym działa QuickBooks Desktop.',
        // Returns markup and not plain text, unlike setupErrorTitle next to it, so the two cannot
        // be displayed in the same way. The link goes into the href attribute exactly as passed,
        // without escaping, so the caller has to supply a complete address; an undefined value
        // would appear there as the word "undefined". When rewording, keep the nesting intact:
        // centered-text sits inside muted-text and has to close before it, with the anchor inside
        // both.
        setupErrorBody: ({valetorLink}) =>
            `<muted-text><centered-text>Połączenie QuickBooks Desktop obecnie nie działa. Spróbuj ponownie później lub <a href="${valetorLink}">skontaktuj się z Valetor</a>, jeśli problem będzie się powtarzał.</centered-text></muted-text>`,
        setupErrorTitle: 'Coś poszło nie tak',
        title: 'Otwórz ten link, aby się połączyć',
    },
    tagsDisplayedAsDescription: 'Poziom pozycji',
} satisfies TranslationTable['workspace']['qbd'];

/*
 * Supplies the Polish wording for the QuickBooks Online connection: what to import, how and when
 * to export, and which export choices are blocked by other settings. The object holds plain
 * strings with no parameters or logic, so whatever picks an entry decides which case applies.
 * Nested groups are keyed by option codes such as ACCRUAL or journal_entry, which ties a label to
 * its explanation and its error text. The satisfies clause at the end checks the object against
 * the qbo part of TranslationTable while keeping its own inferred type, so a key that drifts from
 * that type is reported at compile time.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Codes must stay aligned between groups: bill, check and journal_entry appear in accounts and in
 * both exportDestination groups, and ACCRUAL and CASH in alternateText and values. The texts carry
 * product rules: bills and checks are unavailable with locations on, journal entries with taxes
 * on; ACCRUAL exports after final approval, CASH after payment. The journal entry tax error is
 * written out twice, in accounts.journal_entryError and outOfPocketTaxEnabledError, so edit both
 * together. "Credit Card Misc." and "Debit Card Misc." name vendors that the text says get
 * created, so translating them would point users to a different name.
 */
export const qbo = {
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
        bill: 'Faktura od dostawcy',
        billAccountDescription: 'Wybierz dostawcę, aby zastosować do wszystkich transakcji kartą kredytową.',
        billDescription:
            'Utworzymy wyszczególnioną fakturę od dostawcy dla każdego raportu Tallivo z datą ostatniego wydatku i dodamy ją do poniższego konta. Jeśli ten okres jest zamknięty, zaksięgujemy na 1. dzień następnego otwartego okresu.',
        billError: 'Rachunki dostawców są niedostępne, gdy lokalizacje są włączone. Proszę wybrać inną opcję eksportu.',
        check: 'Czek',
        checkError: 'Czeki są niedostępne, gdy lokalizacje są włączone. Proszę wybrać inną opcję eksportu.',
        credit_card: 'Karta kredytowa',
        credit_cardAccountDescription: 'Wybierz miejsce eksportu transakcji kartą kredytową.',
        credit_cardDescription:
            'Automatycznie dopasujemy nazwę sprzedawcy z transakcji kartą kredytową do dostawców w QuickBooks. Jeśli nie będzie pasującego, utworzymy dostawcę "Credit Card Misc.".',
        debit_card: 'Karta debetowa',
        debit_cardAccountDescription: 'Wybierz miejsce eksportu transakcji z karty debetowej.',
        debit_cardDescription:
            "Automatycznie dopasujemy nazwę sprzedawcy z transakcji kartą debetową do dostawców w QuickBooks. Jeśli nie będzie pasującego, utworzymy dostawcę 'Debit Card Misc.'.",
        journal_entry: 'Wpis do dziennika',
        journal_entryError: 'Wpisy do dziennika są niedostępne, gdy podatki są włączone. Proszę wybrać inną opcję eksportu.',
    },
    accountsDescription: 'Twój plan kont z QuickBooks Online zostanie zaimportowany do Tallivo jako kategorie.',
    accountsPayable: 'Zobowiązania',
    accountsPayableDescription: 'Wybierz, gdzie tworzyć faktury od dostawców.',
    accountsSwitchDescription: 'Członkowie będą mogli wybierać włączone kategorie przy tworzeniu wydatków.',
    accountsSwitchTitle: 'Wybierz, czy importować nowe konta jako kategorie włączone, czy wyłączone.',
    advancedConfig: {
        accountSelectDescription: 'Wybierz, z którego konta opłacać rachunki, a utworzymy płatność w QuickBooks Online.',
        autoSyncDescription: 'Tallivo będzie codziennie automatycznie synchronizować się z QuickBooks Online.',
        createEntities: 'Automatycznie twórz podmioty',
        createEntitiesDescription:
            'Tallivo automatycznie utworzy w QuickBooks Online dostawców, których jeszcze tam nie ma, a przy eksporcie faktur także klientów.',
        inviteEmployees: 'Zaproś pracowników',
        inviteEmployeesDescription: 'Zaimportuj kartoteki pracowników z QuickBooks Online i zaproś ich do tej przestrzeni roboczej.',
        invoiceAccountSelectorDescription:
            'Wybierz, na które konto przyjmować płatności za faktury, a utworzymy płatność w QuickBooks Online.',
        qboBillPaymentAccount: 'Konto płatności rachunków w QuickBooks',
        qboInvoiceDaruzuzionAccount: 'Konto wpływów z faktur w QuickBooks',
        reimbursedReportsDescription:
            'Za każdym razem, gdy raport zostanie opłacony przez Tallivo ACH, na poniższym koncie QuickBooks Online powstanie odpowiednia płatność rachunku.',
    },
    archive: 'Archiwum należności',
    bankAccount: 'Konto bankowe',
    bankAccountDescription: 'Wybierz, skąd wysyłać czeki.',
    classes: 'Klasy',
    classesDescription: 'Wybierz, jak obsługiwać w Tallivo klasy z QuickBooks Online.',
    companyCardsLocationEnabledDescription:
        'QuickBooks Online nie obsługuje lokalizacji przy eksporcie faktur od dostawców. W Twojej przestrzeni roboczej lokalizacje są włączone, więc ta opcja eksportu jest niedostępna.',
    connectedTo: 'Połączono z',
    creditCardAccount: 'Konto karty kredytowej',
    customers: 'Klienci/projekty',
    customersDescription: 'Wybierz, jak obsługiwać w Tallivo klientów/projekty z QuickBooks Online.',
    date: 'Data eksportu',
    defaultVendorDescription: 'Ustaw domyślnego dostawcę dla wszystkich eksportowanych transakcji kartą kredytową.',
    exportCheckDescription: 'Utworzymy szczegółowy czek dla każdego raportu Tallivo i wyślemy go z poniższego konta bankowego.',
    exportCompanyCardsDescription: 'Ustaw, jak eksportować zakupy kartami firmowymi do QuickBooks Online.',
    exportDate: {
        description: 'Użyj tej daty przy eksporcie raportów do QuickBooks Online.',
        label: 'Data eksportu',
        values: {
            LAST_EXPENSE: {
                description: 'Data najnowszego wydatku w raporcie.',
                label: 'Data ostatniego wydatku',
            },
            REPORT_EXPORTED: {
                description: 'Data eksportu raportu do QuickBooks Online.',
                label: 'Data eksportu',
            },
            REPORT_SUBMITTED: {
                description: 'Data, kiedy raport został przesłany do zatwierdzenia.',
                label: 'Data złożenia',
            },
        },
    },
    exportDescription: 'Skonfiguruj eksport danych z Tallivo do QuickBooks Online.',
    exportDestinationAccountsMisconfigurationError: {
        bill: 'Wybierz prawidłowe konto do eksportu faktury dostawcy',
        check: 'Wybierz prawidłowe konto do eksportu czeków',
        journal_entry: 'Wybierz prawidłowe konto do eksportu zapisów księgowych',
    },
    exportDestinationSetupAccountsInfo: {
        bill: 'Aby użyć eksportu faktur od dostawców, skonfiguruj konto zobowiązań w QuickBooks Online',
        check: 'Aby użyć eksportu czeków, skonfiguruj konto bankowe w QuickBooks Online.',
        journal_entry: 'Aby używać eksportu zapisów księgowych, skonfiguruj konto księgowe w QuickBooks Online.',
    },
    exportInvoices: 'Eksportuj faktury do',
    exportInvoicesDescription: 'Użyj tego konta przy eksporcie faktur do QuickBooks Online.',
    exportJournalEntryDescription:
        'Utworzymy szczegółowy wpis do dziennika dla każdego raportu Tallivo i zaksięgujemy go na poniższym koncie.',
    exportOutOfPocketExpensesDescription: 'Ustaw, jak eksportować wydatki z własnej kieszeni do QuickBooks Online.',
    exportTallivoCard: 'Eksportuj transakcje kartą Tallivo jako',
    exportVendorBillDescription:
        'Utworzymy wyszczególnioną fakturę od dostawcy dla każdego raportu Tallivo i dodamy ją do poniższego konta. Jeśli ten okres jest zamknięty, zaksięgujemy ją na 1. dzień następnego otwartego okresu.',
    importDescription: 'Wybierz, które ustawienia dekretacji zaimportować z QuickBooks Online do Tallivo.',
    locations: 'Lokalizacje',
    locationsDescription: 'Wybierz, jak obsługiwać w Tallivo lokalizacje z QuickBooks Online.',
    locationsLineItemsRestrictionDescription:
        'QuickBooks Online nie obsługuje lokalizacji na poziomie pozycji dla czeków ani faktur od dostawców. Aby z nich korzystać na tym poziomie, używaj wpisów do dziennika oraz wydatków z kart kredytowych lub debetowych.',
    noAccountsFound: 'Nie znaleziono kont',
    noAccountsFoundDescription: 'Dodaj konto w QuickBooks Online i ponownie zsynchronizuj połączenie.',
    notConfigured: 'Nie skonfigurowano',
    outOfPocketTaxEnabledDescription:
        'QuickBooks Online nie obsługuje podatków przy eksporcie wpisów do dziennika. W Twojej przestrzeni roboczej podatki są włączone, więc ta opcja eksportu jest niedostępna.',
    outOfPocketTaxEnabledError: 'Wpisy do dziennika są niedostępne, gdy podatki są włączone. Proszę wybrać inną opcję eksportu.',
    receivable: 'Należności',
    taxesDescription: 'Wybierz, jak obsługiwać w Tallivo podatki z QuickBooks Online.',
    taxesJournalEntrySwitchNote:
        'QuickBooks Online nie obsługuje podatków we wpisach do dziennika. Zmień opcję eksportu na fakturę od dostawcy lub czek.',
    vendor: 'Dostawca',
} satisfies TranslationTable['workspace']['qbo'];

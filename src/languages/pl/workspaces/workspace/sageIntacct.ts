/*
 * Supplies the Polish wording for the Sage Intacct connection, covering when and how expenses are
 * exported, who exports them, and how employees and paid reports are synchronized. Options are
 * grouped by code, with a description beside a values map that gives the label for a code. One
 * entry is a function, because its sentence depends on whether the expenses are reimbursable; the
 * others are fixed text.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The accounting method texts match those for QuickBooks Online, but the export date codes do not:
 * here they are EXPORTED and SUBMITTED, there REPORT_EXPORTED and REPORT_SUBMITTED, so the groups
 * cannot be copied across unchanged. VENDOR_BILL occurs under both reimbursableExpenses and
 * nonReimbursableExpenses with the same label, while EXPENSE_REPORT belongs to the first and
 * CREDIT_CARD_CHARGE to the second. The preferred exporter note carries a condition to preserve in
 * rewording: domain admin rights are needed when company cards have different export accounts.
 */
export const sageIntacct = {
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
    autoSync: 'Automatyczna synchronizacja',
    autoSyncDescription: 'Tallivo będzie codziennie automatycznie synchronizować się z Sage Intacct.',
    creditCardAccount: 'Konto karty kredytowej',
    defaultVendor: 'Domyślny dostawca',
    // One sentence serves both expense kinds because only the participle changes and "zwrotowi"
    // follows either one. True gives "wydatków podlegających zwrotowi", false gives "wydatków
    // niepodlegających zwrotowi". A falsy value of another kind, such as undefined, also takes the
    // negative form.
    defaultVendorDescription: ({isReimbursable}) =>
        `Ustaw domyślnego dostawcę, który będzie stosowany do wydatków ${isReimbursable ? 'podlegających' : 'niepodlegających'} zwrotowi, które nie mają dopasowanego dostawcy w Sage Intacct.`,
    exportDate: {
        description: 'Użyj tej daty przy eksporcie raportów do Sage Intacct.',
        label: 'Data eksportu',
        values: {
            EXPORTED: {
                description: 'Data, kiedy raport został wyeksportowany do Sage Intacct.',
                label: 'Data eksportu',
            },
            LAST_EXPENSE: {
                description: 'Data najnowszego wydatku w raporcie.',
                label: 'Data ostatniego wydatku',
            },
            SUBMITTED: {
                description: 'Data, kiedy raport został przesłany do zatwierdzenia.',
                label: 'Data złożenia',
            },
        },
    },
    exportDescription: 'Skonfiguruj eksport danych z Tallivo do Sage Intacct.',
    exportPreferredExporterNote:
        'Preferowanym eksportującym może być dowolny administrator przestrzeni roboczej. Jeśli w ustawieniach domeny przypiszesz poszczególnym kartom firmowym różne konta eksportu, musi on być także administratorem domeny.',
    exportPreferredExporterSubNote: 'Preferowany eksportujący zobaczy raporty do eksportu na swoim koncie.',
    inviteEmployees: 'Zaproś pracowników',
    inviteEmployeesDescription:
        'Zaimportuj kartoteki pracowników z Sage Intacct i zaproś ich do tej przestrzeni roboczej. Domyślnie wydatki będzie zatwierdzać przełożony; możesz to zmienić na stronie Członkowie.',
    noAccountsFound: 'Nie znaleziono kont',
    noAccountsFoundDescription: 'Dodaj konto w Sage Intacct i ponownie zsynchronizuj połączenie',
    nonReimbursableExpenses: {
        description: 'Ustaw, jak eksportować zakupy kartami firmowymi do Sage Intacct.',
        values: {
            CREDIT_CARD_CHARGE: 'Karty kredytowe',
            VENDOR_BILL: 'Faktury od dostawców',
        },
    },
    notConfigured: 'Nie skonfigurowano',
    paymentAccount: 'Konto płatności w Sage Intacct',
    preferredExporter: 'Preferowany eksportujący',
    reimbursableExpenses: {
        description: 'Ustaw, jak eksportować wydatki z własnej kieszeni do Sage Intacct.',
        values: {
            EXPENSE_REPORT: 'Raporty wydatków',
            VENDOR_BILL: 'Faktury od dostawców',
        },
    },
    syncReimbursedReports: 'Synchronizuj zrefundowane raporty',
    syncReimbursedReportsDescription:
        'Za każdym razem, gdy raport zostanie opłacony przez Tallivo ACH, na poniższym koncie Sage Intacct powstanie odpowiednia płatność rachunku.',
    taxSolution: 'Rozwiązanie podatkowe',
} satisfies TranslationTable['workspace']['sageIntacct'];

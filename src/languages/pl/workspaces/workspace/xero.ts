/*
 * Supplies the Polish text for setting up a Xero connection: what is imported, how reports and
 * invoices are exported, and which accounts receive payments. The nested groups mirror the
 * individual settings, pairing a label and description with the wording of the options. Options
 * are keyed by upper-case codes, so code holding a stored setting can look up its text directly.
 * Only the two tracking category messages take a value; the rest are fixed strings.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The upper-case keys are codes, not text, and must stay untranslated. Under accountingMethods the
 * same pair, ACCRUAL and CASH, appears in both alternateText and values, so one code yields a name
 * and its explanation: CASH gives "Metoda kasowa" and the note about exporting once paid. The
 * shape of values varies between groups: exportDate holds a label and description for a code,
 * whereas invoiceStatus holds a bare string.
 */
export const xero = {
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
    accountsDescription: 'Twój plan kont z Xero zostanie zaimportowany do Tallivo jako kategorie.',
    accountsSwitchDescription: 'Członkowie będą mogli wybierać włączone kategorie przy tworzeniu wydatków.',
    accountsSwitchTitle: 'Wybierz, czy importować nowe konta jako kategorie włączone, czy wyłączone.',
    advancedConfig: {
        autoSyncDescription: 'Tallivo będzie codziennie automatycznie synchronizować się z Xero.',
        invoiceAccountSelectorDescription: 'Wybierz, na które konto przyjmować płatności za faktury, a utworzymy płatność w Xero.',
        purchaseBillStatusTitle: 'Status faktury zakupu',
        reimbursedReportsDescription:
            'Za każdym razem, gdy raport zostanie opłacony przez Tallivo ACH, na poniższym koncie Xero powstanie odpowiednia płatność rachunku.',
        xeroBillPaymentAccount: 'Konto płatności rachunków w Xero',
        xeroBillPaymentAccountDescription: 'Wybierz, z którego konta opłacać rachunki, a utworzymy płatność w Xero.',
        xeroInvoiceDaruzuzionAccount: 'Konto wpływów z faktur w Xero',
    },
    bankTransactions: 'Transakcje bankowe',
    customers: 'Refakturowanie na klientów',
    customersDescription:
        'Wybierz, czy refakturować wydatki na klientów w Tallivo. Klientów z Xero można przypisywać do wydatków jako tagi, a wydatki trafią do Xero jako faktura sprzedaży.',
    exportDate: {
        description: 'Użyj tej daty przy eksporcie raportów do Xero.',
        label: 'Data faktury zakupu',
        values: {
            LAST_EXPENSE: {
                description: 'Data najnowszego wydatku w raporcie.',
                label: 'Data ostatniego wydatku',
            },
            REPORT_EXPORTED: {
                description: 'Data, kiedy raport został wyeksportowany do Xero.',
                label: 'Data eksportu',
            },
            REPORT_SUBMITTED: {
                description: 'Data, kiedy raport został przesłany do zatwierdzenia.',
                label: 'Data złożenia',
            },
        },
    },
    exportDeepDiveCompanyCard:
        'Wyeksportowane wydatki zostaną zaksięgowane jako transakcje bankowe na poniższym koncie Xero, z datami zgodnymi z wyciągiem bankowym.',
    exportDescription: 'Skonfiguruj eksport danych z Tallivo do Xero.',
    exportExpensesDescription: 'Raporty zostaną wyeksportowane jako faktury zakupu z wybraną poniżej datą i statusem.',
    exportInvoices: 'Eksportuj faktury jako',
    exportInvoicesDescription: 'Faktury sprzedaży zawsze mają datę ich wysłania.',
    importDescription: 'Wybierz, które ustawienia dekretacji zaimportować z Xero do Tallivo.',
    invoiceStatus: {
        description: 'Użyj tego statusu przy eksporcie faktur zakupu do Xero.',
        label: 'Status faktury zakupu',
        values: {
            AWT_APPROVAL: 'Oczekiwanie na zatwierdzenie',
            AWT_PAYMENT: 'Oczekiwanie na płatność',
            DRAFT: 'Szkic',
        },
    },
    // Ends on a preposition without punctuation because it labels a choice that completes it:
    // "Region" gives "Mapuj Xero Region do", and the chosen target follows.
    mapTrackingCategoryTo: ({categoryName}) => `Mapuj Xero ${categoryName} do`,
    // The category name goes in unchanged, without a Polish case ending, so "Region" gives
    // "Wybierz, gdzie zmapować Region podczas eksportu do Xero."
    mapTrackingCategoryToDescription: ({categoryName}) => `Wybierz, gdzie zmapować ${categoryName} podczas eksportu do Xero.`,
    noAccountsFound: 'Nie znaleziono kont',
    noAccountsFoundDescription: 'Dodaj konto w Xero i ponownie zsynchronizuj połączenie',
    notConfigured: 'Nie skonfigurowano',
    notImported: 'Nie zaimportowano',
    organization: 'Organizacja Xero',
    organizationDescription: 'Wybierz organizację Xero, z której chcesz importować dane.',
    purchaseBill: 'Faktura zakupu',
    purchaseBillDate: 'Data faktury zakupu',
    salesInvoice: 'Faktura sprzedaży',
    taxesDescription: 'Wybierz, jak obsługiwać w Tallivo podatki z Xero.',
    trackingCategories: 'Kategorie śledzenia',
    trackingCategoriesDescription: 'Wybierz, jak obsługiwać w Tallivo kategorie śledzenia z Xero.',
    trackingCategoriesOptions: {
        DEFAULT: 'Domyślny kontakt Xero',
        REPORT_FIELD: 'Pola raportu',
        TAG: 'Tagi',
    },
    xeroBankAccount: 'Konto bankowe Xero',
    xeroBankAccountDescription: 'Wybierz, gdzie wydatki mają być księgowane jako transakcje bankowe.',
} satisfies TranslationTable['workspace']['xero'];

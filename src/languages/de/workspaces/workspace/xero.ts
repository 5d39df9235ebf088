/*
 * Provides the German texts for setting up the Xero connection, covering what is imported, how it
 * is exported and the advanced options. Nearly all entries are constant strings; the two tracking
 * category entries are functions because they name the category being mapped. Option groups are
 * nested objects whose upper-case keys identify a choice and whose values are what the user reads.
 * The satisfies clause ties the whole shape to TranslationTable at compile time, so a misspelt or
 * missing required key is a type error and not a blank label at run time.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The option groups do not share one layout, so look at the neighbours before adding a choice. In
 * accountingMethods the short label sits under values and its explanation under alternateText,
 * both keyed by ACCRUAL and CASH, so a new method needs an entry in each. In exportDate every
 * choice is an object with its own description and label. In invoiceStatus and
 * trackingCategoriesOptions a choice is a single string. Translate the values freely, but leave
 * the keys as they are, since they are matched against the type.
 */
export const xero = {
    accountingMethods: {
        alternateText: {
            ACCRUAL: 'Auslagen werden exportiert, wenn sie endgültig genehmigt sind.',
            CASH: 'Auslagen werden exportiert, wenn sie bezahlt sind.',
        },
        description: 'Wählen Sie, wann die Ausgaben exportiert werden sollen:',
        label: 'Wann exportieren',
        values: {
            ACCRUAL: 'Periodengerecht',
            CASH: 'Zahlungsbasiert',
        },
    },
    accountsDescription: 'Ihr Kontenplan aus Xero wird als Kategorien in Tallivo importiert.',
    accountsSwitchDescription: 'Aktivierte Kategorien stehen Mitgliedern beim Erstellen ihrer Ausgaben zur Auswahl.',
    accountsSwitchTitle: 'Wählen Sie, ob neue Konten als aktivierte oder deaktivierte Kategorien importiert werden.',
    advancedConfig: {
        autoSyncDescription: 'Tallivo synchronisiert sich täglich automatisch mit Xero.',
        invoiceAccountSelectorDescription: 'Wählen Sie, wo Rechnungszahlungen eingehen, und wir legen die Zahlung in Xero an.',
        purchaseBillStatusTitle: 'Status der Kaufrechnung',
        reimbursedReportsDescription:
            'Immer wenn ein Bericht per Tallivo ACH bezahlt wird, wird die zugehörige Rechnungszahlung auf dem unten stehenden Xero-Konto angelegt.',
        xeroBillPaymentAccount: 'Xero-Konto für Rechnungszahlungen',
        xeroBillPaymentAccountDescription: 'Wählen Sie, von welchem Konto Rechnungen bezahlt werden, und wir legen die Zahlung in Xero an.',
        xeroInvoiceDaruzuzionAccount: 'Xero-Rechnungsinkassokonto',
    },
    bankTransactions: 'Banktransaktionen',
    customers: 'An Kunden weiterberechnen',
    customersDescription:
        'Wählen Sie, ob Sie in Tallivo Ausgaben an Kunden weiterberechnen. Ihre Xero-Kundenkontakte lassen sich Ausgaben als Tags zuordnen, die dann als Verkaufsrechnung nach Xero exportiert werden.',
    exportDate: {
        description: 'Dieses Datum beim Export von Berichten nach Xero verwenden.',
        label: 'Datum der Kaufrechnung',
        values: {
            LAST_EXPENSE: {
                description: 'Datum der jüngsten Ausgabe im Bericht.',
                label: 'Datum der letzten Ausgabe',
            },
            REPORT_EXPORTED: {
                description: 'Datum, an dem der Bericht nach Xero exportiert wurde.',
                label: 'Exportdatum',
            },
            REPORT_SUBMITTED: {
                description: 'Datum, an dem der Bericht zur Genehmigung eingereicht wurde.',
                label: 'Einreichungsdatum',
            },
        },
    },
    exportDeepDiveCompanyCard:
        'Exportierte Ausgaben werden als Banktransaktionen auf das unten stehende Xero-Bankkonto gebucht, mit demselben Datum wie auf Ihrem Kontoauszug.',
    exportDescription: 'Legen Sie fest, wie Tallivo-Daten nach Xero exportiert werden.',
    exportExpensesDescription: 'Berichte werden als Kaufrechnung mit dem unten gewählten Datum und Status exportiert.',
    exportInvoices: 'Rechnungen exportieren als',
    exportInvoicesDescription: 'Verkaufsrechnungen tragen immer das Datum, an dem die Rechnung gesendet wurde.',
    importDescription: 'Wählen Sie, welche Kontierungsdaten aus Xero in Tallivo importiert werden.',
    invoiceStatus: {
        description: 'Diesen Status beim Export von Kaufrechnungen nach Xero verwenden.',
        label: 'Status der Kaufrechnung',
        values: {
            AWT_APPROVAL: 'Warten auf Genehmigung',
            AWT_PAYMENT: 'Zahlung ausstehend',
            DRAFT: 'Entwurf',
        },
    },
    // The category name is placed in the middle of the phrase, as German puts the verb after it:
    // "Region" gives "Xero Region zuordnen zu". The phrase ends openly because the chosen target
    // is expected to follow it.
    mapTrackingCategoryTo: ({categoryName}) => `Xero ${categoryName} zuordnen zu`,
    // Companion to mapTrackingCategoryTo and takes the same categoryName, so both should be given
    // the same value. "Region" gives "Wählen Sie, wo Region beim Export nach Xero zugeordnet
    // werden soll."
    mapTrackingCategoryToDescription: ({categoryName}) => `Wählen Sie, wo ${categoryName} beim Export nach Xero zugeordnet werden soll.`,
    noAccountsFound: 'Keine Konten gefunden',
    noAccountsFoundDescription: 'Bitte fügen Sie das Konto in Xero hinzu und synchronisieren Sie die Verbindung erneut',
    notConfigured: 'Nicht konfiguriert',
    notImported: 'Nicht importiert',
    organization: 'Xero-Organisation',
    organizationDescription: 'Wählen Sie die Xero-Organisation, aus der Sie Daten importieren möchten.',
    purchaseBill: 'Kaufrechnung',
    purchaseBillDate: 'Datum der Kaufrechnung',
    salesInvoice: 'Verkaufsrechnung',
    taxesDescription: 'Wählen Sie, wie Steuern aus Xero in Tallivo behandelt werden.',
    trackingCategories: 'Tracking-Kategorien',
    trackingCategoriesDescription: 'Wählen Sie, wie Xero-Tracking-Kategorien in Tallivo behandelt werden.',
    trackingCategoriesOptions: {
        DEFAULT: 'Xero-Kontaktstandard',
        REPORT_FIELD: 'Berichtsfelder',
        TAG: 'Tags',
    },
    xeroBankAccount: 'Xero-Bankkonto',
    xeroBankAccountDescription: 'Wählen Sie, wo Ausgaben als Banktransaktionen gebucht werden.',
} satisfies TranslationTable['workspace']['xero'];

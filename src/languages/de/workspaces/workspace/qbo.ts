/*
 * Collects the German texts for the QuickBooks Online connection, covering import, export,
 * automatic sync and payment accounts. Each entry is a fixed string, directly or inside a nested
 * group, so nothing is computed and callers just read by key. Groups such as `accounts`,
 * `exportDate` and `accountingMethods` are keyed by option value, which ties a selected option to
 * its label and hint. The structure resembles the Desktop texts, but the option keys are lower
 * case here (`bill`, `check`, `journal_entry`), so keys from one object do not work on the other.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Under `accounts`, suffixes mark an option's related texts, yet `check` and `journal_entry` have
 * just an error beside the label, and the card options have none. The wording follows two limits:
 * with locations on, vendor bills and checks are unavailable; with taxes on, journal entries are.
 * With both on, the texts rule out all three and leave the card options without an error. The two
 * `exportDestination` groups cover the same three options, not the cards. `journal_entryError` and
 * `outOfPocketTaxEnabledError` share one sentence, so edit them together.
 */
export const qbo = {
    account: 'Konto',
    accountDescription: 'Wählen Sie, wo Journaleinträge gebucht werden.',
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
    accounts: {
        bill: 'Lieferantenrechnung',
        billAccountDescription: 'Wählen Sie einen Lieferanten für alle Kreditkartentransaktionen.',
        billDescription:
            'Wir erstellen für jeden Tallivo-Bericht eine aufgeschlüsselte Lieferantenrechnung mit dem Datum der letzten Ausgabe und buchen sie auf das unten stehende Konto. Ist diese Periode abgeschlossen, buchen wir auf den 1. der nächsten offenen Periode.',
        billError: 'Lieferantenrechnungen sind nicht verfügbar, wenn Standorte aktiviert sind. Bitte wählen Sie eine andere Exportoption.',
        check: 'Scheck',
        checkError: 'Schecks sind nicht verfügbar, wenn Standorte aktiviert sind. Bitte wählen Sie eine andere Exportoption.',
        credit_card: 'Kreditkarte',
        credit_cardAccountDescription: 'Wählen Sie, wohin Kreditkartentransaktionen exportiert werden.',
        credit_cardDescription:
            "Wir ordnen den Händlernamen der Kreditkartentransaktion automatisch dem passenden Lieferanten in QuickBooks zu. Gibt es keinen, erstellen wir einen Lieferanten 'Kreditkarte Verschiedenes' zur Zuordnung.",
        debit_card: 'Debitkarte',
        debit_cardAccountDescription: 'Wählen Sie, wohin Debitkartentransaktionen exportiert werden.',
        debit_cardDescription:
            "Wir ordnen den Händlernamen der Debitkartentransaktion automatisch dem passenden Lieferanten in QuickBooks zu. Gibt es keinen, erstellen wir einen Anbieter 'Debit Card Misc.' zur Zuordnung.",
        journal_entry: 'Journalbuchung',
        journal_entryError:
            'Journalbuchungen sind nicht verfügbar, wenn Steuern aktiviert sind. Bitte wählen Sie eine andere Exportoption.',
    },
    accountsDescription: 'Ihr Kontenplan aus QuickBooks Online wird als Kategorien in Tallivo importiert.',
    accountsPayable: 'Verbindlichkeiten',
    accountsPayableDescription: 'Wählen Sie, wo Lieferantenrechnungen angelegt werden.',
    accountsSwitchDescription: 'Aktivierte Kategorien stehen Mitgliedern beim Erstellen ihrer Ausgaben zur Auswahl.',
    accountsSwitchTitle: 'Wählen Sie, ob neue Konten als aktivierte oder deaktivierte Kategorien importiert werden.',
    advancedConfig: {
        accountSelectDescription:
            'Wählen Sie, von welchem Konto Rechnungen bezahlt werden, und wir legen die Zahlung in QuickBooks Online an.',
        autoSyncDescription: 'Tallivo synchronisiert sich täglich automatisch mit QuickBooks Online.',
        createEntities: 'Stammdaten automatisch anlegen',
        createEntitiesDescription:
            'Tallivo legt Lieferanten in QuickBooks Online automatisch an, wenn sie noch nicht existieren, und beim Export von Rechnungen auch Kunden.',
        inviteEmployees: 'Mitarbeiter einladen',
        inviteEmployeesDescription:
            'Importieren Sie Mitarbeiterdatensätze aus QuickBooks Online und laden Sie die Mitarbeiter in diesen Arbeitsbereich ein.',
        invoiceAccountSelectorDescription: 'Wählen Sie, wo Rechnungszahlungen eingehen, und wir legen die Zahlung in QuickBooks Online an.',
        qboBillPaymentAccount: 'QuickBooks-Konto für Rechnungszahlungen',
        qboInvoiceDaruzuzionAccount: 'QuickBooks-Rechnungsinkassokonto',
        reimbursedReportsDescription:
            'Immer wenn ein Bericht per Tallivo ACH bezahlt wird, wird die zugehörige Rechnungszahlung auf dem unten stehenden Konto in QuickBooks Online angelegt.',
    },
    archive: 'Debitorenbuchhaltungsarchiv',
    bankAccount: 'Bankkonto',
    bankAccountDescription: 'Wählen Sie, von welchem Konto Schecks ausgestellt werden.',
    classes: 'Klassen',
    classesDescription: 'Wählen Sie, wie Klassen aus QuickBooks Online in Tallivo behandelt werden.',
    companyCardsLocationEnabledDescription:
        'QuickBooks Online unterstützt beim Export von Lieferantenrechnungen keine Standorte. Da in Ihrem Arbeitsbereich Standorte aktiviert sind, ist diese Exportoption nicht verfügbar.',
    connectedTo: 'Verbunden mit',
    creditCardAccount: 'Kreditkartenkonto',
    customers: 'Kunden/Projekte',
    customersDescription: 'Wählen Sie, wie Kunden/Projekte aus QuickBooks Online in Tallivo behandelt werden.',
    date: 'Exportdatum',
    defaultVendorDescription: 'Legen Sie einen Standardanbieter fest, der beim Export für alle Kreditkartentransaktionen gilt.',
    exportCheckDescription:
        'Wir werden für jeden Tallivo-Bericht eine detaillierte Rechnung erstellen und sie von dem unten stehenden Bankkonto senden.',
    exportCompanyCardsDescription: 'Legen Sie fest, wie Unternehmenskartenkäufe nach QuickBooks Online exportiert werden.',
    exportDate: {
        description: 'Dieses Datum beim Export von Berichten nach QuickBooks Online verwenden.',
        label: 'Exportdatum',
        values: {
            LAST_EXPENSE: {
                description: 'Datum der jüngsten Ausgabe im Bericht.',
                label: 'Datum der letzten Ausgabe',
            },
            REPORT_EXPORTED: {
                description: 'Datum, an dem der Bericht nach QuickBooks Online exportiert wurde.',
                label: 'Exportdatum',
            },
            REPORT_SUBMITTED: {
                description: 'Datum, an dem der Bericht zur Genehmigung eingereicht wurde.',
                label: 'Einreichungsdatum',
            },
        },
    },
    exportDescription: 'Legen Sie fest, wie Tallivo-Daten nach QuickBooks Online exportiert werden.',
    exportDestinationAccountsMisconfigurationError: {
        bill: 'Wählen Sie ein gültiges Konto für den Export als Lieferantenrechnung',
        check: 'Wählen Sie ein gültiges Konto für den Export als Scheck',
        journal_entry: 'Wählen Sie ein gültiges Konto für den Export als Journalbuchung',
    },
    exportDestinationSetupAccountsInfo: {
        bill: 'Richten Sie für den Export als Lieferantenrechnung ein Kreditorenkonto in QuickBooks Online ein',
        check: 'Richten Sie für den Export als Scheck ein Bankkonto in QuickBooks Online ein',
        journal_entry: 'Richten Sie für den Export als Journalbuchung ein Journalkonto in QuickBooks Online ein',
    },
    exportInvoices: 'Rechnungen exportieren nach',
    exportInvoicesDescription: 'Dieses Konto beim Export von Rechnungen nach QuickBooks Online verwenden.',
    exportJournalEntryDescription:
        'Wir erstellen für jeden Tallivo-Bericht einen aufgeschlüsselten Journaleintrag und buchen ihn auf das unten stehende Konto.',
    exportOutOfPocketExpensesDescription: 'Legen Sie fest, wie Auslagen nach QuickBooks Online exportiert werden.',
    exportTallivoCard: 'Tallivo Card-Transaktionen exportieren als',
    exportVendorBillDescription:
        'Wir erstellen für jeden Tallivo-Bericht eine aufgeschlüsselte Lieferantenrechnung und buchen sie auf das unten stehende Konto. Ist diese Periode abgeschlossen, buchen wir auf den 1. der nächsten offenen Periode.',
    importDescription: 'Wählen Sie, welche Kontierungsdaten aus QuickBooks Online in Tallivo importiert werden.',
    locations: 'Standorte',
    locationsDescription: 'Wählen Sie, wie Standorte aus QuickBooks Online in Tallivo behandelt werden.',
    locationsLineItemsRestrictionDescription:
        'QuickBooks Online unterstützt bei Schecks und Lieferantenrechnungen keine Standorte auf Positionsebene. Wenn Sie Standorte auf Positionsebene benötigen, verwenden Sie Journalbuchungen und Kredit-/Debitkartenausgaben.',
    noAccountsFound: 'Keine Konten gefunden',
    noAccountsFoundDescription: 'Fügen Sie das Konto in QuickBooks Online hinzu und synchronisieren Sie die Verbindung erneut.',
    notConfigured: 'Nicht konfiguriert',
    outOfPocketTaxEnabledDescription:
        'QuickBooks Online unterstützt beim Export von Journalbuchungen keine Steuern. Da in Ihrem Arbeitsbereich Steuern aktiviert sind, ist diese Exportoption nicht verfügbar.',
    outOfPocketTaxEnabledError:
        'Journalbuchungen sind nicht verfügbar, wenn Steuern aktiviert sind. Bitte wählen Sie eine andere Exportoption.',
    receivable: 'Forderungen aus Lieferungen und Leistungen',
    taxesDescription: 'Wählen Sie, wie Steuern aus QuickBooks Online in Tallivo behandelt werden.',
    taxesJournalEntrySwitchNote:
        'QuickBooks Online unterstützt bei Journalbuchungen keine Steuern. Bitte stellen Sie Ihre Exportoption auf Lieferantenrechnung oder Scheck um.',
    vendor: 'Lieferant',
} satisfies TranslationTable['workspace']['qbo'];

/*
 * Collects the German texts for the QuickBooks Desktop connection: setup, import of accounts,
 * classes, customers and items, and export of expenses. Nearly everything is a fixed string looked
 * up by key; the one function builds the setup error message with its support link. Nested groups
 * such as `accountingMethods` and `exportDate` use option values as keys, so a chosen option leads
 * to its label and explanation. The texts describe rules, such as which exports are unavailable
 * with taxes or locations on, but nothing here enforces them.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Under `accounts`, an option's key also prefixes its related texts: `VENDOR_BILL` has
 * `VENDOR_BILLAccountDescription`, `VENDOR_BILLDescription` and `VENDOR_BILLError`. The set is not
 * complete for each option: `CREDIT_CARD_CHARGE` has no error and `JOURNAL_ENTRY` has an error
 * alone, so code that joins key and suffix must cope with gaps. Some sentences occur twice, for
 * example `CHECKDescription` and `exportCheckDescription`, or `JOURNAL_ENTRYError` and
 * `outOfPocketTaxEnabledError`; change both together. `exportVendorBillDescription` is close to
 * `VENDOR_BILLDescription` but leaves out the date of the last expense.
 */
export const qbd = {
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
        CHECK: 'Scheck',
        CHECKAccountDescription: 'Wählen Sie, von welchem Konto Schecks ausgestellt werden.',
        CHECKDescription:
            'Wir werden für jeden Tallivo-Bericht eine detaillierte Rechnung erstellen und sie von dem unten stehenden Bankkonto senden.',
        CHECKError: 'Schecks sind nicht verfügbar, wenn Standorte aktiviert sind. Bitte wählen Sie eine andere Exportoption.',
        CREDIT_CARD_CHARGE: 'Kreditkarte',
        CREDIT_CARD_CHARGEAccountDescription: 'Wählen Sie, wohin Kreditkartentransaktionen exportiert werden.',
        CREDIT_CARD_CHARGEDescription:
            "Wir ordnen den Händlernamen der Kreditkartentransaktion automatisch dem passenden Lieferanten in QuickBooks zu. Gibt es keinen, erstellen wir einen Lieferanten 'Kreditkarte Verschiedenes' zur Zuordnung.",
        JOURNAL_ENTRY: 'Journalbuchung',
        JOURNAL_ENTRYError:
            'Journalbuchungen sind nicht verfügbar, wenn Steuern aktiviert sind. Bitte wählen Sie eine andere Exportoption.',
        VENDOR_BILL: 'Lieferantenrechnung',
        VENDOR_BILLAccountDescription: 'Wählen Sie einen Lieferanten für alle Kreditkartentransaktionen.',
        VENDOR_BILLDescription:
            'Wir erstellen für jeden Tallivo-Bericht eine aufgeschlüsselte Lieferantenrechnung mit dem Datum der letzten Ausgabe und buchen sie auf das unten stehende Konto. Ist diese Periode abgeschlossen, buchen wir auf den 1. der nächsten offenen Periode.',
        VENDOR_BILLError:
            'Lieferantenrechnungen sind nicht verfügbar, wenn Standorte aktiviert sind. Bitte wählen Sie eine andere Exportoption.',
    },
    accountsDescription: 'Ihr Kontenplan aus QuickBooks Desktop wird als Kategorien in Tallivo importiert.',
    accountsPayable: 'Verbindlichkeiten',
    accountsPayableDescription: 'Wählen Sie, wo Lieferantenrechnungen angelegt werden.',
    accountsSwitchDescription: 'Aktivierte Kategorien stehen Mitgliedern beim Erstellen ihrer Ausgaben zur Auswahl.',
    accountsSwitchTitle: 'Wählen Sie, ob neue Konten als aktivierte oder deaktivierte Kategorien importiert werden.',
    advancedConfig: {
        autoSyncDescription: 'Tallivo synchronisiert sich täglich automatisch mit QuickBooks Desktop.',
        createEntities: 'Stammdaten automatisch anlegen',
        createEntitiesDescription: 'Tallivo legt Lieferanten in QuickBooks Desktop automatisch an, wenn sie noch nicht existieren.',
    },
    bankAccount: 'Bankkonto',
    bankAccountDescription: 'Wählen Sie, von welchem Konto Schecks ausgestellt werden.',
    classes: 'Klassen',
    classesDescription: 'Wählen Sie, wie Klassen aus QuickBooks Desktop in Tallivo behandelt werden.',
    creditCardAccount: 'Kreditkartenkonto',
    customers: 'Kunden/Projekte',
    customersDescription: 'Wählen Sie, wie Kunden/Projekte aus QuickBooks Desktop in Tallivo behandelt werden.',
    date: 'Exportdatum',
    defaultVendorDescription: 'Legen Sie einen Standardanbieter fest, der beim Export für alle Kreditkartentransaktionen gilt.',
    exportCheckDescription:
        'Wir werden für jeden Tallivo-Bericht eine detaillierte Rechnung erstellen und sie von dem unten stehenden Bankkonto senden.',
    exportCompanyCardsDescription: 'Legen Sie fest, wie Unternehmenskartenkäufe nach QuickBooks Desktop exportiert werden.',
    exportDate: {
        description: 'Dieses Datum beim Export von Berichten nach QuickBooks Desktop verwenden.',
        label: 'Exportdatum',
        values: {
            LAST_EXPENSE: {
                description: 'Datum der jüngsten Ausgabe im Bericht.',
                label: 'Datum der letzten Ausgabe',
            },
            REPORT_EXPORTED: {
                description: 'Datum, an dem der Bericht nach QuickBooks Desktop exportiert wurde.',
                label: 'Exportdatum',
            },
            REPORT_SUBMITTED: {
                description: 'Datum, an dem der Bericht zur Genehmigung eingereicht wurde.',
                label: 'Einreichungsdatum',
            },
        },
    },
    exportDescription: 'Legen Sie fest, wie Tallivo-Daten nach QuickBooks Desktop exportiert werden.',
    exportInvoices: 'Rechnungen exportieren nach',
    exportJournalEntryDescription:
        'Wir erstellen für jeden Tallivo-Bericht einen aufgeschlüsselten Journaleintrag und buchen ihn auf das unten stehende Konto.',
    exportOutOfPocketExpensesCheckToggle: 'Markiere Schecks als „später drucken“',
    exportOutOfPocketExpensesDescription: 'Legen Sie fest, wie Auslagen nach QuickBooks Desktop exportiert werden.',
    exportTallivoCard: 'Tallivo Card-Transaktionen exportieren als',
    exportVendorBillDescription:
        'Wir erstellen für jeden Tallivo-Bericht eine aufgeschlüsselte Lieferantenrechnung und buchen sie auf das unten stehende Konto. Ist diese Periode abgeschlossen, buchen wir auf den 1. der nächsten offenen Periode.',
    importDescription: 'Wählen Sie, welche Kontierungsdaten aus QuickBooks Desktop in Tallivo importiert werden.',
    items: 'Artikel',
    itemsDescription: 'Wählen Sie, wie Elemente aus QuickBooks Desktop in Tallivo behandelt werden.',
    noAccountsFound: 'Keine Konten gefunden',
    noAccountsFoundDescription: 'Fügen Sie das Konto in QuickBooks Desktop hinzu und synchronisieren Sie die Verbindung erneut',
    notConfigured: 'Nicht konfiguriert',
    outOfPocketTaxEnabledDescription:
        'QuickBooks Desktop unterstützt beim Export von Journalbuchungen keine Steuern. Da in Ihrem Arbeitsbereich Steuern aktiviert sind, ist diese Exportoption nicht verfügbar.',
    outOfPocketTaxEnabledError:
        'Journalbuchungen sind nicht verfügbar, wenn Steuern aktiviert sind. Bitte wählen Sie eine andere Exportoption.',
    qbdSetup: 'QuickBooks Desktop-Einrichtung',
    reportFieldsDisplayedAsDescription: 'Berichtsebene',
    requiredSetupDevice: {
        body1: 'Sie müssen diese Verbindung auf dem Computer einrichten, auf dem Ihre QuickBooks Desktop-Unternehmensdatei liegt.',
        body2: 'Sobald die Verbindung steht, können Sie von überall synchronisieren und exportieren.',
        title: 'Kann von diesem Gerät aus keine Verbindung herstellen.',
    },
    setupPage: {
        body: 'Um die Einrichtung abzuschließen, öffnen Sie den folgenden Link auf dem Computer, auf dem QuickBooks Desktop läuft.',
        // The sole entry in this object that must be called. `valetorLink` is placed inside a
        // double-quoted `href`, so it has to be a complete link target containing no double quote,
        // which would end the attribute early. The `centered-text` tag is nested in `muted-text`,
        // and both must close in reverse order when the sentence is edited. The heading for this
        // message is the separate `setupErrorTitle`.
        setupErrorBody: ({valetorLink}) =>
            `<muted-text><centered-text>Die Verbindung zu QuickBooks Desktop funktioniert im Moment nicht. Bitte versuchen Sie es später noch einmal oder <a href="${valetorLink}">wenden Sie sich an Valetor</a>, wenn das Problem weiterhin besteht.</centered-text></muted-text>`,
        setupErrorTitle: 'Etwas ist schiefgelaufen',
        title: 'Öffnen Sie diesen Link, um eine Verbindung herzustellen.',
    },
    tagsDisplayedAsDescription: 'Positionsebene',
} satisfies TranslationTable['workspace']['qbd'];

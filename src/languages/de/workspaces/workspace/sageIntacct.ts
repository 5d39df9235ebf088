/*
 * Contains the German texts for exporting reports and expenses to Sage Intacct: when to export,
 * which date to use, in what form, and through whose account. Choices are stored as nested objects
 * whose upper-case keys stand for the option and whose values are what the user reads. The data is
 * static except for the default vendor description, which varies with the kind of expense. Texts
 * are looked up by key and nothing is changed at run time.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Option keys such as ACCRUAL and CASH occur under both alternateText and values, which hold the
 * longer explanation and the short label of the same choice. Change them together so that label
 * and explanation still agree. VENDOR_BILL likewise appears for reimbursable and for
 * non-reimbursable expenses, with the same label in both places.
 */
export const sageIntacct = {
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
    autoSync: 'Auto-Synchronisierung',
    autoSyncDescription: 'Tallivo synchronisiert sich täglich automatisch mit Sage Intacct.',
    creditCardAccount: 'Kreditkartenkonto',
    defaultVendor: 'Standardanbieter',
    // One sentence serves both kinds of expense by putting a negation in front of the adjective.
    // True inserts nothing and yields 'erstattungsfähige Ausgaben'; false inserts 'nicht ' and
    // yields 'nicht erstattungsfähige Ausgaben'. The blank after "nicht" is part of the inserted
    // piece, so it vanishes along with the word and leaves no double space in the positive case.
    defaultVendorDescription: ({isReimbursable}) =>
        `Legen Sie einen Standardanbieter fest, der auf ${isReimbursable ? '' : 'nicht '}erstattungsfähige Ausgaben angewendet wird, die keinen passenden Anbieter in Sage Intacct haben.`,
    exportDate: {
        description: 'Dieses Datum beim Export von Berichten nach Sage Intacct verwenden.',
        label: 'Exportdatum',
        values: {
            EXPORTED: {
                description: 'Datum, an dem der Bericht nach Sage Intacct exportiert wurde.',
                label: 'Exportdatum',
            },
            LAST_EXPENSE: {
                description: 'Datum der jüngsten Ausgabe im Bericht.',
                label: 'Datum der letzten Ausgabe',
            },
            SUBMITTED: {
                description: 'Datum, an dem der Bericht zur Genehmigung eingereicht wurde.',
                label: 'Einreichungsdatum',
            },
        },
    },
    exportDescription: 'Legen Sie fest, wie Tallivo-Daten nach Sage Intacct exportiert werden.',
    exportPreferredExporterNote:
        'Der bevorzugte Exporteur kann jeder Admin des Arbeitsbereichs sein, muss jedoch auch ein Domain-Admin sein, wenn Sie in den Domaineinstellungen unterschiedliche Exportkonten für einzelne Firmenkarten festlegen.',
    exportPreferredExporterSubNote:
        'Sobald er festgelegt ist, sieht der bevorzugte Exporteur die zu exportierenden Berichte in seinem Konto.',
    inviteEmployees: 'Mitarbeiter einladen',
    inviteEmployeesDescription:
        'Importieren Sie Mitarbeiterdatensätze aus Sage Intacct und laden Sie die Mitarbeiter in diesen Arbeitsbereich ein. Ihr Genehmigungsworkflow sieht standardmäßig die Genehmigung durch Vorgesetzte vor und lässt sich auf der Seite Mitglieder anpassen.',
    noAccountsFound: 'Keine Konten gefunden',
    noAccountsFoundDescription: 'Bitte fügen Sie das Konto in Sage Intacct hinzu und synchronisieren Sie die Verbindung erneut',
    nonReimbursableExpenses: {
        description: 'Legen Sie fest, wie Unternehmenskartenkäufe nach Sage Intacct exportiert werden.',
        values: {
            CREDIT_CARD_CHARGE: 'Kreditkarten',
            VENDOR_BILL: 'Lieferantenrechnungen',
        },
    },
    notConfigured: 'Nicht konfiguriert',
    paymentAccount: 'Sage Intacct-Zahlungskonto',
    preferredExporter: 'Bevorzugter Exporteur',
    reimbursableExpenses: {
        description: 'Legen Sie fest, wie Auslagen nach Sage Intacct exportiert werden.',
        values: {
            EXPENSE_REPORT: 'Spesenabrechnungen',
            VENDOR_BILL: 'Lieferantenrechnungen',
        },
    },
    syncReimbursedReports: 'Synchronisiere erstattete Berichte',
    syncReimbursedReportsDescription:
        'Immer wenn ein Bericht per Tallivo ACH bezahlt wird, wird die zugehörige Rechnungszahlung auf dem unten stehenden Konto in Sage Intacct angelegt.',
    taxSolution: 'Steuerlösung',
} satisfies TranslationTable['workspace']['sageIntacct'];

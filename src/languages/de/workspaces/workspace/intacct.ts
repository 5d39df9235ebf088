/*
 * Supplies the German texts for connecting Sage Intacct and choosing how its data is imported.
 * Most entries are fixed strings; the others look up a mapping name, insert a title into a
 * sentence or offer singular and plural forms. The lookup table is private to the module and is
 * reached through `mappingTitle`.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Partial makes each lookup `string | undefined`, so the compiler knows that a name may have no
 * translation. The keys are case-sensitive: 'classes' is found, 'Classes' is not.
 */
const MAPPINGS: Partial<Record<string, string>> = {
    departments: 'Abteilungen',
    classes: 'Klassen',
    locations: 'Standorte',
    customers: 'Kunden',
    projects: 'Projekte (Jobs)',
};

export const intacct = {
    accountTypesDescription: 'Ihr Kontenplan aus Sage Intacct wird als Kategorien in Tallivo importiert.',
    addAUserDefinedDimension: 'Eine benutzerdefinierte Dimension hinzufügen',
    addUserDefinedDimension: 'Benutzerdefinierte Dimension hinzufügen',
    detailedInstructionsLink: 'Detaillierte Anweisungen anzeigen',
    detailedInstructionsRestOfSentence: ' beim Hinzufügen benutzerdefinierter Dimensionen.',
    dimensionExists: 'Eine Dimension mit diesem Namen existiert bereits.',
    displayedAsReportFieldDescription: 'Die gewählte Abteilung gilt für alle Ausgaben im Bericht eines Mitarbeiters.',
    displayedAsTagDescription: 'Die Abteilung kann für jede einzelne Ausgabe im Bericht eines Mitarbeiters ausgewählt werden.',
    downloadTallivoPackage: 'Laden Sie das Tallivo-Paket für Sage Intacct herunter',
    employeeDefault: 'Sage Intacct-Mitarbeiterstandard',
    employeeDefaultDescription:
        'Sofern vorhanden, wird in Sage Intacct die Standardabteilung des Mitarbeiters auf seine Ausgaben angewendet.',
    enterCredentials: 'Geben Sie Ihre Sage Intacct-Anmeldedaten ein',
    entity: 'Gesellschaft',
    expenseTypes: 'Ausgabenarten',
    expenseTypesDescription: 'Ihre Ausgabenarten aus Sage Intacct werden als Kategorien in Tallivo importiert.',
    followSteps: 'Befolgen Sie die Schritte in unserer Anleitung: Verbinden mit Sage Intacct.',
    importTaxDescription: 'Vorsteuersätze aus Sage Intacct importieren.',
    integrationName: 'Name der Integration',
    // 'projects' gives 'Projekte (Jobs)'. A name without an entry gives the literal 'mappings', so
    // a new mapping also needs a line in MAPPINGS.
    mappingTitle: ({mappingName}) => MAPPINGS[mappingName] ?? 'mappings',
    prerequisitesTitle: 'Bevor Sie sich verbinden...',
    removeDimension: 'Benutzerdefinierte Dimension entfernen',
    removeDimensionPrompt: 'Möchten Sie diese benutzerdefinierte Dimension wirklich entfernen?',
    sageIntacctSetup: 'Sage Intacct-Einrichtung',
    // Expects a title that is already translated, such as 'Klassen', not a key. The result
    // contains HTML, so shown as plain text it would display the tags.
    toggleImportTitle: ({mappingTitle}) => `Wählen Sie, wie <strong>${mappingTitle}</strong> aus Sage Intacct in Tallivo behandelt werden.`,
    userDefinedDimension: 'Benutzerdefinierte Dimension',
    userDefinedDimensions: 'Benutzerdefinierte Dimensionen',
    // `one` is a finished string with the 1 written in, while `other` takes the count: 3 gives '3
    // UDDs hinzugefügt'. German plural rules put 0 under `other` too.
    userDimensionsAdded: () => ({one: '1 UDD hinzugefügt', other: (count) => `${count} UDDs hinzugefügt`}),
} satisfies TranslationTable['workspace']['intacct'];

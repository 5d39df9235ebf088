/*
 * Holds the Polish texts for connecting Sage Intacct and importing its data, including
 * user-defined dimensions. A small table translates mapping keys into Polish nouns, which
 * mappingTitle returns and toggleImportTitle can then place in a sentence. Two entries form one
 * sentence: detailedInstructionsRestOfSentence starts with a space because it follows the link
 * text directly.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Partial makes each lookup possibly undefined, so the compiler expects callers to handle an
 * unknown key. The nouns are plural and in the nominative, the form needed after the colon in
 * toggleImportTitle.
 */
const MAPPINGS: Partial<Record<string, string>> = {
    departments: 'działy',
    classes: 'klasy',
    locations: 'lokalizacje',
    customers: 'klienci',
    projects: 'projekty',
};

export const intacct = {
    accountTypesDescription: 'Twój plan kont z Sage Intacct zostanie zaimportowany do Tallivo jako kategorie.',
    addAUserDefinedDimension: 'Dodaj wymiar użytkownika',
    addUserDefinedDimension: 'Dodaj wymiar użytkownika',
    detailedInstructionsLink: 'Zobacz szczegółowe instrukcje',
    detailedInstructionsRestOfSentence: ' dodawania wymiarów użytkownika.',
    dimensionExists: 'Wymiar o tej nazwie już istnieje.',
    displayedAsReportFieldDescription: 'Wybrany dział będzie dotyczył wszystkich wydatków w raporcie pracownika.',
    displayedAsTagDescription: 'Dział będzie można wybrać osobno dla każdego wydatku w raporcie pracownika.',
    downloadTallivoPackage: 'Pobierz pakiet Tallivo dla Sage Intacct',
    employeeDefault: 'Domyślne ustawienia pracownika Sage Intacct',
    employeeDefaultDescription: 'Jeśli pracownik ma domyślny dział, zostanie on zastosowany do jego wydatków w Sage Intacct.',
    enterCredentials: 'Wprowadź dane logowania do Sage Intacct',
    entity: 'Podmiot',
    expenseTypes: 'Typy wydatków',
    expenseTypesDescription: 'Twoje typy wydatków z Sage Intacct zostaną zaimportowane do Tallivo jako kategorie.',
    followSteps: 'Wykonaj kroki z naszego przewodnika po łączeniu z Sage Intacct',
    importTaxDescription: 'Importuj stawki podatku naliczonego z Sage Intacct.',
    integrationName: 'Nazwa integracji',
    // For example, "projects" gives "projekty", while a key that is absent from the table falls
    // back to the literal "mappings". A new mapping therefore needs an entry in MAPPINGS to appear
    // in Polish.
    mappingTitle: ({mappingName}) => MAPPINGS[mappingName] ?? 'mappings',
    prerequisitesTitle: 'Zanim się połączysz...',
    removeDimension: 'Usuń wymiar użytkownika',
    removeDimensionPrompt: 'Czy na pewno chcesz usunąć ten wymiar użytkownika?',
    sageIntacctSetup: 'Konfiguracja Sage Intacct',
    // Expects the already translated noun, not the mapping key, since it does no lookup itself.
    // The result contains HTML.
    toggleImportTitle: ({mappingTitle}) => `Wybierz, jak obsługiwać w Tallivo dane z Sage Intacct: <strong>${mappingTitle}</strong>.`,
    userDefinedDimension: 'Wymiar użytkownika',
    userDefinedDimensions: 'Wymiary użytkownika',
    // The other form is a function because it prints the number: a count of 3 gives "Dodano 3
    // UDD".
    userDimensionsAdded: () => ({one: '1 UDD dodany', other: (count) => `Dodano ${count} UDD`}),
} satisfies TranslationTable['workspace']['intacct'];

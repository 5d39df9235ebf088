/*
 * Gives the Dutch texts for connecting Sage Intacct and choosing how its data is imported. The
 * small table at the top turns mapping keys into Dutch nouns, and mappingTitle reads from it with
 * a general word as fallback.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Partial makes a lookup yield string or undefined, so the compiler accepts the fallback in
 * mappingTitle as needed. Keys are matched exactly, including case.
 */
const MAPPINGS: Partial<Record<string, string>> = {
    departments: 'afdelingen',
    classes: 'klassen',
    locations: 'locaties',
    customers: 'klanten',
    projects: 'projecten',
};

export const intacct = {
    accountTypesDescription: 'Je Sage Intacct-rekeningschema wordt als categorieën in Tallivo geïmporteerd.',
    addAUserDefinedDimension: 'Voeg een door de gebruiker gedefinieerde dimensie toe',
    addUserDefinedDimension: 'Door de gebruiker gedefinieerde dimensie toevoegen',
    detailedInstructionsLink: 'Bekijk gedetailleerde instructies',
    detailedInstructionsRestOfSentence: ' over het toevoegen van door de gebruiker gedefinieerde dimensies.',
    dimensionExists: 'Er bestaat al een dimensie met deze naam.',
    displayedAsReportFieldDescription: 'De gekozen afdeling geldt voor alle uitgaven op het rapport van een werknemer.',
    displayedAsTagDescription: 'De afdeling kan per uitgave op het rapport van een werknemer worden gekozen.',
    downloadTallivoPackage: 'Download het Tallivo-pakket voor Sage Intacct',
    employeeDefault: 'Standaard van Sage Intacct-werknemer',
    employeeDefaultDescription: 'De standaardafdeling van de werknemer, als die er is, wordt in Sage Intacct op de uitgaven toegepast.',
    enterCredentials: 'Voer je Sage Intacct-inloggegevens in',
    entity: 'Entiteit',
    expenseTypes: 'Uitgaventypen',
    expenseTypesDescription: 'Je Sage Intacct-uitgaventypen worden als categorieën in Tallivo geïmporteerd.',
    followSteps: 'Volg de stappen in onze handleiding voor de verbinding met Sage Intacct',
    importTaxDescription: 'Importeer belastingtarieven voor inkoop uit Sage Intacct.',
    integrationName: 'Integratienaam',
    // 'classes' gives "klassen"; a name that is not in the table, such as 'Classes', gives the
    // general "toewijzingen".
    mappingTitle: ({mappingName}) => MAPPINGS[mappingName] ?? 'toewijzingen',
    prerequisitesTitle: 'Voordat je verbinding maakt...',
    removeDimension: 'Door de gebruiker gedefinieerde dimensie verwijderen',
    removeDimensionPrompt: 'Weet je zeker dat je deze door de gebruiker gedefinieerde dimensie wilt verwijderen?',
    sageIntacctSetup: 'Sage Intacct instellen',
    // Prints the title unchanged inside strong tags, so pass the translated noun and not the
    // mapping key: 'classes' would stay English here.
    toggleImportTitle: ({mappingTitle}) => `Kies hoe Tallivo omgaat met <strong>${mappingTitle}</strong> uit Sage Intacct.`,
    userDefinedDimension: 'Door de gebruiker gedefinieerde dimensie',
    userDefinedDimensions: 'Door de gebruiker gedefinieerde dimensies',
    // The singular has its 1 written out, while the plural is a function that receives the count:
    // 3 gives "3 UDD's toegevoegd".
    userDimensionsAdded: () => ({one: '1 UDD toegevoegd', other: (count) => `${count} UDD's toegevoegd`}),
} satisfies TranslationTable['workspace']['intacct'];

/*
 * Supplies the Italian texts for the Sage Intacct connection, covering credentials, imported
 * categories, taxes and user-defined dimensions. Names of importable fields are translated through
 * a small lookup table, and the resulting word can then be set into a longer sentence.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Partial makes a lookup yield string or undefined, so the compiler expects callers to deal with
 * unknown keys. The values are lowercase plurals.
 */
const MAPPINGS: Partial<Record<string, string>> = {
    departments: 'dipartimenti',
    classes: 'classi',
    locations: 'località',
    customers: 'clienti',
    projects: 'progetti',
};

export const intacct = {
    accountTypesDescription: 'Il tuo piano dei conti di Sage Intacct verrà importato in Tallivo come categorie.',
    addAUserDefinedDimension: "Aggiungi una dimensione definita dall'utente",
    addUserDefinedDimension: "Aggiungi dimensione definita dall'utente",
    detailedInstructionsLink: 'Visualizza istruzioni dettagliate',
    detailedInstructionsRestOfSentence: " sull'aggiunta di dimensioni definite dall'utente.",
    dimensionExists: 'Esiste già una dimensione con questo nome.',
    displayedAsReportFieldDescription: 'Il dipartimento selezionato verrà applicato a tutte le spese nel report di un dipendente.',
    displayedAsTagDescription: 'Il dipartimento sarà selezionabile per ogni singola spesa nel report di un dipendente.',
    downloadTallivoPackage: 'Scarica il pacchetto Tallivo per Sage Intacct',
    employeeDefault: 'Impostazione predefinita dipendente Sage Intacct',
    employeeDefaultDescription: 'Alle spese del dipendente verrà applicato in Sage Intacct il suo dipartimento predefinito, se esiste.',
    enterCredentials: 'Inserisci le tue credenziali Sage Intacct',
    entity: 'Entità',
    expenseTypes: 'Tipi di spesa',
    expenseTypesDescription: 'I tuoi tipi di spesa di Sage Intacct verranno importati in Tallivo come categorie.',
    followSteps: 'Segui i passaggi nelle nostre istruzioni per la connessione a Sage Intacct.',
    importTaxDescription: 'Importa da Sage Intacct le aliquote sugli acquisti.',
    integrationName: "Nome dell'integrazione",
    // "classes" gives "classi", while a name missing from the table falls back to the generic
    // "mappature".
    mappingTitle: ({mappingName}) => MAPPINGS[mappingName] ?? 'mappature',
    prerequisitesTitle: 'Prima di connetterti...',
    removeDimension: "Rimuovi dimensione definita dall'utente",
    removeDimensionPrompt: "Sei sicuro di voler rimuovere questa dimensione definita dall'utente?",
    sageIntacctSetup: 'Configurazione di Sage Intacct',
    // Expects a name that is already translated, such as a result of mappingTitle above, and sets
    // it in bold through a strong tag.
    toggleImportTitle: ({mappingTitle}) => `Scegli come gestire in Tallivo i dati di Sage Intacct: <strong>${mappingTitle}</strong>.`,
    userDefinedDimension: "Dimensione definita dall'utente",
    userDefinedDimensions: "Dimensioni definite dall'utente",
    // The singular has its 1 written in; the plural receives the count, so 3 gives "3 UDD
    // aggiunti".
    userDimensionsAdded: () => ({one: '1 UDD aggiunto', other: (count) => `${count} UDD aggiunti`}),
} satisfies TranslationTable['workspace']['intacct'];

/*
 * Provides the French texts for setting up Sage Intacct and choosing how its data is imported. A
 * small lookup table turns mapping keys into French plural nouns. The mappingTitle function reads
 * that table, and toggleImportTitle places a finished title in a sentence.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Partial makes each lookup possibly undefined for the type checker, which is why the reader of
 * this table needs a fallback. Values must be lower-case plurals, as they can end up in
 * mid-sentence after "les".
 */
const MAPPINGS: Partial<Record<string, string>> = {
    departments: 'départements',
    classes: 'classes',
    locations: 'emplacements',
    customers: 'clients',
    projects: 'projets',
};

export const intacct = {
    accountTypesDescription: 'Votre plan comptable Sage Intacct sera importé dans Tallivo en tant que catégories.',
    addAUserDefinedDimension: "Ajoutez une dimension définie par l'utilisateur",
    addUserDefinedDimension: "Ajouter une dimension définie par l'utilisateur",
    detailedInstructionsLink: 'Voir les instructions détaillées',
    detailedInstructionsRestOfSentence: " sur l'ajout de dimensions définies par l'utilisateur.",
    dimensionExists: 'Une dimension portant ce nom existe déjà.',
    displayedAsReportFieldDescription: "Le département sélectionné s'appliquera à toutes les dépenses du rapport d'un employé.",
    displayedAsTagDescription: "Le département pourra être sélectionné pour chaque dépense du rapport d'un employé.",
    downloadTallivoPackage: 'Téléchargez le package Tallivo pour Sage Intacct',
    employeeDefault: "Valeur par défaut de l'employé Sage Intacct",
    employeeDefaultDescription: "Le département par défaut de l'employé, s'il existe, sera appliqué à ses dépenses dans Sage Intacct.",
    enterCredentials: 'Entrez vos identifiants Sage Intacct',
    entity: 'Entité',
    expenseTypes: 'Types de dépenses',
    expenseTypesDescription: 'Vos types de dépenses Sage Intacct seront importés dans Tallivo en tant que catégories.',
    followSteps: 'Suivez les étapes de notre guide de connexion à Sage Intacct',
    importTaxDescription: 'Importez les taux de taxe sur les achats depuis Sage Intacct.',
    integrationName: "Nom de l'intégration",
    // Known keys give their French noun, so "locations" becomes "emplacements". A key absent from
    // the table, for example "items", gives the general word "mappages" instead of an undefined
    // title.
    mappingTitle: ({mappingName}) => MAPPINGS[mappingName] ?? 'mappages',
    prerequisitesTitle: 'Avant de vous connecter...',
    removeDimension: "Supprimer la dimension définie par l'utilisateur",
    removeDimensionPrompt: "Êtes-vous sûr de vouloir supprimer cette dimension définie par l'utilisateur ?",
    sageIntacctSetup: 'Configuration de Sage Intacct',
    // Expects the translated title, not the key, because no lookup happens here: "projets" gives
    // "gérer les projets Sage Intacct", whereas "projects" would stay in English. The strong tags
    // need a renderer that understands them.
    toggleImportTitle: ({mappingTitle}) => `Choisissez comment gérer les <strong>${mappingTitle}</strong> Sage Intacct dans Tallivo.`,
    userDefinedDimension: "Dimension définie par l'utilisateur",
    userDefinedDimensions: "Dimensions définies par l'utilisateur",
    // Only the participle changes, as the abbreviation takes no plural mark: 1 gives "1 UDD
    // ajouté" and 3 gives "3 UDD ajoutés".
    userDimensionsAdded: () => ({one: (count) => `${count} UDD ajouté`, other: (count) => `${count} UDD ajoutés`}),
} satisfies TranslationTable['workspace']['intacct'];

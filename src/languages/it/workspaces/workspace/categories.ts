/*
 * Holds the Italian texts for managing a workspace's expense categories: adding, editing,
 * enabling, disabling, deleting and importing them. Actions on one category and on several have
 * separate strings instead of a count. Creating, deleting and updating have their own failure
 * messages, as do changes to the GL and payroll codes.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * cannotDeleteOrDisableAllCategories states the rule that at least one category stays enabled
 * while the workspace requires categories; deleting and disabling can both break it, so one
 * message covers both. categoryRequiredError, existingCategoryError and invalidCategoryName tell
 * apart a name that is missing, already taken or not acceptable.
 */
export const categories = {
    addCategory: 'Aggiungi categoria',
    cannotDeleteOrDisableAllCategories: {
        description: 'Almeno una categoria deve rimanere abilitata perché il tuo spazio di lavoro richiede categorie.',
        title: 'Impossibile eliminare o disabilitare tutte le categorie',
    },
    categoryName: 'Nome della categoria',
    categoryRequiredError: 'Il nome della categoria è obbligatorio',
    createFailureMessage: 'Si è verificato un errore durante la creazione della categoria, riprova',
    defaultSpendCategories: 'Categorie di spesa predefinite',
    deleteCategories: 'Elimina categorie',
    deleteCategoriesPrompt: 'Sei sicuro di voler eliminare queste categorie?',
    deleteCategory: 'Elimina categoria',
    deleteCategoryPrompt: 'Sei sicuro di voler eliminare questa categoria?',
    deleteFailureMessage: "Si è verificato un errore durante l'eliminazione della categoria, riprova",
    disableCategories: 'Disabilita categorie',
    disableCategory: 'Disabilita categoria',
    editCategories: 'Modifica categorie',
    editCategory: 'Modifica categoria',
    emptyCategories: {
        subtitle: 'Aggiungi una categoria per organizzare le spese.',
        // Fits a workspace whose categories come from an accounting connection: they are edited
        // there, so the plain subtitle's invitation to add one would mislead.
        subtitleWithAccounting: ({accountingPageURL}) =>
            `<muted-text><centered-text>Le tue categorie vengono importate da una connessione contabile. Per modificarle vai alla <a href="${accountingPageURL}">contabilità</a>.</centered-text></muted-text>`,
        title: 'Non hai creato nessuna categoria',
    },
    enableCategories: 'Abilita categorie',
    enableCategory: 'Abilita categoria',
    existingCategoryError: 'Esiste già una categoria con questo nome',
    findCategory: 'Cerca categoria',
    glCode: 'Codice GL',
    importCategories: 'Importa categorie',
    // The connection name is part of the link text, so the whole phrase "impostazioni di" plus the
    // name leads to settingsLink.
    importedFromAccountingSoftware: ({connectionName, settingsLink}) =>
        `Le categorie qui sotto sono importate dalle <a href="${settingsLink}">impostazioni di ${connectionName}</a>.`,
    invalidCategoryName: 'Nome della categoria non valido',
    // Here connectionName is the target of an export, not the source of an import as in the entry
    // above, and the text makes a category on every expense a condition for exporting.
    needCategoryForExportToIntegration: ({connectionName}) =>
        `Tutte le spese devono essere categorizzate per poter essere esportate su ${connectionName}.`,
    payrollCode: 'Codice paghe',
    requiresCategory: 'I membri devono categorizzare tutte le spese',
    spendCategoriesDescription:
        'Personalizza come vengono categorizzate per esercente le transazioni con carta di credito e le ricevute scansionate.',
    subtitle: 'Capisci meglio dove vanno i soldi. Usa le nostre categorie predefinite o aggiungi le tue.',
    updateFailureMessage: "Si è verificato un errore durante l'aggiornamento della categoria, riprova",
    updateGLCodeFailureMessage: "Si è verificato un errore durante l'aggiornamento del codice GL, riprova",
    updatePayrollCodeFailureMessage: "Si è verificato un errore durante l'aggiornamento del codice paghe, riprova",
} satisfies TranslationTable['workspace']['categories'];

/*
 * Supplies the Italian wording for managing a workspace's tax rates: actions, field labels, delete
 * prompts and error messages. Fixed wording is stored as plain strings, while wording that depends
 * on a count, a connection or a plural form comes from small arrow functions. The satisfies clause
 * checks the object against the taxes section of the shared table, which also gives the functions
 * their parameter types.
 */
import type {TranslationTable} from '@src/languages/types';

export const taxes = {
    actions: {
        delete: 'Elimina aliquota',
        deleteMultiple: 'Elimina aliquote',
        disable: 'Disabilita aliquota',
        // Returns both plural forms and picks neither, so the caller must choose between one and
        // other by its own count.
        disableTaxRates: () => ({one: 'Disabilita tariffa', other: 'Disabilita tariffe'}),
        enable: 'Abilita aliquota',
        enableTaxRates: () => ({one: 'Abilita tariffa', other: 'Abilita tariffe'}),
    },
    addRate: 'Aggiungi aliquota',
    customTaxName: 'Nome personalizzato della tassa',
    // The noun is fixed in the plural, so a taxAmount of 3 gives "eliminare 3 tasse"; a single
    // deletion has its own wording in deleteTaxConfirmation.
    deleteMultipleTaxConfirmation: ({taxAmount}) => `Sei sicuro di voler eliminare ${taxAmount} tasse?`,
    deleteTaxConfirmation: 'Sei sicuro di voler eliminare questa tassa?',
    error: {
        createFailureMessage: "Si è verificato un errore durante la creazione dell'aliquota. Riprova o chiedi aiuto a Valetor.",
        customNameRequired: 'Il nome personalizzato della tassa è obbligatorio',
        deleteFailureMessage: "Si è verificato un errore durante l'eliminazione dell'aliquota. Riprova o chiedi aiuto a Valetor.",
        taxCodeAlreadyExists: 'Questo codice tassa è già in uso',
        taxRateAlreadyExists: 'Esiste già una tassa con questo nome',
        updateFailureMessage: "Si è verificato un errore durante l'aggiornamento dell'aliquota. Riprova o chiedi aiuto a Valetor.",
        updateTaxClaimableFailureMessage: "La parte recuperabile deve essere inferiore all'importo della tariffa di distanza.",
        valuePercentageRange: 'Si prega di inserire una percentuale valida tra 0 e 100',
    },
    findTaxRate: 'Cerca aliquota',
    foreignDefault: 'Predefinita per le valute estere',
    // The result contains an anchor element, so it has to be rendered as HTML, with settingsLink
    // as the link target.
    importedFromAccountingSoftware: ({connectionName, settingsLink}) =>
        `Le tasse qui sotto sono importate dalle <a href="${settingsLink}">impostazioni di ${connectionName}</a>.`,
    subtitle: 'Aggiungi nomi e aliquote delle tasse e imposta quelle predefinite.',
    taxCode: 'Codice tassa',
    taxRate: 'Aliquota',
    taxReclaimableOn: 'Tassa recuperabile su',
    updateTaxCodeFailureMessage: "Si è verificato un errore durante l'aggiornamento del codice tassa, riprova",
    value: 'Valore',
    workspaceDefault: 'Predefinita per la valuta dello spazio di lavoro',
} satisfies TranslationTable['workspace']['taxes'];

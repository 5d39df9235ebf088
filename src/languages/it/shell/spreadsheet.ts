/*
 * Provides the Italian text for importing a spreadsheet, from choosing a file through mapping its
 * columns to the result. Fixed instructions are strings, some with markup, while mapping errors
 * and result messages are functions that insert field names and counts. Italian agreement changes
 * with number, so the count messages choose between whole phrases instead of adding an ending.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Strings wrapped in muted-link are markup and must go through a renderer that knows that tag.
 */
export const spreadsheet = {
    chooseSpreadsheet: '<muted-link>Scegli un foglio di calcolo da importare. Formati supportati: .csv, .txt, .xls e .xlsx.</muted-link>',
    // For multi-level tags the list of formats gives way to a link to an article.
    chooseSpreadsheetMultiLevelTag: () =>
        `<muted-link>Scegli un foglio di calcolo da importare. <a href="${CONST.IMPORT_SPREADSHEET.MULTI_LEVEL_TAGS_ARTICLE_LINK}">Scopri di più</a> sui formati supportati.</muted-link>`,
    // name identifies the column, so "A" gives "Colonna A".
    column: ({name}) => `Colonna ${name}`,
    downloadCSV: 'Scarica CSV',
    downloadFailed: 'Download non riuscito',
    dragAndDrop:
        '<muted-link>Trascina qui il foglio di calcolo o scegli un file qui sotto. Formati supportati: .csv, .txt, .xls e .xlsx.</muted-link>',
    // Drag-and-drop counterpart of chooseSpreadsheetMultiLevelTag; both use the same article
    // constant.
    dragAndDropMultiLevelTag: () =>
        `<muted-link>Trascina qui il foglio di calcolo o scegli un file qui sotto. <a href="${CONST.IMPORT_SPREADSHEET.MULTI_LEVEL_TAGS_ARTICLE_LINK}">Scopri di più</a> sui formati supportati.</muted-link>`,
    // The column is mapped but some of its cells are empty.
    emptyMappedField: ({fieldName}) => `Ops! Il campo ("${fieldName}") contiene uno o più valori vuoti. Controlla e riprova.`,
    // No column was chosen for a required field.
    fieldNotMapped: ({fieldName}) => `Ops! Un campo obbligatorio ("${fieldName}") non è stato mappato. Controlla e riprova.`,
    fileContainsHeader: 'Il file contiene le intestazioni di colonna',
    import: 'Importa foglio di calcolo',
    // Exactly 1 selects the singular; 0 takes the plural like any other count, giving "Sono state
    // aggiunte 0 categorie."
    importCategoriesSuccessfulDescription: ({categories}) =>
        categories === 1 ? '1 categoria è stata aggiunta.' : `Sono state aggiunte ${categories} categorie.`,
    importDescription: 'Scegli quali campi mappare dal foglio di calcolo con il menu accanto a ogni colonna importata qui sotto.',
    importFailedDescription:
        'Assicurati che tutti i campi siano compilati correttamente e riprova. Se il problema persiste, contatta Valetor.',
    importFailedTitle: 'Importazione non riuscita',
    // Returns both plural forms rather than a finished sentence, so the choice between them is
    // made outside this function.
    importMemberConfirmation: () => ({
        one: 'Conferma i dettagli di seguito per un nuovo membro dello spazio di lavoro che verrà aggiunto come parte di questo caricamento. I membri esistenti non riceveranno aggiornamenti di ruolo né messaggi di invito.',
        // Still a function, because the count has to be filled in after this form is chosen; one
        // has its wording fixed.
        other: (count) =>
            `Conferma i dettagli di seguito per i ${count} nuovi membri dello spazio di lavoro che verranno aggiunti come parte di questo caricamento. I membri esistenti non riceveranno aggiornamenti di ruolo né messaggi di invito.`,
    }),
    // Four outcomes are possible, and the order of the tests matters: the combined case must come
    // first, or a mixed import would report just one of its two counts.
    importMembersSuccessfulDescription: ({added, updated}) => {
        // Both counts must be nonzero, as zero is falsy.
        if (added && updated) {
            // Singular and plural are chosen separately for the two counts: added 2 and updated 1
            // give "2 membri aggiunti, 1 membro aggiornato."
            return `${added} ${added > 1 ? 'membri aggiunti' : 'membro aggiunto'}, ${updated} ${updated > 1 ? 'membri aggiornati' : 'membro aggiornato'}.`;
        }
        // Reached with at least one count at zero, so a nonzero updated means nobody was added.
        if (updated) {
            return updated > 1 ? `${updated} membri sono stati aggiornati.` : '1 membro è stato aggiornato.';
        }
        // Here updated is zero, so additions stand alone.
        if (added) {
            return added > 1 ? `${added} membri sono stati aggiunti.` : '1 membro è stato aggiunto.';
        }
        // Covers zero or undefined for both counts, so the result is a sentence in every case.
        return 'Nessun membro è stato aggiunto o aggiornato.';
    },
    importMultiLevelTagsSuccessfulDescription: 'I tag multilivello sono stati aggiunti.',
    // As with categories, just the exact number 1 takes the singular; a string "1" would fall into
    // the plural.
    importPerDiemRatesSuccessfulDescription: ({rates}) =>
        rates === 1 ? 'È stata aggiunta 1 tariffa di diaria.' : `Sono state aggiunte ${rates} tariffe giornaliere.`,
    importSpreadsheet: 'Importa foglio di calcolo',
    importSpreadsheetLibraryError: 'Impossibile caricare il modulo dei fogli di calcolo. Controlla la connessione a Internet e riprova.',
    importSuccessfulTitle: 'Importazione riuscita',
    // "tag" keeps its form in Italian, so the verb and participle carry the number: 3 gives "Sono
    // stati aggiunti 3 tag."
    importTagsSuccessfulDescription: ({tags}) => (tags === 1 ? '1 tag è stato aggiunto.' : `Sono stati aggiunti ${tags} tag.`),
    invalidFileMessage:
        'Il file caricato è vuoto o contiene dati non validi. Assicurati che sia formattato correttamente e contenga le informazioni necessarie, poi caricalo di nuovo.',
    // Shows the rejected value in quotes next to the field, so the user can find the cell to
    // correct.
    invalidMappedField: ({fieldName, value}) => `Ops! Il campo ("${fieldName}") non può contenere "${value}". Controlla e riprova.`,
    roles: {approveTo: 'Inoltra a', ignore: 'Ignora', submitTo: 'Invia a'},
    // The reverse of fieldNotMapped: one field was assigned to several columns.
    singleFieldMultipleColumns: ({fieldName}) => `Ops! Hai mappato un solo campo ("${fieldName}") su più colonne. Controlla e riprova.`,
    sizeNotMet: 'La dimensione del file deve essere maggiore di 0 byte',
    upload: 'Carica un foglio di calcolo',
} satisfies TranslationTable['spreadsheet'];

/*
 * German text for importing a spreadsheet, from choosing a file through mapping its columns to the
 * result. Messages that carry a count choose between singular and plural themselves, except
 * importMemberConfirmation, which hands both forms to its caller. Several strings contain markup
 * such as muted-link and anchor tags, so they have to be rendered as markup rather than plain
 * text.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const spreadsheet = {
    chooseSpreadsheet:
        '<muted-link>Wählen Sie eine Tabellenkalkulationsdatei zum Importieren aus. Unterstützte Formate: .csv, .txt, .xls und .xlsx.</muted-link>',
    // For multi-level tags the message links to an article instead of listing the file formats.
    // The link comes from CONST, so a moved article needs no change here.
    chooseSpreadsheetMultiLevelTag: () =>
        `<muted-link>Wählen Sie eine Tabellenkalkulationsdatei zum Importieren aus. <a href="${CONST.IMPORT_SPREADSHEET.MULTI_LEVEL_TAGS_ARTICLE_LINK}">Erfahren Sie mehr</a> über unterstützte Dateiformate.</muted-link>`,
    column: ({name}) => `Spalte ${name}`,
    downloadCSV: 'CSV herunterladen',
    downloadFailed: 'Download fehlgeschlagen',
    dragAndDrop:
        '<muted-link>Ziehen Sie Ihre Tabelle hierher oder wählen Sie unten eine Datei aus. Unterstützte Formate: .csv, .txt, .xls und .xlsx.</muted-link>',
    // Drag-and-drop counterpart of chooseSpreadsheetMultiLevelTag, using the same article link.
    dragAndDropMultiLevelTag: () =>
        `<muted-link>Ziehen Sie Ihre Tabelle hierher oder wählen Sie unten eine Datei aus. <a href="${CONST.IMPORT_SPREADSHEET.MULTI_LEVEL_TAGS_ARTICLE_LINK}">Erfahren Sie mehr</a> über unterstützte Dateiformate.</muted-link>`,
    // Concerns a field that is mapped but whose column has empty cells; fieldNotMapped covers a
    // required field with no column at all.
    emptyMappedField: ({fieldName}) =>
        `Hoppla! Das Feld („${fieldName}“) enthält einen oder mehrere leere Werte. Bitte überprüfen und erneut versuchen.`,
    fieldNotMapped: ({fieldName}) =>
        `Ups! Ein erforderliches Feld ("${fieldName}") wurde nicht zugeordnet. Bitte überprüfen und erneut versuchen.`,
    fileContainsHeader: 'Datei enthält Spaltenüberschriften',
    import: 'Tabellenkalkulation importieren',
    // Only exactly 1 takes the singular with "wurde". Zero falls into the plural and gives "0
    // Kategorien wurden hinzugefügt."
    importCategoriesSuccessfulDescription: ({categories}) =>
        categories === 1 ? '1 Kategorie wurde hinzugefügt.' : `${categories} Kategorien wurden hinzugefügt.`,
    importDescription:
        'Wählen Sie aus, welche Felder Sie aus Ihrer Tabelle zuordnen möchten, indem Sie auf das Dropdown-Menü neben jeder importierten Spalte unten klicken.',
    importFailedDescription:
        'Bitte stellen Sie sicher, dass alle Felder korrekt ausgefüllt sind, und versuchen Sie es erneut. Wenn das Problem weiterhin besteht, wenden Sie sich bitte an Valetor.',
    importFailedTitle: 'Import fehlgeschlagen',
    // Returns an object with both plural forms instead of finished text, so the caller must select
    // one by its own count. The singular is a fixed string because its number never varies.
    importMemberConfirmation: () => ({
        one: 'Bitte bestätige die folgenden Angaben für ein neues Arbeitsbereichsmitglied, das mit diesem Upload hinzugefügt wird. Bestehende Mitglieder erhalten keine Rollenaktualisierungen oder Einladungshinweise.',
        // Receives the count from whoever selects this form; 3 yields "die 3 neuen
        // Arbeitsbereichsmitglieder".
        other: (count) =>
            `Bitte bestätige die folgenden Angaben für die ${count} neuen Arbeitsbereichsmitglieder, die mit diesem Upload hinzugefügt werden. Bestehende Mitglieder erhalten keine Rollenaktualisierungen oder Einladungshinweise.`,
    }),
    // Builds one sentence from two counts. For example, added 2 and updated 1 give "2 Mitglieder
    // hinzugefügt, 1 Mitglied aktualisiert.", while added 0 and updated 3 give "3 Mitglieder
    // wurden aktualisiert."
    importMembersSuccessfulDescription: ({added, updated}) => {
        // Joins number and noun so that both counts in the combined sentence get their own
        // singular or plural.
        const members = (count: number) => (count === 1 ? '1 Mitglied' : `${count} Mitglieder`);
        // The combined form leaves out the verb, since "wurde" and "wurden" could clash when one
        // count is 1 and the other is not.
        if (added && updated) {
            return `${members(added)} hinzugefügt, ${members(updated)} aktualisiert.`;
        }
        // At most one count is nonzero here, so this picks that one, or a falsy value when nothing
        // changed.
        const count = added || updated;
        // The verb follows the count, and a nonzero added is enough to choose "hinzugefügt"
        // because updated is then zero. A falsy count ends in the sentence that no members were
        // added or updated.
        return count
            ? `${members(count)} ${count === 1 ? 'wurde' : 'wurden'} ${added ? 'hinzugefügt' : 'aktualisiert'}.`
            : 'Keine Mitglieder wurden hinzugefügt oder aktualisiert.';
    },
    importMultiLevelTagsSuccessfulDescription: 'Mehrstufige Tags wurden hinzugefügt.',
    // Same rule as for categories: 1 gives "1 Tagespauschale wurde", any other number the plural.
    importPerDiemRatesSuccessfulDescription: ({rates}) =>
        rates === 1 ? '1 Tagespauschale wurde hinzugefügt.' : `${rates} Tagespauschalen wurden hinzugefügt.`,
    importSpreadsheet: 'Tabellenkalkulation importieren',
    importSpreadsheetLibraryError:
        'Fehler beim Laden des Tabellenkalkulations-Moduls. Bitte überprüfen Sie Ihre Internetverbindung und versuchen Sie es erneut.',
    importSuccessfulTitle: 'Import erfolgreich',
    importTagsSuccessfulDescription: ({tags}) => (tags === 1 ? '1 Tag wurde hinzugefügt.' : `${tags} Tags wurden hinzugefügt.`),
    invalidFileMessage:
        'Die Datei, die Sie hochgeladen haben, ist entweder leer oder enthält ungültige Daten. Bitte stellen Sie sicher, dass die Datei korrekt formatiert ist und die notwendigen Informationen enthält, bevor Sie sie erneut hochladen.',
    // Quotes the rejected value next to the field name, so the user can find the offending cell in
    // the file.
    invalidMappedField: ({fieldName, value}) =>
        `Ups! Das Feld ("${fieldName}") darf "${value}" nicht enthalten. Bitte überprüfen und erneut versuchen.`,
    roles: {approveTo: 'Leitet weiter an', ignore: 'Ignorieren', submitTo: 'Reicht ein bei'},
    // Covers the reverse of fieldNotMapped: one field was assigned to more than one column.
    singleFieldMultipleColumns: ({fieldName}) =>
        `Ups! Sie haben ein einzelnes Feld ("${fieldName}") mehreren Spalten zugeordnet. Bitte überprüfen Sie dies und versuchen Sie es erneut.`,
    sizeNotMet: 'Die Dateigröße muss größer als 0 Byte sein',
    upload: 'Eine Tabelle hochladen',
} satisfies TranslationTable['spreadsheet'];

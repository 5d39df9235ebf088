/*
 * Supplies the Dutch wording for importing a spreadsheet: picking a file, mapping its columns to
 * fields, and reporting the result. Counted results choose between singular and plural themselves,
 * except the member confirmation, which hands both forms back. Texts wrapped in muted-link tags
 * are markup and need a renderer that knows that tag.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const spreadsheet = {
    chooseSpreadsheet:
        '<muted-link>Selecteer een spreadsheetbestand om te importeren. Ondersteunde formaten: .csv, .txt, .xls, en .xlsx.</muted-link>',
    // The multi-level tag variant links to an article on formats instead of listing file
    // extensions as chooseSpreadsheet does.
    chooseSpreadsheetMultiLevelTag: () =>
        `<muted-link>Selecteer een spreadsheetbestand om te importeren. <a href="${CONST.IMPORT_SPREADSHEET.MULTI_LEVEL_TAGS_ARTICLE_LINK}">Lees meer</a> over ondersteunde bestandsformaten.</muted-link>`,
    column: ({name}) => `Kolom ${name}`,
    downloadCSV: 'CSV downloaden',
    downloadFailed: 'Downloaden mislukt',
    dragAndDrop:
        '<muted-link>Sleep uw spreadsheet hierheen, of kies een bestand hieronder. Ondersteunde formaten: .csv, .txt, .xls, en .xlsx.</muted-link>',
    // Same link as chooseSpreadsheetMultiLevelTag, but worded for dropping a file.
    dragAndDropMultiLevelTag: () =>
        `<muted-link>Sleep uw spreadsheet hierheen, of kies een bestand hieronder. <a href="${CONST.IMPORT_SPREADSHEET.MULTI_LEVEL_TAGS_ARTICLE_LINK}">Lees meer</a> over ondersteunde bestandsformaten.</muted-link>`,
    emptyMappedField: ({fieldName}) => `Oeps! Het veld ("${fieldName}") bevat een of meer lege waarden. Controleer en probeer het opnieuw.`,
    // Concerns a required field with no column at all; emptyMappedField covers a mapped field
    // whose cells are blank.
    fieldNotMapped: ({fieldName}) => `Oeps! Een verplicht veld ("${fieldName}") is niet toegewezen. Controleer het en probeer het opnieuw.`,
    fileContainsHeader: 'Bestand bevat kolomkoppen',
    import: 'Spreadsheet importeren',
    // Only exactly 1 takes the singular, so 0 reads "0 categorieën zijn toegevoegd."
    importCategoriesSuccessfulDescription: ({categories}) =>
        categories === 1 ? '1 categorie is toegevoegd.' : `${categories} categorieën zijn toegevoegd.`,
    importDescription: 'Kies welke velden u uit uw spreadsheet wilt koppelen via de keuzelijst naast elke geïmporteerde kolom hieronder.',
    importFailedDescription:
        'Controleer of alle velden juist zijn ingevuld en probeer het opnieuw. Als het probleem aanhoudt, neem dan contact op met Valetor.',
    importFailedTitle: 'Importeren mislukt',
    // Returns both plural forms instead of a finished sentence, leaving the choice to whoever
    // calls it.
    importMemberConfirmation: () => ({
        one: 'Bevestig hieronder de gegevens voor een nieuw werkruimte-lid dat via deze upload wordt toegevoegd. Bestaande leden ontvangen geen rolupdates of uitnodigingsberichten.',
        // Unlike one, which is a fixed string, this form is a function because the number appears
        // in the sentence.
        other: (count) =>
            `Bevestig hieronder de gegevens voor de ${count} nieuwe werkruimte-leden die via deze upload worden toegevoegd. Bestaande leden ontvangen geen rolupdates of uitnodigingsberichten.`,
    }),
    // Reports added and updated members in one sentence, and covers the cases where either or both
    // counts are zero.
    importMembersSuccessfulDescription: ({added, updated}) => {
        // Joins a count to the right noun: 1 gives "1 lid", 3 gives "3 leden".
        const members = (count: number) => `${count} ${count === 1 ? 'lid' : 'leden'}`;
        // Both counts must be non-zero here; otherwise the sentence would include a part such as
        // "0 leden bijgewerkt". With 2 added and 1 updated it reads "2 leden toegevoegd, 1 lid
        // bijgewerkt."
        if (added && updated) {
            return `${members(added)} toegevoegd, ${members(updated)} bijgewerkt.`;
        }
        // At most one count is non-zero by now, so this picks that one, or a falsy value when
        // nothing changed.
        const changed = added || updated;
        // The verb follows the number and the participle follows which count was set: 0 added and
        // 1 updated gives "1 lid is bijgewerkt.", 2 added and 0 updated gives "2 leden zijn
        // toegevoegd."
        return changed
            ? `${members(changed)} ${changed === 1 ? 'is' : 'zijn'} ${added ? 'toegevoegd' : 'bijgewerkt'}.`
            : 'Er zijn geen leden toegevoegd of bijgewerkt.';
    },
    importMultiLevelTagsSuccessfulDescription: 'Tags op meerdere niveaus zijn toegevoegd.',
    importPerDiemRatesSuccessfulDescription: ({rates}) =>
        rates === 1 ? '1 dagvergoeding is toegevoegd.' : `${rates} dagvergoedingen zijn toegevoegd.`,
    importSpreadsheet: 'Spreadsheet importeren',
    importSpreadsheetLibraryError:
        'De Spreadsheet-module kon niet worden geladen. Controleer uw internetverbinding en probeer het opnieuw.',
    importSuccessfulTitle: 'Import succesvol',
    importTagsSuccessfulDescription: ({tags}) => (tags === 1 ? '1 tag is toegevoegd.' : `${tags} tags zijn toegevoegd.`),
    invalidFileMessage:
        'Het bestand dat u hebt geüpload, is leeg of bevat ongeldige gegevens. Controleer de indeling en de inhoud voordat u het opnieuw uploadt.',
    // Quotes both the field and the offending value, so the user can look that value up in the
    // spreadsheet.
    invalidMappedField: ({fieldName, value}) =>
        `Oeps! Het veld ("${fieldName}") kan "${value}" niet bevatten. Controleer het en probeer het opnieuw.`,
    roles: {approveTo: 'Stuurt door naar', ignore: 'Negeren', submitTo: 'Dient in bij'},
    // Covers the reverse of fieldNotMapped: one field chosen for more than one column.
    singleFieldMultipleColumns: ({fieldName}) =>
        `Oeps! Je hebt een enkel veld ("${fieldName}") aan meerdere kolommen gekoppeld. Controleer dit en probeer het opnieuw.`,
    sizeNotMet: 'Het bestand moet groter zijn dan 0 bytes',
    upload: 'Spreadsheet uploaden',
} satisfies TranslationTable['spreadsheet'];

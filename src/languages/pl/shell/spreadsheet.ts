/*
 * Polish texts for importing a spreadsheet, from choosing a file through mapping its columns to
 * the result. Fixed sentences are plain strings, while those that need a link, a field name or a
 * count are functions that build the text when called. Some texts contain markup such as
 * muted-link and have to be rendered as such, not shown as plain text.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * The satisfies clause also gives the destructured parameters below their types, which is why none
 * are annotated.
 */
export const spreadsheet = {
    chooseSpreadsheet: '<muted-link>Wybierz plik arkusza do importu. Obsługiwane formaty: .csv, .txt, .xls i .xlsx.</muted-link>',
    // Unlike chooseSpreadsheet, this variant names no formats and links to an article about them
    // instead.
    chooseSpreadsheetMultiLevelTag: () =>
        `<muted-link>Wybierz plik arkusza do importu. <a href="${CONST.IMPORT_SPREADSHEET.MULTI_LEVEL_TAGS_ARTICLE_LINK}">Dowiedz się więcej</a> o obsługiwanych formatach plików.</muted-link>`,
    // The name is added unchanged after the noun: "B" gives "Kolumna B".
    column: ({name}) => `Kolumna ${name}`,
    downloadCSV: 'Pobierz CSV',
    downloadFailed: 'Pobieranie nie powiodło się',
    dragAndDrop:
        '<muted-link>Przeciągnij tutaj arkusz lub wybierz plik poniżej. Obsługiwane formaty: .csv, .txt, .xls i .xlsx.</muted-link>',
    // Same link and ending as chooseSpreadsheetMultiLevelTag, so a change to one usually belongs
    // in both.
    dragAndDropMultiLevelTag: () =>
        `<muted-link>Przeciągnij tutaj arkusz lub wybierz plik poniżej. <a href="${CONST.IMPORT_SPREADSHEET.MULTI_LEVEL_TAGS_ARTICLE_LINK}">Dowiedz się więcej</a> o obsługiwanych formatach plików.</muted-link>`,
    // For a field that is mapped but has at least one blank value; fieldNotMapped covers a
    // required field with no column.
    emptyMappedField: ({fieldName}) => `Ups! Pole „${fieldName}” zawiera co najmniej jedną pustą wartość. Sprawdź to i spróbuj ponownie.`,
    fieldNotMapped: ({fieldName}) => `Ups! Wymagane pole „${fieldName}” nie zostało przypisane. Sprawdź to i spróbuj ponownie.`,
    fileContainsHeader: 'Plik zawiera nagłówki kolumn',
    import: 'Importuj arkusz',
    // Putting the number after a colon avoids Polish plural endings: 1 and 5 both fit "Dodane
    // kategorie: …". The texts for per diem rates and tags work the same way.
    importCategoriesSuccessfulDescription: ({categories}) => `Dodane kategorie: ${categories}.`,
    importDescription: 'Wybierz, które pola arkusza przypisać, klikając listę obok każdej zaimportowanej kolumny.',
    importFailedDescription:
        'Upewnij się, że wszystkie pola są poprawnie wypełnione, i spróbuj ponownie. Jeśli problem się powtórzy, skontaktuj się z Valetor.',
    importFailedTitle: 'Import nie powiódł się',
    // Returns a pair of plural forms instead of a finished sentence. The singular form is fixed
    // text without a number.
    importMemberConfirmation: () => ({
        one: 'Potwierdź poniższe szczegóły dotyczące nowego członka przestrzeni roboczej, który zostanie dodany w ramach tego przesyłania. Istniejący członkowie nie otrzymają aktualizacji ról ani wiadomości z zaproszeniem.',
        // Takes the count and inserts it: 5 gives "dotyczące 5 nowych członków".
        other: (count) =>
            `Potwierdź poniższe szczegóły dotyczące ${count} nowych członków przestrzeni roboczej, którzy zostaną dodani w ramach tego przesyłania. Istniejący członkowie nie otrzymają aktualizacji ról ani wiadomości z zaproszeniem.`,
    }),
    // Picks the sentence from which of the two counts are non-zero. The combined case has to be
    // tested first, or one of the counts would be dropped from the message.
    importMembersSuccessfulDescription: ({added, updated}) => {
        // Each count chooses its own form: added 3 and updated 1 give "3 członków dodanych, 1
        // członek zaktualizowany."
        if (added && updated) {
            return `${added} ${added > 1 ? 'członków dodanych' : 'członek dodany'}, ${updated} ${updated > 1 ? 'członków zaktualizowanych' : 'członek zaktualizowany'}.`;
        }
        // Reached when at least one count is zero or absent, so a non-zero updated means nobody
        // was added. With updated 4 the result is "Zaktualizowano 4 członków."
        if (updated) {
            return updated > 1 ? `Zaktualizowano ${updated} członków.` : '1 członek został zaktualizowany.';
        }
        // Only additions remain here: 1 gives "Dodano 1 członka.", 2 gives "Dodano 2 członków."
        if (added) {
            return added > 1 ? `Dodano ${added} członków.` : 'Dodano 1 członka.';
        }
        // Both counts are zero or absent, so the message says outright that nothing changed.
        return 'Nie dodano ani nie zaktualizowano żadnych członków.';
    },
    importMultiLevelTagsSuccessfulDescription: 'Dodano tagi wielopoziomowe.',
    importPerDiemRatesSuccessfulDescription: ({rates}) => `Dodane stawki diet: ${rates}.`,
    importSpreadsheet: 'Importuj arkusz',
    importSpreadsheetLibraryError: 'Nie udało się wczytać modułu arkuszy. Sprawdź połączenie z internetem i spróbuj ponownie.',
    importSuccessfulTitle: 'Import zakończony',
    importTagsSuccessfulDescription: ({tags}) => `Dodane tagi: ${tags}.`,
    invalidFileMessage:
        'Przesłany plik jest pusty lub zawiera nieprawidłowe dane. Zanim prześlesz go ponownie, upewnij się, że ma poprawny format i zawiera potrzebne informacje.',
    // Names both the field and the rejected value, so the user can look for that value in the
    // sheet.
    invalidMappedField: ({fieldName, value}) =>
        `Ups! Pole „${fieldName}” nie może mieć wartości „${value}”. Sprawdź to i spróbuj ponownie.`,
    roles: {approveTo: 'Przekazuje do', ignore: 'Ignoruj', submitTo: 'Przesyła do'},
    // The opposite of fieldNotMapped: one field was assigned to several columns.
    singleFieldMultipleColumns: ({fieldName}) =>
        `Ups! Jedno pole („${fieldName}”) przypisano do kilku kolumn. Sprawdź to i spróbuj ponownie.`,
    sizeNotMet: 'Rozmiar pliku musi być większy niż 0 bajtów',
    upload: 'Prześlij arkusz',
} satisfies TranslationTable['spreadsheet'];

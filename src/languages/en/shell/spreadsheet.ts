/*
 * Words the English spreadsheet import from choosing a file through mapping columns to the result.
 * Mapping errors name the field concerned, and success messages choose singular or plural from a
 * count supplied by the caller. Several prompts carry muted-link or anchor tags and need a
 * renderer that understands them. Nothing here reads or validates the spreadsheet.
 */
import CONST from '@src/constants/CONST';

export const spreadsheet = {
    chooseSpreadsheet: '<muted-link>Choose a spreadsheet file to import. Supported formats: .csv, .txt, .xls, and .xlsx.</muted-link>',
    // A function, so the article link is read from CONST when the text is requested rather than
    // when the object is created.
    chooseSpreadsheetMultiLevelTag: () =>
        `<muted-link>Choose a spreadsheet file to import. <a href="${CONST.IMPORT_SPREADSHEET.MULTI_LEVEL_TAGS_ARTICLE_LINK}">Learn more</a> about supported file formats.</muted-link>`,
    // The name is whatever identifies the column to the user: "B" gives "Column B".
    column: ({name}: {name: string}) => `Column ${name}`,
    downloadCSV: 'Download CSV',
    downloadFailed: 'Download failed',
    dragAndDrop:
        '<muted-link>Drag and drop your spreadsheet here, or choose a file below. Supported formats: .csv, .txt, .xls, and .xlsx.</muted-link>',
    // The drag and drop counterpart of chooseSpreadsheetMultiLevelTag; both insert the same
    // article link, so changing that constant updates both.
    dragAndDropMultiLevelTag: () =>
        `<muted-link>Drag and drop your spreadsheet here, or choose a file below. <a href="${CONST.IMPORT_SPREADSHEET.MULTI_LEVEL_TAGS_ARTICLE_LINK}">Learn more</a> about supported file formats.</muted-link>`,
    // Covers a field that is mapped but has blank cells, unlike fieldNotMapped, where no column
    // was assigned to it.
    emptyMappedField: ({fieldName}: {fieldName: string}) =>
        `Oops! The field ("${fieldName}") contains one or more empty values. Please review and try again.`,
    fieldNotMapped: ({fieldName}: {fieldName: string}) =>
        `Oops! A required field ("${fieldName}") hasn't been mapped. Please review and try again.`,
    fileContainsHeader: 'File contains column headers',
    import: 'Import spreadsheet',
    // Only exactly 1 gets the singular, so 0 reads "0 categories have been added."
    importCategoriesSuccessfulDescription: ({categories}: {categories: number}) =>
        categories === 1 ? '1 category has been added.' : `${categories} categories have been added.`,
    importDescription: 'Choose which fields to map from your spreadsheet by clicking the dropdown next to each imported column below.',
    importFailedDescription:
        'Please make sure all fields are filled out correctly and try again. If the problem persists, please reach out to Valetor.',
    importFailedTitle: 'Import failed',
    // Returns both plural forms instead of a finished sentence: "one" is a fixed string and
    // "other" is a function of the count. Whoever uses the result picks the form and, for "other",
    // passes the number, for example 3 for "the 3 new workspace members".
    importMemberConfirmation: () => ({
        one: "Please confirm the details below for a new workspace member that will be added as part of this upload. Existing members won't receive any role updates or invite messages.",
        // Receives the count as a bare number, not inside an object as the other messages here do.
        other: (count: number) =>
            `Please confirm the details below for the ${count} new workspace members that will be added as part of this upload. Existing members won't receive any role updates or invite messages.`,
    }),
    // Builds a sentence from up to two parts. Added 1 and updated 2 give "1 member has been added,
    // and 2 members have been updated."
    importMembersSuccessfulDescription: ({added, updated}: {added: number; updated: number}) => {
        // A count of 0 is falsy and yields an empty string, which filter(Boolean) removes. Without
        // that step, added 0 and updated 2 would start with a stray ", and ".
        const parts = [
            added ? `${added} ${added === 1 ? 'member has' : 'members have'} been added` : '',
            updated ? `${updated} ${updated === 1 ? 'member has' : 'members have'} been updated` : '',
        ].filter(Boolean);
        // The full stop is added after joining, so it appears once whether there are one or two
        // parts. If both counts are 0 the list is empty and the fallback sentence is used.
        return parts.length ? `${parts.join(', and ')}.` : 'No members have been added or updated.';
    },
    importMultiLevelTagsSuccessfulDescription: 'Multi-level tags have been added.',
    // Follows the same singular rule as the categories, but the noun that changes is "rate", not
    // "per diem".
    importPerDiemRatesSuccessfulDescription: ({rates}: {rates: number}) =>
        rates === 1 ? '1 per diem rate has been added.' : `${rates} per diem rates have been added.`,
    importSpreadsheet: 'Import spreadsheet',
    importSpreadsheetLibraryError: 'Failed to load the spreadsheet module. Please check your internet connection and try again.',
    importSuccessfulTitle: 'Import successful',
    importTagsSuccessfulDescription: ({tags}: {tags: number}) => (tags === 1 ? '1 tag has been added.' : `${tags} tags have been added.`),
    invalidFileMessage:
        'The file you uploaded is either empty or contains invalid data. Please make sure that the file is correctly formatted and contains the necessary information before uploading it again.',
    // Quotes the rejected value as well as the field, so the user can find the cell; neither is
    // shortened or escaped here.
    invalidMappedField: ({fieldName, value}: {fieldName: string; value: string}) =>
        `Oops! The field ("${fieldName}") can't hold "${value}". Please review and try again.`,
    roles: {approveTo: 'Forwards to', ignore: 'Ignore', submitTo: 'Submits to'},
    // The reverse of fieldNotMapped: here the field was assigned to more than one column.
    singleFieldMultipleColumns: ({fieldName}: {fieldName: string}) =>
        `Oops! You've mapped a single field ("${fieldName}") to multiple columns. Please review and try again.`,
    sizeNotMet: 'File size must be greater than 0 bytes',
    upload: 'Upload a spreadsheet',
};

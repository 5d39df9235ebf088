import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {ImportedMember, ImportedSpreadsheet} from '@src/types/lodex/workspaces/ImportedSpreadsheet';

/** The spreadsheet that is being imported. Nothing here is sent. */

const {IMPORTED_SPREADSHEET, IMPORTED_SPREADSHEET_MEMBER_DATA} = LODEXKEYS;

/** Keeps a file's cells by column, and forgets the import before. The first row says how many columns there are. */
export async function setSpreadsheetData(
    rows: ReadonlyArray<readonly string[]>,
    fileURI: string,
    fileType: string,
    fileName: string,
    isImportingMultiLevelTags: boolean,
): Promise<void> {
    const [first] = rows;
    if (!Array.isArray(first)) {
        throw new Error('Invalid data format');
    }
    const data = first.map((_, index) => rows.map((row) => row[index] ?? ''));
    const columns = Object.fromEntries(first.map((_, index) => [index, CONST.CSV_IMPORT_COLUMNS.IGNORE]));
    await Lodex.set(IMPORTED_SPREADSHEET, {data, columns, fileURI, fileType, fileName, isImportingMultiLevelTags});
}

function change(fields: ImportedSpreadsheet) {
    void Lodex.merge(IMPORTED_SPREADSHEET, fields);
}

export const setColumnName = (columnIndex: number, role: string): void => change({columns: {[columnIndex]: role}});
export const setContainsHeader = (containsHeader: boolean): void => change({containsHeader});
export const setIsImportingMultiLevelTags = (isImportingMultiLevelTags: boolean): void => change({isImportingMultiLevelTags});
export const setIsImportingIndependentTags = (isImportingIndependentMultiLevelTags: boolean): void =>
    change({isImportingIndependentMultiLevelTags});
export const setIsGLAdjacent = (isGLAdjacent: boolean): void => change({isGLAdjacent});

/** Keeps the members of a sheet while the user says what the new ones will be. */
export function setImportedSpreadsheetMemberData(members: ImportedMember[]): void {
    void Lodex.set(IMPORTED_SPREADSHEET_MEMBER_DATA, members);
}

export function closeImportPage(): void {
    change({data: null, columns: null, shouldFinalModalBeOpened: false, importFinalModal: null});
    void Lodex.set(IMPORTED_SPREADSHEET_MEMBER_DATA, null);
}

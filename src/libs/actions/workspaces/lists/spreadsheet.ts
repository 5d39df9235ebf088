import {isEqual} from 'es-toolkit';
import {hasCodesBesideTags, hasWaysDown} from '@commonkit/tagColumns';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import {WINDOW_KEYS} from '@src/libs/store/windowKeys';
import type {ImportedMember, ImportedSpreadsheet} from '@src/types/lodex/workspaces/ImportedSpreadsheet';

/** The spreadsheet that is being imported. Nothing here is sent. */

const {IMPORTED_SPREADSHEET, IMPORTED_SPREADSHEET_MEMBER_DATA} = WINDOW_KEYS;

type Rows = ReadonlyArray<readonly string[]>;

const toColumns = (rows: Rows) => (rows[0] ?? []).map((_, index) => rows.map((row) => row[index] ?? ''));

/** Keeps a file's cells by column, and forgets the import before. The first row says how many columns there are. */
export async function setSpreadsheetData(
    rows: Rows,
    fileURI: string,
    fileType: string,
    fileName: string,
    isImportingMultiLevelTags: boolean,
): Promise<void> {
    const [first] = rows;
    if (!Array.isArray(first)) {
        throw new Error('Invalid data format');
    }
    const data = toColumns(rows);
    const columns = Object.fromEntries(data.map((_, index) => [index, CONST.CSV_IMPORT_COLUMNS.IGNORE]));
    await Lodex.set(IMPORTED_SPREADSHEET, {
        data,
        columns,
        fileURI,
        fileType,
        fileName,
        isImportingMultiLevelTags,
        isImportingIndependentMultiLevelTags: !hasWaysDown(rows),
        isGLAdjacent: isImportingMultiLevelTags && hasCodesBesideTags(first),
    });
}

function change(fields: ImportedSpreadsheet) {
    void Lodex.merge(IMPORTED_SPREADSHEET, fields);
}

/** Keeps the columns that read otherwise when their numbers are amounts. */
export function setSpreadsheetAmounts(rows: Rows, amountRows: Rows): void {
    const data = toColumns(rows);
    change({amounts: Object.fromEntries([...toColumns(amountRows).entries()].filter(([index, cells]) => !isEqual(cells, data[index])))});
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
    change({data: null, amounts: null, columns: null, shouldFinalModalBeOpened: false, importFinalModal: null});
    void Lodex.set(IMPORTED_SPREADSHEET_MEMBER_DATA, null);
}

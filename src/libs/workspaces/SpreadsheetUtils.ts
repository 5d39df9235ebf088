import CONST from '@src/constants/CONST';
import {translateLocal} from '@src/libs/formats/Localize';
import type {ImportedSpreadsheet} from '@src/types/lodex/workspaces/ImportedSpreadsheet';
import type {ValueOf} from '@src/types/utils/ValueOf';

/** From the columns of a spreadsheet to the records of an import. */

const {IGNORE} = CONST.CSV_IMPORT_COLUMNS;
const LETTERS = 26;

/** What a column can hold. */
export interface ColumnRole {
    value: ValueOf<typeof CONST.CSV_IMPORT_COLUMNS>;
    text: string;
    /** Some column must have this role, and none of its cells may be empty. */
    isRequired?: boolean;
    /** Asked of cells that are not empty. */
    isValid?: (cell: string, row: SheetRow) => boolean;
}

/** The cells of one row, by the roles of their columns. */
export type SheetRow = Partial<Record<ColumnRole['value'], string>>;

const getColumnName = (index: number): string =>
    index < 0 ? '' : getColumnName(Math.floor(index / LETTERS) - 1) + String.fromCodePoint(65 + (index % LETTERS));

/** "A" to "Z", then "AA" and on. */
export const generateColumnNames = (count: number): string[] => Array.from({length: count}, (_, index) => getColumnName(index));

/** The first role that is given to a second column. */
export function findDuplicate(roles: readonly string[]): string | null {
    return roles.find((role, index) => role !== IGNORE && roles.indexOf(role) < index) ?? null;
}

const simplify = (title: string) => title.toLowerCase().replaceAll(/[\s_-]/g, '');

/** The role that a column's title names. */
export function proposeRole(title: string, roles: readonly ColumnRole[]): ColumnRole | undefined {
    return roles.find(({value, text}) => [value, text].map(simplify).includes(simplify(title)));
}

export function getSheetRows({data, columns, containsHeader = true}: ImportedSpreadsheet): SheetRow[] {
    const mapped = Object.entries(columns ?? {}).filter(([, role]) => role !== IGNORE);
    const rows = (data?.[0] ?? []).map((_, row) =>
        Object.fromEntries(mapped.map(([index, role]) => [role, data?.[Number(index)]?.[row] ?? ''])),
    );
    return containsHeader ? rows.slice(1) : rows;
}

/** The first thing that keeps a sheet from being imported. */
export function getMappingError(sheet: ImportedSpreadsheet, roles: readonly ColumnRole[]): string | undefined {
    const given = Object.values(sheet.columns ?? {});
    const missing = roles.find(({value, isRequired}) => isRequired && !given.includes(value));
    if (missing) {
        return translateLocal('spreadsheet.fieldNotMapped', {fieldName: missing.text});
    }
    const doubled = roles.find(({value}) => value === findDuplicate(given));
    if (doubled) {
        return translateLocal('spreadsheet.singleFieldMultipleColumns', {fieldName: doubled.text});
    }
    const rows = getSheetRows(sheet);
    for (const {value: role, text: fieldName, isRequired, isValid} of roles) {
        const cells = rows.map((row) => row[role] ?? '');
        if (isRequired && cells.includes('')) {
            return translateLocal('spreadsheet.emptyMappedField', {fieldName});
        }
        const value = cells.find((cell, index) => cell && isValid?.(cell, rows[index] ?? {}) === false);
        if (value) {
            return translateLocal('spreadsheet.invalidMappedField', {fieldName, value});
        }
    }
    return rows.length === 0 ? translateLocal('spreadsheet.invalidFileMessage') : undefined;
}

/** Yes or no as sheets write it. */
export function parseSheetFlag(cell: string): boolean | undefined {
    if (/^(true|yes|y|1|on|enabled)$/i.test(cell)) {
        return true;
    }
    return /^(false|no|n|0|off|disabled)$/i.test(cell) ? false : undefined;
}

const AMOUNT = /^(-?)(\d+|[1-9]\d{0,2}(?:[.,']\d{3})+)(?:[.,](\d{1,2}))?$/;
const AMOUNT_WITH_THOUSANDTHS = /^(-?)(\d+|[1-9]\d{0,2}(?:[.,']\d{3})+?)(?:[.,](\d{1,3}))?$/;

/** Hundredths of "1,200.50", "1.200,50" or "$12". A mark before three last digits parts thousands, unless the currency has three decimals. */
export function parseSheetAmount(cell: string, currency = ''): number | undefined {
    const pattern = CONST.CURRENCIES_WITH_THREE_DECIMALS.includes(currency) ? AMOUNT_WITH_THOUSANDTHS : AMOUNT;
    const [, sign, whole = '', decimals = ''] = pattern.exec(cell.replaceAll(/[\s\p{Sc}]/gu, '')) ?? [];
    const amount = Math.round(Number(`${sign}${whole.replaceAll(/\D/g, '')}${decimals.padEnd(3, '0')}`) / 10);
    return Number.isSafeInteger(amount) ? amount : undefined;
}

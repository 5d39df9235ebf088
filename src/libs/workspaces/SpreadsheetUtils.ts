import CONST from '@src/constants/CONST';
import {LOCALES} from '@src/constants/locales';
import {memoize} from '@src/libs/basics/memoize';
import {translateLocal} from '@src/libs/formats/Localize';
import type {ImportedSpreadsheet} from '@src/types/lodex/workspaces/ImportedSpreadsheet';
import type {PolicyRole} from '@src/types/lodex/workspaces/PolicyEmployee';
import type {ValueOf} from '@src/types/utils/ValueOf';

/** From the columns of a spreadsheet to the records of an import. */

const {IGNORE, AMOUNT} = CONST.CSV_IMPORT_COLUMNS;
const LETTERS = 26;

/** What a column can hold. */
export interface ColumnRole {
    value: ValueOf<typeof CONST.CSV_IMPORT_COLUMNS>;
    text: string;
    /** What exported files call it, whatever the language, unless that is its value. */
    exportedAs?: string;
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
    return roles.find(({value, text, exportedAs = value}) => [value, text, exportedAs].map(simplify).includes(simplify(title)));
}

/** The cells of a column as its role reads them. */
export const getColumnCells = ({data, amounts, columns}: ImportedSpreadsheet, index: number): string[] =>
    (columns?.[index] === AMOUNT ? amounts?.[index] : undefined) ?? data?.[index] ?? [];

export function getSheetRows(sheet: ImportedSpreadsheet): SheetRow[] {
    const {data, columns, containsHeader = true} = sheet;
    const mapped = Object.entries(columns ?? {})
        .filter(([, role]) => role !== IGNORE)
        .map(([index, role]) => [role, getColumnCells(sheet, Number(index))] as const);
    const rows = (data?.[0] ?? []).map((_, row) => Object.fromEntries(mapped.map(([role, cells]) => [role, cells[row] ?? ''])));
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

const simplifyAmount = (text: string) => text.normalize('NFKC').toUpperCase().replaceAll(/\s/g, '');

/** How a currency is written in the languages of the client, such as "US$", "USD" and "dollars", the longest first. */
const getCurrencyNames = memoize((currency: string): string[] => {
    const names = Object.values(LOCALES).flatMap((locale) =>
        (['symbol', 'narrowSymbol', 'name'] as const).map((currencyDisplay) => {
            const parts = new Intl.NumberFormat(locale, {style: 'currency', currency, currencyDisplay}).formatToParts(2);
            return simplifyAmount(parts.find(({type}) => type === 'currency')?.value ?? '');
        }),
    );
    return [...new Set([currency, ...names])].toSorted((a, b) => b.length - a.length);
});

const DECIMAL = /^(-?)(\d+|[1-9]\d{0,2}(?:[.,'’]\d{3})+)(?:[.,](\d{1,2}))?$/;
const DECIMAL_WITH_THOUSANDTHS = /^(-?)(\d+|[1-9]\d{0,2}(?:[.,'’]\d{3})+?)(?:[.,](\d{1,3}))?$/;
/** Where Japanese and Korean offices write their currency's sign, other code pages have a backslash. */
const SIGNS = /[\\\p{Sc}]/gu;
/** "kr." has a point of its own, and "12,–" a dash for no cents. */
const ENDING = /[.,][-–—]*(?=\)?$)/;

/**
 * Hundredths of "1,200.50", "1.200,50" or "$12"; "(5.00)" is a negative amount. A mark before three last digits parts thousands, unless the
 * currency has three decimals. The code of another currency beside an amount makes it none.
 */
export function parseSheetAmount(cell: string, currency = ''): number | undefined {
    const pattern = CONST.CURRENCIES_WITH_THREE_DECIMALS.includes(currency) ? DECIMAL_WITH_THOUSANDTHS : DECIMAL;
    const names = /^[A-Z]{3}$/.test(currency) ? getCurrencyNames(currency) : [];
    const digits = names
        .reduce((text, name) => text.replace(name, ''), simplifyAmount(cell))
        .replaceAll(SIGNS, '')
        .replace(ENDING, '')
        .replace(/^\((.+)\)$/, '-$1');
    const [, sign, whole = '', decimals = ''] = pattern.exec(digits) ?? [];
    const amount = Math.round(Number(`${sign}${whole.replaceAll(/\D/g, '')}${decimals.padEnd(3, '0')}`) / 10);
    return Number.isSafeInteger(amount) ? amount : undefined;
}

/** The roles of members, as the languages of the client name them. */
const ROLE_NAMES = {
    [CONST.POLICY.ROLE.ADMIN]: [
        'admin',
        'administrator',
        'administrador',
        'administradora',
        'administração',
        'administrateur',
        'administratrice',
        'amministratore',
        'amministratrice',
        'beheerder',
        '管理者',
        '管理员',
    ],
    [CONST.POLICY.ROLE.AUDITOR]: ['auditor', 'prüfer', 'auditeur', 'revisore dei conti', 'audytor', '監査人', '审计员'],
    [CONST.POLICY.ROLE.USER]: ['user', 'member', 'mitglied', 'miembro', 'membre', 'membro', 'lid', 'członek', 'メンバー', '成员'],
} as const;

/** The role that a cell names. */
export function readRole(cell: string): PolicyRole | undefined {
    const name = cell.trim().toLowerCase();
    return Object.values(CONST.POLICY.ROLE).find((role) => (ROLE_NAMES[role] as readonly string[]).includes(name));
}

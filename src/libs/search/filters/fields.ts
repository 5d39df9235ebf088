/*
 * Translates between the keys of filters and the names of form fields, and knows which keys suit
 * which type of search. A date or an amount is split into three fields, one for each modifier,
 * while other keys have one plain field, both kinds or none. The name is built from key and
 * modifier in one place and taken apart in another, so the two have to change together.
 */
import CONST from '@src/constants/CONST';
import {EXPENSE_FIELDS, PLAIN_FIELDS} from '@src/constants/EXPENSE_FIELDS';
import {AMOUNT_KEYS, DATE_KEYS} from '@src/libs/SearchParser/keys';
import type {SearchDataType, SearchOperator} from '@src/types/lodex/Search';
import type {ValueOf} from '@src/types/utils/ValueOf';

/** Which fields the filter form has, and which condition of a query each of them holds. */

const {DATA_TYPES, REPORT_FIELD} = CONST.SEARCH;

export type DateModifier = ValueOf<typeof CONST.SEARCH.DATE_MODIFIERS>;
export type AmountModifier = ValueOf<typeof CONST.SEARCH.AMOUNT_MODIFIERS>;

/**
 * Descriptions and split fields follow the order of these two lists.
 */
export const DATE_MODIFIERS: readonly DateModifier[] = ['On', 'After', 'Before'];
export const AMOUNT_MODIFIERS: readonly AmountModifier[] = ['EqualTo', 'GreaterThan', 'LessThan'];

/** A changed field writes the first operator. */
const OPERATORS: Record<DateModifier | AmountModifier, readonly [SearchOperator, ...SearchOperator[]]> = {
    On: ['eq'],
    After: ['gt', 'gte'],
    Before: ['lt', 'lte'],
    EqualTo: ['eq'],
    GreaterThan: ['gt', 'gte'],
    LessThan: ['lt', 'lte'],
};

/**
 * These lists are spread into the table of types below. A key added to MONEY becomes available for
 * expenses, reports, invoices and trips at once, but not for tasks or chats.
 */
const MONEY = ['status', 'to', 'currency', 'reportID', 'title', 'total', 'submitted', 'paid', 'exported', 'payer', 'exporter'];
const EXPENSE = ['merchant', 'description', 'amount', 'category', 'tag', 'taxRate'];
const CARD = ['cardID', 'feed', 'posted', 'purchaseAmount', 'purchaseCurrency'];
const REPORT = ['approved', 'action', 'withdrawalType', 'withdrawalID', 'withdrawn', REPORT_FIELD.GLOBAL_PREFIX];
/**
 * Checked ahead of the table, so these keys need no entry there.
 */
const EVERYWHERE = ['type', 'keyword', 'date', 'from', 'policyID'];

const KEYS_OF_TYPE: Record<SearchDataType, readonly string[]> = {
    [DATA_TYPES.EXPENSE]: [
        ...MONEY,
        ...EXPENSE,
        ...CARD,
        ...REPORT,
        'groupBy',
        'groupCurrency',
        'has',
        'expenseType',
        ...PLAIN_FIELDS.map((field) => EXPENSE_FIELDS[field].filter),
    ],
    [DATA_TYPES.EXPENSE_REPORT]: [...MONEY, ...REPORT],
    [DATA_TYPES.INVOICE]: [...MONEY, ...EXPENSE],
    [DATA_TYPES.TRIP]: [...MONEY, ...EXPENSE, ...CARD],
    [DATA_TYPES.TASK]: ['status', 'in', 'title', 'description', 'assignee'],
    [DATA_TYPES.CHAT]: ['to', 'in', 'has', 'is'],
};

/**
 * Also has to hold for names with a modifier, such as "reportFieldAfter-due", since getKeyOfField
 * uses it to choose how to take a name apart.
 */
export const isReportFieldKey = (name: string) => name.startsWith(REPORT_FIELD.GLOBAL_PREFIX);

/** Signs that would end a key in a query count as blanks. */
export const getReportFieldSearchKey = (name: string) =>
    `${REPORT_FIELD.DEFAULT_PREFIX}${name.toLowerCase().replace(/[\s,:<>!="“”]/g, '-')}`;

/** "dateOn", "reportFieldAfter-due" */
export const getFieldName = (key: string, modifier: DateModifier | AmountModifier) =>
    isReportFieldKey(key) ? key.replace('-', `${modifier}-`) : `${key}${modifier}`;

/**
 * One input of the form: the name it is stored under, the filter key it belongs to, and the
 * operators of the conditions it can hold.
 */
export interface FilterField {
    name: string;
    key: string;
    operators: readonly [SearchOperator, ...SearchOperator[]];
}

/** The key of the filter that a field of the form belongs to. */
export const getKeyOfField = (name: string) =>
    isReportFieldKey(name)
        ? name.replace(/^[^-]*-/, REPORT_FIELD.DEFAULT_PREFIX)
        : name.replace(/(On|After|Before|EqualTo|GreaterThan|LessThan)$/, '');

export function getFields(key: string): FilterField[] {
    const plain: FilterField = {name: key, key, operators: ['eq']};
    const split = (modifiers: ReadonlyArray<DateModifier | AmountModifier>) =>
        modifiers.map((modifier) => ({name: getFieldName(key, modifier), key, operators: OPERATORS[modifier]}));
    // The key doesn't tell whether a report field holds text or a date, so it gets four fields:
    // the plain one and three for dates.
    if (isReportFieldKey(key)) {
        return [plain, ...split(DATE_MODIFIERS)];
    }
    if (DATE_KEYS.has(key)) {
        return split(DATE_MODIFIERS);
    }
    if (AMOUNT_KEYS.has(key)) {
        return split(AMOUNT_MODIFIERS);
    }
    // These two can only be typed
    return key === 'payer' || key === 'exporter' ? [] : [plain];
}

/** Whether a field, or a filter by its key, makes sense for a kind of search. */
export function isFilterAvailableForType(field: string, type: SearchDataType): boolean {
    // All report fields share one entry in the table. For other names the modifier is cut off, so
    // "dateAfter" is looked up as "date". The cut minds upper case, so "action" and "description"
    // keep their endings.
    const key = isReportFieldKey(field) ? REPORT_FIELD.GLOBAL_PREFIX : getKeyOfField(field);
    return EVERYWHERE.includes(key) || KEYS_OF_TYPE[type].includes(key);
}

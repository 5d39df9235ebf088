/*
 * Turns a finished search text into the query's fields and a tree of conditions. Each filter that
 * QueryReader delivers goes one of three ways: keywords are collected, ordinary filters become
 * leaves, and root filters set a field. A root filter that makes no sense ends the whole parse
 * with undefined, while a filter without a value is skipped. The leaves are joined with AND at the
 * very end.
 */
import CONST from '@src/constants/CONST';
import type {
    SearchDataType,
    SearchFilterNode,
    SearchGroupBy,
    SearchQueryJSON,
    SearchSortBy,
    SearchSortOrder,
} from '@src/types/lodex/Search';
import {AMOUNT_KEYS} from './keys';
import {QueryReader} from './QueryReader';
import type {ReadFilter, ReadValue} from './QueryReader';

const {DATA_TYPES, GROUP_BY, SORT_ORDER, TABLE_COLUMNS, SYNTAX_FILTER_KEYS, SYNTAX_OPERATORS} = CONST.SEARCH;
const LIST_OPERATORS = new Set<string>([SYNTAX_OPERATORS.EQUAL_TO, SYNTAX_OPERATORS.NOT_EQUAL_TO]);

type ParsedQuery = Pick<SearchQueryJSON, 'type' | 'status' | 'sortBy' | 'sortOrder' | 'groupBy' | 'policyID' | 'filters'>;

/** Values that people write differently. Only these filters know them: a merchant may well be called "Draft". */
const ALIASES: Record<string, ReadonlyMap<string, string> | undefined> = {
    status: new Map([['draft', 'drafts']]),
    [SYNTAX_FILTER_KEYS.EXPENSE_TYPE]: new Map([['per-diem', CONST.SEARCH.TRANSACTION_TYPE.PER_DIEM]]),
};

/** The value that was meant, whatever its letter case. */
const findValue = <Value extends string>(values: Record<string, Value>, typed = ''): Value | undefined =>
    Object.values(values).find((value) => value.toLowerCase() === typed.toLowerCase());

/**
 * Quotes switch the aliases off: status:draft becomes "drafts", but status:"draft" stays "draft".
 */
const readText = (key: string, {text, isQuoted}: ReadValue) => (isQuoted ? text : (ALIASES[key]?.get(text.toLowerCase()) ?? text));

/**
 * The reader knows no single quotes, so a word like 'lunch' arrives with them and loses them here.
 * Both ends must carry the same mark.
 */
const dropQuotes = (word: string) => word.replace(/^(["'])(.*)\1$/s, '$2');

/**
 * Callers pass at least one value. A single one is unwrapped, so ['a'] becomes 'a', while two or
 * more stay a list.
 */
const oneOrMany = (values: string[]) => (values.length === 1 ? (values[0] ?? '') : values);

/** Nothing is compared with a list, so commas behind "amount>" belong to one number. */
const joinNumber = ({key, operator}: ReadFilter, values: string[]) =>
    AMOUNT_KEYS.has(key) && !LIST_OPERATORS.has(operator) ? [values.join(',')] : values;

/** Sets a field of the query; false when the query can't mean anything. */
function setRootField(query: ParsedQuery, {key, operator}: ReadFilter, values: string[]): boolean {
    // Type, grouping and sorting use the first value only; status and policyID take the whole
    // list.
    const value = values[0];
    if (operator !== SYNTAX_OPERATORS.EQUAL_TO) {
        return false;
    }
    if (key === 'type') {
        // An unknown type or grouping makes the query fail, whereas an unknown sort column or
        // order below keeps the value set before. "Unknown" ignores letter case.
        const type = findValue<SearchDataType>(DATA_TYPES, value);
        if (!type) {
            return false;
        }
        query.type = type;
    } else if (key === 'groupBy') {
        query.groupBy = findValue<SearchGroupBy>(GROUP_BY, value);
        return !!query.groupBy;
    } else if (key === 'status') {
        // Status values are put in lower case but not checked against a list.
        query.status = oneOrMany(values.map((status) => status.toLowerCase()));
    } else if (key === 'policyID') {
        query.policyID = values;
    } else if (key === 'sortBy') {
        query.sortBy = findValue<SearchSortBy>(TABLE_COLUMNS, value) ?? query.sortBy;
    } else if (key === 'sortOrder') {
        query.sortOrder = findValue<SearchSortOrder>(SORT_ORDER, value) ?? query.sortOrder;
    }
    return true;
}

/** Reads a query into its fields and its tree of filters; nothing when it asks for what can't be searched. */
export function parse(text: string): ParsedQuery | undefined {
    // These defaults hold until a root filter replaces them. If the same one is given twice, the
    // later value stands.
    const query: ParsedQuery = {
        type: DATA_TYPES.EXPENSE,
        status: '',
        sortBy: TABLE_COLUMNS.DATE,
        sortOrder: SORT_ORDER.DESC,
        filters: null,
    };
    const leaves: SearchFilterNode[] = [];
    const keywords: string[] = [];
    for (const filter of new QueryReader(text).readAll()) {
        const values = filter.values.map((value) => readText(filter.key, value)).filter(Boolean);
        // A name without a value, as in "from:", changes nothing. This also guarantees that
        // setRootField gets a value to work with.
        if (values.length === 0) {
            continue;
        }
        if (filter.kind === 'keyword') {
            keywords.push(...values.map(dropQuotes).filter(Boolean));
        } else if (filter.kind === 'filter') {
            // The reader has split the number in "amount>1,000" into 1 and 000; joinNumber
            // restores 1,000. After ":" the two remain separate values.
            leaves.push({operator: filter.operator, left: filter.key, right: oneOrMany(joinNumber(filter, values))});
        } else if (!setRootField(query, filter, values)) {
            return undefined;
        }
    }
    if (keywords.length > 0) {
        // All keywords share one leaf, wherever they stood in the text, and it comes after the
        // other filters.
        leaves.push({operator: SYNTAX_OPERATORS.EQUAL_TO, left: SYNTAX_FILTER_KEYS.KEYWORD, right: keywords});
    }
    const [first, ...others] = leaves;
    // The tree grows to the left: leaves a, b and c give ((a and b) and c). A single leaf stands
    // alone without an AND, and no leaves give null.
    query.filters = first ? others.reduce((left, right) => ({operator: SYNTAX_OPERATORS.AND, left, right}), first) : null;
    return query;
}

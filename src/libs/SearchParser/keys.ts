/*
 * Translates between the names people type in a search and the keys of the parsed query. Root
 * names set a field of the query, while filter names lead to a condition; the lookups are separate
 * so that a reader can tell the two apart. The tables are built once, when the module loads,
 * mostly from the search constants.
 */
import CONST from '@src/constants/CONST';
import type {SearchFilterKey} from '@src/types/lodex/Search';

const {SYNTAX_FILTER_KEYS, SYNTAX_ROOT_KEYS, SEARCH_USER_FRIENDLY_KEYS, REPORT_FIELD} = CONST.SEARCH;

export type RootKey = 'type' | 'status' | 'sortBy' | 'sortOrder' | 'groupBy' | 'policyID';

/** The names that are accepted in exactly this form; all others don't mind their letters' case. */
const EXACT_ROOT_KEYS: ReadonlyMap<string, RootKey> = new Map([
    ['sortBy', 'sortBy'],
    ['sortOrder', 'sortOrder'],
    ['policyID', 'policyID'],
]);
/**
 * Names in this table must be in lower case, because readRootKey lowers the typed name before
 * looking here.
 */
const ROOT_KEYS: ReadonlyMap<string, RootKey> = new Map([
    ['type', 'type'],
    ['status', 'status'],
    ['sort-by', 'sortBy'],
    ['sort-order', 'sortOrder'],
    ['workspace', 'policyID'],
    ['groupby', 'groupBy'],
    ['group-by', 'groupBy'],
]);

const friendlyKeys: Record<string, string | undefined> = SEARCH_USER_FRIENDLY_KEYS;

/** Which name people type for each name of the parsed form. */
export const FRIENDLY_KEYS: ReadonlyMap<string, string> = new Map(
    [...Object.entries(SYNTAX_FILTER_KEYS), ...Object.entries(SYNTAX_ROOT_KEYS)].flatMap(([name, key]) => {
        // A key and its friendly name are joined through the name they share in the constants.
        // Keys without a friendly name are left out, so callers need a fallback.
        const friendly = friendlyKeys[name];
        return friendly ? [[key, friendly] as const] : [];
    }),
);

const NOT_FILTERS = new Set<string>([
    SYNTAX_FILTER_KEYS.TYPE,
    SYNTAX_FILTER_KEYS.STATUS,
    SYNTAX_FILTER_KEYS.POLICY_ID,
    SYNTAX_FILTER_KEYS.REPORT_FIELD,
]);
/**
 * Each key can be reached by its own name and by its friendly one, both in lower case.
 */
const FILTER_KEYS: ReadonlyMap<string, SearchFilterKey> = new Map(
    Object.values(SYNTAX_FILTER_KEYS)
        .filter((key) => !NOT_FILTERS.has(key))
        .flatMap((key) => [
            [key.toLowerCase(), key],
            [(FRIENDLY_KEYS.get(key) ?? key).toLowerCase(), key],
        ]),
);
/**
 * Letter case is ignored for the prefix but kept in the captured field name: "Report-Field-Cost"
 * gives "Cost".
 */
const REPORT_FIELD_KEY = /^report-?field-(.*)$/is;

const {DATE, SUBMITTED, APPROVED, PAID, EXPORTED, POSTED, WITHDRAWN, AMOUNT, TOTAL, PURCHASE_AMOUNT} = SYNTAX_FILTER_KEYS;

export const DATE_KEYS: ReadonlySet<string> = new Set([DATE, SUBMITTED, APPROVED, PAID, EXPORTED, POSTED, WITHDRAWN]);
export const AMOUNT_KEYS: ReadonlySet<string> = new Set([AMOUNT, TOTAL, PURCHASE_AMOUNT]);

const allFilterKeys = new Set<string>(Object.values(SYNTAX_FILTER_KEYS));

/**
 * Tests keys of the parsed form, not names as they are typed.
 */
export const isFilterKey = (key: string) => allFilterKeys.has(key) || key.startsWith(REPORT_FIELD.GLOBAL_PREFIX);

export const readRootKey = (name: string): RootKey | undefined => EXACT_ROOT_KEYS.get(name) ?? ROOT_KEYS.get(name.toLowerCase());

/** The filter that a typed name stands for. */
export function readFilterKey(name: string): string | undefined {
    // An empty field name is not undefined, so "report-field-" still gives a key, made of the
    // prefix alone.
    const fieldName = REPORT_FIELD_KEY.exec(name)?.[1];
    return fieldName === undefined ? FILTER_KEYS.get(name.toLowerCase()) : `${REPORT_FIELD.DEFAULT_PREFIX}${fieldName}`;
}

/*
 * Parses query text into a query object, and writes such an object back as text in one fixed form.
 * Reading adds a flat list of filters and the hashes to what the parser returns; writing uses the
 * flat list and ignores the tree. Menu queries and typed queries both go through the two steps, so
 * they come out in the same form.
 */
import {uniqBy} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import {IntlStore} from '@src/languages/IntlStore';
import {convertToBackendAmount} from '@src/libs/formats/CurrencyUtils';
import {readCopiedAmount} from '@src/libs/formats/localeAmounts';
import Log from '@src/libs/diagnostics/Log';
import {personalDetailsForLogin} from '@src/libs/people/PersonalDetailsUtils';
import {getCurrentUserAccountID} from '@src/libs/reports/ReportUtils/store';
import {AMOUNT_KEYS, isFilterKey} from '@src/libs/SearchParser/keys';
import {parse} from '@src/libs/SearchParser/searchParser';
import type {SearchFilterEntry, SearchFilterNode, SearchQueryJSON} from '@src/types/lodex/Search';
import {getQueryHashes} from './hashes';
import {buildFilterValuesString, sanitizeSearchValue} from './values';

const {SYNTAX_FILTER_KEYS} = CONST.SEARCH;
/**
 * Assignee is left out, so a login typed there stays a login.
 */
const LOGIN_KEYS = new Set<string>(CONST.USER_VALUED_FILTER_KEYS.filter((key) => key !== SYNTAX_FILTER_KEYS.ASSIGNEE));
const ID_KEYS = new Set<string>([SYNTAX_FILTER_KEYS.REPORT_ID, SYNTAX_FILTER_KEYS.WITHDRAWAL_ID]);

type Side = SearchFilterNode | string | string[];

const isNode = (side: Side): side is SearchFilterNode => typeof side === 'object' && !Array.isArray(side);

/**
 * Walks the tree from left to right, so entries keep its order: ((amount>1 and tag:x) and keyword)
 * gives amount, tag, keyword. A query without filters gives an empty list.
 */
function flatten(node: SearchFilterNode | null): SearchFilterEntry[] {
    if (!node?.operator) {
        return [];
    }
    const {left, right, operator} = node;
    if (isNode(left) || isNode(right)) {
        return [left, right].flatMap((side) => (isNode(side) ? flatten(side) : []));
    }
    // The operator of a leaf is copied to each of its values: from neq [1, 2] becomes two values
    // with neq. A leaf whose key is no filter key is dropped.
    return isFilterKey(left) ? [{key: left, filters: [right].flat().map((value) => ({operator, value}))}] : [];
}

/** The filters of a query, one entry for each leaf of its tree. */
const getFilters = ({filters}: Pick<SearchQueryJSON, 'filters'>) => flatten(filters);

/** Reads a query; nothing when it can't be searched for. */
export function buildSearchQueryJSON(text: string): SearchQueryJSON | undefined {
    const parsed = parse(text);
    if (!parsed) {
        return undefined;
    }
    const query = {...parsed, flatFilters: getFilters(parsed)};
    return {...query, ...getQueryHashes(query), inputQuery: text};
}

/**
 * Parsed once, when the module loads.
 */
const DEFAULTS = parse('');

/** Writes a query in its one lasting form, the one that addresses carry. Without a query, the one that is shown at first. */
export function buildSearchQueryString(query?: Partial<SearchQueryJSON>): string {
    // The order of the keys here is the order in the text. A missing field takes its default,
    // while one that is empty, such as no status, is left out altogether.
    const root = (['type', 'status', 'sortBy', 'sortOrder', 'groupBy'] as const).flatMap((key) => {
        const value = [query?.[key] ?? DEFAULTS?.[key] ?? ''].flat().filter(Boolean).map(sanitizeSearchValue).join(',');
        return value ? [`${key}:${value}`] : [];
    });
    const workspaces = query?.policyID?.length ? [`policyID:${query.policyID.map(sanitizeSearchValue).join(',')}`] : [];
    const filters = query?.flatFilters?.map((entry) => buildFilterValuesString(entry.key, entry.filters).trimStart()) ?? [];
    return [...root, ...workspaces, ...filters].join(' ');
}

interface CannedQuery {
    type?: string;
    status?: string | string[];
    policyID?: string;
    cardID?: string;
    groupBy?: string;
}

/** A query for a menu or a link. */
export function buildCannedSearchQuery({
    type = CONST.SEARCH.DATA_TYPES.EXPENSE,
    status,
    policyID,
    cardID,
    groupBy,
}: CannedQuery = {}): string {
    // A card is searched for together with the expense type "card". Options that are not given
    // leave falsy parts, which are filtered out before joining.
    const parts = [
        `type:${type}`,
        status?.length && `status:${[status].flat().join(',')}`,
        groupBy && `group-by:${groupBy}`,
        policyID && `policyID:${policyID}`,
        cardID && `expense-type:card card:${cardID}`,
    ];
    // An unknown type makes the reading fail with undefined, and the writer then gives the default
    // query.
    return buildSearchQueryString(buildSearchQueryJSON(parts.filter(Boolean).join(' ')));
}

/**
 * The first matching kind of key decides, and a value that can't be translated is returned as
 * typed.
 */
function toServerValue(key: string, value: string, shouldSkipAmountConversion: boolean): string {
    if (AMOUNT_KEYS.has(key)) {
        // Only digits, points, commas and a leading minus count as a number, so "abc" never
        // reaches the conversion. "12.5" becomes "1250" in English.
        const isNumber = /^-?[\d.,]+$/.test(value.trim());
        const amount = isNumber ? readCopiedAmount(value, IntlStore.getCurrentLocale() ?? CONST.LOCALES.DEFAULT) : undefined;
        return shouldSkipAmountConversion || amount === undefined ? value : String(convertToBackendAmount(Number(amount)));
    }
    // Comes before the login lookup and covers assignee too, which that lookup skips.
    if (value === CONST.SEARCH.ME && CONST.USER_VALUED_FILTER_KEYS.includes(key)) {
        return String(getCurrentUserAccountID() ?? value);
    }
    if (LOGIN_KEYS.has(key)) {
        return String(personalDetailsForLogin(value)?.accountID ?? value);
    }
    // Tidies a list inside one value: "1, ,2" becomes "1,2".
    if (ID_KEYS.has(key)) {
        return value
            .split(',')
            .map((id) => id.trim())
            .filter(Boolean)
            .join(',');
    }
    return value;
}

/** Turns what somebody typed into what the service knows: amounts in minor units, people by their IDs. */
export function getQueryWithUpdatedValues(text: string, shouldSkipAmountConversion = false): string | undefined {
    const query = buildSearchQueryJSON(text);
    if (!query) {
        Log.alert(`${CONST.ERROR.ENSURE_BUG_BOT} user query failed to parse`);
        return undefined;
    }
    const flatFilters = query.flatFilters.map(({key, filters}) => ({
        key,
        // Two names of one tax rate lead to its ID twice
        filters: (key === SYNTAX_FILTER_KEYS.TAX_RATE ? uniqBy(filters, ({value}) => value) : filters).map(({operator, value}) => ({
            operator,
            value: toServerValue(key, String(value), shouldSkipAmountConversion),
        })),
    }));
    // Type, sorting, grouping and workspaces pass through unchanged; only filter values are
    // translated.
    return buildSearchQueryString({...query, flatFilters});
}

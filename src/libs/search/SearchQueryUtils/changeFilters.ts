/*
 * Reads single filters out of a parsed query and gives back query text in which one filter has
 * other values. The date functions are a layer on top: they translate between operators and the
 * three fields On, After and Before, and leave the rewriting to replaceFilter. The query passed in
 * is never changed.
 */
import CONST from '@src/constants/CONST';
import type {SearchFilterEntry, SearchOperator, SearchQueryJSON} from '@src/types/lodex/Search';
import {buildSearchQueryString} from './queryJSON';

const {EQUAL_TO, GREATER_THAN, GREATER_THAN_OR_EQUAL_TO, LOWER_THAN, LOWER_THAN_OR_EQUAL_TO} = CONST.SEARCH.SYNTAX_OPERATORS;

export type FilterValue = SearchFilterEntry['filters'][number];

/** The values of one filter that a query compares with one of the operators. */
export function getFilterValues({flatFilters}: SearchQueryJSON, key: string, ...operators: SearchOperator[]): string[] {
    // One key can have several entries, as "amount>5 amount<9" does, so the values of all of them
    // are gathered.
    return flatFilters
        .filter((entry) => entry.key === key)
        .flatMap(({filters}) => filters.filter(({operator}) => operators.includes(operator)).map(({value}) => String(value)));
}

/** The query with other values for one filter. Values that it excludes stay excluded. */
export function replaceFilter(query: SearchQueryJSON, key: string, filters: FilterValue[]): string {
    // An entry left without values has to go, or it would be written as a key with nothing to
    // compare.
    const others = query.flatFilters
        .map((entry) =>
            entry.key === key
                ? {...entry, filters: entry.filters.filter(({operator}) => operator === CONST.SEARCH.SYNTAX_OPERATORS.NOT_EQUAL_TO)}
                : entry,
        )
        .filter((entry) => entry.filters.length > 0);
    // Only flatFilters needs replacing, since the writer doesn't look at the tree in filters. An
    // empty list clears the filter except for its exclusions.
    return buildSearchQueryString({...query, flatFilters: filters.length > 0 ? [...others, {key, filters}] : others});
}

/** A date filter as on, after and before. */
export const getDateValues = (query: SearchQueryJSON, key: string) => ({
    On: getFilterValues(query, key, EQUAL_TO)[0],
    After: getFilterValues(query, key, GREATER_THAN, GREATER_THAN_OR_EQUAL_TO)[0],
    Before: getFilterValues(query, key, LOWER_THAN, LOWER_THAN_OR_EQUAL_TO)[0],
});

export function replaceDates(
    query: SearchQueryJSON,
    key: string,
    {On, After, Before}: {On?: string; After?: string; Before?: string},
): string {
    // Empty fields give no filter: {On: '', After: '2026-01-01'} leaves a single "greater than".
    const filters = [
        {operator: EQUAL_TO, value: On},
        {operator: GREATER_THAN, value: After},
        {operator: LOWER_THAN, value: Before},
    ].flatMap(({operator, value}) => (value ? [{operator, value}] : []));
    return replaceFilter(query, key, filters);
}

/*
 * Writes filters as query text that can be read back as the same values. Each value of a filter is
 * checked first and put in quotes only if it would otherwise be split, lost or taken for a filter.
 */
import CONST from '@src/constants/CONST';
import {QueryReader} from '@src/libs/SearchParser/QueryReader';
import type {SearchFilterEntry, SearchOperator} from '@src/types/lodex/Search';

const {SYNTAX_FILTER_KEYS, SYNTAX_OPERATORS} = CONST.SEARCH;
const {EQUAL_TO, NOT_EQUAL_TO} = SYNTAX_OPERATORS;

const SYMBOLS: Partial<Record<SearchOperator, string>> = {
    [SYNTAX_OPERATORS.EQUAL_TO]: ':',
    [SYNTAX_OPERATORS.GREATER_THAN]: '>',
    [SYNTAX_OPERATORS.GREATER_THAN_OR_EQUAL_TO]: '>=',
    [SYNTAX_OPERATORS.LOWER_THAN]: '<',
    [SYNTAX_OPERATORS.LOWER_THAN_OR_EQUAL_TO]: '<=',
};

/**
 * An empty value has no first token, so it counts as one that needs quotes too.
 */
const startsLikeFilter = (value: string) => /^[:<>!]/.test(value) || new QueryReader(value).readAll()[0]?.kind !== 'keyword';

export function quoteSearchValue(value: string): string {
    // Backslashes are doubled only before a quote or at the end, where a single one would escape
    // the closing quote: a\ becomes "a\\". Other backslashes stay as they are.
    const escaped = value.replace(
        /(\\*)(["“”]|$)/g,
        (_match, slashes: string, quote: string) => slashes + slashes + (quote && `\\${quote}`),
    );
    return `"${escaped}"`;
}

/** A value as it is written into a query, so that it is read back as this one value. */
export function sanitizeSearchValue(value: string): string {
    return /[\s,"“”]/.test(value) || !value || startsLikeFilter(value) ? quoteSearchValue(value) : value;
}

/** One filter as text, with a space before it. */
export function buildFilterValuesString(key: string, filters: SearchFilterEntry['filters']): string {
    return filters
        .map(({operator, value}, index) => {
            const text = sanitizeSearchValue(String(value));
            if (key === SYNTAX_FILTER_KEYS.KEYWORD) {
                return ` ${text}`;
            }
            const isList = operator === EQUAL_TO || operator === NOT_EQUAL_TO;
            // Only neighbours with the same operator share a key: two equal values a and b give
            // key:a,b, while two lower bounds are written as separate filters.
            if (isList && filters[index - 1]?.operator === operator) {
                return `,${text}`;
            }
            return operator === NOT_EQUAL_TO ? ` -${key}:${text}` : ` ${key}${SYMBOLS[operator] ?? ':'}${text}`;
        })
        .join('');
}

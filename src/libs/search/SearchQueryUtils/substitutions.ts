import {parse} from '@src/libs/SearchParser/autocompleteParser';
import type {SearchQueryJSON} from '@src/types/lodex/Search';
import {getFilterDisplayValue, getUserFriendlyKey} from './readable';
import type {QueryNames} from './readable';
import {sanitizeSearchValue} from './values';

/** Which ID each name in a query stands for. */
export type SubstitutionMap = Record<string, string>;

export const getSubstitutionMapKey = (key: string, value: string) => `${key}:${value}`;

/** Puts IDs back in place of the names that stand for them. */
export function getQueryWithSubstitutions(text: string, substitutions: SubstitutionMap): string {
    let result = text;
    let shift = 0;
    for (const {key, value, start, length} of parse(text).ranges) {
        const id = substitutions[getSubstitutionMapKey(key, value)];
        if (id !== undefined) {
            const written = sanitizeSearchValue(id);
            result = result.slice(0, start + shift) + written + result.slice(start + shift + length);
            shift += written.length - length;
        }
    }
    return result;
}

/** Forgets the names that the text no longer has. */
export function getUpdatedSubstitutionsMap(text: string, substitutions: SubstitutionMap): SubstitutionMap {
    const used = parse(text).ranges.flatMap(({key, value}) => {
        const name = getSubstitutionMapKey(key, value);
        const id = substitutions[name];
        return id === undefined ? [] : [[name, id] as const];
    });
    return Object.fromEntries(used);
}

/** The names that stand for IDs in the readable text of a query, so that it can be run again as it is. */
export function buildSubstitutionsMap({flatFilters, policyID = []}: SearchQueryJSON, names: QueryNames): SubstitutionMap {
    const values = [
        ...policyID.map((value) => ({key: 'policyID', value})),
        ...flatFilters.flatMap(({key, filters}) => filters.map(({value}) => ({key, value: String(value)}))),
    ];
    return Object.fromEntries(
        values.flatMap(({key, value}) => {
            const name = getFilterDisplayValue(key, value, names);
            const isAmount = !Number.isNaN(Number(name));
            return name === value || isAmount ? [] : [[getSubstitutionMapKey(getUserFriendlyKey(key), name), value] as const];
        }),
    );
}

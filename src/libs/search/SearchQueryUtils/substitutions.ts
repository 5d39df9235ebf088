import {parse} from '@src/libs/SearchParser/autocompleteParser';
import {sanitizeSearchValue} from './values';

/** Which ID each name in a query stands for. The name of a tax rate may stand for several. */
export type SubstitutionMap = Record<string, string | string[]>;

export const getSubstitutionMapKey = (key: string, value: string) => `${key}:${value}`;

/** Puts IDs back in place of the names that stand for them. */
export function getQueryWithSubstitutions(text: string, substitutions: SubstitutionMap): string {
    let result = text;
    let shift = 0;
    for (const {key, value, start, length} of parse(text).ranges) {
        const id = substitutions[getSubstitutionMapKey(key, value)];
        if (id !== undefined) {
            const written = [id].flat().map(sanitizeSearchValue).join(',');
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

import {FRIENDLY_KEYS} from './keys';
import {QueryReader} from './QueryReader';

/** Where the value of a filter stands in a text, its quotes included. Filters go by the names that people type. */
export interface AutocompleteRange {
    key: string;
    value: string;
    start: number;
    length: number;
}

export interface AutocompleteResult {
    ranges: AutocompleteRange[];
    /** The filter that is being typed at the end of the text, with what there is of its value. */
    autocomplete?: AutocompleteRange & {otherValues: string[]};
}

/** Reads a query that somebody is typing. */
export function parse(text: string): AutocompleteResult {
    const filters = new QueryReader(text, true).readAll().filter(({kind}) => kind !== 'keyword');
    const all = filters.map(({key, values}) =>
        values.map((value) => ({
            key: FRIENDLY_KEYS.get(key) ?? key,
            value: value.text,
            start: value.start,
            length: value.end - value.start,
        })),
    );
    const last = all.at(-1);
    const typed = last?.at(-1);
    // Spaces may stand between a name and its value, but they end a value.
    const isOpen = typed && (typed.length === 0 ? text.slice(typed.start).trim() === '' : typed.start + typed.length === text.length);
    return {
        ranges: all.flat().filter(({length}) => length > 0),
        autocomplete: isOpen ? {...typed, otherValues: (last ?? []).slice(0, -1).map(({value}) => value)} : undefined,
    };
}

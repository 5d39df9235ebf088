import {filterArrayByMatch} from './matching';

/** The rows that hold what was typed, by their names. */
export function findRowsByName<Row extends {text: string; alternateText: string}>(
    rows: readonly Row[],
    searchText: string,
    localeCompare: (one: string, other: string) => number,
): Row[] {
    return filterArrayByMatch(rows, searchText.trim(), ({text, alternateText}) => [text, alternateText]).toSorted((one, other) =>
        localeCompare(one.text.toLowerCase(), other.text.toLowerCase()),
    );
}

import {tokenizedSearch} from '@src/libs/text/tokenizedSearch';

/** The rows that hold all words that were typed, by their names. The spaces in these may be ones that don't break. */
export function findRowsByName<Row extends {text: string; alternateText: string}>(
    rows: Row[],
    searchText: string,
    localeCompare: (one: string, other: string) => number,
): Row[] {
    return tokenizedSearch(rows, searchText, ({text, alternateText}) => [text, alternateText]).toSorted((one, other) =>
        localeCompare(one.text.toLowerCase(), other.text.toLowerCase()),
    );
}

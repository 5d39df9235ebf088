/** The titles of a file with several lists of tags. Each list may have its ledger codes beside it, and at the right end more about it. */

export const CODES = ' GL Code';
export const ENABLED = ' (enabled)';
export const REQUIRED = ' (required)';

/** How many columns at the left hold tags and their codes. */
export function countTagColumns(titles: readonly string[]): number {
    const tellsMore = (title: string, index: number) =>
        titles.slice(0, index).some((list) => !!list && [list + ENABLED, list + REQUIRED].includes(title));
    const end = titles.findIndex(tellsMore);
    return end < 0 ? titles.length : end;
}

export function hasCodesBesideTags(titles: readonly string[]): boolean {
    const lists = titles.slice(0, countTagColumns(titles));
    return lists.length > 1 && lists.every((title, index) => title === (index % 2 ? lists[index - 1] + CODES : title));
}

/**
 * With dependent lists a tag of the first one stands above, or beside, each way that leads on from it. Where the others go on below it, one
 * that stands there twice does so by mistake.
 */
export function hasWaysDown(rows: ReadonlyArray<readonly string[]>): boolean {
    const column = rows.filter((row) => row.some(Boolean)).map(([name = '']) => name);
    const names = column.slice(0, column.findLastIndex(Boolean) + 1);
    return names.includes('') || (names.length === column.length && new Set(names).size < names.length);
}

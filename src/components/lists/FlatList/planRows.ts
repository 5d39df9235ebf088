export interface PlannedRows<Item> {
    /** The items that the list is asked to show. */
    target: readonly Item[];
    /** The items to draw now. */
    drawn: readonly Item[];
    /** Whether what changed lies at the end of the data, so that places count from the other side. */
    isChangedAtEnd: boolean;
}

/**
 * Decides how a list goes from one set of items to the next without moving the rows in view. When items came in at both
 * ends, those at the end of the data are drawn first, and the others in a second step.
 */
export function planRows<Item>(
    previous: readonly Item[],
    next: readonly Item[],
    getKey: (item: Item, index: number) => string,
): PlannedRows<Item> {
    const lastItem = previous.at(-1);
    if (lastItem === undefined || next.length === 0) {
        return {target: next, drawn: next, isChangedAtEnd: false};
    }
    const lastKey = getKey(lastItem, previous.length - 1);
    const place = next.findLastIndex((item, index) => getKey(item, index) === lastKey);
    if (place === -1) {
        const newLastKey = next.map(getKey).at(-1);
        const wasThere = previous.some((item, index) => getKey(item, index) === newLastKey);
        return {target: next, drawn: next, isChangedAtEnd: wasThere};
    }
    const addedAtEnd = next.length - 1 - place;
    const addedAtStart = next.length - previous.length - addedAtEnd;
    return {target: next, drawn: addedAtEnd > 0 && addedAtStart > 0 ? next.slice(addedAtStart) : next, isChangedAtEnd: addedAtEnd > 0};
}

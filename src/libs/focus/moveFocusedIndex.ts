export type FocusDirection = 'up' | 'down' | 'left' | 'right';

interface ListShape {
    maxIndex: number;
    disabledIndexes: readonly number[];
    /** More than one in a grid. */
    itemsPerRow: number;
    /** At either end go on from the other. */
    isCyclic: boolean;
    /** Going up may leave the list, to the field above it. */
    allowNegativeIndexes: boolean;
}

function getFirstCandidate(direction: FocusDirection, current: number, {maxIndex, itemsPerRow, isCyclic}: ListShape): number {
    const step = direction === 'up' || direction === 'down' ? itemsPerRow : 1;
    if (direction === 'up' || direction === 'left') {
        // The list may have become shorter since
        return current > 0 ? Math.min(current - step, maxIndex) : isCyclic ? maxIndex : -1;
    }
    if (direction === 'down' && current === -1) {
        return 0;
    }
    return current < maxIndex ? current + step : isCyclic ? 0 : maxIndex;
}

/** The index that an arrow key leads to. Disabled items are passed over; when nothing else is left the focus stays. */
export function moveFocusedIndex(direction: FocusDirection, current: number, shape: ListShape): number {
    const {maxIndex, disabledIndexes, itemsPerRow, isCyclic, allowNegativeIndexes} = shape;
    const isBackward = direction === 'up' || direction === 'left';
    const isHorizontal = direction === 'left' || direction === 'right';
    const step = isHorizontal || (direction === 'down' && current < 0) ? 1 : itemsPerRow;

    let candidate = getFirstCandidate(direction, current, shape);
    if (direction === 'down' && !isCyclic && candidate > maxIndex) {
        return current;
    }
    // In a grid the steps need not come back to where they began, so their number ends the search.
    for (let tries = 0; disabledIndexes.includes(candidate); tries += 1) {
        if (tries > maxIndex) {
            return current;
        }
        candidate += isBackward ? -step : step;
        const isOutside = candidate < 0 || candidate > maxIndex;
        if (isOutside && !isCyclic) {
            return direction === 'up' && allowNegativeIndexes ? candidate : current;
        }
        if (isOutside) {
            candidate = isBackward ? maxIndex : 0;
        }
    }
    return candidate;
}

/** The index that a leap over many items leads to: the farthest that can be reached. An infinite leap goes to the end of the list. */
export function leapFocusedIndex(
    distance: number,
    current: number,
    {maxIndex, disabledIndexes}: Pick<ListShape, 'maxIndex' | 'disabledIndexes'>,
): number {
    const disabled = new Set(disabledIndexes);
    const places = Array.from({length: maxIndex + 1}, (_, index) => index).filter((index) => !disabled.has(index));
    const target = current + distance;
    return (
        (distance > 0
            ? places.findLast((place) => place <= target && place > current)
            : places.find((place) => place >= target && place < current)) ?? current
    );
}

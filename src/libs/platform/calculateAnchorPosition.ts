interface AnchorOrigin {
    vertical: 'top' | 'center' | 'bottom';
    horizontal: 'left' | 'center' | 'right';
    /** Distance between the anchor and what opens beside it. */
    shiftVertical?: number;
}

interface AnchorPosition {
    horizontal: number;
    vertical: number;
    width: number;
    height: number;
}

/** Where something opens beside an element: below its left edge for the origin top left, level with its right edge otherwise. */
export function calculateAnchorPosition(anchor: Element | null, origin?: AnchorOrigin): Promise<AnchorPosition> {
    if (!anchor) {
        return Promise.resolve({horizontal: 0, vertical: 0, width: 0, height: 0});
    }
    const {left, top, width, height} = anchor.getBoundingClientRect();
    const vertical = top + (origin?.shiftVertical ?? 0);
    const isBelow = origin?.vertical === 'top' && origin.horizontal === 'left';
    return Promise.resolve({
        horizontal: isBelow ? left : left + width,
        vertical: isBelow ? vertical + height : vertical,
        width,
        height,
    });
}

import {variables} from '@src/styles';

/** Sizes and places stay on the grid of four pixels. */
function roundAwayFromZero(shift: number) {
    return Math.sign(shift) * Math.ceil(Math.abs(shift) / 4) * 4;
}

/** By how much a box must move sideways to stay inside the window, a gutter away from its edges. */
export function computeHorizontalShift(left: number, width: number, windowWidth: number) {
    const gutter = variables.gutterWidth;
    if (left < gutter) {
        return roundAwayFromZero(gutter - left);
    }
    const lastRight = windowWidth - gutter;
    return left + width > lastRight ? roundAwayFromZero(lastRight - (left + width)) : 0;
}

/** By how much a box must move up or down to stay inside the window; it may jump to the other side of its anchor if it fits there. */
export function computeVerticalShift(top: number, height: number, windowHeight: number, anchorHeight: number, shouldSwitchSides = false) {
    if (top < 0) {
        const fitsBelow = top + 2 * height + anchorHeight <= windowHeight;
        return roundAwayFromZero(shouldSwitchSides && fitsBelow ? height + anchorHeight : -top);
    }
    if (top + height > windowHeight) {
        const fitsAbove = top - height - anchorHeight >= 0;
        return roundAwayFromZero(shouldSwitchSides && fitsAbove ? -(height + anchorHeight) : windowHeight - (top + height));
    }
    return 0;
}

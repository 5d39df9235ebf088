/*
 * Pins down the rounding to four pixels and the choice between sliding and jumping, with worked
 * sizes.
 */
import {expect, it} from 'vitest';
import {variables} from '@src/styles';
import {computeHorizontalShift, computeVerticalShift} from './shifts';

const gutter = variables.gutterWidth;

it.each([
    ['fits', gutter, 200, 0],
    ['begins 10 too far left', gutter - 10, 200, 12],
    ['ends 5 too far right', 1000 - gutter - 195, 200, -8],
])('moves a box that %s sideways', (_, left, width, shift) => {
    expect(computeHorizontalShift(left, width, 1000)).toBe(shift);
});

// In a window of 800 with an anchor of 40, 700 + 130 ends 30 too low: the box slides by -32, or
// jumps by 130 + 40 = 170, rounded to -172.
it.each([
    ['slides up to the foot', 700, 130, false, -32],
    ['jumps over its anchor', 700, 130, true, -172],
    ['slides where it fits on neither side', 700, 680, true, -580],
    ['slides down to the top', -5, 130, false, 8],
    ['jumps below its anchor', -5, 130, true, 172],
    ['stays', 100, 130, true, 0],
])('a box that does not fit %s', (_, top, height, shouldSwitch, shift) => {
    expect(computeVerticalShift(top, height, 800, 40, shouldSwitch)).toBe(shift);
});

/*
 * Checks single arrow steps of moveFocusedIndex through lists and grids, with each case changing a
 * few properties of one common list.
 */
import {expect, it} from 'vitest';
import {moveFocusedIndex} from './moveFocusedIndex';

const list = {maxIndex: 4, disabledIndexes: [], itemsPerRow: 1, isCyclic: true, allowNegativeIndexes: false};

// The grid that never comes round goes from 3 to 1, then 4, 2, 0 and 4 again, all disabled, until
// the count of tries ends it. Leaving upwards gives -1 from the first step, before
// allowNegativeIndexes is looked at.
it.each([
    ['down at the end starts over', 'down', 4, {}, 0],
    ['up at the start goes to the end', 'up', 0, {}, 4],
    ['up from beyond a list that has become shorter goes to its end', 'up', 9, {}, 4],
    ['without a cycle, down stays at the end', 'down', 4, {isCyclic: false}, 4],
    ['without a cycle, up leaves the list', 'up', 0, {isCyclic: false}, -1],
    ['disabled items are passed over', 'down', 1, {disabledIndexes: [2, 3]}, 4],
    ['passing over wraps too', 'up', 1, {disabledIndexes: [0, 4]}, 3],
    ['only disabled items keep the focus', 'down', 2, {disabledIndexes: [0, 1, 2, 3, 4]}, 2],
    ['a grid whose steps never come round ends as well', 'up', 3, {itemsPerRow: 2, disabledIndexes: [0, 1, 2, 4]}, 3],
    ['a row down in a grid', 'down', 1, {itemsPerRow: 3}, 4],
    ['no row below', 'down', 3, {itemsPerRow: 3, isCyclic: false}, 3],
    ['sideways in a grid', 'right', 1, {itemsPerRow: 3}, 2],
] as const)('%s', (_, direction, from, changes, expected) => {
    expect(moveFocusedIndex(direction, from, {...list, ...changes})).toBe(expected);
});

/*
 * Checks how sections become one column of rows: places, unique keys, which rows the arrow keys
 * and select-all pass over, and the two summary flags.
 */
import {expect, test} from 'vitest';
import {flattenSections} from './flattenSections';
import type {ListItem} from './types';

test('rows are counted through all sections, and disabled ones keep their place', () => {
    const {rows, items, disabledArrowKeyOptionsIndexes, disabledOptionsIndexes, selectedOptions} = flattenSections<ListItem>([
        {
            title: 'Recents',
            data: [
                {keyForList: 'a', isSelected: true},
                {keyForList: 'b', isDisabled: true},
            ],
        },
        {title: 'Nothing here'},
        {
            data: [
                {keyForList: 'a', isSelected: true, isDisabled: true},
                {keyForList: 'c', isDisabledCheckbox: true},
            ],
        },
        {isDisabled: true, data: [{keyForList: 'd', isSelected: true}]},
    ]);
    expect(rows.filter(({kind}) => kind === 'header')).toMatchObject([{title: 'Recents'}]);
    // The section without data adds neither rows nor a heading, so the third section still starts
    // at 2, the number of items before it.
    expect(items.map(({place, index, sectionIndex}) => [place, index, sectionIndex])).toEqual([
        [0, 0, 0],
        [1, 1, 0],
        [2, 0, 2],
        [3, 1, 2],
        [4, 0, 4],
    ]);
    // The second "a" must get another key, here "a 2 0" from its section and index.
    expect(new Set(rows.map(({key}) => key)).size).toBe(rows.length);
    // Place 2 is disabled but selected, so both the arrow keys and select-all still count it.
    // Place 3 loses only its checkbox.
    expect([disabledArrowKeyOptionsIndexes, disabledOptionsIndexes]).toEqual([
        [1, 4],
        [1, 3, 4],
    ]);
    // "d" is kept although its whole section is disabled.
    expect(selectedOptions.map(({keyForList}) => keyForList)).toEqual(['a', 'd']);
});

test('all are selected only when no row that can be selected is left out', () => {
    const flags = (...data: Array<{isSelected?: boolean; isDisabledCheckbox?: boolean}>) => {
        const {allSelected, someSelected} = flattenSections([{data: data.map((item, index) => ({...item, keyForList: `${index}`}))}]);
        return [allSelected, someSelected];
    };
    expect(flags({isSelected: true}, {isDisabledCheckbox: true})).toEqual([true, false]);
    // The selected row is not selectable, so 0 of 1 selectable rows are chosen.
    expect(flags({isSelected: true, isDisabledCheckbox: true}, {})).toEqual([false, true]);
    expect(flags()).toEqual([false, false]);
});

/*
 * Checks how pages are merged and how the chain around an anchor is cut out, against nine items
 * held newest first. The items are their own IDs, so `same` serves as getItemID; '-1' marks the
 * start of the list and '-2' its end.
 */
import {expect, test} from 'vitest';
import {addPage, getContinuousChain, mergeAndSortContinuousPages} from './pages';

const items = ['9', '8', '7', '6', '5', '4', '3', '2', '1'];
const same = (id: string) => id;

// In the first row the pages lie at indexes 3–5 and 0–3. The one with the start marker sorts
// first, and the other is joined at the shared '6', which is kept once.
test.each<[string, string[][], string[][]]>([
    [
        'pages that share an item join',
        [
            ['6', '5', '4'],
            ['-1', '9', '8', '7', '6'],
        ],
        [['-1', '9', '8', '7', '6', '5', '4']],
    ],
    [
        'pages that only touch stay apart',
        [
            ['9', '8'],
            ['7', '6'],
        ],
        [
            ['9', '8'],
            ['7', '6'],
        ],
    ],
    [
        'a page inside another goes',
        [
            ['9', '8', '7', '6'],
            ['8', '7'],
        ],
        [['9', '8', '7', '6']],
    ],
    [
        'the end joins too',
        [
            ['5', '4', '3'],
            ['3', '2', '1', '-2'],
        ],
        [['5', '4', '3', '2', '1', '-2']],
    ],
    [
        'a page whose items are gone goes',
        [
            ['x', 'y'],
            ['4', '3'],
        ],
        [['4', '3']],
    ],
    ['items that appeared inside a page belong to it', [['9', '6']], [['9', '8', '7', '6']]],
])('%s', (_name, pages, expected) => {
    expect(mergeAndSortContinuousPages(items, pages, same)).toEqual(expected);
});

// "Previous" means newer and "next" older. Anchor '2' has index 7 and so falls into the page at
// 6–8.
test.each<[string, string[][], string | undefined, {data: string[]; hasNextPage: boolean; hasPreviousPage: boolean}]>([
    ['everything without pages', [], undefined, {data: items, hasNextPage: false, hasPreviousPage: false}],
    [
        'the first page without an anchor',
        [
            ['-1', '9', '8'],
            ['3', '2'],
        ],
        undefined,
        {data: ['9', '8'], hasNextPage: true, hasPreviousPage: false},
    ],
    [
        'the page around the anchor',
        [
            ['-1', '9', '8'],
            ['3', '2', '1', '-2'],
        ],
        '2',
        {data: ['3', '2', '1'], hasNextPage: false, hasPreviousPage: true},
    ],
    ['an anchor outside every page alone', [['-1', '9', '8']], '5', {data: ['5'], hasNextPage: false, hasPreviousPage: false}],
    ['nothing for an unknown anchor', [['-1', '9', '8']], 'x', {data: [], hasNextPage: false, hasPreviousPage: false}],
])('the chain is %s', (_name, pages, anchor, expected) => {
    expect(getContinuousChain(items, pages, same, anchor)).toEqual(expected);
});

// The new page begins with '-1', so addPage takes that marker from the old one. If the old page
// kept it, it would reach from index 0 to 5 and claim '7' and '6', which neither page listed.
test('after a long absence the newest page stands apart from what was the newest before', () => {
    expect(addPage(items, [['-1', '5', '4']], ['-1', '9', '8'], same)).toEqual([
        ['-1', '9', '8'],
        ['5', '4'],
    ]);
});

/*
 * Checks how addresses and commands are put onto the API root in use. The expectations call
 * getApiRoot themselves, so no root is fixed here.
 */
import {expect, test} from 'vitest';
import CONFIG from '@src/constants/CONFIG';
import {getApiRoot, getCommandURL, rewriteUrlOntoApiRoot} from './apiRoot';

test.each<[unknown, unknown]>([
    ['//files/1.png', `${getApiRoot()}files/1.png`],
    [`${CONFIG.TALLIVO.TALLIVO_URL}files/1.png`, `${getApiRoot()}files/1.png`],
    ['blob:1', 'blob:1'],
    [7, 7],
])('the address %s moves to %s', (url, expected) => {
    expect(rewriteUrlOntoApiRoot(url)).toBe(expected);
});

test('a command that has a query keeps it', () => {
    // A question mark inside the command prevents a second one.
    expect(getCommandURL({command: 'Search?hash=1'})).toBe(`${getApiRoot()}api/Search?hash=1`);
    expect(getCommandURL({command: 'Search'})).toBe(`${getApiRoot()}api/Search?`);
});

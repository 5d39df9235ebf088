import {beforeAll, expect, test} from 'vitest';
import {IntlStore} from '@src/languages/IntlStore';
import {readSpreadsheet} from '@src/libs/files/readSpreadsheet';
import {findDuplicate, generateColumnNames, getMappingError, parseSheetAmount} from './SpreadsheetUtils';
import type {ColumnRole} from './SpreadsheetUtils';

beforeAll(() => IntlStore.load('en'));

test.each([
    ['UTF-8', Buffer.from('Café,007')],
    ['UTF-8 with a mark', Buffer.from('\uFEFFCafé;007\r\n;\r\n')],
    ['UTF-16', Buffer.from('\uFEFFCafé\t007', 'utf16le')],
    ['the Western code page', Buffer.from('Café,007', 'latin1')],
])('a file in %s keeps its accents and zeros', async (_encoding, bytes) => {
    expect(await readSpreadsheet(new File([bytes], 'list.csv'))).toEqual({rows: [['Café', '007']]});
});

test('the guards that an exported file has before formulas fall away', async () => {
    const file = new File(["'+12025550144,'-10% off,'s-Hertogenbosch"], 'list.csv');
    expect(await readSpreadsheet(file)).toEqual({rows: [['+12025550144', '-10% off', "'s-Hertogenbosch"]]});
});

test.each([
    ['list.csv', '', 'sizeNotMet'],
    ['list.csv', ' \n,,\n', 'invalidFileMessage'],
    ['list.csv', 'GIF89a\0\0\0', 'invalidFileMessage'],
    ['list.xlsx', 'just words', 'invalidFileMessage'],
    ['list.xlsx', 'PK\u0003\u0004 cut short', 'invalidFileMessage'],
    ['list.pdf', 'a,b', 'notAllowedExtension'],
])('%s with %j is refused', async (name, content, error) => {
    expect(await readSpreadsheet(new File([content], name))).toEqual({error: expect.stringContaining(error) as string});
});

test('columns are named as spreadsheets name them, and the first role that repeats is the doubled one', () => {
    const names = generateColumnNames(703);
    expect([0, 25, 26, 52, 701, 702].map((index) => names[index])).toEqual(['A', 'Z', 'AA', 'BA', 'ZZ', 'AAA']);
    expect([findDuplicate(['ignore', 'ignore']), findDuplicate(['email', 'role', 'role', 'email'])]).toEqual([null, 'role']);
});

const ROLES: ColumnRole[] = [
    {value: 'name', text: 'Name', isRequired: true},
    {value: 'amount', text: 'Amount', isValid: (cell) => parseSheetAmount(cell) !== undefined},
];

test.each([
    [
        ['name', 'name'],
        [
            ['', 'a'],
            ['', '1'],
        ],
        'to multiple columns',
    ],
    [
        ['name', 'ignore'],
        [
            ['Name', ''],
            ['', '1'],
        ],
        'empty values',
    ],
    [
        ['name', 'amount'],
        [
            ['', 'a'],
            ['', 'much'],
        ],
        'can\'t hold "much"',
    ],
    [['name'], [['Name']], 'either empty'],
])('the roles %j for %j are refused', (roles, data, sentence) => {
    expect(getMappingError({data, columns: Object.fromEntries(roles.entries())}, ROLES)).toContain(sentence);
});

test.each([
    ['12', 1200],
    ['12.500', 1250000],
    ['12.500', 1250, 'KWD'],
    ['1,234.500', 123450, 'KWD'],
    ['0.5', 50, 'KWD'],
    ['-12.5', -1250],
    ['$1,200.50', 120050],
    ['1.200,50 €', 120050],
    ['1 200', 120000],
    ['0.125', undefined],
    ['12 apples', undefined],
    ['-', undefined],
])('the amount %s is %s hundredths', (cell, amount, currency?: string) => {
    expect(parseSheetAmount(cell, currency)).toBe(amount);
});

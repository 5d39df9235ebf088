/*
 * Checks the way from spreadsheet columns to import records: naming columns, refusing a mapping,
 * and reading amounts, flags and roles from cells. The tables pair inputs with one expected
 * outcome, so a new spelling or format needs just another row. The last test covers which of two
 * stored versions of a column is used.
 */
import {beforeAll, expect, test} from 'vitest';
import {readFlag} from '@commonkit/readFlag';
import {IntlStore} from '@src/languages/IntlStore';
import {findDuplicate, generateColumnNames, getMappingError, getSheetRows, parseSheetAmount, readRole} from './SpreadsheetUtils';
import type {ColumnRole} from './SpreadsheetUtils';

// The refusals below are recognised by parts of English sentences, so these texts must be loaded
// before getMappingError runs.
beforeAll(() => IntlStore.load('en'));

test('columns are named as spreadsheets name them, and the first role that repeats is the doubled one', () => {
    // One letter names 26 columns and two letters 26 × 26 = 676, which fills the indexes up to
    // 701; 703 names are needed to reach 'AAA' at 702.
    const names = generateColumnNames(703);
    expect([0, 25, 26, 52, 701, 702].map((index) => names[index])).toEqual(['A', 'Z', 'AA', 'BA', 'ZZ', 'AAA']);
    // 'role' repeats at index 2 and 'email' not until index 3, so 'role' is returned although
    // 'email' appears first.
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
    // A role's place in its list is the index of its column, and each inner list of the data is a
    // column, not a row. Its first cell is dropped as a header, so [['Name']] leaves no rows.
    expect(getMappingError({data, columns: Object.fromEntries(roles.entries())}, ROLES)).toContain(sentence);
});

// Without a currency '12.500' is 12500, or 1250000 hundredths; KWD has three decimals, which makes
// it 12.5, or 1250. '0.125' can't be thousands, as their first group may not begin with 0.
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
    ['28.00 EUR', 2800, 'EUR'],
    ['EUR 28', 2800, 'EUR'],
    ['28.00 EUR', undefined, 'USD'],
    ['($5.00)', -500],
    ['(5,00 kr.)', -500, 'DKK'],
    ['\\6,000', 600000, 'JPY'],
    ['1,200円', 120000, 'JPY'],
    ['R$\u00A01.166,75', 116675, 'BRL'],
    ['1\u202F234,56 zł', 123456, 'PLN'],
    ['1 234,56 kr', 123456, 'SEK'],
    ['US$ 12.50', 1250, 'USD'],
    ['US$ 12.50', undefined, 'CAD'],
    ['1’234.50', 123450, 'CHF'],
    ['1.200,– Euro', 120000, 'EUR'],
    ['5.00-', undefined],
    ['0.125', undefined],
    ['12 apples', undefined],
    ['-', undefined],
])('the amount %s is %s hundredths', (cell, amount, currency?: string) => {
    // For CAD, 'US$ 12.50' loses its sign but keeps the letters 'US', and so is no amount.
    expect(parseSheetAmount(cell, currency)).toBe(amount);
});

test.each([
    ['WAHR vrai Sì TAK はい 是 1', true],
    ['FALSCH Faux onwaar FAŁSZ Não いいえ 否 off', false],
    ['maybe', undefined],
])('each of "%s" means %s', (words, flag) => {
    expect(words.split(' ').map(readFlag)).toEqual(words.split(' ').map(() => flag));
});

test.each([
    ['admin', 'Admin ADMINISTRADOR Administração 管理者 管理员'],
    ['auditor', 'Auditor Prüfer Auditeur Audytor 監査人 审计员'],
    ['user', 'user Member Mitglied Miembro Membre Membro Lid Członek メンバー 成员'],
    [undefined, 'Chef'],
])('to be %s is written %s', (role, words) => {
    // The words are split at spaces, so a role name of several words, such as 'revisore dei
    // conti', doesn't fit in this table.
    expect(words.split(' ').map(readRole)).toEqual(words.split(' ').map(() => role));
});

test('a column that holds amounts is taken as its numbers are, and not as they show', () => {
    // Column 0 has no role, but its length sets the number of rows. Column 1 is read from the
    // amounts as 'amount' and from the data as 'glCode'.
    const sheet = {data: [['a'], ['29']], amounts: {1: ['28.50']}, containsHeader: false};
    expect([{1: 'amount'}, {1: 'glCode'}].map((columns) => getSheetRows({...sheet, columns}))).toEqual([
        [{amount: '28.50'}],
        [{glCode: '29'}],
    ]);
});

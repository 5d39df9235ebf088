/*
 * Checks the rows that getValueRows builds from cut-down expenses, reports and workspaces, mostly
 * where one of these has gone or changed. The tests spread one shared distance expense and
 * override what they need; several clear its comment, which takes the custom unit away and leaves
 * a plain expense. getTransactionDetails prepares the details, and translate hands back its key,
 * so labels and fixed texts are compared as keys. The sources are partial and cast to the
 * parameter type, so a source that getValueRows newly reads arrives here as undefined without a
 * type error.
 */
import {expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getTransactionDetails} from '@src/libs/expenses/TransactionUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {getValueRows} from './getValueRows';

/**
 * Money spent is stored as negative cents; likewise a tax of -200 comes out as $2.00 further down.
 * Report and tax are left out, so that a test adds just the ones it is about.
 */
const transaction = {
    transactionID: '1',
    amount: -1274,
    currency: 'USD',
    created: '2026-01-05',
    comment: {type: 'customUnit', customUnit: {name: 'Distance', customUnitRateID: 'old', quantity: 18.2, distanceUnit: 'mi'}},
} as Transaction;

test.each([
    ['the chosen one', '8', 'Spring fair'],
    ['none', '0', 'violations.none'],
])('the report of a merged expense is %s, not the one it is on', async (_case, reportID, name) => {
    // The report row looks a report up by its ID when the expense names another one than
    // moneyReport, so report 8 has to be in the store before getValueRows runs.
    Lodex.init({keys: LODEXKEYS});
    await Lodex.set(`${LODEXKEYS.DARUZUZION.REPORT}8`, {reportID: '8', type: 'expense', reportName: 'Spring fair'});
    const merged = {...transaction, reportID, comment: undefined};
    const moneyReport = {reportID: '7', type: 'expense', reportName: 'Autumn fair'};
    const sources = {transaction: merged, details: getTransactionDetails(merged), moneyReport, translate: (key: string) => key};
    // The report row is built last, hence at(-1). With reportID 8 the name comes from the store
    // although moneyReport is 7; with 0 no report is found and the key for none shows.
    expect(getValueRows(sources as unknown as Parameters<typeof getValueRows>[0]).at(-1)?.value).toBe(name);
});

function readRate(merchant: string, rates?: object) {
    // Without rates there is no policy at all, while an empty object is truthy and gives a
    // workspace whose distance unit has no rates left.
    const policy = rates && ({id: '2', customUnits: {3: {customUnitID: '3', name: 'Distance', rates}}} as unknown as Policy);
    const drive = {...transaction, merchant};
    const details = getTransactionDetails(drive, undefined, policy)!;
    const rows = getValueRows({transaction: drive, details, policy, canCategorize: false, translate: (key) => key} as Parameters<
        typeof getValueRows
    >[0]);
    return rows.find(({label}) => label === 'common.rate')?.value;
}
/**
 * The rate is in cents, so the workspace's price reads $0.72 and can be told from the $0.70 in the
 * merchant.
 */
const NEW_PRICE = {old: {customUnitRateID: 'old', rate: 72}};

test.each([
    ['has gone with its workspace', undefined],
    ['the workspace has deleted', {}],
    ['has another price now', NEW_PRICE],
])('a drive still names the rate that %s', (_case, rates) => {
    expect(readRate('18.20 mi @ $0.70 / mi', rates)).toBe('$0.70 / mi');
    // The rate is cut out of the merchant as text, so kilometres, a no-break space and a thousands
    // separator survive although the custom unit counts miles.
    expect(readRate('18.20 km @ kr\u00A01,025.00 / km', rates)).toBe('kr\u00A01,025.00 / km');
});

test('a merchant that names no rate leaves it to the workspace', () => {
    // What follows the separator here has no digit and no unit after a slash, so it is not taken
    // for a rate.
    expect(readRate('Ada @ Norrland', NEW_PRICE)).toBe('$0.72 / mi');
});

test.each([
    ['North:Paper', ['North, Paper']],
    ['', []],
])('whoever has left a workspace still sees the tag "%s" of their expense there', (tag, shown) => {
    const filed = {...transaction, tag, comment: undefined};
    const moneyReport = {reportID: '7', type: 'expense'};
    const sources = {transaction: filed, details: getTransactionDetails(filed), moneyReport, translate: (key: string) => key};
    // With no policy and no tag lists on an expense report, one unnamed list stands in and shows
    // the whole tag. An empty tag hides that row too.
    const rows = getValueRows(sources as unknown as Parameters<typeof getValueRows>[0]);
    expect(rows.filter(({field}) => field === 'tag').map(({value}) => value)).toEqual(shown);
});

test.each([
    ['names the default rate of 0%', 0, 0, 'Standard (0%) • common.default'],
    ['names the default rate that its tax was typed for', 20, -200, 'Standard (20%) • common.default'],
    ['names no rate beside a tax of nothing', 20, 0, undefined],
])('what was paid before there were tax rates %s', (_case, percent, taxAmount, shown) => {
    const taxRates = {defaultExternalID: 'usual', taxes: {usual: {name: 'Standard', value: `${percent}%`}}};
    const policy = {outputCurrency: 'USD', tax: {trackingEnabled: true}, taxRates};
    const paid = {...transaction, taxAmount, comment: undefined};
    const sources = {transaction: paid, details: getTransactionDetails(paid), policy, translate: (key: string) => key};
    // The expense has neither taxCode nor taxRate, so the name must come from the default rate. In
    // the last case the row is still built, as tracking is on, but its value is undefined.
    const rows = getValueRows(sources as unknown as Parameters<typeof getValueRows>[0]);
    expect(rows.find(({marks}) => marks?.includes('taxCode'))?.value).toBe(shown);
});

test('an expense that outlives its workspace, or its rules, names its tax rate, and who was present beside its submitter', () => {
    const readRows = (accountIDs: number[], policy?: Partial<Policy>) => {
        const attendees = accountIDs.map((accountID) => ({accountID, email: `${accountID}@pine.example`, displayName: `No. ${accountID}`}));
        const outlived = {...transaction, taxRate: 'Exempt (0%)', comment: {attendees}} as Transaction;
        const moneyReport = {type: 'expense', ownerAccountID: 1};
        const details = getTransactionDetails(outlived);
        const sources = {transaction: outlived, details, moneyReport, policy, translate: (key: string) => key};
        return getValueRows(sources as unknown as Parameters<typeof getValueRows>[0]).map(({value}) => value);
    };
    expect(readRows([1, 2])).toEqual(expect.arrayContaining(['Exempt (0%)', '$0.00', 'No. 1, No. 2']));
    // Account 1 owns the report, so its presence alone makes no row. toContain compares whole
    // entries, so a joined "No. 1, No. 2" would not count as "No. 1".
    expect(readRows([1])).not.toContain('No. 1');
    const withoutRules = {isAttendeeTrackingEnabled: true, areRulesEnabled: false};
    expect(readRows([1, 2], withoutRules)).toContain('No. 1, No. 2');
    expect(readRows([1], withoutRules)).not.toContain('No. 1');
});

test('an expense still names the tax rate that its workspace has deleted', () => {
    const taxRates = {defaultExternalID: 'usual', taxes: {usual: {name: 'Standard', value: '20%'}}};
    const policy = {outputCurrency: 'USD', tax: {trackingEnabled: true}, taxRates};
    const approved = {...transaction, taxCode: 'gone', taxRate: 'Reduced (12%)', comment: undefined};
    const sources = {transaction: approved, details: getTransactionDetails(approved), policy, translate: (key: string) => key};
    const rows = getValueRows(sources as unknown as Parameters<typeof getValueRows>[0]);
    // The code "gone" is not among the workspace's taxes, so the name has to come from the taxRate
    // kept on the expense.
    expect(rows.find(({marks}) => marks?.includes('taxCode'))?.value).toBe('Reduced (12%)');
});

test.each([
    ['who gets an invoice sees', 'invoice', '$2.00'],
    ['whoever has left a workspace still sees', 'expense', '$2.00'],
    ['nobody is asked between friends for', 'iou', undefined],
])('%s the tax that an amount includes', (_case, type, shown) => {
    const billed = {...transaction, taxCode: 'usual', taxAmount: -200, comment: undefined};
    const sources = {transaction: billed, details: getTransactionDetails(billed), moneyReport: {type}, translate: (key: string) => key};
    const rows = getValueRows(sources as unknown as Parameters<typeof getValueRows>[0]);
    // No taxRate is set, so the row for the rate is left out and the amount stands alone. A report
    // of type iou gets neither.
    expect(rows.filter(({field}) => field.startsWith('tax')).map(({value}) => value)).toEqual(shown ? [shown] : []);
});

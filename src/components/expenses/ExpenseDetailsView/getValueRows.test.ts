import {expect, test} from 'vitest';
import {getTransactionDetails} from '@src/libs/expenses/TransactionUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {getValueRows} from './getValueRows';

const transaction = {
    transactionID: '1',
    amount: -1274,
    currency: 'USD',
    created: '2026-01-05',
    merchant: '18.20 mi @ $0.70 / mi',
    comment: {type: 'customUnit', customUnit: {name: 'Distance', customUnitRateID: 'old', quantity: 18.2, distanceUnit: 'mi'}},
} as Transaction;

test.each([
    ['has gone with its workspace', undefined],
    ['the workspace has deleted', {}],
    ['has another price now', {old: {customUnitRateID: 'old', rate: 72}}],
])('a drive still names the rate that %s', (_case, rates) => {
    const policy = rates && ({id: '2', customUnits: {3: {customUnitID: '3', name: 'Distance', rates}}} as unknown as Policy);
    const details = getTransactionDetails(transaction, undefined, policy);
    const rows = getValueRows({transaction, details: details!, policy, canCategorize: false, translate: (key) => key} as Parameters<
        typeof getValueRows
    >[0]);
    expect(rows.find(({label}) => label === 'common.rate')?.value).toBe('$0.70 / mi');
});

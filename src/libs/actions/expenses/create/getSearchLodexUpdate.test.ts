/*
 * Checks which search results a new expense is written into ahead of the service's answer, and
 * which of its records go along. The tables parse a text into a query, hand it to
 * getSearchLodexUpdate with a draft expense, and compare the snapshot updates that come back. The
 * store is begun once and lives through all tests, so a snapshot that one test leaves with data
 * can count as a search at hand in the next.
 */
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {buildSearchQueryJSON} from '@src/libs/search/SearchQueryUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {getSearchLodexUpdate, showOnNewReport} from './getSearchLodexUpdate';

/**
 * The text has to be recognised as the suggested search. Its two rows differ only in
 * `reimbursable`, which the default case of isFoundBy does not look at.
 */
const UNAPPROVED_CASH = 'type:expense status:drafts,outstanding group-by:from expense-type:cash,distance,per-diem reimbursable:yes';
const transaction = {transactionID: '7', reportID: '8', amount: -500, currency: 'USD', created: '2026-01-02', merchant: 'Shop'};
const expense = {
    participant: {accountID: 2},
    transaction,
    iouReport: {reportID: '8', policyID: 'A', type: 'expense', ownerAccountID: 1, stateNum: 0, statusNum: 0},
} as const;
const submitted = {...expense.iouReport, stateNum: 1, statusNum: 1} as const;
/**
 * Replaces the whole report of the expense, and fails at isExpenseReport although it is submitted
 * like the one above.
 */
const debt = {iouReport: {reportID: '8', type: 'iou', stateNum: 1, statusNum: 1}} as const;

beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    // Makes the user the owner of report 8, as the submit search asks; without a user ID no update
    // is made at all.
    await Lodex.set(LODEXKEYS.SESSION, {accountID: 1});
});

// The second column replaces whole fields of the expense. No snapshot has data yet, so a search
// with a filter such as `merchant:Shop` finds nothing to go by and is left alone.
test.each([
    ['type:expense', {}, true],
    ['type:expense-report', {}, true],
    ['type:expense status:paid', {}, false],
    ['type:expense workspace:A,B', {}, true],
    ['type:expense workspace:B', {}, false],
    ['type:expense merchant:Shop', {}, false],
    ['type:chat', {}, false],
    ['type:invoice', {}, false],
    ['type:invoice', {isInvoice: true}, true],
    ['type:expense-report action:submit', {}, true],
    ['type:expense-report action:submit', {iouReport: {...expense.iouReport, ownerAccountID: 2}}, false],
    ['type:expense-report action:submit', {transaction: {...transaction, comment: {hold: '1'}}}, false],
    ['type:expense-report action:approve', {}, false],
    ['type:expense-report action:approve', {iouReport: {...submitted, managerID: 1}}, true],
    ['type:expense-report action:approve', {iouReport: {...submitted, managerID: 2}}, false],
    ['type:expense-report action:approve', debt, false],
    [UNAPPROVED_CASH, {}, true],
    [UNAPPROVED_CASH, {transaction: {...transaction, reimbursable: false}}, false],
])('the search "%s" and a draft expense with %o: %s', (text, more, isShown) => {
    const query = buildSearchQueryJSON(text);
    // In the row, 1 is the user of the session and 2 the participant; the amount keeps its stored
    // sign.
    const update = {
        key: `snapshot_${query?.hash}`,
        value: {data: {transactions_7: {amount: -500, accountID: 1, managerID: 2}, report_8: {reportID: '8'}}},
    };
    expect(getSearchLodexUpdate({...expense, ...more}, query && [query])?.optimisticData ?? []).toMatchObject(isShown ? [update] : []);
});

// Here the snapshot holds one record beforehand. Part 9 gets in through its original 7, and
// expense 7 through part 6, as both were split from 5. Workspace B still shuts out an expense that
// is already listed.
test.each([
    ['type:expense merchant:Shop', 'transactions_7', {}, true],
    ['type:expense merchant:Shop', 'transactions_7', {transactionID: '9', comment: {originalTransactionID: '7'}}, true],
    ['type:expense merchant:Shop', 'transactions_6', {comment: {originalTransactionID: '5'}}, true],
    ['type:expense merchant:Shop', 'report_8', {}, false],
    ['type:expense merchant:Shop workspace:B', 'transactions_7', {}, false],
    ['type:expense-report title:Fair', 'transactions_7', {}, false],
    ['type:expense-report title:Fair', 'report_8', {}, true],
    ['type:expense-report action:submit', 'report_8', {comment: {hold: '1'}}, true],
])('the results of "%s" hold %s, and an expense with %o comes onto report 8: %s', async (text, found, more, isShown) => {
    const query = buildSearchQueryJSON(text);
    const key = `snapshot_${query?.hash ?? 0}` as const;
    const part = {...transaction, transactionID: '6', reportID: '0', comment: {originalTransactionID: '5', source: 'split'}};
    // An empty record will do, since isAmongResults looks only for the key.
    await Lodex.multiSet({transactions_6: part, [key]: {data: {[found]: {}}}});
    const update = getSearchLodexUpdate({...expense, transaction: {...transaction, ...more}}, query && [query]);
    // Cleared before the check, so that even a failing row leaves no results at hand for the tests
    // below.
    await Lodex.set(key, null);
    expect(update?.optimisticData.map((change) => change.key) ?? []).toEqual(isShown ? [key] : []);
});

test('with no search on screen, a new expense joins the results at hand, and begins none', async () => {
    const key = `snapshot_${buildSearchQueryJSON('type:expense')?.hash}` as const;
    // Empty data is enough to count as results at hand; a search without data is passed over.
    await Lodex.merge(key, {data: {}});
    expect(getSearchLodexUpdate(expense)?.optimisticData).toMatchObject([{key, value: {data: {transactions_7: {amount: -500}}}}]);
});

test('the workspace of a new expense joins only the results that lack it, since it may have thousands of members', async () => {
    const queries = ['type:expense', 'type:expense-report'].flatMap((text) => buildSearchQueryJSON(text) ?? []);
    const policy = {id: 'A', name: 'Harbor'} as Policy;
    await Lodex.merge(`snapshot_${queries[0]?.hash ?? 0}`, {data: {policy_A: policy}});
    const updates = getSearchLodexUpdate({...expense, policy}, queries)?.optimisticData ?? [];
    expect(updates.map(({value}) => JSON.stringify(value).includes('Harbor'))).toEqual([false, true]);

    // showOnNewReport reads the report and the workspace from the store, and both searches are now
    // at hand.
    await Lodex.multiSet({policy_A: policy, report_8: expense.iouReport, [`snapshot_${queries[1]?.hash ?? 0}`]: {data: {}}});
    const moved = ['10', '11', '12'].map((transactionID) => ({after: {...transaction, transactionID}}));
    // Three expenses in two searches give six merchants. The workspace comes once: with the first
    // expense, for the one search that lacks it.
    expect(JSON.stringify(showOnNewReport(moved).optimisticData).match(/Harbor|"merchant"/g)).toHaveLength(1 + 2 * moved.length);
});

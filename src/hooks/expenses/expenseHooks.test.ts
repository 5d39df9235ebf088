/*
 * Runs the expense and report hooks against a Lodex store that is seeded once, and checks what
 * they return as its records change. The store is not reset between tests, so the dismissal
 * written by the first test is still there for the later ones, and the last test adds its own
 * reports on top. Results are awaited with waitFor, since a write reaches a rendered hook
 * asynchronously.
 */
import {renderHook, waitFor} from '@testing-library/react';
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useAncestors} from '@src/hooks/reports/useAncestors';
import {useInvoiceChatByReceiver} from '@src/hooks/reports/useInvoiceChatByReceiver';
import {useDraftReport} from './useDraftReport';
import {useDuplicateTransactionsAndViolations} from './useDuplicateTransactionsAndViolations';
import {useTransactionViolations} from './useTransactionViolations';

/**
 * Each call makes a violation with a single rule as a string; the hook under test is expected to
 * gather such rules into one array.
 */
const prohibited = (rule: string) => ({name: 'prohibitedExpense', type: 'violation', data: {prohibitedExpenseRule: rule}});
/**
 * Both rooms get the same receiver and policy, so nothing but the archive mark on report 5 tells
 * them apart.
 */
const invoiceRoom = (reportID: string) => ({
    reportID,
    chatType: 'invoice',
    policyID: 'A',
    invoiceReceiver: {type: 'individual', accountID: 2},
});
/**
 * The parent action is '9' throughout, which is why the seed holds an action 9 under both report 6
 * and report 7.
 */
const thread = (reportID: string, parentReportID: string) => ({reportID, parentReportID, parentReportActionID: '9'});

beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await Lodex.multiSet({
        session: {accountID: 1, email: 'a@b.co'},
        transactions_1: {transactionID: '1'},
        transactions_2: {transactionID: '2'},
        transactions_4: {transactionID: '4'},
        transactionViolations_1: [
            prohibited('alcohol'),
            {name: 'duplicatedTransaction', type: 'warning', data: {duplicates: ['2', '3']}},
            prohibited('tobacco'),
        ],
        report_5: invoiceRoom('5'),
        report_6: invoiceRoom('6'),
        reportNameValuePairs_5: {private_isArchived: '2026-01-01'},
        report_7: thread('7', '6'),
        reportActions_6: {9: {reportActionID: '9', created: ''}},
        reportActions_7: {9: {reportActionID: '9', created: ''}},
    });
});

// The alcohol and tobacco entries stand on either side of the duplicate warning in the seed, so
// the expected order shows that they are merged and moved to the end.
test('prohibited purchases read as one last violation, and a dismissed one goes', async () => {
    const {result} = renderHook(() => useTransactionViolations('1'));
    await waitFor(() =>
        expect(result.current).toMatchObject([{name: 'duplicatedTransaction'}, {data: {prohibitedExpenseRule: ['alcohol', 'tobacco']}}]),
    );
    // The dismissal is keyed by the email of the seeded session, so it counts as the current
    // user's own.
    await Lodex.merge('transactions_1', {comment: {dismissedViolations: {duplicatedTransaction: {'a@b.co': 1}}}});
    await waitFor(() => expect(result.current.map(({name}) => name)).toEqual(['prohibitedExpense']));
});

// Expense 1 names 2 and 3 as duplicates. Expense 3 was never stored, so it is left out, and 4 is
// stored but named by nobody. The dismissal from the test before changes nothing, because this
// hook reads the stored violations as they are.
test('an expense brings along those of its duplicates that are known', async () => {
    const {result} = renderHook(() => useDuplicateTransactionsAndViolations(['1']));
    await waitFor(() => expect(Object.keys(result.current.duplicateTransactions)).toEqual(['transactions_1', 'transactions_2']));
});

test('invoices go to the room that is not archived', async () => {
    const {result} = renderHook(() => useInvoiceChatByReceiver(2, 'individual', 'A'));
    await waitFor(() => expect(result.current?.reportID).toBe('6'));
});

// Report 8 is handed in directly and is not in the store. Its parent is 7, whose parent is 6,
// which has no parent, so the result is 6 and then 7.
test('the ancestors of a thread come outermost first', async () => {
    const {result} = renderHook(() => useAncestors(thread('8', '7')));
    await waitFor(() => expect(result.current.map(({report}) => report.reportID)).toEqual(['6', '7']));
});

test('a draft goes onto the report that its chat still fills, unless one is chosen that takes it', async () => {
    const places = {type: 'expense', policyID: 'A', ownerAccountID: 1, parentReportID: '10'};
    const preview = (reportID: string) => ({
        reportActionID: reportID,
        created: reportID,
        actionName: 'REPORTPREVIEW',
        childReportID: reportID,
    });
    // The chat's iouReportID points at 12, yet 11 is the one expected at first: 11 has state 0,
    // while 12 has already moved on to state 1.
    await Lodex.multiSet({
        report_10: {reportID: '10', chatType: 'policyExpenseChat', policyID: 'A', ownerAccountID: 1, iouReportID: '12'},
        report_11: {...places, reportID: '11', parentReportActionID: '11', stateNum: 0, statusNum: 0},
        report_12: {...places, reportID: '12', parentReportActionID: '12', stateNum: 1, statusNum: 1},
        reportActions_10: {11: preview('11'), 12: preview('12')},
    });
    const draft = {transactionID: '9', reportID: '10', amount: 100, currency: 'USD', created: '', merchant: ''};
    const {result, rerender} = renderHook(({reportID}) => useDraftReport({...draft, reportID, participants: [{reportID: '10'}]}), {
        initialProps: {reportID: '10'},
    });
    await waitFor(() => expect(result.current?.reportID).toBe('11'));
    // Report 12 is not picked by default but still takes expenses when it is chosen outright.
    // After the merge below it no longer does, and the draft falls back to 11.
    rerender({reportID: '12'});
    await waitFor(() => expect(result.current?.reportID).toBe('12'));
    await Lodex.merge('report_12', {stateNum: 2, statusNum: 3});
    await waitFor(() => expect(result.current?.reportID).toBe('11'));
});

/*
 * Runs the split and clean-up actions against a real local store, with only navigation replaced.
 * The store is filled once and shared, so order counts: the last test removes the expense that the
 * first one splits. Results that arrive later are polled for.
 */
import {beforeAll, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {getTransaction} from '@src/libs/expenses/TransactionUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {getAllReportActions, getReport} from '@src/libs/reports/ReportUtils';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {cleanUpMoneyRequest} from './remove';
import {addSplitExpenseField, adjustRemainingSplitShares, evenlyDistributeSplitExpenseAmounts, initSplitExpense} from './split';

/**
 * Amounts are given as they are stored, which on the expense report below means negative for money
 * spent.
 */
const expense = (transactionID: string, amount: number): Transaction => ({
    transactionID,
    reportID: '2',
    amount,
    currency: 'USD',
    created: '2026-03-01',
    merchant: 'Taxi',
});
/**
 * One ID names both the entry and its expense, and the thread's ID is made from it: 10 has thread
 * 105, for which no report is stored.
 */
const entry = (id: string): ReportAction => ({
    reportActionID: id,
    actionName: 'IOU',
    created: '2026-03-01 10:00:00',
    childReportID: `${id}5`,
    message: [{type: 'COMMENT', html: 'spent', text: 'spent'}],
    originalMessage: {type: 'create', IOUTransactionID: id},
});

beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
    vi.spyOn(Navigation, 'navigate').mockReturnValue();
    vi.spyOn(Navigation, 'getActiveRoute').mockReturnValue('');
    // The figures agree with each other: -1001 and -500 make the total of -1501, and without the
    // held expense 11 the unheld total is -1001. The preview counts two expenses.
    await Lodex.multiSet({
        report_1: {reportID: '1', type: 'chat', iouReportID: '2'},
        report_2: {
            reportID: '2',
            type: 'expense',
            currency: 'USD',
            total: -1501,
            unheldTotal: -1001,
            parentReportID: '1',
            parentReportActionID: '9',
        },
        reportActions_1: {9: {reportActionID: '9', actionName: 'REPORTPREVIEW', created: '', childMoneyRequestCount: 2}},
        reportActions_2: {10: entry('10'), 11: entry('11')},
        transactions_10: expense('10', -1001),
        transactions_11: {...expense('11', -500), comment: {hold: '3'}},
    });
});

test('the parts of a split begin as halves and are spread evenly, the last taking the rest', async () => {
    // A function, so that each use reads the draft as it is by then.
    const draft = () => Lodex.getCached('splitTransactionDraft_10');
    const amounts = () => draft()?.comment?.splitExpenses?.map(({amount}) => amount);
    initSplitExpense(undefined, undefined, getTransaction('10'));
    // The stored -1001 is split as a positive 1001, and the odd unit goes to the second half.
    expect(amounts()).toEqual([500, 501]);
    addSplitExpenseField(getTransaction('10'), draft());
    await expect.poll(amounts).toEqual([500, 501, 0]);
    evenlyDistributeSplitExpenseAmounts(draft());
    // A third of 1001 rounded down is 333, twice that is 666, and 335 is left for the last part.
    await expect.poll(amounts).toEqual([333, 333, 335]);
});

test('the shares that nobody typed make up what the typed ones leave', async () => {
    // Only the share of 199 was typed. It leaves 801 for the other two, which become 401 and 400,
    // whatever they held before.
    const draft = {...expense('1', 1000), splitShares: {1: {amount: 199, isModified: true}, 2: {amount: 333}, 3: {amount: 333}}};
    await Lodex.set('transactionsDraft_1', draft);
    adjustRemainingSplitShares(draft);
    await expect
        .poll(() => Lodex.getCached('transactionsDraft_1')?.splitShares)
        .toEqual({1: {amount: 199, isModified: true}, 2: {amount: 401}, 3: {amount: 400}});
});

test('cleaning up leaves no entry pending, and takes the report with its last expense once the user has left it', async () => {
    // The check inside the mock proves the order: the report must still be there at the moment the
    // user is taken away from it.
    const goBack = vi.spyOn(Navigation, 'goBack').mockImplementation(() => expect(getReport('2')).toBeDefined());
    await cleanUpMoneyRequest('11', entry('11'), '2', getReport('2'), getReport('1'), false);
    // Taking away the held -500 changes the total but not the unheld total, which never included
    // it.
    expect(getReport('2')).toMatchObject({total: -1001, unheldTotal: -1001});
    expect([getAllReportActions('2')[11]?.pendingAction, getAllReportActions('1')[9]?.childMoneyRequestCount]).toEqual([undefined, 1]);

    await cleanUpMoneyRequest('10', entry('10'), '2', getReport('2'), getReport('1'), false);
    // A single call in all, so the first clean-up, which left an expense on the report, did not
    // navigate.
    expect(goBack.mock.calls).toEqual([['r/1']]);
    expect([getReport('2'), getReport('1')?.iouReportID, getAllReportActions('2'), getAllReportActions('1')]).toEqual([
        undefined,
        undefined,
        {},
        {},
    ]);
});

/*
 * Renders the expense view over records in a Lodex store and checks what a reader finds on the
 * screen. The shared set-up stores a thread, the action it hangs on and the expense. Later tests
 * write the records they need over these before they render, and some change the store afterwards
 * to see the view follow.
 */
import {screen} from '@testing-library/react';
import {beforeAll, expect, test} from 'vitest';
import Lodex from '@lodex';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {Report} from '@src/types/lodex/reports/Report';
import {ExpenseDetailsView} from './ExpenseDetailsView';

/**
 * The IDs form a chain: the thread names action 2 of report 1, and that action names transaction
 * 4.
 */
const thread: Report = {reportID: '3', type: 'chat', parentReportID: '1', parentReportActionID: '2', hasParentAccess: false};
/**
 * The amount is in cents and stored with a negative sign, so -12000 has to appear as $120.00.
 */
const hotel: Transaction = {transactionID: '4', reportID: '1', amount: -12000, currency: 'USD', created: '2026-03-04', merchant: 'Hotel'};

beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    // The tests look for English words, so the texts must be loaded before anything is drawn.
    await IntlStore.load('en');
    await Lodex.multiSet({
        report_3: thread,
        reportActions_1: {2: {reportActionID: '2', actionName: 'IOU', originalMessage: {type: 'create', IOUTransactionID: '4'}}},
        transactions_4: hotel,
    });
});

const show = () =>
    renderInTheme(
        <LocaleContextProvider>
            <ExpenseDetailsView report={thread} />
        </LocaleContextProvider>,
    );

// No test has stored report 1 yet at this point; the set-up holds only its actions.
test('whoever was called into the talk about an expense, without its report, reads what was spent and no negative amount', async () => {
    show();
    expect(await screen.findByText('$120.00')).toBeTruthy();
});

test('a receipt that differs from what was paid is not called verified', async () => {
    await Lodex.multiSet({
        policy_5: {id: '5', type: 'corporate'},
        report_1: {reportID: '1', type: 'expense', policyID: '5', stateNum: 3, statusNum: 4},
        transactions_4: {...hotel, receipt: {source: 'hotel.png', filename: 'hotel.png', state: 'SCANCOMPLETE'}},
    });
    show();
    // Waiting for the verified label first proves that the later one comes from the violation and
    // not from a receipt still loading.
    expect(await screen.findByText('Receipt • Verified')).toBeTruthy();
    await Lodex.set('transactionViolations_4', [{name: 'modifiedAmount', type: 'warning'}]);
    // A string given to `findByText` must match the whole text, so "Receipt • Verified" would not
    // pass here.
    expect(await screen.findByText('Receipt')).toBeTruthy();
});

test('an expense that is only tracked can be put on a report once there is a workspace for one', async () => {
    await Lodex.multiSet({
        session: {accountID: 1, email: 'a@b.co'},
        report_1: {reportID: '1', chatType: 'selfDM', participants: {1: {}}},
        reportActions_1: {
            2: {
                reportActionID: '2',
                actionName: 'IOU',
                actorAccountID: 1,
                message: [{type: 'TEXT', html: 'tracked', text: 'tracked'}],
                originalMessage: {type: 'track', IOUTransactionID: '4'},
            },
        },
        transactions_4: {...hotel, reportID: '0'},
    });
    show();
    // The Merchant button shows that the rows are drawn; without this wait the missing Report
    // button would prove nothing.
    expect(await screen.findByRole('button', {name: /^Merchant/})).toBeTruthy();
    expect(screen.queryByRole('button', {name: /^Report/})).toBeNull();
    await Lodex.multiSet({policy_6: {id: '6', type: 'team', role: 'user', employeeList: {'a@b.co': {}}}});
    expect(await screen.findByRole('button', {name: /^Report/})).toBeTruthy();
});

test.each<[string, Report, Partial<Transaction>]>([
    ['was tracked', {reportID: '1', type: 'chat', chatType: 'selfDM'}, {reportID: '0', amount: 12000}],
    ['stands on an invoice', {reportID: '1', type: 'invoice', ownerAccountID: 1, stateNum: 1}, {}],
])('what %s as billable can be seen and corrected by whoever filed it', async (_place, report, fields) => {
    // With `billable` set, the switch does not depend on a workspace setting, so the two cases
    // differ in where the expense stands.
    await Lodex.multiSet({report_1: report, transactions_4: {...hotel, ...fields, billable: true}});
    show();
    expect(await screen.findByRole('switch', {name: 'Billable'})).toBeTruthy();
});

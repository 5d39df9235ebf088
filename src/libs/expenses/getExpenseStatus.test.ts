/*
 * Checks which status wins when several could apply, first with a table of expenses and archive
 * reasons, then with a rejection seen by two different users. The second test fills the session in
 * Lodex, because the outcome depends on who is signed in.
 */
import {expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {getExpenseStatus} from './getExpenseStatus';

const held = {comment: {hold: '9'}};
const booking = {receipt: {reservationList: [{}]}};

// In the last row the account's closing rules out both booking statuses, so the search goes on to
// the hold, which reads 'held' for a single expense.
test.each<[string, object[], string | undefined, string | undefined]>([
    ['nothing on the report', [], undefined, undefined],
    ['one of two held', [held, {}], undefined, undefined],
    ['both held', [held, held], undefined, 'allHeld'],
    ['a held booking', [{...held, ...booking}], undefined, 'bookingPending'],
    ['a booking that has passed', [booking], 'bookingEndDateHasPassed', 'bookingArchived'],
    ['a held booking of a closed account', [{...held, ...booking}], 'accountClosed', 'held'],
])('the status line: %s', (_name, fields, archiveReason, expected) => {
    const transactions = fields.map((own, place) => ({transactionID: String(place), amount: 5, merchant: 'Shop', ...own}) as Transaction);
    expect(getExpenseStatus({report: undefined, transactions, violations: {}, isArchived: !!archiveReason, archiveReason})).toBe(expected);
});

test.each([
    ['its submitter', 1, 'rejected'],
    ['whoever has rejected it', 2, undefined],
])('what the status line says of a rejected expense to %s', async (_name, accountID, expected) => {
    Lodex.init({keys: LODEXKEYS});
    await Lodex.set(LODEXKEYS.SESSION, {accountID});
    const transactions = [{transactionID: '0', amount: 5, merchant: 'Shop'} as Transaction];
    // The key ends in the transactionID '0' from above; with another ID the violation would not be
    // found.
    const violations = {transactionViolations_0: [{name: 'autoReportedRejectedExpense', type: 'warning'} as const]};
    expect(getExpenseStatus({report: {reportID: '1', ownerAccountID: 1}, transactions, violations})).toBe(expected);
});

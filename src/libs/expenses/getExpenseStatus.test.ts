import {expect, test} from 'vitest';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {getExpenseStatus} from './getExpenseStatus';

const held = {comment: {hold: '9'}};
const booking = {receipt: {reservationList: [{}]}};

test.each<[string, object[], string | undefined, string | undefined]>([
    ['nothing on the report', [], undefined, undefined],
    ['one of two held', [held, {}], undefined, undefined],
    ['both held', [held, held], undefined, 'allHeld'],
    ['a held booking', [{...held, ...booking}], undefined, 'bookingPending'],
    ['a booking that has passed', [booking], 'bookingEndDateHasPassed', 'bookingArchived'],
    ['a held booking of a closed account', [{...held, ...booking}], 'accountClosed', 'held'],
])('the status line: %s', (_name, fields, archiveReason, expected) => {
    const transactions = fields.map((own, place) => ({transactionID: String(place), amount: 5, merchant: 'Shop', ...own}) as Transaction);
    expect(getExpenseStatus({transactions, violations: {}, isArchived: !!archiveReason, archiveReason})).toBe(expected);
});

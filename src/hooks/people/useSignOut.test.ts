/*
 * Fills the Lodex store with the records of one row, calls signOut and checks which way it went:
 * either the leave function ran, or the hook asks first. The store is cleared after each row, so
 * no record reaches the next one.
 */
import {act, renderHook, waitFor} from '@testing-library/react';
import {afterEach, beforeAll, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useSignOut} from './useSignOut';

const errors = {'1770000000000': 'Refused'};
const refusedTexts = {'Room 5': {reportDescription: 'Trains only', refusedOver: {reportDescription: ''}}};

beforeAll(() => Lodex.init({keys: LODEXKEYS}));
afterEach(() => Lodex.clear());

// The two expense rows differ only in pendingAction: errors alone don't hold the user back, errors
// beside a pending "add" do.
test.each([
    ['leaves', 'nothing would be lost', {}],
    ['leaves', 'there is only an error in a record that the service knows', {transactions_5: {transactionID: '5', errors}}],
    ['asks', 'something has not been sent', {[LODEXKEYS.PERSISTED_REQUESTS]: [{command: WRITE_COMMANDS.ADD_COMMENT}]}],
    ['asks', 'a message was refused', {reportActions_5: {7: {reportActionID: '7', pendingAction: 'add', errors}}}],
    ['asks', 'an expense was refused', {transactions_5: {transactionID: '5', pendingAction: 'add', errors}}],
    ['asks', 'a text was refused', {[LODEXKEYS.FORMS.REPORT_DESCRIPTION_FORM_DRAFT]: refusedTexts}],
])('signing out %s where %s', async (outcome, _, records) => {
    await Lodex.multiSet(records);
    const leave = vi.fn<() => Promise<void>>(() => Promise.resolve());
    const {result} = renderHook(() => useSignOut(leave));
    act(() => result.current.signOut());
    // The hook awaits its checks before it decides, so the test waits until one of the two
    // outcomes shows.
    await waitFor(() => expect(result.current.isAsking || leave.mock.calls.length > 0).toBe(true));
    // Both values are compared together, so a sign-out that asks and leaves as well would fail.
    expect([result.current.isAsking, leave.mock.calls.length]).toEqual(outcome === 'asks' ? [true, 0] : [false, 1]);
});

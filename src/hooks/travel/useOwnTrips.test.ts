/*
 * Fills the store with five trip rooms, their reports and expenses, and checks which rooms
 * useOwnTrips lists and in what order.
 */
import {renderHook, waitFor} from '@testing-library/react';
import {expect, it} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useOwnTrips} from './useOwnTrips';

it('lists booked trips and those that only e-receipts tell of, the latest first', async () => {
    Lodex.init({keys: LODEXKEYS});
    const room = (reportID: string, ownerAccountID = 1) => ({reportID, ownerAccountID, chatType: 'tripRoom' as const});
    const expense = (transactionID: string, reportID: string, date: string) => ({
        transactionID,
        reportID,
        receipt: {reservationList: [{type: 'hotel' as const, start: {date}, end: {date}}]},
    });
    // Room 1 has a booking, and rooms 2 and 3 are linked to expenses through reports 20 and 30.
    // Room 4 has neither, and room 5 belongs to account 2, so both must be missing, although the
    // expense of room 5 has the latest date.
    await Lodex.multiSet({
        [LODEXKEYS.SESSION]: {accountID: 1},
        report_1: {...room('1'), tripData: {tripID: 'booked', payload: {pnrs: []}}},
        report_2: room('2'),
        report_3: room('3'),
        report_4: room('4'),
        report_5: room('5', 2),
        report_20: {reportID: '20', chatReportID: '2'},
        report_30: {reportID: '30', chatReportID: '3'},
        report_50: {reportID: '50', chatReportID: '5'},
        transactions_1: expense('1', '20', '2026-03-01'),
        transactions_2: expense('2', '30', '2026-05-01'),
        transactions_3: expense('3', '50', '2026-06-01'),
    });
    const {result} = renderHook(() => useOwnTrips());
    // May comes before March, and room 1, which has no reservation to take a date from, comes
    // last.
    await waitFor(() => expect(result.current.map((trip) => trip.room.reportID)).toEqual(['3', '2', '1']));
});

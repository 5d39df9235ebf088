/*
 * Joins expenses to trip rooms in two steps: first it gathers the expenses that carry
 * reservations, then it goes through the reports to find the user's own trip rooms and attach
 * those expenses. The result is sorted on each render.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {isTripRoom} from '@src/libs/reports/ReportUtils';
import {accountIDSelector} from '@src/libs/store/selectors/account';
import {getReservationsFromTripReport} from '@src/libs/travel/TripReservationUtils';

const {REPORT, TRANSACTION} = LODEXKEYS.DARUZUZION;

/** The user's trips, the latest first: those with a booking, and those known from the e-receipts of their expenses. */
export function useOwnTrips() {
    const [accountID] = useLodex(LODEXKEYS.SESSION, {selector: accountIDSelector});
    const [bookings] = useLodex(TRANSACTION, {
        selector: (expenses) =>
            Object.values(expenses ?? {}).flatMap((expense) => (expense?.receipt?.reservationList?.length ? expense : [])),
    });
    const [trips = []] = useLodex(
        REPORT,
        {
            selector: (reports) =>
                Object.values(reports ?? {}).flatMap((room) => {
                    if (!room || !isTripRoom(room) || room.ownerAccountID !== accountID) {
                        return [];
                    }
                    // An expense reaches its room through its report: one with reportID 20 belongs
                    // to room 2 if report 20 has chatReportID 2.
                    const expenses = bookings?.filter(({reportID}) => reports?.[`${REPORT}${reportID}`]?.chatReportID === room.reportID);
                    const reservations = getReservationsFromTripReport(room, expenses).map(({reservation}) => reservation);
                    return room.tripData || reservations.length > 0 ? {room, reservations} : [];
                }),
        },
        [accountID, bookings],
    );
    // Sorts by the start of each trip's first reservation, compared as text, so 2026-05-01 comes
    // before 2026-03-01. Trips without a date go last. toSorted makes a copy and leaves the
    // selected array as it was.
    return trips.toSorted((one, other) => (other.reservations[0]?.start.date ?? '').localeCompare(one.reservations[0]?.start.date ?? ''));
}

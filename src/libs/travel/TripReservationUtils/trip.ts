/*
 * Gathers a trip's reservations into one list sorted by start, then groups that list by booking,
 * adds up fares or finds a single entry with its predecessor. Bookings in the trip's payload pass
 * through the builders; without a payload, the receipts of the transactions supply the
 * reservations. The functions for grouping and lookup build on the entries made here.
 */
import {getMoneyRequestSpendBreakdown} from '@src/libs/reports/ReportUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {Report} from '@src/types/lodex/reports/Report';
import {getAirReservations, getCarReservations, getHotelReservations, getRailReservations} from './bookings';
import type {BookedReservation} from './bookings';
import {getTripReservationIcon} from './display';

export interface ReservationEntry extends BookedReservation {
    reportID: string | undefined;
    /** "0" for what the trip's room holds. */
    transactionID: string;
    /**
     * Given before the list is sorted, so it names an entry but doesn't tell its place in the
     * sorted list.
     */
    sequenceIndex: number;
}

/**
 * All four run on every booking; a builder whose kind is absent returns an empty list.
 */
const BUILDERS = [getAirReservations, getHotelReservations, getCarReservations, getRailReservations];

/** The platform counts in whole units with decimals. */
const toHundredths = (amount: number) => Math.round(amount * 100);

/** What has no readable start stands last. */
const startOf = ({reservation}: ReservationEntry) => Date.parse(reservation.start.date ?? '') || Number.MAX_SAFE_INTEGER;

/** A trip's reservations by their start: from its room, or else from the e-receipts of its expenses. */
export function getReservationsFromTripReport(report: Report | undefined, transactions: readonly Transaction[] = []): ReservationEntry[] {
    // A payload wins even when it holds no bookings: the transactions are then not consulted.
    const payload = report?.tripData?.payload;
    const entries = payload
        ? (payload.pnrs ?? [])
              .flatMap((pnr) => BUILDERS.flatMap((build) => build(pnr, pnr.data?.pnrTravelers ?? [])))
              .map((booked, sequenceIndex) => ({...booked, reportID: report.reportID, transactionID: '0', sequenceIndex}))
        : transactions.flatMap(({transactionID, reportID, receipt}) =>
              (receipt?.reservationList ?? []).map((reservation, place) => ({
                  reservation,
                  reportID,
                  transactionID,
                  reservationIndex: place,
                  sequenceIndex: place,
              })),
          );
    return entries.toSorted((one, other) => startOf(one) - startOf(other));
}

/** The same by booking, each with its fare. */
export function getPNRReservationDataFromTripReport(report: Report | undefined, transactions?: readonly Transaction[]) {
    const entries = getReservationsFromTripReport(report, transactions);
    const idOf = ({reservation}: ReservationEntry) => reservation.reservationID ?? '';
    // A Set keeps the order of first appearance, so bookings follow their earliest reservation.
    // Reservations without an id share one group under the empty string.
    return [...new Set(entries.map(idOf))].map((pnrID) => {
        const reservations = entries.filter((entry) => idOf(entry) === pnrID);
        const {base, tax} = report?.tripData?.payload?.pnrs?.find(({pnrId}) => pnrId === pnrID)?.data?.totalFareAmount ?? {};
        // Base and tax are added before rounding: 100.10 and 20.25 give 12035. A booking not found
        // in the payload gets 0 and an empty currency.
        return {
            pnrID,
            totalFareAmount: toHundredths((base?.amount ?? 0) + (tax?.amount ?? 0)),
            currency: base?.currencyCode ?? '',
            reservations,
        };
    });
}

export function getTripTotal(report: Report | undefined): {totalDisplaySpend: number; currency?: string} {
    const payload = report?.tripData?.payload;
    if (!payload) {
        return getMoneyRequestSpendBreakdown(report);
    }
    const {amount = 0, currencyCode} = payload.tripPaymentInfo?.totalFare ?? {};
    return {totalDisplaySpend: toHundredths(amount), currency: currencyCode};
}

export function getReservationDetailsFromSequence(entries: readonly ReservationEntry[], sequenceIndex: number) {
    // An unknown index gives place -1, so the reservation is undefined and the icon is the luggage
    // one.
    const place = entries.findIndex((entry) => entry.sequenceIndex === sequenceIndex);
    const {reservation, reservationIndex = 0} = entries[place] ?? {};
    return {
        reservation,
        prevReservation: reservationIndex > 0 ? entries[place - 1]?.reservation : undefined,
        reservationType: reservation?.type,
        reservationIcon: getTripReservationIcon(reservation?.type),
    };
}

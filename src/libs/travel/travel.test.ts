/*
 * Checks the travel helpers on plain objects: which step booking leads to, how the bookings of a
 * trip become one ordered list of reservations, and how long a layover lasts. The fixtures in the
 * middle build a single trip, `room`, from five bookings that each lack some fields. Its list of
 * reservations is tested directly and then fed through getReservationDetailsFromSequence to the
 * layover test, so a changed time or coupon can shift the expected values of both.
 */
import {expect, test} from 'vitest';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {Pnr} from '@src/types/lodex/travel/TripData';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {getBookingStep} from './getBookingStep';
import type {Traveler} from './getBookingStep';
import {getLayoverMinutes} from './getReservationRows';
import {
    getPNRReservationDataFromTripReport,
    getReservationDetailsFromSequence,
    getReservationsFromTripReport,
} from './TripReservationUtils';
import {parseDurationToSeconds} from './TripReservationUtils/bookings';

const workspace = (fields: Partial<Policy> = {}) => ({id: '1', type: 'team', owner: 'a@studio.example', ...fields}) as Policy;
const company = {spotnanaCompanyID: '9'};
const accepted = {hasAcceptedTerms: true};

// Rows near the top also hold what would lead to a later step, which pins the order of the checks:
// a blocked user without a login is told of the block, and a missing login counts even where the
// workspace has accepted the terms. Terms that the workspace itself has refused outweigh accepted
// `settings`. Because "book" occurs twice, `%#` adds the row's index to the title.
test.each<[string, Partial<Traveler>]>([
    ['blocked', {isBlocked: true, primaryLogin: ''}],
    ['needsEmail', {primaryLogin: '', policy: workspace({travelSettings: accepted})}],
    ['publicDomain', {policy: undefined}],
    ['needsWorkspace', {policy: workspace({type: 'personal'})}],
    ['book', {policy: workspace({travelSettings: accepted})}],
    ['book', {policy: workspace({travelSettings: company}), settings: accepted}],
    ['terms', {policy: workspace({travelSettings: {...company, hasAcceptedTerms: false}}), settings: accepted}],
    ['review', {settings: accepted}],
    ['setUp', {isVerified: true}],
    ['chooseDomain', {isVerified: true, policy: workspace({employeeList: {'b@print.example': {role: 'admin'}}})}],
])('booking leads to %s (%#)', (step, traveler) => {
    expect(
        getBookingStep({primaryLogin: 'a@studio.example', policy: workspace(), isBlocked: false, isVerified: false, ...traveler}).step,
    ).toBe(step);
});

// Hours, minutes and seconds add up: 2 × 3600 + 30 × 60 = 9000. A text with a day part gives 0 as
// a whole, not the 7200 of its two hours.
test.each([
    ['PT2H30M', 9000],
    ['PT45S', 45],
    ['PT', 0],
    ['P1DT2H', 0],
])('%s lasts %i seconds', (text, seconds) => {
    expect(parseDurationToSeconds(text)).toBe(seconds);
});

const userId = {id: 'jane'};
const pnrTravelers = [{userId, personalInfo: {name: {family1: 'Doe', middle: 'Q', given: 'Jane'}}}];
const at = (time: string) => ({iso8601: `2026-03-${time}:00`});
const address = {addressLines: ['One', 'Two'], postalCode: '5003', locality: 'Bergen'};
const fly = (origin: string, leaves: string, lands: string) => ({origin, departureDateTime: at(leaves), arrivalDateTime: at(lands)});
/**
 * The coupons name the second leg before the first, and leg 7 does not exist. The tests below
 * expect the flights numbered by leg and flight instead, with the unknown one dropped, so three
 * reservations remain of four coupons.
 */
const flightCoupons = [
    [1, 0],
    [0, 0],
    [0, 1],
    [7, 0],
].map(([legIdx = 0, flightIdx = 0]) => ({legIdx, flightIdx}));
const legs = [
    {flights: [fly('BGO', '02T08:00', '02T09:00'), fly('OSL', '02T10:15', '02T12:00')]},
    {flights: [fly('BER', '05T18:00', '05T20:00')]},
];
/**
 * The rail ticket finds its traveler in two hops: passenger 1 in `passengerInfos` carries a user
 * ID, which is then looked up in `pnrTravelers`. The car has no date, and the last booking has no
 * data at all.
 */
const pnrs: Pnr[] = [
    {
        pnrId: 'stay',
        data: {
            pnrTravelers,
            hotelPnr: {checkInDateTime: at('02T15:00'), hotelInfo: {address}, travelerInfos: [{userId}]},
            totalFareAmount: {base: {amount: 120.5, currencyCode: 'EUR'}, tax: {amount: 10}},
        },
    },
    {pnrId: 'air', data: {pnrTravelers, airPnr: {legs, travelerInfos: [{userId, tickets: [{flightCoupons}]}]}}},
    {pnrId: 'car', data: {carPnr: {carInfo: {pickupLocation: {address}}}}},
    {
        pnrId: 'rail',
        data: {
            pnrTravelers,
            railPnr: {
                tickets: [{legs: [0, 1], passengerRefs: [1]}],
                legInfos: [{departAt: at('06T08:00')}, {departAt: at('07T08:00')}],
                passengerInfos: [{}, {userOrgId: {userId}}],
            },
        },
    },
    {pnrId: 'empty'},
];
const room = {reportID: '1', tripData: {payload: {pnrs}}};

// Sequence numbers are given in the order of the bookings, before sorting: the stay is 0, the
// flights 1 to 3, the car 4 and the trains 5 and 6. The second number starts again at 0 within
// each booking. Sorting by start then puts the stay of 15:00 between two flights of the same day
// and the later one, and the car without a date at the end.
test('a trip is told by its starts, with the numbers of its bookings and without what is missing', () => {
    const entries = getReservationsFromTripReport(room);
    expect(
        entries.map(
            ({sequenceIndex, reservationIndex, reservation}) => `${reservation.reservationID} ${sequenceIndex} ${reservationIndex}`,
        ),
    ).toEqual(['air 1 0', 'air 2 1', 'stay 0 0', 'air 3 2', 'rail 5 0', 'rail 6 1', 'car 4 0']);
    expect(entries[2]?.reservation.start.address).toBe('One, Two 5003, Bergen');
    expect(entries[5]?.reservation.travelerPersonalInfo?.name).toBe('Doe Q Jane');
    expect(entries[6]?.reservation).toMatchObject({start: {location: 'One, Two'}, cancellationDeadline: null});
    // Bookings come in the order of their earliest start, so the flights precede the stay. Fares
    // are in hundredths with the tax included: (120.5 + 10) × 100 = 13050. A booking without a
    // fare counts as 0.
    expect(getPNRReservationDataFromTripReport(room).slice(0, 2)).toMatchObject([
        {pnrID: 'air', totalFareAmount: 0, reservations: {length: 3}},
        {totalFareAmount: 13050, currency: 'EUR'},
    ]);
});

// Only the second flight has a layover: it leaves at 10:15 after a landing at 09:00, which makes
// 75 minutes. The third belongs to another leg and leaves days later, so the gap before it gives
// 0.
test.each([
    [1, 0],
    [2, 75],
    [3, 0],
])('reservation %i follows a layover of %i minutes', (sequenceIndex, minutes) => {
    const {reservation, prevReservation} = getReservationDetailsFromSequence(getReservationsFromTripReport(room), sequenceIndex);
    expect(reservation && getLayoverMinutes(reservation, prevReservation)).toBe(minutes);
});

test('e-receipts count only where the room has no booking data', () => {
    const expense = {transactionID: '7', receipt: {reservationList: [{type: 'hotel', start: {}, end: {}}]}} as Transaction;
    expect(getReservationsFromTripReport({reportID: '1'}, [expense])).toMatchObject([{transactionID: '7'}]);
    // An empty payload is still booking data, so the receipt is not used in its place.
    expect(getReservationsFromTripReport({reportID: '1', tripData: {payload: {}}}, [expense])).toEqual([]);
});

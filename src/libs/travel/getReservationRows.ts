/*
 * Builds the labelled lines of a reservation's details and works out the wait between connecting
 * flights. The reservation's type picks a function from a table, which lists its rows in display
 * order with times, airports and cabin already turned into text. Rows left without a value are
 * then dropped, so the table needn't check for missing data itself.
 */
import CONST from '@src/constants/CONST';
import type {PlainTranslationPath} from '@src/languages/types';
import {translateLocal} from '@src/libs/formats/Localize';
import type {Reservation, ReservationType} from '@src/types/lodex/travel/Reservation';
import {describeCabin} from './describeCabin';
import {formatAirportInfo, formatTicketTime} from './TripReservationUtils';

export interface ReservationRow {
    label: PlainTranslationPath;
    /**
     * When this is empty the whole row is left out, its note included.
     */
    value: string | undefined;
    /** Stands under the value. */
    note?: string;
    isCopyable?: boolean;
}

const {FREE_CANCELLATION_UNTIL, NON_REFUNDABLE, PARTIALLY_REFUNDABLE} = CONST.CANCELLATION_POLICY;

function describeCancellation({cancellationPolicy, cancellationDeadline}: Reservation): string | undefined {
    // Empty when the deadline is missing or can't be read; free cancellation is then stated
    // without a date.
    const until = formatTicketTime(cancellationDeadline);
    switch (cancellationPolicy) {
        case FREE_CANCELLATION_UNTIL:
            return until
                ? `${translateLocal('travel.hotelDetails.cancellationUntil')} ${until}`
                : translateLocal('travel.carDetails.freeCancellation');
        case NON_REFUNDABLE:
            return translateLocal('travel.hotelDetails.cancellationPolicies.nonRefundable');
        case PARTIALLY_REFUNDABLE:
            return translateLocal('travel.hotelDetails.cancellationPolicies.partiallyRefundable');
        default:
            // A policy outside the three known ones still gets a line saying that it is unknown,
            // while no policy at all gives undefined and so no row.
            return cancellationPolicy ? translateLocal('travel.hotelDetails.cancellationPolicies.unknown') : undefined;
    }
}

/**
 * Shows the first confirmation only. An empty number, as the booking builders write for a missing
 * one, makes the row disappear.
 */
const confirmation = (label: PlainTranslationPath, {confirmations}: Reservation) => ({
    label,
    value: confirmations?.[0]?.value,
    isCopyable: true,
});

/**
 * The Record type makes the compiler demand an entry for each reservation type. The order within
 * an entry is the order of the rows.
 */
const ROWS: Record<ReservationType, (reservation: Reservation) => ReservationRow[]> = {
    // The route's airlineCode already holds carrier and flight number together, such as "XY123"
    // for carrier "XY" and number "123".
    flight: (flight) => [
        {label: 'travel.flight', value: flight.route?.airlineCode, note: flight.company?.longName},
        {label: 'travel.flightDetails.takeOff', value: formatTicketTime(flight.start.date), note: formatAirportInfo(flight.start)},
        {label: 'travel.flightDetails.landing', value: formatTicketTime(flight.end.date), note: formatAirportInfo(flight.end)},
        {label: 'travel.flightDetails.seat', value: flight.seatNumber},
        {label: 'travel.flightDetails.class', value: describeCabin(flight.route?.class)},
        confirmation('travel.flightDetails.recordLocator', flight),
        {label: 'travel.flightDetails.passenger', value: flight.travelerPersonalInfo?.name},
    ],
    hotel: (hotel) => [
        {label: 'cardPage.cardDetails.address', value: hotel.start.address, isCopyable: true},
        {label: 'travel.hotelDetails.checkIn', value: formatTicketTime(hotel.start.date)},
        {label: 'travel.hotelDetails.checkOut', value: formatTicketTime(hotel.end.date)},
        {label: 'travel.hotelDetails.roomType', value: hotel.roomClass},
        {label: 'travel.hotelDetails.cancellation', value: describeCancellation(hotel)},
        confirmation('travel.hotelDetails.confirmation', hotel),
        {label: 'travel.hotelDetails.guest', value: hotel.travelerPersonalInfo?.name},
    ],
    car: (car) => [
        {label: 'travel.carDetails.rentalCar', value: car.vendor},
        {label: 'travel.carDetails.pickUp', value: formatTicketTime(car.start.date), note: car.start.location},
        {label: 'travel.carDetails.dropOff', value: formatTicketTime(car.end.date), note: car.end.location},
        {label: 'travel.carDetails.carType', value: car.carInfo?.name},
        {label: 'travel.carDetails.cancellation', value: describeCancellation(car)},
        confirmation('travel.carDetails.confirmation', car),
        {label: 'travel.carDetails.driver', value: car.travelerPersonalInfo?.name},
    ],
    // The route's name joins carrier and timetable id, so it serves as the train's title.
    train: (train) => [
        {label: 'travel.train', value: train.route?.name},
        {label: 'travel.trainDetails.departs', value: formatTicketTime(train.start.date), note: formatAirportInfo(train.start)},
        {label: 'travel.trainDetails.arrives', value: formatTicketTime(train.end.date), note: formatAirportInfo(train.end)},
        {label: 'travel.trainDetails.coachNumber', value: train.coachNumber},
        {label: 'travel.trainDetails.seat', value: train.seatNumber},
        confirmation('travel.trainDetails.confirmation', train),
        {label: 'travel.trainDetails.passenger', value: train.travelerPersonalInfo?.name},
    ],
};

/** What is known of a reservation, line by line. */
export function getReservationRows(reservation: Reservation): ReservationRow[] {
    // Accepts only the table's own keys, so a type outside it gives no rows instead of a call on
    // undefined.
    return Object.hasOwn(ROWS, reservation.type) ? ROWS[reservation.type](reservation).filter(({value}) => !!value) : [];
}

/** The minutes between two flights of one leg; the days before the flight back are no layover. */
export function getLayoverMinutes(reservation: Reservation, before: Reservation | undefined): number {
    // Both must be flights with the same leg index. A return flight has another index, so the stay
    // between them isn't counted.
    const isConnection =
        before?.type === CONST.RESERVATION_TYPE.FLIGHT && before.type === reservation.type && before.legId === reservation.legId;
    const wait = isConnection ? Date.parse(reservation.start.date ?? '') - Date.parse(before.end.date ?? '') : 0;
    // Landing at 10:00 and leaving at 11:25 is 5,100,000 ms, which gives 85. An unreadable date
    // makes the wait NaN, which isn't above 0, so it gives 0 just as overlapping times do.
    return wait > 0 ? Math.round(wait / 60_000) : 0;
}

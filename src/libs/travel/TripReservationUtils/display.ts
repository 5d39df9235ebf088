/*
 * Turns reservations into the icons, titles, times and date ranges that readers see. The functions
 * keep no state and don't depend on each other's order of calls; they take missing values and
 * mostly answer with an empty string. Dates pass through a shared step that cuts off the zone, so
 * times stay as the ticket gives them.
 */
import {isValid, parseISO} from 'date-fns';
import {Str} from '@commonkit/str';
import {icons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {DateUtils} from '@src/libs/formats/DateUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {Reservation, ReservationPoint} from '@src/types/lodex/travel/Reservation';

const {CAR, FLIGHT, HOTEL, TRAIN} = CONST.RESERVATION_TYPE;

const ICONS = new Map<string | undefined, ImageAsset>([
    [FLIGHT, icons.travel],
    [HOTEL, icons.hotel],
    [CAR, icons.car],
    [TRAIN, icons.train],
]);
/**
 * A type that isn't listed here, such as a train, yields undefined instead of a substitute icon.
 */
const RECEIPT_ICONS = new Map<string | undefined, ImageAsset>([
    [FLIGHT, icons.travel],
    [CAR, icons.travel],
    [HOTEL, icons.hotel],
]);

export const getTripReservationIcon = (type: string | undefined) => ICONS.get(type) ?? icons.luggage;
export const getTripEReceiptIcon = (transaction: Transaction | undefined) =>
    RECEIPT_ICONS.get(transaction?.receipt?.reservationList?.[0]?.type);

/** The confirmation, ready to stand before more text. */
export function getTripReservationCode({confirmations}: Reservation): string {
    return confirmations?.[0]?.value ? `${confirmations[0].value} • ` : '';
}

/**
 * With both names the result reads "Long name (ABC)"; with one it is that name alone.
 */
export function formatAirportInfo(point: ReservationPoint | undefined, isNameOnly = false): string {
    const {longName = '', shortName = ''} = point ?? {};
    if (isNameOnly || !shortName) {
        return longName;
    }
    return longName ? `${longName} (${shortName})` : shortName;
}

/** @param to The word between two places. */
export function getReservationTitle({type, start, end, carInfo}: Reservation, to: string): string {
    // Flights are titled by airport codes, trains by station names.
    if (type === FLIGHT || type === TRAIN) {
        const name = type === FLIGHT ? 'shortName' : 'longName';
        return `${start[name] ?? ''} ${to.toLowerCase()} ${end[name] ?? ''}`;
    }
    return type === CAR ? (carInfo?.name ?? '') : Str.recapitalize(start.longName ?? '');
}

/** Tickets tell the time of the place itself, whatever the reader's own is. */
const withoutZone = (date: string) => date.slice(0, 'yyyy-MM-ddTHH:mm:ss'.length);

export function formatTicketTime(date: string | null | undefined, pattern = `EEE, MMM d, ${CONST.DATE.LOCAL_TIME_FORMAT}`): string {
    // The whole date is checked first, then cut to 19 characters: "2030-05-01T09:30:00-07:00"
    // becomes "2030-05-01 09:30:00", so the offset can't shift the hour.
    return date && isValid(parseISO(date)) ? DateUtils.formatWithUTCTimeZone(withoutZone(date).replace('T', ' '), pattern) : '';
}

/** From the first day to the last. */
export function getTripDates(reservations: readonly Reservation[]): string {
    // Unreadable dates must go before sorting, since their time is NaN and comparing with it gives
    // no order.
    const days = reservations
        .flatMap(({start, end}) => [start.date, end.date])
        .map((date = '') => parseISO(withoutZone(date)))
        .filter(isValid)
        .toSorted((one, other) => one.getTime() - other.getTime());
    const [first, last] = [days.at(0), days.at(-1)];
    return first && last ? DateUtils.getFormattedReservationRangeDate(first, last) : '';
}

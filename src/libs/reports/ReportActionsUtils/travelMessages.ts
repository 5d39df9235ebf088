/*
 * Turns the original message of a travel update action into one translated sentence. The operation
 * picks a key under travel.updates, and the booking's details go along as parameters. Missing
 * places and times become empty strings, and an operation without an entry of its own still gets a
 * general sentence.
 */
import CONST from '@src/constants/CONST';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {translateLocal} from '@src/libs/formats/Localize';
import {describeCabin} from '@src/libs/travel/describeCabin';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {getOriginalMessage} from './types';

const OPERATION = CONST.TRAVEL.UPDATE_OPERATION_TYPE;

/**
 * The values are the last part of a translation key, so each needs a text under travel.updates.
 * They can differ from the operation's name, as flightUpdated does for FLIGHT_CHANGED.
 */
const SENTENCES = {
    [OPERATION.BOOKING_TICKETED]: 'bookingTicketed',
    [OPERATION.TICKET_VOIDED]: 'ticketVoided',
    [OPERATION.TICKET_REFUNDED]: 'ticketRefunded',
    [OPERATION.FLIGHT_CANCELLED]: 'flightCancelled',
    [OPERATION.FLIGHT_SCHEDULE_CHANGE_PENDING]: 'flightScheduleChangePending',
    [OPERATION.FLIGHT_SCHEDULE_CHANGE_CLOSED]: 'flightScheduleChangeClosed',
    [OPERATION.FLIGHT_CHANGED]: 'flightUpdated',
    [OPERATION.FLIGHT_CABIN_CHANGED]: 'flightCabinChanged',
    [OPERATION.FLIGHT_SEAT_CONFIRMED]: 'flightSeatConfirmed',
    [OPERATION.FLIGHT_SEAT_CHANGED]: 'flightSeatChanged',
    [OPERATION.FLIGHT_SEAT_CANCELLED]: 'flightSeatCancelled',
    [OPERATION.BOOKING_CANCELED_BY_TRAVELER]: 'bookingCancelledByTraveler',
    [OPERATION.BOOKING_CANCELED_BY_VENDOR]: 'bookingCancelledByVendor',
    [OPERATION.BOOKING_REBOOKED]: 'bookingRebooked',
    [OPERATION.BOOKING_UPDATED]: 'bookingUpdated',
    [OPERATION.REFUND]: 'railTicketRefund',
    [OPERATION.EXCHANGE]: 'railTicketExchange',
} as const;

/**
 * Looks at own keys only; the in operator would also accept an inherited name such as toString and
 * yield a function instead of a key.
 */
const hasSentence = (operation: string): operation is keyof typeof SENTENCES => Object.hasOwn(SENTENCES, operation);

/** What happened to a booking. */
export function getTravelUpdateMessage(action: ReportAction<'TRAVEL_TRIP_ROOM_UPDATE'>): string {
    const {operation = '', type = '', start, end, route, confirmations, reservationID} = getOriginalMessage(action) ?? {};
    if (operation === OPERATION.PAYMENT_DECLINED) {
        return translateLocal('travel.updates.paymentDeclined');
    }
    const confirmationID = confirmations?.[0]?.value;
    // The start loses its T and all that follows the seconds: 2025-03-01T09:30:00-05:00 is
    // formatted from 2025-03-01 09:30:00, so the offset can't shift the hour.
    const parameters = {
        type,
        id: confirmationID ?? reservationID,
        confirmationID,
        airlineCode: route?.airlineCode ?? '',
        cabinClass: describeCabin(route?.class, route?.class),
        origin: start?.shortName ?? '',
        destination: end?.shortName ?? '',
        // Tickets tell the time of the place of departure, whatever the reader's own is.
        startDate: start?.date ? DateUtils.formatWithUTCTimeZone(start.date.replace('T', ' ').slice(0, 19), 'MMM d, yyyy h:mm a') : '',
    };
    // Reached with an empty or unlisted operation too, where only the type of reservation decides.
    const otherwise = type === CONST.RESERVATION_TYPE.TRAIN ? 'railTicketUpdate' : 'defaultUpdate';
    return translateLocal(`travel.updates.${hasSentence(operation) ? SENTENCES[operation] : otherwise}`, parameters);
}

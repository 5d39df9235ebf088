/*
 * Supplies the fixed values of booked travel: kinds of updates and reservations, cancellation
 * terms, platform IDs and web addresses. The addresses are put together from MAIL_DOMAIN when the
 * module loads, so they follow a change of that domain. The texts are compared as they stand,
 * including the two spellings CANCELLED and CANCELED among the update types. The only function,
 * TRIP_ID_PATH, makes the path of a single trip.
 */
import {MAIL_DOMAIN} from '../hosts';

/** Booked travel: trips, their changes and the travel site. */
export const travelConstants = {
    TRAVEL: {
        /** Fills the route while no domain has been chosen. */
        DEFAULT_DOMAIN: 'domain',
        PROVISIONING: {
            ERROR_PERMISSION_DENIED: 'permissionDenied',
            ERROR_ADDITIONAL_VERIFICATION_REQUIRED: 'additionalVerificationRequired',
        },
        UPDATE_OPERATION_TYPE: {
            BOOKING_TICKETED: 'BOOKING_TICKETED',
            TICKET_VOIDED: 'TICKET_VOIDED',
            TICKET_REFUNDED: 'TICKET_REFUNDED',
            FLIGHT_CANCELLED: 'FLIGHT_CANCELLED',
            FLIGHT_SCHEDULE_CHANGE_PENDING: 'FLIGHT_SCHEDULE_CHANGE_PENDING',
            FLIGHT_SCHEDULE_CHANGE_CLOSED: 'FLIGHT_SCHEDULE_CHANGE_CLOSED',
            FLIGHT_CHANGED: 'FLIGHT_CHANGED',
            FLIGHT_CABIN_CHANGED: 'FLIGHT_CABIN_CHANGED',
            FLIGHT_SEAT_CONFIRMED: 'FLIGHT_SEAT_CONFIRMED',
            FLIGHT_SEAT_CHANGED: 'FLIGHT_SEAT_CHANGED',
            FLIGHT_SEAT_CANCELLED: 'FLIGHT_SEAT_CANCELLED',
            PAYMENT_DECLINED: 'PAYMENT_DECLINED',
            BOOKING_CANCELED_BY_TRAVELER: 'BOOKING_CANCELED_BY_TRAVELER',
            BOOKING_CANCELED_BY_VENDOR: 'BOOKING_CANCELED_BY_VENDOR',
            BOOKING_REBOOKED: 'BOOKING_REBOOKED',
            BOOKING_UPDATED: 'BOOKING_UPDATED',
            TRIP_UPDATED: 'TRIP_UPDATED',
            BOOKING_OTHER_UPDATE: 'BOOKING_OTHER_UPDATE',
            REFUND: 'REFUND',
            EXCHANGE: 'EXCHANGE',
        },
    },
    RESERVATION_TYPE: {
        CAR: 'car',
        HOTEL: 'hotel',
        FLIGHT: 'flight',
        TRAIN: 'train',
    },
    CANCELLATION_POLICY: {
        UNKNOWN: 'UNKNOWN',
        NON_REFUNDABLE: 'NON_REFUNDABLE',
        FREE_CANCELLATION_UNTIL: 'FREE_CANCELLATION_UNTIL',
        PARTIALLY_REFUNDABLE: 'PARTIALLY_REFUNDABLE',
    },
    RESERVATION_ADDRESS_TEST_ID: 'ReservationAddress',
    TRAVEL_DECK_URL: `https://travel.${MAIL_DOMAIN}/`,
    STAGING_TRAVEL_DECK_URL: `https://staging.travel.${MAIL_DOMAIN}/`,
    // The path has no slash in front, because both deck addresses already end with one; 12 gives
    // "trips/12". A missing ID, an empty text or the number 0 gives undefined instead of a path
    // without a trip. The text "0" is not empty and gives "trips/0".
    TRIP_ID_PATH: (tripID?: string | number) => (tripID ? `trips/${tripID}` : undefined),
    TRIP_SUPPORT: '/support',
    /** The travel platform's ID of this company. */
    SPOTNANA_TMC_ID: '7c0e5c55-2f0b-4f6e-9a3d-51c7de0b84a2',
    STAGING_SPOTNANA_TMC_ID: 'd1b7a8f4-64e9-4c7b-8b15-0f2a9c3e6d70',
    BOOK_TRAVEL_DEMO_URL: `https://travel.${MAIL_DOMAIN}/demo`,
    TRAVEL_TERMS_URL: `https://travel.${MAIL_DOMAIN}/terms`,
} as const;

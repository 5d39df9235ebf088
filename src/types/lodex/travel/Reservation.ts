import type CONST from '@src/constants/CONST';
import type {ValueOf} from '@src/types/utils/ValueOf';

export type ReservationType = ValueOf<typeof CONST.RESERVATION_TYPE>;

/** Where and when a part of a trip begins or ends. */
export interface ReservationPoint {
    /** ISO 8601. */
    date?: string;
    shortName?: string;
    longName?: string;
    cityName?: string;
    address?: string;
    location?: string;
    timezoneOffset?: string;
}

export interface Reservation {
    reservationID?: string;
    type: ReservationType;
    start: ReservationPoint;
    end: ReservationPoint;
    company?: {shortName?: string; phone?: string; longName?: string};
    confirmations?: Array<{name: string; value: string}>;
    travelerPersonalInfo?: {name: string; email: string};
    /** In seconds; 0 for hotels and cars. */
    duration?: number;
    vendor?: string;

    // Flights and trains
    route?: {name?: string; number?: string; airlineCode?: string; class?: string};
    legId?: number;
    arrivalGate?: string;
    seatNumber?: string;
    coachNumber?: string;

    // Hotels and cars
    numberOfRooms?: number;
    roomClass?: string;
    cancellationPolicy?: string | null;
    cancellationDeadline?: string | null;
    carInfo?: {name?: string; engine?: string};
}

/**
 * Models a trip's bookings as nested data: a trip's payload lists bookings, and each booking's
 * `data` carries flight, hotel, car or rail details beside its travellers and fare. The small
 * shapes for times, addresses and user references are shared by those kinds. Nearly every level is
 * optional, so a reader has to allow for a gap at each step down.
 */
interface PlatformTime {
    iso8601: string;
}

export interface PlatformAddress {
    addressLines?: string[];
    postalCode?: string;
    locality?: string;
    administrativeArea?: string;
    regionCode?: string;
}

interface UserReference {
    userId?: {id?: string};
}

interface CancellationPolicy {
    policy?: string;
    deadline?: PlatformTime;
}

export interface PnrTraveler extends UserReference {
    personalInfo?: {
        name?: {family1?: string; family2?: string; middle?: string; given?: string};
        email?: string;
    };
}

export interface AirPnr {
    travelerInfos?: Array<
        UserReference & {
            /**
             * `legIdx` and `flightIdx` are needed together, since flights are nested inside
             * `legs`; `flightIdx` alone can't tell two legs apart.
             */
            tickets?: Array<{flightCoupons?: Array<{legIdx: number; flightIdx: number}>}>;
            booking?: {seats?: Array<{legIdx: number; flightIdx: number; number?: string}>};
        }
    >;
    legs?: Array<{
        flights?: Array<{
            marketing?: {airlineCode?: string; num?: string};
            origin?: string;
            destination?: string;
            departureDateTime?: PlatformTime;
            arrivalDateTime?: PlatformTime;
            cabin?: string;
            vendorConfirmationNumber?: string;
            arrivalGate?: string;
            /**
             * A length in the same wrapper as the moments: ISO 8601 writes two and a half hours as
             * PT2H30M, which is 9000 in the seconds of a `Reservation`.
             */
            duration?: PlatformTime;
        }>;
    }>;
}

export interface HotelPnr {
    vendorConfirmationNumber?: string;
    travelerInfos?: UserReference[];
    checkInDateTime?: PlatformTime;
    checkOutDateTime?: PlatformTime;
    hotelInfo?: {address?: PlatformAddress; name?: string; chainCode?: string; chainName?: string};
    numberOfRooms?: number;
    /**
     * The policy sits inside the room here, but directly on the booking in `CarPnr`.
     */
    room?: {roomName?: string; cancellationPolicy?: CancellationPolicy};
}

export interface CarPnr {
    vendorConfirmationNumber?: string;
    pickupDateTime?: PlatformTime;
    dropOffDateTime?: PlatformTime;
    carInfo?: {
        pickupLocation?: {address?: PlatformAddress};
        dropOffLocation?: {address?: PlatformAddress};
        vendor?: {name?: string};
        carSpec?: {displayName?: string; engineType?: string};
    };
    cancellationPolicy?: CancellationPolicy;
}

interface Station {
    name?: string;
    code?: string;
    cityName?: string;
}

export interface RailPnr {
    /** Positions in `legInfos` and in `passengerInfos`. */
    tickets?: Array<{legs?: number[]; passengerRefs?: number[]}>;
    /**
     * Order matters, as tickets point here by position: dropping the first leg would shift every
     * later one by a place.
     */
    legInfos?: Array<{
        departAt?: PlatformTime;
        arriveAt?: PlatformTime;
        originInfo?: Station;
        destinationInfo?: Station;
        vehicle?: {carrierName?: string; timetableId?: string};
        duration?: PlatformTime;
        ticketNumber?: string;
        vendorName?: string;
        allocatedSpaces?: Array<{coachNumber?: string; seatNumber?: string}>;
    }>;
    /**
     * One level deeper than `travelerInfos` elsewhere: the ID is at `userOrgId.userId.id`.
     */
    passengerInfos?: Array<{userOrgId?: UserReference}>;
}

/** One booking; `data` holds one of its four kinds. */
export interface Pnr {
    pnrId?: string;
    /**
     * No field names the kind; it shows in which of the four keys is present.
     */
    data?: {
        airPnr?: AirPnr;
        hotelPnr?: HotelPnr;
        carPnr?: CarPnr;
        railPnr?: RailPnr;
        pnrTravelers?: PnrTraveler[];
        additionalMetadata?: {
            airlineInfo?: Array<{airlineCode: string; airlineName: string}>;
            airportInfo?: Array<{airportCode: string; airportName?: string; cityName?: string; stateCode?: string; countryName?: string}>;
        };
        /**
         * Only `base` has a currency code; `tax` is a bare amount.
         */
        totalFareAmount?: {base?: {amount?: number; currencyCode?: string}; tax?: {amount?: number}};
    };
}

/** A trip as the travel platform keeps it; the server stores it on the trip's room. */
export interface TripData {
    payload?: {
        pnrs?: Pnr[];
        tripPaymentInfo?: {totalFare?: {amount?: number; currencyCode?: string}};
    };
}

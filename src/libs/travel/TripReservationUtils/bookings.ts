/** Turns the travel platform's four kinds of booking into reservations. A segment whose own record is missing is left out. */
import CONST from '@src/constants/CONST';
import type {Reservation} from '@src/types/lodex/travel/Reservation';
import type {AirPnr, PlatformAddress, Pnr, PnrTraveler} from '@src/types/lodex/travel/TripData';

const {CAR, FLIGHT, HOTEL, TRAIN} = CONST.RESERVATION_TYPE;

/**
 * Pairs a reservation with its position, because trip.ts later uses that position to tell whether
 * an earlier segment of the same ticket exists.
 */
export interface BookedReservation {
    reservation: Reservation;
    /** Its place in its ticket. */
    reservationIndex: number;
}

type PersonalInfo = PnrTraveler['personalInfo'];
type AirTraveler = NonNullable<AirPnr['travelerInfos']>[number];

/**
 * Drops undefined and empty parts before joining, so a gap leaves no doubled separator: "a", ""
 * and "b" joined by ", " give "a, b". With nothing present the result is an empty string.
 */
const joinPresent = (parts: Array<string | undefined>, separator: string) => parts.filter(Boolean).join(separator).trim();
/**
 * The list has one entry even when no number is known; its value is then an empty string, which
 * the display code treats as no confirmation.
 */
const confirmedAs = (value = '') => [{name: 'Confirmation Number', value}];

/**
 * Reads an ISO 8601 time span by its hours, minutes and seconds, each optional. "PT2H35M" gives 2
 * * 3600 + 35 * 60 = 9300. Text that doesn't match, or none, gives 0.
 */
export function parseDurationToSeconds(duration = ''): number {
    const [, hours = 0, minutes = 0, seconds = 0] = /PT(?:(\d+)H)?(?:(\d+)M)?(?:(\d+)S)?/.exec(duration) ?? [];
    return Number(hours) * 3600 + Number(minutes) * 60 + Number(seconds);
}

/** As on a ticket: the family name first. */
function getTravelerName(info: PersonalInfo): string {
    const {family1, family2, middle, given} = info?.name ?? {};
    return joinPresent([family1, family2, middle, given], ' ');
}

/**
 * Cars get the street lines alone. Other places get the postal code straight after the street and
 * the rest behind commas, as in "1 Main St 94107, San Francisco, CA, US".
 */
function getAddressFromLocation(location: PlatformAddress = {}, type?: string): string {
    const {addressLines = [], postalCode, locality, administrativeArea, regionCode} = location;
    const street = joinPresent(addressLines, ', ');
    return type === CAR ? street : joinPresent([joinPresent([street, postalCode], ' '), locality, administrativeArea, regionCode], ', ');
}

function findTravelerInfo(travelers: PnrTraveler[], userID: string | undefined): PersonalInfo {
    // Without this check an undefined id would equal the missing id of a traveler who has none,
    // and that person's details would be shown.
    return userID ? travelers.find(({userId}) => userId?.id === userID)?.personalInfo : undefined;
}

/**
 * Name and email become empty strings when nobody was found, so a reservation carries this object
 * in any case.
 */
const describeTraveler = (info: PersonalInfo) => ({name: getTravelerName(info), email: info?.email ?? ''});

/**
 * Both indexes must match, since flight indexes start again in each leg. Several seats on one
 * flight are joined, as in "12A, 12B"; none gives an empty string.
 */
function getSeatByLegAndFlight({booking}: AirTraveler, legIndex: number, flightIndex: number): string {
    const seats = booking?.seats?.filter(({legIdx, flightIdx}) => legIdx === legIndex && flightIdx === flightIndex) ?? [];
    return joinPresent(
        seats.map(({number}) => number),
        ', ',
    );
}

/**
 * Walks travelers, then their tickets, then the coupons of each ticket. Two travelers on the same
 * flight therefore yield two reservations, each with its own seat and passenger.
 */
export function getAirReservations({pnrId, data}: Pnr, travelers: PnrTraveler[]): BookedReservation[] {
    const {airlineInfo, airportInfo} = data?.additionalMetadata ?? {};
    // Looks the code up in the booking's airport list. An airport that isn't listed keeps its code
    // as the long name and gets an empty city.
    const airport = (code: string | undefined, date = '') => {
        const known = airportInfo?.find(({airportCode}) => airportCode === code);
        const cityName = joinPresent([known?.cityName, known?.stateCode, known?.countryName], ', ');
        return {date, timezoneOffset: '', shortName: code, longName: known?.airportName ?? code, cityName};
    };
    // A coupon only points at a flight by leg and flight index. When that flight is missing the
    // result is undefined, which the caller turns into an empty list so that the coupon
    // disappears.
    const toReservation = (traveler: AirTraveler, legIdx: number, flightIdx: number): Reservation | undefined => {
        const flight = data?.airPnr?.legs?.[legIdx]?.flights?.[flightIdx];
        const {airlineCode = '', num = ''} = flight?.marketing ?? {};
        const airlineName = airlineInfo?.find((airline) => airline.airlineCode === airlineCode)?.airlineName;
        return (
            flight && {
                reservationID: pnrId,
                type: FLIGHT,
                start: airport(flight.origin, flight.departureDateTime?.iso8601),
                end: airport(flight.destination, flight.arrivalDateTime?.iso8601),
                company: {shortName: airlineCode, phone: '', longName: airlineName ?? airlineCode},
                route: {number: num, airlineCode: `${airlineCode}${num}`, class: flight.cabin},
                legId: legIdx,
                confirmations: confirmedAs(flight.vendorConfirmationNumber),
                arrivalGate: flight.arrivalGate,
                seatNumber: getSeatByLegAndFlight(traveler, legIdx, flightIdx),
                duration: parseDurationToSeconds(flight.duration?.iso8601),
                travelerPersonalInfo: describeTraveler(findTravelerInfo(travelers, traveler.userId?.id)),
            }
        );
    };
    // The order of steps matters: coupons are sorted by leg in a copy, missing flights are
    // dropped, and only then are the rest numbered. The numbers thus start at 0 for each ticket
    // and have no gaps. The sort is stable, so flights of one leg keep the order of their coupons.
    return (data?.airPnr?.travelerInfos ?? []).flatMap((traveler) =>
        (traveler.tickets ?? []).flatMap(({flightCoupons = []}) =>
            flightCoupons
                .toSorted((one, other) => one.legIdx - other.legIdx)
                .flatMap(({legIdx, flightIdx}) => toReservation(traveler, legIdx, flightIdx) ?? [])
                .map((reservation, reservationIndex) => ({reservation, reservationIndex})),
        ),
    );
}

/**
 * A hotel booking gives a single reservation whose start and end differ only in their date. The
 * guest is looked up through the first traveler of the hotel record.
 */
export function getHotelReservations({pnrId, data}: Pnr, travelers: PnrTraveler[]): BookedReservation[] {
    if (!data?.hotelPnr) {
        return [];
    }
    const {hotelInfo = {}, room, checkInDateTime, checkOutDateTime, numberOfRooms, vendorConfirmationNumber, travelerInfos} = data.hotelPnr;
    const hotel = {
        address: getAddressFromLocation(hotelInfo.address),
        longName: hotelInfo.name,
        shortName: hotelInfo.chainCode,
        cityName: hotelInfo.chainName,
    };
    // Policy and deadline become null when absent, while other absent values stay undefined.
    const reservation: Reservation = {
        reservationID: pnrId,
        type: HOTEL,
        start: {date: checkInDateTime?.iso8601, ...hotel},
        end: {date: checkOutDateTime?.iso8601, ...hotel},
        company: {longName: hotelInfo.chainName},
        confirmations: confirmedAs(vendorConfirmationNumber),
        duration: 0,
        numberOfRooms,
        roomClass: room?.roomName,
        cancellationPolicy: room?.cancellationPolicy?.policy ?? null,
        cancellationDeadline: room?.cancellationPolicy?.deadline?.iso8601 ?? null,
        travelerPersonalInfo: describeTraveler(findTravelerInfo(travelers, travelerInfos?.[0]?.userId?.id)),
    };
    return [{reservation, reservationIndex: 0}];
}

/**
 * Gives one reservation from pick-up to drop-off. The driver is the first traveler in the list
 * passed in, not one looked up by id.
 */
export function getCarReservations({pnrId, data}: Pnr, travelers: PnrTraveler[]): BookedReservation[] {
    if (!data?.carPnr) {
        return [];
    }
    const {carInfo = {}, pickupDateTime, dropOffDateTime, cancellationPolicy, vendorConfirmationNumber} = data.carPnr;
    const reservation: Reservation = {
        reservationID: pnrId,
        type: CAR,
        start: {date: pickupDateTime?.iso8601, location: getAddressFromLocation(carInfo.pickupLocation?.address, CAR)},
        end: {date: dropOffDateTime?.iso8601, location: getAddressFromLocation(carInfo.dropOffLocation?.address, CAR)},
        confirmations: confirmedAs(vendorConfirmationNumber),
        duration: 0,
        cancellationPolicy: cancellationPolicy?.policy ?? null,
        cancellationDeadline: cancellationPolicy?.deadline?.iso8601 ?? null,
        vendor: carInfo.vendor?.name,
        carInfo: {name: carInfo.carSpec?.displayName, engine: carInfo.carSpec?.engineType},
        travelerPersonalInfo: describeTraveler(travelers[0]?.personalInfo),
    };
    return [{reservation, reservationIndex: 0}];
}

/**
 * Tickets hold indexes into legInfos and passengerInfos rather than the records themselves. A
 * booking without a rail record has no tickets here and so gives an empty list.
 */
export function getRailReservations({pnrId, data}: Pnr, travelers: PnrTraveler[]): BookedReservation[] {
    const {tickets = [], legInfos, passengerInfos} = data?.railPnr ?? {};
    return tickets.flatMap(({legs = [], passengerRefs = []}) =>
        legs.flatMap((legId, reservationIndex) => {
            const leg = legInfos?.[legId];
            if (!leg) {
                return [];
            }
            const {originInfo: from, destinationInfo: to, vehicle: {carrierName, timetableId} = {}} = leg;
            // Takes the passenger reference at the leg's place in the ticket, else the ticket's
            // first, else passenger 0. With references [2], the second leg finds nothing at place
            // 1 and uses passenger 2. A reference of 0 counts as present, because ?? passes over
            // only null and undefined.
            const passenger = passengerInfos?.[passengerRefs[reservationIndex] ?? passengerRefs[0] ?? 0];
            // Seat and coach both come from the first allocated space, so they belong together.
            const reservation: Reservation = {
                reservationID: pnrId,
                type: TRAIN,
                start: {date: leg.departAt?.iso8601, longName: from?.name, shortName: from?.code, cityName: from?.cityName},
                end: {date: leg.arriveAt?.iso8601, longName: to?.name, shortName: to?.code, cityName: to?.cityName},
                route: {name: joinPresent([carrierName, timetableId], ' '), airlineCode: carrierName, number: timetableId},
                legId,
                confirmations: confirmedAs(leg.ticketNumber),
                seatNumber: leg.allocatedSpaces?.[0]?.seatNumber,
                coachNumber: leg.allocatedSpaces?.[0]?.coachNumber,
                duration: parseDurationToSeconds(leg.duration?.iso8601),
                vendor: leg.vendorName,
                travelerPersonalInfo: describeTraveler(findTravelerInfo(travelers, passenger?.userOrgId?.userId?.id)),
            };
            // The index is the leg's place in the ticket's own list, counted before missing legs
            // are left out.
            return [{reservation, reservationIndex}];
        }),
    );
}

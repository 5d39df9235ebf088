/** What the trial travel site sells. Its carriers, hotels, times and fares are made up. */
import CONST from '@src/constants/CONST';
import type {Reservation, ReservationType} from '@src/types/lodex/travel/Reservation';
import type {Pnr} from '@src/types/lodex/travel/TripData';

const {CAR, FLIGHT, HOTEL, TRAIN} = CONST.RESERVATION_TYPE;
/**
 * Milliseconds in a day. Sums of days run on UTC, where a change to summer time can't shorten or
 * lengthen one.
 */
const DAY = 86_400_000;

/**
 * The keys serve as the City type, as the choices on the page and as what isCity accepts, so a
 * city added here is on sale at once.
 */
export const CITIES = {
    Amsterdam: {airport: 'AMS', country: 'NL', street: 'Havenkade 12', postalCode: '1011 AB'},
    Bergen: {airport: 'BGO', country: 'NO', street: 'Kaigaten 4', postalCode: '5015'},
    Berlin: {airport: 'BER', country: 'DE', street: 'Lindenufer 31', postalCode: '10117'},
    Copenhagen: {airport: 'CPH', country: 'DK', street: 'Havnegade 9', postalCode: '1058'},
    Oslo: {airport: 'OSL', country: 'NO', street: 'Bryggegata 2', postalCode: '0250'},
    Paris: {airport: 'CDG', country: 'FR', street: '18 Rue des Tilleuls', postalCode: '75011'},
};
export type City = keyof typeof CITIES;
/**
 * Looks at own keys alone, so an inherited name such as 'toString' is no city.
 */
export const isCity = (name: string): name is City => Object.hasOwn(CITIES, name);

export interface Journey {
    from: City;
    to: City;
    /** The day of leaving. */
    day: string;
    /**
     * Added to the day of leaving, this gives the day of the return leg, the check-out or the
     * car's drop-off.
     */
    nights: number;
}

interface Offer {
    /** In hundredths of a dollar. */
    fare: number;
    merchant: string;
    /** As the platform keeps it. */
    data: Pnr['data'];
    /** As a receipt and the room's news tell it. */
    summary: Reservation;
}

/**
 * A plain date is parsed as UTC and printed as UTC, so the server's time zone can't shift it:
 * '2025-02-27' and 2 give '2025-03-01'. A day that can't be parsed makes toISOString throw, so
 * check it first.
 */
export const dayAfter = (day: string, days: number) => new Date(Date.parse(day) + days * DAY).toISOString().slice(0, 10);
/**
 * Gives a time without an offset, to be read as local to the place: '2025-03-10' and '15:00'
 * become '2025-03-10T15:00:00'.
 */
const at = (day: string, time: string) => ({iso8601: `${day}T${time}:00`});
const airportName = (city: City) => `${city} Airport`;
/**
 * The code comes from the name and not from CITIES: Copenhagen gives 'COP' here, while its airport
 * is 'CPH'.
 */
const station = (city: City) => ({name: `${city} Central`, code: city.slice(0, 3).toUpperCase(), cityName: city});
/**
 * For a start on 2025-03-10 the deadline is 18:00 on 2025-03-09.
 */
const freeUntil = (day: string) => ({policy: CONST.CANCELLATION_POLICY.FREE_CANCELLATION_UNTIL, deadline: at(dayAfter(day, -1), '18:00')});

/**
 * Sells a return flight at one fare, $284.00, whatever the cities and the number of nights.
 */
function flight({from, to, day, nights}: Journey, code: string, userId: {id: string}): Offer {
    const merchant = 'Skarv Air';
    // The hour goes into the time unpadded, so it must have two digits, and so must the next one.
    // With 10 the leg runs from 10:10 to 11:55, which matches the fixed duration.
    const leg = (origin: City, destination: City, date: string, num: string, hour: number) => ({
        marketing: {airlineCode: 'SV', num},
        origin: CITIES[origin].airport,
        destination: CITIES[destination].airport,
        departureDateTime: at(date, `${hour}:10`),
        arrivalDateTime: at(date, `${hour + 1}:55`),
        duration: {iso8601: 'PT1H45M'},
        cabin: 'ECONOMY',
        vendorConfirmationNumber: code,
    });
    const [out, back] = [leg(from, to, day, '412', 10), leg(to, from, dayAfter(day, nights), '417', 18)];
    // One coupon for each of the two legs. The indexes point into legs below, and flightIdx stays
    // 0 because a leg holds a single flight.
    const flightCoupons = [0, 1].map((legIdx) => ({legIdx, flightIdx: 0}));
    const seats = flightCoupons.map((coupon) => ({...coupon, number: '14C'}));
    // In the summary, the end takes its date from the flight home but its place from the flight
    // out, so it reads as a stay at the destination.
    return {
        fare: 28_400,
        merchant,
        data: {
            airPnr: {legs: [{flights: [out]}, {flights: [back]}], travelerInfos: [{userId, tickets: [{flightCoupons}], booking: {seats}}]},
            additionalMetadata: {
                airlineInfo: [{airlineCode: 'SV', airlineName: merchant}],
                airportInfo: [from, to].map((city) => ({
                    airportCode: CITIES[city].airport,
                    airportName: airportName(city),
                    cityName: city,
                })),
            },
        },
        summary: {
            type: FLIGHT,
            start: {date: out.departureDateTime.iso8601, shortName: out.origin, longName: airportName(from)},
            end: {date: back.arrivalDateTime.iso8601, shortName: out.destination, longName: airportName(to)},
            route: {airlineCode: 'SV412'},
        },
    };
}

/**
 * The fare grows with the stay: 3 nights cost 43,950, or $439.50.
 */
function hotel({to, day, nights}: Journey, code: string, userId: {id: string}): Offer {
    const {street, postalCode, country} = CITIES[to];
    const name = `Lantern House ${to}`;
    const [checkInDateTime, checkOutDateTime] = [at(day, '15:00'), at(dayAfter(day, nights), '11:00')];
    const address = {addressLines: [street], postalCode, locality: to, regionCode: country};
    return {
        fare: 14_650 * nights,
        merchant: name,
        data: {
            hotelPnr: {
                vendorConfirmationNumber: code,
                travelerInfos: [{userId}],
                checkInDateTime,
                checkOutDateTime,
                hotelInfo: {name, address, chainCode: 'LH', chainName: 'Lantern House'},
                numberOfRooms: 1,
                room: {roomName: 'Double room', cancellationPolicy: freeUntil(day)},
            },
        },
        summary: {
            type: HOTEL,
            start: {date: checkInDateTime.iso8601, longName: name},
            end: {date: checkOutDateTime.iso8601, longName: name},
        },
    };
}

/**
 * Takes no userId, which the shared signature in OFFERS allows. The car is fetched and returned at
 * the destination's airport, and 2 nights cost 11,800.
 */
function car({to, day, nights}: Journey, code: string): Offer {
    const [merchant, displayName] = ['Wayside Rentals', 'Compact, electric'];
    const desk = {address: {addressLines: [airportName(to), 'Arrivals hall']}};
    const [pickupDateTime, dropOffDateTime] = [at(day, '12:30'), at(dayAfter(day, nights), '16:30')];
    const carInfo = {pickupLocation: desk, dropOffLocation: desk, vendor: {name: merchant}, carSpec: {displayName, engineType: 'ELECTRIC'}};
    return {
        fare: 5_900 * nights,
        merchant,
        data: {carPnr: {vendorConfirmationNumber: code, pickupDateTime, dropOffDateTime, carInfo, cancellationPolicy: freeUntil(day)}},
        summary: {type: CAR, start: {date: pickupDateTime.iso8601}, end: {date: dropOffDateTime.iso8601}, carInfo: {name: displayName}},
    };
}

function train({from, to, day, nights}: Journey, code: string, userId: {id: string}): Offer {
    const merchant = 'Meridian Rail';
    // Both directions keep the same hours, 08:05 to 14:35, which is the stated 6 hours 30 minutes.
    const leg = (origin: City, destination: City, date: string, timetableId: string) => ({
        departAt: at(date, '08:05'),
        arriveAt: at(date, '14:35'),
        duration: {iso8601: 'PT6H30M'},
        originInfo: station(origin),
        destinationInfo: station(destination),
        vehicle: {carrierName: merchant, timetableId},
        vendorName: merchant,
        ticketNumber: code,
        allocatedSpaces: [{coachNumber: '5', seatNumber: '42'}],
    });
    const [out, back] = [leg(from, to, day, '61'), leg(to, from, dayAfter(day, nights), '64')];
    // In the ticket, legs points into legInfos and passengerRefs into passengerInfos, so one
    // ticket covers both directions for the single traveller.
    return {
        fare: 13_800,
        merchant,
        data: {railPnr: {legInfos: [out, back], tickets: [{legs: [0, 1], passengerRefs: [0]}], passengerInfos: [{userOrgId: {userId}}]}},
        summary: {
            type: TRAIN,
            start: {date: out.departAt.iso8601, longName: out.originInfo.name, shortName: out.originInfo.code},
            end: {date: back.arriveAt.iso8601, longName: out.destinationInfo.name, shortName: out.destinationInfo.code},
        },
    };
}

/**
 * The record type makes the compiler ask for a maker for each reservation type. The page draws its
 * buttons from these keys, in this order.
 */
export const OFFERS: Record<ReservationType, typeof flight> = {flight, hotel, car, train};
export const isOffered = (kind: string): kind is ReservationType => Object.hasOwn(OFFERS, kind);

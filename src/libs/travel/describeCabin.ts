import {translateLocal} from '@src/libs/formats/Localize';

const CABINS = new Map(
    Object.entries({ECONOMY: 'economy', PREMIUM_ECONOMY: 'premiumEconomy', BUSINESS: 'business', FIRST: 'first'} as const),
);

/** The name of a cabin class that comes as a code word. */
export function describeCabin(cabin: string | undefined, otherwise = translateLocal('travel.flightDetails.cabinClasses.unknown')): string {
    if (!cabin) {
        return '';
    }
    const known = CABINS.get(cabin.toUpperCase());
    return known ? translateLocal(`travel.flightDetails.cabinClasses.${known}`) : otherwise;
}

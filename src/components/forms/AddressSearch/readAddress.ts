import {ALL_COUNTRIES} from '@src/constants/const/countryNames';
import {getAddressComponents} from './getAddressComponents';
import type {Address, AddressComponent, PlaceDetails, Prediction} from './types';

const WANTED_COMPONENTS = {
    street_number: 'long_name',
    route: 'long_name',
    subpremise: 'long_name',
    locality: 'long_name',
    sublocality: 'long_name',
    postal_town: 'long_name',
    postal_code: 'long_name',
    administrative_area_level_2: 'long_name',
    administrative_area_level_1: 'short_name',
    country: 'short_name',
} as const;

/** Countries whose states are written in their short form. */
const SHORT_STATE_COUNTRIES = new Set(['US', 'CA']);

const isKnownCountry = (code: string) => Object.hasOwn(ALL_COUNTRIES, code);

/** The street in the markup of an address. A parsed document runs and loads nothing. */
function findStreet(markup: string): string {
    return new DOMParser().parseFromString(markup, 'text/html').querySelector('span.street-address')?.textContent ?? '';
}

function getState(countryCode: string, shortState: string, longState: string, county: string, city: string) {
    if (SHORT_STATE_COUNTRIES.has(countryCode)) {
        return shortState || city;
    }
    return (countryCode === 'GB' ? county : longState) || city;
}

/** Brings what the places service knows of a chosen place into the form of the client's addresses. */
export function readAddress(
    {description, terms}: Prediction,
    details: PlaceDetails & {address_components: AddressComponent[]},
    /** Whether the unit has a field of its own; else it belongs to the street. */
    hasSecondLine: boolean,
): Address {
    const parts = getAddressComponents(details.address_components, WANTED_COMPONENTS);
    const {administrative_area_level_1: longState} = getAddressComponents(details.address_components, {
        administrative_area_level_1: 'long_name',
    });
    const [countryTerm = '', stateTerm = '', cityTerm = ''] = terms.map(({value}) => value).toReversed();

    const countryCode = parts.country || (isKnownCountry(countryTerm) ? countryTerm : '');
    const city = parts.locality || parts.postal_town || parts.sublocality || cityTerm;
    const street = `${parts.street_number} ${parts.route}`.trim() || findStreet(details.adr_address);
    return {
        street: parts.subpremise && !hasSecondLine ? `${street}, ${parts.subpremise}` : street,
        street2: parts.subpremise,
        city,
        state: getState(countryCode, parts.administrative_area_level_1 || stateTerm, longState, parts.administrative_area_level_2, city),
        zipCode: parts.postal_code,
        country: isKnownCountry(countryCode) ? countryCode : '',
        lat: details.lat,
        lng: details.lng,
        address: description || details.formatted_address,
        name: details.name,
    };
}

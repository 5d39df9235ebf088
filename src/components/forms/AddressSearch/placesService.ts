/*
 * Puts two kinds of question through the client's own API root, one for proposals to a typed text
 * and one for the details of a chosen place. Both share one request function, which throws on a
 * failed HTTP status and rejects when the caller's signal aborts. The JSON is checked field by
 * field before it leaves: a text of the wrong type becomes empty, a number becomes 0, and list
 * entries that are not objects are dropped.
 */
import CONFIG from '@src/constants/CONFIG';
import {getApiRoot} from '@src/libs/server/Network/apiRoot';
import type {AddressComponent, PlaceDetails, Prediction} from './types';

type Fields = Record<string, unknown>;

/**
 * Arrays pass too, as their type is also object.
 */
const isFields = (value: unknown): value is Fields => typeof value === 'object' && value !== null;
const textOf = (value: unknown) => (typeof value === 'string' ? value : '');
const numberOf = (value: unknown) => (typeof value === 'number' ? value : 0);
const listOf = (value: unknown) => (Array.isArray(value) ? value.filter(isFields) : []);

/** Asks the places service. The client's own service passes the question on. */
async function ask(path: string, query: Record<string, string>, signal: AbortSignal): Promise<Fields> {
    const key = CONFIG.GCP_GEOLOCATION_API_KEY;
    // Spreading an empty or undefined key adds nothing, so the parameter is left out unless a key
    // is configured.
    const parameters = new URLSearchParams({...query, ...(key && {key})});
    const response = await fetch(`${getApiRoot()}api/Places/${path}?${parameters}`, {signal});
    if (!response.ok) {
        throw new Error(`The places service answered with ${response.status}`);
    }
    const answer: unknown = await response.json();
    return isFields(answer) ? answer : {};
}

interface Search {
    text: string;
    language: string;
    /** Codes of the only countries to look in. */
    countries?: readonly string[];
    locationBias?: string;
}

/** Places whose address begins like the text. */
export async function findPlaces({text, language, countries = [], locationBias}: Search, signal: AbortSignal): Promise<Prediction[]> {
    // Without a bias or countries their parameters are left out. The codes US and CA become
    // "country:US|country:CA".
    const query = {
        input: text,
        language,
        ...(locationBias && {locationbias: locationBias}),
        ...(countries.length > 0 && {components: countries.map((code) => `country:${code}`).join('|')}),
    };
    const {predictions} = await ask('place/autocomplete/json', query, signal);
    return listOf(predictions).map(({description, place_id, terms}) => ({
        description: textOf(description),
        place_id: textOf(place_id),
        terms: listOf(terms).map(({value}) => ({value: textOf(value)})),
    }));
}

function readComponent({long_name, short_name, types}: Fields): AddressComponent {
    return {long_name: textOf(long_name), short_name: textOf(short_name), types: Array.isArray(types) ? types.map(textOf) : []};
}

/** All that is known of a proposed place, or nothing when the service knows it no longer. */
export async function getPlaceDetails(placeID: string, language: string, signal: AbortSignal): Promise<PlaceDetails | undefined> {
    const {status, result} = await ask('place/details/json', {placeid: placeID, language}, signal);
    // An answer with a good HTTP status can still carry another status in its body, so that one is
    // checked as well.
    if (status !== 'OK' || !isFields(result)) {
        return undefined;
    }
    // Without a usable location both coordinates end up as 0.
    const location = isFields(result.geometry) && isFields(result.geometry.location) ? result.geometry.location : {};
    return {
        address_components: Array.isArray(result.address_components) ? listOf(result.address_components).map(readComponent) : undefined,
        lat: numberOf(location.lat),
        lng: numberOf(location.lng),
        name: textOf(result.name),
        formatted_address: textOf(result.formatted_address),
        adr_address: textOf(result.adr_address),
    };
}

/** Places that the address fields can propose, in countries that write their addresses differently. */
const PLACES = [
    {
        number: '14',
        street: 'Harbor Street',
        city: 'Portland',
        state: ['ME', 'Maine'],
        zip: '04101',
        country: ['US', 'United States'],
        at: [43.6591, -70.2568],
    },
    {
        number: '2200',
        street: 'Pine Street',
        unit: '5B',
        city: 'San Francisco',
        state: ['CA', 'California'],
        zip: '94115',
        country: ['US', 'United States'],
        at: [37.789, -122.4324],
    },
    {
        number: '81',
        street: 'Harbour Road',
        city: 'Halifax',
        state: ['NS', 'Nova Scotia'],
        zip: 'B3H 4R2',
        country: ['CA', 'Canada'],
        at: [44.6488, -63.5752],
    },
    {
        number: '9',
        street: 'Harley Lane',
        city: 'Bristol',
        state: ['England', 'England'],
        county: 'City of Bristol',
        zip: 'BS1 4DJ',
        country: ['GB', 'United Kingdom'],
        at: [51.4545, -2.5879],
    },
    {
        number: '7',
        street: 'Bryggen',
        city: 'Bergen',
        state: ['Vestland', 'Vestland'],
        zip: '5003',
        country: ['NO', 'Norway'],
        at: [60.3971, 5.3245],
    },
    {
        number: '30',
        street: 'Hafenstraße',
        city: 'Hamburg',
        state: ['HH', 'Hamburg'],
        zip: '20359',
        country: ['DE', 'Germany'],
        at: [53.5461, 9.9661],
    },
    {
        number: '14',
        street: 'Rynek Główny',
        city: 'Kraków',
        state: ['Małopolskie', 'Lesser Poland'],
        zip: '31-008',
        country: ['PL', 'Poland'],
        at: [50.0617, 19.9373],
    },
    {
        number: '1001',
        street: 'Westbrook Street',
        city: 'Portland',
        state: ['ME', 'Maine'],
        zip: '04102',
        country: ['US', 'United States'],
        at: [43.6462, -70.3093],
    },
    {
        number: '95',
        street: 'Main Street',
        city: 'Freeport',
        state: ['ME', 'Maine'],
        zip: '04032',
        country: ['US', 'United States'],
        at: [43.857, -70.1031],
    },
    {
        number: '210',
        street: 'State Street',
        city: 'Augusta',
        state: ['ME', 'Maine'],
        zip: '04330',
        country: ['US', 'United States'],
        at: [44.3072, -69.7817],
    },
] as const;

/**
 * Thanks to `as const` each place keeps its own literal type, so `'unit' in place` and `'county'
 * in place` narrow to the places that have one.
 */
type KnownPlace = (typeof PLACES)[number];

/**
 * Gives one line such as "14 Harbor Street, Portland, ME, United States". The search goes by this
 * text as well, so a change to it also changes what can be found.
 */
const describe = ({number, street, city, state: [shortState], country: [, country]}: KnownPlace) =>
    [`${number} ${street}`, city, shortState, country].join(', ');

/**
 * Each word must occur somewhere in the description, in any order and also inside a longer word:
 * "har port" finds only 14 Harbor Street in Portland. An empty text splits into one empty word,
 * which fits every place. Zip codes are not part of the description, so 04101 fits none.
 */
const matches = (place: KnownPlace, text: string) =>
    text
        .toLowerCase()
        .split(/[\s,]+/)
        .every((word) => describe(place).toLowerCase().includes(word));

/** Where an address lies, if it can mean only one of the places. */
export function locate(address: string): {lat: number; lng: number} | undefined {
    // "Portland" fits both Harbor Street and Westbrook Street and so gives undefined, while "Main
    // Street" fits only the one in Freeport and gives 43.857 and -70.1031.
    const [place, ...others] = PLACES.filter((known) => matches(known, address));
    return place && others.length === 0 ? {lat: place.at[0], lng: place.at[1]} : undefined;
}

const component = (longName: string, shortName: string, ...types: string[]) => ({long_name: longName, short_name: shortName, types});

/**
 * Unit and county get a component only where the table has them. State and country are pairs of
 * short and long name, and component takes the long one first, hence index 1 before index 0.
 */
function detail(place: KnownPlace) {
    const {number, street, city, state, zip, country, at} = place;
    return {
        name: `${number} ${street}`,
        formatted_address: describe(place),
        adr_address: `<span class="street-address">${number} ${street}</span>, <span class="locality">${city}</span>`,
        geometry: {location: {lat: at[0], lng: at[1]}},
        address_components: [
            ...('unit' in place ? [component(place.unit, place.unit, 'subpremise')] : []),
            component(number, number, 'street_number'),
            component(street, street, 'route'),
            component(city, city, 'locality', 'political'),
            ...('county' in place ? [component(place.county, place.county, 'administrative_area_level_2', 'political')] : []),
            component(state[1], state[0], 'administrative_area_level_1', 'political'),
            component(country[1], country[0], 'country', 'political'),
            component(zip, zip, 'postal_code'),
        ],
    };
}

/** Answers in place of the outside service that knows addresses. */
export function answerPlaces(path: string, query: URLSearchParams): object | undefined {
    if (path === 'place/autocomplete/json') {
        // Upper case makes a filter such as "country:us|country:ca" comparable with the codes in
        // the table: it contains COUNTRY:US and COUNTRY:CA, so places in either country pass.
        // Without a filter the country does not matter.
        const countries = (query.get('components') ?? '').toUpperCase();
        const found = PLACES.filter(
            (place) => matches(place, query.get('input') ?? '') && (!countries || countries.includes(`COUNTRY:${place.country[0]}`)),
        );
        return {
            status: found.length > 0 ? 'OK' : 'ZERO_RESULTS',
            predictions: found.map((place) => ({
                description: describe(place),
                place_id: String(PLACES.indexOf(place)),
                terms: describe(place)
                    .split(', ')
                    .map((value) => ({value})),
            })),
        };
    }
    if (path === 'place/details/json') {
        // The ID is the position in PLACES that autocomplete handed out, so reordering the table
        // changes what an ID means. A missing one becomes -1 and a word becomes NaN; no place is
        // found at either, which gives NOT_FOUND.
        const place = PLACES[Number(query.get('placeid') ?? -1)];
        return place ? {status: 'OK', result: detail(place)} : {status: 'NOT_FOUND'};
    }
    // Tells the caller that the path is neither of the two known ones, unlike a known path without
    // a result, which gets a status.
    return undefined;
}

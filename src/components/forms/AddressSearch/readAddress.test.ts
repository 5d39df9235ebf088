/*
 * Checks how the components, the terms and the markup of a place become an address. The reader
 * runs while the table is being built, so each row already holds a finished address, and the one
 * test at the end compares just the fields that the row names. The last row needs a DOMParser in
 * the test environment.
 */
import {expect, test} from 'vitest';
import {readAddress} from './readAddress';
import type {AddressComponent, Prediction} from './types';

type Part = [type: string, long: string, short?: string];

const NOWHERE = {lat: 0, lng: 0, name: 'Place', formatted_address: 'formatted', adr_address: ''};
const US: Part[] = [
    ['street_number', '2200'],
    ['route', 'Pine Street'],
    ['locality', 'San Francisco'],
    ['administrative_area_level_2', 'San Francisco County'],
    ['administrative_area_level_1', 'California', 'CA'],
    ['country', 'United States', 'US'],
    ['postal_code', '94115'],
];
/**
 * The given parts come last. Of two parts with the same type the first one that is not empty wins,
 * so a second route would change nothing.
 */
const abroad = (country: string, ...parts: Part[]): Part[] => [['route', 'High Street'], ['country', country, country], ...parts];

function read(
    parts: Part[],
    {terms = [], adr = '', hasSecondLine = false}: {terms?: string[]; adr?: string; hasSecondLine?: boolean} = {},
) {
    // A part without a short form repeats its long one. "political" is not a wanted type, so the
    // reader has to look past it.
    const address_components: AddressComponent[] = parts.map(([type, long, short = long]) => ({
        long_name: long,
        short_name: short,
        types: ['political', type],
    }));
    // The empty description makes the address fall back to the formatted one, hence "formatted" in
    // the first row.
    const prediction: Prediction = {description: '', place_id: '', terms: terms.map((value) => ({value}))};
    return readAddress(prediction, {...NOWHERE, adr_address: adr, address_components}, hasSecondLine);
}

// Terms are read from the end: CA is the country, Nova Scotia the state and Halifax the city.
// Monaco has no state, so its city stands in for it.
test.each<[string, ReturnType<typeof read>, object]>([
    [
        'the USA',
        read(US),
        {street: '2200 Pine Street', city: 'San Francisco', state: 'CA', zipCode: '94115', country: 'US', address: 'formatted'},
    ],
    [
        'Germany',
        read(abroad('DE', ['administrative_area_level_1', 'Bavaria', 'BY'], ['locality', 'Munich'])),
        {state: 'Bavaria', city: 'Munich'},
    ],
    [
        'Great Britain',
        read(abroad('GB', ['administrative_area_level_1', 'England'], ['administrative_area_level_2', 'Kent'], ['postal_town', 'Dover'])),
        {state: 'Kent', city: 'Dover'},
    ],
    ['a place without a state', read(abroad('MC', ['locality', 'Monaco'])), {state: 'Monaco'}],
    ['a unit without its own field', read([...US, ['subpremise', '5B']]), {street: '2200 Pine Street, 5B', street2: '5B'}],
    ['a unit with its own field', read([...US, ['subpremise', '5B']], {hasSecondLine: true}), {street: '2200 Pine Street', street2: '5B'}],
    [
        'what only the terms tell',
        read([['route', 'Quay']], {terms: ['Quay', 'Halifax', 'Nova Scotia', 'CA']}),
        {city: 'Halifax', state: 'Nova Scotia', country: 'CA'},
    ],
    ['an unknown country', read(abroad('XX')), {country: ''}],
    [
        'a street that only the markup has',
        read([], {adr: '<img src=x onerror="document.title=1"><span class="street-address">Pier 7 &amp; 8</span>'}),
        {street: 'Pier 7 & 8'},
    ],
])('reads the address of %s', (_name, address, expected) => {
    expect(address).toMatchObject(expected);
});

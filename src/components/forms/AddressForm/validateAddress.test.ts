/*
 * Runs validateAddress on one Norwegian address with a small change per case, and compares the
 * names of the inputs that got an error.
 */
import {expect, it} from 'vitest';
import {validateAddress} from './validateAddress';

/**
 * Valid as it stands: the first case changes nothing and expects no error.
 */
const address = {addressLine1: 'Bryggen 7', addressLine2: '', city: 'Bergen', state: '', zipPostCode: '5003', country: 'NO'};

it.each([
    ['an address without a state, where there are none', {}, []],
    ['a state of the USA that is missing', {country: 'US', zipPostCode: '78701'}, ['state']],
    ['a postal code of another country', {country: 'GB'}, ['zipPostCode']],
    ['a postal code in small letters', {country: 'GB', zipPostCode: 'sw1a 1aa'}, []],
    ['no postal code, where there are none', {country: 'AE', zipPostCode: ''}, []],
    ['no postal code, where hardly anybody has one', {country: 'HK', zipPostCode: ''}, []],
    ['no postal code, where everybody has one', {zipPostCode: ' '}, ['zipPostCode']],
    ['an empty form', {addressLine1: ' ', city: '', country: '', zipPostCode: ''}, ['addressLine1', 'city', 'country']],
])('checks %s', (_name, change, wrong) => {
    // The result can hold zipPostCode with undefined, so names without an error are dropped first.
    // Comparing sets makes their order irrelevant.
    const errors = Object.entries(validateAddress({...address, ...change})).flatMap(([name, error]) => (error ? name : []));
    expect(new Set(errors)).toEqual(new Set(wrong));
});

/*
 * Checks which inputs of a shipping address are reported as wrong, not the wording of the errors.
 * Each case changes a few fields of one valid American address.
 */
import {beforeAll, expect, test} from 'vitest';
import {IntlStore} from '@src/languages/IntlStore';
import {getShippingAddressErrors} from './getShippingAddressErrors';

/**
 * This address must stay valid as it is: the first case changes nothing and expects no errors.
 */
const ADDRESS = {
    addressLine1: '48 Cannery Wharf',
    addressLine2: '',
    city: 'Portland',
    state: 'OR',
    zipPostCode: '97201-1234',
    country: 'US',
};

beforeAll(() => IntlStore.load('en'));

test.each([
    [{}, []],
    [{zipPostCode: '9720'}, ['zipPostCode']],
    [{zipPostCode: '', state: ''}, ['state', 'zipPostCode']],
    [{country: 'GB', zipPostCode: 'ba1 1aa'}, []],
    [{country: 'IE', zipPostCode: ''}, []],
    [{country: 'IE', zipPostCode: '-12'}, ['zipPostCode']],
    [{country: 'IE', state: 'x'.repeat(33), city: 'x'.repeat(51)}, ['city', 'state']],
])('an address with %o is wrong in %o', (change, fields) => {
    // Valid inputs may appear with undefined, so they are dropped before comparing. Sorting makes
    // the order of keys irrelevant, which is why the expected names are listed alphabetically.
    const errors = Object.entries(getShippingAddressErrors({...ADDRESS, ...change}));
    expect(errors.flatMap(([field, error]) => (error ? field : [])).toSorted()).toEqual(fields);
});

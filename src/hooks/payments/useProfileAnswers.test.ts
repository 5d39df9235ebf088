/*
 * Stores a profile with two addresses and checks what the hook fills in under the form's own input
 * IDs, for different countries and requested details.
 */
import {renderHook} from '@testing-library/react';
import {expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useProfileAnswers} from './useProfileAnswers';

const ADDRESS = {street: 'a', city: 'b', state: 'c', zipCode: 'd'};

// No country means US. With DE the US address is withheld, leaving empty strings under the same
// IDs; asking for the country lifts that limit.
test.each([
    ['the last one that is current', ADDRESS, undefined, {a: '48 Cannery Wharf, Apt 2', b: 'Portland', c: 'OR', d: '97201'}],
    ['none for a form that means another country', ADDRESS, 'DE', {a: '', b: '', c: '', d: ''}],
    ['that of any country where the form asks for it', {city: 'b', country: 'e'}, 'DE', {b: 'Portland', e: 'US'}],
])('a payment form starts from the address of the profile: %s', async (_name, ids, country, answers) => {
    Lodex.init({keys: LODEXKEYS});
    const current = {
        street: '48 Cannery Wharf\nApt 2',
        city: 'Portland',
        state: 'OR',
        zip: '97201',
        country: 'United States',
        current: true,
    };
    // Both addresses are marked current, so Portland in the answers shows that the later one wins.
    await Lodex.set(LODEXKEYS.PRIVATE_PERSONAL_DETAILS, {addresses: [{...current, city: 'Salem'}, current]});
    expect(renderHook(() => useProfileAnswers(ids, country)).result.current).toEqual(answers);
});

/*
 * Checks that a draft laid over the record opens the flow at the first step whose fields are
 * missing or half typed.
 */
import {expect, test} from 'vitest';
import {getInitialSubstep, getSubstepValues} from './cardHolder';

const address = {street: 'Rruga 1\nKati 2\nlost', city: 'Tirana', state: 'Tirana', zip: '1001', country: 'Albania', current: true};
const KNOWN = {legalFirstName: 'Ilse', legalLastName: 'Brandt', dob: '1987-04-12', phoneNumber: '+12015550123', addresses: [address]};

// An empty string in a draft is a cleared field and hides the recorded value, so `{state: ''}`
// opens the address step.
test.each([
    [{}, 4],
    [{legalLastName: '', dob: ''}, 0],
    [{dob: '1987-0'}, 1],
    [{state: ''}, 2],
    [{phoneNumber: '20155'}, 3],
])('with the draft %o the flow opens at step %i', (draft, step) => {
    const values = getSubstepValues(KNOWN, draft);
    expect(values).toMatchObject({addressLine2: 'Kati 2', country: 'AL'});
    expect(getInitialSubstep(values, 1)).toBe(step);
});

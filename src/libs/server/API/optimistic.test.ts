/*
 * Applies the lists that `optimisticMerge` builds to a real store and compares the records with
 * what each outcome should leave. Two stored records are put back before each test; a change is
 * built while the cache still holds them, and `after` then plays the write: the optimistic list
 * first, the success or failure list second. That order matters, because the old values in the
 * failure list are read from the cache when the lists are built. The last test looks only at the
 * lists and applies none.
 */
import {beforeAll, beforeEach, expect, test} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {LodexData} from '@src/types/lodex/Request';
import {joinUpdates, optimisticMerge} from './optimistic';

const KEY = 'policyCategories_1';
const stored = {Food: {name: 'Food', enabled: true, unencodedName: 'Food'}};

beforeAll(() => Lodex.init({keys: LODEXKEYS}));
// `set` replaces the whole record, so marks and errors left by one test cannot reach the next.
beforeEach(async () => {
    await Lodex.set(KEY, stored);
    await Lodex.set('policy_1', {name: 'Old', connections: {}} as never);
});

/**
 * The lists arrive ready-made, so their failure part was computed before the first update here
 * changes the cache.
 */
async function after(
    key: 'policy_1' | typeof KEY,
    {optimisticData = [], successData = [], failureData = []}: LodexData,
    isAccepted: boolean,
) {
    await Lodex.update(optimisticData);
    const shown = await Lodex.get(key);
    await Lodex.update(isAccepted ? successData : failureData);
    return {shown, settled: await Lodex.get(key)};
}

test('fields are marked, confirmed, or put back with null for what was absent', async () => {
    // A function, so that the second call below reads the freshly stored record instead of the one
    // the first half has changed.
    const change = () => optimisticMerge('policy_1', {name: 'New', description: 'Added'}, {pendingFields: ['name'], error: 'wrong'});
    const accepted = await after('policy_1', change(), true);
    expect(accepted.shown).toMatchObject({name: 'New', description: 'Added', pendingFields: {name: 'update'}});
    expect(accepted.settled).toMatchObject({name: 'New', description: 'Added', pendingFields: {}, errorFields: {}});

    await Lodex.set('policy_1', {name: 'Old'} as never);
    const {settled} = await after('policy_1', change(), false);
    // `description` was absent, so the failure list holds null for it and the merge removes it.
    // The mark on `name` goes the same way, which leaves `pendingFields` as an empty object.
    expect(settled).toEqual({name: 'Old', pendingFields: {}, errorFields: {name: expect.any(Object)}});
    expect(JSON.stringify(settled)).toContain('"wrong"');
});

test.each([
    [
        'a new record loses its mark',
        {Ink: {name: 'Ink', enabled: true, pendingAction: 'add'}},
        true,
        {...stored, Ink: {name: 'Ink', enabled: true}},
    ],
    [
        'a refused new record keeps its error',
        {Ink: {name: 'Ink', enabled: true, pendingAction: 'add'}},
        false,
        {...stored, Ink: {name: 'Ink', enabled: true, pendingAction: 'add', errors: expect.any(Object)}},
    ],
    ['a deleted record goes', {Food: {pendingAction: 'delete'}}, true, {}],
    [
        'a refused deletion brings the record back',
        {Food: {pendingAction: 'delete', enabled: false}},
        false,
        {Food: {...stored.Food, errors: expect.any(Object)}},
    ],
    [
        'a refused member change puts the old value back',
        {Food: {enabled: false, pendingAction: 'update', pendingFields: {enabled: 'update'}}},
        false,
        {Food: {...stored.Food, pendingFields: {}, errors: expect.any(Object)}},
    ],
] as const)('%s', async (_name, change, isAccepted, expected) => {
    // For the refused deletion the failure list sets `pendingAction` to null, `enabled` back to
    // true and adds `errors`; `name` was never touched.
    const {settled} = await after(KEY, optimisticMerge(KEY, change as never, {error: 'wrong'}), isAccepted);
    expect(settled).toEqual(expected);
});

test('lists of several changes keep their order', () => {
    const joined = joinUpdates(optimisticMerge('policy_1', {name: 'A'}), {finallyData: []}, optimisticMerge('policy_1', {name: 'B'}));
    // Order decides the result: applied in turn, B ends up as the name.
    expect(joined.optimisticData?.map(({value}) => value)).toEqual([{name: 'A'}, {name: 'B'}]);
    expect(joined.failureData).toHaveLength(2);
});

/*
 * Checks the repair functions on plain values first and then inside a Store on an in-memory
 * IndexedDB. The cases pin down three outcomes: a sound value is passed on as it is, a damaged one
 * loses its bad parts, and one with nothing usable gives undefined. The last test shows repair at
 * work on data that was stored in an older shape.
 */
import {IDBFactory} from 'fake-indexeddb';
import {expect, it} from 'vitest';
import {Store} from '@lodex/Store';
import type {StoreOptions} from '@lodex/Store';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {repairRecord, repairStored, repairUpdates} from './repairRecord';

// In the first row 5 and 7 are no text and 'x' is no record, so they go, while the null of member
// 2 stays because it stands for a removal. Inside a list, as in the `message` row, a null is
// dropped.
it.each([
    ['personalDetailsList', {1: {accountID: 1, displayName: 5, login: 7}, 2: null, 3: 'x'}, {1: {accountID: 1}, 2: null}],
    ['report_1', {reportID: '1', reportName: {}, description: null}, {reportID: '1', description: null}],
    ['reportActions_1', {7: {message: [{html: 5, text: 'a'}, null]}}, {7: {message: [{text: 'a'}]}}],
    ['reportActionsPages_1', {a: 1}, undefined],
    ['reportDraftComment_1', {a: 1}, undefined],
    ['networkRequestQueue', [null, {command: 'AddComment'}, {}], [{command: 'AddComment'}]],
    ['activeClients', {a: 1}, undefined],
    ['currencyList', {}, undefined],
])('keeps what is usable of %s', (key, value, repaired) => expect(repairRecord(key, value)).toEqual(repaired));

it('repairs the members of a family, leaves out what is all wrong, and copies nothing that is sound', () => {
    const sound = {lodexMethod: 'merge', key: 'reportActions_1', value: {7: {message: {html: 'a'}}}} as const;
    const [first, ...others] = repairUpdates([
        sound,
        {lodexMethod: 'set', key: 'report_1', value: 5},
        {lodexMethod: 'mergeDaruzuzion', key: 'report_', value: {report_2: {reportID: '2', reportName: 5}}},
    ]);
    // `toBe` checks identity: an update with nothing to repair is not copied. The second update
    // disappears because 5 is no report.
    expect(first).toBe(sound);
    expect(others.map(({value}) => value)).toEqual([{report_2: {reportID: '2'}}]);
});

it('keeps no record of an expense with nothing wrong, and takes away the one that it had', () => {
    const violations = [{name: 'missingCategory', type: 'violation'}];
    // With repairStored an empty violations list turns into null, both as a member of a family and
    // under a key of its own.
    const [news, answer] = repairUpdates(
        [
            {
                lodexMethod: 'setDaruzuzion',
                key: 'transactionViolations_',
                value: {transactionViolations_1: [], transactionViolations_2: violations},
            },
            {lodexMethod: 'set', key: 'transactionViolations_3', value: []},
        ],
        repairStored,
    );
    expect(news?.value).toEqual({transactionViolations_1: null, transactionViolations_2: violations});
    expect(answer?.value).toBeNull();
});

it('takes over what an earlier version has set aside for each author', async () => {
    globalThis.indexedDB = new IDBFactory();
    const open = async (options?: StoreOptions) => {
        const store = new Store();
        store.init(options);
        await store.getAllKeys();
        return store;
    };
    const {SET_ASIDE_REQUESTS} = LODEXKEYS;
    const options = {listKeys: [SET_ASIDE_REQUESTS], repair: repairStored};
    // Opened without `repair`, so the older shape, lists keyed by author, is written as it is.
    await (await open()).set(SET_ASIDE_REQUESTS, {'5': [{changes: []}], '6 by 5': [{request: {command: 'AddComment'}, changes: []}]});
    const added = {author: '7', changes: []};
    // The spread needs an iterable, so this would throw if `modify` were given the record keyed by
    // author.
    await (await open(options)).modify(SET_ASIDE_REQUESTS, (stored) => [...(stored as object[]), added]);
    const earlier = [
        {author: '5', changes: []},
        {author: '6 by 5', request: {command: 'AddComment'}, changes: []},
    ];
    expect((await open(options)).getCached(SET_ASIDE_REQUESTS)).toEqual([...earlier, added]);
});

/*
 * Drives a key-value store against an in-memory IndexedDB or hand-made providers, and checks both
 * what its memory answers and what a newly opened store reads back. openStore makes most of the
 * stores; storedRecords opens a further one, so that its answer comes through storage and not from
 * the memory under test. Stores in one test share the global database and localStorage, which is
 * how two windows are played in one process. Failures come from providers whose methods reject or
 * hang, or from a small disk whose isFull flag is switched midway. A test that replaces a global,
 * a timer or a shared spy has to put it back, since beforeEach renews just the database and
 * empties localStorage.
 */
import {IDBFactory} from 'fake-indexeddb';
import {beforeEach, describe, expect, onTestFinished, test, vi} from 'vitest';
import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import {haveChanged, noteReads} from '@commonkit/Sources';
import {createSmallDisk} from '../tests/smallDisk';
import {Store} from './Store';
import type {StoreOptions} from './Store';
import {createMemoryOnlyProvider} from './storage/MemoryOnlyProvider';
import type {StorageProvider} from './storage/StorageProvider';
import type {Callback} from './Subscriptions';
import type {LostWrite} from './types';

/**
 * Each prefix names a family: report_1 is the member of report_ with the ID 1. Keys such as
 * session, locale or list_1 match no prefix and stand for themselves.
 */
const KEYS = {DARUZUZION: {REPORT: 'report_', POLICY: 'policy_', SNAPSHOT: 'snapshot_'}};

/** Opens the store as a new window, or a restart, would. */
async function openStore(options: StoreOptions = {}) {
    const store = new Store();
    // The options come last, so a test can replace even the keys, as the one about drafts does.
    // The listed member IDs are what a missing ID turns into when it is put into a key, for
    // example report_undefined.
    store.init({keys: KEYS, skippableDaruzuzionMemberIDs: ['0', 'NaN', 'undefined'], ...options});
    // The key list is there once the first read of storage has ended, so the caller gets a store
    // that knows its records. Tests about the time before that build a Store and call init
    // themselves.
    await store.getAllKeys();
    return store;
}

/** What a restart finds. */
async function storedRecords(options?: StoreOptions) {
    // The new store begins with an empty memory, so a value that the tested store merely holds,
    // without having stored it, does not show up here. Without options it reads the global
    // IndexedDB; a test that brings its own provider has to pass it or ask that provider directly.
    const store = await openStore(options);
    return Object.fromEntries(await store.multiGet([...(await store.getAllKeys())]));
}

/**
 * Fails the first calls of multiSet and lets later ones through; the other methods stay those of
 * the memory-only provider, so a test can still put records in with mergeItem without using up a
 * failure.
 */
function failingProvider(error: Error, failures = Number.POSITIVE_INFINITY) {
    const provider = createMemoryOnlyProvider();
    let left = failures;
    const multiSet = vi.fn<StorageProvider['multiSet']>(async (pairs) => {
        // Counted down before the check: with failures = 1 the first call brings left to 0 and
        // throws, the second brings it to -1 and passes. Infinity minus one stays Infinity, so the
        // default fails on each call.
        left -= 1;
        if (left >= 0) {
            throw error;
        }
        return createMemoryOnlyProvider().multiSet.call(undefined, pairs);
    });
    return {provider: {...provider, multiSet}, multiSet};
}

/**
 * The returned array is live: it fills while the store works, so register before the step under
 * test and read it after that step was awaited. Messages of other levels are left out.
 */
function collectAlerts(store: Store) {
    const alerts: string[] = [];
    store.registerLogger(({level, message}) => level === 'alert' && alerts.push(message));
    return alerts;
}

beforeEach(() => {
    // A new factory holds no databases, so nothing stored by an earlier test is found.
    // localStorage is emptied as well because the stores send their notices to other windows
    // through it.
    globalThis.indexedDB = new IDBFactory();
    localStorage.clear();
});

describe('set', () => {
    test('stores a clean value, tells its readers, and is quiet when nothing changes', async () => {
        const store = await openStore();
        const callback = vi.fn<Callback>();
        // Without the initial call, the recorded calls are changes alone and can be counted.
        store.connect({key: 'session', callback, initWithStoredValues: false});
        await store.set('session', {a: 1, b: null});
        await store.set('session', {a: 1});
        // The null field is dropped before storing, so the first set already holds {a: 1}. The
        // second set is therefore equal and brings no notice: one call in all. The third argument
        // is undefined for a plain key; readers of a whole family find the changed members there.
        expect(callback.mock.calls).toStrictEqual([[{a: 1}, 'session', undefined]]);
        // skipCacheCheck turns off the comparison with the value in memory, so the same {a: 1} is
        // announced again and the count goes from 1 to 2.
        await store.set('session', {a: 1}, {skipCacheCheck: true});
        expect(callback).toHaveBeenCalledTimes(2);
        expect(await storedRecords()).toStrictEqual({session: {a: 1}});
    });

    test('null removes, also a key that was never read before', async () => {
        await (await openStore()).set('session', {a: 1});
        // This store is used without waiting for its first read, so its memory does not know
        // session yet. A removal that looked in memory alone would find nothing to do and leave
        // {a: 1} on disk.
        const store = new Store();
        store.init({keys: KEYS});
        await store.set('session', null);
        expect(await storedRecords()).toStrictEqual({});
    });

    test('refuses a list in place of a record, and keeps waiting merges then', async () => {
        const store = await openStore();
        const alerts = collectAlerts(store);
        await store.set('session', {a: 1});
        // The merge is still waiting when the set arrives. An accepted set would discard it, as
        // the merge tests show; a refused one must not, so {b: 2} still lands on {a: 1}.
        const merged = store.merge('session', {b: 2});
        await store.set('session', [1]);
        await merged;
        expect(store.getCached('session')).toStrictEqual({a: 1, b: 2});
        expect(alerts).toStrictEqual(['[Lodex] Warning: Trying to apply "set" with array type to non-array type in the key "session"']);
    });

    test('never stores a member without a real ID', async () => {
        const store = await openStore();
        // Covers set, merge and, below, update, since each is an own way in. report_0, report_NaN
        // and report_undefined match the IDs given in openStore, and report_ is a bare prefix with
        // no ID behind it.
        await Promise.all([store.set('report_0', {a: 1}), store.merge('report_NaN', {a: 1}), store.set('report_', {a: 1})]);
        await store.update([{lodexMethod: LODEX_METHOD.MERGE, key: 'report_undefined', value: {a: 1}}]);
        expect(await storedRecords()).toStrictEqual({});
    });
});

describe('merge', () => {
    test('joins the merges of one turn: one completion, one notice', async () => {
        const store = await openStore();
        const callback = vi.fn<Callback>();
        store.connect({key: 'session', callback, initWithStoredValues: false});
        const first = store.merge('session', {a: 1, b: 1});
        const second = store.merge('session', {b: null, c: [1]});
        // Both calls get the same promise, so awaiting the first is enough. The queue is joined in
        // order: b is 1 and then null, which removes it, leaving {a: 1, c: [1]} for a single
        // notice.
        expect(second).toBe(first);
        await first;
        expect(callback).toHaveBeenCalledExactlyOnceWith({a: 1, c: [1]}, 'session', undefined);
        expect(await storedRecords()).toStrictEqual({session: {a: 1, c: [1]}});
    });

    test('gives way to a later set, and a null in the queue starts afresh', async () => {
        const store = await openStore();
        await store.multiSet({session: {old: 1}, account: {old: 1}, network: {old: 1}});
        // Three orders in one turn. For session the later set wins over both the old value and the
        // waiting merge. For account the null wipes {old: 1} before {a: 1} is applied, so old does
        // not survive. For network the null comes last, so the record is gone.
        await Promise.all([
            store.merge('session', {a: 1}),
            store.set('session', {b: 2}),
            store.merge('account', null),
            store.merge('account', {a: 1}),
            store.merge('network', {a: 1}),
            store.merge('network', null),
        ]);
        expect(await storedRecords()).toStrictEqual({session: {b: 2}, account: {a: 1}});
    });

    test('of two windows into one record loses neither change', async () => {
        const first = await openStore();
        await first.set('report_1', {name: 'a'});
        const second = await openStore();
        // Both windows begin before either is awaited, and each knows report_1 as {name: 'a'}. If
        // a window wrote its own whole record instead of its change, the later one would erase
        // pinned or unread. report_2 does not exist yet, which covers two windows creating the
        // same record.
        const mergeInto = (store: Store, change: object) => Promise.all(['report_1', 'report_2'].map((key) => store.merge(key, change)));
        await Promise.all([mergeInto(first, {pinned: true}), mergeInto(second, {unread: true})]);
        expect(await storedRecords()).toStrictEqual({
            report_1: {name: 'a', pinned: true, unread: true},
            report_2: {pinned: true, unread: true},
        });
    });
});

describe('families', () => {
    test('members are found by a field, also after they have changed, moved or gone', async () => {
        const store = await openStore();
        // The lookup goes by the value of one field, so what it finds has to follow each way a
        // record can change: a merge that leaves the field alone, one that moves it from a to b, a
        // removal, a null in the field itself and a clear.
        const find = (team: string) => store.getCachedMembersWith('report_', 'team', team);
        await store.multiSet({report_1: {team: 'a'}, report_2: {team: 'a', size: 2}, report_3: {team: 'a', size: 3}});
        expect(find('a')).toHaveLength(3);
        await store.merge('report_1', {size: 1});
        await store.merge('report_2', {team: 'b'});
        await store.set('report_3', null);
        expect([find('a'), find('b')]).toEqual([[{team: 'a', size: 1}], [{team: 'b', size: 2}]]);
        // A null removes the field from the record. report_1 still exists with {size: 1}, but it
        // must no longer be found under its former team.
        await store.merge('report_1', {team: null});
        expect(find('a')).toEqual([]);
        await store.clear();
        expect(find('b')).toEqual([]);
    });

    test('are read whole or member by member, and told only of their own changes', async () => {
        const store = await openStore();
        await store.multiSet({report_1: {id: 1}, report_2: {id: 2}, policy_1: {id: 1}});
        const whole = vi.fn<Callback>();
        const each = vi.fn<Callback>();
        const member = vi.fn<Callback>();
        // The same prefix is read in two ways. With waitForDaruzuzionCallback the reader gets one
        // call with a record of the members; without it, it gets a call for each member, here two.
        store.connect({key: 'report_', callback: whole, waitForDaruzuzionCallback: true});
        store.connect({key: 'report_', callback: each});
        store.connect({key: 'report_1', callback: member});
        // This reader was connected last, so once it has been called the two before it have had
        // their initial values too, and the counts below can be checked directly.
        await vi.waitFor(() => expect(member).toHaveBeenCalledOnce());
        expect(whole.mock.calls).toStrictEqual([[{report_1: {id: 1}, report_2: {id: 2}}, 'report_', undefined]]);
        expect(each).toHaveBeenCalledTimes(2);

        await Promise.all([store.set('policy_1', {id: 5}), store.mergeDaruzuzion('report_', {report_2: {name: 'b'}, report_3: {id: 3}})]);
        // Expected both as part of the new whole and as the third argument, which holds the
        // changed members alone. report_2 appears there with its full new value {id: 2, name:
        // 'b'}, not with the merged fragment.
        const changes = {report_2: {id: 2, name: 'b'}, report_3: {id: 3}};
        // The two changed members come as one call for the reader of the whole (1 + 1) and as two
        // calls for the reader by member (2 + 2). The change of policy_1 adds to neither, and the
        // reader of report_1 stays at one call because that member did not change.
        expect(whole).toHaveBeenCalledTimes(2);
        expect(whole).toHaveBeenLastCalledWith({report_1: {id: 1}, ...changes}, 'report_', changes);
        expect(each).toHaveBeenCalledTimes(4);
        expect(member).toHaveBeenCalledOnce();
    });

    test('hold exactly the given members after a set', async () => {
        const store = await openStore();
        await store.multiSet({report_1: {id: 1}, report_2: {id: 2}, policy_1: {id: 1}});
        // policy_1 is no member of report_, so this call must not write {id: 9}; the record keeps
        // {id: 1}. The call after it names report_2 alone, which leaves report_1 out of the
        // family.
        await store.setDaruzuzion('report_', {policy_1: {id: 9}});
        await store.setDaruzuzion('report_', {report_2: {id: 3}});
        expect(await storedRecords()).toStrictEqual({report_2: {id: 3}, policy_1: {id: 1}});
    });
});

describe('update', () => {
    test('applies a mixed list as one batch, the clear first', async () => {
        const store = await openStore();
        await store.multiSet({old: 1, report_1: {gone: true}});
        const whole = vi.fn<Callback>();
        store.connect({key: 'report_', callback: whole, waitForDaruzuzionCallback: true, initWithStoredValues: false});
        // The clear stands second but takes effect first: report_1 loses gone and still gets {a:
        // 1} from the merge listed before it. The other entries keep their order, so the set of
        // report_2 comes before its merge and gives {x: 1, y: 2}.
        await store.update([
            {lodexMethod: LODEX_METHOD.MERGE, key: 'report_1', value: {a: 1}},
            {lodexMethod: LODEX_METHOD.CLEAR, key: ''},
            {lodexMethod: LODEX_METHOD.SET, key: 'report_2', value: {x: 1}},
            {lodexMethod: LODEX_METHOD.MERGE, key: 'report_2', value: {y: 2}},
            {lodexMethod: LODEX_METHOD.MERGE_DARUZUZION, key: 'report_', value: {report_3: {z: 3}}},
            {lodexMethod: LODEX_METHOD.MULTI_SET, key: '', value: {session: {id: 1}}},
        ]);
        expect(await storedRecords()).toStrictEqual({report_1: {a: 1}, report_2: {x: 1, y: 2}, report_3: {z: 3}, session: {id: 1}});
        // Once for the clear, once for everything else.
        expect(whole).toHaveBeenCalledTimes(2);
    });

    test('a family set while storage is still being read comes before the changes beside it', async () => {
        await (await openStore()).multiSet({report_1: {id: 1}, report_2: {id: 2}});
        const store = new Store();
        store.init({keys: KEYS});
        // The store has not read its records yet, so it cannot tell at once which members the
        // family set removes. Were the merge applied first, the set would replace report_1 and
        // isPending would be lost. In the right order report_2 goes and report_1 ends with the
        // fields of both changes.
        await store.update([
            {lodexMethod: LODEX_METHOD.SET_DARUZUZION, key: 'report_', value: {report_1: {id: 1, name: 'a'}}},
            {lodexMethod: LODEX_METHOD.MERGE, key: 'report_1', value: {isPending: true}},
        ]);
        expect(await storedRecords()).toStrictEqual({report_1: {id: 1, name: 'a', isPending: true}});
    });

    test.for([{errors: null}, {errors: ['x']}])('a record set after $errors replaces the old one', async (value) => {
        const store = await openStore();
        await store.set('report_1', {errors: {old: 'x'}, name: 'a'});
        // Two merges of one record may be joined before they are applied. Reduced to {errors:
        // {new: 'y'}}, they would be laid on the stored {old: 'x'} and keep it. The null or the
        // list in between has to wipe the old errors, while name stays. Memory and disk are both
        // checked, since each has to come to the same result.
        await store.update([
            {lodexMethod: LODEX_METHOD.MERGE, key: 'report_1', value},
            {lodexMethod: LODEX_METHOD.MERGE, key: 'report_1', value: {errors: {new: 'y'}}},
        ]);
        expect(store.getCached('report_1')).toStrictEqual({errors: {new: 'y'}, name: 'a'});
        expect(await storedRecords()).toStrictEqual({report_1: {errors: {new: 'y'}, name: 'a'}});
    });

    test('keeps the copies in stored searches up to date', async () => {
        const store = await openStore();
        await store.set('snapshot_7', {data: {report_1: {name: 'a', old: 1}, report_2: {name: 'b'}, report_3: {name: 'c'}, list_1: ['x']}});
        // Each change treats the copy under data as it treats the record: a set replaces it, so
        // old goes from report_1; a merge adds total to report_2; a null removes report_3.
        // report_4 has no copy in this search, so none is added.
        await store.update([
            {lodexMethod: LODEX_METHOD.SET, key: 'report_1', value: {name: 'new'}},
            {lodexMethod: LODEX_METHOD.MERGE, key: 'report_2', value: {total: 5}},
            {lodexMethod: LODEX_METHOD.SET, key: 'report_3', value: null},
            {lodexMethod: LODEX_METHOD.SET, key: 'report_4', value: {name: 'd'}},
            {lodexMethod: LODEX_METHOD.SET, key: 'list_1', value: null},
        ]);
        const data = {report_1: {name: 'new'}, report_2: {name: 'b', total: 5}};
        // A list set to null leaves an empty list in the search instead of disappearing. That
        // keeps its place, so the set that follows can bring ['y'] back into it.
        expect(store.getCached('snapshot_7')).toStrictEqual({data: {...data, list_1: []}});
        await store.update([{lodexMethod: LODEX_METHOD.SET, key: 'list_1', value: ['y']}]);
        expect(store.getCached('snapshot_7')).toStrictEqual({data: {...data, list_1: ['y']}});
    });

    test.each([
        [
            {lodexMethod: LODEX_METHOD.MULTI_SET, key: '', value: [1]},
            'Invalid value provided in Lodex multiSet. Lodex multiSet value must be of type object.',
        ],
        [{lodexMethod: 'drop', key: 'a'}, 'Invalid lodexMethod drop in Lodex update.'],
        [
            {lodexMethod: LODEX_METHOD.SET, key: 5, value: 1},
            'Invalid number key provided in Lodex update. Lodex key must be of type string.',
        ],
    ])('throws at %o and applies nothing', async (invalid, message) => {
        const store = await openStore();
        // The round trip through JSON gives an untyped value, which lets entries that the types
        // forbid reach update.
        const updates = JSON.parse(JSON.stringify([{lodexMethod: LODEX_METHOD.SET, key: 'session', value: 1}, invalid]));
        // The error is thrown by the call itself, not through the promise, hence the function
        // around it. The valid entry for session stands before the invalid one and still must not
        // be stored, so the list has to be checked as a whole before anything is applied.
        expect(() => store.update(updates)).toThrow(message);
        expect(await storedRecords()).toStrictEqual({});
    });
});

describe('clear', () => {
    test('keeps what it is told to, restores defaults and drops waiting merges', async () => {
        const store = await openStore({initialKeyStates: {network: {isOffline: false}}});
        await store.multiSet({session: {token: 'x'}, locale: 'es', network: {isOffline: true}, report_1: {id: 1}});
        // These three are started without waiting, so their order of calling is what counts: the
        // merge before the clear is dropped and does not bring session back, while the set after
        // it survives. network returns to its initial state instead of being removed.
        const late = store.merge('session', {token: 'y'});
        const cleared = store.clear(['locale']);
        const after = store.set('account', {id: 2});
        await Promise.all([late, cleared, after]);
        const expected = {locale: 'es', network: {isOffline: false}, account: {id: 2}};
        expect(await storedRecords()).toStrictEqual(expected);
    });

    test('reaches storage that was not read yet', async () => {
        await (await openStore()).multiSet({session: {token: 'x'}, locale: 'es'});
        const store = new Store();
        store.init({keys: KEYS});
        // This change is called before the clear and waits for the first read. It must be dropped
        // with the rest, or report_1 would turn up after the clear.
        const late = store.update([{lodexMethod: LODEX_METHOD.SET_DARUZUZION, key: 'report_', value: {report_1: {id: 1}}}]);
        const cleared = store.clear(['locale']);
        // Asked while the clear is still under way: removed keys already answer null, and kept
        // ones can be read although the store had not loaded them before.
        expect(await store.get('session')).toBeNull();
        expect(await store.get('locale')).toBe('es');
        await Promise.all([late, cleared]);
        expect(await storedRecords()).toStrictEqual({locale: 'es'});
    });
});

test('a whole family counts as changed once storage has been read, also when each member was known before', async () => {
    const provider = createMemoryOnlyProvider();
    await provider.setItem('report_1', {name: 'a'});
    let readAll = () => {};
    const turn = new Promise<void>((resolve) => {
        readAll = resolve;
    });
    const store = new Store();
    // Holds back the read of the whole storage until readAll is called, while single records can
    // be read already. So the store comes to know report_1 before it knows that report_ has no
    // other members.
    store.init({keys: KEYS, storageProvider: {...provider, getAll: (...all) => turn.then(() => provider.getAll(...all))}});
    await store.get('report_1');
    // Notes which values the function reads. The family answers undefined as long as it is not
    // completely known. The later full read changes no member, yet it has to count as a change, or
    // whoever noted undefined would not be told to look again.
    const {result, reads} = noteReads(() => store.getCached('report_'));
    readAll();
    await store.getAllKeys();
    expect([result, haveChanged(reads), store.getCached('report_')]).toStrictEqual([undefined, true, {report_1: {name: 'a'}}]);
});

describe('storage that fails', () => {
    test('to clear while it is still being read loses nothing of what is kept', async () => {
        const provider = createMemoryOnlyProvider();
        await provider.multiSet(Object.entries({session: {token: 'x'}, locale: 'es'}));
        const store = new Store();
        // The full read does not end and the clear is refused, so the store can lean on neither.
        // It has to remove session in some other way and leave locale alone. The provider is asked
        // directly afterwards, because its own methods are not replaced.
        const getAll = () => new Promise<void>(() => {});
        const clear = () => Promise.reject(new Error('disk on fire'));
        store.init({keys: KEYS, storageProvider: {...provider, getAll, clear}});
        await store.clear(['locale']);
        expect(await provider.getAllKeys()).toStrictEqual(['locale']);
    });

    test('is tried six times; the loss is reported, the value stays, the write completes', async () => {
        const {provider, multiSet} = failingProvider(new Error('disk on fire'));
        const onWriteLost = vi.fn<(write: LostWrite) => void>();
        const store = await openStore({storageProvider: provider, onWriteLost});
        const alerts = collectAlerts(store);
        await store.set('session', {a: 1});
        // One first attempt and five retries. The set resolves nevertheless: the caller goes on
        // with the value in memory, and the loss reaches onWriteLost instead.
        expect(multiSet).toHaveBeenCalledTimes(6);
        expect(onWriteLost).toHaveBeenCalledExactlyOnceWith({keys: ['session'], error: expect.any(Error)});
        expect(store.getCached('session')).toStrictEqual({a: 1});
        expect(alerts.at(-1)).toContain('Storage operation failed after 5 retries.');
    });

    test('and is full gives up the record used longest ago, never one that is being read', async () => {
        const {provider, multiSet} = failingProvider(new DOMException('Quota exceeded', 'QuotaExceededError'), 1);
        provider.removeItems = vi.fn<StorageProvider['removeItems']>(provider.removeItems);
        // mergeItem puts the records in because multiSet is the method that fails once; using it
        // here would spend the failure before the store is tested.
        await provider.mergeItem('report_1', {id: 1});
        await provider.mergeItem('report_2', {id: 2});
        await provider.mergeItem('report_3', {id: 3});
        const store = await openStore({storageProvider: provider, evictableKeys: ['report_']});
        // report_1 has a reader and cannot be given away, and report_2 was used last, which leaves
        // report_3 to go. The first multiSet fails for lack of space, report_3 is given up and the
        // second one passes: two calls.
        store.recentKeys.block('report_1');
        store.recentKeys.touch('report_2');
        await store.set('session', {a: 1});
        expect(multiSet).toHaveBeenCalledTimes(2);
        expect(Object.keys(store.getCachedDaruzuzion('report_'))).toStrictEqual(['report_1', 'report_2']);
    });

    test('since the disk is full stores everything once there is room again', async () => {
        // Registered before the disk is made, so that the spies are also restored when an
        // assertion below throws.
        onTestFinished(() => void vi.restoreAllMocks());
        const disk = createSmallDisk();
        const onWriteLost = vi.fn<(write: LostWrite) => void>();
        const store = await openStore({onWriteLost, evictableKeys: ['report_']});
        await Promise.all([store.set('session', {a: 1}), store.set('report_2', {id: 2})]);
        disk.isFull = true;
        await Promise.all([store.set('session', {a: 2}), store.set('draft', 'Half a thought'), store.get('missing')]);
        expect(onWriteLost.mock.calls.flatMap(([{keys}]) => keys).toSorted()).toStrictEqual(['draft', 'session']);
        await store.set('later', true);
        disk.isFull = false;
        await store.set('report_1', {id: 1});
        // Does what the handler for lost writes is there for: modify with an unchanged value
        // stores once more what memory holds. The list of calls is read here, after later was set,
        // so it includes keys reported since the check above.
        for (const [{keys}] of onWriteLost.mock.calls) {
            await Promise.all(keys.map((key) => store.modify(key, (value) => value)));
        }
        const records = {draft: 'Half a thought', later: true, report_1: {id: 1}, report_2: {id: 2}, session: {a: 2}};
        expect(await storedRecords()).toStrictEqual(records);
    });

    // Each row gives the change made while the disk is full and what a restart may find
    // afterwards. The old records are still on that disk, so a removal known to memory alone would
    // let them come back.
    test.each<[string, (store: Store) => Promise<unknown>, object]>([
        ['removed', (store) => store.multiSet({draft: null, session: null}), {report_1: {id: 1}, waiting: [{id: 1}]}],
        ['cleared', (store) => store.clear(['report_1']), {report_1: {id: 1}}],
        ['cleared after its list was emptied', (store) => store.set('waiting', []).then(() => store.clear()), {}],
    ])('since the disk is full keeps nothing for good that was %s meanwhile', async (_how, remove, records) => {
        onTestFinished(() => void vi.restoreAllMocks());
        const disk = createSmallDisk();
        const onWriteLost = vi.fn<(write: LostWrite) => void>();
        const store = await openStore({onWriteLost, listKeys: ['waiting']});
        await store.multiSet({draft: 'Sent by now', session: {a: 1}, report_1: {id: 1}, waiting: [{id: 1}]});
        disk.isFull = true;
        await remove(store);
        disk.isFull = false;
        for (const [{keys}] of onWriteLost.mock.calls) {
            // A removed key is undefined in memory, and a change that returns undefined leaves the
            // record as it is. The null turns it into a removal that is written; without it draft
            // could stay on the disk.
            await Promise.all(keys.map((key) => store.modify(key, (value) => value ?? null)));
        }
        expect(await storedRecords({listKeys: ['waiting']})).toStrictEqual(records);
    });

    test('to take a merge is told to nobody but the handler, and keeps no change after it from being made', async () => {
        const onWriteLost = vi.fn<(write: LostWrite) => void>();
        const provider = createMemoryOnlyProvider();
        await provider.setItem('session', {a: 1});
        const refuse = () => Promise.reject(new Error('disk on fire'));
        const store = new Store();
        // Both the merge and the full write are refused, so {b: 2} cannot reach the disk in either
        // form, while reading still works.
        store.init({onWriteLost, storageProvider: {...provider, multiMerge: refuse, multiSet: refuse}});
        const merging = store.merge('session', {b: 2});
        // Called while the merge is pending. It has to build on {a: 1, b: 2}, and the failure of
        // that merge must not reject it. The merge itself resolves too, so its caller learns
        // nothing of the loss.
        await store.modify('session', (session) => ({...(session as object), c: 3}));
        await expect(merging).resolves.toBeUndefined();
        expect(onWriteLost).toHaveBeenCalledWith({keys: ['session'], error: new Error('disk on fire')});
        expect(store.getCached('session')).toStrictEqual({a: 1, b: 2, c: 3});
    });

    test('since the disk was full takes nothing more before the browser has room for a new log', async () => {
        const put = vi.fn<() => Promise<void>>();
        vi.stubGlobal('navigator', {storage: {estimate: async () => ({usage: 1})}});
        vi.stubGlobal('caches', {open: async () => ({put, delete: async () => true}), delete: async () => true});
        // Fakes the clock but not the timers, so database requests and promises go on normally
        // while the test decides how much time has passed.
        vi.useFakeTimers({toFake: ['Date']});
        onTestFinished(() => void vi.useRealTimers().unstubAllGlobals().restoreAllMocks());
        const disk = createSmallDisk();
        const store = await openStore();
        await store.set('draft', 'Half');
        disk.isFull = true;
        await store.set('draft', 'Half a thought');
        disk.isFull = false;
        // The disk has room again, but the cache refuses the put. Writing has to stay shut in that
        // state, even though IndexedDB itself would accept the record.
        put.mockRejectedValue(new DOMException('Unexpected internal error', 'UnknownError'));
        await store.set('later', true);
        // Looks into the database without opening another store. later is absent and draft is
        // still the value from before the disk was full.
        expect(await disk.use((records) => records.getAllKeys())).toStrictEqual(['draft']);
        expect(await disk.use((records) => records.get('draft'))).toBe('Half');
        put.mockResolvedValue();
        // The put now succeeds and the clock is two seconds on, so the next write gets through.
        // Only draft is handed over again, which is why later is missing from what the restart
        // finds.
        vi.setSystemTime(Date.now() + 2000);
        await store.modify('draft', (draft) => draft);
        expect(await storedRecords()).toStrictEqual({draft: 'Half a thought'});
    });

    test.each<[string, (store: Store) => Promise<unknown>, object]>([
        ['a record', (store) => store.set('later', true), {later: true, session: {a: 1}, waiting: [{id: 1}, {id: 2}]}],
        [
            'one more entry of a list',
            (store) => store.set('waiting', [...(store.getCached('waiting') as object[]), {id: 3}]),
            {session: {a: 1}, waiting: [{id: 1}, {id: 2}, {id: 3}]},
        ],
    ])('and comes back empty while it takes %s gets all again that memory holds', async (_what, write, records) => {
        // Memory is the only place left that holds the older records. The write that meets the
        // empty database must report them as lost, so that the loop below can store them again
        // along with the new one.
        const onWriteLost = vi.fn<(write: LostWrite) => void>();
        const store = await openStore({onWriteLost, listKeys: ['waiting']});
        await Promise.all([store.set('session', {a: 1}), store.set('waiting', [{id: 1}, {id: 2}])]);
        await new Promise((resolve) => {
            // A deletion succeeds once the open connections to the database have closed, so this
            // waits until the store has let go of its own. Its next write then meets a database
            // without records.
            indexedDB.deleteDatabase('LodexDB').onsuccess = resolve;
        });
        await write(store);
        for (const [{keys}] of onWriteLost.mock.calls) {
            await Promise.all(keys.map((key) => store.modify(key, (value) => value)));
        }
        // For the list this tells whether the whole of it was written: had just the added entry
        // been stored, the restart would find [{id: 3}] without the first two.
        expect(await storedRecords({listKeys: ['waiting']})).toStrictEqual(records);
    });

    test('in one record costs that record alone, which can be written again', async () => {
        const provider = createMemoryOnlyProvider();
        const records = Object.fromEntries(Array.from({length: 9}, (_value, id) => [`report_${id + 1}`, {id}]));
        await provider.multiSet(Object.entries({...records, session: {a: 1}}));
        const fail = () => Promise.reject(new DOMException('Failed to read large value', 'DataError'));
        // A request fails as a whole when report_4 is among its keys, and the full read fails in
        // any case. The store therefore has to ask for smaller groups to find the one broken
        // record and save the other nine.
        const multiGet: StorageProvider['multiGet'] = (keys) => (keys.includes('report_4') ? fail() : provider.multiGet(keys));
        const store = new Store();
        const onRecordsLost = vi.fn<(keys: readonly string[]) => void>();
        store.init({keys: KEYS, storageProvider: {...provider, isPersistent: true, getAll: fail, multiGet}, onRecordsLost});
        const {report_4: _broken, ...others} = records;
        expect([await store.get('report_4'), await store.get('session')]).toStrictEqual([null, {a: 1}]);
        expect(onRecordsLost).toHaveBeenCalledExactlyOnceWith(['report_4']);
        expect(store.getCachedDaruzuzion('report_')).toStrictEqual(others);
        // The lost record counts as absent, so the change gets undefined and may write a new one.
        // The provider then holds {wasThere: false}, which shows that the key is usable again.
        await store.modify('report_4', (stored) => ({wasThere: stored !== undefined}));
        expect(await provider.getItem('report_4')).toStrictEqual({wasThere: false});
    });

    test('for a moment only costs nothing, and what stays broken leaves it', async () => {
        vi.useFakeTimers({toFake: ['setTimeout']});
        onTestFinished(() => void vi.useRealTimers());
        const provider = createMemoryOnlyProvider();
        await provider.multiSet(Object.entries({broken: 'x', draft: 'Half a thought', report_1: {id: 1}, report_2: {id: 2}}));
        const fail = () => Promise.reject(new DOMException('Internal error', 'UnknownError'));
        // The list is read at the time of each request, so reassigning it below repairs three of
        // the records while the store is running.
        let unreadable = ['broken', 'draft', 'report_1', 'report_2'];
        const multiGet: StorageProvider['multiGet'] = (keys) =>
            keys.some((key) => unreadable.includes(key)) ? fail() : provider.multiGet(keys);
        const onRecordsLost = vi.fn<(keys: readonly string[]) => void>();
        const store = await openStore({storageProvider: {...provider, isPersistent: true, getAll: fail, multiGet}, onRecordsLost});
        await store.set('report_1', {id: 1, isNew: true});
        // The stored {id: 2} cannot be read yet, so the merge must not be taken for the whole
        // record. Once the read succeeds, both parts have to be there: {id: 2, isNew: true}. The
        // set of report_1 needs no such care, as it replaces what was stored.
        await store.merge('report_2', {isNew: true});
        unreadable = ['broken'];
        // Runs the retries at once instead of waiting for them. After that, broken has been
        // removed from storage and the three readable keys remain.
        await vi.runAllTimersAsync();
        await expect.poll(() => provider.getAllKeys()).toStrictEqual(['draft', 'report_1', 'report_2']);
        expect(store.getCached('draft')).toBe('Half a thought');
        expect(store.getCachedDaruzuzion('report_')).toStrictEqual({report_1: {id: 1, isNew: true}, report_2: {id: 2, isNew: true}});
        // What they have missed meanwhile is to be loaded
        await expect.poll(() => onRecordsLost.mock.lastCall).toStrictEqual([['draft', 'report_1', 'report_2']]);
    });

    test('a database that does not open leaves a working store in memory, and that is reported once', async () => {
        vi.spyOn(console, 'error').mockReturnValueOnce(undefined);
        vi.spyOn(indexedDB, 'open').mockImplementation(() => {
            const request: Partial<IDBOpenDBRequest> = {error: new DOMException('Internal error', 'UnknownError')};
            // The error comes in a microtask, after the code that called open has had time to put
            // its handler on the request. The spy sits on the factory of this test, which
            // beforeEach replaces for the next one.
            queueMicrotask(() => request.onerror?.call(request as IDBOpenDBRequest, new Event('error')));
            return request as IDBOpenDBRequest;
        });
        const onStorageLost = vi.fn<() => void>();
        // A cipher that gives no answer would leave a set of session hanging if the store still
        // encrypted it. That the calls below finish shows that the store in memory does not wait
        // for the cipher.
        const neverAnswers = () => new Promise<never>(() => {});
        const cipher = {encrypt: neverAnswers, decrypt: neverAnswers, renewKey: () => undefined};
        const store = await openStore({onStorageLost, secretKeys: ['session'], cipher});
        await store.set('session', {a: 1});
        await store.modify('session', (stored) => ({...(stored as object), b: 2}));
        expect(await store.get('session')).toStrictEqual({a: 1, b: 2});
        expect(onStorageLost).toHaveBeenCalledOnce();
    });
});

describe('two windows', () => {
    /** The platform tells every other window of a change; here all stores share one window, so each notice is sent by hand. */
    function deliverNotices() {
        vi.stubGlobal('localStorage', {
            setItem: (key: string, newValue: string) => window.dispatchEvent(new StorageEvent('storage', {key, newValue})),
            removeItem: (key: string) => window.dispatchEvent(new StorageEvent('storage', {key, newValue: null})),
        });
    }

    test('see each other write, clear and add to one list at once', async () => {
        deliverNotices();
        const first = await openStore({memoryOnlyKeys: ['pin']});
        const second = await openStore({memoryOnlyKeys: ['pin']});
        const callback = vi.fn<Callback>();
        second.connect({key: 'session', callback});
        await first.set('session', {a: 1});
        await vi.waitFor(() => expect(callback).toHaveBeenLastCalledWith({a: 1}, 'session', undefined));

        // The new list is worked out from what modify hands in, not from the caller's memory. With
        // four additions started at once from two stores, an addition that read an outdated list
        // would drop an entry; expected is [1, 2, 3, 4], in the order of calling.
        const add = (store: Store, entry: number) =>
            store.modify('queue', (stored) => [...(Array.isArray(stored) ? (stored as number[]) : []), entry]);
        await Promise.all([add(first, 1), add(second, 2), add(first, 3), add(second, 4)]);
        expect(await storedRecords()).toMatchObject({queue: [1, 2, 3, 4]});

        // pin lives in memory alone, so there is no stored record whose removal could tell the
        // second window. The clear itself has to reach it.
        await second.set('pin', '1234');
        await first.clear();
        await vi.waitFor(() => expect(callback).toHaveBeenLastCalledWith(undefined, 'session', undefined));
        await vi.waitFor(() => expect(second.getCached('pin')).toBeUndefined());
        vi.unstubAllGlobals();
    });

    test('take over what belongs together at once, though its notice comes later', async () => {
        const notices: string[] = [];
        // Notices are collected instead of delivered, so the second window knows nothing of the
        // later writes until the test hands one over.
        vi.stubGlobal('localStorage', {setItem: (_key: string, notice: string) => notices.push(notice), removeItem: () => undefined});
        const [first, second] = [await openStore(), await openStore()];
        await first.set('queue', ['Create report_1']);
        await vi.waitFor(() => expect(notices).toHaveLength(1));
        // Names the records to be read together with queue, depending on its value: none while it
        // has entries, report_1 when it is gone.
        second.readAlong('queue', (queue) => (queue ? [] : ['report_1']));
        await first.set('report_1', {name: 'Taxi'});
        await first.set('queue', null);
        // Delivers the first notice alone, after report_1 was written and queue removed. The
        // second window then finds the queue gone on disk and has to fetch report_1 in the same
        // step, since no notice of report_1 has come. Otherwise it would show neither the waiting
        // entry nor its result.
        window.dispatchEvent(new StorageEvent('storage', {key: 'SYNC_LODEX', newValue: notices[0]}));
        await vi.waitFor(() => expect(second.getCached('report_1')).toStrictEqual({name: 'Taxi'}));
        vi.unstubAllGlobals();
    });

    test('each keep their own draft, and lose it when one clears', async () => {
        deliverNotices();
        const options = {ownKeys: ['draft_'], keys: {DARUZUZION: {DRAFT: 'draft_'}}};
        const [first, second] = [await openStore(options), await openStore(options)];
        await first.set('draft_1', {amount: 12, payer: 'Ada'});
        await second.set('draft_1', {amount: 34});
        // The disk last received the draft of the second window, {amount: 34}. The merge has to
        // build on the first window's own {amount: 12, payer: 'Ada'}, and it stores that whole
        // draft, which is what a restart finds below.
        await first.merge('draft_1', {merchant: 'Taxi'});
        // The notice of a later write shows that there was none of the earlier ones.
        await second.set('session', {a: 1});
        await vi.waitFor(() => expect(first.getCached('session')).toStrictEqual({a: 1}));
        expect([first, second].map((store) => store.getCached('draft_1'))).toStrictEqual([
            {amount: 12, payer: 'Ada', merchant: 'Taxi'},
            {amount: 34},
        ]);
        expect(await storedRecords()).toMatchObject({draft_1: {amount: 12, payer: 'Ada', merchant: 'Taxi'}});
        await second.clear();
        await vi.waitFor(() => expect(first.getCached('draft_1')).toBeUndefined());
        vi.unstubAllGlobals();
    });

    test('one that has lost its database keeps its records when the other writes', async () => {
        deliverNotices();
        // Hands one record to the store while the provider behind it holds none, as when a window
        // keeps in memory what its database has lost. Looking session up again after a notice
        // would find nothing, and that must not count as a removal.
        const getAll: StorageProvider['getAll'] = async (take) => void take([['session', {a: 1}]]);
        const lost = await openStore({storageProvider: {...createMemoryOnlyProvider(), getAll}});
        await (await openStore()).set('session', {b: 2});
        // That nothing changes cannot be awaited as an event, so the test gives the notice fifty
        // milliseconds to take effect.
        await new Promise((resolve) => setTimeout(resolve, 50));
        expect(lost.getCached('session')).toStrictEqual({a: 1});
        vi.unstubAllGlobals();
    });

    test.each<[string, () => IDBOpenDBRequest]>([
        ['has lost its database', () => indexedDB.deleteDatabase('LodexDB')],
        ['has lost the records in it', () => indexedDB.open('LodexDB', 9)],
    ])('both keep their records where the browser %s, whichever is the first to see it', async (_loss, lose) => {
        const onWriteLost = vi.fn<(write: LostWrite) => void>();
        const [first, second] = [await openStore(), await openStore({onWriteLost})];
        await first.set('session', {a: 1});
        // Makes the second store take session from the disk, so that both hold it in memory before
        // the loss.
        await second.refresh(['session']);
        await new Promise<void>((resolve) => {
            const request = lose();
            // Applies to the second way of losing: opening with a higher version allows the object
            // store to be removed while the database remains. A deletion does not raise this
            // event.
            request.onupgradeneeded = () => request.result.deleteObjectStore('keyvaluepairs');
            request.onsuccess = () => {
                // A deletion has no connection as its result, hence the question mark. An opened
                // one has to be closed, or it would stand in the way of a later deletion or
                // upgrade.
                request.result?.close();
                resolve();
            };
        });
        // The first store meets the loss before the second, so the second comes to a database that
        // may already have been made anew. Neither may take the missing record for one that was
        // removed on purpose.
        for (const store of [first, second]) {
            await store.refresh(['session']);
            expect(store.getCached('session')).toStrictEqual({a: 1});
        }
        expect(onWriteLost).toHaveBeenCalledWith(expect.objectContaining({keys: ['session']}));
    });

    test('what one removes while the other still reads stays away', async () => {
        deliverNotices();
        const provider = createMemoryOnlyProvider();
        await provider.multiSet([
            ['report_1', {id: 1}],
            ['report_2', {id: 2}],
        ]);
        const first = await openStore({storageProvider: provider});
        const second = new Store();
        let endReading = () => {};
        const reading = new Promise<void>((resolve) => {
            endReading = resolve;
        });
        // Hands over the records at once but does not finish until endReading is called. The
        // second store thus already holds report_1 while its first read is still running.
        const getAll: StorageProvider['getAll'] = (take) => provider.getAll(take).then(() => reading);
        second.init({keys: KEYS, storageProvider: {...provider, isPersistent: true, getAll}});
        // Gives the records time to arrive before the first window removes one; the same wait
        // after the removal lets its notice take effect. When the read then ends, the outdated
        // report_1 must not be put back.
        await new Promise((resolve) => setTimeout(resolve));
        await first.set('report_1', null);
        await new Promise((resolve) => setTimeout(resolve));
        endReading();
        expect(await second.getAllKeys()).toStrictEqual(new Set(['report_2']));
        vi.unstubAllGlobals();
    });

    test('what one writes does not come back where the other has just cleared it', async () => {
        deliverNotices();
        const provider = {...createMemoryOnlyProvider(), isPersistent: true};
        const first = await openStore({storageProvider: provider});
        let endReading = () => {};
        const reading = new Promise<void>((resolve) => {
            endReading = resolve;
        });
        // Reads the value at once but delivers it later: finally waits for the promise it is given
        // and then passes on the original result. So {a: 1} is still on its way when the second
        // window clears, and it has to be thrown away on arrival.
        const multiGet = vi.fn<StorageProvider['multiGet']>((keys) => provider.multiGet(keys).finally(() => reading));
        const second = await openStore({storageProvider: {...provider, multiGet}});
        await first.set('session', {a: 1});
        await vi.waitFor(() => expect(multiGet).toHaveBeenCalled());
        // From here on the notices are no longer passed on by hand, so what follows depends on the
        // second store alone.
        vi.unstubAllGlobals();
        await second.clear();
        endReading();
        await new Promise((resolve) => setTimeout(resolve));
        expect(await second.getAllKeys()).toStrictEqual(new Set());
    });
});

describe('a record that is hidden by what is laid over it', () => {
    const openHidden = async (value: unknown) => {
        const store = await openStore();
        await store.set('report_1', value);
        // Lays a removal over the record: getCached finds nothing, while getStored still has the
        // value. layOver replaces what was laid over before, so an empty list uncovers the record
        // again.
        await store.layOver([[{lodexMethod: LODEX_METHOD.SET, key: 'report_1', value: null}]]);
        return store;
    };

    test.each<[string, (store: Store) => Promise<void>]>([
        ['a clear', (store) => store.clear()],
        ['a new set of its family', (store) => store.setDaruzuzion('report_', {})],
    ])('goes with %s', async (_name, remove) => {
        const store = await openHidden({id: 1});
        await remove(store);
        // Uncovers what lies beneath. Had the removal gone by what can be seen, it would have
        // found no report_1 and skipped it, and {id: 1} would come back here.
        await store.layOver([]);
        expect(store.getCached('report_1')).toBeUndefined();
    });

    test('does not come back with what is written in its place, and stays when it is only stored again', async () => {
        const store = await openHidden('sent');
        const onCoveredChange = vi.fn<() => void>();
        store.onCoveredChange(onCoveredChange);
        await store.modify('report_1', () => undefined);
        // The function is handed undefined because the record is hidden, and its null says no more
        // than that. This counts as storing the same state again, so the value beneath stays and
        // no covered change is reported.
        await store.modify('report_1', (value) => value ?? null);
        expect([store.getStored('report_1'), onCoveredChange.mock.calls]).toEqual(['sent', []]);
        // A real change starts from what can be seen, which is nothing, and replaces the hidden
        // value. The result is 'new' and not 'sentnew'.
        await store.modify('report_1', (value) => `${(value as string | undefined) ?? ''}new`);
        expect(store.getStored('report_1')).toBe('new');
    });
});

test('what is laid over a chat of thousands is worked out from the entries that it names', async () => {
    const store = await openStore();
    await store.set('report_1', {old: {text: 'A'}, gone: {text: 'B'}, other: {text: 'C'}});
    const change = (value: unknown) => [{lodexMethod: LODEX_METHOD.MERGE, key: 'report_1', value}];
    // Two layers, applied in order: the first removes gone and gives old a pendingAction, the
    // second changes its text from A to D and adds new. The entry other is named by neither and
    // comes through as stored.
    await store.layOver([change({gone: null, old: {pendingAction: 'update'}}), change({old: {text: 'D'}, new: {text: 'E'}})]);
    expect(store.getCached('report_1')).toStrictEqual({old: {text: 'D', pendingAction: 'update'}, other: {text: 'C'}, new: {text: 'E'}});
});

test('ten thousand readers of other keys are not woken', async () => {
    const store = await openStore();
    const others = vi.fn<Callback>();
    for (let id = 1; id <= 10_000; id += 1) {
        // Without initial values, a call of this reader could come only from the set below, so
        // zero calls proves that it was not woken.
        store.connect({key: `report_${id}`, callback: others, initWithStoredValues: false});
    }
    const own = vi.fn<Callback>();
    store.connect({key: 'policy_1', callback: own, initWithStoredValues: false});
    await store.set('policy_1', {id: 1});
    expect(own).toHaveBeenCalledOnce();
    expect(others).not.toHaveBeenCalled();
});

test('changes show over what is stored, and give way to what is changed by hand, not to what is stored once more', async () => {
    const store = await openStore();
    const covered = vi.fn<(key: string) => void>();
    store.onCoveredChange(covered);
    await store.set('policy_1', {name: 'Pine', owner: 'Ada'});
    await store.layOver([[{lodexMethod: LODEX_METHOD.MERGE, key: 'policy_1', value: {name: 'Harbor'}}]]);
    // isBeneath sends the change to the stored record, under the layer. The stored name becomes
    // Elm while Harbor is still shown; owner is not covered, so Bo shows in both.
    await store.update([{lodexMethod: LODEX_METHOD.MERGE, key: 'policy_1', value: {name: 'Elm', owner: 'Bo'}}], {isBeneath: true});
    await store.modify('policy_1', () => undefined);
    // Returns the visible record, Harbor included, yet Harbor must not sink into storage. An
    // unchanged result stores the record beneath once more and reports no covered change.
    await store.modify('policy_1', (policy) => policy);
    expect([store.getCached('policy_1'), store.getStored('policy_1')]).toEqual([
        {name: 'Harbor', owner: 'Bo'},
        {name: 'Elm', owner: 'Bo'},
    ]);
    expect(await storedRecords()).toMatchObject({policy_1: {name: 'Elm', owner: 'Bo'}});
    expect(covered).not.toHaveBeenCalled();
    // A change by hand touches a covered field, so onCoveredChange is told once. When the layer is
    // lifted below, the name is Oak and not the Elm that was stored before.
    await store.merge('policy_1', {name: 'Oak'});
    expect(covered).toHaveBeenCalledOnce();
    await store.layOver([]);
    expect(store.getCached('policy_1')).toEqual({name: 'Oak', owner: 'Bo'});
});

test('a copy that only a waiting change has put among the results of a search follows later changes', async () => {
    const store = await openStore();
    await store.set('snapshot_7', {data: {}});
    const change = (key: string, value: unknown) => [{lodexMethod: LODEX_METHOD.MERGE, key, value}];
    const made = change('snapshot_7', {data: {report_1: {total: 1}}});
    await store.layOver([made]);
    // The list replaces the former one, so made has to be given again. The stored search has no
    // copy of report_1; the second change has to find the one that the layer before it has just
    // added, and raise its total from 1 to 2.
    await store.layOver([made, change('report_1', {total: 2})]);
    expect(store.getCached('snapshot_7')).toEqual({data: {report_1: {total: 2}}});
});

test('a copy that has just come among the results of a search follows what is changed in the same turn', async () => {
    const store = await openStore();
    await store.set('snapshot_7', {data: {}});
    const change = (key: string, value: unknown) => [{lodexMethod: LODEX_METHOD.MERGE, key, value}];
    // The second update is called before the first is finished, so the copy of report_1 is still
    // in the waiting change and not yet in the search. It has to be found there, or its total
    // would remain 1.
    await Promise.all([store.update(change('snapshot_7', {data: {report_1: {total: 1}}})), store.update(change('report_1', {total: 2}))]);
    expect(store.getCached('snapshot_7')).toEqual({data: {report_1: {total: 2}}});

    // A search that fails leaves no results, and a later change no fragment of one
    await Promise.all([store.update(change('snapshot_7', {data: []})), store.update(change('report_1', {total: 3}))]);
    expect(store.getCached('snapshot_7')).toEqual({data: []});
});

test('what is typed while the disk is being read stays, also when that takes longer since other records go with it', async () => {
    const provider = {...createMemoryOnlyProvider(), isPersistent: true};
    // The arrow looks readSlowly up when it is called. Passing the constant directly would throw,
    // as it is initialised further down.
    const store = await openStore({storageProvider: {...provider, multiGet: (keys) => readSlowly(keys)}});
    let typeMeanwhile: (() => void) | undefined;
    const readSlowly: StorageProvider['multiGet'] = async (keys) => {
        const pairs = await provider.multiGet(keys);
        // The values have been read from the provider but not yet handed to the store. Typing at
        // this point puts a newer draft in memory than the one that the running change is waiting
        // for.
        if (keys.includes('place')) {
            typeMeanwhile?.();
        }
        return pairs;
    };
    store.readAlong('draft', () => ['place']);
    await store.set('draft', 'Half');
    typeMeanwhile = () => {
        // Cleared first, so that the typing happens once: the set could cause another read that
        // includes place, which would type again.
        typeMeanwhile = undefined;
        void store.set('draft', 'Half a thought');
    };
    const seen: unknown[] = [];
    // The function has to see the typed draft, not the 'Half' that was current when modify was
    // called. It returns undefined, so it changes nothing.
    await store.modify('draft', (draft) => void seen.push(draft));
    expect([seen, store.getCached('draft')]).toEqual([['Half a thought'], 'Half a thought']);
});

test('a fault before a notice keeps nobody from hearing it, nor of the next', async () => {
    const consoleError = vi.spyOn(console, 'error').mockReturnValue(undefined);
    onTestFinished(() => consoleError.mockRestore());
    const store = await openStore();
    // Runs ahead of the notices and throws each time. Two sets are needed to show that neither the
    // notice at hand nor the one after it is lost.
    store.beforeNotice(() => {
        throw new Error('Not to be reckoned');
    });
    const callback = vi.fn<Callback>();
    store.connect({key: 'session', callback, initWithStoredValues: false});
    await store.set('session', {a: 1});
    await store.set('session', {a: 2});
    expect(callback.mock.calls.map(([value]) => value)).toEqual([{a: 1}, {a: 2}]);
});

test('a list that goes to the disk first waits for no record that waits for it', async () => {
    const store = await openStore();
    await store.set('queue', ['first']);
    store.readAlong('queue', () => ['report_1', 'report_2']);
    const stored = store.modify('queue', () => ['second']);
    // Lets other writes wait until queue is stored. The change of queue in turn reads report_1
    // along, for which a merge is waiting from the next line on. If it waited for that merge, each
    // would wait for the other.
    store.storeFirst('queue', stored);
    void store.merge('report_1', {name: 'Typed'});
    // The time limit of this test is shorter than the time after which waiting writes go by
    // themselves, so a circle shows up as a timeout and not as a slow success.
    await stored;
    expect(await storedRecords()).toMatchObject({queue: ['second'], report_1: {name: 'Typed'}});
    // What waits goes by itself after twenty seconds.
}, 10_000);

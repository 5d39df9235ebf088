/*
 * Runs whole stores against an in-memory IndexedDB to check how a list fares whose entries are
 * stored one by one. Each store opened on the same database plays a restart or another window: it
 * shares the disk with the others but not their cache. Changes go through `modify`, after which
 * the tests compare the cached order, the raw records, or what a newly opened store reads. Refused
 * writes and failing reads are produced by replacing methods on the provider's prototype, which
 * affects all stores at once until they are restored.
 */
import {beforeEach, expect, onTestFinished, test, vi} from 'vitest';
import {IDBFactory} from 'fake-indexeddb';
import {createSmallDisk} from '../../tests/smallDisk';
import {Store} from '../Store';
import {IDBKeyValProvider} from './IDBKeyValProvider';

const KEY = 'queue';

// A new factory holds no databases, so no test sees the records of the one before.
beforeEach(() => {
    globalThis.indexedDB = new IDBFactory();
});

async function open(listKeys = [KEY], onEntriesUnreadable?: (listKey: string) => void) {
    const store = new Store();
    store.init({listKeys, onEntriesUnreadable});
    return store;
}

/**
 * Looks at the cache alone, so a store must have read the list before; otherwise this gives
 * undefined.
 */
const entriesOf = (store: Store) => (store.getCached(KEY) as Array<{id: number}> | undefined)?.map(({id}) => id);

function readDisk(): Promise<Array<[IDBValidKey, unknown]>> {
    return new Promise((resolve) => {
        const opening = indexedDB.open('LodexDB');
        opening.onsuccess = () => {
            const store = opening.result.transaction('keyvaluepairs').objectStore('keyvaluepairs');
            const keys = store.getAllKeys();
            const values = store.getAll();
            // Both requests belong to one transaction and finish in the order they were made, so
            // the keys are there once the values are. Both come sorted by key, which lets the
            // index pair them.
            values.onsuccess = () => resolve(keys.result.map((key, index) => [key, values.result[index]]));
        };
    });
}

test('a list whose entries are stored one by one outlives restarts in its order, and a change writes no other entry anew', async () => {
    const change = async (store: Store, step: (list: object[]) => object[]) =>
        store.modify(KEY, (stored) => step((stored as object[] | undefined) ?? []));
    const first = await open();
    await change(first, () => Array.from({length: 5}, (_, id) => ({id})));
    const before = new Map(await readDisk());

    // Asked for alone and then read with everything else, as at each start.
    const second = await open();
    await second.get(KEY);
    await second.getAllKeys();
    // The new entry takes the place that the replaced one leaves free between its neighbours, so
    // those keep their keys.
    await change(second, (list) => list.map((entry, index) => (index === 2 ? {id: 20} : entry)));
    await change(second, (list) => [...list.slice(1), {id: 5}]);
    const after = await readDisk();
    // Of the five first keys, one went with the replaced entry and one with the entry cut from the
    // front: 5 - 2 = 3.
    expect(after.filter(([key]) => before.has(key))).toHaveLength(3);

    const third = await open();
    await third.getAllKeys();
    expect(entriesOf(third)).toEqual([1, 20, 3, 4, 5]);
    // The argument names what is kept, entries included, so there is still a list to reverse.
    await third.clear([KEY]);
    await change(third, (list) => list.toReversed());
    const last = await open();
    await last.get(KEY);
    expect(entriesOf(last)).toEqual([5, 4, 3, 20, 1]);
    await last.clear();
    expect(await readDisk()).toEqual([]);
});

test('a list that an earlier version stored as a whole is not doubled where the disk refuses to spread it', async () => {
    onTestFinished(() => void vi.restoreAllMocks());
    // Opened without list keys, this store writes the array as one record under the plain key.
    await (await open([])).set(KEY, [{id: 1}, {id: 2}]);
    const store = await open();
    await store.getAllKeys();
    const disk = createSmallDisk();
    disk.isFull = true;
    // The refused write leaves the whole on disk while its entries wait in memory. Joining both
    // would give 1, 2, 1, 2.
    await store.modify(KEY, (list) => list);
    disk.isFull = false;
    await store.modify(KEY, (list) => list);
    expect(entriesOf(store)).toEqual([1, 2]);
    // One record for each entry; the one that held the whole list is gone.
    expect(await readDisk()).toHaveLength(2);
});

test('an entry that is on its way to the disk while all is cleared does not come back', async () => {
    const store = await open();
    const writing = store.set(KEY, [{id: 0}]);
    // The clear is called while the write is still under way, so the order of the two calls
    // matters here.
    await Promise.all([writing, store.clear()]);
    await store.modify(KEY, (stored) => [...((stored as object[] | undefined) ?? []), {id: 1}]);
    expect(entriesOf(store)).toEqual([1]);
});

test('a list that an earlier version has stored as a whole is taken over', async () => {
    await (await open([])).set(KEY, [{id: 1}, {id: 2}]);
    const store = await open();
    await store.modify(KEY, (stored) => [...(stored as object[]), {id: 3}]);
    const next = await open();
    await next.getAllKeys();
    expect(entriesOf(next)).toEqual([1, 2, 3]);
});

test('an entry that can not be read hides none of the others, and goes for good once that is said', async () => {
    await (await open()).set(KEY, [{id: 1}, {id: 2}, {id: 3}]);
    // Raw records come in the order of their keys and so of their positions, which makes the
    // second one the entry with id 2.
    const [, [broken] = []] = await readDisk();
    const {multiGet} = IDBKeyValProvider.prototype;
    vi.spyOn(IDBKeyValProvider.prototype, 'getAll').mockRejectedValue(new Error('Broken'));
    // A read of all three fails, then one of the first two, then the broken one alone; 1 and 3
    // arrive by themselves. It has to be a `function`, since `this` is the provider that the real
    // method needs.
    vi.spyOn(IDBKeyValProvider.prototype, 'multiGet').mockImplementation(function readOrFail(this: IDBKeyValProvider, keys) {
        return keys.some((key) => key === broken) ? Promise.reject(new Error('Broken')) : multiGet.call(this, keys);
    });
    // With only the date faked, timers that the database may rely on keep running.
    vi.useFakeTimers({toFake: ['Date']});
    onTestFinished(() => void vi.useRealTimers().restoreAllMocks());

    const onEntriesUnreadable = vi.fn<(listKey: string) => void>();
    const store = await open([KEY], onEntriesUnreadable);
    await store.getAllKeys();
    expect(entriesOf(store)).toEqual([1, 3]);
    const add = (id: number) => store.modify(KEY, (stored) => [...(stored as object[]), {id}]);
    await add(4);
    // It may be the disk's fault for a moment only.
    expect(await readDisk()).toHaveLength(4);
    // Twenty seconds exceed the ten of `PATIENCE`, counted from when the entry was first found
    // unreadable.
    vi.setSystemTime(Date.now() + 20_000);
    await add(5);
    await add(6);
    expect(onEntriesUnreadable).toHaveBeenCalledExactlyOnceWith(KEY);
    vi.restoreAllMocks();
    const next = await open();
    await next.getAllKeys();
    expect(entriesOf(next)).toEqual([1, 3, 4, 5, 6]);
});

test('what the disk refuses to one window stays in the list, and costs nothing that another one stores', async () => {
    const [first, second] = [await open(), await open()];
    const add = (store: Store, id: number) => store.modify(KEY, (stored) => [...((stored as object[] | undefined) ?? []), {id}]);
    await add(first, 1);
    const disk = vi.spyOn(IDBKeyValProvider.prototype, 'multiSet').mockRejectedValue(new DOMException('Full', 'QuotaExceededError'));
    // The new entry takes the freed position of 1, which is why it stands before 3 later on.
    await first.modify(KEY, () => [{id: 2}]);
    disk.mockRestore();
    await add(second, 3);
    await first.refresh([KEY]);
    expect(entriesOf(first)).toEqual([2, 3]);
    await add(second, 4);
    await first.modify(KEY, (stored) => [...(stored as object[])]);
    const next = await open();
    await next.getAllKeys();
    expect(entriesOf(next)).toEqual([2, 3, 4]);
});

type Entry = {id: number; isTried?: boolean};
// If 1 stands at T and 0 at T + 1, replaced entries take over just these two places. Moving 0 to
// the front puts it at T / 2, halfway between zero and T, and 1 stays. Either way 2 keeps the
// highest position.
test.each<[string, (list: Entry[]) => Entry[], number[]]>([
    ['replaces an older entry', (list) => list.map((entry) => ({...entry, isTried: true})), [1, 0, 2]],
    ['moves another one to the front', ([older, moved]) => [moved!, older!], [0, 1, 2]],
])('what the disk refuses to one window stays last when another one %s', async (_name, step, order) => {
    const [first, second] = [await open(), await open()];
    const change = (store: Store, update: (list: Entry[]) => Entry[]) =>
        store.modify(KEY, (stored) => update((stored as Entry[] | undefined) ?? []));
    await change(first, () => [{id: 1}, {id: 0}]);
    const disk = vi.spyOn(IDBKeyValProvider.prototype, 'multiSet').mockRejectedValue(new DOMException('Full', 'QuotaExceededError'));
    await change(first, (list) => [...list, {id: 2}]);
    disk.mockRestore();
    // Lets the clock move on: entries given a place by the time of this later change, instead of a
    // free one, would land behind 2.
    await new Promise((resolve) => setTimeout(resolve, 5));
    await change(second, step);
    await first.refresh([KEY]);
    expect(entriesOf(first)).toEqual(order);
});

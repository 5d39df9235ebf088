/*
 * Checks the IndexedDB storage provider against an in-memory database. Tests call its public
 * methods and compare what later readings give back; two providers in one test share the database
 * as two windows would, each with its own connection. The cases cover order within one turn,
 * refused values, opening and upgrading, readings cut into parts, and reads and merges of many
 * keys.
 */
import {IDBFactory} from 'fake-indexeddb';
import {beforeEach, expect, onTestFinished, test, vi} from 'vitest';
import {StoreLogger} from '../logger';
import {IDBKeyValProvider} from './IDBKeyValProvider';
import type {StoragePair} from './StorageProvider';

const openProvider = () => new IDBKeyValProvider(new StoreLogger());

async function readAll(provider: IDBKeyValProvider) {
    const pairs: StoragePair[] = [];
    await provider.getAll((part) => pairs.push(...part));
    return pairs;
}

beforeEach(() => {
    // A provider opens the database at its first call, so a new factory set here gives every test
    // an empty one.
    globalThis.indexedDB = new IDBFactory();
});

test('calls of one turn take effect in their order', async () => {
    const provider = openProvider();
    // The reads split the writes into two transactions. In the second, the clear drops the pending
    // 1 under 'gone', so the merge after it starts from nothing and leaves {z: 1}, while 'a' is
    // kept with both fields.
    const results = await Promise.all([
        provider.setItem('a', {x: 1}),
        provider.getItem('a'),
        provider.mergeItem('a', {y: 2}),
        provider.setItem('gone', 1),
        provider.clear(new Set(['a'])),
        provider.multiSet([
            ['b', 1],
            ['a2', null],
        ]),
        provider.mergeItem('gone', {z: 1}),
        readAll(provider),
    ]);
    expect(results[1]).toStrictEqual({x: 1});
    expect(results[7]).toStrictEqual([
        ['a', {x: 1, y: 2}],
        ['b', 1],
        ['gone', {z: 1}],
    ]);
    expect(await provider.getItem('nothing')).toBeNull();
});

test('one value that cannot be stored fails alone, also one at which the database stumbles in the end', async () => {
    onTestFinished(() => void vi.restoreAllMocks());
    const changedFile = {name: 'changed.pdf'};
    const {commit} = IDBTransaction.prototype;
    const {put} = IDBObjectStore.prototype;
    const stumbling = new Set<IDBTransaction>();
    // The put itself succeeds; it only notes which transaction holds the file, so that the failure
    // comes at the commit.
    vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementation(function note(this: IDBObjectStore, value: unknown, key) {
        if (value === changedFile) {
            stumbling.add(this.transaction);
        }
        return put.call(this, value, key);
    });
    vi.spyOn(IDBTransaction.prototype, 'commit').mockImplementation(function stumble(this: IDBTransaction) {
        if (stumbling.has(this)) {
            // The provider reads this error when the transaction aborts. The name DataError makes
            // it run the four writes again, each in its own transaction, where only the symbol and
            // the file fail.
            Object.assign(this, {error: new DOMException('Failed to write blobs', 'DataError')});
            this.abort();
        } else {
            commit.call(this);
        }
    });
    const provider = openProvider();
    const writes = [
        provider.setItem('good', 1),
        provider.setItem('odd', Symbol('x')),
        provider.setItem('file', changedFile),
        provider.mergeItem('good', 2),
    ];
    expect((await Promise.allSettled(writes)).map(({status}) => status)).toStrictEqual(['fulfilled', 'rejected', 'rejected', 'fulfilled']);
    expect(await readAll(provider)).toStrictEqual([['good', 2]]);
});

test('creates its object store when the database has none, and lets go of the database when another window changes it', async () => {
    await new Promise((resolve) => {
        // Opened without an upgrade handler, the database exists at version 3 with no store, so
        // the provider must reopen it at version 4.
        const request = indexedDB.open('LodexDB', 3);
        request.onsuccess = () => {
            request.result.close();
            resolve(undefined);
        };
    });
    const provider = openProvider();
    await provider.setItem('a', 1);
    await new Promise((resolve, reject) => {
        const upgrade = indexedDB.open('LodexDB', 9);
        // Fires if the provider still holds its connection after being told of the version change,
        // and fails the test.
        upgrade.onblocked = reject;
        upgrade.onsuccess = () => {
            upgrade.result.close();
            resolve(undefined);
        };
    });
    expect(await provider.getItem('a')).toBe(1);
});

test.each([true, false])(
    'all records are found, also those written since the last reading (whole records at once: %s)',
    async (isNewer) => {
        if (!isNewer) {
            const {getAllRecords} = IDBObjectStore.prototype;
            // Without this method the provider asks for keys and values in two requests.
            IDBObjectStore.prototype.getAllRecords = undefined;
            onTestFinished(() => void (IDBObjectStore.prototype.getAllRecords = getAllRecords));
        }
        const provider = openProvider();
        // Keys sort as text, so the padding makes their order that of the numbers.
        const toPair = (index: number): [string, number] => [`report_${String(index).padStart(5, '0')}`, index];
        const pairs = Array.from({length: 3001}, (_value, index) => toPair(index));
        await provider.multiSet(pairs.slice(500, 2500));
        // This first reading finds no noted starts. Its 2000 records lead it to note every
        // hundredth key, from report_00600 to report_02400.
        expect(await readAll(provider)).toStrictEqual(pairs.slice(500, 2500));

        await provider.removeItems(pairs.slice(900, 1100).map(([key]) => key));
        // These fall before the first noted start and after the last, where the outermost
        // stretches must still pick them up.
        await provider.multiSet([...pairs.slice(0, 500), ...pairs.slice(2500)]);
        const left = [...pairs.slice(0, 900), ...pairs.slice(1100)];
        expect(await readAll(provider)).toStrictEqual(left);
        expect(await readAll(openProvider())).toStrictEqual(left);
        expect(await provider.getAllKeys()).toStrictEqual(left.map(([key]) => key));

        await provider.clear();
        expect(await readAll(provider)).toStrictEqual([]);
    },
);

test('what is remembered of the last reading goes when it is broken, and never outlives a clear of another window', async () => {
    const provider = openProvider();
    const pairs = Array.from({length: 300}, (_value, index): [string, number] => [`report_${index + 100}`, index]);
    // Starts in the wrong order make a key range with its lower bound above its upper one. That
    // throws inside a request's handler, which aborts the transaction.
    await provider.multiSet([...pairs, ['LODEX_INTERNALS__PART_STARTS', ['b', 'a']]]);
    await expect(readAll(provider)).rejects.toMatchObject({name: 'AbortError'});
    // The failed reading has queued the removal of the starts ahead of this one, which therefore
    // reads without them.
    expect(await readAll(provider)).toStrictEqual(pairs);

    await provider.clear();
    await provider.multiSet(pairs);
    // The reading wants to note its starts while the other provider clears. A note made before the
    // clear is erased, and one made after it finds too few records to be written.
    await Promise.all([readAll(provider), openProvider().clear()]);
    expect(await provider.getItem('LODEX_INTERNALS__PART_STARTS')).toBeNull();
});

test('many keys are read at once, whatever lies between them', async () => {
    const provider = openProvider();
    const keys = Array.from({length: 400}, (_value, index) => `report_${index}`);
    await provider.multiSet(keys.map((key, index) => [key, {index}]));
    // From 'missing' to 'report_299' lie 223 stored records, under three times the 202 keys
    // wanted, so they are read as one range. The answer must still follow the order asked for,
    // with 'report_0' last.
    const wanted = ['missing', ...keys.slice(100, 300), 'report_0'];
    const pairs = await provider.multiGet(wanted);
    expect(pairs.map(([key]) => key)).toStrictEqual(wanted);
    expect(pairs[0]?.[1]).toBeUndefined();
    expect(pairs.at(-1)?.[1]).toStrictEqual({index: 0});
    await provider.multiMerge(keys.map((key) => [key, {seen: true}]));
    expect(await provider.getItem('report_399')).toStrictEqual({index: 399, seen: true});
});

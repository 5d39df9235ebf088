/*
 * Times the store's writes, its notices to readers and its opening, in milliseconds, with bare
 * IndexedDB doing like work for comparison. Records are made up outside the clock, and each
 * measurement opens its own store or database. `fill` must run before `openThroughStore` and
 * `readRaw`, which read what it has left behind. Nothing that clears may come between: the
 * measurements that write through the store end by emptying it, and `writeRaw` replaces the raw
 * records.
 */
import {Store} from '@lodex/Store';
import LODEXKEYS from '@src/constants/LODEXKEYS';

const FAMILY = LODEXKEYS.DARUZUZION.REPORT;
const RAW_STORE = 'records';

declare global {
    interface Window {
        /** The browser is started with it. */
        gc?: () => void;
    }
}

type Records = Record<string, Record<string, unknown>>;

/**
 * The position is a participant too, beside participant 1. Record 0 thus has participants 0 and 1,
 * while record 1 has a single one, as both keys fall together.
 */
const makeRecords = (count: number): Records =>
    Object.fromEntries(
        Array.from({length: count}, (_, position) => [
            `${FAMILY}${position}`,
            {
                reportID: String(position),
                reportName: `Chat ${position}`,
                type: 'chat',
                stateNum: 0,
                statusNum: 0,
                lastMessageText: 'The new samples are on your desk.',
                lastVisibleActionCreated: '2026-03-04 10:11:12.131',
                participants: {1: {notificationPreference: 'always'}, [position]: {notificationPreference: 'always'}},
            },
        ]),
    );

const makeChanges = (records: Records): Records =>
    Object.fromEntries(
        Object.keys(records).map((key) => [key, {lastMessageText: 'Thanks!', participants: {2: {notificationPreference: 'daily'}}}]),
    );

function openRaw(): Promise<IDBDatabase> {
    return new Promise((resolve, reject) => {
        const request = indexedDB.open('raw');
        // Comes only when the database doesn't exist yet, so the object store is made once. It has
        // no key path, which is why each `put` names its key.
        request.onupgradeneeded = () => request.result.createObjectStore(RAW_STORE);
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error ?? new Error('The database did not open'));
    });
}

/**
 * Settles with the transaction as a whole, not with single requests. `work` has to place its
 * requests before it returns, as a transaction with none left commits by itself.
 */
function inTransaction(database: IDBDatabase, mode: IDBTransactionMode, work: (records: IDBObjectStore) => void): Promise<void> {
    return new Promise((resolve, reject) => {
        const transaction = database.transaction(RAW_STORE, mode);
        transaction.oncomplete = () => resolve();
        transaction.onerror = () => reject(transaction.error ?? new Error('The transaction failed'));
        work(transaction.objectStore(RAW_STORE));
    });
}

const putAll = (database: IDBDatabase, records: Records) =>
    inTransaction(database, 'readwrite', (store) => {
        for (const [key, value] of Object.entries(records)) {
            store.put(value, key);
        }
    });

async function openStore() {
    const store = new Store();
    store.init({keys: LODEXKEYS, shouldSyncMultipleInstances: false, enableDevTools: false});
    // Callers start their clock after this first answer, so that starting the store isn't counted
    // as writing.
    await store.getAllKeys();
    return store;
}

async function time(work: () => Promise<unknown>) {
    const start = performance.now();
    await work();
    return performance.now() - start;
}

/** Writes records and then a change to each. */
export async function writeThroughStore(count: number) {
    const store = await openStore();
    await store.clear();
    const records = makeRecords(count);
    const changes = makeChanges(records);
    const taken = await time(async () => {
        await store.multiSet(records);
        await store.mergeDaruzuzion(FAMILY, changes);
    });
    await store.clear();
    return taken;
}

/** The same by hand: the values as they are first, then as they are with the change. */
export async function writeRaw(count: number) {
    const database = await openRaw();
    await inTransaction(database, 'readwrite', (store) => void store.clear());
    const records = makeRecords(count);
    const changes = makeChanges(records);
    const taken = await time(async () => {
        await putAll(database, records);
        // Putting record and change together belongs to the time. The old values come from memory
        // and aren't read back.
        const changed = Object.entries(records).map(([key, record]) => [key, {...record, ...changes[key]}]);
        await putAll(database, Object.fromEntries(changed) as Records);
    });
    database.close();
    return taken;
}

/** One write until its own reader knows of it, on average of many, while others read other keys. */
export async function writeBesideReaders(readers: number) {
    const store = await openStore();
    const key = LODEXKEYS.NETWORK;
    let tell: () => void = () => undefined;
    // The promise settles at the reader's first call, so waiting for all readers keeps those first
    // calls out of the timing. Later calls matter only to `onCall`.
    const connect = (name: string, onCall: () => void) =>
        new Promise<void>((resolve) => {
            const callback = () => {
                resolve();
                onCall();
            };
            store.connect({key: name, callback});
        });
    const others = Array.from({length: readers}, (_, reader) => connect(`${FAMILY}${reader}`, () => undefined));
    // The reader is connected once, but `tell` changes with each write. Passing `tell` itself
    // would tie the reader to the empty function for good.
    await Promise.all([...others, connect(key, () => tell())]);
    // What these readers, and those of the measurement before, have left behind is cleared away first.
    window.gc?.();
    const WRITES = 20_000;
    const taken = await time(async () => {
        for (let write = 0; write < WRITES; write += 1) {
            // Has to stand before the merge: a call that came at once would otherwise reach the
            // previous write's `resolve`, and the loop would wait for ever.
            const told = new Promise<void>((resolve) => {
                tell = resolve;
            });
            void store.merge(key, {timeSkew: Math.random()});
            await told;
        }
    });
    await store.clear();
    return taken / WRITES;
}

export async function fill(count: number) {
    const records = makeRecords(count);
    const [store, database] = await Promise.all([openStore(), openRaw()]);
    await Promise.all([store.multiSet(records), putAll(database, records)]);
    database.close();
}

/** Until the first subscriber has its value. */
export async function openThroughStore() {
    return time(
        () =>
            new Promise((resolve) => {
                const store = new Store();
                store.init({keys: LODEXKEYS, shouldSyncMultipleInstances: false, enableDevTools: false});
                store.connect({key: FAMILY, waitForDaruzuzionCallback: true, callback: resolve});
            }),
    );
}

export async function readRaw() {
    return time(async () => {
        const database = await openRaw();
        await inTransaction(database, 'readonly', (store) => {
            // Nobody looks at the results. The transaction completes only after both requests are
            // done, and that ends the wait.
            store.getAllKeys();
            store.getAll();
        });
        database.close();
    });
}

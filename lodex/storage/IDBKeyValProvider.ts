import type {StoreLogger} from '../logger';
import {mergeChanges} from '../merge';
import {withoutFunctions} from '../values';
import {countFailures, distrustLog, ensureWholeLog, waitForRoom} from './browserLog';
import {listKeyOf, rangeOfParts} from './ListParts';
import type {StoragePair, StorageProvider} from './StorageProvider';

const DATABASE = 'LodexDB';
const STORE = 'keyvaluepairs';
export const OPENING_FAILED = 'IDBKeyVal store could not be created';

/** Up to this many keys are read one by one; more are read as a range, when the range holds little else. */
const FEW_KEYS = 50;

/** Records in one answer of the database. What it sends at once beyond some 60 KB costs it three times the work. */
const PART = 100;

/** Where the parts of the last whole reading began. The next one asks for all of them at once, and needn't wait for all keys first. */
const PART_STARTS = 'LODEX_INTERNALS__PART_STARTS';

declare global {
    interface IDBObjectStore {
        /** Newer browsers give keys and values in one answer. */
        getAllRecords?: (options: {query: IDBKeyRange}) => IDBRequest<Array<{key: string; value: unknown}>>;
    }
}

type Write =
    | {kind: 'set'; key: string; value: unknown}
    | {kind: 'merge'; key: string; change: unknown}
    | {kind: 'clear'; keep: ReadonlySet<string>; tellKeys: (keys: string[]) => void};

interface Settle {
    resolve: () => void;
    reject: (error: unknown) => void;
}

interface WriteJob extends Settle {
    writes: readonly Write[];
    /** Shares its transaction with no other. */
    isAlone?: boolean;
}

interface ReadJob {
    read: (store: IDBObjectStore) => void;
    reject: (error: unknown) => void;
}

type Job = WriteJob | ReadJob;

function isWrite(job: Job): job is WriteJob {
    return 'writes' in job;
}

function onSuccess<Result>(request: IDBRequest<Result>, next: (result: Result) => void) {
    request.onsuccess = () => next(request.result);
}

function open(version?: number): Promise<IDBDatabase> {
    return new Promise((resolve, reject) => {
        const request = indexedDB.open(DATABASE, version);
        request.onupgradeneeded = () => {
            if (!request.result.objectStoreNames.contains(STORE)) {
                request.result.createObjectStore(STORE);
                // Always empty. By its name every window knows whether the records lie where they did.
                request.result.createObjectStore(`${STORE} ${crypto.randomUUID()}`);
            }
        };
        request.onsuccess = () => resolve(request.result);
        request.onerror = () => reject(request.error ?? new Error('The database did not open'));
    });
}

/** Hands on, part by part, what lies in a range. All parts are asked for at once, so that none waits until this page is idle again. */
function readRange(store: IDBObjectStore, range: IDBKeyRange | undefined, take: (pairs: StoragePair[]) => unknown, done: () => void) {
    onSuccess(store.getAllKeys(range), (keys) => {
        if (keys.length === 0) {
            done();
        }
        for (let start = 0; start < keys.length; start += PART) {
            const part = keys.slice(start, start + PART).map(String);
            onSuccess(store.getAll(IDBKeyRange.bound(part[0], part.at(-1))), (values: unknown[]) => {
                take(part.map((key, index) => [key, values[index]]));
                if (start + PART >= keys.length) {
                    done();
                }
            });
        }
    });
}

/** Reads everything, cut at these keys. Whatever has been written since they were noted lies between two of them. */
function readStretches(store: IDBObjectStore, starts: readonly string[], take: (pairs: StoragePair[]) => unknown, done: () => void) {
    const bounds = ['', ...starts];
    for (const [index, start] of bounds.entries()) {
        const end = bounds[index + 1];
        const range = end === undefined ? IDBKeyRange.lowerBound(start) : IDBKeyRange.bound(start, end, false, true);
        const finish = (pairs: StoragePair[]) => {
            take(pairs);
            if (end === undefined) {
                done();
            }
        };
        if (store.getAllRecords) {
            onSuccess(store.getAllRecords({query: range}), (records) => finish(records.map(({key, value}) => [key, value])));
        } else {
            onSuccess(store.getAllKeys(range), (keys) =>
                onSuccess(store.getAll(range), (values: unknown[]) =>
                    finish(keys.map(String).map((key, position) => [key, values[position]])),
                ),
            );
        }
    }
}

function readOneByOne(store: IDBObjectStore, keys: readonly string[], done: (values: Map<string, unknown>) => void) {
    const values = new Map<string, unknown>();
    let left = keys.length;
    for (const key of keys) {
        onSuccess(store.get(key), (value: unknown) => {
            values.set(key, value);
            left -= 1;
            if (left === 0) {
                done(values);
            }
        });
    }
}

function readMany(store: IDBObjectStore, keys: readonly string[], done: (values: Map<string, unknown>) => void) {
    if (keys.length === 0) {
        done(new Map());
        return;
    }
    if (keys.length <= FEW_KEYS) {
        readOneByOne(store, keys, done);
        return;
    }
    const sorted = keys.toSorted();
    const range = IDBKeyRange.bound(sorted[0], sorted.at(-1));
    onSuccess(store.count(range), (count) => {
        if (count > keys.length * 3) {
            readOneByOne(store, keys, done);
        } else {
            const values = new Map<string, unknown>();
            readRange(
                store,
                range,
                (pairs) => pairs.forEach(([key, value]) => values.set(key, value)),
                () => done(values),
            );
        }
    });
}

/** Deletes the stretches between the keys to keep, and the entries of lists that follow these: one request for each stretch. */
function deleteExcept(store: IDBObjectStore, keep: ReadonlySet<string>) {
    const sorted = [...keep].toSorted();
    const [first] = sorted;
    const last = sorted.at(-1);
    if (first === undefined || last === undefined) {
        store.clear();
        return;
    }
    store.delete(IDBKeyRange.upperBound(first, true));
    const endOf = (key: string | undefined) => rangeOfParts(String(key))[1];
    sorted.slice(1).forEach((key, index) => store.delete(IDBKeyRange.bound(endOf(sorted[index]), key, true, true)));
    store.delete(IDBKeyRange.lowerBound(endOf(last), true));
}

function put(store: IDBObjectStore, key: string, value: unknown) {
    try {
        store.put(value, key);
    } catch (error) {
        if (!(error instanceof Error && error.name === 'DataCloneError')) {
            throw error;
        }
        store.put(withoutFunctions(value), key);
    }
}

/** What the writes leave under each key they touch; null where nothing is left. */
function outcomeOf(writes: readonly Write[], stored: Map<string, unknown>): Map<string, unknown> {
    const outcome = new Map<string, unknown>();
    for (const write of writes) {
        if (write.kind === 'clear') {
            for (const values of [outcome, stored]) {
                [...values.keys()].filter((key) => !write.keep.has(listKeyOf(key))).forEach((key) => values.delete(key));
            }
        } else if (write.kind === 'set') {
            outcome.set(write.key, write.value ?? null);
        } else {
            const current = outcome.has(write.key) ? outcome.get(write.key) : stored.get(write.key);
            outcome.set(write.key, mergeChanges([write.change], current).result ?? null);
        }
    }
    return outcome;
}

/**
 * Keeps values in the browser's database. Calls made in one turn share a transaction, and several writes of one key are one put:
 * ten thousand single writes cost about as much as one batch.
 */
export class IDBKeyValProvider implements StorageProvider {
    readonly name = 'IDBKeyValProvider';
    readonly isPersistent = true;
    private readonly logger: StoreLogger;
    private database: Promise<IDBDatabase> | undefined;
    private jobs: Job[] = [];
    /** The write on its way. Later ones wait for it together, so that fast typing is never more than two writes ahead of the disk. */
    private writing: Promise<void> | undefined;
    /** How to end each transaction that is under way, for when its connection breaks: it hears of nothing then. */
    private readonly underWay = new Map<IDBTransaction, (error: unknown) => void>();
    /** The stores of the database when it was last open. */
    private lastStores: string | undefined;
    private hasBeenRead = false;
    onEmptied: (() => void) | undefined;
    onDiskFull: (() => void) | undefined;

    constructor(logger: StoreLogger) {
        this.logger = logger;
    }

    init() {
        if (typeof indexedDB === 'undefined') {
            throw new Error(OPENING_FAILED);
        }
    }

    getItem(key: string) {
        return this.read<unknown>((store, done) => onSuccess(store.get(key), (value: unknown) => done(value ?? null)));
    }

    multiGet(keys: readonly string[]) {
        return this.read<StoragePair[]>((store, done) =>
            readMany(store, keys, (values) => done(keys.map((key) => [key, values.get(key)]))),
        );
    }

    async getAll(take: (pairs: StoragePair[]) => unknown) {
        const keys: string[] = [];
        let longest = 0;
        const takePart = (part: StoragePair[]) => {
            const pairs = part.filter(([key]) => key !== PART_STARTS);
            longest = Math.max(longest, pairs.length);
            pairs.forEach(([key]) => keys.push(key));
            take(pairs);
        };
        const failures = countFailures();
        const isCut = await this.read<boolean>((store, done) =>
            onSuccess<string[] | undefined>(store.get(PART_STARTS), (starts) =>
                starts
                    ? readStretches(store, starts, takePart, () => done(true))
                    : readRange(store, undefined, takePart, () => done(false)),
            ),
        ).catch((error: unknown) => {
            // Where a record is broken the others are read one by one, and nothing more waits for room.
            this.hasBeenRead = failures === countFailures();
            // It may be the parts themselves that are broken: the next reading does without them.
            this.removeItem(PART_STARTS).catch(() => undefined);
            throw error;
        });
        this.hasBeenRead = true;
        if (keys.length > PART && (!isCut || longest > 2 * PART)) {
            // The next start is only slower without.
            this.notePartStarts(keys.filter((_key, index) => index > 0 && index % PART === 0)).catch(() => undefined);
        }
    }

    private async notePartStarts(starts: readonly string[]) {
        await ensureWholeLog();
        const database = await this.connect();
        const store = database.transaction(STORE, 'readwrite').objectStore(STORE);
        // Any window may have cleared everything since: not even the names of an account's records may come back then.
        onSuccess(store.count(), (count) => count > PART && store.put(starts, PART_STARTS));
    }

    async getAllKeys(range?: readonly [first: string, last: string]) {
        const query = range && IDBKeyRange.bound(...range);
        const keys = await this.read<string[]>((store, done) => onSuccess(store.getAllKeys(query), (found) => done(found.map(String))));
        return keys.filter((key) => key !== PART_STARTS);
    }

    setItem(key: string, value: unknown) {
        return this.write([{kind: 'set', key, value}]);
    }

    multiSet(pairs: readonly StoragePair[]) {
        return this.write(pairs.map(([key, value]) => ({kind: 'set', key, value})));
    }

    mergeItem(key: string, change: unknown) {
        return this.write([{kind: 'merge', key, change}]);
    }

    multiMerge(pairs: readonly StoragePair[]) {
        return this.write(pairs.map(([key, change]) => ({kind: 'merge', key, change})));
    }

    removeItem(key: string) {
        return this.write([{kind: 'set', key, value: null}]);
    }

    removeItems(keys: readonly string[]) {
        return this.write(keys.map((key) => ({kind: 'set', key, value: null})));
    }

    async clear(keysToKeep: ReadonlySet<string> = new Set()) {
        let cleared: string[] = [];
        const tellKeys = (keys: string[]) => {
            cleared = keys.filter((key) => key !== PART_STARTS && !keysToKeep.has(listKeyOf(key)));
        };
        await this.write([{kind: 'clear', keep: keysToKeep, tellKeys}]);
        return cleared;
    }

    async getDatabaseSize() {
        if (typeof navigator === 'undefined' || !navigator.storage?.estimate) {
            throw new Error('StorageManager browser API unavailable');
        }
        try {
            const {usage = 0, quota = 0} = await navigator.storage.estimate();
            return {bytesUsed: usage, bytesRemaining: quota - usage};
        } catch (error) {
            throw new Error(`Unable to estimate web storage quota. Original error: ${String(error)}`, {cause: error});
        }
    }

    private read<Result>(start: (store: IDBObjectStore, done: (result: Result) => void) => void): Promise<Result> {
        return new Promise((resolve, reject) => this.enqueue([{read: (store) => start(store, resolve), reject}]));
    }

    private write(writes: readonly Write[]): Promise<void> {
        return new Promise((resolve, reject) => this.enqueue([{writes, resolve, reject}]));
    }

    private enqueue(jobs: readonly Job[], isUrgent = false) {
        const isIdle = this.jobs.length === 0;
        this.jobs.splice(isUrgent ? 0 : this.jobs.length, 0, ...jobs);
        if (isIdle) {
            void this.run();
        }
    }

    private async run() {
        // The pause lets every call of this turn join the same transaction.
        await Promise.resolve();
        let isSecondTry = false;
        for (let [first] = this.jobs; first; [first] = this.jobs) {
            if (this.writing && isWrite(first)) {
                await this.writing;
                continue;
            }
            if (isWrite(first) || !this.database) {
                try {
                    // What has not been read yet, only the disk has.
                    await (this.hasBeenRead || waitForRoom(() => this.onDiskFull?.()));
                    await ensureWholeLog({isReading: !isWrite(first)});
                } catch (error) {
                    if (isWrite(first) || this.hasBeenRead) {
                        this.jobs.shift()?.reject(error);
                        continue;
                    }
                }
            }
            try {
                this.runGroup(await this.connect());
                isSecondTry = false;
            } catch (error) {
                // The platform may have closed the database without saying so yet: one new connection settles that. So does room on a full disk.
                this.database = undefined;
                if (isSecondTry) {
                    this.jobs.splice(0).forEach((job) => job.reject(error));
                }
                isSecondTry = true;
            }
        }
    }

    /** Starts the longest row of reads, or of writes, in one transaction. */
    private runGroup(database: IDBDatabase) {
        const [first] = this.jobs;
        const isWriting = first !== undefined && isWrite(first);
        const transaction = database.transaction(STORE, isWriting ? 'readwrite' : 'readonly');
        const end = isWriting && first.isAlone ? 1 : this.jobs.findIndex((job) => isWrite(job) !== isWriting);
        const group = this.jobs.splice(0, end < 0 ? this.jobs.length : end);
        const store = transaction.objectStore(STORE);
        if (isWriting) {
            this.runWrites(transaction, store, group.filter(isWrite));
            return;
        }
        this.watch(transaction, (error) => error && group.forEach((job) => job.reject(error)));
        for (const job of group) {
            if (!isWrite(job)) {
                job.read(store);
            }
        }
    }

    private runWrites(transaction: IDBTransaction, store: IDBObjectStore, jobs: readonly WriteJob[]) {
        const writes = jobs.flatMap((job) => job.writes);
        const refused = new Map<string, unknown>();
        const merged = new Set(writes.flatMap((write) => (write.kind === 'merge' ? [write.key] : [])));
        readMany(store, [...merged], (stored) => {
            for (const write of writes) {
                if (write.kind === 'clear') {
                    onSuccess(store.getAllKeys(), (keys) => write.tellKeys(keys.map(String)));
                    deleteExcept(store, write.keep);
                }
            }
            for (const [key, value] of outcomeOf(writes, stored)) {
                if (value === null) {
                    store.delete(key);
                    continue;
                }
                try {
                    put(store, key, value);
                } catch (error) {
                    refused.set(key, error);
                }
            }
            // Without it the database would ask this page for more, and a page that closes could not answer.
            transaction.commit();
        });
        this.writing = new Promise<void>((resolve) => {
            this.watch(transaction, (error) => {
                this.writing = undefined;
                resolve();
                // One of the values can't be stored, such as a file that has been changed since, and keeps none of the others from the disk.
                if (jobs.length > 1 && error instanceof DOMException && error.name === 'DataError') {
                    this.enqueue(
                        jobs.map((job) => ({...job, isAlone: true})),
                        true,
                    );
                    return;
                }
                for (const job of jobs) {
                    const failed = job.writes.find((write) => write.kind !== 'clear' && refused.has(write.key));
                    if (error) {
                        job.reject(error);
                    } else if (failed && failed.kind !== 'clear') {
                        job.reject(refused.get(failed.key));
                    } else {
                        job.resolve();
                    }
                }
            });
        });
    }

    /** Calls back once, with an error unless the transaction was completed. */
    private watch(transaction: IDBTransaction, onEnd: (error?: unknown) => void) {
        const end = (error?: unknown) => {
            if (this.underWay.delete(transaction)) {
                onEnd(error);
            }
        };
        this.underWay.set(transaction, end);
        transaction.oncomplete = () => end();
        transaction.onabort = () => {
            const {error} = transaction;
            // A full disk breaks the connection, and the platform says so only a moment later.
            if (error?.name === 'UnknownError') {
                this.disconnect(transaction.db, error);
            }
            end(error ?? new Error('The transaction was aborted'));
        };
    }

    private disconnect(database: IDBDatabase, error: unknown) {
        this.database = undefined;
        distrustLog();
        database.onclose = null;
        database.close();
        this.underWay.forEach((end, transaction) => transaction.db === database && end(error));
    }

    private connect(): Promise<IDBDatabase> {
        this.database ??= this.openWithStore();
        return this.database;
    }

    private async openWithStore(): Promise<IDBDatabase> {
        try {
            let database = await open();
            if (!database.objectStoreNames.contains(STORE)) {
                this.logger.logInfo(`Store ${STORE} does not exist in database ${DATABASE}.`);
                const {version} = database;
                database.close();
                this.logger.logInfo(`Creating store ${STORE} in database ${DATABASE}.`);
                database = await open(version + 1);
            }
            database.onclose = () => this.disconnect(database, new Error('The database was closed'));
            database.onversionchange = () => {
                // Another window waits to change the database; it can't while this one holds it open.
                database.close();
                this.database = undefined;
            };
            const stores = Array.from(database.objectStoreNames).join();
            const isAnother = this.lastStores !== undefined && this.lastStores !== stores;
            this.lastStores = stores;
            if (isAnother) {
                this.onEmptied?.();
            }
            return database;
        } catch (error) {
            distrustLog();
            // What has worked may work again, as on a full disk where somebody makes room. Nothing that the store gives up would do that.
            throw new Error(this.lastStores ? 'The database does not open again' : OPENING_FAILED, {cause: error});
        }
    }
}

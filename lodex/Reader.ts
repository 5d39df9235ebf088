import {partition} from 'es-toolkit';
import {tellReaders} from '@commonkit/Sources';
import type {Cache} from './Cache';
import type {StoreLogger} from './logger';
import type {Storage} from './storage/Storage';
import type {StoragePair} from './storage/StorageProvider';
import type {StoreRecord} from './values';

/** Answers from the cache, and fills it from storage: everything in one sweep, or a single key that can't wait for that. */
export class Reader {
    private readonly cache: Cache;
    private readonly storage: Storage;
    private readonly logger: StoreLogger;
    private readonly isSkippable: (key: string) => boolean;
    private readonly reads = new Map<string, Promise<void>>();
    private loading: Promise<void> | undefined;
    onUnreadable: ((keys: string[]) => void) | undefined;

    constructor(cache: Cache, storage: Storage, logger: StoreLogger, isSkippable: (key: string) => boolean) {
        this.cache = cache;
        this.storage = storage;
        this.logger = logger;
        this.isSkippable = isSkippable;
    }

    /** Reads all of storage, once. */
    load(): Promise<void> {
        this.loading ??= this.storage
            .getAll()
            .catch(async (error: unknown) => {
                this.logger.logAlert(`Unable to read persistent storage at once, reading it in pieces. Error: ${String(error)}`);
                const keys = await this.storage.getAllKeys();
                const pairs = await this.storage.readPieces(keys);
                const read = new Set(pairs.map(([key]) => key));
                this.onUnreadable?.(keys.filter((key) => !read.has(key)));
                return pairs;
            })
            .catch((error: unknown): StoragePair[] => {
                this.logger.logAlert(`Unable to read persistent storage. Error: ${String(error)}`);
                return [];
            })
            .then((pairs) => {
                this.cache.fill(pairs.filter(([key]) => !this.isSkippable(key)));
                tellReaders();
            });
        return this.loading;
    }

    /** Makes sure that the cache can answer for a key, or for a whole family. */
    require(key: string): Promise<void> {
        if (this.cache.isFamily(key)) {
            return this.cache.isComplete ? Promise.resolve() : this.load();
        }
        if (this.cache.knows(key)) {
            return Promise.resolve();
        }
        const reading = this.reads.get(key) ?? this.readOne(key).finally(() => this.reads.delete(key));
        this.reads.set(key, reading);
        return reading;
    }

    async get(key: string): Promise<unknown> {
        await this.require(key);
        return this.getCached(key) ?? null;
    }

    async multiGet(keys: readonly string[]): Promise<Map<string, unknown>> {
        await Promise.all(keys.map((key) => this.require(key)));
        return new Map(keys.filter((key) => !this.isSkippable(key)).map((key) => [key, this.getCached(key)]));
    }

    async tupleGet(keys: readonly string[]): Promise<unknown[]> {
        await Promise.all(keys.map((key) => this.require(key)));
        return keys.map((key) => this.getCached(key));
    }

    async getAllKeys(): Promise<Set<string>> {
        await this.load();
        return new Set(this.cache.keys());
    }

    getCached(key: string): unknown {
        if (!this.cache.isFamily(key)) {
            return this.cache.get(key);
        }
        return this.cache.isComplete && this.cache.memberKeys(key).size > 0 ? this.cache.view(key) : undefined;
    }

    getCachedDaruzuzion(family: string, memberKeys?: readonly string[]): StoreRecord {
        if (!memberKeys) {
            return {...this.cache.view(family)};
        }
        const members = this.cache.memberKeys(family);
        return Object.fromEntries(memberKeys.filter((key) => members.has(key)).map((key) => [key, this.cache.get(key)]));
    }

    /**
     * Reads past the cache. A value that this window changes or clears meanwhile is read again, so that an old one never comes back; one
     * that can't be read is left out.
     */
    async readStored(keys: readonly string[]): Promise<StoragePair[]> {
        const {settled, changed} = await this.readOnce(keys);
        return changed.length > 0 ? [...settled, ...(await this.readStored(changed))] : settled;
    }

    /** The same without what this window is writing itself: that may wait for whoever reads. */
    async readUnwritten(keys: readonly string[]): Promise<StoragePair[]> {
        return (await this.readOnce(keys.filter((key) => !this.storage.isWriting(key)))).settled;
    }

    private async readOnce(keys: readonly string[]): Promise<{settled: StoragePair[]; changed: string[]}> {
        const {clears} = this.cache;
        const before = new Map(keys.map((key) => [key, this.cache.getStored(key)]));
        const pairs = await this.storage.multiGet(keys).catch(() => this.storage.readPieces(keys));
        const [settled, changed] = partition(
            pairs,
            ([key]) => this.cache.clears === clears && this.cache.getStored(key) === before.get(key),
        );
        return {settled, changed: changed.map(([key]) => key)};
    }

    private async readOne(key: string) {
        let value: unknown;
        try {
            value = await this.storage.getItem(key);
        } catch (error) {
            this.logger.logInfo(`Unable to get item from persistent storage. Key: ${key} Error: ${String(error)}`);
            // The fault may be another record's, read in the same transaction: a session must not count as missing for it.
            await this.load();
            return;
        }
        if (!this.cache.knows(key)) {
            this.cache.put(key, this.isSkippable(key) ? null : value);
            tellReaders();
        }
    }
}

import {isEqual} from 'es-toolkit';
import {Cache, SNAPSHOTS} from './Cache';
import {Journal} from './Journal';
import {LodexSnapshotCache} from './LodexSnapshotCache';
import {withLock} from './locks';
import {StoreLogger} from './logger';
import {Merger} from './Merger';
import {MergeQueue} from './MergeQueue';
import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import {measureWhenEnabled, setPerformanceMetricsEnabled} from './metrics';
import {Notifier} from './Notifier';
import type {Layer} from './Overlay';
import {Persister} from './Persister';
import {Reader} from './Reader';
import {RecentKeys} from './RecentKeys';
import {PATIENCE} from './storage/ListParts';
import {Storage} from './storage/Storage';
import type {StoragePair, StorageProvider} from './storage/StorageProvider';
import {Subscriptions} from './Subscriptions';
import type {ConnectionRequest, Subscription} from './Subscriptions';
import type {Connection, InitOptions, LodexUpdate, LogRecord} from './types';
import {joinIntoBatch, snapshotChange, valueOf} from './updateBatch';
import type {KeyUpdate} from './updateBatch';
import {removeNestedNullValues} from './values';
import type {StoreRecord} from './values';

const PUBLIC_OPERATIONS = ['connect', 'connectWithoutView', 'set', 'multiSet', 'merge', 'mergeDaruzuzion', 'update', 'clear'];
const INNER_OPERATIONS = [
    'get',
    'getAllKeys',
    'multiGet',
    'tupleGet',
    'subscribeToKey',
    'remove',
    'broadcastUpdate',
    'initializeWithDefaultKeyStates',
];

/** Writes also what memory has already. */
const ANEW = {skipCacheCheck: true};

export interface StoreOptions extends InitOptions {
    /** Another place to keep values than the platform's own. */
    storageProvider?: StorageProvider;
}

/** The key-value store behind `Lodex`. Values are unknown in here; `index.ts` gives every key its type. */
export class Store {
    readonly METHOD = LODEX_METHOD;
    readonly logger = new StoreLogger();
    readonly recentKeys = new RecentKeys();
    private readonly cache = new Cache();
    readonly snapshotCache = new LodexSnapshotCache(this.cache);
    private readonly storage = new Storage(this.logger);
    private readonly subscriptions = new Subscriptions();
    private readonly merges = new MergeQueue();
    private readonly notifier = new Notifier(this.cache, this.snapshotCache, this.recentKeys, this.subscriptions, this.logger);
    private readonly reader = new Reader(this.cache, this.storage, this.logger, (key) => this.isSkippable(key));
    private readonly persister = new Persister({
        cache: this.cache,
        storage: this.storage,
        recentKeys: this.recentKeys,
        logger: this.logger,
        remove: (key) => this.remove(key, 'evict'),
    });

    private readonly journal = new Journal(this.logger, (key) => this.storage.isPrivate(key));
    private readonly merger = new Merger(this.merges, {
        cache: this.cache,
        journal: this.journal,
        logger: this.logger,
        notifier: this.notifier,
        persister: this.persister,
        reader: this.reader,
        storage: this.storage,
    });

    /** By a key or a family, what is read along with its values. */
    private readonly companions = new Map<string, (stored: unknown) => readonly string[]>();
    private coveredChangeCallback: ((key: string, update: KeyUpdate) => void) | undefined;
    private defaultKeyStates = new Map<string, unknown>();
    private skippableIDs: ReadonlySet<string> = new Set();
    /** No other key needs a closer look. */
    private skippableEndings: readonly string[] = ['_'];
    private finishInit: () => void = () => undefined;
    private readonly initialised = new Promise<void>((resolve) => {
        this.finishInit = resolve;
    });

    constructor() {
        measureWhenEnabled(this, PUBLIC_OPERATIONS, 'Lodex');
        measureWhenEnabled(this, INNER_OPERATIONS, 'LodexUtils');
        measureWhenEnabled(this.notifier, ['broadcastUpdate', 'sendDataToConnection'], 'LodexUtils');
        measureWhenEnabled(this.persister, ['retryOperation'], 'LodexUtils');
        measureWhenEnabled(
            this.storage,
            ['getItem', 'multiGet', 'setItem', 'multiSet', 'mergeItem', 'multiMerge', 'removeItem', 'removeItems', 'clear', 'getAllKeys'],
            'Storage',
        );
    }

    init({
        keys,
        initialKeyStates = {},
        evictableKeys = [],
        maxCachedKeysCount = 1000,
        shouldSyncMultipleInstances = true,
        enablePerformanceMetrics = false,
        enableDevTools = true,
        skippableDaruzuzionMemberIDs = [],
        onWriteLost,
        onRecordsLost,
        storageProvider,
        ...storageOptions
    }: StoreOptions = {}) {
        if (enablePerformanceMetrics) {
            setPerformanceMetricsEnabled(true);
        }
        this.skippableIDs = new Set(skippableDaruzuzionMemberIDs);
        this.skippableEndings = ['_', ...Array.from(skippableDaruzuzionMemberIDs, (id) => `_${id}`)];
        this.recentKeys.configure(evictableKeys, maxCachedKeysCount);
        this.cache.setFamilies(Object.values(keys?.DARUZUZION ?? {}));
        this.defaultKeyStates = new Map(Object.entries(initialKeyStates));
        this.persister.onWriteLost = onWriteLost;
        this.reader.onUnreadable = (keys) => {
            // Secrets may only lack their key for now, and others may have been written anew meanwhile.
            const lost = keys.filter((key) => !this.storage.isPrivate(key) && !this.cache.knows(key));
            if (lost.length > 0) {
                onRecordsLost?.(lost);
                setTimeout(() => void this.readAgain(lost).then((found) => found.length > 0 && onRecordsLost?.(found)), PATIENCE);
            }
        };
        this.storage.init({
            ...storageOptions,
            ...(storageProvider && {provider: storageProvider}),
            onClearSecret: (key) => void this.encryptAgain(key),
            onEmptied: () => [...this.cache.keys()].forEach((key) => this.persister.giveUp([key], new Error('The database was lost'))),
        });
        if (shouldSyncMultipleInstances) {
            this.storage.keepInstancesSync(
                (key, value) => this.takeOver(key, value),
                {multiGet: (names) => this.readTogether(names)},
                (key) => this.persister.outdated.has(key),
            );
        }
        this.journal.start(enableDevTools, Object.fromEntries(this.defaultKeyStates));
        // What selectors made of values before everything was read may no longer hold.
        void this.reader.load().then(() => this.snapshotCache.clear());
        void this.initializeWithDefaultKeyStates();
    }

    registerLogger(sink: (record: LogRecord) => void) {
        this.logger.registerLogger(sink);
    }

    connect(request: ConnectionRequest): Connection {
        const {connection, subscription} = this.subscriptions.add(request);
        if (!request.callback) {
            console.error('Warning: Lodex.connect() was found without a callback');
        } else if (subscription.startsWithStored) {
            subscription.isWaiting = true;
            void this.subscribeToKey(subscription);
        }
        return connection;
    }

    connectWithoutView(request: ConnectionRequest): Connection {
        return this.connect(request);
    }

    disconnect(connection: Connection) {
        this.subscriptions.remove(connection);
    }

    set(key: string, value: unknown, options?: {skipCacheCheck?: boolean}): Promise<void> {
        if (value !== undefined) {
            this.layOnTop(key, {isSet: true, changes: [value]});
        }
        return this.replace(key, value, options);
    }

    private async replace(key: string, value: unknown, {skipCacheCheck = false} = {}): Promise<void> {
        const next = this.isSkippable(key) ? null : value;
        const current = this.cache.getStored(key);
        if (next === undefined || !this.journal.canReplace(LODEX_METHOD.SET, key, next, current)) {
            return;
        }
        this.merges.discard(key);
        if (next === null) {
            await this.remove(key, LODEX_METHOD.SET, skipCacheCheck);
            return;
        }
        const cleaned = removeNestedNullValues(next);
        const hasChanged = skipCacheCheck || !isEqual(current, cleaned);
        this.journal.noteChange(LODEX_METHOD.SET, key, cleaned, hasChanged);
        if (hasChanged) {
            const told = this.notifier.broadcastUpdate([[key, cleaned]]);
            await Promise.all([told, this.persister.retryOperation(LODEX_METHOD.SET, [key], () => this.storage.setItem(key, cleaned))]);
        }
    }

    publish(key: string, value: unknown): Promise<void> {
        return this.notifier.broadcastUpdate([[key, value]]);
    }

    async multiSet(values: StoreRecord): Promise<void> {
        const pairs = this.toPairs(values);
        pairs.forEach(([key, value]) => this.layOnTop(key, {isSet: true, changes: [value]}));
        const told = this.notifier.broadcastUpdate(pairs);
        await Promise.all([told, this.write(LODEX_METHOD.MULTI_SET, pairs)]);
    }

    merge(key: string, change: unknown): Promise<void> {
        if (change === undefined || this.isSkippable(key)) {
            return this.merges.get(key)?.done ?? Promise.resolve();
        }
        this.layOnTop(key, {isSet: change === null, changes: [change]});
        return this.merger.merge(new Map([[key, [change]]]), LODEX_METHOD.MERGE);
    }

    async mergeDaruzuzion(family: string, changes: StoreRecord): Promise<void> {
        const entries = Object.entries(changes).filter(([key, change]) => change !== undefined && !this.isSkippable(key));
        if (this.hasStrangers(family, changes, LODEX_METHOD.MERGE_DARUZUZION) || entries.length === 0) {
            return;
        }
        entries.forEach(([key, change]) => this.layOnTop(key, {isSet: change === null, changes: [change]}));
        await this.merger.merge(new Map(entries.map(([key, change]) => [key, [change]])), LODEX_METHOD.MERGE_DARUZUZION);
    }

    async setDaruzuzion(family: string, members: StoreRecord): Promise<void> {
        if (this.hasStrangers(family, members, LODEX_METHOD.SET_DARUZUZION)) {
            return;
        }
        if (!this.cache.isComplete && !(await this.loadUnlessCleared())) {
            return;
        }
        const gone = Object.keys(this.cache.storedMembers(family)).filter((key) => !(key in members));
        const pairs = this.toPairs({...members, ...Object.fromEntries(gone.map((key) => [key, null]))});
        const changed = pairs.filter(([key, value]) => !isEqual(this.cache.getStored(key), value ?? undefined));
        this.notifier.putAll(changed);
        const told = this.notifier.schedule(
            changed.map(([key]) => key),
            pairs.map(([key]) => key),
        );
        await Promise.all([told, this.write(LODEX_METHOD.SET_DARUZUZION, pairs)]);
    }

    /** Not an async function: an invalid entry throws at the caller. */
    update(updates: readonly LodexUpdate[], {isBeneath = false} = {}): Promise<void> {
        const batch = joinIntoBatch(updates, (message) => this.logger.logInfo(message));
        if (!isBeneath) {
            batch.keys.forEach((update, key) => this.layOnTop(key, update));
        }
        const apply = async () => {
            // A family can only be set when all of it has been read, and the changes beside it come after that.
            if (batch.familySets.length > 0 && !this.cache.isComplete && !(await this.loadUnlessCleared())) {
                return;
            }
            const writes: Array<Promise<void>> = [];
            const merges = new Map<string, readonly unknown[]>();
            for (const key of this.cache.memberKeys(SNAPSHOTS)) {
                const change = snapshotChange(this.cache.getStored(key), this.merges.get(key)?.changes ?? [], batch.keys);
                if (change && !batch.keys.get(key)?.isSet) {
                    merges.set(key, [change]);
                }
            }
            writes.push(...batch.familySets.map(([family, members]) => this.setDaruzuzion(family, members)));
            for (const [key, update] of batch.keys) {
                if (update.isSet) {
                    writes.push(this.replace(key, valueOf(update)));
                } else if (!this.isSkippable(key)) {
                    // A snapshot's own changes come after those that it copies.
                    merges.set(key, [...(merges.get(key) ?? []), ...update.changes]);
                }
            }
            if (merges.size > 0) {
                writes.push(this.merger.merge(merges, LODEX_METHOD.MERGE));
            }
            await Promise.all(writes);
        };
        return batch.hasClear ? this.clear().then(apply) : apply();
    }

    async clear(keysToKeep: readonly string[] = []): Promise<void> {
        const kept = new Set(keysToKeep);
        const dropped = [...new Set([...this.cache.allKeys(), ...this.persister.outdated])].filter((key) => !kept.has(key));
        const defaults = [...this.defaultKeyStates].filter(([key]) => !kept.has(key));
        this.merges.discardExcept(kept);
        this.cache.forgetStorageExcept(kept);
        const changed = new Map<string, unknown>([...dropped.map((key): StoragePair => [key, null]), ...defaults]);
        const isKnown = ([key, value]: StoragePair) =>
            [this.cache.get(key), this.cache.getStored(key)].every((known) => known === (value ?? undefined));
        const told = this.notifier.broadcastUpdate([...changed].filter((pair) => !isKnown(pair)));
        this.subscriptions.refreshSessionID();
        this.snapshotCache.clear();
        this.journal.noteClear(keysToKeep);
        await Promise.all([told, this.clearStorage(kept, dropped), this.write(LODEX_METHOD.CLEAR, defaults)]);
    }

    async modify(key: string, change: (stored: unknown) => unknown): Promise<void> {
        // Before the lock: a window that starts on a full disk waits here for room, and no other one must wait with it.
        await this.initialised;
        await withLock(`lodex:${key}`, async () => {
            // Who has merged hears of what can't be stored. This change goes on.
            await this.merges.get(key)?.done.catch(() => undefined);
            await this.refresh([key]);
            const release = this.storage.takeHolds(key);
            const shown = this.cache.get(key);
            const value = change(shown);
            if (value === undefined) {
                return;
            }
            // What comes back as it was is only stored once more, and stays beneath what is laid over it.
            const isSame = (value ?? undefined) === shown;
            await (isSame ? this.replace(key, this.cache.getStored(key) ?? null, ANEW) : this.set(key, value, ANEW));
            // Still under the lock: what waited for this write must be on its way before another window acts on it.
            release();
        });
    }

    /** Reads past the cache what other windows may have written. What this one writes meanwhile stays. */
    refresh(keys: readonly string[]): Promise<void> {
        return this.storage.readUndisturbed(
            keys.filter((key) => this.isSharedOnDisk(key)),
            (names) => this.readTogether(names),
            ([key, value]) => this.takeOver(key, value),
        );
    }

    async giveUpRefused(key: string): Promise<void> {
        this.persister.outdated.delete(key);
        await this.refresh([key]);
    }

    layOver(layers: readonly Layer[]): Promise<void> {
        return this.notifier.layOver(layers);
    }

    onCoveredChange(callback: (key: string, update: KeyUpdate) => void) {
        this.coveredChangeCallback = callback;
    }

    beforeNotice(callback: (changedKeys: ReadonlySet<string>) => void) {
        this.notifier.beforeNotice = callback;
    }

    readAlong(key: string, findOthers: (stored: unknown) => readonly string[]) {
        this.companions.set(key, findOthers);
    }

    /** What the user changes now lies on top of what was laid over the record before. */
    private layOnTop(key: string, update: KeyUpdate) {
        if (this.cache.isCovered(key)) {
            this.coveredChangeCallback?.(key, update);
        }
    }

    isPrivate(key: string) {
        return this.storage.isPrivate(key);
    }

    isOfThisWindow(key: string) {
        return this.storage.isOfThisWindow(key);
    }

    getStored(key: string) {
        return this.cache.isFamily(key) ? this.cache.storedMembers(key) : this.cache.getStored(key);
    }

    storeFirst(key: string, stored: Promise<unknown>) {
        this.storage.storeFirst(key, stored);
    }

    get(key: string) {
        return this.reader.get(key);
    }

    multiGet(keys: readonly string[]) {
        return this.reader.multiGet(keys);
    }

    tupleGet(keys: readonly string[]) {
        return this.reader.tupleGet(keys);
    }

    getAllKeys() {
        return this.reader.getAllKeys();
    }

    getCached(key: string) {
        this.cache.sources.noteRead(key);
        return this.reader.getCached(key);
    }

    /** The same for who has a subscription, which brings every change. */
    peek(key: string) {
        return this.reader.getCached(key);
    }

    getCachedDaruzuzion(family: string, memberKeys?: readonly string[]) {
        (memberKeys ?? [family]).forEach((key) => this.cache.sources.noteRead(key));
        return this.reader.getCachedDaruzuzion(family, memberKeys);
    }

    getCachedMembersWith(family: string, field: string, value: unknown) {
        return this.cache.membersWith(family, field, value);
    }

    isDaruzuzionKey(key: string) {
        return this.cache.isFamily(key);
    }

    /** Whether the value of a key, or of a whole family, is known by now. */
    isLoaded(key: string) {
        return this.cache.isFamily(key) ? this.cache.isComplete : this.cache.knows(key);
    }

    private async subscribeToKey(subscription: Subscription) {
        await this.initialised;
        await this.reader.require(subscription.key);
        this.recentKeys.touch(subscription.key);
        this.notifier.sendDataToConnection(subscription);
    }

    /** A member without an ID, or with one that stands for none, is never stored. */
    private isSkippable(key: string): boolean {
        if (!this.skippableEndings.some((ending) => key.endsWith(ending))) {
            return false;
        }
        const family = this.cache.familyOf(key);
        return family ? this.skippableIDs.has(key.slice(family.length)) : this.cache.isFamily(key);
    }

    /** False when the store was cleared while it was being read: what waited for that must not come back. */
    private async loadUnlessCleared(): Promise<boolean> {
        const {clears} = this.cache;
        await this.reader.load();
        return clears === this.cache.clears;
    }

    private toPairs(values: StoreRecord): StoragePair[] {
        return Object.entries(values)
            .filter(([, value]) => value !== undefined)
            .map(([key, value]) => [key, this.isSkippable(key) ? null : removeNestedNullValues(value)]);
    }

    private hasStrangers(family: string, members: StoreRecord, method: string): boolean {
        if (Object.keys(members).every((key) => key.startsWith(family))) {
            return false;
        }
        this.logger.logAlert(`${method} called with keys that do not belong to the same parent ${family}. Skipping this update.`);
        return true;
    }

    private async remove(key: string, method: string, skipCacheCheck = false): Promise<void> {
        if (!skipCacheCheck && this.cache.getStored(key) === undefined && this.cache.knows(key)) {
            return;
        }
        this.journal.noteChange(method, key, null, true);
        const told = this.notifier.broadcastUpdate([[key, null]]);
        await Promise.all([told, this.persister.retryOperation(method, [key], () => this.storage.removeItem(key))]);
    }

    private async write(method: string, pairs: readonly StoragePair[]): Promise<void> {
        pairs.forEach(([key]) => this.merges.discard(key));
        if (pairs.length > 0) {
            const keys = pairs.map(([key]) => key);
            await this.persister.retryOperation(method, keys, () => this.storage.multiSet(pairs));
        }
    }

    /** Nothing of an account may stay behind: when the clear itself fails, everything that memory no longer holds is removed. */
    private async clearStorage(kept: ReadonlySet<string>, dropped: readonly string[]): Promise<void> {
        try {
            await this.storage.clear(kept);
        } catch (error) {
            this.logger.logAlert(`Clearing the storage failed, removing its keys instead. Error: ${String(error)}`);
            // A full disk may not even say what it holds.
            const keys = await this.storage.getAllKeys().catch(() => dropped);
            const gone = keys.filter((key) => !kept.has(key) && this.cache.getStored(key) === undefined);
            await this.persister.retryOperation(LODEX_METHOD.CLEAR, gone, () => this.storage.removeItems(gone));
        }
    }

    /** Reads past the cache, with all that has to show together with what is read. */
    private async readTogether(keys: readonly string[]): Promise<StoragePair[]> {
        const pairs = await this.reader.readStored(keys);
        const {clears} = this.cache;
        const others = pairs.flatMap(([key, stored]) => {
            const findOthers = this.companions.get(key) ?? this.companions.get(this.cache.familyOf(key) ?? '');
            return findOthers?.(stored).filter((name) => this.isSharedOnDisk(name)) ?? [];
        });
        if (others.length === 0) {
            return pairs;
        }
        // Read after it: what it leans on is on the disk by now.
        const companions = await this.reader.readUnwritten([...new Set(others)]);
        return clears === this.cache.clears ? [...pairs, ...companions] : this.readTogether(keys);
    }

    private isSharedOnDisk(key: string) {
        return this.storage.isShared(key) && (this.storage.isList(key) || !this.persister.outdated.has(key));
    }

    /** Takes a value that another window wrote. */
    private takeOver(key: string, value: unknown) {
        this.persister.outdated.delete(key);
        if (this.cache.isFamily(key)) {
            // Another window has cleared; this family's members are in no storage that could tell which ones went.
            void this.notifier.broadcastUpdate([...this.cache.memberKeys(key)].map((member) => [member, null]));
        } else if (!isEqual(this.cache.getStored(key), value ?? undefined)) {
            void this.notifier.broadcastUpdate([[key, this.isSkippable(key) ? null : (value ?? null)]]);
        } else if (value === null || value === undefined) {
            // Storage may still be being read: what was found there before the removal must not come back.
            this.cache.put(key, null);
        }
    }

    /** Takes over what storage gives after all, with what was merged into it meanwhile, and removes what it still does not give. */
    private async readAgain(unreadable: readonly string[]): Promise<string[]> {
        const isMissing = (key: string) => this.cache.getStored(key) === undefined;
        const read = new Map(await this.reader.readStored(unreadable.filter((key) => isMissing(key) || this.isSharedOnDisk(key))));
        read.forEach((value, key) => this.takeOver(key, value));
        await this.storage.removeItems(unreadable.filter((key) => !read.has(key) && isMissing(key))).catch(() => undefined);
        return [...read.keys()].filter((key) => !isMissing(key));
    }

    /** Default states are laid over what is stored: their flags start afresh, the rest of the record stays. */
    private async initializeWithDefaultKeyStates() {
        for (const [key, value] of this.defaultKeyStates) {
            this.merge(key, value).catch((error: unknown) =>
                this.logger.logAlert(`A default state was not stored. Error: ${String(error)}`),
            );
        }
        await Promise.all([...this.defaultKeyStates.keys()].map((key) => this.reader.require(key)));
        // The merges above waited for the same reads and are applied right after them.
        await Promise.resolve();
        this.finishInit();
    }

    /** A secret of an earlier version lay on disk in clear. */
    private async encryptAgain(key: string) {
        await this.reader.require(key);
        const value = this.cache.getStored(key);
        if (value !== undefined) {
            await this.persister.retryOperation(LODEX_METHOD.SET, [key], () => this.storage.setItem(key, value));
        }
    }
}

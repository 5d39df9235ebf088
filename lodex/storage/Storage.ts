import {partition} from 'es-toolkit';
import {KeySet} from '../KeySet';
import type {StoreLogger} from '../logger';
import {mergeChanges} from '../merge';
import type {StoreCipher} from '../types';
import {isRecord} from '../values';
import {countFailures, waitForRoom, waitForWholeLog} from './browserLog';
import {IDBKeyValProvider, OPENING_FAILED} from './IDBKeyValProvider';
import {InstanceSync} from './InstanceSync';
import {listKeyOf, ListParts, rangeOfParts} from './ListParts';
import {createMemoryOnlyProvider} from './MemoryOnlyProvider';
import type {StoragePair, StorageProvider} from './StorageProvider';
import {WriteOrder} from './WriteOrder';

/** Stands around an encrypted value, so that a clear one of an earlier version is told apart. */
const SEAL = 'LODEX_INTERNALS__SEALED';

export interface StorageOptions {
    provider?: StorageProvider;
    memoryOnlyKeys?: readonly string[];
    ownKeys?: readonly string[];
    secretKeys?: readonly string[];
    listKeys?: readonly string[];
    cipher?: StoreCipher;
    repair?: (key: string, value: unknown) => unknown;

    /** Called for a secret that was found in clear: the caller stores its current value again. */
    onClearSecret?: (key: string) => void;

    onEntriesUnreadable?: (listKey: string) => void;

    /** Called when the provider gives way to memory. */
    onStorageLost?: () => void;

    onDiskFull?: () => void;

    /** Called when the provider has lost all that it held: only memory has it now. */
    onEmptied?: () => void;
}

function cannotOpen(error: unknown): error is Error {
    return error instanceof Error && error.message === OPENING_FAILED;
}

/**
 * The one road to persistent storage. It holds calls back until the provider has started, moves to memory when the database can't be
 * used, encrypts secrets, keeps memory-only keys off the disk, and tells the other windows what was written.
 */
export class Storage {
    private readonly logger: StoreLogger;
    private readonly sync = new InstanceSync();
    private readonly order = new WriteOrder();
    private provider: StorageProvider;
    private memoryOnly = new KeySet();
    private own = new KeySet();
    private secrets = new KeySet();
    private lists = new Map<string, ListParts>();
    private cipher: StoreCipher | undefined;
    private onClearSecret: ((key: string) => void) | undefined;
    private onEntriesUnreadable: StorageOptions['onEntriesUnreadable'];
    private onStorageLost: (() => void) | undefined;

    private start: () => void = () => undefined;
    private readonly started = new Promise<void>((resolve) => {
        this.start = resolve;
    });

    /** Encrypting takes its time: writes of secrets queue here to reach storage in their order. */
    private lastSecretWrite: Promise<unknown> = Promise.resolve();
    private repair: StorageOptions['repair'];
    /** How often the provider has lost all that it held. */
    private losses = 0;
    /** For each clear, the keys that it kept. A secret still being encrypted then must not come back. */
    private readonly clears: Array<ReadonlySet<string>> = [];

    constructor(logger: StoreLogger) {
        this.logger = logger;
        this.provider = typeof indexedDB === 'undefined' ? createMemoryOnlyProvider() : new IDBKeyValProvider(logger);
    }

    init({
        provider,
        memoryOnlyKeys,
        ownKeys,
        secretKeys,
        listKeys = [],
        cipher,
        repair,
        onClearSecret,
        onEntriesUnreadable,
        onStorageLost,
        onDiskFull,
        onEmptied,
    }: StorageOptions = {}) {
        this.provider = provider ?? this.provider;
        this.memoryOnly = new KeySet(memoryOnlyKeys);
        this.own = new KeySet(ownKeys);
        this.secrets = new KeySet(secretKeys);
        this.lists = new Map(listKeys.map((key) => [key, new ListParts(key)]));
        this.cipher = cipher;
        this.repair = repair;
        this.onClearSecret = onClearSecret;
        this.onEntriesUnreadable = onEntriesUnreadable;
        this.onStorageLost = onStorageLost;
        this.provider.onDiskFull = onDiskFull;
        this.provider.onEmptied = () => {
            this.losses += 1;
            this.cipher?.renewKey();
            this.lists.forEach((parts) => parts.storeAgain());
            onEmptied?.();
        };
        void this.startProvider();
    }

    getStorageProvider() {
        return this.provider;
    }

    /**
     * Calls back with the new value whenever another window has written a key. `isNewer` says of which ones this window has values that
     * storage has refused.
     */
    keepInstancesSync(
        onKeyChanged: (key: string, value: unknown) => void,
        storage: Pick<StorageProvider, 'multiGet'> = this,
        isNewer: (key: string) => boolean = () => false,
    ) {
        const read = async (keys: readonly string[], isLate = false) => {
            // Once this window has moved to memory it can't see what others write: everything would seem to have been removed.
            if (!this.provider.isPersistent) {
                return;
            }
            const failures = countFailures();
            await this.readUndisturbed(
                keys,
                (names) => storage.multiGet(names),
                // Somebody may have gone on typing here while nothing could be read.
                ([key, value]) => (isLate && isNewer(key)) || onKeyChanged(key, value ?? null),
            );
            if (failures !== countFailures()) {
                // Nobody waits for it: what others write next is heard at once.
                waitForWholeLog()
                    .then(() => read(keys, true))
                    .catch(() => undefined);
            }
        };
        if (this.sync.shouldBeUsed) {
            this.sync.init((keys) => read(keys));
        }
    }

    /** Hands on what `read` gives, but for what this window writes meanwhile, and what storage turns out to have lost. */
    readUndisturbed: WriteOrder['readUndisturbed'] = (keys, read, take) => {
        const {losses} = this;
        const isLost = ([, value]: readonly [string, unknown]) => losses !== this.losses && (value ?? null) === null;
        return this.order.readUndisturbed(keys, read, (pair) => isLost(pair) || take(pair));
    };

    /** Gives the function that lets the writes go which now wait for this key. */
    takeHolds(key: string): () => void {
        return this.order.goesFirst(key) ? this.order.takeHolds() : () => undefined;
    }

    /** Keeps what is written in clear off the disk until `stored`, the write of `key`, has settled. */
    storeFirst(key: string, stored: Promise<unknown>) {
        this.order.holdFor(key, stored);
    }

    /** Whether a value of this window is still on its way to storage. */
    isWriting(key: string) {
        return this.order.isWriting(key);
    }

    /** Whether the value may leave this process's memory in clear. */
    isPrivate(key: string) {
        return this.secrets.has(key) || this.memoryOnly.has(key);
    }

    /** Whether each window has a value of its own. */
    isOfThisWindow(key: string) {
        return this.memoryOnly.has(key) || this.own.has(key);
    }

    /** Whether what is read of a key holds also what storage has refused to this window. */
    isList(key: string) {
        return this.lists.has(key);
    }

    /** Whether storage has the last word on a key, since other windows write there too. */
    isShared(key: string) {
        return this.provider.isPersistent && !this.isOfThisWindow(key);
    }

    async getItem(key: string): Promise<unknown> {
        const [pair] = await this.multiGet([key]);
        return pair?.[1] ?? null;
    }

    async multiGet(keys: readonly string[]): Promise<StoragePair[]> {
        await this.order.waitForWrites(keys);
        const pairs = await this.readable(await this.use((provider) => provider.multiGet(keys)));
        return keys.some((key) => this.lists.has(key)) ? Promise.all(pairs.map((pair) => this.joinList(pair))) : pairs;
    }

    /** One broken record fails every read that it is part of: halving finds it, and it alone is left out. */
    async readPieces(
        keys: readonly string[],
        read = (some: readonly string[]): Promise<StoragePair[]> => this.multiGet(some),
    ): Promise<StoragePair[]> {
        try {
            return await read(keys);
        } catch (error) {
            if (keys.length <= 1) {
                this.logger.logInfo(`Unable to get item from persistent storage. Key: ${keys.join()} Error: ${String(error)}`);
                return [];
            }
            const middle = Math.ceil(keys.length / 2);
            return [...(await this.readPieces(keys.slice(0, middle), read)), ...(await this.readPieces(keys.slice(middle), read))];
        }
    }

    /** Reads what this window doesn't know yet of a list. */
    private async joinList([key, whole]: StoragePair): Promise<StoragePair> {
        const parts = this.lists.get(key);
        if (!parts) {
            return [key, whole];
        }
        const known = await this.use((provider) => provider.getAllKeys(rangeOfParts(key)));
        const unread = parts.findUnread(known);
        // An entry that can't be read keeps none of the others from being seen.
        const readEntries = (some: readonly string[]) => this.use((provider) => provider.multiGet(some));
        const read = unread.length > 0 ? await this.readPieces(unread, readEntries) : [];
        // Another window may have taken some away in between.
        const gone = new Set(read.flatMap(([name, entry]) => (entry === undefined ? name : [])));
        const stored = known.filter((name) => !gone.has(name));
        const list = parts.join(whole, stored, await this.readable(read));
        if (parts.giveUpUnreadable(stored)) {
            this.onEntriesUnreadable?.(key);
        }
        return [key, list.length > 0 ? (this.repair?.(key, list) ?? list) : null];
    }

    private splitList([key, value]: StoragePair): readonly StoragePair[] {
        const parts = this.lists.get(key);
        return parts?.split(Array.isArray(value) ? value : []) ?? [[key, value]];
    }

    async getAll(): Promise<StoragePair[]> {
        const failures = countFailures();
        try {
            return await this.readAll();
        } catch (error) {
            if (failures === countFailures()) {
                throw error;
            }
            // The disk has become full in the middle of the start. Who is signed in must not count as missing for it.
            await waitForRoom(() => this.provider.onDiskFull?.());
            return this.readAll();
        }
    }

    private async readAll(): Promise<StoragePair[]> {
        const parts: Array<Promise<StoragePair[]>> = [];
        await this.use((provider) =>
            provider.getAll((pairs) => {
                const part = this.readable(pairs);
                // Its failure is heard below, once the other parts are there too.
                part.catch(() => undefined);
                parts.push(part);
            }),
        );
        const pairs = this.joinLists((await Promise.all(parts)).flat());
        const leftovers = pairs.filter(([key]) => this.memoryOnly.has(key)).map(([key]) => key);
        if (leftovers.length > 0) {
            // An earlier version still kept these on disk.
            this.use((provider) => provider.removeItems(leftovers)).catch(() => undefined);
        }
        return pairs;
    }

    private joinLists(pairs: readonly StoragePair[]): StoragePair[] {
        const [entries, others] = partition(pairs, ([key]) => listKeyOf(key) !== key);
        const records = new Map(others);
        for (const [key, parts] of this.lists) {
            const own = entries.filter(([entryKey]) => listKeyOf(entryKey) === key);
            const list = parts.join(
                records.get(key),
                own.map(([entryKey]) => entryKey),
                own,
            );
            records.delete(key);
            if (list.length > 0) {
                records.set(key, this.repair?.(key, list) ?? list);
            }
        }
        return [...records];
    }

    async getAllKeys(): Promise<string[]> {
        return [...new Set((await this.use((provider) => provider.getAllKeys())).map(listKeyOf))];
    }

    getDatabaseSize() {
        return this.use((provider) => provider.getDatabaseSize());
    }

    setItem(key: string, value: unknown) {
        return this.multiSet([[key, value]]);
    }

    multiSet(pairs: readonly StoragePair[]) {
        return this.write(
            pairs,
            (provider, plain) => provider.multiSet(plain),
            async (secret) => secret,
        );
    }

    mergeItem(key: string, change: unknown) {
        return this.multiMerge([[key, change]]);
    }

    multiMerge(pairs: readonly StoragePair[]) {
        return this.write(
            pairs,
            (provider, plain) => provider.multiMerge(plain),
            async (secret) => {
                const stored = new Map(await this.readable(await this.use((provider) => provider.multiGet(secret.map(([key]) => key)))));
                return secret.map(([key, change]) => [key, mergeChanges([change], stored.get(key)).result]);
            },
        );
    }

    removeItem(key: string) {
        return this.removeItems([key]);
    }

    removeItems(keys: readonly string[]) {
        return this.write(
            keys.map((key) => [key, null]),
            (provider, plain) => provider.removeItems(plain.map(([key]) => key)),
            async (secret) => secret,
        );
    }

    async clear(keysToKeep: ReadonlySet<string> = new Set()): Promise<void> {
        this.clears.push(keysToKeep);
        // Should the clear fail, their entries go with the next write.
        this.lists.forEach((parts, key) => !keysToKeep.has(key) && parts.split([]));
        // Writes that are held back would otherwise come after the clear.
        this.order.releaseAll();
        const cleared = await this.useInTurn((provider) => provider.clear(keysToKeep));
        // Other windows drop with the rest what only they have.
        const own = [...this.memoryOnly.keys, ...this.own.keys].filter((key) => !keysToKeep.has(key));
        this.sync.announce([...cleared.map(listKeyOf), ...own]);
    }

    private async startProvider() {
        try {
            await this.provider.init();
        } catch (error) {
            this.fallBackToMemory(this.provider, error instanceof Error ? error : new Error(String(error)));
        }
        this.start();
    }

    /** Runs an operation, and once more in memory when it turns out that the database can't be opened. */
    private async use<Result>(operation: (provider: StorageProvider) => Promise<Result>): Promise<Result> {
        await this.started;
        const {provider} = this;
        try {
            return await operation(provider);
        } catch (error) {
            if (!cannotOpen(error)) {
                throw error;
            }
            this.fallBackToMemory(provider, error);
            return operation(this.provider);
        }
    }

    private async useInTurn<Result>(operation: (provider: StorageProvider) => Promise<Result>): Promise<Result> {
        await this.order.waitForTurn();
        return this.use(operation);
    }

    private fallBackToMemory(failed: StorageProvider, error: Error) {
        if (this.provider !== failed) {
            return;
        }
        const text = `Error while using ${failed.name}. Falling back to only using cache and dropping storage.`;
        this.logger.logHmmm(`${text}\n Error: ${error.message}\n Stack: ${error.stack}\n Cause: ${String(error.cause)}`);
        console.error(error);
        this.provider = createMemoryOnlyProvider();
        this.onStorageLost?.();
    }

    /** Writes what may stand on disk in clear at once, and secrets in their own queue, after `prepareSecrets` and encrypted. */
    private async write(
        pairs: readonly StoragePair[],
        writePlain: (provider: StorageProvider, pairs: readonly StoragePair[]) => Promise<void>,
        prepareSecrets: (pairs: readonly StoragePair[]) => Promise<readonly StoragePair[]>,
    ): Promise<void> {
        const isForDisk = ([key]: StoragePair) => !this.memoryOnly.has(key);
        const stored = pairs.filter(isForDisk);
        const plain = stored.filter(([key]) => !this.isWrittenInTurn(key));
        const secret = stored.filter(([key]) => this.isWrittenInTurn(key));
        const [first, later] = partition(plain, ([key]) => this.order.goesFirst(key));
        const writing = Promise.all([
            first.length > 0 && this.use((provider) => writePlain(provider, first)),
            // Asked again: a write made before the start did not know yet which keys stay in memory.
            later.length > 0 && this.useInTurn((provider) => writePlain(provider, later.filter(isForDisk))),
            secret.length > 0 && this.writeSecrets(() => prepareSecrets(secret)),
        ]);
        const keys = stored.map(([key]) => key);
        this.order.note(keys, writing);
        await writing;
        this.sync.announce(keys.filter((key) => !this.own.has(key)));
    }

    private isWrittenInTurn(key: string) {
        return this.secrets.has(key) || this.lists.has(key);
    }

    private writeSecrets(prepare: () => Promise<readonly StoragePair[]>): Promise<void> {
        const clearsBefore = this.clears.length;
        const isStillWanted = ([key]: StoragePair) => this.clears.slice(clearsBefore).every((kept) => kept.has(listKeyOf(key)));
        const writing = this.lastSecretWrite.then(async () => {
            // A list that was cleared meanwhile would else hold its old entries as unstored ones.
            const pairs = (await prepare()).filter(isStillWanted);
            const parts = pairs.flatMap((pair) => this.splitList(pair));
            const sealed = await Promise.allSettled(parts.map((pair) => this.seal(pair)));
            const failure = sealed.find((result) => result.status === 'rejected');
            if (failure) {
                // This fails while the device doesn't give its key, and all stays as it is. Else one of them can't be read any more, such as
                // a file that has gone, and keeps none of the others from the disk.
                await this.cipher?.encrypt(null);
            }
            const ready = sealed.flatMap((result) => (result.status === 'fulfilled' ? [result.value] : []));
            await this.use((provider) => provider.multiSet(ready.filter(isStillWanted)));
            if (failure) {
                throw failure.reason;
            }
            pairs.filter(isStillWanted).forEach(([key]) => this.lists.get(key)?.forgetUnstored(parts));
        });
        this.lastSecretWrite = writing.catch(() => undefined);
        return writing;
    }

    private async seal([key, value]: StoragePair): Promise<StoragePair> {
        if (value === null || value === undefined) {
            return [key, null];
        }
        // Memory needs no key, which may be as hard to get as the database.
        if (!this.secrets.has(listKeyOf(key)) || !this.provider.isPersistent) {
            return [key, value];
        }
        // Without a cipher a secret stays in memory; what an earlier run left on disk goes.
        return [key, this.cipher ? {[SEAL]: await this.cipher.encrypt(value)} : null];
    }

    private async readable(pairs: readonly StoragePair[]): Promise<StoragePair[]> {
        const secrets = new Map(
            await Promise.all(pairs.filter(([key]) => this.secrets.has(listKeyOf(key))).map((pair) => this.unseal(pair))),
        );
        return pairs.map((pair) => {
            const [key] = pair;
            if (this.memoryOnly.has(key)) {
                return [key, null];
            }
            const value = secrets.has(key) ? secrets.get(key) : pair[1];
            return [key, this.repair ? (this.repair(key, value) ?? null) : value];
        });
    }

    private async unseal([key, value]: StoragePair): Promise<StoragePair> {
        if (value === null || value === undefined) {
            return [key, null];
        }
        if (!isRecord(value) || !(SEAL in value)) {
            if (this.provider.isPersistent) {
                this.onClearSecret?.(key);
            }
            return [key, value];
        }
        const decrypt = async (): Promise<StoragePair> => [key, (await this.cipher?.decrypt(value[SEAL])) ?? null];
        try {
            return await decrypt();
        } catch {
            // While the device doesn't give its key, secrets can't be written either: this fails, and the stored ones stay as they are.
            await this.cipher?.encrypt(null);
        }
        try {
            // The device may have given its key only now, as on a full disk where there is room again.
            return await decrypt();
        } catch {
            this.logger.logInfo(`A stored secret can't be read any more and counts as missing. Key: ${key}`);
            return [key, null];
        }
    }
}

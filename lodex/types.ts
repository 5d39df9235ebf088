import type {LODEX_METHOD, StoreMethod} from '@commonkit/LODEX_METHOD';
import type {KeyUpdate} from './updateBatch';
import type {ChangeOf, FamilyKey, FamilyRecords, LodexKey, RecordOf, SingleRecords} from './records';

/** One store change, as actions and the service hand it around. `MULTI_SET` and `CLEAR` use no key; `setUpdate` and `mergeUpdate` check the value's type. */
export interface LodexUpdate {
    lodexMethod: StoreMethod;
    key: string;
    value?: unknown;
}

/** What a subscriber of a key is given: a record; for a family either the whole family or one member at a time. */
export type Delivered<Key extends string, Whole extends boolean> = Key extends FamilyKey
    ? Whole extends true
        ? RecordOf<Key>
        : FamilyRecords[Key]
    : RecordOf<Key>;

export interface ConnectOptions<Key extends LodexKey, Whole extends boolean = false> {
    key: Key;

    /** Receives the value, or nothing when there is none, and its key. A whole family comes with the members that changed. */
    callback?: (value: Delivered<Key, Whole> | undefined, key: string, changes?: Record<string, unknown>) => void;

    /** For a family: one call with all members instead of one call for each. */
    waitForDaruzuzionCallback?: Whole;

    /** False: only later changes are delivered. */
    initWithStoredValues?: boolean;

    /** False: a subscription of its own, even when an equal one exists. */
    reuseConnection?: boolean;
}

export interface Connection {
    readonly id: number;
    readonly subscriptionID: number;
}

/** Makes values unreadable on disk. What `encrypt` gives must be storable; `decrypt` rejects what it can't read. */
export interface StoreCipher {
    encrypt: (value: unknown) => Promise<unknown>;
    decrypt: (stored: unknown) => Promise<unknown>;
    /** Called when the device has lost what it held, and maybe the key too. */
    renewKey: () => void;
}

/** A write that storage refused for good; the cache still holds the values. */
export interface LostWrite {
    keys: string[];
    error: unknown;
}

export interface InitOptions {
    /** The key table. The values under `DARUZUZION` are the families' prefixes. */
    keys?: {readonly DARUZUZION?: Readonly<Record<string, string>>};
    initialKeyStates?: {[Key in keyof SingleRecords]?: SingleRecords[Key]};

    /** Keys and families that may go when storage is full. */
    evictableKeys?: readonly string[];
    maxCachedKeysCount?: number;
    shouldSyncMultipleInstances?: boolean;
    enablePerformanceMetrics?: boolean;
    enableDevTools?: boolean;
    skippableDaruzuzionMemberIDs?: readonly string[] | ReadonlySet<string>;

    /** Keys and families that `cipher` encrypts on disk. Without a cipher they are kept in memory only. */
    secretKeys?: readonly string[];
    cipher?: StoreCipher;

    /** Lists of records of which each entry is stored by itself. An entry is replaced, never changed. */
    listKeys?: readonly string[];

    /** Keys and families that never reach the disk or another window. */
    memoryOnlyKeys?: readonly string[];

    /** Keys and families of which each window has values of its own. The disk keeps those written last, for the next start. */
    ownKeys?: readonly string[];

    /** Sees every value that comes from storage, and gives what is usable of it. */
    repair?: (key: string, value: unknown) => unknown;

    /** Called when a write was given up: memory has the values, but a restart will not find them. */
    onWriteLost?: (write: LostWrite) => void;

    /**
     * Called at the start when stored records can't be read. They count as missing, and leave the disk unless it gives them after all. It is
     * called again with those that it does, since they lack what was said of them meanwhile.
     */
    onRecordsLost?: (keys: readonly string[]) => void;

    /** Called when stored entries of a list have stayed unreadable. They are not in the list, and leave the disk. */
    onEntriesUnreadable?: (listKey: string) => void;

    /** Called when the database can't be opened: whatever is written from then on is gone with the window. */
    onStorageLost?: () => void;

    /** Called again and again while nothing can be read at the start, since the disk is full. It goes on once there is room. */
    onDiskFull?: () => void;
}

export interface LogRecord {
    message: string;
    level: 'info' | 'alert' | 'hmmm';
    parameters?: Record<string, unknown>;
}

type MemberRecord<Family extends FamilyKey> = Record<string, FamilyRecords[Family] | null | undefined>;
type MemberChanges<Family extends FamilyKey> = Record<string, ChangeOf<FamilyRecords[Family]> | null | undefined>;

/** The client's store. Each write resolves when subscribers have been told and storage has the value. */
export interface LodexStore {
    readonly METHOD: typeof LODEX_METHOD;

    init(options?: InitOptions): void;
    registerLogger(sink: (record: LogRecord) => void): void;

    connect<Key extends LodexKey, Whole extends boolean = false>(options: ConnectOptions<Key, Whole>): Connection;

    /** The same as `connect`; the name marks code outside screens. */
    connectWithoutView<Key extends LodexKey, Whole extends boolean = false>(options: ConnectOptions<Key, Whole>): Connection;
    disconnect(connection: Connection): void;

    /** Replaces a value; null removes the key, an absent value does nothing. */
    set<Key extends LodexKey>(key: Key, value: RecordOf<Key> | null | undefined, options?: {skipCacheCheck?: boolean}): Promise<void>;

    /**
     * Shows a value of this window alone, as it is: nothing is copied, compared or stored. For large records that are worked out from others
     * and kept up to date in place; the outermost object must be a new one each time.
     */
    publish<Key extends LodexKey>(key: Key, value: RecordOf<Key>): Promise<void>;
    multiSet(values: {[Key in keyof SingleRecords]?: SingleRecords[Key] | null} & Record<string, unknown>): Promise<void>;

    /** Changes only the named members; null removes a member, lists replace. */
    merge<Key extends LodexKey>(key: Key, change: ChangeOf<RecordOf<Key>> | null | undefined): Promise<void>;
    mergeDaruzuzion<Family extends FamilyKey>(family: Family, changes: MemberChanges<Family>): Promise<void>;

    /** Afterwards the family holds exactly these members. */
    setDaruzuzion<Family extends FamilyKey>(family: Family, members: MemberRecord<Family>): Promise<void>;

    /**
     * Applies a whole list as one batch. Throws at once, and applies nothing, when an entry is invalid. With `isBeneath` it goes under the
     * changes that are laid over the records.
     */
    update(updates: readonly LodexUpdate[], options?: {isBeneath?: boolean}): Promise<void>;

    /**
     * Shows changes without storing them under their keys: all readers see them over what is stored, the first lowest, until the next call
     * gives others. What is set or merged by hand comes on top: `onCoveredChange` tells of it, so that the changes beneath can give way.
     */
    layOver(layers: ReadonlyArray<readonly LodexUpdate[]>): Promise<void>;
    onCoveredChange(callback: (key: string, update: KeyUpdate) => void): void;

    /** Calls back once before readers are told of a turn's changes: what is laid over the records then still joins the same notice. */
    beforeNotice(callback: (changedKeys: ReadonlySet<string>) => void): void;

    /** The value in memory, or the members of a family, without what is laid over it. */
    getStored<Key extends LodexKey>(key: Key): RecordOf<Key> | undefined;

    /** Whether the value must never leave this process's memory in clear. */
    isPrivate(key: string): boolean;

    /** Whether each window has a value of its own under this key. */
    isOfThisWindow(key: string): boolean;
    clear(keysToKeep?: readonly string[]): Promise<void>;

    /**
     * Reads the newest value past the cache, and writes what `change` makes of it, while no other window can do the same.
     * For lists that several windows add to: `Lodex.modify(key, (list) => [...(list ?? []), entry])`. Returning undefined writes nothing.
     */
    modify<Key extends LodexKey>(key: Key, change: (value: RecordOf<Key> | undefined) => RecordOf<Key> | null | undefined): Promise<void>;

    /**
     * Names other records that have to be as new as this one, whenever a value of another window is taken over: the notice of the others may
     * still be on its way. Of a family, `findOthers` is asked for each member.
     */
    readAlong<Key extends LodexKey>(
        key: Key,
        findOthers: (stored: (Key extends FamilyKey ? MemberOf<Key> : RecordOf<Key>) | null) => readonly string[],
    ): void;

    /** Takes over what other windows have written under these keys, for when their notice may still be on its way. */
    refresh(keys: readonly string[]): Promise<void>;

    /** Gives up what storage has refused under a key: from now on it shows what storage has. */
    giveUpRefused(key: string): Promise<void>;

    /**
     * Lets `key` reach the disk before what else is written in this turn and until `stored`, its own write, has settled. Readers see
     * all of it at once as ever; only a crash shows the difference.
     */
    storeFirst(key: LodexKey, stored: Promise<unknown>): void;

    /** The value, or null when there is none. A family's prefix gives all its members. */
    get<Key extends LodexKey>(key: Key): Promise<RecordOf<Key> | null>;
    multiGet(keys: readonly string[]): Promise<Map<string, unknown>>;
    tupleGet<const Keys extends readonly LodexKey[]>(
        keys: Keys,
    ): Promise<{-readonly [Index in keyof Keys]: RecordOf<Keys[Index]> | undefined}>;
    getAllKeys(): Promise<Set<string>>;

    /** The value in memory, at once: nothing while the store is still opening. The same object until it changes, so nobody may change it. */
    getCached<Key extends LodexKey>(key: Key): RecordOf<Key> | undefined;
    getCachedDaruzuzion<Family extends FamilyKey>(family: Family, memberKeys?: readonly string[]): RecordOf<Family>;
    /** The members in memory whose field has a value, such as the expenses on one report, found without a pass over the family. */
    getCachedMembersWith<Family extends FamilyKey, Field extends keyof MemberOf<Family>>(
        family: Family,
        field: Field,
        value: MemberOf<Family>[Field],
    ): Array<MemberOf<Family>>;
    isDaruzuzionKey(key: string): boolean;
}

type MemberOf<Family extends FamilyKey> = NonNullable<RecordOf<Family>[keyof RecordOf<Family>]>;

export interface UseLodexOptions<Value, Selected> {
    /** Cuts the value down to what the caller needs; it is redrawn only when the result changes. */
    selector?: (value: Value | undefined) => Selected;

    /** False: only what is in memory already, or is written later. */
    initWithStoredValues?: boolean;

    /** When the key changes: keep giving the old key's value until the new one is known. */
    allowStaleData?: boolean;

    /** False: a missing value is a fault worth an alert. */
    canBeMissing?: boolean;

    /** False: the value stays on disk while somebody reads it, even when storage is full. */
    canEvict?: boolean;

    /** The key may change to one of another kind while the caller is mounted. */
    allowDynamicKey?: boolean;
}

export type UseLodexResult<Value> = [value: Value | undefined, metadata: {status: 'loading' | 'loaded'}];

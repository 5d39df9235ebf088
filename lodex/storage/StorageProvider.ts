export type StoragePair = readonly [key: string, value: unknown];

export interface DatabaseSize {
    bytesUsed: number;
    bytesRemaining: number;
}

/** A place where values outlive the cache. Calls take effect in the order in which they are made. */
export interface StorageProvider {
    readonly name: string;

    /** Whether values survive a restart and reach other windows. */
    readonly isPersistent: boolean;
    /** Called when all that was stored has gone: on a full disk a browser may put an empty database in the place of ours. */
    onEmptied?: () => void;
    /** Called again and again while nothing can be read at the start, since the disk is full. */
    onDiskFull?: () => void;

    /** May throw when the platform can't offer this kind of storage. */
    init: () => void | Promise<void>;

    /** The value, or null when there is none. */
    getItem: (key: string) => Promise<unknown>;
    multiGet: (keys: readonly string[]) => Promise<StoragePair[]>;

    /** Reads everything there is in bulk, and hands on each part as soon as it is there. */
    getAll: (take: (pairs: StoragePair[]) => unknown) => Promise<void>;
    /** With a range only those from its first to its last key. */
    getAllKeys: (range?: readonly [first: string, last: string]) => Promise<string[]>;

    /** Null removes. */
    setItem: (key: string, value: unknown) => Promise<void>;
    multiSet: (pairs: readonly StoragePair[]) => Promise<void>;

    /** Merges each change into its key's own stored value, with no other write in between. */
    mergeItem: (key: string, change: unknown) => Promise<void>;
    multiMerge: (pairs: readonly StoragePair[]) => Promise<void>;
    removeItem: (key: string) => Promise<void>;
    removeItems: (keys: readonly string[]) => Promise<void>;

    /** Gives the keys that it has removed. */
    clear: (keysToKeep?: ReadonlySet<string>) => Promise<string[]>;
    getDatabaseSize: () => Promise<DatabaseSize>;
}

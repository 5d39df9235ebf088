/*
 * Keeps values in memory and tells subscribers of changes. After `init`, writes of all kinds end
 * in `set`, which changes the map at once, drops the cached family views, and one microtask later
 * calls the matching subscribers and then the watchers. A key that `init` has listed as a family
 * is a prefix: reading it through `getCached` gives the entries whose keys start with it. The
 * asynchronous readers only wrap what is in memory.
 */
import {METHOD} from './METHOD';
import type {LodexUpdate} from './types';

type Callback = (value: unknown, key: string, changes?: Record<string, unknown>) => void;
interface Options {
    key: string;
    callback?: Callback;
    waitForDaruzuzionCallback?: boolean;
    initWithStoredValues?: boolean;
}

/**
 * Only plain objects pass. Lists, dates, blobs and instances of classes do not, so `merged`
 * replaces them whole instead of going into them.
 */
function isRecord(value: unknown): value is Record<string, unknown> {
    return typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;
}

/**
 * Builds a new record and leaves `target` as it was. Null removes a member and undefined is
 * skipped: `{a: 1, b: {c: 2}}` changed by `{a: null, b: {d: 3}}` gives `{b: {c: 2, d: 3}}`.
 */
function merged(target: unknown, change: unknown): unknown {
    if (!isRecord(change)) {
        return change;
    }
    const result: Record<string, unknown> = isRecord(target) ? {...target} : {};
    for (const [name, value] of Object.entries(change)) {
        if (value === null) {
            delete result[name];
        } else if (value !== undefined) {
            result[name] = merged(result[name], value);
        }
    }
    return result;
}

/** The store in memory. */
class MemoryStore {
    readonly METHOD = METHOD;
    private values = new Map<string, unknown>();
    private subscriptions = new Map<number, Options>();
    private watchers = new Set<() => void>();
    private views = new Map<string, unknown>();
    private nextID = 1;
    private families = new Set<string>();

    init(options: {keys?: {readonly DARUZUZION?: Readonly<Record<string, string>>}; initialKeyStates?: object} = {}) {
        this.families = new Set(Object.values(options.keys?.DARUZUZION ?? {}));
        for (const [key, value] of Object.entries(options.initialKeyStates ?? {})) {
            this.values.set(key, value);
        }
    }

    registerLogger() {}

    watch(onChange: () => void) {
        this.watchers.add(onChange);
        return () => void this.watchers.delete(onChange);
    }

    /**
     * A field with an arrow function, so that it keeps its `this` when it is handed around or
     * shared under a second name.
     */
    connect = (options: Options) => {
        const id = this.nextID++;
        this.subscriptions.set(id, options);
        if (options.initWithStoredValues !== false) {
            // Put off, so that the caller has its connection before the first callback runs.
            queueMicrotask(() => this.deliver(options));
        }
        return {id, subscriptionID: id};
    };

    /**
     * Fields are set up in their order, so this has to stay below `connect`.
     */
    connectWithoutView = this.connect;

    disconnect(connection: {id: number}) {
        this.subscriptions.delete(connection.id);
    }

    /**
     * Without `changed` this is the first delivery. If `report_` is a family and `report_1`
     * changes, a subscriber to the whole gets all members and `{report_1: value}`; any other gets
     * just that value with the key `report_1`.
     */
    private deliver(options: Options, changed?: string) {
        if (!this.isDaruzuzionKey(options.key) || options.waitForDaruzuzionCallback) {
            options.callback?.(this.getCached(options.key), options.key, changed ? {[changed]: this.values.get(changed)} : undefined);
            return;
        }
        // A family without members causes no first call. A removed member is delivered as
        // undefined.
        for (const key of changed ? [changed] : Object.keys(this.getCachedDaruzuzion(options.key))) {
            options.callback?.(this.values.get(key), key);
        }
    }

    async set(key: string, value: unknown) {
        if (value === undefined) {
            return;
        }
        if (value === null) {
            this.values.delete(key);
        } else {
            // Merging into nothing copies plain records and leaves out null and undefined members:
            // `{a: 1, b: null}` is kept as `{a: 1}`.
            this.values.set(key, merged(undefined, value));
        }
        this.views.clear();
        // Everything above runs before the caller goes on, so writes made together, as in
        // `multiSet`, are all in memory before the first subscriber hears of one.
        await Promise.resolve();
        for (const options of this.subscriptions.values()) {
            if (options.key === key || (this.isDaruzuzionKey(options.key) && key.startsWith(options.key))) {
                this.deliver(options, key);
            }
        }
        this.watchers.forEach((watcher) => watcher());
    }

    async multiSet(values: Record<string, unknown>) {
        await Promise.all(Object.entries(values).map(([key, value]) => this.set(key, value)));
    }

    async merge(key: string, change: unknown) {
        // An undefined change comes back from `merged` as undefined, which `set` ignores.
        await this.set(key, change === null ? null : merged(this.values.get(key), change));
    }

    async mergeDaruzuzion(_family: string, changes: Record<string, unknown>) {
        await Promise.all(Object.entries(changes).map(([key, change]) => this.merge(key, change)));
    }

    async setDaruzuzion(family: string, members: Record<string, unknown>) {
        const gone = Object.keys(this.getCachedDaruzuzion(family)).filter((key) => !(key in members));
        // Members that are not in the new set are written as null, which removes them and tells
        // their subscribers.
        await this.multiSet({...Object.fromEntries(gone.map((key) => [key, null])), ...members});
    }

    async update(updates: readonly LodexUpdate[]) {
        // One after the other, since a later update may build on an earlier one.
        for (const {lodexMethod, key, value} of updates) {
            if (lodexMethod === METHOD.CLEAR) {
                await this.clear();
            } else if (lodexMethod === METHOD.SET || lodexMethod === METHOD.MERGE) {
                await this[lodexMethod](key, value);
            } else if (isRecord(value)) {
                await (lodexMethod === METHOD.MULTI_SET ? this.multiSet(value) : this[lodexMethod](key, value));
            }
        }
    }

    async clear(keysToKeep: readonly string[] = []) {
        await Promise.all([...this.values.keys()].filter((key) => !keysToKeep.includes(key)).map((key) => this.set(key, null)));
    }

    async modify(key: string, change: (stored: unknown) => unknown) {
        await this.set(key, change(this.values.get(key)));
    }

    async get(key: string) {
        // A missing key gives null, but a family without members gives an empty record.
        return Promise.resolve(this.getCached(key) ?? null);
    }

    async multiGet(keys: readonly string[]) {
        return Promise.resolve(new Map(keys.map((key) => [key, this.values.get(key)])));
    }

    async tupleGet(keys: readonly string[]) {
        return Promise.resolve(keys.map((key) => this.getCached(key)));
    }

    async getAllKeys() {
        return Promise.resolve(new Set(this.values.keys()));
    }

    getCached(key: string) {
        return this.isDaruzuzionKey(key) ? this.getCachedDaruzuzion(key) : this.values.get(key);
    }

    getCachedDaruzuzion(family: string): Record<string, unknown> {
        // Readers get the same object until the next `set`, so they can compare by identity.
        const known = this.views.get(family);
        if (isRecord(known)) {
            return known;
        }
        const view = Object.fromEntries([...this.values].filter(([key]) => key.startsWith(family)));
        this.views.set(family, view);
        return view;
    }

    isDaruzuzionKey(key: string) {
        return this.families.has(key);
    }
}

export const store = new MemoryStore();

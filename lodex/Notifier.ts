import {tellReaders} from '@commonkit/Sources';
import type {Cache} from './Cache';
import type {LodexSnapshotCache} from './LodexSnapshotCache';
import type {StoreLogger} from './logger';
import type {Layer} from './Overlay';
import type {RecentKeys} from './RecentKeys';
import type {StoragePair} from './storage/StorageProvider';
import type {Subscription, Subscriptions} from './Subscriptions';
import type {StoreRecord} from './values';

/**
 * Tells subscribers what changed. All changes of one turn are told together: each reader hears of a key, or of a whole family, once,
 * with the newest value.
 */
export class Notifier {
    private readonly cache: Cache;
    private readonly snapshotCache: LodexSnapshotCache;
    private readonly recentKeys: RecentKeys;
    private readonly subscriptions: Subscriptions;
    private readonly logger: StoreLogger;
    private changedKeys = new Set<string>();
    private changedFamilies = new Map<string, Set<string>>();
    private turn: Promise<void> | undefined;
    /** May lay other changes over the records, which the readers then hear of too. */
    beforeNotice = (_changedKeys: ReadonlySet<string>) => {};

    constructor(
        cache: Cache,
        snapshotCache: LodexSnapshotCache,
        recentKeys: RecentKeys,
        subscriptions: Subscriptions,
        logger: StoreLogger,
    ) {
        this.cache = cache;
        this.snapshotCache = snapshotCache;
        this.recentKeys = recentKeys;
        this.subscriptions = subscriptions;
        this.logger = logger;
    }

    putAll(pairs: readonly StoragePair[]) {
        for (const [key, value] of pairs) {
            this.cache.put(key, value);
            this.snapshotCache.invalidateForKey(key);
            if (value === null) {
                this.recentKeys.drop(key);
            } else {
                this.recentKeys.touch(key);
            }
        }
    }

    /** Shows these changes, the lowest first, over what is stored, and tells the readers of what they concern. */
    layOver(layers: readonly Layer[]): Promise<void> {
        const keys = this.cache.layOver(layers);
        keys.forEach((key) => this.snapshotCache.invalidateForKey(key));
        return this.schedule(keys);
    }

    /** Puts values in the cache at once and tells their readers later in this turn. */
    broadcastUpdate(pairs: readonly StoragePair[]): Promise<void> {
        this.putAll(pairs);
        return this.schedule(pairs.map(([key]) => key));
    }

    /** Resolves when the readers have been told. Readers of whole families hear of every written key, even of one that stayed equal. */
    schedule(changedKeys: Iterable<string>, writtenKeys: Iterable<string> = changedKeys): Promise<void> {
        for (const key of changedKeys) {
            this.changedKeys.add(key);
        }
        for (const key of writtenKeys) {
            const family = this.cache.familyOf(key);
            if (family) {
                const members = this.changedFamilies.get(family) ?? new Set();
                this.changedFamilies.set(family, members.add(key));
            }
        }
        // Merges that begin in this turn are applied one step later; their changes still join this notice.
        this.turn ??= Promise.resolve()
            .then(() => undefined)
            .then(() => this.notify());
        return this.turn;
    }

    /** The first delivery to a subscription, once its values are known. */
    sendDataToConnection(subscription: Subscription) {
        const {key, isWhole} = subscription;
        subscription.isWaiting = false;
        if (!this.cache.isFamily(key)) {
            const value = this.cache.get(key);
            subscription.lastDelivered = {value};
            this.call(subscription, value, key);
            return;
        }
        const members = [...this.cache.memberKeys(key)];
        if (members.length === 0) {
            this.call(subscription, undefined, key);
        } else if (isWhole) {
            this.call(subscription, this.cache.view(key), key);
        } else {
            members.forEach((member) => this.call(subscription, this.cache.get(member), member));
        }
    }

    private notify() {
        this.tell('What goes before a notice', () => this.beforeNotice(this.changedKeys));
        const keys = this.changedKeys;
        const families = this.changedFamilies;
        this.turn = undefined;
        this.changedKeys = new Set();
        this.changedFamilies = new Map();
        for (const key of keys) {
            for (const subscription of this.subscriptions.on(key)) {
                if (!subscription.isWaiting) {
                    this.keyChanged(subscription, key);
                }
            }
        }
        for (const [family, members] of families) {
            this.keysChanged(family, members, keys);
        }
        tellReaders();
    }

    private keyChanged(subscription: Subscription, key: string) {
        const value = this.cache.get(key);
        if (subscription.lastDelivered && subscription.lastDelivered.value === value) {
            return;
        }
        subscription.lastDelivered = {value};
        this.call(subscription, value, key);
    }

    private keysChanged(family: string, written: ReadonlySet<string>, changed: ReadonlySet<string>) {
        const readers = this.subscriptions.on(family).filter((subscription) => !subscription.isWaiting);
        if (readers.length === 0) {
            return;
        }
        const changes: StoreRecord = {};
        for (const key of written) {
            changes[key] = this.cache.get(key);
        }
        for (const subscription of readers) {
            if (subscription.isWhole) {
                this.call(subscription, this.cache.view(family), family, changes);
                continue;
            }
            for (const key of written) {
                if (changed.has(key)) {
                    this.call(subscription, changes[key], key);
                }
            }
        }
    }

    private call(subscription: Subscription, value: unknown, key: string, changes?: StoreRecord) {
        if (subscription.connections === 0) {
            return;
        }
        this.tell(`A subscriber of ${key}`, () => subscription.callback?.(value, key, changes));
    }

    /** One listener's fault must not keep the others, or the write itself, from going on. */
    private tell(listener: string, step: () => void) {
        try {
            step();
        } catch (error) {
            this.logger.logAlert(`${listener} failed. Error: ${String(error)}`);
            console.error(error);
        }
    }
}

/*
 * Stores selector results in two levels, by the key read and then by a consumer key made from the
 * reader's options, so readers with equal options share one entry. A reader registers to get its
 * consumer key, looks up and stores results with it, and hands it back when it leaves. A write to
 * a key drops what was derived from it.
 */
import type {Cache} from './Cache';

export interface ConsumerOptions {
    selector?: (value: never) => unknown;
    initWithStoredValues?: boolean;
    allowStaleData?: boolean;
    canBeMissing?: boolean;
}

/** Keeps what selectors made of a key's value, so that equal readers compute it once. */
export class LodexSnapshotCache {
    private readonly cache: Cache;
    private readonly results = new Map<string, Map<string, unknown>>();
    private readonly consumers = new Map<string, number>();
    private selectorIDs = new WeakMap<object, number>();
    private nextSelectorID = 0;

    constructor(cache: Cache) {
        this.cache = cache;
    }

    getSelectorID(selector: (value: never) => unknown): number {
        // Selectors count by identity: one created anew gets a new number and finds no earlier
        // result. Number 0 is valid, hence ?? and not ||.
        const id = this.selectorIDs.get(selector) ?? this.nextSelectorID++;
        this.selectorIDs.set(selector, id);
        return id;
    }

    consumerKeyOf({selector, initWithStoredValues = true, allowStaleData = false, canBeMissing = true}: ConsumerOptions): string {
        // Empty options give no_selector_true_false_true; the first selector seen gives
        // 0_true_false_true.
        return [selector ? this.getSelectorID(selector) : 'no_selector', initWithStoredValues, allowStaleData, canBeMissing].join('_');
    }

    registerConsumer(options: ConsumerOptions): string {
        const consumerKey = this.consumerKeyOf(options);
        this.consumers.set(consumerKey, (this.consumers.get(consumerKey) ?? 0) + 1);
        return consumerKey;
    }

    deregisterConsumer(key: string, consumerKey: string) {
        const count = this.consumers.get(consumerKey) ?? 0;
        if (count > 1) {
            this.consumers.set(consumerKey, count - 1);
            return;
        }
        this.consumers.delete(consumerKey);
        const results = this.results.get(key);
        results?.delete(consumerKey);
        // An emptied map goes too, so that the size check in invalidateForKey can still tell that
        // nothing is cached.
        if (results?.size === 0) {
            this.results.delete(key);
        }
    }

    /** The result in a holder, since a selector may well give nothing. */
    getCachedResult(key: string, consumerKey: string): {result: unknown} | undefined {
        const results = this.results.get(key);
        return results?.has(consumerKey) ? {result: results.get(consumerKey)} : undefined;
    }

    setCachedResult(key: string, consumerKey: string, result: unknown) {
        const results = this.results.get(key) ?? new Map<string, unknown>();
        this.results.set(key, results.set(consumerKey, result));
    }

    invalidateForKey(key: string) {
        if (this.results.size === 0) {
            return;
        }
        this.results.delete(key);
        // A result for the whole family was computed from this member as well.
        const family = this.cache.familyOf(key);
        if (family) {
            this.results.delete(family);
        }
    }

    clear() {
        this.results.clear();
    }

    clearSelectorIds() {
        // Numbers start at 0 again, so results kept from before would answer for other selectors
        // unless clear() is called too.
        this.selectorIDs = new WeakMap();
        this.nextSelectorID = 0;
    }
}

/*
 * Answers every storage call from one Map that lives in the closure, so each provider created
 * starts empty and shares nothing. Calls for a single key go through their plural forms, and
 * `clear` removes through `removeItems`, then returns the keys it dropped.
 */
import {mergeChanges} from '../merge';
import {listKeyOf} from './ListParts';
import type {StorageProvider} from './StorageProvider';

/** Keeps values for as long as the process lives, where there is no database or it can't be used. */
export function createMemoryOnlyProvider(): StorageProvider {
    const values = new Map<string, unknown>();
    const provider: StorageProvider = {
        name: 'MemoryOnlyProvider',
        isPersistent: false,
        init: () => undefined,
        // A missing key reads as null, never as undefined.
        getItem: async (key) => Promise.resolve(values.get(key) ?? null),
        multiGet: async (keys) => Promise.resolve(keys.map((key) => [key, values.get(key) ?? null])),
        getAll: async (take) => {
            take([...values]);
            return Promise.resolve();
        },
        getAllKeys: async (range) => Promise.resolve([...values.keys()].filter((key) => !range || (key >= range[0] && key <= range[1]))),
        setItem: async (key, value) => provider.multiSet([[key, value]]),
        multiSet: async (pairs) => {
            pairs.forEach(([key, value]) => values.set(key, value));
            return Promise.resolve();
        },
        mergeItem: async (key, change) => provider.multiMerge([[key, change]]),
        multiMerge: async (pairs) => {
            pairs.forEach(([key, change]) => values.set(key, mergeChanges([change], values.get(key)).result));
            return Promise.resolve();
        },
        removeItem: async (key) => provider.removeItems([key]),
        removeItems: async (keys) => {
            keys.forEach((key) => values.delete(key));
            return Promise.resolve();
        },
        clear: async (keysToKeep) => {
            // Keeping 'queue' also keeps 'queue#5#a', since an entry counts under its list's key.
            // Without a set everything goes.
            const cleared = [...values.keys()].filter((key) => !keysToKeep?.has(listKeyOf(key)));
            await provider.removeItems(cleared);
            return cleared;
        },
        getDatabaseSize: async () => Promise.resolve({bytesUsed: 0, bytesRemaining: Number.POSITIVE_INFINITY}),
    };
    return provider;
}

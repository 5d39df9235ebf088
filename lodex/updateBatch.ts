import {pick} from 'es-toolkit';
import {mergeAndMarkChanges, mergeChanges, REPLACE_MARK} from './merge';
import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import type {LodexUpdate} from './types';
import {isEmptyObject, isRecord} from './values';
import type {StoreRecord} from './values';

/** What an update does to one key: a new value, or changes to the one it has. */
export type KeyUpdate = {isSet: boolean; changes: unknown[]};

export interface UpdateBatch {
    hasClear: boolean;
    familySets: Array<[family: string, members: StoreRecord]>;
    keys: Map<string, KeyUpdate>;
}

const METHODS: ReadonlySet<string> = new Set(Object.values(LODEX_METHOD));

function check({lodexMethod, key, value}: LodexUpdate) {
    if (!METHODS.has(lodexMethod)) {
        throw new Error(`Invalid lodexMethod ${String(lodexMethod)} in Lodex update.`);
    }
    if (lodexMethod === LODEX_METHOD.MULTI_SET) {
        if (!isRecord(value)) {
            throw new Error('Invalid value provided in Lodex multiSet. Lodex multiSet value must be of type object.');
        }
    } else if (lodexMethod !== LODEX_METHOD.CLEAR && typeof key !== 'string') {
        throw new Error(`Invalid ${typeof key} key provided in Lodex update. Lodex key must be of type string.`);
    }
}

/** Checks a list of updates and joins it: however often a key occurs, it is written once. Throws when one entry is invalid. */
export function joinIntoBatch(updates: readonly LodexUpdate[], log: (message: string) => void): UpdateBatch {
    updates.forEach(check);
    const batch: UpdateBatch = {hasClear: false, familySets: [], keys: new Map()};

    const set = (key: string, value: unknown) => {
        if (value !== undefined) {
            batch.keys.set(key, {isSet: true, changes: [value]});
        }
    };
    const merge = (key: string, change: unknown) => {
        const known = batch.keys.get(key);
        if (change === null) {
            set(key, null);
        } else if (known && change !== undefined) {
            known.changes.push(change);
        } else if (change !== undefined) {
            batch.keys.set(key, {isSet: false, changes: [change]});
        }
    };

    for (const {lodexMethod, key, value} of updates) {
        if (lodexMethod === LODEX_METHOD.CLEAR) {
            batch.hasClear = true;
        } else if (lodexMethod === LODEX_METHOD.SET) {
            set(key, value);
        } else if (lodexMethod === LODEX_METHOD.MERGE) {
            merge(key, value);
        } else if (lodexMethod === LODEX_METHOD.MULTI_SET && isRecord(value)) {
            Object.entries(value).forEach(([memberKey, member]) => set(memberKey, member));
        } else if (lodexMethod === LODEX_METHOD.SET_DARUZUZION && isRecord(value)) {
            batch.familySets.push([key, value]);
        } else if (lodexMethod === LODEX_METHOD.MERGE_DARUZUZION) {
            if (!isRecord(value) || isEmptyObject(value)) {
                log('mergeDaruzuzion enqueued within update() with invalid or empty value. Skipping this operation.');
            } else if (Object.keys(value).every((memberKey) => memberKey.startsWith(key))) {
                Object.entries(value).forEach(([memberKey, change]) => merge(memberKey, change));
            }
        }
    }
    return batch;
}

/** The value that a set followed by merges leaves. */
export function valueOf({changes}: KeyUpdate): unknown {
    return changes.length === 1 ? changes[0] : mergeChanges(changes).result;
}

/**
 * A search keeps copies of the records it found, by their keys. Gives the change that brings those of one search up to date,
 * or nothing when the batch touches none of them. Copies that have come in this very turn still wait to be merged.
 */
export function snapshotChange(stored: unknown, waiting: readonly unknown[], keys: UpdateBatch['keys']): StoreRecord | undefined {
    const names = [...keys.keys()];
    // Only what the batch names: to merge thousands of copies for each of many updates would hold up the window for seconds
    const narrow = (snapshot: unknown) => (isRecord(snapshot) && isRecord(snapshot.data) ? {data: pick(snapshot.data, names)} : snapshot);
    const coming = waiting.map(narrow).filter((change) => !isRecord(change) || !isRecord(change.data) || !isEmptyObject(change.data));
    const snapshot = coming.length > 0 ? mergeChanges(coming, narrow(stored)).result : narrow(stored);
    if (!isRecord(snapshot) || !isRecord(snapshot.data)) {
        return undefined;
    }
    const copies = snapshot.data;
    const data: StoreRecord = {};
    for (const [key, update] of keys) {
        if (!(key in copies)) {
            continue;
        }
        const value = update.isSet ? valueOf(update) : mergeAndMarkChanges(update.changes).result;
        if (value === null && Array.isArray(copies[key])) {
            // A list of which nothing is left may have no record. Its copy stays, to take on what comes later.
            data[key] = [];
        } else {
            data[key] = update.isSet && isRecord(value) ? {...value, [REPLACE_MARK]: true} : value;
        }
    }
    return isEmptyObject(data) ? undefined : {data};
}

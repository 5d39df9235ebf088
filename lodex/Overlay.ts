import {isEqual} from 'es-toolkit';
import {mergeChanges} from './merge';
import type {LodexUpdate} from './types';
import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import {isRecord, removeNestedNullValues} from './values';
import type {StoreRecord} from './values';

/** What belongs together, such as the changes of one write. Each names a single key; a new list stands for other changes. */
export type Layer = readonly LodexUpdate[];

interface LaidChange extends LodexUpdate {
    layer: Layer;
    /** What the change has made of the members that it names, and of what. */
    last?: {before: readonly unknown[]; after: readonly unknown[]};
    /** The same for a whole value. */
    lastWhole?: {before: unknown; after: unknown};
}

function apply(value: unknown, {lodexMethod, value: change}: LodexUpdate): unknown {
    return (lodexMethod === LODEX_METHOD.SET ? removeNestedNullValues(change) : mergeChanges([change], value).result) ?? undefined;
}

/** When one more comes on top of hundreds of changes, those below it are not worked out anew. */
function applyToWhole(value: unknown, change: LaidChange): unknown {
    if (!change.lastWhole || change.lastWhole.before !== value) {
        change.lastWhole = {before: value, after: apply(value, change)};
    }
    return change.lastWhole.after;
}

/**
 * Members that are as they were the last time give the same result. So when the lowest of hundreds of changes goes, those above it are
 * neither worked out nor drawn anew.
 */
function applyToMembers(record: StoreRecord, change: LaidChange) {
    const names = Object.keys(change.value as StoreRecord);
    const before = names.map((name) => (Object.hasOwn(record, name) ? record[name] : undefined));
    if (!change.last || before.some((value, index) => value !== change.last?.before[index])) {
        const named = Object.fromEntries(names.flatMap((name, index) => (before[index] === undefined ? [] : [[name, before[index]]])));
        const changed = apply(named, change) as StoreRecord;
        const after = names.map((name, index) => {
            const [value, known] = [Object.hasOwn(changed, name) ? changed[name] : undefined, change.last?.after[index]];
            return isEqual(value, known) ? known : value;
        });
        change.last = {before, after};
    }
    for (const [index, name] of names.entries()) {
        const value = change.last.after[index];
        if (value === undefined) {
            delete record[name];
        } else {
            record[name] = value;
        }
    }
}

/** Changes that show without being stored under their own keys: a record is given out with them laid over what is stored. */
export class Overlay {
    private layers: readonly Layer[] = [];
    private changes = new Map<string, readonly LaidChange[]>();
    /** What was given out last: one more change on top of hundreds goes on from there. */
    private readonly laid = new Map<string, {stored: unknown; changes: readonly LaidChange[]; result: StoreRecord}>();

    covers(key: string) {
        return this.changes.has(key);
    }

    keys(): IterableIterator<string> {
        return this.changes.keys();
    }

    /** Only the members that changes name are worked on: hundreds may wait for a chat that holds thousands of entries. */
    lay(key: string, stored: unknown): unknown {
        const changes = this.changes.get(key) ?? [];
        if (!isRecord(stored) || !changes.every(({lodexMethod, value}) => lodexMethod === LODEX_METHOD.MERGE && isRecord(value))) {
            return changes.reduce<unknown>(applyToWhole, stored);
        }
        const last = this.laid.get(key);
        const isBelow = last?.stored === stored && last.changes.every((change, index) => change === changes[index]);
        const result = {...(isBelow ? last.result : stored)};
        changes.slice(isBelow ? last.changes.length : 0).forEach((change) => applyToMembers(result, change));
        this.laid.set(key, {stored, changes, result});
        return result;
    }

    /** A search keeps copies of the records it has found, by their keys. */
    layCopies(snapshot: unknown): unknown {
        if (this.changes.size === 0 || !isRecord(snapshot) || !isRecord(snapshot.data)) {
            return snapshot;
        }
        const data = {...snapshot.data};
        const copied = [...this.changes.keys()].filter((key) => key in data);
        for (const key of copied) {
            const value = this.lay(key, data[key]);
            if (value === undefined) {
                delete data[key];
            } else {
                data[key] = value;
            }
        }
        return copied.length > 0 ? {...snapshot, data} : snapshot;
    }

    /** Replaces all layers, the lowest first, and gives the keys that this concerns. */
    replace(layers: readonly Layer[]): Set<string> {
        const before = new Set(this.layers);
        const after = new Set(layers);
        const kept = this.layers.filter((layer) => after.has(layer));
        const added = layers.filter((layer) => !before.has(layer));
        // The usual ways: one goes, and one comes on top. Anything else begins anew.
        const isInOrder = layers.every((layer, index) => layer === (kept[index] ?? added[index - kept.length]));
        const gone = isInOrder ? this.layers.filter((layer) => !after.has(layer)) : this.layers;
        const fresh = isInOrder ? added : layers;
        const changed = new Set([...gone, ...fresh].flatMap((layer) => layer.map(({key}) => key)));
        if (gone.length > 0) {
            const left = new Set(isInOrder ? kept : []);
            for (const key of changed) {
                const changes = (this.changes.get(key) ?? []).filter(({layer}) => left.has(layer));
                if (changes.length > 0) {
                    this.changes.set(key, changes);
                } else {
                    this.changes.delete(key);
                    this.laid.delete(key);
                }
            }
        }
        for (const layer of fresh) {
            for (const update of layer) {
                this.changes.set(update.key, [...(this.changes.get(update.key) ?? []), {...update, layer}]);
            }
        }
        this.layers = layers;
        return changed;
    }
}

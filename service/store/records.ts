import {isEqual, union} from 'es-toolkit';
import {LODEX_METHOD} from '@src/constants/wire';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';

export type Fields = Record<string, unknown>;

export function isFields(value: unknown): value is Fields {
    return typeof value === 'object' && value !== null && !Array.isArray(value);
}

/** The record at the end of a path of fields, or an empty one. */
export function fieldsAt(value: unknown, ...path: string[]): Fields {
    let found = value;
    for (const field of path) {
        found = isFields(found) ? found[field] : undefined;
    }
    return isFields(found) ? found : {};
}

/** The records of a list; nothing for what is none. */
export const listOf = (value: unknown): Fields[] => (Array.isArray(value) ? value.filter(isFields) : []);

export function textOf(value: unknown): string {
    return typeof value === 'string' || typeof value === 'number' ? String(value) : '';
}

function layOver(record: Fields, change: Fields, merge: typeof merged): Fields {
    for (const [field, part] of Object.entries(change)) {
        if (part === null || part === undefined) {
            delete record[field];
        } else if (field !== '__proto__') {
            // By that name a record would seem to have fields that nobody has given it
            record[field] = merge(record[field], part);
        }
    }
    return record;
}

/** A change laid over a value: records field by field, null removes, everything else replaces. The old value stays as it was. */
export function merged(value: unknown, change: unknown): unknown {
    return isFields(change) ? layOver(isFields(value) ? {...value} : {}, change, merged) : change;
}

/** The same for a value that nobody else has: a record of thousands of fields takes long to copy. */
export function mergedInPlace(value: unknown, change: unknown): unknown {
    return isFields(change) ? layOver(isFields(value) ? value : {}, change, mergedInPlace) : change;
}

/** The merge that makes one record of another, and names nothing that stays. */
export function changeBetween(before: Fields, after: Fields): Fields {
    const changed = union(Object.keys(before), Object.keys(after)).filter((name) => !isEqual(before[name], after[name]));
    return Object.fromEntries(
        changed.map((name) => {
            const [old, value] = [before[name], after[name]];
            return [name, isFields(old) && isFields(value) ? changeBetween(old, value) : (value ?? null)];
        }),
    );
}

export function mergeUpdate(key: string, value: unknown): LodexUpdate {
    return {lodexMethod: LODEX_METHOD.MERGE, key, value};
}

export function setUpdate(key: string, value: unknown): LodexUpdate {
    return {lodexMethod: LODEX_METHOD.SET, key, value};
}

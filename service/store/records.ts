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

/**
 * A change laid over a value: records field by field, null removes, everything else replaces. The old value stays as it was, unless nobody
 * else has it: a record of thousands of fields takes long to copy.
 */
export function merged(value: unknown, change: unknown, isOwn = false): unknown {
    if (!isFields(change)) {
        return change;
    }
    const result: Fields = isFields(value) ? (isOwn ? value : {...value}) : {};
    for (const [field, part] of Object.entries(change)) {
        if (part === null || part === undefined) {
            delete result[field];
        } else {
            result[field] = merged(Object.hasOwn(result, field) ? result[field] : undefined, part, isOwn);
        }
    }
    return result;
}

export function mergeUpdate(key: string, value: unknown): LodexUpdate {
    return {lodexMethod: LODEX_METHOD.MERGE, key, value};
}

export function setUpdate(key: string, value: unknown): LodexUpdate {
    return {lodexMethod: LODEX_METHOD.SET, key, value};
}

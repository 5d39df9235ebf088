export type StoreRecord = Record<string, unknown>;

/** Whether a value is a plain record. Lists, files, dates and other objects are values: they replace and are never merged into. */
export function isRecord(value: unknown): value is StoreRecord {
    if (typeof value !== 'object' || value === null || Array.isArray(value)) {
        return false;
    }
    const prototype: unknown = Object.getPrototypeOf(value);
    // A plain record of another realm has its own `Object.prototype`, so the chain's length decides.
    return prototype === null || Object.getPrototypeOf(prototype) === null;
}

export function isEmptyObject(value: unknown): boolean {
    return typeof value === 'object' && (value === null || Object.keys(value).length === 0);
}

/** Drops null and absent members at any depth. Lists are taken as they are, and so is a record that has none. */
export function removeNestedNullValues(value: unknown): unknown {
    if (!isRecord(value)) {
        return value;
    }
    let result = value;
    for (const name in value) {
        const member = value[name];
        const cleaned = isRecord(member) ? removeNestedNullValues(member) : member;
        if (cleaned !== member || member === null || member === undefined) {
            result = result === value ? {...value} : result;
            if (cleaned === null || cleaned === undefined) {
                delete result[name];
            } else {
                result[name] = cleaned;
            }
        }
    }
    return result;
}

type Shape = 'array' | 'non-array';

export type Compatibility = {isCompatible: true} | {isCompatible: false; existingValueType: Shape; newValueType: Shape};

/** A list may not take the place of something else, nor the other way round. */
export function checkCompatibilityWithExistingValue(newValue: unknown, existingValue: unknown): Compatibility {
    if (!newValue || !existingValue || Array.isArray(newValue) === Array.isArray(existingValue)) {
        return {isCompatible: true};
    }
    return Array.isArray(newValue)
        ? {isCompatible: false, existingValueType: 'non-array', newValueType: 'array'}
        : {isCompatible: false, existingValueType: 'array', newValueType: 'non-array'};
}

type Condition = string | readonly string[] | ((name: string, value: unknown) => boolean);

function filterMembers(record: StoreRecord, condition: Condition, keep: boolean): StoreRecord {
    const names = new Set(typeof condition === 'string' ? [condition] : typeof condition === 'function' ? [] : condition);
    const matches = typeof condition === 'function' ? condition : (name: string) => names.has(name);
    return Object.fromEntries(Object.entries(record).filter(([name, value]) => matches(name, value) === keep));
}

export function pick(record: StoreRecord, condition: Condition): StoreRecord {
    return filterMembers(record, condition, true);
}

export function omit(record: StoreRecord, condition: Condition): StoreRecord {
    return filterMembers(record, condition, false);
}

/** A copy without functions at any depth: the database refuses them. */
export function withoutFunctions(value: unknown): unknown {
    if (Array.isArray(value)) {
        return value.filter((item) => typeof item !== 'function').map(withoutFunctions);
    }
    if (!isRecord(value)) {
        return value;
    }
    return Object.fromEntries(
        Object.entries(value)
            .filter(([, member]) => typeof member !== 'function')
            .map(([name, member]) => [name, withoutFunctions(member)]),
    );
}

/**
 * Turns a value into log text by testing its kind step by step, from null through primitives and
 * arrays to other objects, with JSON as the last resort.
 */
function toJSON(value: object, fallback: string): string {
    try {
        // JSON.stringify throws on cycles and can give undefined; both end in the fallback.
        return JSON.stringify(value) ?? fallback;
    } catch {
        return fallback;
    }
}

/** A readable text of any value, for logs. */
export function SafeString(value: unknown): string {
    if (value === null || value === undefined) {
        return '';
    }
    if (typeof value === 'symbol' || typeof value === 'function') {
        return value.toString();
    }
    if (typeof value !== 'object') {
        return `${value as string | number | bigint | boolean}`;
    }
    if (Array.isArray(value)) {
        return toJSON(value, '[object Array]');
    }
    if (value instanceof Map || value instanceof Set) {
        return Object.prototype.toString.call(value);
    }
    // A custom toString wins, so an Error keeps its message; plain objects go to JSON.
    const toText: unknown = Reflect.get(value, 'toString');
    if (typeof toText === 'function' && toText !== Object.prototype.toString) {
        return String(Reflect.apply(toText, value, []) as string);
    }
    return toJSON(value, '[object Object]');
}

/** Dates, expressions and files are values: merging would empty them. */
function isMergeable(value: unknown): value is Record<string, unknown> {
    return (
        typeof value === 'object' && value !== null && !(value instanceof Date) && !(value instanceof RegExp) && !(value instanceof Blob)
    );
}

/**
 * A new record with the members of both. A list replaces what was there, and so does a source that is absent; null
 * takes a member away unless `shouldRemoveNulls` is off.
 */
export function fastMerge<Value>(target: unknown, source: Value, shouldRemoveNulls = true): Value {
    if (Array.isArray(source) || source === null || source === undefined) {
        return source;
    }
    const result = mergeRecords(isMergeable(target) ? target : {}, isMergeable(source) ? source : {}, shouldRemoveNulls);
    return result as Value;
}

function mergeRecords(target: Record<string, unknown>, source: Record<string, unknown>, shouldRemoveNulls: boolean) {
    const result = new Map<string, unknown>();
    for (const [name, value] of Object.entries(target)) {
        if (!shouldRemoveNulls || (value !== null && source[name] !== null)) {
            result.set(name, value);
        }
    }
    for (const [name, value] of Object.entries(source)) {
        if (value === undefined || (shouldRemoveNulls && value === null)) {
            continue;
        }
        result.set(name, isMergeable(value) && target[name] ? fastMerge(target[name], value, shouldRemoveNulls) : value);
    }
    // From entries, a member called "__proto__" stays a member.
    return Object.fromEntries(result);
}

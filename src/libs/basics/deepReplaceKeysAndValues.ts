function replaceIn(value: unknown, search: string, replacement: string): unknown {
    if (typeof value === 'string') {
        return value.replace(search, () => replacement);
    }
    if (Array.isArray(value)) {
        return value.map((element) => replaceIn(element, search, replacement));
    }
    if (!value || typeof value !== 'object' || value instanceof Blob) {
        return value;
    }
    return Object.fromEntries(
        Object.entries(value).map(([key, member]) => [key.replace(search, () => replacement), replaceIn(member, search, replacement)]),
    );
}

/** A copy of a nested value in which each key and each text has the first occurrence of `search` replaced. Files stay as they are. */
export function deepReplaceKeysAndValues<Value>(value: Value, search: string, replacement: string): Value {
    // Texts stay texts, so the shape is the same.
    return replaceIn(value, search, replacement) as Value;
}

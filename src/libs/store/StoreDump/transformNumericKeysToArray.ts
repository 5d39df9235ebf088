/** Lists that were written as records, {"0": "a", "1": "b"}, become lists again, at any depth. */
export function transformNumericKeysToArray(value: unknown): unknown {
    if (Array.isArray(value)) {
        return value.map(transformNumericKeysToArray);
    }
    if (typeof value !== 'object' || value === null) {
        return value;
    }
    const entries = Object.entries(value);
    const isList = entries.length > 0 && entries.every(([name], index) => name.trim() !== '' && Number(name) === index);
    return isList
        ? entries.map(([, member]) => transformNumericKeysToArray(member))
        : Object.fromEntries(entries.map(([name, member]) => [name, transformNumericKeysToArray(member)]));
}

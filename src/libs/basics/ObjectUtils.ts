type Entry<Source> = {[Key in keyof Source & string]: [Key, Source[Key]]}[keyof Source & string];

/** `Object.entries` that keeps the types of keys and values. @public */
export function typedEntries<Source extends object>(source: Source): Array<Entry<Source>> {
    return Object.entries(source) as Array<Entry<Source>>;
}

export function filterObject<Value>(source: Record<string, Value>, predicate: (key: string, value: Value) => boolean) {
    return Object.fromEntries(Object.entries(source).filter(([key, value]) => predicate(key, value)));
}

function presentKeys(source: Record<string, unknown>) {
    return Object.keys(source).filter((key) => source[key] !== undefined);
}

/** Whether two records have the very same members. A member that is undefined counts as missing. */
export function shallowCompare(a?: Record<string, unknown> | null, b?: Record<string, unknown> | null): boolean {
    if (!a || !b) {
        return !a && !b;
    }
    const keys = presentKeys(a);
    return keys.length === presentKeys(b).length && keys.every((key) => a[key] === b[key]);
}

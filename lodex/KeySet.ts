/** A set of single keys and whole families. An entry that ends with "_" stands for every key that begins with it. */
export class KeySet {
    readonly keys: ReadonlySet<string>;
    readonly prefixes: readonly string[];

    constructor(entries: readonly string[] = []) {
        this.keys = new Set(entries);
        this.prefixes = entries.filter((entry) => entry.endsWith('_'));
    }

    has(key: string): boolean {
        return this.keys.has(key) || this.prefixes.some((prefix) => key.startsWith(prefix));
    }
}

interface Entry<Key, Value> {
    key: Key;
    value: Value;
}

/** Keeps the pairs that were used last; the one not used for longest comes first and leaves first. */
export class MemoizeCache<Key, Value> {
    private entries: Array<Entry<Key, Value>> = [];

    constructor(
        private readonly maxSize: number,
        private readonly areEqual: (a: Key, b: Key) => boolean,
    ) {}

    get size() {
        return this.entries.length;
    }

    get snapshot() {
        return {
            keys: () => this.entries.map(({key}) => key),
            values: () => this.entries.map(({value}) => value),
            entries: () => this.entries.map(({key, value}) => [key, value] as const),
        };
    }

    /** The value in a record, so that a kept `undefined` is not taken for a miss. */
    get(key: Key): {value: Value} | undefined {
        const index = this.entries.findLastIndex((entry) => this.areEqual(entry.key, key));
        const entry = this.entries[index];
        if (!entry) {
            return undefined;
        }
        if (index < this.entries.length - 1) {
            this.entries.splice(index, 1);
            this.entries.push(entry);
        }
        return {value: entry.value};
    }

    set(key: Key, value: Value) {
        this.entries = this.entries.filter((entry) => !this.areEqual(entry.key, key));
        this.append(key, value);
    }

    getSet(key: Key, compute: () => Value): {value: Value} {
        const known = this.get(key);
        if (known) {
            return known;
        }
        const value = compute();
        this.append(key, value);
        return {value};
    }

    clear() {
        this.entries = [];
    }

    private append(key: Key, value: Value) {
        this.entries.push({key, value});
        if (this.entries.length > this.maxSize) {
            this.entries.shift();
        }
    }
}

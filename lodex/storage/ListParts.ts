import type {StoragePair} from './StorageProvider';

/** Between a list's key and what names one of its entries. */
const SEPARATOR = '#';

/** A disk that is busy or being searched for viruses may refuse to read for a moment. */
export const PATIENCE = 10_000;

interface Part {
    key: string;
    /** Entries stand in the order of these numbers. */
    position: number;
}

const positionOf = (partKey: string) => Number(partKey.split(SEPARATOR)[1]);

/** Where an entry of a list is stored: behind the list's own key, so that one range holds them all. */
export const rangeOfParts = (listKey: string): [string, string] => [`${listKey}${SEPARATOR}`, `${listKey}${SEPARATOR}\uFFFF`];

/** The list that a stored entry belongs to; any other key is its own. */
export function listKeyOf(key: string): string {
    const end = key.indexOf(SEPARATOR);
    return end < 0 ? key : key.slice(0, end);
}

/**
 * A list of which each entry is stored by itself, so that a long one costs no more to change than a short one. An entry never changes where
 * it stands: another one takes its place. So what has been read once needn't be read again.
 */
export class ListParts {
    private readonly entries = new Map<string, unknown>();
    private readonly parts = new Map<unknown, Part>();
    /** What this window has changed and storage has not taken yet, or has refused: entries, or null where one goes. */
    private readonly unstored = new Map<string, unknown>();
    /** Since when stored entries could not be read. */
    private unreadable: ReadonlyMap<string, number> = new Map();

    constructor(private readonly listKey: string) {}

    /** For when storage has taken these. It may have lost everything meanwhile, and then the others still wait. */
    forgetUnstored(written: readonly StoragePair[]) {
        written.forEach(([key, entry]) => this.unstored.get(key) === entry && this.unstored.delete(key));
    }

    /** For when storage has lost everything. */
    storeAgain() {
        this.entries.forEach((entry, key) => this.unstored.set(key, entry));
    }

    /** Those of the stored entries that this window doesn't know yet. */
    findUnread(partKeys: readonly string[]): string[] {
        return partKeys.filter((key) => !this.entries.has(key) && !this.unstored.has(key));
    }

    /**
     * The list, from the keys of its stored entries and those that have just been read. What is not stored yet belongs to it too. An earlier
     * version stored it as a whole, which comes first until its entries have places of their own.
     */
    join(whole: unknown, partKeys: readonly string[], read: readonly StoragePair[]): unknown[] {
        for (const [key, entry] of read) {
            // Whoever has the list knows its entries by what was read first.
            if (entry !== null && entry !== undefined && !this.entries.has(key) && !this.unstored.has(key)) {
                this.note(key, entry);
            }
        }
        const stored = new Set([...partKeys, ...this.unstored.keys()]);
        for (const [key, entry] of this.entries) {
            if (!stored.has(key)) {
                this.entries.delete(key);
                this.parts.delete(entry);
            }
        }
        const keys = [...this.entries.keys()].sort((one, other) => positionOf(one) - positionOf(other));
        const old: unknown[] = Array.isArray(whole) && !this.unstored.has(this.listKey) ? whole : [];
        return [...old, ...keys.map((key) => this.entries.get(key))];
    }

    /** Gives up those of the stored entries that have stayed unreadable, and says whether there were any. They go with the next write. */
    giveUpUnreadable(partKeys: readonly string[]): boolean {
        this.unreadable = new Map(this.findUnread(partKeys).map((key) => [key, this.unreadable.get(key) ?? Date.now()]));
        const lost = [...this.unreadable].filter(([, since]) => Date.now() - since >= PATIENCE);
        lost.forEach(([key]) => this.unstored.set(key, null));
        return lost.length > 0;
    }

    /**
     * What has to be written so that the stored entries are these. No more of them than needed get another place: those that only another
     * window knows of yet would come before them.
     */
    split(list: readonly unknown[]): StoragePair[] {
        this.unstored.set(this.listKey, null);
        const kept = new Set(list);
        const free: number[] = [];
        for (const [key, entry] of this.entries) {
            if (!kept.has(entry)) {
                free.push(positionOf(key));
                this.unstored.set(key, null);
                this.entries.delete(key);
                this.parts.delete(entry);
            }
        }
        free.sort((one, other) => one - other);
        let last = 0;
        for (const [index, entry] of list.entries()) {
            const known = this.parts.get(entry);
            const following = this.parts.get(list[index + 1]);
            if (known && known.position > last && !(following && following.position < known.position)) {
                last = known.position;
                continue;
            }
            if (known) {
                this.unstored.set(known.key, null);
                this.entries.delete(known.key);
            }
            const next = list.slice(index + 1).find((other) => (this.parts.get(other)?.position ?? 0) > last);
            const end = this.parts.get(next)?.position;
            const start = last;
            last =
                free.find((position) => position > start && position < (end ?? Infinity)) ??
                (end === undefined ? Math.max(start + 1, Date.now()) : (start + end) / 2);
            const key = `${this.listKey}${SEPARATOR}${last}${SEPARATOR}${crypto.randomUUID().slice(0, 8)}`;
            this.note(key, entry);
            this.unstored.set(key, entry);
        }
        return [...this.unstored];
    }

    private note(key: string, entry: unknown) {
        this.entries.set(key, entry);
        this.parts.set(entry, {key, position: positionOf(key)});
    }
}

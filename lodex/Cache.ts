import {Sources} from '@commonkit/Sources';
import {FieldIndex} from './FieldIndex';
import {Overlay} from './Overlay';
import type {Layer} from './Overlay';
import type {StoreRecord} from './values';

/** The family of stored searches, which hold copies of other records. */
export const SNAPSHOTS = 'snapshot_';

const nameGroup = (family: string, field: string, value: unknown) => `${family}?${field}=${String(value)}`;

/** Every value known in memory. What is not in storage either is known to be missing, so that nobody asks for it again. */
export class Cache {
    private readonly values = new Map<string, unknown>();
    private readonly members = new Map<string, Set<string>>();
    private readonly views = new Map<string, StoreRecord>();
    /** By family and field, each made when it is first asked for. */
    private readonly indexes = new Map<string, Map<string, FieldIndex>>();
    private readonly missing = new Set<string>();
    private readonly overlay = new Overlay();
    /** What is stored under the keys that show something else. */
    private readonly beneath = new Map<string, unknown>();
    private families = new Set<string>();
    /** What is read outside of subscriptions: keys, families, and the members that `membersWith` gives. */
    readonly sources = new Sources();

    /** Set by a clear while storage is still being read: what storage held under other keys is no longer true. */
    private survivors: ReadonlySet<string> | undefined;
    private isFilled = false;
    /** How often everything was cleared. A value read from storage meanwhile may be one that is gone. */
    clears = 0;

    /** Whether everything in storage has been read. */
    get isComplete() {
        return this.isFilled;
    }

    setFamilies(prefixes: Iterable<string>) {
        this.families = new Set(prefixes);
        this.members.clear();
        this.views.clear();
        this.indexes.clear();
        for (const key of this.values.keys()) {
            this.noteMember(key);
        }
    }

    isFamily(key: string) {
        // Asked for at every reading, mostly of a single record: the last letter answers that quicker than a look into the set.
        return key.endsWith('_') && this.families.has(key);
    }

    familyKeys(): IterableIterator<string> {
        return this.families.values();
    }

    /** The family that a member key belongs to. */
    familyOf(key: string): string | undefined {
        for (let end = key.lastIndexOf('_', key.length - 2); end > 0; end = key.lastIndexOf('_', end - 1)) {
            const prefix = key.slice(0, end + 1);
            if (this.families.has(prefix)) {
                return prefix;
            }
        }
        return undefined;
    }

    /** Whether the cache can answer for the key: it has a value, or there is none anywhere. */
    knows(key: string) {
        return this.isFilled || this.values.has(key) || this.missing.has(key) || this.survivors?.has(key) === false;
    }

    get(key: string): unknown {
        return this.values.get(key);
    }

    /** The value without the changes that are laid over it. */
    getStored(key: string): unknown {
        return this.beneath.has(key) ? this.beneath.get(key) : this.values.get(key);
    }

    isCovered(key: string) {
        return this.overlay.covers(key);
    }

    /** Shows these changes, the lowest first, over what is stored, in place of those before. Gives the keys whose values this concerns. */
    layOver(layers: readonly Layer[]): string[] {
        const changed = this.overlay.replace(layers);
        const hasCopies = (snapshot: unknown) => {
            const {data} = (snapshot ?? {}) as {data?: StoreRecord};
            return !!data && [...changed].some((name) => name in data);
        };
        // What was made offline has its copy in what is shown only, and what was deleted there in what is stored
        const snapshots = [...this.memberKeys(SNAPSHOTS)].filter((key) => hasCopies(this.getStored(key)) || hasCopies(this.get(key)));
        const known = [...changed, ...snapshots].filter((key) => this.knows(key));
        known.forEach((key) => this.put(key, this.getStored(key)));
        return known;
    }

    /** Takes a value as it is stored. */
    put(key: string, stored: unknown) {
        const isSnapshot = key.startsWith(SNAPSHOTS);
        if (!isSnapshot && !this.overlay.covers(key)) {
            this.beneath.delete(key);
            this.show(key, stored);
            return;
        }
        const value = this.overlay.lay(key, stored ?? undefined);
        const shown = isSnapshot ? this.overlay.layCopies(value) : value;
        if (shown === (stored ?? undefined)) {
            this.beneath.delete(key);
        } else {
            this.beneath.set(key, stored ?? undefined);
        }
        this.show(key, shown);
    }

    private show(key: string, value: unknown) {
        if (value === null || value === undefined) {
            this.hide(key);
            return;
        }
        const isNew = !this.values.has(key);
        this.values.set(key, value);
        this.sources.noteChange(key);
        this.missing.delete(key);
        const family = isNew ? this.noteMember(key) : this.familyOf(key);
        if (family) {
            this.noteChange(family, key, value);
        }
    }

    private hide(key: string) {
        if (!this.isFilled) {
            this.missing.add(key);
        }
        if (!this.values.delete(key)) {
            return;
        }
        this.sources.noteChange(key);
        const family = this.familyOf(key);
        if (family) {
            this.members.get(family)?.delete(key);
            this.noteChange(family, key, undefined);
        }
    }

    /** Takes over what storage holds, except where memory knows better already. */
    fill(pairs: Iterable<readonly [string, unknown]>) {
        for (const [key, value] of pairs) {
            if (!this.knows(key)) {
                this.put(key, value);
            }
        }
        this.isFilled = true;
        this.missing.clear();
        this.survivors = undefined;
        for (const key of this.overlay.keys()) {
            this.put(key, this.getStored(key));
        }
        // Until now nobody was given a whole family, not even one whose members were all known.
        this.members.forEach((_members, family) => this.sources.noteChange(family));
    }

    /** From now on storage counts for these keys only. */
    forgetStorageExcept(keys: ReadonlySet<string>) {
        this.clears += 1;
        if (!this.isFilled) {
            const before = this.survivors;
            this.survivors = before ? new Set([...keys].filter((key) => before.has(key))) : keys;
        }
    }

    keys(): IterableIterator<string> {
        return this.values.keys();
    }

    /** Also the keys of records that nobody sees, since what is laid over them removes them. */
    allKeys(): ReadonlySet<string> {
        return new Set([...this.values.keys(), ...this.beneath.keys()]);
    }

    /** The members of a family without the changes that are laid over them. */
    storedMembers(family: string): StoreRecord {
        const covered = [...this.beneath.keys()].filter((key) => this.familyOf(key) === family);
        const keys = new Set([...this.memberKeys(family), ...covered]);
        return Object.fromEntries([...keys].map((key) => [key, this.getStored(key)]).filter(([, value]) => value !== undefined));
    }

    memberKeys(family: string): ReadonlySet<string> {
        return this.members.get(family) ?? new Set();
    }

    /** All members of a family by key. The same record is given until one of them changes. */
    view(family: string): StoreRecord {
        const known = this.views.get(family);
        if (known) {
            return known;
        }
        const view: StoreRecord = {};
        for (const key of this.memberKeys(family)) {
            view[key] = this.values.get(key);
        }
        this.views.set(family, view);
        return view;
    }

    /** The members of a family whose field has a value. */
    membersWith(family: string, field: string, value: unknown): unknown[] {
        this.sources.noteRead(nameGroup(family, field, value));
        const ofFamily = this.indexes.get(family) ?? new Map<string, FieldIndex>();
        let index = ofFamily.get(field);
        if (!index) {
            index = new FieldIndex(field);
            for (const key of this.memberKeys(family)) {
                index.note(key, this.values.get(key));
            }
            this.indexes.set(family, ofFamily.set(field, index));
        }
        return index.list(value);
    }

    private noteChange(family: string, key: string, value: unknown) {
        this.views.delete(family);
        this.sources.noteChange(family);
        this.indexes.get(family)?.forEach((index, field) => {
            new Set(index.note(key, value)).forEach((group) => this.sources.noteChange(nameGroup(family, field, group)));
        });
    }

    private noteMember(key: string): string | undefined {
        const family = this.familyOf(key);
        if (family) {
            const members = this.members.get(family) ?? new Set();
            members.add(key);
            this.members.set(family, members);
        }
        return family;
    }
}

export interface PendingMerges {
    readonly key: string;
    readonly changes: unknown[];
    /** Shared by everybody who merges into the key before the changes are applied. */
    done: Promise<void>;
}

/** The changes that wait, key by key, until the value they are for has been read. */
export class MergeQueue {
    private readonly pending = new Map<string, PendingMerges>();

    get(key: string) {
        return this.pending.get(key);
    }

    /**
     * Adds changes to several keys. `apply` is called with those keys that had nothing waiting, and its completion becomes theirs.
     * The result settles when all keys are done.
     */
    add(changes: ReadonlyMap<string, readonly unknown[]>, apply: (fresh: readonly PendingMerges[]) => Promise<void>): Promise<void> {
        const fresh: PendingMerges[] = [];
        const completions = new Set<Promise<void>>();
        for (const [key, keyChanges] of changes) {
            const known = this.pending.get(key);
            if (known) {
                known.changes.push(...keyChanges);
                completions.add(known.done);
            } else {
                const merges = {key, changes: [...keyChanges], done: Promise.resolve()};
                this.pending.set(key, merges);
                fresh.push(merges);
            }
        }
        if (fresh.length > 0) {
            const done = apply(fresh);
            for (const merges of fresh) {
                merges.done = done;
            }
            completions.add(done);
        }
        const [only] = completions;
        return completions.size === 1 && only ? only : Promise.all(completions).then(() => undefined);
    }

    /** Ends the wait. False when the changes were discarded in the meantime. */
    take(merges: PendingMerges): boolean {
        return this.pending.get(merges.key) === merges && this.pending.delete(merges.key);
    }

    discard(key: string) {
        this.pending.delete(key);
    }

    discardExcept(keysToKeep: ReadonlySet<string>) {
        for (const key of this.pending.keys()) {
            if (!keysToKeep.has(key)) {
                this.pending.delete(key);
            }
        }
    }
}

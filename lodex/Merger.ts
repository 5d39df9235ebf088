/*
 * Turns queued changes into new values, then hands these to memory, subscribers and storage in
 * that order. The first change to a key opens a batch, and later ones join it until the current
 * value has been read. Each batch is then computed against the cached value without a pause, so no
 * other write can slip in between reading that value and replacing it.
 */
import type {Cache} from './Cache';
import type {Journal} from './Journal';
import type {StoreLogger} from './logger';
import {findChange, hasChangedBy, mergeChanges} from './merge';
import type {MergeQueue, PendingMerges} from './MergeQueue';
import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import type {Notifier} from './Notifier';
import type {Persister} from './Persister';
import type {Reader} from './Reader';
import type {Storage} from './storage/Storage';
import type {StoragePair} from './storage/StorageProvider';
import {isRecord} from './values';

interface Tools {
    cache: Cache;
    journal: Journal;
    logger: StoreLogger;
    notifier: Notifier;
    persister: Persister;
    reader: Reader;
    storage: Storage;
}

/** Applies changes to the values they are for, once those are known. */
export class Merger {
    private readonly queue: MergeQueue;
    private readonly tools: Tools;

    constructor(queue: MergeQueue, tools: Tools) {
        this.queue = queue;
        this.tools = tools;
    }

    /**
     * Changes that join a waiting key are applied under the method of the call that opened its
     * batch.
     */
    merge(changes: ReadonlyMap<string, readonly unknown[]>, method: string): Promise<void> {
        return this.queue.add(changes, async (fresh) => {
            const unread = fresh.filter(({key}) => !this.tools.cache.knows(key));
            // Known values cost a single step, so that these changes share the notice of other writes of this turn.
            await (unread.length > 0 ? Promise.all(unread.map(({key}) => this.tools.reader.require(key))) : undefined);
            // Keys discarded during the read drop out here. Taking the others ends their wait, so
            // a change that comes later opens a new batch.
            await this.applyMerge(
                fresh.filter((merges) => this.queue.take(merges)),
                method,
            );
        });
    }

    /** Applies everything that waited for these keys: one new value, one write and one notice for each. */
    private async applyMerge(batch: readonly PendingMerges[], method: string): Promise<void> {
        const changed: StoragePair[] = [];
        const whole: StoragePair[] = [];
        const partial: StoragePair[] = [];
        for (const {key, changes} of batch) {
            const existing = this.tools.cache.getStored(key);
            const valid = this.compatibleChanges(key, changes, existing);
            if (valid.length === 0) {
                continue;
            }
            let merged: unknown;
            try {
                // A merge that leaves nothing becomes null, which stands for removal in the cache
                // and in storage.
                merged = mergeChanges(valid, existing).result ?? null;
            } catch (error) {
                // A fault in one key skips that key only; the rest of the batch goes on.
                this.tools.logger.logAlert(`An error occurred while applying merge for key: ${key}, Error: ${String(error)}`);
                continue;
            }
            const hasChanged = valid.some((change) => hasChangedBy(change, existing, merged ?? undefined));
            this.tools.journal.noteChange(LODEX_METHOD.MERGE, key, merged, hasChanged);
            if (!hasChanged) {
                continue;
            }
            changed.push([key, merged]);
            // Under an outdated key storage holds less than memory does, so a partial change would
            // land on an old base; the whole value is written instead.
            const isShared = this.tools.storage.isShared(key) && !this.tools.persister.outdated.has(key);
            if (isShared && valid.every(isRecord) && (existing === undefined || isRecord(existing))) {
                // Storage merges by itself: what another window wrote to the same record a moment ago stays.
                partial.push([key, findChange(existing, merged, valid)]);
            } else {
                whole.push([key, merged]);
            }
        }
        // Memory comes before the first await, so the next merge builds on these values even while
        // storage is still busy.
        this.tools.notifier.putAll(changed);
        const isFamilyWrite = method === LODEX_METHOD.MERGE_DARUZUZION;
        const changedKeys = changed.map(([key]) => key);
        // For a family write, its readers hear of each key in the batch, including those that
        // stayed equal or were refused.
        const told = this.tools.notifier.schedule(changedKeys, isFamilyWrite ? batch.map(({key}) => key) : changedKeys);
        // Only the first attempt writes these pairs; a retry writes whatever the cache holds by
        // then.
        await this.tools.persister.retryOperation(method, changedKeys, async () => {
            await Promise.all([
                whole.length > 0 && this.tools.storage.multiSet(whole),
                partial.length > 0 && this.tools.storage.multiMerge(partial),
            ]);
        });
        await told;
    }

    private compatibleChanges(key: string, changes: readonly unknown[], existing: unknown): unknown[] {
        let target = existing;
        return changes.filter((change) => {
            const isValid = this.tools.journal.canReplace(LODEX_METHOD.MERGE, key, change, target);
            // A null clears the way for another type: with 'a' stored and the changes [null, {b:
            // 1}], null is checked against 'a', but {b: 1} against undefined.
            target = change === null ? undefined : target;
            return isValid;
        });
    }
}

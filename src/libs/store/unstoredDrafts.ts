import {isRecord} from '@lodex/values';
import Log from '@src/libs/diagnostics/Log';

/** Typed text that the store may not have on disk yet. A window that closes cannot wait for the store; this storage is written at once. */

const PREFIX = 'unstoredDraft_';

/** The amount or distance of a new expense, until its step is done. */
export const NEW_AMOUNT = 'newAmount';

/** Each window may be at a new expense of its own. */
const getStorage = (id: string) => (id === NEW_AMOUNT ? globalThis.sessionStorage : globalThis.localStorage);

export const readUnstoredDraft = (id: string) => getStorage(id)?.getItem(PREFIX + id) ?? undefined;

export const forgetUnstoredDraft = (id: string) => getStorage(id)?.removeItem(PREFIX + id);

export function noteUnstoredDraft(id: string, text: string) {
    try {
        getStorage(id).setItem(PREFIX + id, text);
    } catch (error) {
        // An older text must not come back in its place
        forgetUnstoredDraft(id);
        Log.hmmm('[Drafts] No room for what is being typed', {error});
    }
}

/** The names of those that begin like this. */
export function findUnstoredDrafts(start = ''): string[] {
    const keys = typeof localStorage === 'undefined' ? [] : Object.keys(localStorage);
    return keys.filter((key) => key.startsWith(PREFIX + start)).map((key) => key.slice(PREFIX.length));
}

export const forgetUnstoredDrafts = (start?: string) => findUnstoredDrafts(start).forEach(forgetUnstoredDraft);

/**
 * Notes each text that a change puts into a record under a name of its own, which tells its place there, and forgets what else is replaced.
 * What it gives is called once the change is on disk.
 */
export function noteUnstoredChange(id: string, change: unknown): () => void {
    if (isRecord(change)) {
        const stored = Object.entries(change).map(([name, value]) => noteUnstoredChange(`${id}${name}\n`, value));
        return () => stored.forEach((forget) => forget());
    }
    if (typeof change !== 'string') {
        forgetUnstoredDrafts(id);
        return () => undefined;
    }
    noteUnstoredDraft(id, change);
    return () => {
        // Here or in another window something newer may have been typed
        if (readUnstoredDraft(id) === change) {
            forgetUnstoredDraft(id);
        }
    };
}

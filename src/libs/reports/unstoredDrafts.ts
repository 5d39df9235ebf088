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

export function forgetUnstoredDrafts() {
    const keys = typeof localStorage === 'undefined' ? [] : Object.keys(localStorage);
    for (const key of keys.filter((name) => name.startsWith(PREFIX))) {
        localStorage.removeItem(key);
    }
}

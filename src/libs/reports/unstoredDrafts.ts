import Log from '@src/libs/diagnostics/Log';

/** Typed text that the store may not have on disk yet. A window that closes cannot wait for the store; this storage is written at once. */

const PREFIX = 'unstoredDraft_';

/** Names the amount or distance of a new expense that begins in a report, until its step is done. Other windows may be at one too. */
export const getNewAmountID = (reportID: string) => `newAmount_${reportID}`;

export const readUnstoredDraft = (id: string) => globalThis.localStorage?.getItem(PREFIX + id) ?? undefined;

export const forgetUnstoredDraft = (id: string) => localStorage.removeItem(PREFIX + id);

export function noteUnstoredDraft(id: string, text: string) {
    try {
        localStorage.setItem(PREFIX + id, text);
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

import {delay, withTimeout} from 'es-toolkit';
import {openDatabase} from './openDatabase';

/*
 * Browsers keep all databases of a page in one log. A full disk, or a loss of power, may cut its last line off. Some versions go on behind
 * that, find the log broken when they next open it, and throw everything away. They write there already when they open a database, if only
 * to read. So none is opened again before there is room for a new log, which begins when a database is deleted.
 */

/**
 * How the log is: `open` while there are windows, `closed` once the last one has ended well, `torn` since the disk has refused something. All
 * windows share it, in a storage that has a log of its own.
 */
const STATE = 'LODEX_LOG';
/** A cache that tells of databases where that word is missing: the browser stores it some seconds late, and may lose it on a full disk. */
export const HAS_DATABASES = 'LodexHasDatabases';
/** Held by each open window. */
const WINDOWS = 'lodex:windows';

const ROOM = 'LodexRoom';
/** The browser may write that much to put its files in order, and must not find the disk full in the middle of it. */
const MOST_ROOM = 32_000_000;
/** Whoever looks for room takes all there is of it for a moment. */
const PAUSE = 1000;
/** Where the browser happens to write something else just then, a deletion begins no new log, once in some hundred times. */
const SPARES = 3;
/** A look that never ends must keep no window from starting, and no write back. */
const PATIENCE = 15_000;

let ownState: string | undefined;
let entry: Promise<void> | undefined;
let renewal: Promise<void> | undefined;
let lastLook = -Infinity;
let isDiskFull = false;
/** How often this window could not read or write for the sake of the log. */
let failures = 0;

/**
 * Whether this window may write without a new log. The shared word says no more than that it may read: the browser stores it some seconds late,
 * and not at all where the disk is full by then.
 */
let isTrusted = true;

/** Gives nothing where windows share nothing. Without locks none could tell whether there are others. */
function readShared() {
    try {
        return 'locks' in navigator ? localStorage.getItem(STATE) : undefined;
    } catch {
        return undefined;
    }
}

const isLogTorn = () => (readShared() ?? ownState) === 'torn';

function note(state: 'open' | 'closed' | 'torn') {
    ownState = state;
    try {
        if (readShared() !== undefined) {
            localStorage.setItem(STATE, state);
        }
    } catch {
        // Where it is full of other things, it still takes a shorter word: `closed` never stays.
    }
}

/** For when the disk has refused something: the last line of the log may be torn. */
export function distrustLog() {
    failures += 1;
    isTrusted = false;
    note('torn');
}

/** Who finds another number than before a reading may not have been given all. */
export const countFailures = () => failures;

/** Looks whether the last windows have ended well. */
async function enter() {
    const state = readShared();
    if (state === undefined) {
        return;
    }
    isTrusted = false;
    const {locks} = navigator;
    const hasOthers = async () => (await locks.query()).held?.some(({name}) => name === WINDOWS);
    const mayHaveDatabases = async () => globalThis.caches?.has(HAS_DATABASES);
    const mayBeTorn = state === 'open' || (state === null && (await withTimeout(mayHaveDatabases, PATIENCE).catch(() => true)));
    const hasEndedWell = !mayBeTorn || (await hasOthers());
    // A window that starts together with this one may have found it torn meanwhile.
    if (!isLogTorn()) {
        note(hasEndedWell ? 'open' : 'torn');
    }
    void locks.request(WINDOWS, {mode: 'shared'}, () => new Promise(() => {}));
    window.addEventListener('pagehide', () => isLogTorn() || note('closed'));
    window.addEventListener('storage', ({key, newValue}) => key === STATE && newValue === 'closed' && note('open'));
}

/** One that began on a full disk stays broken, and one that never answered still doesn't: each look has a cache of its own. */
async function openRoom() {
    await globalThis.caches?.delete(ROOM);
    return globalThis.caches?.open(ROOM);
}

/** Fails where there is too little room. The page's cache lies beside the log. A file of the page's own does too, but may end the browser. */
async function findRoom() {
    if (Date.now() - lastLook < PAUSE) {
        throw new Error('There was no room a moment ago');
    }
    isDiskFull = false;
    // Some browsers have none, or none in private windows. Where a disk was full when a page first asked for one, none opens before the browser
    // has been closed, also when there is room again: such a page has stored nothing yet that could be lost.
    const cache = await openRoom().catch(() => undefined);
    if (!cache) {
        return;
    }
    lastLook = Date.now();
    try {
        const {usage} = await navigator.storage.estimate();
        // Until a database is opened, some browsers know of none.
        await cache.put('/', new Response(new Uint8Array(Math.min(2 * (usage || MOST_ROOM), MOST_ROOM))));
        await cache.delete('/');
        lastLook = -Infinity;
    } catch (error) {
        // The page may have used up what the browser grants it, while the disk has room for a new log.
        if (!(error instanceof DOMException && error.name === 'QuotaExceededError')) {
            isDiskFull = true;
            throw error;
        }
        lastLook = -Infinity;
    } finally {
        await caches.delete(ROOM);
    }
}

async function deleteSpareDatabase() {
    // Another window that stands still could keep a common one from being deleted.
    const spare = `LodexSpare ${crypto.randomUUID()}`;
    // Asked for at once: the browser then does both, also where the window closes now.
    const opened = openDatabase(spare, 'room').then((database) => database.close());
    const deleted = new Promise<void>((resolve, reject) => {
        const request = indexedDB.deleteDatabase(spare);
        request.onsuccess = () => resolve();
        request.onerror = () => reject(request.error ?? new Error('The database was not deleted'));
    });
    await Promise.all([opened, deleted]);
}

async function beginNewLog(mustLook = isLogTorn()): Promise<void> {
    if (mustLook) {
        await withTimeout(findRoom, PATIENCE);
    }
    try {
        await Promise.all(Array.from({length: SPARES}, deleteSpareDatabase));
    } catch (error) {
        if (mustLook) {
            throw error;
        }
        // Only a look tells whether the disk is full.
        distrustLog();
        await beginNewLog(true);
        return;
    }
    isTrusted = true;
    note('open');
    globalThis.caches?.open(HAS_DATABASES).catch(() => undefined);
}

/**
 * To be awaited before a database is written to, or opened only to read. Fails while the log is torn and the disk has no room for a new one.
 */
export async function ensureWholeLog({isReading = false} = {}): Promise<void> {
    entry ??= enter().catch(() => undefined);
    await entry;
    if (isLogTorn() || !(isReading || isTrusted)) {
        renewal ??= beginNewLog().finally(() => {
            renewal = undefined;
        });
        await renewal.catch((error: unknown) => {
            distrustLog();
            // Not in the words of a full disk, for which records would have to go.
            throw new Error('The browser can not begin a new log yet', {cause: error});
        });
    }
}

/** For what can wait until there is room. */
export async function waitForWholeLog(): Promise<void> {
    await ensureWholeLog().catch(() => delay(PAUSE).then(waitForWholeLog));
}

/** For what may be read although no new log can begin, unless the disk is full. */
export async function ensureReadableLog(): Promise<void> {
    await ensureWholeLog({isReading: true}).catch((error: unknown) => {
        if (isDiskFull) {
            throw error;
        }
    });
}

/** For what a window can't start without. */
export async function waitForRoom(onDiskFull?: () => void): Promise<void> {
    await ensureReadableLog().catch(async () => {
        onDiskFull?.();
        await delay(PAUSE);
        await waitForRoom(onDiskFull);
    });
}

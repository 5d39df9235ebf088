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
/** Held by each open window. */
const WINDOWS = 'lodex:windows';

const ROOM = 'LodexRoom';
/** The browser may write that much to put its files in order, and must not find the disk full in the middle of it. */
const MOST_ROOM = 32_000_000;
/** Whoever looks for room takes all there is of it for a moment. */
const PAUSE = 1000;

let ownState: string | undefined;
let entry: Promise<void> | undefined;
let renewal: Promise<void> | undefined;
let lastLook = -Infinity;
/** How often this window could not read or write for the sake of the log. */
let failures = 0;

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
    const {locks} = navigator;
    const hasOthers = async () => (await locks.query()).held?.some(({name}) => name === WINDOWS);
    if (state !== 'torn') {
        note(state === 'closed' || (await hasOthers()) ? 'open' : 'torn');
    }
    void locks.request(WINDOWS, {mode: 'shared'}, () => new Promise(() => {}));
    window.addEventListener('pagehide', () => isLogTorn() || note('closed'));
    window.addEventListener('storage', ({key, newValue}) => key === STATE && newValue === 'closed' && note('open'));
}

/** Fails where there is too little room. The page's cache lies beside the log. A file of the page's own does too, but may end the browser. */
async function findRoom() {
    if (Date.now() - lastLook < PAUSE) {
        throw new DOMException('There was no room a moment ago', 'UnknownError');
    }
    const {usage = MOST_ROOM} = await navigator.storage.estimate();
    const cache = await caches.open(ROOM);
    lastLook = Date.now();
    try {
        await cache.put('/', new Response(new Uint8Array(Math.min(2 * usage, MOST_ROOM))));
        await cache.delete('/');
    } finally {
        // A cache that begins on a full disk stays broken.
        await caches.delete(ROOM);
    }
    lastLook = -Infinity;
}

async function beginNewLog() {
    await findRoom().catch((error: unknown) => {
        // Some browsers have no cache, or none in private windows.
        if (error instanceof DOMException && error.name !== 'SecurityError') {
            throw error;
        }
    });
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
    note('open');
}

/** To be awaited before a database is opened or written to. Fails while the log is torn and the disk has no room for a new one. */
export async function ensureWholeLog(): Promise<void> {
    entry ??= enter().catch(() => undefined);
    await entry;
    if (isLogTorn()) {
        renewal ??= beginNewLog().finally(() => {
            renewal = undefined;
        });
        await renewal.catch((error: unknown) => {
            failures += 1;
            // Not in the words of a full disk, for which records would have to go.
            throw new Error('The browser can not begin a new log yet', {cause: error});
        });
    }
}

/** For what can wait until there is room. */
export async function waitForWholeLog(): Promise<void> {
    await ensureWholeLog().catch(() => new Promise((resolve) => setTimeout(resolve, PAUSE)).then(waitForWholeLog));
}

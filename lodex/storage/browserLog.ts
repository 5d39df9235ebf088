import {withLock} from '../locks';
import {openDatabase} from './openDatabase';

/*
 * Browsers keep all databases of a page in one log. A full disk, or a loss of power, may cut its last line off. Some versions go on behind
 * that, find the log broken at a later start, and throw everything away. Once a database is deleted they begin a new log.
 */

/** Here to be deleted. */
const SPARE = {database: 'LodexSpare', store: 'room'};
/** A mark for each open window. One that stays behind is of a window that could not write any more. */
const WINDOWS = {database: 'LodexWindows', store: 'open'};
const OPEN_WINDOWS = 'lodex:windows';

/** The browser may write that much behind the old log to put its files in order, and must not find the disk full in the middle of it. */
const MOST_ROOM = 32_000_000;
const PAUSE = 60_000;

let isTorn = false;
let nextTry: ReturnType<typeof setTimeout> | undefined;

/** Gives what the last request finds. It goes through even when the window closes now. */
function change<Result>(database: IDBDatabase, step: (store: IDBObjectStore) => IDBRequest<Result>): Promise<Result> {
    return new Promise((resolve, reject) => {
        const [name = ''] = database.objectStoreNames;
        const transaction = database.transaction(name, 'readwrite');
        const request = step(transaction.objectStore(name));
        transaction.oncomplete = () => resolve(request.result);
        transaction.onabort = () => reject(transaction.error ?? new Error('The transaction was aborted'));
        database.onclose = () => reject(new Error('The database was closed'));
        transaction.commit();
    });
}

async function replaceLog() {
    const {usage = MOST_ROOM} = await navigator.storage.estimate();
    const room = new Blob([new Uint8Array(Math.min(2 * usage, MOST_ROOM))]);
    const database = await openDatabase(SPARE.database, SPARE.store);
    try {
        // A file lies beside the log: where there is no room for it, it alone is refused.
        const filling = change(database, (store) => store.put(room, 'room'));
        await Promise.all([filling, change(database, (store) => store.clear())]);
    } finally {
        database.close();
    }
    await new Promise<void>((resolve, reject) => {
        const request = indexedDB.deleteDatabase(SPARE.database);
        request.onsuccess = () => resolve();
        request.onerror = () => reject(request.error ?? new Error('The database was not deleted'));
    });
}

/** For a log whose last line may be torn. Where there is no room yet, it tries again later. */
export async function beginNewLog(): Promise<void> {
    isTorn = true;
    if (nextTry) {
        return;
    }
    try {
        await withLock('lodex:log', replaceLog);
        isTorn = false;
    } catch {
        nextTry ??= setTimeout(() => {
            nextTry = undefined;
            void beginNewLog();
        }, PAUSE);
    }
}

/** Looks whether the last windows ended well, and leaves a mark for as long as this one is open. */
export async function markWindow(): Promise<void> {
    const locks = globalThis.navigator?.locks;
    if (!locks) {
        return;
    }
    const database = await openDatabase(WINDOWS.database, WINDOWS.store);
    await locks.request(OPEN_WINDOWS, {ifAvailable: true}, async (isOnlyWindow) => {
        const count = isOnlyWindow && (await change(database, (store) => store.count()));
        if (count) {
            await change(database, (store) => store.clear());
            void beginNewLog();
        }
    });
    void locks.request(OPEN_WINDOWS, {mode: 'shared'}, () => new Promise(() => {}));
    const id = `window ${crypto.randomUUID()}`;
    await change(database, (store) => store.put(true, id));
    window.addEventListener('pagehide', () => {
        if (!isTorn) {
            change(database, (store) => store.delete(id)).catch(() => undefined);
        }
    });
}

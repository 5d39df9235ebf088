import {vi} from 'vitest';

/**
 * A disk that can be full, under all databases of a test. As browsers have it, the first write that finds no room is aborted, and whatever
 * begins after that hears of nothing. A moment later every connection closes. None opens before that, nor until there is room.
 *
 * All databases lie in one log, whose last line is torn by then. What is written behind that line costs all of them when the log is opened
 * the next time, unless a database has been deleted meanwhile: then a new one begins.
 */
export function createSmallDisk() {
    // The disk's own, and not that of a window, which may close.
    const {setTimeout} = globalThis;
    const log = {isOpen: true, isTorn: false, isBroken: false};
    const {open, deleteDatabase} = IDBFactory.prototype;
    const disk = {
        isFull: false,
        /** Says under which keys it has no room for anything. What is written together with them isn't stored either. */
        lacksRoomFor: (_key: string) => false,
        /** For when the last window has closed. */
        closeLog() {
            log.isOpen = false;
        },
        /** Uses the client's database behind its back, whatever the disk would say to that. */
        use<Result>(step: (store: IDBObjectStore) => IDBRequest<Result>): Promise<Result> {
            return new Promise((resolve, reject) => {
                const request = open.call(indexedDB, 'LodexDB');
                request.onerror = reject;
                request.onsuccess = () => {
                    const transaction = request.result.transaction('keyvaluepairs', 'readwrite');
                    const answer = step(transaction.objectStore('keyvaluepairs'));
                    transaction.oncomplete = () => {
                        request.result.close();
                        resolve(answer.result);
                    };
                };
            });
        },
    };
    const connections = new Set<IDBDatabase>();
    let isBroken = false;

    const openLog = () => {
        if (!log.isOpen && log.isBroken) {
            (indexedDB as unknown as {_databases: Map<string, unknown>})._databases.clear();
            log.isTorn = false;
        }
        log.isOpen = true;
        log.isBroken = log.isTorn;
    };

    vi.spyOn(IDBFactory.prototype, 'deleteDatabase').mockImplementation(function renewLog(this: IDBFactory, name) {
        const request = deleteDatabase.call(this, name);
        request.addEventListener('success', () => Object.assign(log, {isTorn: disk.isFull, isBroken: false}));
        return request;
    });
    vi.spyOn(IDBFactory.prototype, 'open').mockImplementation(function openIfRoom(this: IDBFactory, ...settings) {
        if (!disk.isFull && !isBroken) {
            openLog();
            const request = open.apply(this, settings);
            request.addEventListener('success', () => connections.add(request.result));
            return request;
        }
        const error = new DOMException('Encountered full disk while opening backing store for indexedDB.open.', 'QuotaExceededError');
        const request = {error} as IDBOpenDBRequest;
        setTimeout(() => request.onerror?.(new Event('error')));
        return request;
    });

    const {transaction} = IDBDatabase.prototype;
    vi.spyOn(IDBDatabase.prototype, 'transaction').mockImplementation(function begin(this: IDBDatabase, ...settings) {
        if (!isBroken || !connections.has(this)) {
            return transaction.apply(this, settings);
        }
        const silence: object = new Proxy({}, {get: (_target, name) => (name === 'db' ? this : () => silence), set: () => true});
        return silence as IDBTransaction;
    });

    const refused = new WeakSet<IDBTransaction>();
    const {put} = IDBObjectStore.prototype;
    vi.spyOn(IDBObjectStore.prototype, 'put').mockImplementation(function putForNow(this: IDBObjectStore, value: unknown, key) {
        if (typeof key === 'string' && disk.lacksRoomFor(key)) {
            refused.add(this.transaction);
        }
        return put.call(this, value, key);
    });

    const {commit} = IDBTransaction.prototype;
    vi.spyOn(IDBTransaction.prototype, 'commit').mockImplementation(function commitIfRoom(this: IDBTransaction) {
        if (refused.has(this)) {
            Object.assign(this, {error: new DOMException('Full', 'QuotaExceededError')});
            this.abort();
            return;
        }
        if (!disk.isFull && !isBroken) {
            log.isBroken = log.isTorn;
            commit.apply(this);
            return;
        }
        log.isTorn = true;
        Object.assign(this, {error: new DOMException('Connection is closing because of: IO error', 'UnknownError')});
        this.abort();
        isBroken = true;
        setTimeout(() => {
            isBroken = false;
            log.isOpen = false;
            const closing = [...connections];
            connections.clear();
            for (const database of closing) {
                database.close();
                database.onclose?.(new Event('close'));
            }
        }, 2);
    });
    return disk;
}

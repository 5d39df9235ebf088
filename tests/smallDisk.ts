import {vi} from 'vitest';

/**
 * A disk that can be full, under all databases of a test. As browsers have it, the first write that finds no room is aborted, and whatever
 * begins after that hears of nothing. A moment later every connection closes, and none opens until there is room.
 */
export function createSmallDisk() {
    const disk = {isFull: false};
    const connections = new Set<IDBDatabase>();
    let isBroken = false;

    const {open} = IDBFactory.prototype;
    vi.spyOn(IDBFactory.prototype, 'open').mockImplementation(function openIfRoom(this: IDBFactory, ...settings) {
        if (!disk.isFull) {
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

    const {commit} = IDBTransaction.prototype;
    vi.spyOn(IDBTransaction.prototype, 'commit').mockImplementation(function commitIfRoom(this: IDBTransaction) {
        if (!disk.isFull) {
            commit.apply(this);
            return;
        }
        Object.assign(this, {error: new DOMException('Connection is closing because of: IO error', 'UnknownError')});
        this.abort();
        isBroken = true;
        setTimeout(() => {
            isBroken = false;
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

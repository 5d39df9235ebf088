/*
 * Plays several windows in one process, to check when a store may read or write after the
 * browser's log may have been torn. Windows have modules of their own but share `localStorage`,
 * the databases, the caches and the locks. A `pagehide` ends a window well; emptying `locks`
 * without one plays a crash. `put` stands for the disk: a rejection means no room, a reset brings
 * it back, often from within `onDiskFull`, so that a waiting start can go on.
 */
import {IDBDatabase, IDBFactory} from 'fake-indexeddb';
import {afterAll, beforeEach, expect, onTestFinished, test, vi} from 'vitest';
import type {Store, StoreOptions} from '../Store';

const put = vi.fn<() => Promise<void>>();
const connections: IDBDatabase[] = [];
const cacheNames = new Set<string>();
let locks: string[] = [];

beforeEach(() => {
    globalThis.indexedDB = new IDBFactory();
    put.mockReset();
    locks = [];
    cacheNames.clear();
    vi.stubGlobal('caches', {
        open: async (name: string) => cacheNames.add(name) && {put, delete: async () => true},
        has: async (name: string) => cacheNames.has(name),
        delete: async (name: string) => cacheNames.delete(name),
    });
    vi.stubGlobal('navigator', {
        storage: {estimate: async () => ({usage: 1})},
        locks: {
            query: async () => ({held: locks.map((name) => ({name}))}),
            // The callback is the last argument, with or without settings before it. The one for
            // `lodex:windows` never resolves, so that name stays until a test replaces the list.
            request: async (name: string, ...settings: unknown[]) => {
                locks.push(name);
                await (settings.at(-1) as () => unknown)();
                locks.splice(locks.indexOf(name), 1);
            },
        },
    });
    const {open} = IDBFactory.prototype;
    vi.spyOn(IDBFactory.prototype, 'open').mockImplementation(function note(this: IDBFactory, ...settings) {
        const request = open.apply(this, settings);
        request.addEventListener('success', () => connections.push(request.result));
        return request;
    });
    // The prototype outlives a test: without this the next one would take the spy for the real
    // `open`.
    onTestFinished(() => void vi.restoreAllMocks());
});

afterAll(() => void vi.unstubAllGlobals());

/** Each window has modules of its own. */
async function openWindow(options?: StoreOptions, begin = (store: Store): Promise<unknown> => store.getAllKeys()) {
    // Resets `entry`, `isTrusted`, `lastLook` and the other module state, which would otherwise
    // pass from one window to the next.
    vi.resetModules();
    connections.length = 0;
    const store = new (await import('../Store')).Store();
    store.init(options);
    await begin(store);
    return store;
}

/**
 * A connection closed by its own page gets no `close` event, so the handler is called by hand, as
 * if the browser had ended it.
 */
function breakConnections() {
    for (const database of connections.splice(0)) {
        database.close();
        database.onclose?.(new Event('close'));
    }
}

/**
 * `findRoom` takes every error but a `QuotaExceededError` for a full disk.
 */
const noRoom = () => put.mockRejectedValue(new DOMException('Unexpected internal error', 'UnknownError'));

test('what another window has written is read once there is room for a new log, but for what was typed here meanwhile', async () => {
    vi.useFakeTimers({toFake: ['Date']});
    onTestFinished(() => void vi.useRealTimers());
    const store = await openWindow();
    await store.multiSet({draft: 'Half', title: 'Lunch'});
    const other = await openWindow();
    await store.multiSet({draft: 'Half a thought', title: 'Dinner'});
    put.mockClear();
    noRoom();
    breakConnections();
    window.dispatchEvent(new StorageEvent('storage', {key: 'SYNC_LODEX', newValue: 'draft\ntitle'}));
    await expect.poll(() => put.mock.calls.length).toBeGreaterThan(0);
    await other.set('title', 'Breakfast');
    put.mockReset();
    // The faked clock stands still, and `findRoom` refuses a look less than 1000 ms after a failed
    // one. Moved by exactly 1000, it lets the next look through.
    vi.setSystemTime(Date.now() + 1000);
    // The pause between two tries runs on real timers and takes a second, hence the longer limit.
    await expect.poll(() => other.getCached('draft'), {timeout: 3000}).toBe('Half a thought');
    expect(other.getCached('title')).toBe('Breakfast');
});

/**
 * Spares have a random part after the space; without it the three of them count as one name, in
 * the order of first opening.
 */
const namesOfOpened = () => [...new Set(connections.map(({name}) => name.split(' ')[0]))];

test('a new log comes first: before a window reads where the last one could not end well, and else before it writes', async () => {
    await (await openWindow()).set('draft', 'Half');
    window.dispatchEvent(new Event('pagehide'));
    locks = [];
    const store = await openWindow();
    expect(namesOfOpened()).toEqual(['LodexDB']);
    await store.set('draft', 'Half a thought');
    await store.set('draft', 'Half a');
    expect(namesOfOpened()).toEqual(['LodexDB', 'LodexSpare']);
    // No `pagehide` this time: the word is still `open` while no window holds a lock, which
    // `enter` takes for a torn log.
    locks = [];
    await openWindow();
    expect(namesOfOpened()).toEqual(['LodexSpare', 'LodexDB']);

    // The browser may lose the word on it, as on a full disk.
    localStorage.removeItem('LODEX_LOG');
    locks = [];
    await openWindow();
    expect(namesOfOpened()).toEqual(['LodexSpare', 'LodexDB']);

    // A held lock alone would let this window note `open` and read straight away. `enter` looks at
    // the word again after the query, so `torn` stands and the spares come first.
    vi.spyOn(navigator.locks, 'query').mockImplementation(async () => {
        // One that starts together with this one is quicker.
        localStorage.setItem('LODEX_LOG', 'torn');
        return {held: [{name: 'lodex:windows'}]};
    });
    await openWindow();
    expect(namesOfOpened()).toEqual(['LodexSpare', 'LodexDB']);
});

test('a window that starts without room for a new log says so, and keeps no other one waiting until it can read', async () => {
    await (await openWindow()).set('draft', 'Half');
    locks = [];
    noRoom();
    // A timer that rings a millisecond early makes it say so twice
    const held = new Set<string>();
    const onDiskFull = () => {
        held.add(locks.join(' '));
        put.mockReset();
    };
    // The change is asked for while nothing can be read yet, and must still get the stored `Half`,
    // not an empty value.
    const store = await openWindow({onDiskFull, initialKeyStates: {account: {}}}, (starting) =>
        starting.modify('draft', (draft) => `${String(draft)} a thought`),
    );
    // A lock that other windows have to wait for would add its name here.
    expect([...held]).toEqual(['lodex:windows']);
    expect(store.getCached('draft')).toBe('Half a thought');
});

test('a window starts and writes also where the browser grants it no more room on a disk that has some', async () => {
    await (await openWindow()).set('draft', 'Half');
    locks = [];
    // With this name the failed look counts as room, so the spares are still made and `torn` gives
    // way to `open`, though `put` never succeeds.
    put.mockRejectedValue(new DOMException('Quota exceeded.', 'QuotaExceededError'));
    const onDiskFull = vi.fn<() => void>();
    const store = await openWindow({onDiskFull});
    expect(store.getCached('draft')).toBe('Half');
    await store.set('draft', 'Half a thought');
    expect((await openWindow({onDiskFull})).getCached('draft')).toBe('Half a thought');
    expect(onDiskFull).not.toHaveBeenCalled();
});

test('a start on a disk that is full without a word of it waits for room too, also where a new log was begun meanwhile', async () => {
    await (await openWindow()).set('draft', 'Half');
    window.dispatchEvent(new Event('pagehide'));
    locks = [];
    noRoom();
    // `LodexDB` fails at once, a spare only after 20 ms, so a reader can join a renewal that began
    // without a look. When its spares fail, that renewal has to look itself, since only a look
    // sets `isDiskFull`, and without that the start would not wait.
    const opening = vi.spyOn(IDBFactory.prototype, 'open').mockImplementation((name) => {
        if (name === 'LodexDB') {
            throw new DOMException('Encountered full disk', 'QuotaExceededError');
        }
        const request = Object.assign(new EventTarget(), {error: null, onerror: () => undefined});
        setTimeout(() => request.onerror(), 20);
        return request as never;
    });
    const onDiskFull = () => {
        put.mockReset();
        opening.mockRestore();
    };
    const store = await openWindow({onDiskFull}, async (starting) => {
        // Imported after the reset of the modules, so that it shares `renewal` with the store that
        // is starting.
        const {ensureWholeLog} = await import('./browserLog');
        await Promise.allSettled([ensureWholeLog(), starting.getAllKeys()]);
    });
    expect(store.getCached('draft')).toBe('Half');
});

test('a start waits for room also where the disk gets full while it reads', async () => {
    await (await openWindow()).set('draft', 'Half');
    window.dispatchEvent(new Event('pagehide'));
    locks = [];
    const opening = vi.spyOn(IDBFactory.prototype, 'open');
    const {transaction: begin} = IDBDatabase.prototype;
    vi.spyOn(IDBDatabase.prototype, 'transaction').mockImplementationOnce(function breakOff(this: IDBDatabase, ...settings) {
        const transaction = begin.apply(this, settings);
        // A transaction aborted by script has no error of its own; this one makes it look broken
        // off by the browser.
        Object.defineProperty(transaction, 'error', {value: new DOMException('Connection is closing', 'UnknownError')});
        queueMicrotask(() => {
            transaction.abort();
            this.close();
        });
        // The disk fills up only once the reading has begun: the word was `closed`, so nothing
        // looked for room before it.
        noRoom();
        opening.mockImplementation(() => {
            throw new DOMException('Encountered full disk', 'QuotaExceededError');
        });
        return transaction;
    });
    const onDiskFull = () => {
        put.mockReset();
        opening.mockRestore();
    };
    expect((await openWindow({onDiskFull})).getCached('draft')).toBe('Half');
});

test('a cache that never answers keeps no window from starting', async () => {
    await (await openWindow()).set('draft', 'Half');
    // Only where the word is missing does `enter` ask the cache.
    localStorage.removeItem('LODEX_LOG');
    locks = [];
    vi.spyOn(caches, 'has').mockReturnValue(new Promise(() => {}));
    vi.useFakeTimers({toFake: ['setTimeout']});
    onTestFinished(() => void vi.useRealTimers());
    const opening = openWindow();
    // That is all of `PATIENCE`. The question then counts as answered with yes, so the log is
    // taken for torn and a new one begun before the draft is read.
    await vi.advanceTimersByTimeAsync(15_000);
    expect((await opening).getCached('draft')).toBe('Half');
});

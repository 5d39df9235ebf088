import {IDBFactory} from 'fake-indexeddb';
import {afterAll, beforeEach, expect, onTestFinished, test, vi} from 'vitest';

const put = vi.fn<() => Promise<void>>();
const connections: IDBDatabase[] = [];
let locks: string[] = [];

beforeEach(() => {
    globalThis.indexedDB = new IDBFactory();
    put.mockReset();
    locks = [];
    vi.stubGlobal('caches', {open: async () => ({put, delete: async () => true}), delete: async () => true});
    vi.stubGlobal('navigator', {
        storage: {estimate: async () => ({usage: 1})},
        locks: {
            query: async () => ({held: locks.map((name) => ({name}))}),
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
    onTestFinished(() => void vi.restoreAllMocks());
});

afterAll(() => void vi.unstubAllGlobals());

/** Each window has modules of its own. */
async function openWindow() {
    vi.resetModules();
    connections.length = 0;
    const {Store} = await import('../Store');
    const store = new Store();
    store.init();
    await store.getAllKeys();
    return store;
}

function breakConnections() {
    for (const database of connections.splice(0)) {
        database.close();
        database.onclose?.(new Event('close'));
    }
}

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
    vi.setSystemTime(Date.now() + 1000);
    await expect.poll(() => other.getCached('draft'), {timeout: 3000}).toBe('Half a thought');
    expect(other.getCached('title')).toBe('Breakfast');
});

test('after a window that could not end well a new log comes first, and without room for one all can still be read', async () => {
    await (await openWindow()).set('draft', 'Half');
    window.dispatchEvent(new Event('pagehide'));
    locks = [];
    await openWindow();
    expect(connections.map(({name}) => name)).toEqual(['LodexDB']);
    locks = [];
    await openWindow();
    expect(connections.map(({name}) => name)).toEqual([expect.stringContaining('LodexSpare'), 'LodexDB']);

    locks = [];
    noRoom();
    const {getAllKeys} = IDBObjectStore.prototype;
    vi.spyOn(IDBObjectStore.prototype, 'getAllKeys').mockImplementationOnce(function breakOff(this: IDBObjectStore, ...settings) {
        queueMicrotask(breakConnections);
        return getAllKeys.apply(this, settings);
    });
    const last = await openWindow();
    expect(last.getCached('draft')).toBe('Half');
    await last.set('draft', 'Half a thought');
    expect(await (await openWindow()).get('draft')).toBe('Half');
});

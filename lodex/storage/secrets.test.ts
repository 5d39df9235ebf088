// @vitest-environment node
import 'fake-indexeddb/auto';
import {IDBDatabase, IDBFactory} from 'fake-indexeddb';
import {beforeEach, expect, onTestFinished, test, vi} from 'vitest';
import {Store} from '../Store';
import type {StoreOptions} from '../Store';
import {createCipher} from './cipher';
import {browserDeviceKey} from './deviceKey';

async function openStore(options: StoreOptions = {}) {
    const store = new Store();
    store.init(options);
    // `getCached` gives nothing while the store is still opening, and several tests call it right
    // after this.
    await store.getAllKeys();
    return store;
}

/** The disk as somebody else would read it: no key, no knowledge of secrets. */
async function readDisk() {
    // Opened without options, so that what it reads is shown just as it was stored.
    const store = await openStore();
    return store.multiGet([...(await store.getAllKeys())]);
}

/**
 * Each call makes a new cipher that has no key yet. A store opened with it can read older secrets
 * only through the key in the database, as after a real restart.
 */
const secrets = () => ({secretKeys: ['session', 'requests'], cipher: createCipher(browserDeviceKey)});

beforeEach(() => {
    // A new factory has no databases, so neither records nor the device key pass from one test to
    // the next.
    globalThis.indexedDB = new IDBFactory();
});

test('secrets are unreadable on disk and come back after a restart, files and dates included', async () => {
    const store = await openStore(secrets());
    await store.set('session', {authToken: 'topsecret'});
    await store.merge('session', {email: 'a@b.example'});
    const sentAt = new Date(5);
    // The function has no place in JSON and must be gone after the restart, while the blob and the
    // date must return as what they were.
    await store.set('requests', [{receipt: new Blob(['picture'], {type: 'image/png'}), sentAt, resolve: () => undefined}]);

    // The names of members must be as unreadable as their values, hence `authToken` in the
    // pattern.
    expect(JSON.stringify([...(await readDisk())])).not.toMatch(/topsecret|authToken|b\.example/);

    const restarted = await openStore(secrets());
    expect(await restarted.get('session')).toStrictEqual({authToken: 'topsecret', email: 'a@b.example'});
    const [request] = (await restarted.get('requests')) as Array<{receipt: Blob; sentAt: Date}>;
    // `toStrictEqual` also fails on a member that is there but undefined, so `resolve` has to be
    // missing altogether.
    expect(request).toStrictEqual({receipt: expect.any(Blob), sentAt});
    expect(request?.receipt.type).toBe('image/png');
    expect(await request?.receipt.text()).toBe('picture');
});

test('a secret stored in clear is read, and encrypted from then on', async () => {
    await (await openStore()).set('session', {authToken: 'topsecret'});
    const store = await openStore(secrets());
    expect(store.getCached('session')).toStrictEqual({authToken: 'topsecret'});
    await store.set('other', 1);
    // The test holds no promise for the moment when the old record is rewritten, so it looks at
    // the disk until the clear text is gone.
    await expect.poll(async () => JSON.stringify([...(await readDisk())])).not.toContain('topsecret');
    expect(await (await openStore(secrets())).get('session')).toStrictEqual({authToken: 'topsecret'});
});

test('a secret of another device counts as missing', async () => {
    await (await openStore(secrets())).set('session', {authToken: 'topsecret'});
    const otherKey = await crypto.subtle.generateKey({name: 'AES-GCM', length: 256}, false, ['encrypt', 'decrypt']);
    // The key is of the same kind but not the same one: AES-GCM then refuses to decrypt, and the
    // store has to turn that into a missing value.
    const store = await openStore({secretKeys: ['session'], cipher: createCipher(async () => otherKey)});
    expect(await store.get('session')).toBeNull();
});

test('secrets survive a run in which the device does not give its key', async () => {
    const first = await openStore(secrets());
    await first.multiSet({session: {authToken: 'topsecret'}, requests: ['old'], free: 1});
    // This cipher can neither read nor write, as its key request fails each time. The record that
    // is no secret must still be readable.
    const locked = await openStore({...secrets(), cipher: createCipher(() => Promise.reject(new Error('No key')))});
    expect([await locked.get('session'), await locked.get('free')]).toStrictEqual([null, 1]);
    await locked.modify('requests', (stored) => [...((stored as string[] | undefined) ?? []), 'new']);
    // Whether this write rejects does not matter here; what counts is what the next run finds on
    // the disk.
    await locked.merge('session', {isLoading: false}).catch(() => undefined);
    const next = await openStore(secrets());
    // `requests` is still `['old']`, without `'new'`: a run that could not read the secrets must
    // not overwrite them either.
    expect([await next.get('session'), await next.get('requests')]).toStrictEqual([{authToken: 'topsecret'}, ['old']]);
});

test('secrets are readable after a restart also when the browser has lost all its databases, and the key with them', async () => {
    const lost = new Set<string>();
    // Gathers the keys of the writes that the store reports as lost, to be written again below.
    const store = await openStore({...secrets(), onWriteLost: ({keys}) => keys.forEach((key) => lost.add(key))});
    await store.set('session', {authToken: 'topsecret'});
    for (const {name = ''} of await indexedDB.databases()) {
        await new Promise((resolve) => {
            indexedDB.deleteDatabase(name).onsuccess = resolve;
        });
    }
    await store.set('other', 1);
    // Giving back the value unchanged writes it once more, for each key that was reported.
    await Promise.all([...lost].map((key) => store.modify(key, (value) => value)));
    // This store has a new cipher, so it can read the session only if the key that encrypted it is
    // in the database again.
    expect(await (await openStore(secrets())).get('session')).toStrictEqual({authToken: 'topsecret'});
});

test('a secret is read also when the device gives its key only at the second try', async () => {
    await (await openStore(secrets())).set('session', 'Ilse');
    // Only the first call rejects; the later ones reach `browserDeviceKey`. This needs a cipher
    // that does not hold on to the failed promise.
    const provideKey = vi.fn<typeof browserDeviceKey>(browserDeviceKey).mockRejectedValueOnce(new Error('No key yet'));
    const store = await openStore({...secrets(), cipher: createCipher(provideKey)});
    expect(store.getCached('session')).toBe('Ilse');
});

test('a secret is read also when the connection to the key breaks, of which its transaction never hears', async () => {
    await (await openStore(secrets())).set('session', 'Ilse');
    const {transaction: begin} = IDBDatabase.prototype;
    let isBroken = false;
    // A `function` and not an arrow, since it needs the database it is called on as `this`.
    const beginning = vi.spyOn(IDBDatabase.prototype, 'transaction').mockImplementation(function breakOff(this: IDBDatabase, ...settings) {
        const transaction = begin.apply(this, settings);
        if (this.name === 'LodexDeviceKey' && !isBroken) {
            isBroken = true;
            // The setter swallows the handler that `readKey` assigns, so its promise can't resolve
            // and has to be settled by `onclose`.
            Object.defineProperty(transaction, 'oncomplete', {set: () => {}});
            // `readKey` sets `onclose` only after it has begun the transaction, so the call has to
            // wait for a later task.
            setTimeout(() => this.onclose?.(new Event('close')));
        }
        return transaction;
    });
    onTestFinished(() => beginning.mockRestore());
    expect((await openStore(secrets())).getCached('session')).toBe('Ilse');
});

test('a start waits for room where the disk gets full before the key can be read', async () => {
    await (await openStore(secrets())).multiSet({session: 'Ilse', draft: 'Half'});
    const {open} = IDBFactory.prototype;
    const opening = vi.spyOn(IDBFactory.prototype, 'open').mockImplementation(function refuse(this: IDBFactory, name, version) {
        // Only the database of the key refuses to open; the one with the records opens as usual.
        if (name === 'LodexDeviceKey') {
            throw new DOMException('Encountered full disk', 'QuotaExceededError');
        }
        return open.call(this, name, version);
    });
    // Writing to the cache fails as well, until `onDiskFull` resets this mock.
    const put = vi.fn<() => Promise<void>>().mockRejectedValue(new DOMException('Unexpected internal error', 'UnknownError'));
    vi.stubGlobal('caches', {open: async () => ({put, delete: async () => true}), delete: async () => true});
    vi.stubGlobal('navigator', {storage: {estimate: async () => ({usage: 1})}});
    onTestFinished(() => {
        vi.unstubAllGlobals();
        vi.restoreAllMocks();
    });
    // Makes room: from here on the cache takes writes and the key's database opens. Unless the
    // store calls this, the start has no way to get its key.
    const onDiskFull = () => {
        put.mockReset();
        opening.mockRestore();
    };
    const store = await openStore({...secrets(), onDiskFull});
    // The draft is no secret, yet it has to be there too: the start must not go on with only a
    // part of the records.
    expect([store.getCached('session'), store.getCached('draft')]).toEqual(['Ilse', 'Half']);
});

test('an entry whose file can not be read any more keeps none of the others from the disk', async () => {
    const options = {...secrets(), listKeys: ['requests']};
    const store = await openStore(options);
    // `sealFile` reads a file through `arrayBuffer`, so encrypting the entry that holds this blob
    // rejects each time.
    const gone = Object.assign(new Blob(), {arrayBuffer: () => Promise.reject(new DOMException('Gone', 'NotReadableError'))});
    const [sent, broken, waiting] = ['sent', {receipt: gone}, 'waiting'];
    await store.set('requests', [sent]);
    await store.set('requests', [sent, broken, waiting]);
    await store.set('requests', [broken, waiting, 'typed since']);
    // `'sent'` was taken out by the last write and the broken entry never could be stored; the
    // other two must arrive, in their order.
    expect(await (await openStore(options)).get('requests')).toStrictEqual(['waiting', 'typed since']);
});

test('writes of one secret arrive in their order, and none returns after a clear', async () => {
    const {cipher, secretKeys} = secrets();
    // Milliseconds for each encryption in turn. The second would overtake the first, 0 against 30,
    // if writes did not wait for each other.
    const delays = [30, 0, 30];
    const slow = {
        ...cipher,
        encrypt: async (value: unknown) => {
            await new Promise((resolve) => setTimeout(resolve, delays.shift() ?? 0));
            return cipher.encrypt(value);
        },
    };
    const store = await openStore({secretKeys, cipher: slow});
    await Promise.all([store.set('session', {step: 1}), store.set('session', {step: 2})]);
    expect(await (await openStore(secrets())).get('session')).toStrictEqual({step: 2});
    // The clear comes while the third value is still held up for 30 ms, so a late write would
    // bring the session back.
    await Promise.all([store.set('session', {step: 3}), store.clear()]);
    expect((await readDisk()).size).toBe(0);
});

test('memory-only keys never reach the disk, and leave it when an earlier version kept them there', async () => {
    // Written by a store that knows of no memory-only keys, so the value does reach the disk.
    await (await openStore()).set('pin', '1111');
    const store = await openStore({memoryOnlyKeys: ['pin', 'bankToken_'], keys: {DARUZUZION: {TOKEN: 'bankToken_'}}});
    expect(await store.get('pin')).toBeNull();
    // Goes through `set`, `merge` and `multiSet`, as each has to keep these keys from the disk.
    // `bankToken_1` is covered by the prefix of its family.
    await Promise.all([store.set('pin', '2222'), store.merge('bankToken_1', {token: 'x'}), store.multiSet({pin: '3333', free: 1})]);
    expect(store.getCached('pin')).toBe('3333');
    expect([...(await readDisk())]).toStrictEqual([['free', 1]]);
});

test('functions are left out of what is stored', async () => {
    const store = await openStore();
    await store.set('requests', [{command: 'AddComment', checkAndFixConflictingRequest: () => undefined}]);
    // A member left behind as undefined would fail this strict comparison.
    expect([...(await readDisk())]).toStrictEqual([['requests', [{command: 'AddComment'}]]]);
});

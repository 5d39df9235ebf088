/*
 * Checks when writes reach a provider, using one kept in memory so that a test can look at what
 * has been stored. The first three tests go through `Storage`, around a hold, a clear and a late
 * start; the last one drives `WriteOrder` by itself. Several calls share one turn without being
 * awaited, since their order within it is what counts.
 */
import {expect, test} from 'vitest';
import {StoreLogger} from '../logger';
import {createMemoryOnlyProvider} from './MemoryOnlyProvider';
import {Storage} from './Storage';
import {WriteOrder} from './WriteOrder';

/**
 * A timer comes after the promise callbacks that are due, so a write that isn't held back gets its
 * chance to land first.
 */
const nextTurn = () => new Promise((resolve) => setTimeout(resolve));

function open() {
    const provider = createMemoryOnlyProvider();
    const storage = new Storage(new StoreLogger());
    storage.init({provider});
    return {provider, storage};
}

test('a key that goes first is stored before what was written in the same turn, and readers wait for the rest', async () => {
    const {provider, storage} = open();
    let seenBefore: unknown;
    const storeQueue = async () => {
        await nextTurn();
        await storage.setItem('queue', ['write']);
        seenBefore = await provider.getAllKeys();
    };
    void storage.setItem('draft', '');
    storage.storeFirst('queue', storeQueue());
    void storage.mergeItem('messages', {one: 1});
    expect(await storage.getItem('messages')).toEqual({one: 1});
    expect(seenBefore).toEqual(['queue']);
});

test('a write that is held back does not outlive a clear', async () => {
    const {provider, storage} = open();
    // This never settles, so only a release or the timer of 20 seconds can end the hold.
    storage.storeFirst('queue', new Promise(() => {}));
    await Promise.all([storage.setItem('messages', 'private'), storage.clear()]);
    expect(await provider.getAllKeys()).toEqual([]);
});

test('a memory-only key stays off the disk also when it is written before the start', async () => {
    const provider = createMemoryOnlyProvider();
    const storage = new Storage(new StoreLogger());
    const writing = storage.multiSet([
        ['pin', '1234'],
        ['theme', 'dark'],
    ]);
    storage.init({provider, memoryOnlyKeys: ['pin']});
    await writing;
    expect(await provider.getAllKeys()).toEqual(['theme']);
});

test('a key that is written while it is read is read again', async () => {
    const order = new WriteOrder();
    let stored = 'old';
    const taken: unknown[] = [];
    // `read` runs at once up to its first wait, so both pairs carry `old` before the next line
    // changes it. Noting `a` then drops its pair, and a second round reads `a` alone.
    const reading = order.readUndisturbed(
        ['a', 'b'],
        async (keys) => keys.map((key) => [key, stored] as const),
        (pair) => taken.push(pair.join(' ')),
    );
    stored = 'new';
    order.note(['a'], Promise.resolve());
    await reading;
    expect(taken).toEqual(['b old', 'a new']);
});

/*
 * Checks how the client goes offline and comes back, with fetch stubbed as the service. The tests
 * build on each other: the first one initialises the store and starts the listening, without which
 * recheckConnection does nothing.
 */
import {expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {read} from '@src/libs/server/API';
import {listenForReconnect, recheckConnection} from './connection';

test('a connection that is lost for a moment only leaves the client online', async () => {
    const fetch = vi.fn<() => Promise<Response>>(() => Promise.resolve(new Response()));
    vi.stubGlobal('fetch', fetch);
    Lodex.init({keys: LODEXKEYS});
    listenForReconnect();
    await recheckConnection();
    fetch.mockRejectedValueOnce(new Error('offline'));
    // Only the first of the two requests fails. The outcomes are taken in one by one, so the
    // second finds the client offline and can bring it back.
    expect(await Promise.all([recheckConnection(), recheckConnection()])).toEqual([true, false]);
    expect(Lodex.getCached(LODEXKEYS.NETWORK)?.isOffline).toBe(false);
});

test('a window comes back online by itself where another one has found the connection lost, and is gone', async () => {
    vi.useFakeTimers();
    const isOffline = () => Lodex.getCached(LODEXKEYS.NETWORK)?.isOffline;
    void Lodex.merge(LODEXKEYS.NETWORK, {networkStatus: 'offline', isOffline: true});
    await vi.advanceTimersByTimeAsync(100);
    expect(isOffline()).toBe(true);
    // Longer than the recheck interval of 3 seconds, which the stored offline status has started.
    await vi.advanceTimersByTimeAsync(10_000);
    expect(isOffline()).toBe(false);
    vi.useRealTimers();
});

test('a read that nobody answers shows that the connection is lost', async () => {
    vi.stubGlobal('fetch', () => Promise.reject(new Error('offline')));
    read('OpenPaymentsPage', {});
    await expect.poll(() => Lodex.getCached(LODEXKEYS.NETWORK)?.isOffline).toBe(true);
});

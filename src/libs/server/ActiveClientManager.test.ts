/*
 * Checks who leads as windows join and leave, and that the stored list is cut to its newest 19
 * entries.
 */
import {expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {cleanUpClientId, init, isClientTheLeader} from './ActiveClientManager';

test('the window that registered last leads, and the list stays short', async () => {
    Lodex.init({keys: LODEXKEYS});
    const others = Array.from({length: 25}, (_, index) => `window ${index}`);
    await Lodex.set(LODEXKEYS.ACTIVE_CLIENTS, others);
    // Of 25 windows the first six are cut, which leaves 6 to 24.
    await vi.waitFor(async () => expect(await Lodex.get(LODEXKEYS.ACTIVE_CLIENTS)).toEqual(others.slice(6)));
    expect(isClientTheLeader()).toBe(false);

    await init();
    // Registering twice moves this window instead of adding it again, so only window 6 drops out.
    await init();
    const clients = await Lodex.get(LODEXKEYS.ACTIVE_CLIENTS);
    expect(clients?.slice(0, -1)).toEqual(others.slice(7));
    expect(isClientTheLeader()).toBe(true);

    await Lodex.set(LODEXKEYS.ACTIVE_CLIENTS, [...(clients ?? []), 'newer']);
    expect(isClientTheLeader()).toBe(false);
    await cleanUpClientId();
    expect(await Lodex.get(LODEXKEYS.ACTIVE_CLIENTS)).toEqual([...others.slice(8), 'newer']);
});

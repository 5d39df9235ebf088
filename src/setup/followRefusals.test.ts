/*
 * Runs two windows in one process to show that a refusal received by one silences the confirmation
 * pending in the other. Each has its own copy of the modules, and a broadcast channel is the link
 * between them.
 */
import {setImmediate} from 'node:timers/promises';
import {BroadcastChannel} from 'node:worker_threads';
import {expect, test, vi} from 'vitest';
import {WRITE_COMMANDS} from '@src/constants/commands';

/** Its modules are its own, as those of a window are. */
async function openWindow() {
    // Without the reset both windows would share one announcer, and the test would pass without
    // the channel.
    vi.resetModules();
    const {followRefusals} = await import('./followRefusals');
    const {announceDone, hostAnnouncements} = await import('@src/libs/platform/announce');
    const {processWithMiddleware} = await import('@src/libs/server/Network/pipeline');
    const region = document.createElement('div');
    hostAnnouncements(region);
    followRefusals();
    return {region, announceDone, send: () => processWithMiddleware({command: WRITE_COMMANDS.REQUEST_MONEY}, true)};
}

test('a window confirms nothing aloud that has been refused to the one that sends', async () => {
    vi.stubGlobal('BroadcastChannel', BroadcastChannel);
    // These mocks reach modules imported afterwards, so they come before the windows open. The
    // code 400 makes the answer a refusal.
    vi.doMock('@src/libs/server/Network/transport', () => ({xhr: () => Promise.resolve({jsonCode: 400})}));
    vi.doMock('@src/libs/server/Network/NetworkStore', () => ({hasReadRequiredDataFromStorage: () => Promise.resolve()}));
    vi.doMock('@src/libs/server/Network/enhanceParameters', () => ({enhanceParameters: () => ({})}));
    const [writing, leading] = [await openWindow(), await openWindow()];
    // Only the timeouts are faked, so setImmediate and the channel go on working.
    vi.useFakeTimers({toFake: ['setTimeout', 'clearTimeout']});
    writing.announceDone();
    await leading.send();
    // The clock stands still until the other window has heard of it
    for (let turn = 0; vi.getTimerCount() > 0 && turn < 10_000; turn += 1) {
        // Lets the message through. The limit on turns makes a missing message end in a failed
        // check and not in an endless loop.
        await setImmediate();
    }
    // A confirmation that had not been withdrawn would be spoken here and leave an element in the
    // region.
    vi.runAllTimers();
    expect(writing.region.childElementCount).toBe(0);
    vi.useRealTimers();
});

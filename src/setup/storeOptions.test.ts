// @vitest-environment node
import {beforeAll, expect, test, vi} from 'vitest';
import Lodex, {mergeUpdate} from '@lodex';
import {Store} from '@lodex/Store';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {applyLodexUpdatesReliably} from '@src/libs/server/ServerUpdates';
import {getService, startSignedInClient} from '../../tests/signedInClient';

// The hook hands back the client's stop function, which Vitest calls once the tests are over.
beforeAll(async () => (await startSignedInClient()).stop);

/** The disk as somebody else would read it. */
async function readDisk() {
    // This store gets no options and so no cipher, and shows each record as it lies on disk.
    const store = new Store();
    store.init();
    return JSON.stringify([...(await store.multiGet([...(await store.getAllKeys())]))]);
}

test('private details that wait for the news before them are unreadable on disk', async () => {
    const release = getService().faults.hold('GetMissingLodexMessages');
    const reached = Number(Lodex.getCached(LODEXKEYS.LODEX_UPDATES_LAST_UPDATE_ID_APPLIED_TO_CLIENT));
    const data = [mergeUpdate(LODEXKEYS.PRIVATE_PERSONAL_DETAILS, {phoneNumber: '+15005550006'})];
    // With 100 reached, update 106 builds on 105, so the news between has to come first, and its
    // request is being held.
    await applyLodexUpdatesReliably({
        type: CONST.LODEX_UPDATE_TYPES.PUSHER,
        previousUpdateID: reached + 5,
        lastUpdateID: reached + 6,
        updates: [{eventType: 'lodexApiUpdate', data}],
    });
    // Without this wait the check below would pass simply because nothing had been written yet.
    await vi.waitUntil(async () => (await readDisk()).includes(LODEXKEYS.LODEX_UPDATES_FROM_SERVER));
    expect(await readDisk()).not.toContain('+15005550006');
    release();
});

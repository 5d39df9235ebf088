// @vitest-environment node
import {expect, test} from 'vitest';
import Lodex from '@lodex';
import {Store} from '@lodex/Store';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {storeOptions} from '@src/setup/storeOptions';
import {takeWritesUp} from '@src/libs/server/Network/setAside';
import {ILSE, startClient, startTestService} from '../../../../tests/signedInClient';

const {SESSION, SET_ASIDE_REQUESTS} = LODEXKEYS;
const DRAFT = 'reportDraftComment_4100000000000006';

test('what an earlier version has set aside with a file is taken up once', async () => {
    // It kept one record, with a list for each author
    const earlier = new Store();
    earlier.init({secretKeys: [SESSION, SET_ASIDE_REQUESTS], cipher: storeOptions.cipher});
    // One entry without a request, so `takeWritesUp` applies both changes to the store and queues
    // nothing.
    const changes = [
        {lodexMethod: 'set', key: 'keptFile_sign', value: new Blob(['picture'])},
        {lodexMethod: 'set', key: DRAFT, value: 'Our sign'},
    ];
    await earlier.set(SESSION, {accountID: ILSE.accountID, email: ILSE.login, authToken: 'token'});
    // The old shape is an object keyed by account ID, whose entries name no author. The current
    // code filters a flat array in which each entry carries its own `author`.
    await earlier.set(SET_ASIDE_REQUESTS, {[ILSE.accountID]: [{changes}]});

    const service = await startTestService();
    // Not awaited yet, so that the take-up below runs while the client is still starting.
    const started = startClient();
    // A signed-in start takes it up as soon as it can.
    await Lodex.getAllKeys().then(takeWritesUp);
    await started;
    expect(Lodex.getCached(DRAFT)).toBe('Our sign');
    await Lodex.refresh([SET_ASIDE_REQUESTS]);
    // An absent list passes as well as an empty one. An entry left behind would be applied again
    // at the next take-up.
    expect(Lodex.getCached(SET_ASIDE_REQUESTS) ?? []).toEqual([]);
    await service.stop();
});

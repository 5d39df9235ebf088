// @vitest-environment node
import {beforeAll, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import {DEVICE_KEYS} from '@src/constants/keysToPreserve';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {connect} from '@src/libs/actions/people/Delegate';
import {resetToSignedOutState} from '@src/libs/actions/people/Session/resetToSignedOutState';
import {addActions} from '@src/libs/actions/reports/ReportChatActions';
import {storeOptions} from '@src/setup/storeOptions';
import {TestClient} from '../../../../service/TestClient';
import {readStoredKeys} from '../../../../tests/readStoredKeys';
import {createSmallDisk} from '../../../../tests/smallDisk';
import {getService, ILSE, loginOf, startSignedInClient, switchPerson, untilAnswered} from '../../../../tests/signedInClient';
import {setIsOffline} from './networkState';

const CHAT = '4100000000000006';
const DRAFT = `reportDraftComment_${CHAT}` as const;
/** The client tries again every two seconds. */
const PATIENCE = {timeout: 20_000, interval: 200};

/**
 * All tests share this disk, so each one that fills it must free it again before it ends.
 */
const disk = createSmallDisk();
// Hands `stop` back to vitest, which runs it after the last test.
beforeAll(async () => (await startSignedInClient()).stop);

async function readKeysOfAccount() {
    // What belongs to the device may outlive an account. Taking it away leaves the keys that a
    // sign-out has to remove.
    const ofDevice = new Set<string>([...DEVICE_KEYS, ...Object.keys(storeOptions.initialKeyStates ?? {})]);
    return (await readStoredKeys()).filter((key) => !ofDevice.has(key));
}

test('what is unsent when the service ends the session on a full disk leaves when its author is back', async () => {
    await Lodex.set(DRAFT, 'Half a');
    await setIsOffline(true);
    await addActions(CHAT, CHAT, CONST.DEFAULT_TIME_ZONE, 'Still mine');
    disk.isFull = true;
    // The expired token forces the client to authenticate again, and the one refusal of that ends
    // the session while the disk cannot take any changes.
    getService().expireTokens();
    getService().faults.fail({jsonCode: 402}, {command: 'Authenticate', times: 1});
    // Going online is itself a change to the store, so it may fail here; the test goes on either
    // way.
    await setIsOffline(false).catch(() => undefined);
    await vi.waitUntil(() => Lodex.getCached(LODEXKEYS.SESSION)?.errors, PATIENCE);
    disk.isFull = false;
    // Only the session, which carries the error, may be left once the disk has room again. The
    // client gets there by trying again, hence the patience.
    await vi.waitFor(async () => expect(await readKeysOfAccount()).toEqual([LODEXKEYS.SESSION]), PATIENCE);
    await switchPerson('ilse');
    const accepted = getService()
        .journal.of('AddComment')
        .filter(({jsonCode}) => jsonCode === 200);
    // Exactly one accepted comment, under the ID of its author: the text was neither lost nor sent
    // twice.
    expect(accepted.map(({accountID, parameters}) => [accountID, parameters.reportComment])).toEqual([[ILSE.accountID, 'Still mine']]);
    expect(Lodex.getCached(DRAFT)).toBe('Half a');
});

test('who signs out on a full disk stays signed out, and nothing of the account comes back', async () => {
    await untilAnswered();
    await setIsOffline(true);
    await addActions(CHAT, CHAT, CONST.DEFAULT_TIME_ZONE, 'Given up');
    disk.isFull = true;
    // The draft is taken away while the disk still holds its old text, which must not return when
    // there is room again.
    await Lodex.set(DRAFT, null);
    await resetToSignedOutState();
    disk.isFull = false;
    // The network record stays because the client was set offline above. A session or draft in
    // this list would mean that the account has come back.
    await vi.waitFor(async () => expect(await readKeysOfAccount()).toEqual([LODEXKEYS.NETWORK]), PATIENCE);
    expect([Lodex.getCached(LODEXKEYS.SESSION), Lodex.getCached(DRAFT)]).toEqual([undefined, undefined]);
});

test('who begins to act for somebody while the disk is full finds the way back', async () => {
    await setIsOffline(false);
    const tomas = await TestClient.signIn(getService(), loginOf('tomas'));
    await tomas.send('ResendValidateCode');
    // The code comes from the request before it, so the two commands cannot change places.
    await tomas.send('AddDelegate', {delegateEmail: ILSE.login, role: 'all', validateCode: getService().codes.get(loginOf('tomas')) ?? ''});
    await switchPerson('ilse');
    // Taken before `connect`, which puts another session in place; the last line compares the
    // stashed one with this.
    const [session, credentials] = [Lodex.getCached(LODEXKEYS.SESSION), Lodex.getCached(LODEXKEYS.CREDENTIALS)];
    disk.isFull = true;
    const {delegatedAccess} = Lodex.getCached(LODEXKEYS.ACCOUNT) ?? {};
    expect(await connect({email: loginOf('tomas'), delegatedAccess, credentials, session})).toBe(true);
    disk.isFull = false;
    // Looks at the disk and not at the cache, as only what is stored there can lead back after a
    // restart.
    await vi.waitFor(async () => expect(await readStoredKeys()).toContain(LODEXKEYS.STASHED_SESSION), PATIENCE);
    expect(Lodex.getCached(LODEXKEYS.STASHED_SESSION)).toEqual(session);
});

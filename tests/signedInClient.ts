import {vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {isReady} from '@src/libs/server/ActiveClientManager';
import {openApp} from '@src/libs/actions/platform/App';
import {startReportChat} from '@src/libs/actions/reports/ReportChatActions/start';
import {beginSignIn, signIn} from '@src/libs/actions/people/Session';
import {startSession} from '@src/libs/actions/people/startSession';
import {startAPI} from '@src/libs/server/API/start';
import {waitForIdle} from '@src/libs/server/Network/SequentialQueue';
import {startService} from '../service';

/** Somebody of the seeded company who knows every kind of chat. */
export const ILSE = {login: 'ilse@harborandpine.studio', accountID: 5101};

/**
 * Starts the client without a page, signed in to a service of its own. For unit tests in the node environment:
 *
 *     // @vitest-environment node
 *     beforeAll(async () => {
 *         service = await startSignedInClient();
 *     });
 *     afterAll(() => service.stop());
 */
export async function startSignedInClient() {
    const service = await startService({quiet: true});
    const page = Object.assign(new EventTarget(), {location: new URL('http://app.localhost/'), open: () => null});
    vi.stubGlobal('window', page);
    vi.stubGlobal('location', page.location);
    const send = globalThis.fetch;
    vi.stubGlobal('fetch', (url: string, options: RequestInit) =>
        send(url.replace(/^.*\/api\//, `${service.url}/api/`), {...options, method: options.method?.toUpperCase()}),
    );
    Lodex.init({keys: LODEXKEYS});
    startSession();
    startReportChat();
    startAPI();
    await isReady();
    beginSignIn(ILSE.login);
    await vi.waitUntil(() => service.codes.has(ILSE.login) && Lodex.getCached(LODEXKEYS.ACCOUNT)?.isLoading === false);
    await signIn(service.codes.get(ILSE.login));
    await waitForIdle();
    await openApp();
    await waitForIdle();
    return service;
}

/** The store takes changes in at the end of the turn; the service's answers come later. */
export const untilShown = () => new Promise(setImmediate);

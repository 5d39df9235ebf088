import {afterAll, afterEach, assert, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {isReady} from '@src/libs/server/ActiveClientManager';
import {openApp} from '@src/libs/actions/platform/App';
import {startReportChat} from '@src/libs/actions/reports/ReportChatActions/start';
import {beginSignIn, signIn} from '@src/libs/actions/people/Session';
import {startSession} from '@src/libs/actions/people/startSession';
import {startAPI} from '@src/libs/server/API/start';
import {addMiddleware} from '@src/libs/server/Network/pipeline';
import {waitForIdle} from '@src/libs/server/Network/SequentialQueue';
import {resetToSignedOutState} from '@src/libs/actions/people/Session/resetToSignedOutState';
import {setIsOffline} from '@src/libs/server/Network/networkState';
import {storeOptions} from '@src/setup/storeOptions';
import {startService} from '../service';
import type {RunningService, ServiceOptions} from '../service';
import {people} from '../service/seed/people';
import {followAnswers} from './followAnswers';
import {expectNoUnhandledCommands} from './unhandledCommands';
import {WITHOUT_SCREENS} from './withoutScreens';

/** Somebody of the seeded company who knows every kind of chat. */
export const ILSE = {login: 'ilse@harborandpine.studio', accountID: 5101};

const PAGE = 'http://app.localhost/';

let running: RunningService | undefined;

/** The requests that the client has not taken the answers of yet. Its queue knows only of the writes among them. */
let unanswered: ReadonlySet<Promise<unknown>> = new Set();
afterEach(() => expectNoUnhandledCommands(running));

// The next file of the same worker inherits `fetch`, and would be sent to this file's service. What the client of this one still
// sends by the clock fails at once: looking up its page's host can hold up every other look-up of the process for seconds.
const send = globalThis.fetch;
afterAll(
    () =>
        void vi.stubGlobal('fetch', (url: string | URL, options?: RequestInit) =>
            String(url).startsWith(PAGE) ? Promise.reject(new TypeError('fetch failed')) : send(url, options),
        ),
);

/**
 * Starts the client without a page, signed in to a service of its own. For unit tests in the node environment:
 *
 *     // @vitest-environment node
 *     beforeAll(async () => {
 *         service = await startSignedInClient();
 *     });
 *     afterAll(() => service.stop());
 */
export async function startSignedInClient(person = 'ilse') {
    const service = await startTestService();
    await startClient();
    await switchPerson(person);
    return service;
}

/** A service, and as much of a page as a client needs to reach it. */
export async function startTestService(options: ServiceOptions = {}) {
    const service = await startService({quiet: true, ...options});
    const page = Object.assign(new EventTarget(), {location: new URL(PAGE), open: () => null});
    vi.stubGlobal('window', page);
    vi.stubGlobal('location', page.location);
    vi.stubGlobal('sessionStorage', {clear: () => {}, getItem: () => null, setItem: () => {}, removeItem: () => {}});
    vi.stubGlobal('fetch', (url: string, options: RequestInit = {}) =>
        // Log lines leave by the clock: they would turn up in a test's journal, or use up its faults, now and then.
        url.includes('/api/Log?')
            ? Promise.resolve(Response.json({jsonCode: 200}))
            : send(url.replace(/^.*\/api\//, `${service.url}/api/`), {...options, method: options.method?.toUpperCase()}),
    );
    running = service;
    return service;
}

/** Starts the client on whatever the store holds. */
export async function startClient() {
    Lodex.init(storeOptions);
    startReportChat();
    startAPI({...startSession(), ...WITHOUT_SCREENS});
    unanswered = followAnswers(addMiddleware);
    await isReady();
}

/** The service of the client that this file's tests have started. */
export function getService(): RunningService {
    assert(running, 'Start the client first: startSignedInClient()');
    return running;
}

/** The login of somebody of the seed, by the name in `service/seed/people.ts` ("zofia"). A login stays as it is. */
export const loginOf = (person: string) => people[person]?.login ?? person;

/** Empties the store, signs somebody in ("zofia", or a login) and loads their account. */
export async function switchPerson(person: string) {
    const login = loginOf(person);
    const {codes} = getService();
    if (Lodex.getCached(LODEXKEYS.SESSION)?.authToken) {
        await setIsOffline(false);
        await waitForIdle();
        await resetToSignedOutState();
    }
    codes.delete(login);
    beginSignIn(login);
    await vi.waitUntil(() => codes.has(login) && Lodex.getCached(LODEXKEYS.ACCOUNT)?.isLoading === false, {timeout: 20_000, interval: 5});
    await signIn(codes.get(login));
    await waitForIdle();
    await openApp();
    await untilAnswered();
}

/** Waits until the service has answered everything so far, and the store shows it. */
export async function untilAnswered() {
    await untilShown();
    await waitForIdle();
    // Reads leave after the writes before them, and pages may ask for more once they know.
    do {
        await Promise.all(unanswered);
        await untilShown();
    } while (unanswered.size > 0);
}

/** The store takes changes in at the end of the turn; the service's answers come later. */
export const untilShown = () => new Promise(setImmediate);

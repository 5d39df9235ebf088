/*
 * Runs the client without screens in browser windows against a service that is started anew for
 * each test, and checks what becomes of queued writes and pushed updates when windows crash,
 * close, change the lead or lose their connection. The windows of a test come from one browser
 * context and so share storage, as the windows of one person do. A test of writes sends them
 * through `say`, disturbs the page, the network or the service, and then waits in `expectSettled`
 * before `effects` tells what the service holds. The module's variables are replaced before each
 * test, so tests of this file can't run side by side.
 */
import {randomInt} from 'node:crypto';
import type {BrowserContext, Page} from 'playwright-core';
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import {startService, type RunningService} from '../../../service';
import {buildPage} from './builtPage';
import {signInToQueue} from './signInToQueue';

const LOGIN = 'ilse@harborandpine.studio';
/**
 * Built once for the whole file; only the serving is repeated, since it takes the address of the
 * service that the test has just started.
 */
const site = buildPage('queue');

let context: BrowserContext;
let service: RunningService;
let server: Awaited<ReturnType<typeof site.serve>>;
let reportID: string;

beforeEach(async () => {
    // The service comes first, because both the page server and the look-up of the account need
    // it. A new context begins with empty storage, so no queue of an earlier test is sent in this
    // one.
    service = await startService({quiet: true});
    server = await site.serve(service.url);
    context = await site.browser.newContext();
    const account = service.world.index.accountOfLogin.get(LOGIN) ?? 0;
    [reportID = ''] = service.world.homesOf(account, 'report_');
});

afterEach(async () => {
    // The windows go before what they talk to, so that no client is still sending while the
    // servers stop.
    await context.close();
    await server.stop();
    await service.stop();
});

/**
 * Opens one more window on the storage of the test's context. After a crash or a close this stands
 * for a restart: the new window has only what the earlier ones left on the disk.
 */
async function openWindow(): Promise<Page> {
    const page = await context.newPage();
    await page.goto(server.url);
    await page.evaluate(() => window.client.ActiveClientManager.isReady());
    return page;
}

/**
 * Only the first window of a test signs in. Later ones are opened with `openWindow` and write
 * without a sign-in of their own.
 */
async function openSignedIn(): Promise<Page> {
    const page = await openWindow();
    await signInToQueue(page, service, LOGIN);
    return page;
}

/** Writes comments as the client's own action does: shown as pending at once. */
async function say(page: Page, texts: readonly string[]): Promise<string[]> {
    // The IDs are made in Node, not in the page, so that a test can still ask for them in
    // `effects` when the page has crashed. They lie between 2 ** 40 and 2 ** 47, a span within
    // what `randomInt` accepts and wide enough that two comments don't meet.
    const comments = texts.map((text) => ({text, id: `${randomInt(2 ** 40, 2 ** 47)}`}));
    await page.evaluate(
        async ({comments: list, report}) => {
            const {API} = window.client;
            // `map` starts the writes one after the other without waiting in between, so they are
            // issued in the order of the texts. Their promises can't depend on a reply: tests call
            // this while the service holds its answers or the client is offline, and go on.
            await Promise.all(
                list.map(({text, id}) =>
                    API.write(
                        'AddComment',
                        {reportID: report, reportActionID: id, reportComment: text, clientCreatedTime: ''},
                        API.optimisticMerge(
                            `reportActions_${report}`,
                            {[id]: {reportActionID: id, pendingAction: 'add'}},
                            {error: 'refused'},
                        ),
                    ),
                ),
            );
        },
        {comments, report: reportID},
    );
    return comments.map(({id}) => id);
}

/**
 * Reads the service's record anew on each call, so code that waits compares with the present state
 * and not with a snapshot.
 */
function storedActions(): Record<string, {created: string; message?: Array<{html: string}>}> {
    return service.record(LOGIN, `reportActions_${reportID}`) as ReturnType<typeof storedActions>;
}

/** From now on the disk takes no more writes of this window's queue. */
function fillDisk(page: Page) {
    // The patch belongs to this window's own prototype: other windows go on storing, and a window
    // opened later starts without it. A key such as `networkRequestQueue#7` throws, while
    // `reportActions_7` reaches the real `put`, which needs `this` to be passed on.
    return page.evaluate(() => {
        const {put} = IDBObjectStore.prototype;
        IDBObjectStore.prototype.put = function putOrFail(value: unknown, key?: IDBValidKey) {
            if (typeof key === 'string' && key.startsWith('networkRequestQueue#')) {
                throw new DOMException('Full', 'QuotaExceededError');
            }
            return put.call(this, value, key);
        };
    });
}

/** Resolves once the window is gone: until then it might still hear a reply. */
async function crash(page: Page) {
    const session = await context.newCDPSession(page);
    // The wait for the event begins before the command is sent, so a quick crash isn't missed. The
    // command itself may fail along with the page it was sent to, which is why its result is
    // dropped and only the event counts.
    const crashed = page.waitForEvent('crash');
    void session.send('Page.crash').catch(() => undefined);
    await crashed;
}

/** What the service holds of these comments, in the order in which they took effect. */
function effects(ids: readonly string[]) {
    // A lost write shortens the result: if the second of three is missing, it gives ['one',
    // 'three'], and the comparison with the full list fails. The `created` values are compared as
    // strings, which gives the order of time as long as they share one format.
    const wanted = new Set(ids);
    return Object.values(storedActions())
        .filter((action) => wanted.has((action as {reportActionID?: string}).reportActionID ?? ''))
        .toSorted((one, other) => (one.created < other.created ? -1 : 1))
        .map(({message}) => message?.[0]?.html);
}

/** Waits until nothing is left to send, and compares the window's copy with the service's. */
async function expectSettled(page: Page) {
    // Queue and copy are read in separate calls and may belong to different moments, so a failed
    // comparison starts again from the queue. The exact comparison also fails while the window
    // still holds a `pendingAction` that the service's record lacks.
    await vi.waitFor(
        async () => {
            expect(await page.evaluate(() => window.client.PersistedRequests.getLength())).toBe(0);
            const held = await page.evaluate((report) => window.client.Lodex.get(`reportActions_${report}`), reportID);
            expect(held).toEqual(storedActions());
        },
        {timeout: 180_000, interval: 100},
    );
}

test('a window killed while a write is on the wire loses nothing and repeats nothing', async () => {
    const page = await openSignedIn();
    const release = service.faults.hold('AddComment');
    const ids = await say(page, ['one', 'two', 'three']);
    // The crash may come only when a write has reached the service; earlier, the test would merely
    // cover a queue that was never sent.
    await vi.waitFor(() => expect(service.journal.of('AddComment')).toHaveLength(1));
    await crash(page);
    // The new window starts while the request is still held, so it can't have learnt from a reply
    // what became of it.
    const next = await openWindow();
    release();
    await expectSettled(next);
    expect(effects(ids)).toEqual(['one', 'two', 'three']);
});

test('two hundred writes made offline leave in order after a restart', async () => {
    const page = await openSignedIn();
    await page.evaluate(() => window.client.setShouldForceOffline(true));
    const texts = Array.from({length: 200}, (_, index) => `comment ${index}`);
    const ids = await say(page, texts);
    // Nothing has left yet, so whatever arrives later must come from the stored queue.
    expect(service.journal.of('AddComment')).toHaveLength(0);
    await page.close();
    const next = await openWindow();
    await next.evaluate(() => window.client.setShouldForceOffline(false));
    await expectSettled(next);
    expect(effects(ids)).toEqual(texts);
    // `effects` lists a comment once even if it was sent twice under the same ID. The count of
    // requests is what shows a repeat.
    await expect.poll(() => service.journal.of('AddComment')).toHaveLength(200);
});

test('two windows that write at once neither lose nor repeat a write', async () => {
    const first = await openSignedIn();
    const second = await openWindow();
    const texts = (name: string) => Array.from({length: 30}, (_, index) => `${name} ${index}`);
    // How the writes of the two windows mix is left open; only the order within each window is
    // fixed, so the results are compared window by window.
    const [firstIDs, secondIDs] = await Promise.all([say(first, texts('a')), say(second, texts('b'))]);
    // The lead passes on in the middle.
    await second.evaluate(() => window.client.ActiveClientManager.cleanUpClientId());
    await second.close();
    await expectSettled(first);
    expect(effects(firstIDs)).toEqual(texts('a'));
    expect(effects(secondIDs)).toEqual(texts('b'));
    // The windows write 30 + 30 = 60 comments. One further success is allowed, for a write that
    // goes out twice as the lead passes on.
    expect(service.journal.of('AddComment').filter(({jsonCode}) => jsonCode === 200).length).toBeLessThanOrEqual(61);
});

test('when the leading window crashes, another one sends what it left behind', async () => {
    const first = await openSignedIn();
    const second = await openWindow();
    // The window opened last takes the lead. Waiting until the first has noticed makes sure that
    // `second` is the one that sends and then crashes.
    await expect.poll(() => first.evaluate(() => window.client.ActiveClientManager.isClientTheLeader())).toBe(false);
    const release = service.faults.hold('AddComment');
    const ids = await say(second, ['one', 'two']);
    await vi.waitFor(() => expect(service.journal.of('AddComment')).toHaveLength(1));
    await crash(second);
    release();
    // Written after the crash, this comment must still come behind the two that the crashed window
    // left in the queue.
    ids.push(...(await say(first, ['three'])));
    await expectSettled(first);
    expect(effects(ids)).toEqual(['one', 'two', 'three']);
});

test('a write that the disk refuses leaves all the same, also where another window leads and writes', async () => {
    const page = await openSignedIn();
    const leader = await openWindow();
    await expect.poll(() => page.evaluate(() => window.client.ActiveClientManager.isClientTheLeader())).toBe(false);
    // Only the window that doesn't lead loses its disk; the leader can still store its own write.
    await fillDisk(page);
    await page.evaluate(() => window.client.setShouldForceOffline(true));
    const ids = [...(await say(page, ['one'])), ...(await say(leader, ['two']))];
    await page.evaluate(() => window.client.setShouldForceOffline(false));
    await expectSettled(page);
    // The two comments come from different windows, so their order is left open and sets are
    // compared.
    expect(new Set(effects(ids))).toEqual(new Set(['one', 'two']));
});

test('two windows with a full disk do not take the lead from each other in an outage, and send one after the other', async () => {
    const pages = [await openSignedIn(), await openWindow()] as const;
    await Promise.all(pages.map(fillDisk));
    // Installed in both windows before the outage begins, so that the waits between retries can be
    // skipped with `fastForward`.
    await Promise.all(pages.map((page) => page.clock.install()));
    const endOutage = service.faults.fail({status: 500}, {command: 'AddComment'});
    await pages[0].evaluate(() => {
        const {Lodex, logLines} = window.client;
        // The last entry of `activeClients` is the leader. Each call of the callback leaves a line
        // in the log, which is counted below.
        Lodex.connectWithoutView({key: 'activeClients', callback: (clients) => void logLines.push(`The lead has ${clients?.at(-1)}`)});
    });
    const ids = [...(await say(pages[0], ['one'])), ...(await say(pages[1], ['two']))];
    // The windows take turns: even rounds go to the first and odd ones to the second, so each is
    // moved on by 5 × 2 = 10 seconds.
    for (let retry = 0; retry < 10; retry += 1) {
        await pages[retry % 2]?.clock.fastForward(2000);
    }
    const leads = await pages[0].evaluate(() => window.client.logLines.filter((line) => line.startsWith('The lead has')));
    // Windows that took the lead from each other at each retry would leave more lines than these
    // three.
    expect(leads.length).toBeLessThanOrEqual(3);
    endOutage();
    await Promise.all(pages.map(expectSettled));
    expect(new Set(effects(ids))).toEqual(new Set(['one', 'two']));
});

test('the mark of a write goes from the disk also when the leader has never heard of it', async () => {
    const writer = await openSignedIn();
    const leader = await openWindow();
    await expect.poll(() => writer.evaluate(() => window.client.ActiveClientManager.isClientTheLeader())).toBe(false);
    await leader.evaluate(() => window.client.startRealtime());
    // The leader has to be listening before the write, or the pushed message could pass it by.
    await vi.waitUntil(() => service.journal.of('GetMissingLodexMessages').length > 0);
    // As a window does that crashes between storing a change and telling the others of it.
    await writer.evaluate(() => {
        // `tell` keeps the real `setItem`, which the replacement would otherwise call in a circle.
        // A key such as `reportActions_123` is passed on as `nothing`, so the other window isn't
        // told which entry changed.
        const tell = localStorage.setItem.bind(localStorage);
        Storage.prototype.setItem = (name, keys) => tell(name, keys.replaceAll(/reportActions_\d+/g, 'nothing'));
    });
    const release = service.faults.hold('AddComment');
    const [id = ''] = await say(writer, ['one']);
    // The pushed message overtakes the reply, which then changes nothing in the leader's memory.
    const readHeld = () => leader.evaluate((report) => window.client.Lodex.get(`reportActions_${report}`), reportID);
    await expect.poll(readHeld).toHaveProperty(id);
    release();
    await expectSettled(leader);
    // A window that has just opened has no memory to draw on. Its copy comes from the disk, where
    // a mark left behind would show.
    await expectSettled(await openWindow());
});

test('a window that inherits the lead pings', async () => {
    const heir = await openSignedIn();
    const leader = await openWindow();
    await expect.poll(() => heir.evaluate(() => window.client.ActiveClientManager.isClientTheLeader())).toBe(false);
    // The clock is replaced before the realtime connection starts, so that the timers set from
    // then on follow it.
    await heir.clock.install();
    await heir.evaluate(() => window.client.startRealtime());
    await leader.close();
    await vi.waitFor(async () => {
        // When the heir learns of its lead isn't known here, so each attempt moves the clock on
        // again.
        await heir.clock.fastForward(31_000);
        await expect.poll(() => service.journal.of('PusherPing')).not.toEqual([]);
    });
});

test('a lost connection holds writes back until it returns', async () => {
    const page = await openSignedIn();
    // The listener has to be in place before the connection goes, or the client could miss the
    // change.
    await page.evaluate(() => window.client.listenForReconnect());
    await context.setOffline(true);
    const ids = await say(page, ['one', 'two']);
    // Without this wait the connection could be back before the client had noticed its loss, and
    // nothing would have been held back.
    await vi.waitFor(async () => {
        expect(await page.evaluate(() => window.client.Lodex.getCached('network')?.isOffline)).toBe(true);
    });
    await context.setOffline(false);
    await expectSettled(page);
    expect(effects(ids)).toEqual(['one', 'two']);
});

test('a token that expires in the middle of the queue is renewed, and the same write goes again', async () => {
    const page = await openSignedIn();
    const ids = await say(page, ['one', 'two']);
    await expectSettled(page);
    // The first two comments have settled, so the next write is the one that meets the expired
    // token.
    service.expireTokens(LOGIN);
    ids.push(...(await say(page, ['three', 'four'])));
    await expectSettled(page);
    expect(effects(ids)).toEqual(['one', 'two', 'three', 'four']);
    // A single renewal has to serve both later writes.
    await expect.poll(() => service.journal.of('Authenticate')).toHaveLength(1);
});

test('a service that fails or stays silent for a while gets every write once', async () => {
    const page = await openSignedIn();
    await page.evaluate(() => window.client.listenForReconnect());
    service.faults.fail({status: 500}, {command: 'AddComment', times: 3});
    const ids = await say(page, ['one', 'two']);
    await expectSettled(page);
    // Here no reply comes at all, so the client has to give up waiting by itself, unlike with the
    // status 500 above.
    service.faults.fail({silence: true}, {command: 'AddComment', times: 3});
    ids.push(...(await say(page, ['three', 'four'])));
    await expectSettled(page);
    expect(effects(ids)).toEqual(['one', 'two', 'three', 'four']);
});

test('updates that arrive after a gap are applied in order, with what was missing', async () => {
    const page = await openSignedIn();
    await page.evaluate(() => window.client.startRealtime());
    await vi.waitFor(() => expect(service.journal.of('AuthenticatePusher').length).toBeGreaterThan(0));
    const change = (text: string) => service.world.change((edit) => edit.merge(`report_${reportID}`, {description: text}));
    const held = () => page.evaluate((report) => window.client.Lodex.get(`report_${report}`), reportID);
    // This first change shows that pushed updates arrive, before the connection is cut.
    change('first');
    await vi.waitFor(async () => expect(await held()).toMatchObject({description: 'first'}));
    // Nobody hears of these.
    service.dropConnections();
    change('missed');
    service.world.change((edit) => edit.merge(`report_${reportID}`, {reportName: 'also missed'}));
    // A second authentication shows that the client has come back after the drop.
    await vi.waitFor(() => expect(service.journal.of('AuthenticatePusher').length).toBeGreaterThan(1));
    await vi.waitFor(
        async () => {
            // The change is repeated with each attempt, since one sent before the channel stands
            // again would be lost. It carries no `reportName`, so that value can only come from
            // the updates that were missed.
            change('last');
            expect(await held()).toMatchObject({description: 'last', reportName: 'also missed'});
        },
        {interval: 500},
    );
    await expect.poll(() => service.journal.of('GetMissingLodexMessages').length).toBeGreaterThan(0);
});

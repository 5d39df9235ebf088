/*
 * Measures the client's queue of writes in two ways: whether a change made offline takes longer to
 * leave when many wait with it, and whether storing a new one slows down while others leave. The
 * service, the server and one signed-in page are started once and shared. Both functions do their
 * timing inside that page, on its own clock, and follow the same path: go offline, pile up writes,
 * go back online, and wait for the writes at the end, so that the next round isn't burdened with
 * them.
 */
import type {Page} from 'playwright-core';
import {afterAll, beforeAll, test} from 'vitest';
import {startService} from '../service';
import type {RunningService} from '../service';
import {buildPage} from '../tests/browser/pages/builtPage';
import {signInToQueue} from '../tests/browser/pages/signInToQueue';
import {alternate, note} from './figures';

const LOGIN = 'ilse@harborandpine.studio';
const FEW = 40;
const MANY = 160;

const site = buildPage('queue');
let service: RunningService;
let server: Awaited<ReturnType<typeof site.serve>>;
let page: Page;

beforeAll(async () => {
    service = await startService({quiet: true});
    server = await site.serve(service.url);
    page = await site.browser.newPage();
    await page.goto(server.url);
    await signInToQueue(page, service, LOGIN);
});
afterAll(async () => {
    // The optional calls matter when `beforeAll` failed halfway, as these variables can then still
    // be unset. The server goes first, since it was given the service's address.
    await server?.stop();
    await service?.stop();
});

/** Says this much without a connection, and gives the time in which it leaves once that is back. Each change concerns the same chat. */
function timeLeaving(reportID: string, count: number): Promise<number> {
    return page.evaluate(
        async ({report, amount}) => {
            const {API, Lodex, setShouldForceOffline} = window.client;
            await setShouldForceOffline(true);
            const writes = Array.from({length: amount}, () => {
                const id = `${Math.floor(Math.random() * 2 ** 47)}`;
                // Takes 100 off whatever total the cache holds at this moment; a chat without one
                // counts from 0 and gets -100.
                const total = Number(Lodex.getCached(`report_${report}`)?.total ?? 0) - 100;
                return API.write(
                    'AddComment',
                    {reportID: report, reportActionID: id, reportComment: `Message ${id}`, clientCreatedTime: ''},
                    API.joinUpdates(
                        API.optimisticMerge(
                            `reportActions_${report}`,
                            {[id]: {reportActionID: id, pendingAction: 'add'}},
                            {error: 'refused'},
                        ),
                        API.optimisticMerge(`report_${report}`, {total, lastMessageText: id}, {pendingFields: ['total']}),
                    ),
                );
            });
            await Promise.all(writes);
            // The clock starts when the promises of all writes have settled and the client is
            // still offline, so that making the changes isn't counted.
            const start = performance.now();
            await setShouldForceOffline(false);
            await API.waitForWrites('AddComment');
            return performance.now() - start;
        },
        {report: reportID, amount: count},
    );
}

/** How long the disk needs for one more change while this many are leaving. */
function timeStoring(reportID: string, leaving: number): Promise<number> {
    return page.evaluate(
        async ({report, amount}) => {
            const {API, setShouldForceOffline} = window.client;
            const say = () =>
                API.write('AddComment', {
                    reportID: report,
                    reportActionID: `${Math.floor(Math.random() * 2 ** 47)}`,
                    reportComment: 'Hi',
                    clientCreatedTime: '',
                });
            await setShouldForceOffline(true);
            await Promise.all(Array.from({length: amount}, say));
            await setShouldForceOffline(false);
            const start = performance.now();
            // One after another, as writes placed together would share their waiting time. The
            // mean of ten evens out a single slow one.
            for (let count = 0; count < 10; count += 1) {
                await say();
            }
            const time = performance.now() - start;
            await API.waitForWrites('AddComment');
            return time / 10;
        },
        {report: reportID, amount: leaving},
    );
}

test('changes that have waited for the connection', async ({task}) => {
    const [reportID = ''] = service.world.homesOf(service.world.index.accountOfLogin.get(LOGIN) ?? 0, 'report_');
    const {many, few} = await alternate(3, {many: () => timeLeaving(reportID, MANY), few: () => timeLeaving(reportID, FEW)});
    // Compared per change, not per run: 160 in 320 ms and 40 in 80 ms are both 2 ms each, a ratio
    // of 1.
    note({task}, {what: `Send ${MANY} changes made offline, each against one of ${FEW}`, value: many / MANY, against: few / FEW, aim: 1.3});
    const {crowded, alone} = await alternate(5, {crowded: () => timeStoring(reportID, 60), alone: () => timeStoring(reportID, 0)});
    note({task}, {what: 'Store a change while 60 others leave, against one by itself', value: crowded, against: alone, aim: 2});
});

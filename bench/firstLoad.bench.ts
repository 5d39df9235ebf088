/*
 * Looks at the very start of the client in two ways: how much code arrives before somebody can
 * sign in, and how soon something is painted. The first takes the moment at which the form gets
 * the focus as its limit and weighs the files requested until then. The second loads the client
 * and an empty page by turns in one tab.
 */
import {gzipSync} from 'node:zlib';
import type {Page} from 'playwright-core';
import {test} from 'vitest';
import {setUpClient} from '../tests/browser/harness';
import {alternate, note} from './figures';

const client = setUpClient();

/** What may load until the form to sign in stands there. */
const ALLOWED_KILOBYTES = 375;

test('what loads before sign-in', async ({task}) => {
    // The form takes the focus before it fetches anything by itself, and that delays nobody.
    await client.context.addInitScript(() => {
        // Unlike focus, focusin bubbles, so one listener on the document also hears a field that
        // is rendered later.
        document.addEventListener('focusin', ({target}) => {
            if (target instanceof HTMLInputElement && target.name === 'username') {
                performance.mark('form');
            }
        });
    });
    const page = await client.open();
    await page.waitForFunction(() => performance.getEntriesByName('form').length > 0);
    const needed = await page.evaluate(() => {
        // Counts what was requested up to the mark, even if it arrived after it.
        const formTime = performance.getEntriesByName('form')[0]?.startTime ?? 0;
        return performance
            .getEntriesByType('resource')
            .filter(({startTime}) => startTime <= formTime)
            .map(({name}) => name);
    });
    // Keeps scripts, styles and JSON. Images and fonts drop out, and so would an address with a
    // query.
    const files = needed.filter((url) => /\.(js|css|json)$/.test(url));
    // fetch unpacks what it receives, so the size comes from gzipSync below and not from how the
    // server compresses. With 300,000 bytes the value is 300 KB, and the ratio 300 / 375 = 0.8.
    const contents = await Promise.all(files.map(async (url) => Buffer.from(await (await fetch(url)).arrayBuffer())));
    const kilobytes = contents.reduce((total, content) => total + gzipSync(content).length, 0) / 1000;
    const what = 'Code that loads until somebody can sign in, compressed, against what may';
    note({task}, {what, value: kilobytes, against: ALLOWED_KILOBYTES, aim: 1, unit: 'KB'});
});

test('the first paint', async ({task}) => {
    const page = await client.open();
    const address = page.url();
    // The empty page lies at the client's own origin, but the browser gets it from this handler.
    await client.context.route('**/empty', (route) => route.fulfill({contentType: 'text/html', body: '<p>Empty</p>'}));
    const readPaint = async (paintedPage: Page) => {
        // The entry can come after the load event, with which goto ends.
        await paintedPage.waitForFunction(() => performance.getEntriesByName('first-paint').length > 0);
        return paintedPage.evaluate(() => performance.getEntriesByName('first-paint')[0]?.startTime ?? Infinity);
    };
    const load = (url: string) => async () => {
        await page.goto(url);
        return readPaint(page);
    };
    const {whole, empty} = await alternate(9, {whole: load(address), empty: load(new URL('/empty', address).href)});
    note({task}, {what: 'From loading the page to its first paint, against an empty page', value: whole, against: empty, aim: 2});
});

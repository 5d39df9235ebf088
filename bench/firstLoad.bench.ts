import {gzipSync} from 'node:zlib';
import type {Page} from 'playwright-core';
import {test} from 'vitest';
import {setUpClient} from '../tests/browser/harness';
import {alternate, note} from './figures';

const client = setUpClient();

/** What may load before somebody signs in, compressed. */
const ALLOWED_KILOBYTES = 250;

test('what loads before sign-in', async ({task}) => {
    const bodies: Array<Promise<Buffer>> = [];
    client.context.on('response', (response) => {
        if (/\.(js|css|json)$/.test(new URL(response.url()).pathname)) {
            bodies.push(response.body());
        }
    });
    const page = await client.open();
    await page.getByLabel('Phone or email').waitFor();
    // What loads once the page has nothing else to do counts too.
    await page.waitForLoadState('networkidle');
    await page.waitForTimeout(1000);
    const kilobytes = (await Promise.all(bodies)).reduce((total, body) => total + gzipSync(body).length, 0) / 1000;
    const what = 'Code that loads before sign-in, compressed, against what may';
    note({task}, {what, value: kilobytes, against: ALLOWED_KILOBYTES, aim: 1, unit: 'KB'});
});

test('the first paint', async ({task}) => {
    const page = await client.open();
    const address = page.url();
    await client.context.route('**/empty', (route) => route.fulfill({contentType: 'text/html', body: '<p>Empty</p>'}));
    const readPaint = async (paintedPage: Page) => {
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

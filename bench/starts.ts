import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import {chromium} from 'playwright-core';
import type {BrowserContext, Page} from 'playwright-core';
import type {setUpClient} from '../tests/browser/harness';
import {alternate} from './figures';
import {waitUntilQuiet} from './paint';

/** A row of the inbox. */
export const ROW = '[data-report-id]';
const EMPTY_PAGE = 'data:text/html,<p data-report-id>Empty</p>';

async function waitForPaint(page: Page) {
    // Looked for at each frame: a locator looks every half second, which is as long as half a start.
    await page.waitForFunction(
        (row) => {
            // It covers the window until it has faded.
            const splash = document.getElementById('splash');
            const isCovered = !!splash && Number(getComputedStyle(splash).opacity) > 0.5;
            return !isCovered && document.querySelector(row)?.getBoundingClientRect().height;
        },
        ROW,
        {polling: 'raf', timeout: 120_000},
    );
    await page.evaluate(() => new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve))));
}

/** A page that ends together with its browser seems to have crashed, and then takes longer to start. */
async function end(browser: BrowserContext) {
    await Promise.all(browser.pages().map((page) => page.close()));
    await browser.close();
}

/** Signs somebody in on a computer of their own, where the browser can be closed and started again. */
export async function signInAtHome(client: ReturnType<typeof setUpClient>, login: string) {
    const profile = fs.mkdtempSync(path.join(os.tmpdir(), 'bench-profile-'));
    const open = () =>
        chromium.launchPersistentContext(profile, {
            executablePath: process.env.BROWSER_PATH ?? '/usr/bin/chromium',
            args: ['--no-sandbox'],
            viewport: {width: 1280, height: 800},
        });
    const start = (address: string) => async () => {
        const begin = performance.now();
        const browser = await open();
        const [page = await browser.newPage()] = browser.pages();
        await page.goto(address);
        await waitForPaint(page);
        const taken = performance.now() - begin;
        await end(browser);
        return taken;
    };
    const blank = await client.open();
    const address = blank.url();
    await blank.close();

    const browser = await open();
    const page = await browser.newPage();
    await page.goto(address);
    await client.enterLogin(page, login);
    await client.enterCode(page, login);
    await waitForPaint(page);
    await page.getByRole('textbox', {name: 'Write something...'}).waitFor({timeout: 120_000});
    await page.waitForTimeout(3000);
    await waitUntilQuiet(page);
    return {
        browser,
        page,
        /** Starts the browser by turns with the client and with an empty page, until what it shows stands there. */
        timeStarts: async () => {
            await end(browser);
            const times = await alternate(5, {client: start(address), empty: start(EMPTY_PAGE)});
            fs.rmSync(profile, {recursive: true, force: true});
            return times;
        },
    };
}

import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import {chromium} from 'playwright-core';
import type {Page} from 'playwright-core';
import {test} from 'vitest';
import {getTab, setUpClient} from '../tests/browser/harness';
import {alternate, note} from './figures';
import {click, openBarePage, timeBareClick, timeToPaint, waitUntilQuiet} from './paint';

const client = setUpClient({seed: 'large'});

const ROW = '[data-report-id]';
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

test('the shell with 10,000 chats', async ({task}) => {
    const profile = fs.mkdtempSync(path.join(os.tmpdir(), 'bench-profile-'));
    const open = () =>
        chromium.launchPersistentContext(profile, {
            executablePath: process.env.BROWSER_PATH ?? '/usr/bin/chromium',
            args: ['--no-sandbox'],
            viewport: {width: 1280, height: 800},
        });
    const start = (address: string) => async () => {
        const begin = performance.now();
        const window = await open();
        const [page = await window.newPage()] = window.pages();
        await page.goto(address);
        await waitForPaint(page);
        const taken = performance.now() - begin;
        await window.close();
        return taken;
    };
    const blank = await client.open();
    const address = blank.url();
    await blank.close();

    const first = await open();
    const page = await first.newPage();
    await page.goto(address);
    await client.enterLogin(page, 'ilse@harborandpine.studio');
    await client.enterCode(page, 'ilse@harborandpine.studio');
    await waitForPaint(page);
    await page.getByRole('textbox', {name: 'Write something...'}).waitFor({timeout: 120_000});
    await page.waitForTimeout(3000);
    await waitUntilQuiet(page);

    const bare = await openBarePage(first);
    const goTo = (tab: string, selector: string) => async () => {
        await page.bringToFront();
        return timeToPaint(page, {from: 'click', selector}, () => click(getTab(page, tab)));
    };
    const times = await alternate(7, {
        settings: goTo('My settings', '[data-testid="ProfilePage"], [data-testid="InitialSettingsPage"]'),
        inbox: goTo('Inbox', ROW),
        bare: async () => {
            await bare.bringToFront();
            return timeBareClick(bare);
        },
    });
    await first.close();
    const slower = Math.max(times.settings, times.inbox);
    note({task}, {what: 'From a click on a tab to its painted screen, against a bare click', value: slower, against: times.bare, aim: 6});

    const {shell, empty} = await alternate(5, {shell: start(address), empty: start(EMPTY_PAGE)});
    fs.rmSync(profile, {recursive: true, force: true});
    note(
        {task},
        {what: 'Start with 10,000 chats and as many expenses, against a window with an empty page', value: shell, against: empty, aim: 2.5},
    );
});

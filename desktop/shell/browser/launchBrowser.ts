import {mkdirSync, writeFileSync} from 'node:fs';
import {createRequire} from 'node:module';
import path from 'node:path';
import type {PuppeteerNode} from 'puppeteer-core';
import {PAGE_ORIGIN} from '../addresses';

// As hundreds of separate modules it would load twice as long, before anybody sees a window.
const puppeteer = createRequire(import.meta.url)('puppeteer-core') as Pick<PuppeteerNode, 'launch'>;

interface LaunchOptions {
    browserPath: string;
    /** Where the window's storage lives, and its size and place. */
    profileFolder: string;
    pagePort: number;
    /** Further switches for the browser, such as those for a proxy. */
    switches: string[];
}

/** Settings of the browser that have no switch. It adds its own to them. */
const FIRST_PREFERENCES = {
    download: {prompt_for_download: true},
    credentials_enable_service: false,
    translate: {enabled: false},
};

/** Starts the user's browser with one window that shows nothing but the client. */
export async function launchBrowser({browserPath, profileFolder, pagePort, switches}: LaunchOptions) {
    const preferences = path.join(profileFolder, 'Default', 'Preferences');
    mkdirSync(path.dirname(preferences), {recursive: true});
    let isFirstStart = true;
    try {
        writeFileSync(preferences, JSON.stringify(FIRST_PREFERENCES), {flag: 'wx'});
    } catch {
        isFirstStart = false;
    }
    const browser = await puppeteer.launch({
        executablePath: browserPath,
        headless: false,
        pipe: true,
        defaultViewport: null,
        // Meant for tests, the usual switches keep hidden windows busy and take features from people.
        ignoreDefaultArgs: true,
        args: [
            `--app=${PAGE_ORIGIN}/`,
            `--user-data-dir=${profileFolder}`,
            `--host-resolver-rules=MAP app.localhost:80 127.0.0.1:${pagePort}`,
            '--remote-debugging-pipe',
            // Later the browser remembers by itself where the window stood.
            ...(isFirstStart ? ['--window-size=1280,800'] : []),
            '--no-first-run',
            '--no-default-browser-check',
            '--no-service-autorun',
            '--hide-crash-restore-bubble',
            '--disable-sync',
            '--disable-background-networking',
            '--disable-component-update',
            '--disable-quic',
            // The store's secrets have a key of their own; nobody should be asked for a keyring's password.
            '--password-store=basic',
            ...(process.getuid?.() === 0 ? ['--no-sandbox', '--test-type'] : []),
            ...switches,
        ],
    });
    const [page] = await browser.pages();
    if (!page) {
        throw new Error('The browser opened no window');
    }
    return {browser, page};
}

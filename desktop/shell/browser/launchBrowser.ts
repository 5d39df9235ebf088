import {existsSync, mkdirSync, readFileSync, writeFileSync} from 'node:fs';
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
const FIRST_PREFERENCES: Preferences = {
    download: {prompt_for_download: true},
    credentials_enable_service: false,
    translate: {enabled: false},
};

interface Preferences {
    browser?: {app_window_placement?: {app?: Record<string, unknown>; [window: string]: unknown}};
    [name: string]: unknown;
}

/** Says whether this is the first start with this profile. */
function preparePreferences(file: string): boolean {
    mkdirSync(path.dirname(file), {recursive: true});
    if (!existsSync(file)) {
        writeFileSync(file, JSON.stringify(FIRST_PREFERENCES));
        return true;
    }
    try {
        const preferences = JSON.parse(readFileSync(file, 'utf8')) as Preferences;
        const places = preferences.browser?.app_window_placement;
        const place = places?.app?.['localhost_/'];
        if (places && place) {
            // The browser takes the dot in the host's name for a level when it writes the window's place, but not when it reads it.
            places['app.localhost_/'] = place;
            writeFileSync(file, JSON.stringify(preferences));
        }
    } catch {
        // The browser repairs its own file; the window then opens in the usual place.
    }
    return false;
}

/** Starts the user's browser with one window that shows nothing but the client. */
export async function launchBrowser({browserPath, profileFolder, pagePort, switches}: LaunchOptions) {
    const isFirstStart = preparePreferences(path.join(profileFolder, 'Default', 'Preferences'));
    const browser = await puppeteer.launch({
        executablePath: browserPath,
        headless: false,
        pipe: true,
        defaultViewport: null,
        // The desktop process closes the window itself when it is told to end.
        handleSIGINT: false,
        handleSIGTERM: false,
        handleSIGHUP: false,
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

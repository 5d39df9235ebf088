/*
 * Starts headless Chromium for the browser tests and gives each context it opens the shared
 * patience as default timeout.
 */
import {chromium} from 'playwright-core';
import {BROWSER_PATIENCE} from '../patience';

export async function launchBrowser() {
    const browser = await chromium.launch({
        executablePath: process.env.BROWSER_PATH ?? '/usr/bin/chromium',
        args: ['--no-sandbox', '--use-fake-device-for-media-stream'],
    });
    browser.on('context', (profile) => profile.setDefaultTimeout(BROWSER_PATIENCE));
    return browser;
}

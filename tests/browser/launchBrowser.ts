import {chromium} from 'playwright-core';

export const launchBrowser = () =>
    chromium.launch({
        executablePath: process.env.BROWSER_PATH ?? '/usr/bin/chromium',
        args: ['--no-sandbox', '--use-fake-device-for-media-stream'],
    });

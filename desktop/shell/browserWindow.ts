import {mkdirSync} from 'node:fs';
import puppeteer from 'puppeteer-core';

/** The origin of the client's pages inside the window: always the same, whatever port the page server listens on. */
export const PAGE_ORIGIN = 'http://app.localhost';

type WindowOptions = {
    browserPath: string;
    /** Where the window's storage lives. */
    profileFolder: string;
    pagePort: number;
    address?: string;
    width?: number;
    height?: number;
};

/** Opens the client in a window of its own, drawn by the user's Chromium-family browser. */
export async function openBrowserWindow({browserPath, profileFolder, pagePort, address = '/', width = 1280, height = 800}: WindowOptions) {
    mkdirSync(profileFolder, {recursive: true});
    const browser = await puppeteer.launch({
        executablePath: browserPath,
        headless: false,
        pipe: true,
        defaultViewport: null,
        userDataDir: profileFolder,
        ignoreDefaultArgs: ['--enable-automation', '--disable-extensions'],
        args: [
            `--app=${PAGE_ORIGIN}${address}`,
            `--host-resolver-rules=MAP app.localhost:80 127.0.0.1:${pagePort}`,
            `--window-size=${width},${height}`,
            '--no-first-run',
            '--disable-sync',
            '--disable-background-networking',
            '--disable-component-update',
            '--disable-quic',
            ...(process.getuid?.() === 0 ? ['--no-sandbox', '--test-type'] : []),
        ],
    });
    const [page] = await browser.pages();
    if (!page) {
        throw new Error('The browser opened no window');
    }
    return {browser, page};
}

/*
 * Builds the page directory beside it with the client's own Vite configuration into a temporary
 * directory, serves the result and opens it in headless Chromium. The caller owns what comes back
 * and has to call close, which ends the browser, then the server, and then removes the directory.
 */
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import {chromium} from 'playwright-core';
import type {Page} from 'playwright-core';
import {build} from 'vite';
import {startPageServer} from '../desktop/shell/pageServer';

/** Opens a page that holds pieces of the client by themselves, built as the client is built. */
export async function openBenchPage(): Promise<{page: Page; close: () => Promise<void>}> {
    const directory = fs.mkdtempSync(path.join(os.tmpdir(), 'bench-page-'));
    await build({
        root: path.resolve(import.meta.dirname, 'page'),
        configFile: path.resolve(import.meta.dirname, '../vite.config.ts'),
        envDir: path.resolve(import.meta.dirname, '..'),
        logLevel: 'error',
        build: {outDir: directory, emptyOutDir: true},
    });
    const server = await startPageServer({directory});
    // With --expose-gc, scripts in the page can call gc() themselves.
    const browser = await chromium.launch({
        executablePath: process.env.BROWSER_PATH ?? '/usr/bin/chromium',
        args: ['--no-sandbox', '--js-flags=--expose-gc'],
    });
    const page = await browser.newPage({viewport: {width: 1280, height: 800}});
    await page.goto(server.url);
    // Callers use window.bench at once, so the page is handed over when its script has set it.
    await page.waitForFunction(() => 'bench' in window);
    return {
        page,
        close: async () => {
            await browser.close();
            await server.stop();
            fs.rmSync(directory, {recursive: true, force: true});
        },
    };
}

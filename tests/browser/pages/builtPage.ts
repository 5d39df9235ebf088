import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import type {Browser} from 'playwright-core';
import {build} from 'vite';
import {afterAll, beforeAll} from 'vitest';
import {startPageServer} from '../../../desktop/shell/pageServer';
import {launchBrowser} from '../launchBrowser';

/** Builds one of the pages beside this file, which hold pieces of the client by themselves, and starts a browser for the file's tests. */
export function buildPage(name: string) {
    const directory = fs.mkdtempSync(path.join(os.tmpdir(), `${name}-page-`));
    let browser: Browser;

    beforeAll(async () => {
        await build({
            root: import.meta.dirname,
            configFile: path.resolve(import.meta.dirname, '../../../vite.config.ts'),
            envDir: path.resolve(import.meta.dirname, '../../..'),
            logLevel: 'error',
            build: {
                outDir: directory,
                emptyOutDir: true,
                minify: false,
                rollupOptions: {input: path.join(import.meta.dirname, `${name}.html`)},
            },
        });
        browser = await launchBrowser();
    });
    afterAll(async () => {
        await browser?.close();
        fs.rmSync(directory, {recursive: true, force: true});
    });
    return {
        get browser() {
            return browser;
        },
        /** Serves the page, with a service behind it where it needs one. */
        serve: (serviceURL?: string) => startPageServer({directory, file: name, serviceURL}),
    };
}

/** Like `buildPage`, for pages that need no service: they are served all the while. */
export function setUpPage(name: string) {
    const built = buildPage(name);
    let server: Awaited<ReturnType<typeof startPageServer>>;

    beforeAll(async () => {
        server = await built.serve();
    });
    afterAll(() => server?.stop());
    return {
        get browser() {
            return built.browser;
        },
        get url() {
            return server.url;
        },
    };
}

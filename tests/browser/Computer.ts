/*
 * Runs Chromium for browser tests on a profile folder that outlives the process. The first `open`
 * starts the browser and later ones add windows to the same context. `kill` forgets both and ends
 * the process, so the next `open` starts anew with whatever reached the disk. `remove` deletes the
 * profile and therefore comes last.
 */
import {spawn} from 'node:child_process';
import type {ChildProcess} from 'node:child_process';
import {once} from 'node:events';
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import {chromium} from 'playwright-core';
import type {BrowserContext, Page} from 'playwright-core';
import {holdSettlingButtons, pressEnterOnceSettled} from './pageState';

/**
 * Port 0 lets the system pick a free port, so the address is known only from the browser's output.
 */
const SWITCHES = [
    '--headless',
    '--no-sandbox',
    '--no-first-run',
    '--remote-debugging-port=0',
    '--disable-dev-shm-usage',
    '--disable-background-timer-throttling',
    '--disable-renderer-backgrounding',
    '--disable-breakpad',
    '--password-store=basic',
];

function readDebuggingAddress(browser: ChildProcess): Promise<string> {
    let output = '';
    return new Promise((resolve, reject) => {
        browser.once('exit', () => reject(new Error(`The browser did not start: ${output}`)));
        browser.stderr?.on('data', (part: Buffer) => {
            output += part.toString();
            // The output is gathered because an address can arrive in pieces; the white space
            // required after it keeps a half-received one from being taken.
            const [address] = /ws:\/\/\S+(?=\s)/.exec(output) ?? [];
            if (address) {
                resolve(address);
            }
        });
    });
}

/** A browser with a profile on disk, which can be killed as a power cut would and started again. */
export class Computer {
    readonly problems: string[] = [];
    isOffline = false;
    readonly profile = fs.mkdtempSync(path.join(os.tmpdir(), 'profile-'));
    private process: ChildProcess | undefined;
    private context: BrowserContext | undefined;

    private async start(): Promise<BrowserContext> {
        // Being detached makes the browser the leader of its own process group, which `kill`
        // relies on.
        this.process = spawn(process.env.BROWSER_PATH ?? '/usr/bin/chromium', [...SWITCHES, `--user-data-dir=${this.profile}`], {
            stdio: ['ignore', 'ignore', 'pipe'],
            detached: true,
        });
        const [context] = (await chromium.connectOverCDP(await readDebuggingAddress(this.process))).contexts();
        // The flag is read at each request, so a test can change it while windows are open.
        await context!.route('**/api/**', (route) => (this.isOffline ? route.abort() : route.continue()).catch(() => undefined));
        await holdSettlingButtons(context!);
        // Three windows share a machine that may be busy.
        context!.setDefaultTimeout(90_000);
        return context!;
    }

    async open(url: string, viewport = {width: 1000, height: 800}): Promise<Page> {
        this.context ??= await this.start();
        const page = await this.context.newPage();
        pressEnterOnceSettled(page);
        page.on('pageerror', (error) => this.problems.push(error.stack || error.message));
        await page.setViewportSize(viewport);
        await page.goto(url);
        return page;
    }

    /** Gives a function that crashes the window at once. */
    async prepareCrash(page: Page) {
        const session = await page.context().newCDPSession(page);
        return async () => {
            const crashed = page.waitForEvent('crash');
            // Not awaited, since a crashed page may never answer; the crash event, listened for
            // beforehand, tells when it is done.
            session.send('Page.crash').catch(() => undefined);
            await crashed;
            await page.close();
        };
    }

    async kill() {
        const browser = this.process;
        this.process = undefined;
        this.context = undefined;
        if (browser?.pid && browser.exitCode === null) {
            // Listening starts before the signal is sent, so that the exit cannot be missed.
            const ended = once(browser, 'exit');
            // The whole group: the windows and the database are processes of their own.
            process.kill(-browser.pid, 'SIGKILL');
            await ended;
        }
    }

    async remove() {
        // A running browser would go on writing into the folder while it is being deleted.
        await this.kill();
        fs.rmSync(this.profile, {recursive: true, force: true, maxRetries: 10});
    }
}

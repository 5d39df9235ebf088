/*
 * Fills a small disk to the last byte while a browser keeps its profile there, and checks that a
 * draft typed meanwhile, or after, is stored once there is room. `fillDisk` holds the disk full on
 * a timer until the function it gives back is called, and `findLog` tells by inode whether the
 * browser has begun a new log. The three cases share the disk, the service and the page server,
 * but each has a profile of its own. The mount is tried while the module loads, since
 * `describe.skipIf` needs the answer before any hook runs.
 */
import {spawnSync} from 'node:child_process';
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import {setTimeout as sleep} from 'node:timers/promises';
import {chromium} from 'playwright-core';
import type {Page} from 'playwright-core';
import {afterAll, beforeAll, describe, expect, onTestFinished, test} from 'vitest';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {startPageServer} from '../../../desktop/shell/pageServer';
import {startService} from '../../../service';
import {enterCode, enterLogin, PAGES} from '../harness';
import {readDisk} from '../pageState';
import {getComposer} from '../reports/chatPage';

const ILSE = 'ilse@harborandpine.studio';

const disk = fs.mkdtempSync(path.join(os.tmpdir(), 'small-disk-'));
/**
 * A `mount` that is refused, or can't be started at all, gives no status of 0, so the tests are
 * skipped instead of failing.
 */
const hasSmallDisk = process.platform === 'linux' && spawnSync('mount', ['-t', 'tmpfs', '-o', 'size=300m', 'tmpfs', disk]).status === 0;
if (!hasSmallDisk) {
    console.log('The tests of a full disk are left out: only root can mount a small one.');
}

/** Takes all room there is, and what becomes free meanwhile. Gives the function that makes room again, or only so many bytes of it. */
function fillDisk() {
    const file = fs.openSync(path.join(disk, 'filler'), 'a');
    const fill = () => {
        // The inner loop ends by the error that `writeSync` throws on a full disk. The round of 4
        // KiB then takes what a failed write of 64 KiB may have left.
        for (const size of [65_536, 4096]) {
            try {
                for (;;) {
                    fs.writeSync(file, Buffer.alloc(size));
                }
            } catch {
                // It is full
            }
        }
    };
    fill();
    // The browser may delete files of its own and so free some room; this takes it again about 20
    // ms later.
    const filling = setInterval(fill, 20);
    const makeRoom = (bytes = Infinity) => {
        // The timer has to stop first, or its next tick would take the new room at once.
        clearInterval(filling);
        // A filler of 200,000,000 bytes shrinks to 199,600,000 for `makeRoom(400_000)`. Without an
        // argument the difference is -Infinity, which `Math.max` turns into 0. A second call may
        // follow and free the rest.
        fs.ftruncateSync(file, Math.max(0, fs.fstatSync(file).size - bytes));
    };
    onTestFinished(() => {
        makeRoom();
        fs.closeSync(file);
    });
    return makeRoom;
}

describe.skipIf(!hasSmallDisk)('a disk that is full for a moment', () => {
    let service: Awaited<ReturnType<typeof startService>>;
    let server: Awaited<ReturnType<typeof startPageServer>>;
    beforeAll(async () => {
        service = await startService({quiet: true});
        server = await startPageServer({directory: PAGES, serviceURL: service.url});
    });
    afterAll(async () => {
        await server?.stop();
        await service?.stop();
        // The lazy unmount works even if a process still has files open there. `rmdirSync` needs
        // it done, as it removes nothing but an empty directory.
        spawnSync('umount', ['-l', disk]);
        fs.rmdirSync(disk);
    });

    async function openClient(profile: string): Promise<Page> {
        const context = await chromium.launchPersistentContext(profile, {
            executablePath: process.env.BROWSER_PATH ?? '/usr/bin/chromium',
            // Without this, newer browsers begin a new log with each start.
            args: ['--no-sandbox', '--disable-features=LevelDbDisableReuseLogs'],
        });
        onTestFinished(() => context.close());
        const [page = await context.newPage()] = context.pages();
        await page.goto(server.url);
        return page;
    }

    /** The file to which the browser adds what its pages store. One that begins all anew may take the same name again. */
    function findLog(profile: string) {
        const databases = path.join(profile, 'Default/IndexedDB');
        const [folder = ''] = fs.readdirSync(databases).filter((name) => name.endsWith('.leveldb'));
        const [log = ''] = fs.readdirSync(path.join(databases, folder)).filter((name) => name.endsWith('.log'));
        return fs.statSync(path.join(databases, folder, log)).ino;
    }

    async function closeClient(page: Page) {
        const context = page.context();
        // As at the end of the window, in which pages store what is left.
        await page.close();
        await context.close();
    }

    test.each(['before', 'after', 'long after'])('costs nothing where there is room again %s the client closes', async (when) => {
        const profile = fs.mkdtempSync(path.join(disk, 'profile-'));
        let page = await openClient(profile);
        await enterLogin(page, ILSE);
        await enterCode(page, service, ILSE);
        // Both helpers read `page` when they are called, so they go on working after `page` is
        // replaced by a new window.
        const write = (text: string) => getComposer(page).fill(text);
        const readStored = () => readDisk<string>(page, LODEXKEYS.DARUZUZION.REPORT_DRAFT_COMMENT);
        await write('Half a thought');
        await expect.poll(readStored).toContain('Half a thought');

        const log = findLog(profile);
        // A second connection to the client's database serves as a witness: `onclose` fires when
        // the browser itself ends the connection, not when a page calls `close()`. The handle
        // keeps the object in the page, where later calls can see the flag change; a plain
        // `evaluate` would bring back a copy.
        const connection = await page.evaluateHandle(
            () =>
                new Promise<{isBroken: boolean}>((resolve) => {
                    indexedDB.open('LodexDB').onsuccess = ({target}) => {
                        const state = {isBroken: false};
                        (target as IDBOpenDBRequest).result.onclose = () => {
                            state.isBroken = true;
                        };
                        resolve(state);
                    };
                }),
        );
        const makeRoom = fillDisk();
        await write('A whole thought. '.repeat(500));
        await expect.poll(() => connection.evaluate(({isBroken}) => isBroken)).toBe(true);
        if (when === 'before') {
            makeRoom();
        } else {
            if (when === 'long after') {
                // Too little, but enough for some writes. The client looks every two seconds.
                makeRoom(400_000);
                // Six seconds leave time for about three of these looks.
                await sleep(6000);
            }
            await closeClient(page);
            if (when === 'long after') {
                makeRoom();
                page = await openClient(profile);
            } else {
                page = await openClient(profile);
                // The notice proves that the client started on the full disk. The composer must
                // then appear without another start.
                await page.getByText('There is no disk space left on this device.').waitFor();
                makeRoom();
            }
            await getComposer(page).waitFor();
        }
        await write('Another thought');
        // Another inode means that the browser has put a new log in place of the one that broke.
        await expect.poll(() => findLog(profile)).not.toBe(log);
        await expect.poll(readStored).toContain('Another thought');

        await closeClient(page);
        // A new browser on the same profile has nothing in memory, so the text can come only from
        // what was stored.
        page = await openClient(profile);
        await expect.poll(() => getComposer(page).inputValue()).toBe('Another thought');
        await closeClient(page);
    });
});

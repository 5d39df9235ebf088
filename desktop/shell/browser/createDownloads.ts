import {mkdirSync} from 'node:fs';
import {link, rename, unlink} from 'node:fs/promises';
import path from 'node:path';
import type {CDPSession} from 'puppeteer-core';
import {cleanFileNameCharacters} from '@commonkit/fileNames';
import {PAGE_ORIGIN} from '../addresses';
import type {PageServer} from '../pageServer';
import type {DownloadState, ShellDownload, ShellDownloads} from '../types';
import {clickDownloadLink} from './pageCode';
import type {PageLink} from './PageLink';

interface DownloadsOptions {
    /** A session with the browser itself: downloads belong to its profile, not to a page. */
    session: CDPSession;
    page: PageLink;
    pages: PageServer;
    /** Where files go without a question; without it, the browser asks for each. */
    folder?: string;
}

const isNameTaken = (error: unknown) => error instanceof Error && 'code' in error && error.code === 'EEXIST';

/** Gives a file its name, or "name (1).pdf" when another file has it. */
async function moveToFreeName(file: string, folder: string, name: string, count = 0): Promise<void> {
    const {name: base, ext} = path.parse(cleanFileNameCharacters(name) || 'download');
    const target = path.join(folder, count ? `${base} (${count})${ext}` : `${base}${ext}`);
    try {
        // A link, unlike a rename, never takes the place of another file.
        await link(file, target);
        await unlink(file);
    } catch (error) {
        if (isNameTaken(error)) {
            await moveToFreeName(file, folder, name, count + 1);
            return;
        }
        await rename(file, target);
    }
}

/** Downloads of the window, saved by the browser. */
export async function createDownloads({session, page, pages, folder}: DownloadsOptions): Promise<ShellDownloads> {
    const listeners = new Set<(download: ShellDownload) => void>();
    const running = new Map<string, {name: string; finish: (state: DownloadState) => void}>();
    /** Files from elsewhere pass through the page server; whoever waits for them knows their own address. */
    const origins = new Map<string, string>();

    session.on('Browser.downloadWillBegin', ({guid, url, suggestedFilename}) => {
        const finished = new Promise<DownloadState>((resolve) => {
            running.set(guid, {name: suggestedFilename, finish: resolve});
        });
        const download = {url: origins.get(url) ?? url, fileName: suggestedFilename, finished};
        origins.delete(url);
        [...listeners].forEach((listener) => listener(download));
    });
    session.on('Browser.downloadProgress', ({guid, state}) => {
        const download = running.get(guid);
        if (!download || state === 'inProgress') {
            return;
        }
        running.delete(guid);
        if (state === 'canceled') {
            download.finish('cancelled');
        } else if (folder) {
            moveToFreeName(path.join(folder, guid), folder, download.name).then(
                () => download.finish('completed'),
                () => download.finish('interrupted'),
            );
        } else {
            download.finish('completed');
        }
    });
    if (folder) {
        mkdirSync(folder, {recursive: true});
    }
    await session.send('Browser.setDownloadBehavior', {
        eventsEnabled: true,
        ...(folder ? {behavior: 'allowAndName', downloadPath: folder} : {behavior: 'default'}),
    });

    return {
        async start(url, fileName) {
            const isOutside = /^https?:/.test(url) && !url.startsWith(`${PAGE_ORIGIN}/`);
            const address = isOutside ? PAGE_ORIGIN + pages.offerFile(url) : url;
            if (isOutside) {
                origins.set(address, url);
            }
            await page.run(clickDownloadLink, address, cleanFileNameCharacters(fileName));
        },
        onStart(listener) {
            listeners.add(listener);
            return () => listeners.delete(listener);
        },
    };
}

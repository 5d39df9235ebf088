import {platformConstants} from '@src/constants/const/platform';
import {DESKTOP_EVENTS} from '@src/constants/desktopEvents';
import type {DownloadState, ShellDownload, ShellDownloads, ShellWindow} from '../shell/types';
import {SerialPromiseQueue} from './SerialPromiseQueue';

export interface DownloadItem {
    win: Pick<ShellWindow, 'send'>;
    /** As the page wrote it: its notices carry the same text. */
    url: string;
    options: {filename: string};
}

const {DOWNLOAD_CANCELED, DOWNLOAD_COMPLETED, DOWNLOAD_FAILED} = DESKTOP_EVENTS;

const NOTICES: Record<DownloadState, string> = {
    completed: DOWNLOAD_COMPLETED,
    cancelled: DOWNLOAD_CANCELED,
    interrupted: DOWNLOAD_FAILED,
};

/** What the page itself saves meanwhile, from its own memory, belongs to nobody in the queue. */
const isFor = (item: DownloadItem, {url}: ShellDownload) =>
    url === item.url || /^(blob|data):/.test(url) === /^(blob|data):/.test(item.url);

/** Runs the downloads that pages ask for, one at a time, and tells the page how each of them ended. */
export function createDownloadQueue(downloads: ShellDownloads) {
    /** A download that never starts must not hold up the queue. */
    function start(item: DownloadItem): Promise<ShellDownload | undefined> {
        return new Promise((resolve, reject) => {
            const finish = (download?: ShellDownload) => {
                clearTimeout(timer);
                stopListening();
                resolve(download);
            };
            const stopListening = downloads.onStart((download) => {
                if (isFor(item, download)) {
                    finish(download);
                }
            });
            const timer = setTimeout(finish, platformConstants.DOWNLOADS_TIMEOUT);
            downloads.start(item.url, item.options.filename).catch((error: unknown) => {
                reject(error);
                finish();
            });
        });
    }

    const queue = new SerialPromiseQueue<DownloadItem>(async (item) => {
        const download = await start(item);
        if (!download) {
            return;
        }
        const state = await download.finished;
        item.win.send(NOTICES[state], {url: item.url});
        if (state === 'interrupted') {
            throw new Error(`The download of ${download.fileName} was interrupted`);
        }
    });

    return {
        enqueueDownloadItem: (item: DownloadItem) => queue.enqueue(item),
        dequeueDownloadItem: () => queue.dequeue(),
    };
}

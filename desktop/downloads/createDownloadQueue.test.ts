// @vitest-environment node
import {afterEach, beforeEach, expect, it, vi} from 'vitest';
import type {DownloadState, ShellDownload} from '../shell/types';
import {createDownloadQueue} from './createDownloadQueue';

const started: string[] = [];
const notices: unknown[] = [];
const win = {send: (channel: string, payload: unknown) => void notices.push([channel, payload])};
let listeners: Array<(download: ShellDownload) => void>;
let queue: ReturnType<typeof createDownloadQueue>;

beforeEach(() => {
    vi.useFakeTimers();
    vi.spyOn(console, 'error').mockImplementation(() => {});
    // Emptied in place, because `start` and `win` go on writing to these same arrays.
    started.length = 0;
    notices.length = 0;
    listeners = [];
    queue = createDownloadQueue({
        // Only notes the address. The download counts as begun when a test calls `begin`, so a
        // test can also leave it out.
        start: async (url) => void started.push(url),
        onStart: (listener) => {
            listeners.push(listener);
            return () => {
                // Builds a new array, so a listener may leave while `begin` is still going through
                // the old one.
                listeners = listeners.filter((other) => other !== listener);
            };
        },
    });
    ['a', 'b', 'c'].forEach((name) =>
        queue.enqueueDownloadItem({win, url: `https://files.example/${name}`, options: {filename: `${name}.pdf`}}),
    );
});
afterEach(() => {
    vi.useRealTimers();
    vi.restoreAllMocks();
});

/** Lets a download begin, and gives the way to end it. */
function begin(url: string) {
    let finish: (state: DownloadState) => void = () => {};
    const finished = new Promise<DownloadState>((resolve) => {
        finish = resolve;
    });
    listeners.forEach((listener) => listener({url, fileName: 'a.pdf', finished}));
    return async (state: DownloadState) => {
        finish(state);
        // Advancing by nothing still runs waiting promise callbacks, so the queue has reacted
        // before the test goes on.
        await vi.advanceTimersByTimeAsync(0);
    };
}

it('runs one download after another, however each of them ends', async () => {
    const end = begin('https://files.example/a');
    // A minute is far more than the five seconds allowed for starting, so a download that has
    // begun is not given up.
    await vi.advanceTimersByTimeAsync(60_000);
    expect(started).toEqual(['https://files.example/a']);
    await end('interrupted');
    expect(started).toHaveLength(2);
    await begin('https://files.example/b')('cancelled');
    await begin('https://files.example/c')('completed');
    // Only "a" ran for a while and was announced as started; "b" and "c" end at once and give just
    // their endings. The interruption of "a" goes to the console instead.
    expect(notices).toEqual([
        ['download-started', {url: 'https://files.example/a'}],
        ['download-canceled', {url: 'https://files.example/b'}],
        ['download-completed', {url: 'https://files.example/c'}],
    ]);
    expect(console.error).toHaveBeenCalledWith(expect.stringContaining('The download of a.pdf was interrupted'));
});

it('goes on after five seconds when a download does not start, and leaves what the page saves itself alone', async () => {
    // The address is not the one that the queue waits for, so the five seconds for "a" run on.
    await begin('blob:http://app.localhost/1')('completed');
    await vi.advanceTimersByTimeAsync(4999);
    expect(started).toHaveLength(1);
    await vi.advanceTimersByTimeAsync(1);
    expect(started).toHaveLength(2);
    expect(notices).toEqual([]);
});

/*
 * Checks that notices raised early wait for their host, and that one raised after it has left is
 * lost.
 */
import {expect, it, vi} from 'vitest';
import {Growl, hostNotices} from './Growl';

it('keeps notices until their host is there, in order, and drops them when it has gone', async () => {
    const show = vi.fn<(text: string, type: string, duration: number) => void>();
    Growl.error('first');
    Growl.success('second', 3500);
    const leave = hostNotices(show);
    // Notices are shown from a promise callback, which runs only once the test yields.
    await Promise.resolve();
    expect(show.mock.calls).toEqual([
        ['first', 'error', 2000],
        ['second', 'success', 3500],
    ]);

    leave();
    Growl.error('nobody there');
    await Promise.resolve();
    expect(show).toHaveBeenCalledTimes(2);
});

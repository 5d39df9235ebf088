/*
 * Checks that a failed import reloads the page once, and that a success allows another reload
 * later.
 */
import {beforeEach, expect, it, vi} from 'vitest';
import {lazyRetry} from './lazyRetry';

const reload = vi.fn<() => void>();
const fail = () => Promise.reject(new Error('Gone'));

beforeEach(() => {
    sessionStorage.clear();
    reload.mockClear();
    vi.spyOn(window.location, 'reload').mockImplementation(reload);
    vi.spyOn(console, 'error').mockImplementation(() => {});
});

it('loads the page again once for each row of failures', async () => {
    const settled = vi.fn<() => void>();
    // Not awaited: after asking for the reload, this promise stays pending for good.
    void lazyRetry(fail).finally(settled);
    await vi.waitFor(() => expect(reload).toHaveBeenCalledOnce());
    expect(settled).not.toHaveBeenCalled();

    // The first failure left its mark in the session storage, so this one is thrown.
    await expect(lazyRetry(fail)).rejects.toThrow('Gone');
    expect(reload).toHaveBeenCalledOnce();

    // Success resets the mark, so the next failure reloads again.
    await expect(lazyRetry(() => Promise.resolve('module'))).resolves.toBe('module');
    void lazyRetry(fail);
    await vi.waitFor(() => expect(reload).toHaveBeenCalledTimes(2));
});

/*
 * Checks how a lazy set shares, forgets and keeps its fetches, using a loader that fails once and
 * then succeeds.
 */
import {expect, test, vi} from 'vitest';
import {createLazySet} from './createLazySet';

test('a set is fetched once, and once more after a failure', async () => {
    const load = vi.fn<() => Promise<string>>().mockRejectedValueOnce(new Error('offline')).mockResolvedValue('pictures');
    const set = createLazySet('Illustrations', load);
    await expect(Promise.all([set.load(), set.load()])).rejects.toThrow('Failed to load Illustrations chunk: offline');
    // Both simultaneous calls shared the one failed fetch.
    expect(load).toHaveBeenCalledTimes(1);
    expect(await set.load()).toBe('pictures');
    expect(await set.load()).toBe('pictures');
    expect(set.getLoaded()).toBe('pictures');
    // One failure and one success; the later calls reused the result.
    expect(load).toHaveBeenCalledTimes(2);
});

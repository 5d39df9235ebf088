/*
 * Checks which results stay in the cache and which calls count as equal, by how often the wrapped
 * function really runs.
 */
import {expect, it, vi} from 'vitest';
import {memoize} from './index';

it('drops the result that was not used for longest', () => {
    const double = vi.fn<(text: string) => string>((text) => text + text);
    const memoized = memoize(double, {maxSize: 2});
    // There is room for two. The second 'a' makes 'b' the oldest, so 'c' drives out 'b' and the
    // last 'a' is still a hit.
    expect(['a', 'b', 'a', 'c', 'a'].map((text) => memoized(text))).toEqual(['aa', 'bb', 'aa', 'cc', 'aa']);
    expect(double).toHaveBeenCalledTimes(3);
    expect(memoized.cache.snapshot.keys()).toEqual([['c'], ['a']]);
});

it('tells calls apart by the arguments that count, compared by their contents', () => {
    const compute = vi.fn<(options: {size: number}, ignored: number) => undefined>();
    const memoized = memoize(compute, {maxArgs: 1, skipCache: ([, ignored]) => ignored === 0});
    memoized.startMonitoring();
    memoized({size: 1}, 1);
    memoized({size: 1}, 2);
    memoized({size: 1}, 0);
    // The second call differs only in the argument that doesn't count, so it hits although the
    // kept result is `undefined`. The third skips the cache, and is computed but not counted.
    expect(compute).toHaveBeenCalledTimes(2);
    expect(memoized.stopMonitoring()).toMatchObject({calls: 2, hits: 1, cacheSize: 1});
});

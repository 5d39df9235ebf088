/*
 * Checks how the throttle's waits grow, run out and end early, with fake timers standing in for
 * the long series.
 */
import {expect, test, vi} from 'vitest';
import {RequestThrottle} from './RequestThrottle';

test('waits double up to ten seconds, and the eleventh is refused', async () => {
    vi.useFakeTimers();
    const throttle = new RequestThrottle('test');
    const waits: number[] = [];
    for (let count = 0; count < 10; count += 1) {
        const sleep = throttle.sleep({}, 'AddComment');
        waits.push(throttle.getLastRequestWaitTime());
        // The wait is already set when `sleep` returns, but its promise settles only once this
        // fires the timer.
        await vi.runAllTimersAsync();
        await sleep;
    }
    const [first = 0] = waits;
    expect(first).toBeGreaterThanOrEqual(10);
    expect(first).toBeLessThanOrEqual(100);
    // A first wait of 19 ends at 9728, below the cap; 20 would reach 10240 and is cut to 10000.
    expect(waits).toEqual(waits.map((_, index) => Math.min(first * 2 ** index, 10_000)));
    await expect(throttle.sleep({}, 'AddComment')).rejects.toThrow('No more retries');
    vi.useRealTimers();
});

test('clearing ends a pending wait', async () => {
    const throttle = new RequestThrottle('test');
    const sleep = throttle.sleep({}, 'AddComment');
    // Cancelling the timer alone would leave `sleep` pending for ever, so `clear` also resolves
    // it.
    throttle.clear();
    await expect(sleep).resolves.toBeUndefined();
    expect(throttle.getLastRequestWaitTime()).toBe(0);
});

/*
 * Checks useCustomStatus on a faked clock: first which statuses hold at a fixed noon UTC, then
 * that a status disappears from a hook that stays mounted.
 */
import {act, renderHook} from '@testing-library/react';
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import {useCustomStatus} from './useCustomStatus';

beforeEach(() => {
    vi.useFakeTimers({now: new Date('2026-03-02T12:00:00Z')});
});
afterEach(() => {
    vi.useRealTimers();
});

// Oslo is one hour ahead of UTC on this date, so noon UTC is 13:00 there: an end at 14:00 is still
// to come, one at 12:30 has passed.
test.each([
    ['never ends', '', undefined, true],
    ['ends in an hour', '2026-03-02 14:00:00', 'Europe/Oslo', true],
    ['has ended where its owner lives', '2026-03-02 12:30:00', 'Europe/Oslo', false],
    ['ended yesterday', '2026-03-01 23:59:59', undefined, false],
])('a status that %s', (_, clearAfter, timezone, isShown) => {
    const status = {emojiCode: '🌴', clearAfter};
    expect(renderHook(() => useCustomStatus(status, timezone)).result.current).toBe(isShown ? status : undefined);
});

test('a status goes away while it is looked at, also when the device sleeps until then', () => {
    const status = {emojiCode: '🌴', clearAfter: '2026-04-11 12:00:00'};
    const {result} = renderHook(() => useCustomStatus(status, 'UTC'));
    // Setting the time fires no timers, which is how a sleep looks; the minute after it lets the
    // pending timer run.
    const waitAfterSleep = (wakingTime: string) => {
        vi.setSystemTime(wakingTime);
        act(() => void vi.advanceTimersByTime(60_000));
    };
    waitAfterSleep('2026-04-11T11:50:00Z');
    expect(result.current).toBe(status);
    waitAfterSleep('2026-04-11T12:00:00Z');
    expect(result.current).toBeUndefined();
});

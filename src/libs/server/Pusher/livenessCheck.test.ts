// @vitest-environment node
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import {reconnect} from '.';
import {handlePong, startLivenessCheck, stopLivenessCheck} from './livenessCheck';

vi.mock('.', () => ({reconnect: vi.fn<typeof reconnect>()}));
vi.mock('@src/libs/server/API', () => ({writeReplacingMatch: vi.fn<() => Promise<void>>(() => Promise.resolve())}));
vi.mock('@src/libs/diagnostics/Telemetry/Timing', () => ({Timing: {start: () => {}, end: () => {}}}));

const HOUR = 3_600_000;

beforeEach(() => void vi.useFakeTimers());
// The timers are stopped while the fake clock that made them is still in place.
afterEach(() => {
    stopLivenessCheck();
    vi.useRealTimers();
    vi.mocked(reconnect).mockClear();
});

test('a window that wakes after hours connects again at its first ping, and then only when the server stays silent', () => {
    startLivenessCheck();
    // Moves the clock without running timers, as sleep does; the first ping then sees eight hours
    // of silence.
    vi.setSystemTime(Date.now() + 8 * HOUR);
    vi.advanceTimersByTime(30_000);
    expect(reconnect).toHaveBeenCalledOnce();
    for (let ping = 0; ping < 20; ping++) {
        vi.advanceTimersByTime(30_000);
        handlePong({pingTimestamp: Date.now()});
    }
    expect(reconnect).toHaveBeenCalledOnce();
    // The last pong set the patience back to 180 seconds, so the ping after 210 seconds connects
    // again. The doubled patience rules out another within this time.
    vi.advanceTimersByTime(240_000);
    expect(reconnect).toHaveBeenCalledTimes(2);
});

test('a server that never answers a ping is connected to ever more seldom', () => {
    startLivenessCheck();
    // The module's state outlives a test: this resets the patience and the missed pong.
    handlePong({pingTimestamp: Date.now()});
    // Waits of 180, 360, 720 seconds and so on leave room for eight connections in a day.
    vi.advanceTimersByTime(24 * HOUR);
    expect(vi.mocked(reconnect).mock.calls.length).toBeLessThan(10);
});

/*
 * Drives `MapboxToken` through fake time and counts the calls of a mocked `read`. `start` stores a
 * token, or none, before `init`, and `pass` moves the clock. The mock answers nothing by itself,
 * so a fetch stays open unless a test writes a token to the key.
 */
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {read} from '@src/libs/server/API';
import {MapboxToken} from './MapboxToken';

vi.mock('@src/libs/server/API', () => ({read: vi.fn<typeof read>()}));

const MINUTE = 60_000;
/**
 * The extra millisecond carries 24 + 1 minutes past the 25-minute timer, and lets short timers run
 * when no minutes are given.
 */
const pass = (minutes = 0) => vi.advanceTimersByTimeAsync(minutes * MINUTE + 1);

async function start(minutesValid?: number) {
    // A negative number makes a token that has already expired, and no number stores null.
    const expiration = minutesValid && new Date(Date.now() + minutesValid * MINUTE).toISOString();
    void Lodex.set(LODEXKEYS.MAPBOX_ACCESS_TOKEN, expiration ? {token: 'a', expiration} : null);
    await pass();
    MapboxToken.init();
    await pass();
}

beforeEach(async () => {
    Lodex.init({keys: LODEXKEYS});
    await Lodex.set(LODEXKEYS.SESSION, {authToken: 'secret'});
    vi.useFakeTimers({toFake: ['setTimeout', 'clearTimeout', 'Date']});
    vi.spyOn(console, 'debug').mockReturnValue();
    vi.mocked(read).mockClear();
});

afterEach(() => {
    MapboxToken.stop();
    vi.useRealTimers();
});

test('a missing token is fetched at once, also in a window that does not lead', async () => {
    await start();
    expect(read).toHaveBeenCalledTimes(1);
});

test('a valid token is refreshed after 25 minutes', async () => {
    await start(30);
    await pass(24);
    expect(read).not.toHaveBeenCalled();
    await pass(1);
    expect(read).toHaveBeenCalledTimes(1);
});

test('a token that has just come is taken, however far the clock is ahead', async () => {
    const answer = () => Lodex.set(LODEXKEYS.MAPBOX_ACCESS_TOKEN, {token: 'b', expiration: '2001-01-01'});
    // The answer must come after `read` has returned, because `fetchToken` sets `isFetching` only
    // then.
    vi.mocked(read).mockImplementation(() => void setTimeout(answer, MINUTE));
    await start(-10);
    await pass(10);
    // Another window with a map has asked for one as well
    await answer();
    await pass(10);
    expect(read).toHaveBeenCalledTimes(1);
    // `mockClear` in `beforeEach` forgets calls but keeps this implementation, which would answer
    // in later tests.
    vi.mocked(read).mockReset();
});

test('a token that expired out of sight is fetched once, however often the window comes back', async () => {
    await start(5);
    await pass(6);
    for (let times = 0; times < 2; times++) {
        document.dispatchEvent(new Event('visibilitychange'));
        await pass();
    }
    expect(read).toHaveBeenCalledTimes(1);
});

test('a token that came after its map had gone is kept no longer than others', async () => {
    await start();
    MapboxToken.stop();
    // Had `stop` left `isFetching` set, this expired token would pass for a fresh answer.
    await start(-10);
    expect(read).toHaveBeenCalledTimes(2);
});

/*
 * Checks with which arguments, if any, the desktop app is opened for a given address. The service
 * and the opener are mocks, so a case sets the address of the window, calls the prompt and looks
 * at the recorded calls.
 */
import {beforeEach, expect, it, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {makeRequestWithSideEffects} from '@src/libs/server/API';
import {openRouteInDesktopApp} from '@src/libs/platform/desktop/openRouteInDesktopApp';
import {promptToOpenInDesktopApp} from './DeepLink';

vi.mock('@src/libs/server/API', () => ({makeRequestWithSideEffects: vi.fn<typeof makeRequestWithSideEffects>()}));
vi.mock('@src/libs/platform/desktop/openRouteInDesktopApp', () => ({openRouteInDesktopApp: vi.fn<typeof openRouteInDesktopApp>()}));

Lodex.init({keys: LODEXKEYS});

beforeEach(async () => {
    vi.clearAllMocks();
    vi.mocked(makeRequestWithSideEffects).mockResolvedValue({shortLivedAuthToken: 'token'});
    await Lodex.set(LODEXKEYS.SESSION, {accountID: 7, email: 'a@b.c', authToken: 'x'});
});

// What follows the address in a row is the list of expected calls: `[]` stands for one call
// without arguments, while a row that ends after the address expects no call.
it.each([
    ['a chat opens signed in', '/r/12', ['token', 'a@b.c', '/r/12']],
    ['so does a magic link of this account', '/v/7/123456', ['token', 'a@b.c', '/r']],
    ['one of another account goes without this session', '/v/8/123456', []],
    ['a hand-over goes as it is', '/transition?exitTo=r', []],
    ['a hand-over that came from the desktop app stays here', '/transition?referrer=desktop'],
])('opens the desktop app: %s', async (_name, address, ...calls) => {
    window.history.replaceState(null, '', address);
    promptToOpenInDesktopApp(7, window.location.href);
    // The prompt does not return its promise, so a timer lets the mocked reply be worked off
    // first.
    await new Promise((resolve) => setTimeout(resolve));
    expect(vi.mocked(openRouteInDesktopApp).mock.calls).toEqual(calls);
});

it('stays where it is when the service gives no token', async () => {
    window.history.replaceState(null, '', '/r/12');
    vi.mocked(makeRequestWithSideEffects).mockResolvedValue({});
    promptToOpenInDesktopApp(7);
    await vi.waitFor(() => expect(makeRequestWithSideEffects).toHaveBeenCalled());
    expect(openRouteInDesktopApp).not.toHaveBeenCalled();
});

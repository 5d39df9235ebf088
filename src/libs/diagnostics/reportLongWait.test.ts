/*
 * Checks that the warning names the open page by its path, while the token or code in the page's
 * parameters stays out of the logged text.
 */
import {expect, it, vi} from 'vitest';
import Log from './Log';
import {navigationRef} from '@src/libs/Navigation/navigationRef';
import {reportLongWait} from './reportLongWait';

it.each([
    [{name: 'TransitionBetweenApps', params: {shortLivedAuthToken: 'secret-token', email: 'ilse@harbor.example'}}],
    [{name: 'ValidateLogin', params: {accountID: '7', validateCode: 'secret-token'}}],
])('writes down the open page without what its address carries: %#', (route) => {
    const warn = vi.spyOn(Log, 'warn').mockImplementation(() => {});
    const state = {key: 'root', index: 0, routeNames: [route.name], routes: [{key: 'a', ...route}], type: 'stack', stale: false} as const;
    vi.spyOn(navigationRef, 'isReady').mockReturnValue(true);
    vi.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({key: 'a', ...route});
    vi.spyOn(navigationRef, 'getRootState').mockReturnValue({...state, routeNames: [route.name], routes: [...state.routes]});
    reportLongWait(10_000, {context: 'test'});

    expect(warn).toHaveBeenCalledOnce();
    const line = JSON.stringify(warn.mock.calls);
    // This must hold as well, since a missing path would also pass the check for the token.
    expect(line).toMatch(/"currentPath":"\/\w+/);
    expect(line).not.toContain('secret-token');
    vi.restoreAllMocks();
});

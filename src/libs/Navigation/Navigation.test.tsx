/*
 * Mounts the real navigators in a test window, changes what is shown through `Navigation`, and
 * compares the resulting state and address with what is expected. Apart from the first table,
 * which tries `BrowserHistory` alone, the cases mount with `start`, make their changes inside `go`
 * and read the state as one string through `shown`. The window, the store and `navigationRef` are
 * shared between cases, so width and two-factor flag are set again before each one. A case that
 * needs other values has to set them before it mounts.
 */
import {CommonActions} from '@react-navigation/core';
import type {NavigationState} from '@react-navigation/core';
import {act, render} from '@testing-library/react';
import type {ContextType} from 'react';
import {beforeEach, describe, expect, it, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import NAVIGATORS from '@src/constants/NAVIGATORS';
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';
import {ThemeProvider} from '@src/components/providers/ThemeProvider';
import {ThemeStylesProvider} from '@src/components/providers/ThemeStylesProvider';
import {LocaleContext} from '@src/hooks/formats/LocaleContext';
import Log from '@src/libs/diagnostics/Log';
import {BrowserHistory} from './BrowserHistory';
import {getStateFromPath} from './linkingConfig/getStateFromPath';
import Navigation from './Navigation';
import {navigationRef} from './navigationRef';
import {NavigationRoot} from './NavigationRoot';
import {RootStackNavigator} from './navigators/RootStackNavigator';
import type {AnyState} from './types';

/**
 * Nested navigators become brackets: a route A whose state holds B and C gives `A(B C)`, and a
 * missing state gives an empty string. Parameters, keys and the index are left out, so two
 * different reports look alike here and cases that care ask for the ID as well.
 */
const outline = (state: AnyState | undefined): string =>
    (state?.routes ?? []).map((route) => (route.state ? `${route.name}(${outline(route.state)})` : route.name)).join(' ');

const locale = {translate: (key: string) => key} as unknown as ContextType<typeof LocaleContext>;

/**
 * The async form of `act` waits until React has worked off the updates and effects of the change,
 * so the state can be read right after the await.
 */
const go = (change: () => void) => act(async () => change());

/** Mounts the client's navigation with plain pages. */
async function start(path: string) {
    // Has to come before the render, because the first state is expected to follow from the
    // address: `/r/1` begins with that report open.
    window.history.replaceState({}, '', path);
    await go(() =>
        render(
            <ThemeProvider theme="light">
                <ThemeStylesProvider>
                    <LocaleContext value={locale}>
                        <NavigationRoot authenticated>
                            <RootStackNavigator />
                        </NavigationRoot>
                    </LocaleContext>
                </ThemeStylesProvider>
            </ThemeProvider>,
        ),
    );
}

const shown = () => outline(navigationRef.getRootState());

const {REPORTS_SPLIT_NAVIGATOR: REPORTS, SETTINGS_SPLIT_NAVIGATOR: SETTINGS, RIGHT_MODAL_NAVIGATOR: PANE} = NAVIGATORS;
const {HOME, REPORT} = SCREENS;

// Imports run first, so `Navigation` has already registered its account listener by the time the
// store starts.
Lodex.init({keys: LODEXKEYS});

describe('the navigation facade', () => {
    beforeEach(async () => {
        // Assigning the width fires no resize event; it counts for what reads it afterwards, such
        // as the next mount.
        Object.assign(window, {innerWidth: 420});
        // A later case turns this on and the store outlives it. Left on, `canNavigate` would
        // refuse routes outside the two-factor setup.
        await Lodex.merge(LODEXKEYS.ACCOUNT, {needsTwoFactorAuthSetup: false});
    });

    // The columns are the address the window begins with, the path from which the shown state is
    // made, and the address that must result.
    it.each([
        ['a bare address the chat that has been found by the time it is ready', '/', '/r/1', '/r/1'],
        ['an old address the one that has taken its place, also for a visitor', '/settings/workspaces', '/', '/workspaces'],
    ])('puts into %s', (_what, address, shownPath, path) => {
        window.history.replaceState({}, '', address);
        const state = getStateFromPath(shownPath) as unknown as NavigationState;
        // Nothing is mounted here: the history gets a fixed state and a reset without effect.
        // `start` returns a function that is called at once, so the address is checked after both
        // have run.
        new BrowserHistory({getState: () => state, reset: () => {}}).start()();
        expect(window.location.pathname).toBe(path);
    });

    it('stacks reports, and updates the one that is shown', async () => {
        await start('/r/1');
        await go(() => Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute('1')));
        expect(shown()).toBe(`${REPORTS}(${HOME} ${REPORT})`);
        // Same report with an action: the open screen takes the new parameter instead of a second
        // one being stacked. The outline cannot show that, hence the question for the action ID.
        await go(() => Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute('1', '7')));
        expect([shown(), Navigation.getTopmostReportActionId()]).toEqual([`${REPORTS}(${HOME} ${REPORT})`, '7']);
        await go(() => Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute('2')));
        expect([shown(), Navigation.getActiveRoute()]).toEqual([`${REPORTS}(${HOME} ${REPORT} ${REPORT})`, '/r/2']);
    });

    it('goes back to a route where it lies, and takes its place where it does not', async () => {
        await start('/r/1');
        for (const id of ['2', '3']) {
            await go(() => Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(id)));
        }
        await go(() => Navigation.navigate(ROUTES.REPORT_WITH_ID_DETAILS.getRoute('3')));
        // Report 1 lies below 2, 3 and the details page, so one call has to take away everything
        // above it.
        await go(() => Navigation.goBack(ROUTES.REPORT_WITH_ID.getRoute('1')));
        expect([shown(), Navigation.getTopmostReportId()]).toEqual([`${REPORTS}(${HOME} ${REPORT})`, '1']);
        // Report 9 is nowhere in the stack. It replaces report 1 rather than being pushed over it,
        // so the outline stays the same and the ID changes.
        await go(() => Navigation.goBack(ROUTES.REPORT_WITH_ID.getRoute('9')));
        expect([shown(), Navigation.getTopmostReportId()]).toEqual([`${REPORTS}(${HOME} ${REPORT})`, '9']);
        // Even when parameters are not compared, the report that was asked for must be shown, not
        // the 9 that was there.
        await go(() => Navigation.goBack(ROUTES.REPORT_WITH_ID.getRoute('5'), {compareParams: false}));
        expect([shown(), Navigation.getTopmostReportId()]).toEqual([`${REPORTS}(${HOME} ${REPORT})`, '5']);
    });

    it('leaves a screen in place that refuses to go', async () => {
        await start('/home');
        await go(() => Navigation.navigate(ROUTES.SETTINGS_TIMEZONE));
        const before = shown();
        // `goBack` hands `navigationRef.current` to `goUp`, so the spy has to sit on that object.
        // A dispatch that does nothing stands for a screen that stays.
        const dispatch = vi.spyOn(navigationRef.current ?? navigationRef, 'dispatch').mockImplementation(() => {});
        await go(() => Navigation.goBack(ROUTES.SETTINGS_PROFILE));
        // The count of 1 shows that going back was tried, and that no second action followed when
        // the state did not change.
        expect([shown(), dispatch.mock.calls.length]).toEqual([before, 1]);
        dispatch.mockRestore();
    });

    it('opens a pane over the view it belongs to, and closes it with all its steps', async () => {
        await start('/home');
        await go(() => Navigation.navigate(ROUTES.SETTINGS_TIMEZONE));
        await go(() => Navigation.navigate(ROUTES.SETTINGS_TIMEZONE_SELECT));
        const view = `${REPORTS}(${HOME}) ${SETTINGS}(${SCREENS.SETTINGS.ROOT} ${SCREENS.SETTINGS.PROFILE.ROOT})`;
        const steps = `${SCREENS.SETTINGS.PROFILE.TIMEZONE} ${SCREENS.SETTINGS.PROFILE.TIMEZONE_SELECT}`;
        expect(shown()).toBe(`${view} ${PANE}(${SCREENS.RIGHT_MODAL.SETTINGS}(${steps}))`);
        // The pop is aimed at the root navigator, where the pane is a single route, so both steps
        // go together and the settings below remain.
        await go(() => Navigation.closeRHPFlow());
        expect(shown()).toBe(view);
    });

    it('opens a pane over its page also where that view was made ahead of use', async () => {
        await start('/home');
        // The preloaded settings hold their root screen, not the preferences page that belongs
        // under the priority mode. One step back must still arrive at preferences.
        await go(() => navigationRef.dispatch(CommonActions.preload(SETTINGS, {screen: SCREENS.SETTINGS.ROOT})));
        await go(() => Navigation.navigate(ROUTES.SETTINGS_PRIORITY_MODE));
        await go(() => Navigation.goBack());
        expect(Navigation.getActiveRoute()).toBe('/settings/preferences');
    });

    it('opens a page that commits something for the button of the page before, and for no other route', async () => {
        const before = ROUTES.SETTINGS_DELEGATE_CONFIRM.getRoute('ann', 'all');
        const committing = ROUTES.SETTINGS_DELEGATE_CONFIRM_MAGIC_CODE.getRoute('ann', 'all');
        // The pages load on demand
        const untilLedBack = () => vi.waitFor(() => expect(Navigation.isActiveRoute(before)).toBe(true), 30_000);
        await start('/home');
        await go(() => Navigation.navigate(committing));
        await untilLedBack();
        // `goOn` announces the page through `expectScreenOf` before it navigates, which is why
        // this time it stays open.
        await go(() => Navigation.goOn(committing));
        expect(Navigation.isActiveRoute(committing)).toBe(true);
        await go(() => Navigation.goBack(before));
        // The earlier `goOn` counted for one opening; a plain `navigate` to the same route is led
        // back again.
        await go(() => Navigation.navigate(committing));
        await untilLedBack();
    });

    it('keeps what was opened while the browser was still on its way back', async () => {
        await start('/r/1');
        await go(() => Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute('2')));
        // The real method is kept before the spy replaces it, so that the delayed step can still
        // be carried out.
        const step = window.history.go.bind(window.history);
        let arrive = () => {};
        // Holds the browser's step back until `arrive` is called, as if the browser were slow.
        vi.spyOn(window.history, 'go').mockImplementation((distance) => {
            arrive = () => step(distance);
        });
        vi.useFakeTimers();
        await go(() => Navigation.goBack());
        // Lets two seconds of timers run out with the step still pending, without really waiting.
        await act(() => vi.advanceTimersByTimeAsync(2000));
        await go(() => Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute('3')));
        vi.useRealTimers();
        // The late step back arrives after report 3 was opened. History moves finish
        // asynchronously, so the address is awaited, and it must end at 3, not at 1.
        await go(arrive);
        await vi.waitFor(() => expect(window.location.pathname).toBe('/r/3'));
        expect(Navigation.getTopmostReportId()).toBe('3');
    });

    it.each([
        ['narrow', 420, `${REPORTS}(${HOME})`],
        ['wide', 1280, `${REPORTS}(${HOME} ${REPORT})`],
    ])('leaves the open chat with its account in a %s window', async (_width, innerWidth, left) => {
        // Replaces the 420 from `beforeEach` before mounting. The wide layout keeps a report
        // screen beside the list, but without an ID, so no chat of the former account is named.
        Object.assign(window, {innerWidth});
        await start('/r/1');
        await go(() => Navigation.leaveForAccount());
        expect([shown(), Navigation.getTopmostReportId()]).toEqual([left, undefined]);
    });

    it('removes a screen wherever it lies', async () => {
        await start('/r/1');
        await go(() => Navigation.navigate(ROUTES.PROFILE.getRoute('7')));
        // Matches by screen name from the root state down, so the case need not know which
        // navigator holds the profile.
        await go(() => Navigation.removeScreenFromNavigationState(SCREENS.PROFILE_ROOT));
        expect(shown()).toBe(`${REPORTS}(${HOME} ${REPORT})`);
    });

    it('keeps the last route that came too early, and sends it through the gate like any other', async () => {
        const info = vi.spyOn(Log, 'info');
        Navigation.navigate(ROUTES.SETTINGS_WALLET);
        // There is room for one waiting route, so this one displaces the wallet. Both calls rely
        // on no container being ready.
        Navigation.navigate(`transition?shortLivedAuthToken=secret`);
        // Turned on after the two early calls, so the blocked message can only come from
        // `handleReady` sending the waiting route through `navigate`. The expected text also shows
        // that the query is kept out of the log.
        await Lodex.merge(LODEXKEYS.ACCOUNT, {needsTwoFactorAuthSetup: true});
        await start('/home');
        expect(shown()).toBe(`${REPORTS}(${HOME})`);
        expect(info).toHaveBeenCalledWith(
            '[Navigation] Blocked navigation because 2FA is required to be set up to access route: transition',
        );
    });

    it('says so when there is nowhere to go back to', async () => {
        await start('/home');
        // Spied on after mounting, so that the first recorded call is the one made by `goBack`.
        const hmmm = vi.spyOn(Log, 'hmmm');
        await go(() => Navigation.goBack());
        expect([hmmm.mock.calls[0]?.[0], shown()]).toEqual(['[Navigation] Unable to go back', `${REPORTS}(${HOME})`]);
    });
});

/*
 * Checks what a user sees and can do after a crash, by drawing a component that throws on demand
 * inside the real boundary. The tests share one failure variable and two mocks, so each sets its
 * failure before it draws. They cover redrawing against reloading, the question before signing
 * out, a missing module and a refused version.
 */
import {screen, waitFor, within} from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {afterEach, beforeEach, expect, it, vi} from 'vitest';
import Lodex from '@lodex';
import {renderWithLayers} from '@src/components/layers/Modal/renderWithLayers';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {ErrorBoundary} from './ErrorBoundary';

// Without a start page there is nothing to take away
vi.mock('@src/libs/platform/BootSplash', () => ({BootSplash: {hide: () => Promise.resolve()}}));

const reload = vi.fn<() => void>();
const logError = vi.fn<(...details: unknown[]) => void>();
/**
 * Read on each draw of Screen, so a test can end the crash by clearing it before the next refresh.
 */
let failure: Error | undefined;

function Screen() {
    if (failure) {
        throw failure;
    }
    return <p>All is well</p>;
}

const draw = () =>
    renderWithLayers(
        <ErrorBoundary errorMessage="Crash" logError={logError}>
            <Screen />
        </ErrorBoundary>,
    );
const pressRefresh = async () => userEvent.click(await screen.findByRole('button', {name: 'Refresh'}));

// The time of the last refresh lives in the session storage. Left over from another test, it would
// turn a first refresh into a reload.
beforeEach(() => {
    sessionStorage.clear();
    vi.spyOn(window.location, 'reload').mockImplementation(reload);
    // React reports errors that a boundary catches to the console, which would fill the test
    // output.
    vi.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => vi.restoreAllMocks());

it('draws the screens again after a crash, and loads the page anew when that has not helped', async () => {
    failure = new Error('No such chat');
    draw();
    await pressRefresh();
    expect(logError).toHaveBeenCalledWith('Crash', failure, expect.stringContaining('Screen'));
    expect(reload).not.toHaveBeenCalled();
    // The tree has thrown again, and this press falls within the window since the first one, so it
    // reloads.
    await pressRefresh();
    expect(reload).toHaveBeenCalledOnce();

    // The reload removed the stored time, and as it is a mock the page is still there. This third
    // press therefore counts as a first one again and draws in place.
    failure = undefined;
    await pressRefresh();
    expect(await screen.findByText('All is well')).toBeTruthy();
});

it('asks before signing out gives up what has not been sent', async () => {
    await Lodex.multiSet({
        [LODEXKEYS.SESSION]: {authToken: 'token'},
        [LODEXKEYS.PERSISTED_REQUESTS]: [{command: WRITE_COMMANDS.ADD_COMMENT}],
    });
    failure = new Error('No such chat');
    draw();
    await userEvent.click(await screen.findByRole('button', {name: 'Sign out'}));
    const question = await screen.findByRole('dialog', {name: 'Sign out'});
    await userEvent.click(within(question).getByRole('button', {name: 'Cancel'}));
    // Cancelling must leave the unsent comment in the queue.
    expect(Lodex.getCached(LODEXKEYS.PERSISTED_REQUESTS)).toHaveLength(1);
    // The store outlives the test, so the session and the queue are cleared for the tests that
    // follow.
    await Lodex.multiSet({[LODEXKEYS.SESSION]: null, [LODEXKEYS.PERSISTED_REQUESTS]: null});
});

it('loads the page anew at once when a part of the client is missing', async () => {
    failure = new TypeError('Failed to fetch dynamically imported module: /assets/Inbox.js');
    // The mock is shared, and calls from an earlier test must not count toward the single one
    // expected here.
    reload.mockClear();
    draw();
    await pressRefresh();
    expect(reload).toHaveBeenCalledOnce();
});

it('asks for an update when the service refuses this version', async () => {
    failure = new Error(CONST.ERROR.UPDATE_REQUIRED);
    draw();
    await waitFor(() => expect(screen.getByRole('heading').textContent).toBe('Update required'));
});

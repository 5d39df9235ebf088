/*
 * Renders ScreenWrapper in the theme and locale it needs and checks its offline line, its mark for
 * imported state and its signal that the entry transition is over. The stored network state and
 * the window's width steer the first two, and a faked animation steers the last. The store and the
 * English texts have to be ready before the first test.
 */
import {act, screen, waitFor} from '@testing-library/react';
import {use} from 'react';
import type {ReactNode} from 'react';
import {afterEach, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {ScreenWrapperStatusContext} from '@src/hooks/navigation/ScreenWrapperStatusContext';
import {IntlStore} from '@src/languages/IntlStore';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import {ScreenWrapper} from '.';
import type {ScreenWrapperProps} from '.';

const show = (children: ReactNode) => renderInTheme(<LocaleContextProvider>{children}</LocaleContextProvider>);

beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    // The tests look for English wording, so the texts must be loaded before anything is drawn.
    await IntlStore.load('en');
});
// Each test starts offline. The returned promise makes the runner wait until the state is stored.
beforeEach(() => Lodex.set(LODEXKEYS.NETWORK, {isOffline: true, networkStatus: 'offline'}));
afterEach(() => {
    window.innerWidth = 1024;
});

// Each row gives a name, a window width, the props and whether the line is expected. A width of
// 420 stands for a narrow layout and 1280 for a wide one, which shows the line only on request.
test.each<[string, number, Partial<ScreenWrapperProps>, boolean]>([
    ['a narrow window', 420, {}, true],
    ['a narrow window that does without', 420, {shouldShowOfflineIndicator: false}, false],
    ['a wide window', 1280, {}, false],
    ['a wide window on request', 1280, {shouldShowOfflineIndicatorInWideScreen: true}, true],
])('%s says that the network is gone', async (_name, width, props, isSaid) => {
    window.innerWidth = width;
    show(<ScreenWrapper {...props}>content</ScreenWrapper>);
    // Waiting for the content comes first: the next query doesn't wait, and a count of 0 would
    // also hold for a page not yet drawn.
    expect(await screen.findByText('content')).toBeTruthy();
    expect(screen.queryAllByText('You appear to be offline.')).toHaveLength(isSaid ? 1 : 0);
    // Going online must remove the line without a new render from the test.
    await act(() => Lodex.merge(LODEXKEYS.NETWORK, {isOffline: false}));
    expect(screen.queryByText('You appear to be offline.')).toBeNull();
});

test('records of somebody else are marked as such', async () => {
    await Lodex.set(LODEXKEYS.IS_USING_IMPORTED_STATE, true);
    window.innerWidth = 420;
    show(<ScreenWrapper>content</ScreenWrapper>);
    expect(await screen.findByRole('button', {name: /You are using imported state/})).toBeTruthy();
    // Put back by hand, since the shared clean-up resets only the width.
    await Lodex.set(LODEXKEYS.IS_USING_IMPORTED_STATE, false);
});

/**
 * Prints the context's value as text, so that the test can read what the content is told.
 */
function Status() {
    return <output>{String(use(ScreenWrapperStatusContext)?.didScreenTransitionEnd)}</output>;
}

test('the content hears when the pane that carries it in has come to rest', async () => {
    // Filled in by the promise below, which lets the test decide when the animation ends.
    let stopPane = () => {};
    const finished = new Promise<void>((resolve) => {
        stopPane = resolve;
    });
    const onEntryTransitionEnd = vi.fn<() => void>();
    // Imitates as much of a keyframe effect as the test needs: a target that contains the rendered
    // screen, and an end after 300 milliseconds.
    class Effect {
        target = document.body;
        getComputedTiming = () => ({endTime: 300});
    }
    // The stub makes the fake effect an instance of the global class, should the code ask for
    // that.
    vi.stubGlobal('KeyframeEffect', Effect);
    document.getAnimations = () => [{effect: new Effect(), finished} as unknown as Animation];
    show(
        <ScreenWrapper onEntryTransitionEnd={onEntryTransitionEnd}>
            <Status />
        </ScreenWrapper>,
    );
    // Gives effects time to run, so that a signal sent too early would show up in the next check.
    await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
    expect([screen.getByText('false').textContent, onEntryTransitionEnd.mock.calls.length]).toEqual(['false', 0]);
    stopPane();
    await waitFor(() => expect(screen.getByText('true')).toBeTruthy());
    expect(onEntryTransitionEnd).toHaveBeenCalledTimes(1);
});

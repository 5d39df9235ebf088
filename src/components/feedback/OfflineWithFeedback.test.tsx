/*
 * Renders `OfflineWithFeedback` with real translations and a real `Lodex` store, and checks what a
 * user would see or hear. The table sets the network state first, renders an item second and then
 * reads its look from the DOM. The other two tests cover the links of a failed receipt upload and
 * the announcing of errors across separate mounts.
 */
import {act, screen} from '@testing-library/react';
import {userEvent} from '@testing-library/user-event';
import {beforeAll, expect, it, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {OfflineWithFeedback} from './OfflineWithFeedback';
import type {OfflineWithFeedbackProps} from './OfflineWithFeedback';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import {Text} from '@src/components/controls/Text';

// The tests look for English texts such as "Download", so the store keys and the language must be
// ready before the first render.
beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
});

/**
 * The value is the key of a text, not the text itself; the table expects its translation on
 * screen.
 */
const FAILED = {'1': 'common.genericErrorMessage'};
const ONLINE = {isOffline: false, networkStatus: 'online'} as const;
const OFFLINE = {isOffline: true, networkStatus: 'offline'} as const;
/**
 * Says offline although the status is not known yet. The table expects a deletion to be hidden
 * here, as when online, and not struck through.
 */
const UNKNOWN = {isOffline: true, networkStatus: 'unknown'} as const;

/**
 * What `getLook` can report. A struck item is usually pale as well, but counts as struck.
 */
type Look = 'plain' | 'pale' | 'struck' | 'gone';

// The last column tells whether the error text must show. For example, a failed update while
// offline is plain: the error cancels the paleness of waiting. A failed addition is pale even
// online.
it.each<[string, typeof ONLINE | typeof OFFLINE | typeof UNKNOWN, OfflineWithFeedbackProps, Look, boolean]>([
    ['deletion, online', ONLINE, {pendingAction: 'delete'}, 'gone', false],
    ['deletion before the first answer', UNKNOWN, {pendingAction: 'delete'}, 'gone', false],
    ['failed deletion', ONLINE, {pendingAction: 'delete', errors: FAILED}, 'plain', true],
    ['deletion, offline', OFFLINE, {pendingAction: 'delete'}, 'struck', false],
    ['deletion without a line', OFFLINE, {pendingAction: 'delete', shouldDisableStrikeThrough: true}, 'pale', false],
    ['failed update, offline', OFFLINE, {pendingAction: 'update', errors: FAILED}, 'plain', true],
    ['update, online', ONLINE, {pendingAction: 'update'}, 'plain', false],
    ['failed addition', ONLINE, {pendingAction: 'add', errors: FAILED}, 'pale', true],
    ['addition whose failure was put away', ONLINE, {pendingAction: 'add', errors: {'1': null}}, 'pale', false],
    ['pale by order', ONLINE, {shouldForceOpacity: true}, 'pale', false],
])('shows how an item stands: %s', async (_name, network, props, look, hasError) => {
    // Set before rendering, so that the item is drawn with this network state from the start.
    await act(() => Lodex.set(LODEXKEYS.NETWORK, network));
    renderInTheme(
        <LocaleContextProvider>
            <Text>before</Text>
            <OfflineWithFeedback {...props}>
                <Text>City Cabs</Text>
            </OfflineWithFeedback>
        </LocaleContextProvider>,
    );
    // This text is there in all cases. Once it is found the provider has drawn its children, so a
    // missing item is truly hidden and not merely late.
    await screen.findByText('before');
    const item = screen.queryByText('City Cabs');
    const getLook = () => {
        if (!item) {
            return 'gone';
        }
        // Asked before the opacity, because an offline deletion is pale too and would otherwise be
        // reported as such.
        if (item.style.textDecoration === 'line-through') {
            return 'struck';
        }
        // The opacity sits on the box around the children, not on the text.
        return item.parentElement?.style.opacity === '1' ? 'plain' : 'pale';
    };
    expect(getLook()).toBe(look);
    expect(!!screen.queryByText(/something went wrong/)).toBe(hasError);
});

it('offers to save a receipt that could not be uploaded before it is given up', async () => {
    const dismiss = vi.fn<() => void>();
    renderInTheme(
        <LocaleContextProvider>
            <OfflineWithFeedback errors={{'1': {source: 'blob:receipt', filename: 'lunch.png'}}} dismissError={dismiss}>
                <Text>Lunch</Text>
            </OfflineWithFeedback>
        </LocaleContextProvider>,
    );
    const saved: string[] = [];
    // Records the link's target and file name in place of a real download. It is a `function` and
    // not an arrow because it needs the clicked anchor as `this`.
    vi.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(function click(this: HTMLAnchorElement) {
        saved.push(`${this.href} ${this.download}`);
    });
    await userEvent.click(await screen.findByRole('link', {name: 'Download'}));
    // Saving may end after the click has returned, hence the wait.
    await vi.waitFor(() => expect(saved).toEqual(['blob:receipt lunch.png']));
    expect(dismiss).not.toHaveBeenCalled();
    await userEvent.click(screen.getByRole('link', {name: 'Dismiss error'}));
    expect(dismiss).toHaveBeenCalledOnce();
});

it('says an error aloud when it comes, and not each time it shows', () => {
    const show = (...times: string[]) => {
        const errors = Object.fromEntries(times.map((time) => [time, `refused at ${time}`]));
        const {unmount} = renderInTheme(
            <LocaleContextProvider>
                <OfflineWithFeedback errors={errors} />
            </LocaleContextProvider>,
        );
        const isSaid = !!screen.queryByRole('alert');
        unmount();
        return isSaid;
    };
    // The calls run in order, and each mounts afresh, so the memory of what was said must outlast
    // the component. A new time stamp, 30, is said even though 20 is already known.
    expect([show('20'), show('20'), show('20', '30'), show('20', '30')]).toEqual([true, false, true, false]);
});

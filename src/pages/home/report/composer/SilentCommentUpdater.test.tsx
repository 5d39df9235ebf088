/*
 * Checks that a change of language doesn't put an older stored draft over newer letters, and that
 * a draft from storage is shown again once saving is over.
 */
import {act, render, renderHook} from '@testing-library/react';
import {expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {SilentCommentUpdater} from './SilentCommentUpdater';
import {useDraft} from './useDraft';

test('a language that arrives while somebody writes takes no letters away', async () => {
    Lodex.init({keys: LODEXKEYS});
    await Lodex.set(`${LODEXKEYS.DARUZUZION.REPORT_DRAFT_COMMENT}1`, 'Ho');
    await IntlStore.load('en');
    await Lodex.set(LODEXKEYS.SESSION, {authToken: 'token'});
    const show = vi.fn<(comment: string) => void>();
    // The save stays unfinished until this is called, so the test decides how long it lasts.
    let reachDisk = () => {};
    const saved = new Promise<void>((resolve) => {
        reachDisk = resolve;
    });
    const {current: keeper} = renderHook(() => useDraft('1', () => saved)).result;
    render(
        <LocaleContextProvider>
            <SilentCommentUpdater reportID="1" follow={(draft) => keeper.follow(draft, show)} />
        </LocaleContextProvider>,
    );
    // Showing the stored 'Ho' at the start doesn't count.
    show.mockClear();
    // From here storage still has 'Ho' while the writer is at 'Hola', which is the gap the
    // language falls into.
    keeper.keep('Hola');
    await act(() => IntlStore.load('es'));
    expect(show).not.toHaveBeenCalled();

    // The flag falls some time after the promise resolves, so it's polled before 'Hello' is
    // stored.
    keeper.flush();
    reachDisk();
    await expect.poll(() => keeper.isCommentPendingSaved.current).toBe(false);
    await act(() => Lodex.set(`${LODEXKEYS.DARUZUZION.REPORT_DRAFT_COMMENT}1`, 'Hello'));
    expect(show).toHaveBeenCalledExactlyOnceWith('Hello');
});

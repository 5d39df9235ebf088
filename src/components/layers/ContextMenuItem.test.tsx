/*
 * Checks a menu entry with a success text against one without, in both the mini and the row form.
 * The first ignores a press while its success text shows and acts again after the wait; the second
 * acts on two presses in a row.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import {afterEach, beforeAll, expect, it, vi} from 'vitest';
import Lodex from '@lodex';
import {icons} from '@src/assets/icons';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {ContextMenuItem} from './ContextMenuItem';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {renderInTheme} from '@src/components/providers/renderInTheme';

beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
});
afterEach(() => vi.useRealTimers());

it.each([false, true])('says that it has acted, and until then acts no second time (small: %s)', async (isMini) => {
    const copy = vi.fn<() => void>();
    const open = vi.fn<() => void>();
    renderInTheme(
        <LocaleContextProvider>
            <ContextMenuItem isMini={isMini} text="Copy" icon={icons.copy} successText="Copied!" onPress={copy} />
            <ContextMenuItem isMini={isMini} text="Open" icon={icons.eye} onPress={open} />
        </LocaleContextProvider>,
    );
    await waitFor(() => expect(screen.getAllByRole('button')).toHaveLength(2));
    // Fake time starts after the entries have been found, so the wait above runs on the real clock
    // and the rest below can be skipped.
    vi.useFakeTimers();
    // Prefers a button of that name, and falls back to the bare text where no button carries it.
    const press = (name: string) => fireEvent.click(screen.queryByRole('button', {name}) ?? screen.getByText(name));
    press('Copy');
    press('Copied!');
    expect(copy).toHaveBeenCalledOnce();
    act(() => void vi.advanceTimersByTime(1800));
    press('Copy');
    expect(copy).toHaveBeenCalledTimes(2);

    press('Open');
    press('Open');
    expect(open).toHaveBeenCalledTimes(2);
});

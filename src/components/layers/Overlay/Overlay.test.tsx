/*
 * Checks that the click count of a mouse event decides whether the veil closes its pane.
 */
import {fireEvent, screen} from '@testing-library/react';
import {beforeAll, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {IntlStore} from '@src/languages/IntlStore';
import {Overlay} from '.';

beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
});

test('a pane that a double click has opened stays open, and keeps the focus, until its veil is pressed by itself', async () => {
    const close = vi.fn<() => void>();
    renderInTheme(
        <LocaleContextProvider>
            <Overlay onPress={close} />
        </LocaleContextProvider>,
    );
    // Both halves of the veil carry the same name; the second is the lower one.
    const veil = (await screen.findAllByRole('button', {name: 'Close'}))[1]!;
    // `fireEvent` gives false when the default was prevented, here the move of the focus; the
    // second entry counts the closings so far.
    const press = (detail: number) => [fireEvent.mouseDown(veil, {detail}), fireEvent.click(veil, {detail}) && close.mock.calls.length];
    expect(press(2)).toEqual([false, 0]);
    expect(press(1)).toEqual([true, 1]);
});

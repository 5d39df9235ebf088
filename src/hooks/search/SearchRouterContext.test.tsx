/*
 * Drives the search context through a button that calls toggleSearch, and watches the button's
 * text, the keys that get through and the length of the browser's history. No search field is ever
 * drawn by the provider here, so each test plays the time in which the field is still awaited.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import {onModalDidClose, setCloseModal} from '@src/libs/actions/interface/ModalActions';
import {endEarlyTyping, focusAfterEarlyTyping} from '@src/libs/focus/earlyTyping';
import {SearchRouterContextProvider, useSearchRouterContext} from './SearchRouterContext';

function Shortcut() {
    const {toggleSearch, isSearchRouterDisplayed} = useSearchRouterContext();
    return <button onClick={toggleSearch}>{isSearchRouterDisplayed ? 'Shown' : 'Hidden'}</button>;
}

/** Presses the shortcut, and lets the search appear. */
const toggle = () => act(async () => void fireEvent.click(screen.getByRole('button')));
/** Types, and gives the keys that reached what has the focus. */
const type = (text: string) => Array.from(text).filter((key) => fireEvent.keyDown(document.body, {key}));

beforeEach(() => {
    vi.useFakeTimers();
    // A state left open by the test before would make the next opening skip its own history entry.
    window.history.replaceState(null, '');
    render(
        <SearchRouterContextProvider>
            <Shortcut />
            <input />
        </SearchRouterContextProvider>,
    );
});
afterEach(() => void vi.useRealTimers());

// The keys of "pri" are held, a second passes, "ya" is added to them, and the field receives
// "priya" when it finally takes the focus. Ending early typing in between must not drop what was
// held.
test('what is typed after the shortcut waits for a search field that is slow to come, also when the screen beneath takes the focus', async () => {
    const field = screen.getByRole<HTMLInputElement>('textbox');
    await toggle();
    type('pri');
    endEarlyTyping();
    vi.advanceTimersByTime(1000);
    type('ya');
    act(() => focusAfterEarlyTyping(field));
    expect(field.value).toBe('priya');
});

test.each([
    ['the shortcut', toggle],
    ['the browser’s way back', () => act(async () => void fireEvent.popState(window, {state: null}))],
])('once %s has closed a search whose field never came, keys belong to what lies below', async (_way, leave) => {
    await toggle();
    // fireEvent returns false for a key whose default was prevented, so an empty list means that
    // all three keys were held back. After closing, both letters of "hi" come through.
    expect([screen.getByRole('button').textContent, type('pri')]).toEqual(['Shown', []]);
    await leave();
    expect([screen.getByRole('button').textContent, type('hi')]).toEqual(['Hidden', ['h', 'i']]);
});

test('a search that is called up twice while a menu makes room for it is one step in the history', async () => {
    // The history is shared by the tests in this file, so only the difference counts.
    const steps = window.history.length;
    const forgetMenu = setCloseModal(() => forgetMenu());
    await toggle();
    await toggle();
    onModalDidClose();
    expect(window.history.length - steps).toBe(1);
});

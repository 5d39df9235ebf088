import {act, fireEvent, render, screen} from '@testing-library/react';
import {expect, test, vi} from 'vitest';
import {endEarlyTyping, focusAfterEarlyTyping} from '@src/libs/focus/earlyTyping';
import {SearchRouterContextProvider, useSearchRouterContext} from './SearchRouterContext';

function Shortcut() {
    const {toggleSearch} = useSearchRouterContext();
    return <button onClick={toggleSearch}>Shortcut</button>;
}

test('what is typed after the shortcut waits for a search field that is slow to come, also when the screen beneath takes the focus', () => {
    vi.useFakeTimers();
    render(
        <SearchRouterContextProvider>
            <Shortcut />
            <input />
        </SearchRouterContextProvider>,
    );
    const type = (text: string) => Array.from(text).forEach((key) => fireEvent.keyDown(document.body, {key}));
    const shortcut = screen.getByRole('button');
    const field = screen.getByRole<HTMLInputElement>('textbox');
    fireEvent.click(shortcut);
    type('pri');
    endEarlyTyping();
    vi.advanceTimersByTime(1000);
    type('ya');
    act(() => focusAfterEarlyTyping(field));
    expect(field.value).toBe('priya');
    vi.useRealTimers();
});

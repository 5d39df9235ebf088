/*
 * Focuses a control before its screen is entered, then checks that the control keeps the focus and
 * that typing elsewhere is let through.
 */
import {fireEvent, render, screen} from '@testing-library/react';
import {expect, test, vi} from 'vitest';
import {keepEarlyTyping} from '@src/libs/focus/earlyTyping';
import {enterScreen} from './enterScreen';

test('whoever has gone to a control of a screen before it takes the focus can type elsewhere afterwards', () => {
    vi.useFakeTimers();
    render(
        <div role="dialog" data-testid="content">
            <div>
                <button type="button">Back</button>
            </div>
        </div>,
    );
    keepEarlyTyping();
    screen.getByRole('button').focus();
    enterScreen(screen.getByTestId('content'), null, 'title');
    vi.advanceTimersByTime(400);
    expect(document.activeElement).toBe(screen.getByRole('button'));
    // `fireEvent` returns false when a handler has prevented the default, so true means that the
    // key was not held back.
    expect(fireEvent.keyDown(document.body, {key: 'a'})).toBe(true);
    vi.useRealTimers();
});

/*
 * Checks where keys end up that are pressed before the field meant for them has the focus.
 * fireEvent returns false when a key's default was prevented, which here means that the key was
 * held back; true means that it went through. The held text has to turn up later in the right
 * field and in no other.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {useState} from 'react';
import {expect, test, vi} from 'vitest';
import {
    endEarlyTyping,
    endTypingWhileClosing,
    focusAfterEarlyTyping,
    keepEarlyTyping,
    keepTypingForField,
    keepTypingWhileClosing,
} from './earlyTyping';

/**
 * New is controlled by React, so text stays in it only if it arrives as a change that onChange
 * hears. Enter reports what the field holds at that moment.
 */
function Fields({onEnter}: {onEnter: (name: string) => void}) {
    const [name, setName] = useState('');
    return (
        <>
            <input aria-label="Old" />
            <input
                aria-label="New"
                value={name}
                onChange={({target}) => setName(target.value)}
                onKeyDown={({key, currentTarget}) => key === 'Enter' && onEnter(currentTarget.value)}
            />
        </>
    );
}

test('a field gets what was typed while it was on its way, and the one before it nothing', async () => {
    const onEnter = vi.fn<(name: string) => void>();
    render(<Fields onEnter={onEnter} />);
    const [old, field] = ['Old', 'New'].map((label) => screen.getByLabelText<HTMLInputElement>(label));
    old?.focus();
    // Whether the old field would have got the key
    const press = (key: string) => fireEvent.keyDown(old ?? document.body, {key});
    keepEarlyTyping();
    // An Enter with nothing typed before it is not held back.
    expect(press('Enter')).toBe(true);
    // The filter keeps the keys that went through, so an empty list means that all eight were
    // held.
    expect(['a', 'n', 'x', 'Backspace', ' ', 'b', 'Enter', 'c'].filter(press)).toEqual([]);
    act(() => focusAfterEarlyTyping(field ?? null));
    expect(document.activeElement).toBe(field);
    // Backspace has taken the x away, which leaves "an b". The c typed after Enter is not in the
    // text.
    expect(field).toHaveProperty('value', 'an b');
    expect(press('c')).toBe(true);
    // Enter comes after the text, so it reports the full name; polled because it need not have
    // arrived yet.
    await expect.poll(() => onEnter.mock.calls).toEqual([['an b']]);
});

// The values are those of Old and New. As soon as a screen is on its way, before or after the
// closing began, the text waits for its field, even though Old gets the focus first and the
// closing ends before New is focused.
test.each([
    ['the field beneath', [keepTypingWhileClosing], ['hi', '']],
    ['a screen that was on its way', [keepEarlyTyping, keepTypingWhileClosing], ['', 'hi']],
    ['a screen that is opened meanwhile', [keepTypingWhileClosing, keepEarlyTyping], ['', 'hi']],
])('what is typed while something closes goes to %s', (_name, begin, values) => {
    render(<Fields onEnter={() => {}} />);
    const [old, field] = ['Old', 'New'].map((label) => screen.getByLabelText<HTMLInputElement>(label));
    begin.forEach((keep) => keep());
    ['h', 'i'].forEach((key) => fireEvent.keyDown(document.body, {key}));
    old?.focus();
    act(endTypingWhileClosing);
    act(() => focusAfterEarlyTyping(field ?? null));
    expect([old?.value, field?.value]).toEqual(values);
});

// Nobody calls focusAfterEarlyTyping here: the focus that autoFocus brings is enough. Once the
// text is in, keys go through again.
test('a field that takes the focus by itself gets what was typed while its pane opened', async () => {
    keepEarlyTyping();
    expect(['7', '.', '5'].filter((key) => fireEvent.keyDown(document.body, {key}))).toEqual([]);
    render(
        <div role="dialog">
            <input aria-label="Amount" autoFocus />
        </div>,
    );
    await expect.poll(() => screen.getByLabelText('Amount')).toHaveProperty('value', '7.5');
    expect(fireEvent.keyDown(document.body, {key: '0'})).toBe(true);
});

test('a field that is slow to get the caret still gets what was typed, and one that never does holds nothing up', () => {
    vi.useFakeTimers();
    render(<Fields onEnter={() => {}} />);
    const field = screen.getByLabelText<HTMLInputElement>('New');
    const press = (key: string) => fireEvent.keyDown(document.body, {key});
    keepEarlyTyping();
    const endWait = keepTypingForField();
    press('7');
    // The pane is there, and its field is not ready
    endEarlyTyping();
    vi.advanceTimersByTime(2000);
    press('5');
    act(() => focusAfterEarlyTyping(field));
    expect(field.value).toBe('75');

    endWait();
    // No field ever comes for this one. The 8 is held, but 400 milliseconds after the wait has
    // ended the 9 goes through.
    const endOtherWait = keepTypingForField();
    expect(press('8')).toBe(false);
    endOtherWait();
    vi.advanceTimersByTime(400);
    expect(press('9')).toBe(true);
    vi.useRealTimers();
});

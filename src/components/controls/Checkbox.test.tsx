/*
 * Runs three checkboxes through a click, Space and Enter, and compares the number of `onPress`
 * calls for each combination.
 */
import {screen} from '@testing-library/react';
import {userEvent} from '@testing-library/user-event';
import {expect, it, vi} from 'vitest';
import {Checkbox} from './Checkbox';
import {renderInTheme} from '@src/components/providers/renderInTheme';

it('toggles once for a click and for Space, for Enter only where that is asked for, and never while disabled', async () => {
    const press = vi.fn<() => void>();
    renderInTheme(
        <>
            <Checkbox accessibilityLabel="plain" isIndeterminate isChecked onPress={press} />
            <Checkbox accessibilityLabel="enter" shouldSelectOnPressEnter onPress={press} />
            <Checkbox accessibilityLabel="disabled" disabled shouldSelectOnPressEnter onPress={press} />
        </>,
    );
    // Indeterminate wins over checked: the box has both set and reports `mixed`.
    expect(screen.getByRole('checkbox', {name: 'plain'}).getAttribute('aria-checked')).toBe('mixed');
    const counts: number[] = [];
    for (const name of ['plain', 'enter', 'disabled']) {
        const box = screen.getByRole('checkbox', {name});
        for (const act of [() => userEvent.click(box), () => userEvent.keyboard(' '), () => userEvent.keyboard('{Enter}')]) {
            press.mockClear();
            // `userEvent.keyboard` types into whatever has the focus, so the box is focused before
            // each action.
            box.focus();
            await act();
            counts.push(press.mock.calls.length);
        }
    }
    // Three counts per box, in the order click, Space, Enter: plain 1, 1, 0, then enter 1, 1, 1,
    // then disabled 0, 0, 0.
    expect(counts).toEqual([1, 1, 0, 1, 1, 1, 0, 0, 0]);
});

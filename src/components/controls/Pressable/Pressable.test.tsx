/*
 * Checks the pressables through DOM events: which keys and clicks press, which element wins when
 * pressables are nested, and how long presses, focus and right clicks behave. The pointer flag and
 * the clock are shared by the tests. The hooks set both back, so a test may change them without
 * harm to the next.
 */
import {createEvent, fireEvent, screen} from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import {BasePressable, PressableWithDimming, PressableWithoutFocus, PressableWithSecondaryInteraction} from '.';

let hasFinePointer = true;

beforeEach(() => {
    hasFinePointer = true;
    // The function reads hasFinePointer when it is called, so a test can still change the flag
    // after this hook, as long as it does so before rendering.
    window.matchMedia = () => ({matches: hasFinePointer}) as MediaQueryList;
});
// Fake timers left running would stall the tests with user-event, which waits on timers between
// its steps.
afterEach(() => vi.useRealTimers());

test('keys press what has the focus, each role by its own keys', async () => {
    const user = userEvent.setup();
    const onPress = vi.fn<() => void>();
    renderInTheme(
        <>
            <BasePressable accessibilityLabel="Open" onPress={onPress} />
            <BasePressable role="checkbox" aria-checked={false} accessibilityLabel="Billable" onPress={onPress} />
            <BasePressable accessibilityLabel="Closed" disabled onPress={onPress} />
        </>,
    );
    await user.tab();
    await user.keyboard('{Enter}[Space]');
    expect(onPress).toHaveBeenCalledTimes(2);
    await user.tab();
    // A checkbox answers Space but leaves Enter to a form, so the two keys add only one call: 2
    // becomes 3.
    await user.keyboard('{Enter}[Space]');
    expect(onPress).toHaveBeenCalledTimes(3);
    await user.tab();
    // A disabled pressable gets tabIndex -1, so Tab passes it by.
    expect(screen.getByRole('button', {name: 'Closed'})).not.toBe(document.activeElement);
    await user.click(screen.getByRole('button', {name: 'Closed'}));
    expect(onPress).toHaveBeenCalledTimes(3);
});

test('a key handler that cancels the key keeps it, and an inner pressable keeps its press', async () => {
    const user = userEvent.setup();
    const onRow = vi.fn<() => void>();
    const onButton = vi.fn<() => void>();
    renderInTheme(
        <BasePressable accessibilityLabel="Row" onPress={onRow} onKeyDown={(event) => event.key === 'Enter' && event.preventDefault()}>
            <BasePressable accessibilityLabel="Pay" onPress={onButton} />
            <BasePressable accessibilityLabel="Hold" disabled onPress={onButton} />
        </BasePressable>,
    );
    await user.click(screen.getByRole('button', {name: 'Pay'}));
    await user.click(screen.getByRole('button', {name: 'Hold'}));
    // Pay calls onButton once. Hold is disabled, yet it stops the click, so the row isn't pressed
    // in its stead: 1 and 0.
    expect([onButton.mock.calls.length, onRow.mock.calls.length]).toEqual([1, 0]);
    // The row itself must have the focus, because BasePressable ignores keys whose target is an
    // element inside it.
    screen.getByRole('button', {name: 'Row'}).focus();
    await user.keyboard('{Enter}');
    expect(onRow).not.toHaveBeenCalled();
});

test('a long press is no press, and a pressed element grows paler', () => {
    // Must come before pointerDown, which starts the timer of the long press.
    vi.useFakeTimers();
    const onPress = vi.fn<() => void>();
    const onLongPress = vi.fn<() => void>();
    renderInTheme(<PressableWithDimming accessibilityLabel="Hold" pressDimmingValue={0.5} onPress={onPress} onLongPress={onLongPress} />);
    const button = screen.getByRole('button');
    fireEvent.pointerDown(button, {button: 0});
    expect(button.style.opacity).toBe('0.5');
    // 600 ms lies past the 500 ms of LONG_PRESS_DELAY, so the long press has acted before the
    // pointer goes up.
    vi.advanceTimersByTime(600);
    fireEvent.pointerUp(button);
    // A browser sends a click after the pointer goes up as well; takesClick swallows it, so
    // onPress stays at 0 calls.
    fireEvent.click(button);
    expect(button.style.opacity).toBe('');
    expect([onLongPress.mock.calls.length, onPress.mock.calls.length]).toEqual([1, 0]);
});

test('the focus is gone before the press acts', async () => {
    // Null at first, so finding document.body later also proves that onPress ran.
    let focused: Element | null = null;
    renderInTheme(<PressableWithoutFocus accessibilityLabel="Play" onPress={() => (focused = document.activeElement)} />);
    await userEvent.click(screen.getByRole('button'));
    expect(focused).toBe(document.body);
});

test('a right click reaches the innermost menu only, in place of the menu of the page', () => {
    const outer = vi.fn<() => void>();
    const inner = vi.fn<() => void>();
    const open = (preventDefaultContextMenu?: boolean) => {
        const {unmount} = renderInTheme(
            <PressableWithSecondaryInteraction accessibilityLabel="Message" onSecondaryInteraction={outer}>
                <PressableWithSecondaryInteraction
                    accessibilityLabel="Reaction"
                    onSecondaryInteraction={inner}
                    preventDefaultContextMenu={preventDefaultContextMenu}
                />
            </PressableWithSecondaryInteraction>,
        );
        const reaction = screen.getByRole('button', {name: 'Reaction'});
        // Built apart from the firing, so that defaultPrevented can be read from it afterwards.
        const event = createEvent.contextMenu(reaction);
        fireEvent(reaction, event);
        // Without this the second call would find two buttons named Reaction, and getByRole would
        // throw.
        unmount();
        return event.defaultPrevented;
    };
    expect([open(), open(false)]).toEqual([true, false]);
    // Each of the two calls reaches inner once. With preventDefaultContextMenu false the page
    // keeps its own menu, but outer still hears nothing.
    expect([inner.mock.calls.length, outer.mock.calls.length]).toEqual([2, 0]);
});

test('a right press leaves the caret in its field, and any other press takes the focus', () => {
    renderInTheme(
        <>
            <input />
            <PressableWithSecondaryInteraction accessibilityLabel="Message" onSecondaryInteraction={() => {}} />
        </>,
    );
    screen.getByRole('textbox').focus();
    const message = screen.getByRole('button', {name: 'Message'});
    // fireEvent returns false when a handler cancelled the event, and a cancelled mousedown moves
    // no focus. So button 2, the right one, gives false and button 0 gives true.
    expect([2, 0].map((button) => fireEvent.mouseDown(message, {button}))).toEqual([false, true]);
});

// With hover support a long press needs enableLongPressWithHover to open the menu; without hover
// support the flag can stay undefined.
test.each([
    [true, undefined, 0],
    [true, true, 1],
    [false, undefined, 1],
])('a long press with hover support %s and permission %s opens %i menus', (hasHover, enableLongPressWithHover, menus) => {
    vi.useFakeTimers();
    hasFinePointer = hasHover;
    const onMenu = vi.fn<() => void>();
    renderInTheme(
        <PressableWithSecondaryInteraction
            accessibilityLabel="Row"
            onSecondaryInteraction={onMenu}
            enableLongPressWithHover={enableLongPressWithHover}
        />,
    );
    fireEvent.pointerDown(screen.getByRole('button'), {button: 0});
    vi.advanceTimersByTime(600);
    expect(onMenu).toHaveBeenCalledTimes(menus);
});

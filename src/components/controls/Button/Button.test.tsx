/*
 * Renders real buttons inside the theme and counts which clicks and Enter presses reach `onPress`.
 * The first tests cover the Enter path: the focused element, the priority among several listening
 * buttons and the focus of the screen decide who hears the key. The later ones cover loading, and
 * the wait that a decisive button needs after it appears, changes its caption or moves. Presses
 * are collected in a mock or an array, which the helpers empty after each round so that rounds do
 * not add up.
 */
import {NavigationContext} from '@react-navigation/core';
import {act, fireEvent, screen} from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import type {ContextType, ReactNode} from 'react';
import {expect, onTestFinished, test, vi} from 'vitest';
import {FlatList} from '@src/components/lists/FlatList';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import {Button} from '.';
import type {ButtonProps} from '.';

// The last two tests measure the hook's real delay. With a mock that reports every button as
// settled, their expected zeros would fail.
vi.unmock('@src/hooks/focus/useIsSettled');

function BackgroundScreen({children}: {children: ReactNode}) {
    // Only the two members given here exist on this object. `addListener` returns an empty
    // unsubscribe function for effects to call on cleanup, and `isFocused` stays false throughout.
    const navigation = {isFocused: () => false, addListener: () => () => {}} as unknown as ContextType<typeof NavigationContext>;
    return <NavigationContext value={navigation}>{children}</NavigationContext>;
}

/**
 * The role `presentation` is left out of the roles that switch the Enter listener off, so the zero
 * for this editor has to come from `validateSubmitShortcut`, which looks for `contenteditable`
 * together with `aria-multiline`.
 */
const editor = {'aria-label': 'field', 'aria-multiline': true, role: 'presentation', tabIndex: 0, contentEditable: true};

// The last value in a row is the number of presses expected on Save. The textarea and the code
// field are refused by `validateSubmitShortcut`, while the other button turns the listener off by
// its role.
test.each([
    ['a one-line field', <input key="i" aria-label="field" />, 1],
    ['a multi-line field', <textarea key="t" aria-label="field" />, 0],
    ['a one-time code', <input key="c" aria-label="field" autoComplete="one-time-code" />, 0],
    ['a multi-line editor', <div key="e" {...editor} />, 0],
    ['another button', <Button key="b" accessibilityLabel="field" text="Other" />, 0],
])('Enter in %s', async (_name, field, presses) => {
    const onPress = vi.fn<() => void>();
    renderInTheme(
        <>
            {field}
            <Button text="Save" pressOnEnter onPress={onPress} />
        </>,
    );
    screen.getByLabelText('field').focus();
    await userEvent.keyboard('{Enter}');
    expect(onPress).toHaveBeenCalledTimes(presses);
});

test('the button in front gets the key, also when it cannot be pressed', async () => {
    const presses: string[] = [];
    const button = (text: string, props = {}) => (
        <Button key={text} text={text} pressOnEnter onPress={() => presses.push(text)} {...props} />
    );
    // Unmounting takes this round's listeners away before the next round, and `splice(0)` hands
    // over the recorded presses while emptying the array.
    const pressEnter = async (...buttons: ReactNode[]) => {
        const {unmount} = renderInTheme(buttons);
        await userEvent.keyboard('{Enter}');
        unmount();
        return presses.splice(0);
    };
    const behind = {enterKeyEventListenerPriority: 1};
    // At equal priority 0 the button mounted last wins, but at equal priority 1 the one mounted
    // first does, as the third case shows.
    expect(await pressEnter(button('first'), button('second'))).toEqual(['second']);
    expect(await pressEnter(button('first'), button('second', behind))).toEqual(['first']);
    expect(await pressEnter(button('first', behind), button('second', behind), button('third', behind))).toEqual(['first']);
    // A disabled or loading button in front still uses up the key, so `first` hears nothing. Only
    // `allowBubble` passes it on.
    expect(await pressEnter(button('first'), button('second', {isDisabled: true}))).toEqual([]);
    expect(await pressEnter(button('first'), button('second', {isLoading: true}))).toEqual([]);
    expect(await pressEnter(button('first'), button('second', {allowBubble: true}))).toEqual(['second', 'first']);
});

test('a screen behind another one hears Enter only on request', async () => {
    const onPress = vi.fn<() => void>();
    const {unmount} = renderInTheme(
        <BackgroundScreen>
            <Button text="Save" pressOnEnter onPress={onPress} />
        </BackgroundScreen>,
    );
    await userEvent.keyboard('{Enter}');
    unmount();
    expect(onPress).not.toHaveBeenCalled();
    renderInTheme(
        <BackgroundScreen>
            <Button text="Save" pressOnEnter isPressOnEnterActive onPress={onPress} />
        </BackgroundScreen>,
    );
    await userEvent.keyboard('{Enter}');
    expect(onPress).toHaveBeenCalledTimes(1);
});

test('a loading button keeps its name and its place but answers nothing', async () => {
    const onPress = vi.fn<() => void>();
    renderInTheme(<Button text="Pay" secondLineText="Personal account" isLoading onPress={onPress} />);
    // The name is `Pay` without the second line, because a loading button takes `text` as its
    // accessibility label.
    const button = screen.getByRole('button', {name: 'Pay'});
    await userEvent.click(button);
    expect(onPress).not.toHaveBeenCalled();
    expect([screen.getByText('Pay').style.opacity, screen.getByText('Personal account').style.opacity]).toEqual(['0', '0']);
});

test('what ends something takes no press, by mouse or key, before it has stood there with its caption for half a second', () => {
    vi.useFakeTimers();
    // Registered at once, so real timers come back even if an assertion below throws.
    onTestFinished(() => void vi.useRealTimers());
    const presses: string[] = [];
    const draw = (text: string, props: Partial<ButtonProps>) => (
        <Button key="button" text={text} pressOnEnter onPress={() => presses.push(text)} {...props} />
    );
    // One click and one Enter, so 2 means both got through and 0 means both were held back.
    const press = () => {
        fireEvent.click(screen.getByRole('button'));
        fireEvent.keyDown(document.body, {key: 'Enter'});
        return presses.splice(0).length;
    };
    const wait = (time: number) =>
        act(() => {
            vi.advanceTimersByTime(time);
        });

    const {rerender} = renderInTheme(draw('Next', {}));
    expect(press()).toBe(2);
    // Turning decisive starts the wait: nothing at 0 or 499 ms, both presses at 500.
    rerender(draw('Pay $5.00', {isDecisive: true}));
    expect(press()).toBe(0);
    wait(499);
    expect(press()).toBe(0);
    wait(1);
    expect(press()).toBe(2);
    rerender(draw('Pay $6.00', {isDecisive: true}));
    expect(press()).toBe(0);
    // The new caption restarts the wait, and `danger` alone keeps the button decisive: 400 ms is
    // too early, 400 + 100 is enough.
    rerender(draw('Delete', {danger: true}));
    wait(400);
    expect(press()).toBe(0);
    wait(100);
    expect(press()).toBe(2);
});

test('what ends something takes no press right after another row has gone and its own has moved up', async () => {
    vi.useFakeTimers();
    onTestFinished(() => void vi.useRealTimers());
    const paid: string[] = [];
    // The caption is `Pay` in every row, so a restarted wait cannot come from a changed caption,
    // only from the row's move.
    const draw = (names: string[]) => (
        <FlatList
            data={names}
            keyExtractor={(name) => name}
            renderItem={({item}) => <Button isDecisive text="Pay" onPress={() => paid.push(item)} />}
        />
    );
    const pressAll = () => {
        screen.getAllByRole('button').forEach((button) => fireEvent.click(button));
        return paid.splice(0);
    };
    const wait = () => act(() => vi.advanceTimersByTimeAsync(1000));
    const {rerender} = renderInTheme(draw(['first', 'second', 'third']));
    await wait();
    expect(pressAll()).toEqual(['first', 'second', 'third']);
    // `first` has not moved and still pays at once, while `third` has to wait again in its new
    // place.
    rerender(draw(['first', 'third']));
    expect(pressAll()).toEqual(['first']);
    await wait();
    expect(pressAll()).toEqual(['first', 'third']);
});

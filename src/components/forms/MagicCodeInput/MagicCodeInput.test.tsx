/*
 * Drives MagicCodeInput through keys, pastes, composed input, presses and its handle, and checks
 * which code it reports and when it hands one in. The Code component plays the parent form: it
 * holds the value and copies every edit into the shared variable code. Submissions land in the
 * shared onFulfill mock, so its list of calls shows both what went off and how often. Both are
 * reset before each test.
 */
import {act, fireEvent, screen} from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {useState} from 'react';
import {assert, beforeAll, beforeEach, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {ScreenWrapperStatusContext} from '@src/hooks/navigation/ScreenWrapperStatusContext';
import {IntlStore} from '@src/languages/IntlStore';
import {endEarlyTyping, keepEarlyTyping} from '@src/libs/focus/earlyTyping';
import {LocaleContextProvider} from '@src/components/providers/LocaleContextProvider';
import {renderInTheme} from '@src/components/providers/renderInTheme';
import {MagicCodeInput} from '.';
import type {MagicCodeInputHandle} from '.';

const onFulfill = vi.fn<(code: string) => void>();
const handle: {current: MagicCodeInputHandle | null} = {current: null};
let code = '';

/**
 * The value has to come back as a prop, since the boxes are drawn from it. With the on-screen
 * keypad autoFocus is off, so that test starts without the focus.
 */
function Code({start = '', isDisableKeyboard = false}) {
    const [value, setValue] = useState(start);
    return (
        <MagicCodeInput
            ref={handle}
            value={value}
            isDisableKeyboard={isDisableKeyboard}
            autoFocus={!isDisableKeyboard}
            onChangeText={(next) => {
                code = next;
                setValue(next);
            }}
            onFulfill={onFulfill}
        />
    );
}

/**
 * The two buttons give Tab a place to land on either side of the code.
 */
const show = (props: Parameters<typeof Code>[0] = {}) =>
    renderInTheme(
        <LocaleContextProvider>
            <button>before</button>
            <Code {...props} />
            <button>after</button>
        </LocaleContextProvider>,
    );

beforeAll(async () => {
    Lodex.init({keys: LODEXKEYS});
    await IntlStore.load('en');
});
beforeEach(() => {
    code = '';
    onFulfill.mockClear();
});

// Columns are the name, the starting code, the keys and the expected code, with a space for each
// empty box. For "1234" the caret starts at index 4; ArrowLeft moves it to 3, the first Backspace
// empties that box, and the second finds it empty and clears index 2.
test.each([
    ['typing', '', '12', '12    '],
    ['letters between digits', '', '1a2', '12    '],
    ['going on with a code', '12', '34', '1234  '],
    ['over the last box', '', '1234567', '123457'],
    ['deleting a digit, then the one before', '1234', '{ArrowLeft}{Backspace}{Backspace}', '12    '],
    ['deleting from an empty box', '1234', '{Backspace}', '123   '],
    ['the middle of a code', '123456', '{ArrowLeft}{ArrowLeft}{Backspace}9', '123956'],
    ['Tab to the next box', '', '1{Tab}3', '1 3   '],
    ['an empty code', '', '{ArrowLeft}{Backspace}', '      '],
])('%s', async (_name, start, keys, result) => {
    show({start});
    await userEvent.keyboard(keys);
    expect(code).toBe(result);
});

test('a pasted code fills the boxes from the place of the caret on, or all of them when it is whole, and goes off once', async () => {
    show();
    await userEvent.paste(' 123456 ');
    // Enter repeats the code that has just gone off, within the resubmit delay, so it adds no
    // second call.
    await userEvent.keyboard('{Enter}');
    expect(onFulfill.mock.calls).toEqual([['123456']]);
    // The caret moves from index 5 to 4, which leaves room for two digits: 7 and 8 go in and 9 is
    // dropped.
    await userEvent.keyboard('{ArrowLeft}');
    await userEvent.paste('789');
    expect(code).toBe('123478');
    // Text with anything but digits inside is ignored as a whole. The full code after it starts at
    // the first box, wherever the caret is.
    await userEvent.paste('12-34');
    expect(code).toBe('123478');
    await userEvent.paste('654321');
    expect(code).toBe('654321');
});

test('digits that an input method composes fill the boxes', () => {
    show();
    const field = screen.getByRole('textbox');
    // Each event carries the whole text composed so far, not just the new character, as the field
    // would hold it.
    const compose = (text: string) => fireEvent.input(field, {target: {value: text}, isComposing: true});
    ['１', '１２３', ''].forEach(compose);
    expect(code).toBe('      ');
    // Going from three digits back to two restores the code from before the composing and types
    // the two anew. Enter then belongs to the input method and hands nothing in.
    ['１', '１２', '１２３', '１２', '１２４'].forEach(compose);
    fireEvent.keyDown(field, {key: 'Enter', isComposing: true});
    fireEvent.compositionEnd(field);
    expect([code, onFulfill.mock.calls.length]).toEqual(['124   ', 0]);
    // As when the form takes the focus away
    onFulfill.mockImplementationOnce(() => void fireEvent.compositionEnd(field));
    // The composing ends inside onFulfill here. The field's text was already recorded before the
    // last digit was typed, so the nested event adds nothing and the code goes off once.
    ['３', '３４５'].forEach(compose);
    expect([code, onFulfill.mock.calls]).toEqual(['124345', [['124345']]]);
});

test('a refused code that is typed over goes off once it is whole', async () => {
    show({start: '111111'});
    // No box is empty, so the caret goes to the first. From there each digit leaves six digits in
    // place, starting with 111111, yet only the one in the last box may hand them in.
    handle.current?.resetFocus();
    await userEvent.keyboard('123456');
    expect(onFulfill.mock.calls).toEqual([['123456']]);
});

test('a code that was handed in too early is gone on with', async () => {
    show();
    await userEvent.keyboard('12{Enter}');
    // Two digits are in, so the caret goes to the first gap, index 2, and not to the start.
    act(() => handle.current?.resetFocus());
    await userEvent.keyboard('3456');
    expect(onFulfill.mock.calls).toEqual([['12    '], ['123456']]);
});

test('a refused code of which a digit was deleted goes off once it is typed anew', async () => {
    show();
    await userEvent.keyboard('111111');
    act(() => handle.current?.resetFocus());
    // Backspace empties the first box and the 2 fills it again. That makes 211111, a complete but
    // mixed code, which is held back because a code has gone off before.
    await userEvent.keyboard('{Backspace}234567');
    expect(onFulfill.mock.calls).toEqual([['111111'], ['234567']]);
});

test('Tab leaves the code at both ends', async () => {
    show({start: '123456'});
    await userEvent.tab();
    expect(document.activeElement?.textContent).toBe('after');
    await userEvent.tab({shift: true});
    // Coming back puts the caret in the last box. Five presses lead to the first one and the sixth
    // leaves the field.
    for (let box = 0; box < 6; box++) {
        await userEvent.tab({shift: true});
    }
    expect(document.activeElement?.textContent).toBe('before');
});

test('a code that is typed while its pane is slow to open is not lost', () => {
    // Browsers insert text this way
    const insert = (_command: string, _hasDialog: boolean, value: string) =>
        fireEvent.input(screen.getByRole('textbox'), {target: {value}});
    Object.assign(document, {execCommand: insert});
    vi.useFakeTimers();
    // Both renders share one tree and differ only in the flag, so the field stays mounted and just
    // its focus effect runs again.
    const paneThat = (didScreenTransitionEnd: boolean) => (
        <LocaleContextProvider>
            <ScreenWrapperStatusContext
                value={{didScreenTransitionEnd, isSafeAreaTopPaddingApplied: false, isSafeAreaBottomPaddingApplied: false}}
            >
                <div role="dialog">
                    <Code />
                </div>
            </ScreenWrapperStatusContext>
        </LocaleContextProvider>
    );
    keepEarlyTyping();
    const {rerender} = renderInTheme(paneThat(false));
    // Rendering comes first, so the field has already asked for the typing to be kept when the
    // general keeping ends.
    endEarlyTyping();
    vi.advanceTimersByTime(2000);
    // The keys go to the body because the field has no focus before the transition ends.
    for (const key of '123456') {
        fireEvent.keyDown(document.body, {key});
    }
    rerender(paneThat(true));
    vi.advanceTimersByTime(100);
    vi.useRealTimers();
    expect(onFulfill.mock.calls).toEqual([['123456']]);
});

test('a press on an empty box goes on where the code does', () => {
    show();
    const row = screen.getByRole('textbox').parentElement;
    assert(row);
    vi.spyOn(row, 'getBoundingClientRect').mockReturnValue({left: 0, width: 600} as DOMRect);
    // Six boxes over a width of 600 put 350 in the box at index 3. As the code is empty, the caret
    // goes to index 0 instead, and the focus that follows leaves it there.
    fireEvent.pointerDown(row, {clientX: 350});
    act(() => screen.getByRole('textbox').focus());
    fireEvent.change(screen.getByRole('textbox'), {target: {value: '123456'}});
    expect(code).toBe('123456');
});

test('an on-screen keypad types and deletes without the focus', () => {
    show({isDisableKeyboard: true});
    // After three digits the next place is index 3, which is empty, so "<" cuts the code at index
    // 2.
    for (const key of ['1', '2', '3', '<']) {
        handle.current?.pressKey(key);
    }
    expect(code.trim()).toBe('12');
    // This input mode tells the browser not to open its own on-screen keyboard.
    expect(screen.getByRole('textbox').getAttribute('inputmode')).toBe('none');
});

import {fireEvent} from '@testing-library/react';
import {expect, onTestFinished, test, vi} from 'vitest';
import {keepDoubleClicks} from './keepDoubleClicks';

test('a double click on a button that goes marks nothing and leaves the focus, and one on words marks them', () => {
    onTestFinished(keepDoubleClicks());
    document.body.innerHTML = '<div class="pressable"><span>Close</span></div><div class="pressable">Next</div><p>words</p><input />';
    const [button, next, words, field] = ['.pressable', '.pressable + .pressable', 'p', 'input'].map((selector) =>
        document.querySelector(selector)!,
    );
    const select = (target: Element) => fireEvent(target, new Event('selectstart', {bubbles: true, cancelable: true}));
    const pressTwice = (first: Element, second: Element) => {
        fireEvent.mouseDown(first, {detail: 1});
        const mayFocus = fireEvent.mouseDown(second, {detail: 2});
        return [mayFocus, select(second)];
    };
    expect(pressTwice(button!, words!)).toEqual([false, false]);
    expect(pressTwice(button!, next!)).toEqual([false, false]);
    expect(pressTwice(words!, words!)).toEqual([true, true]);
    expect(pressTwice(button!, button!)).toEqual([true, true]);
    expect(pressTwice(button!, field!)).toEqual([true, true]);
    fireEvent.mouseDown(words!, {detail: 1});
    expect(select(words!)).toBe(true);
    pressTwice(button!, words!);
    fireEvent.mouseUp(words!, {detail: 2});
    expect(select(field!), 'marked by keys').toBe(true);
});

test('a second click presses no row that has come in between, but a button that was drawn anew, and what was in sight beside a pane', () => {
    onTestFinished(keepDoubleClicks());
    document.body.innerHTML = `
        <div class="pressable">Category<b>Travel</b></div>
        <div class="pressable">Software</div>
        <div class="pressable" aria-label="Sort by amount">Amount</div>
        <div class="pressable" aria-label="Sort by amount, descending">Amount</div>
        <div class="pressable" aria-label="Next"></div>
        <div class="pressable" aria-label="Next"></div>
        <div id="BaseOverlay"><div class="pressable" aria-label="Close"></div></div>`;
    const buttons = [...document.querySelectorAll('.pressable')];
    const press = vi.fn<(button: number) => void>();
    document.body.onclick = ({target}) => press(buttons.indexOf(target as Element));
    const pressTwice = (...places: [first: number, second: number]) => {
        press.mockClear();
        places.forEach((place, before) => {
            const button = buttons[place]!;
            [fireEvent.mouseDown, fireEvent.mouseUp, fireEvent.click].forEach((fire) => fire(button, {detail: before + 1}));
        });
        return press.mock.calls.flat();
    };
    const pairs: Array<[number, number]> = [
        [0, 1],
        [0, 0],
        [2, 3],
        [4, 5],
        [6, 0],
    ];
    expect(pairs.map((pair) => pressTwice(...pair))).toEqual([[0], [0, 0], [2, 3], [4, 5], [6, 0]]);
});

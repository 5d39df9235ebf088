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

test('a second click presses what the first has pressed, a step that stands there anew, and what was seen through a veil, but nothing else', () => {
    onTestFinished(keepDoubleClicks());
    document.body.innerHTML = `
        <div class="pressable">Category<b>Travel</b><div class="pressable">Copy</div></div>
        <div class="pressable">Add to group</div>
        <div class="pressable">Add to group</div>
        <div class="pressable" data-step aria-label="Sort by Amount">Amount</div>
        <div class="pressable" data-step aria-label="Sort by Amount, descending">Amount</div>
        <div class="pressable" data-step aria-label="Back"></div>
        <div class="pressable" data-step aria-label="Next"></div>
        <div data-veil><div class="pressable" aria-label="Close"></div></div>
        <a>Help</a>`;
    const [category, value, copy, add, addNext, amount, amountAnew, back, next, , veil, help] = [...document.body.querySelectorAll('*')];
    const press = vi.fn<(target: EventTarget | null) => void>();
    document.body.onclick = ({target}) => press(target);
    onTestFinished(() => {
        document.body.onclick = null;
    });
    const isSecondHeard = (clicked: Array<Element | undefined>) => {
        clicked.forEach((element, before) => {
            press.mockClear();
            const isVeil = element === veil;
            [...(isVeil ? [] : [fireEvent.mouseDown, fireEvent.mouseUp]), fireEvent.click].forEach((fire) =>
                fire(element!, {detail: before + 1}),
            );
        });
        return press.mock.calls.length > 0;
    };
    const meant = [
        [category, value],
        [amount, amountAnew],
        [veil, category],
    ];
    const stray = [
        [category, copy],
        [category, help],
        [help, category],
        [add, addNext],
        [back, next],
    ];
    expect([...meant, ...stray].map(isSecondHeard)).toEqual([...meant.map(() => true), ...stray.map(() => false)]);
});

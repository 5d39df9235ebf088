import {fireEvent} from '@testing-library/react';
import {expect, onTestFinished, test} from 'vitest';
import {keepDoubleClicks} from './keepDoubleClicks';

test('a double click on a button that goes marks nothing and leaves the focus, but still presses what is there now, and one on words marks them', () => {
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
    expect(pressTwice(button!, next!)).toEqual([true, false]);
    expect(pressTwice(words!, words!)).toEqual([true, true]);
    expect(pressTwice(button!, button!)).toEqual([true, true]);
    expect(pressTwice(button!, field!)).toEqual([true, true]);
    fireEvent.mouseDown(words!, {detail: 1});
    expect(select(words!)).toBe(true);
    pressTwice(button!, words!);
    fireEvent.mouseUp(words!, {detail: 2});
    expect(select(field!), 'marked by keys').toBe(true);
});

import {fireEvent} from '@testing-library/react';
import {expect, onTestFinished, test} from 'vitest';
import {keepDoubleClicks} from './keepDoubleClicks';

test('a double click on a button that goes marks nothing, but still presses what is there now, and one on words marks them', () => {
    onTestFinished(keepDoubleClicks());
    document.body.innerHTML = '<div class="pressable"><span>Close</span></div><p>words</p><input />';
    const [button, words, field] = ['.pressable', 'p', 'input'].map((selector) => document.querySelector(selector)!);
    const mayMark = (first: Element, second: Element) => {
        fireEvent.mouseDown(first, {detail: 1});
        expect(fireEvent.mouseDown(second, {detail: 2})).toBe(true);
        return fireEvent(second, new Event('selectstart', {bubbles: true, cancelable: true}));
    };
    expect([mayMark(button!, words!), mayMark(words!, words!), mayMark(button!, button!), mayMark(button!, field!)]).toEqual([
        false,
        true,
        true,
        true,
    ]);
    fireEvent.mouseDown(words!, {detail: 1});
    expect(fireEvent(words!, new Event('selectstart', {bubbles: true, cancelable: true}))).toBe(true);
    expect(mayMark(button!, words!)).toBe(false);
    fireEvent.mouseUp(words!, {detail: 2});
    const isMarkedByKeys = fireEvent(field!, new Event('selectstart', {bubbles: true, cancelable: true}));
    expect(isMarkedByKeys).toBe(true);
});

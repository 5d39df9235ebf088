import {fireEvent} from '@testing-library/react';
import {expect, onTestFinished, test} from 'vitest';
import {keepDoubleClicks} from './keepDoubleClicks';

test('a double click on a button that goes marks nothing, and one on words still marks them', () => {
    onTestFinished(keepDoubleClicks());
    document.body.innerHTML = '<div class="pressable"><span>Close</span></div><p>words</p><input />';
    const [button, words, field] = ['.pressable', 'p', 'input'].map((selector) => document.querySelector(selector)!);
    const mayMark = (first: Element, second: Element) => {
        fireEvent.mouseDown(first, {detail: 1});
        return fireEvent.mouseDown(second, {detail: 2});
    };
    expect([mayMark(button!, words!), mayMark(words!, words!), mayMark(button!, button!), mayMark(button!, field!)]).toEqual([
        false,
        true,
        true,
        true,
    ]);
});

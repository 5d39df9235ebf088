import {expect, onTestFinished, test, vi} from 'vitest';
import {keepHeldEnter} from './keepHeldEnter';

test('a held Enter is heard once, except where it goes on with the lines of the text it was pressed in', () => {
    onTestFinished(keepHeldEnter());
    document.body.innerHTML = '<div id="button"></div><input /><textarea></textarea><div contenteditable="true"></div>';
    const onKey = vi.fn<(event: KeyboardEvent) => void>();
    document.body.addEventListener('keydown', onKey);
    onTestFinished(() => document.body.removeEventListener('keydown', onKey));
    const press = (selector: string, repeat: boolean) => {
        const event = new KeyboardEvent('keydown', {key: 'Enter', repeat, bubbles: true, cancelable: true});
        document.querySelector(selector)?.dispatchEvent(event);
        return event.defaultPrevented;
    };
    const countHeard = (first: string, then: string) => {
        onKey.mockClear();
        press(first, false);
        const isDropped = press(then, true);
        expect(isDropped).toBe(onKey.mock.calls.length === 1);
        return onKey.mock.calls.length;
    };
    expect([
        countHeard('#button', '#button'),
        countHeard('input', 'input'),
        countHeard('#button', 'textarea'),
        countHeard('textarea', 'textarea'),
        countHeard('[contenteditable]', '[contenteditable]'),
    ]).toEqual([1, 1, 1, 2, 2]);
});

test('the second press of a double Enter is not heard in the field that takes the place of the first, unless something was typed there', () => {
    onTestFinished(keepHeldEnter());
    const press = (field: Element) => field.dispatchEvent(new KeyboardEvent('keydown', {key: 'Enter', bubbles: true, cancelable: true}));
    const pressTwice = (between: (first: Element, second: Element) => void) => {
        document.body.innerHTML = '<textarea></textarea><textarea></textarea>';
        const [first, second] = document.querySelectorAll('textarea');
        press(first!);
        between(first!, second!);
        return press(second!);
    };
    expect(pressTwice((first) => first.remove())).toBe(false);
    expect(pressTwice(() => {})).toBe(true);
    const isHeard = pressTwice((first, second) => {
        first.remove();
        second.dispatchEvent(new Event('input', {bubbles: true}));
    });
    expect(isHeard).toBe(true);
});

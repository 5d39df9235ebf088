/*
 * Plays presses and clicks on small made-up pages to pin down when keepDoubleClicks lets a later
 * click of a series through. Focus and marking come first, then which clicks reach the page, then
 * the time between presses. Each test passes the returned stop function to onTestFinished, so its
 * listeners don't act in the next one.
 */
import {fireEvent} from '@testing-library/react';
import {beforeEach, expect, onTestFinished, test, vi} from 'vitest';
import {keepDoubleClicks} from './keepDoubleClicks';

beforeEach(() => {
    // Null says that the button of the first click no longer stands there. The second test
    // replaces this, so it is set anew each time.
    document.elementFromPoint = () => null;
});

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
    // A stray press blocks marking only until its mouseup; a selectstart after that has another
    // cause and goes through.
    pressTwice(button!, words!);
    fireEvent.mouseUp(words!, {detail: 2});
    expect(select(field!), 'marked by keys').toBe(true);
});

test('a second click presses what was there, a step that stands there anew, and what was seen through a veil, but nothing else', () => {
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
        <a>Help</a>
        <input />`;
    const elements = [...document.body.querySelectorAll('*')] as [Element, ...Element[]];
    // In document order; the gap skips the data-veil wrapper, and veil is the pressable inside it.
    const [category, value, copy, add, addNext, amount, amountAnew, back, next, , veil, help, date] = elements;
    const press = vi.fn<(target: EventTarget | null) => void>();
    document.body.onclick = ({target}) => press(target);
    onTestFinished(() => {
        document.body.onclick = null;
    });
    const click = (element: Element, detail: number, pressedOn = element) => {
        // The veil gets a click without a mousedown, so the last heard button is forgotten and the
        // next click has nothing to differ from.
        if (element !== veil) {
            fireEvent.mouseDown(pressedOn, {detail});
            fireEvent.mouseUp(element, {detail});
        }
        fireEvent.click(element, {detail});
    };
    /** The third one is what stands by then where the first click was. */
    const isSecondHeard = ([first, second, there = second]: Array<Element | undefined>) => {
        click(first!, 1);
        press.mockClear();
        document.elementFromPoint = () => there!;
        click(second!, 2);
        return press.mock.calls.length > 0;
    };
    // Value lies inside category and so finds the same button. Both amounts are steps and are
    // named by their equal text, not by their differing labels. In the last row the first button
    // still stands where it was clicked.
    const meant = [
        [category, value],
        [amount, amountAnew],
        [veil, category],
        [add, addNext, add],
    ];
    // Add and addNext share a name but are no steps and follow too quickly; back and next have no
    // text, so their labels tell them apart.
    const stray = [
        [category, copy],
        [category, help],
        [help, category],
        [add, addNext],
        [back, next],
        [date, category],
    ];
    expect([...meant, ...stray].map(isSecondHeard)).toEqual([...meant.map(() => true), ...stray.map(() => false)]);

    // The press begins on add but the click lands on the body, which also makes the last heard
    // button forgotten.
    click(document.body, 1, add);
    press.mockClear();
    click(addNext!, 2);
    expect(press, 'drawn anew while it was pressed').toHaveBeenCalled();
});

test('whoever goes on clicking steadily presses what has come with the same name, and nothing else', () => {
    onTestFinished(keepDoubleClicks());
    document.body.innerHTML =
        '<div class="pressable">Next</div><div class="pressable">Next</div><div class="pressable" data-step></div><div class="pressable" data-step></div>';
    const [first, next, step, nextStep] = document.body.children;
    const areHeard = (...clicks: Array<[timeStamp: number, button: Element | undefined]>) =>
        clicks.map(([timeStamp, button], index) => {
            const event = new MouseEvent('mousedown', {detail: index + 1, bubbles: true, cancelable: true});
            Object.defineProperty(event, 'timeStamp', {value: timeStamp});
            button!.dispatchEvent(event);
            return fireEvent.click(button!, {detail: index + 1});
        });
    // Dropped presses don't restart the time: 450 is still measured from 0 and fails, while 800 is
    // past the 500 and passes.
    expect(areHeard([0, first], [400, next], [450, next], [800, next])).toEqual([true, false, false, true]);
    // The press at 400 is heard and restarts the time: 800 comes 400 later, 1000 comes 600 later.
    expect(areHeard([0, first], [400, first], [800, next], [1000, next])).toEqual([true, true, false, true]);
    // Without text or label both steps are named null and so match. At 900 the press is steady,
    // but "Next" is another name.
    expect(areHeard([0, step], [300, nextStep], [600, next], [900, next])).toEqual([true, true, false, false]);
});

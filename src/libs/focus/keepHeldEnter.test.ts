/*
 * Sends Enter presses to small pages and checks which of them keepHeldEnter lets through: held
 * ones, quick ones after the focus has moved, and steady ones. A dropped press is stopped at the
 * document on the way down, so it shows both as a prevented default and as a listener on the body
 * that hears nothing.
 */
import {expect, onTestFinished, test, vi} from 'vitest';
import {keepHeldEnter} from './keepHeldEnter';

/** Whatever was pressed before has nothing to do with the next press. */
const type = (element: Element = document.body) => element.dispatchEvent(new Event('input', {bubbles: true}));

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
        // Makes the first press of each pair count as a new one. Otherwise the textarea of the
        // fourth pair would lose it, coming less than 500 ms after the Enter on the button.
        type();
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

const writeEmoji = () => {
    // Setting the value by code fires no input event, so only the comparison with the texts read
    // at the last heard Enter can notice it.
    document.querySelector<HTMLTextAreaElement>('#composer')!.value = '🎉';
};

// Here #next and #step are inert, so their texts are not read at the first press. #step is heard
// because it is a plain input reached from another field; a textarea reached the same way is not.
test.each([
    ['a button', 'div', '#composer', () => {}, false],
    ['a search, to another page', 'input', '#next', () => {}, false],
    ['a step, to one that is filled already', 'input', '#step', () => {}, true],
    ['a message that was edited', '#edited', '#composer', (edited: Element) => edited.remove(), false],
    ['a search for a reaction, or for the chat that is open', 'input', '#composer', () => {}, false],
    ['a search for an emoji', 'input', '#composer', () => writeEmoji(), true],
    ['a button, with something typed', 'div', '#composer', () => type(), true],
])('after %s, the next presses of a quick Enter are heard in the field that has the focus, or not', (_name, from, to, lead, isHeard) => {
    onTestFinished(keepHeldEnter());
    document.body.innerHTML =
        '<div></div><input /><textarea id="edited"></textarea><textarea id="composer"></textarea><main inert><textarea id="next"></textarea><input id="step" /></main>';
    const [first, field] = [from, to].map((selector) => document.querySelector(selector)!) as [Element, Element];
    const press = (element: Element) =>
        element.dispatchEvent(new KeyboardEvent('keydown', {key: 'Enter', bubbles: true, cancelable: true}));
    press(first);
    // Has to follow the first press, which reads the fields' texts and starts the time that an
    // input event ends.
    lead(first);
    // A dropped press doesn't make the field the pressed one, so the second is dropped too; a
    // heard one does, so the second is heard.
    expect([press(field), press(field)]).toEqual([isHeard, isHeard]);
});

test('whoever goes on pressing Enter steadily is heard again', () => {
    onTestFinished(keepHeldEnter());
    document.body.innerHTML = '<div></div><textarea></textarea>';
    const [button, field] = document.body.children;
    const isHeardAt = (timeStamp: number, element = field!) => {
        const event = new KeyboardEvent('keydown', {key: 'Enter', bubbles: true, cancelable: true});
        Object.defineProperty(event, 'timeStamp', {value: timeStamp});
        return element.dispatchEvent(event);
    };
    type();
    // The press dropped at 400 starts no time of its own: 800 is measured from 0, not from 400,
    // which would be too soon again.
    expect([isHeardAt(0, button), isHeardAt(400), isHeardAt(800)]).toEqual([true, false, true]);
});

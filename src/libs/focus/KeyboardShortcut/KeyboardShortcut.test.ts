/*
 * Sends made-up key events through the page and compares which subscribers answer, and in what
 * order. Subscribers add their names to a shared list that is emptied before each test. The chains
 * belong to the module and outlast a test, so each subscription is ended afterwards.
 */
import {afterEach, beforeEach, expect, it} from 'vitest';
import CONST from '@src/constants/CONST';
import {KeyboardShortcut} from './index';
import type {Shortcut, ShortcutOptions} from './index';

const {ENTER, ESCAPE, MARK_ALL_MESSAGES_AS_READ, SEARCH} = CONST.KEYBOARD_SHORTCUTS;

let calls: string[] = [];
let endings: Array<() => void> = [];

function listen(name: string, options?: ShortcutOptions, shortcut: Shortcut = ESCAPE) {
    endings.push(KeyboardShortcut.subscribe(shortcut, () => calls.push(name), options));
}

function press(key: string, options: KeyboardEventInit = {}, target: HTMLElement = document.body) {
    // Has to bubble, as the key listener sits on the document, and to be cancelable, or
    // defaultPrevented would stay false.
    const event = new KeyboardEvent('keydown', {key, bubbles: true, cancelable: true, ...options});
    target.dispatchEvent(event);
    return event;
}

beforeEach(() => {
    calls = [];
});
afterEach(() => {
    endings.forEach((end) => end());
    endings = [];
    document.body.innerHTML = '';
});

// Each newcomer goes to the front, and priority 1 puts second just behind new. The function of new
// is asked before its callback runs, while calls is still empty; asked afterwards it would end the
// chain there.
it('gives a key to the latest subscriber, and on as long as they let it through', () => {
    listen('oldest');
    listen('old', {shouldBubble: true});
    listen('new', {shouldBubble: () => calls.length === 0});
    listen('second', {priority: 1, shouldBubble: true});
    expect(press('Escape').defaultPrevented).toBe(true);
    expect(calls).toEqual(['new', 'second', 'old', 'oldest']);
});

// The two in front are passed over, one for its excluded node and one for the field. A subscriber
// that is passed over doesn't end the chain, though it lets nothing bubble.
it('leaves keys to text fields unless a subscriber wants them there', () => {
    const input = document.body.appendChild(document.createElement('textarea'));
    listen('everywhere', {captureOnInputs: true});
    listen('outside fields');
    listen('not in text areas', {captureOnInputs: true, excludedNodes: ['TEXTAREA']});
    press('Escape', {}, input);
    expect(calls).toEqual(['everywhere']);
});

// Only named inputs fall back to their plain trigger, so Shift with Enter counts as Enter, while k
// needs exactly its own modifiers. Both keys pressed during a composition are dropped.
it('tells keys apart by their modifiers, and lets a modified Enter or Escape count as the plain key', () => {
    listen('search', {}, SEARCH);
    listen('enter', {}, ENTER);
    listen('escape');
    listen('read all', {}, MARK_ALL_MESSAGES_AS_READ);
    press('k');
    press('k', {ctrlKey: true});
    press('k', {ctrlKey: true, shiftKey: true});
    press('Enter', {shiftKey: true});
    press('Escape', {altKey: true});
    press('Enter', {isComposing: true});
    press('k', {ctrlKey: true, isComposing: true});
    expect(calls).toEqual(['search', 'enter', 'escape']);
});

it('hears a held key once, unless it moves something', () => {
    listen('search', {}, SEARCH);
    listen('down', {}, CONST.KEYBOARD_SHORTCUTS.ARROW_DOWN);
    for (const repeat of [false, true, true]) {
        // Repeats are prevented too, although the callback is skipped, so that the browser doesn't
        // act on the held key itself.
        expect(press('k', {ctrlKey: true, repeat}).defaultPrevented).toBe(true);
        press('ArrowDown', {repeat});
    }
    expect(calls).toEqual(['search', 'down', 'down', 'down']);
});

// Subscribers and events find each other by this name, so the modifiers are sorted first: CONTROL
// comes before Shift.
it('names a key with its modifiers the same in whatever order they come', () => {
    expect(KeyboardShortcut.getDisplayName('k', ['Shift', 'CONTROL'])).toBe('Ctrl + Shift + K');
    expect(KeyboardShortcut.getDisplayName(' ', [])).toBe('Space');
});

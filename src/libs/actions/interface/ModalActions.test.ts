/*
 * Checks in which order registered modals are closed and when the callback after them runs. The
 * list of modals lives in the module and outlasts a test, so open() keeps what takes each entry
 * off again, and afterEach uses it. No real modal is shown: a test calls onModalDidClose itself to
 * say that one is gone.
 */
import {afterEach, beforeEach, expect, it} from 'vitest';
import {areAllModalsHidden, close, closeTop, onModalDidClose, setCloseModal} from './ModalActions';

let calls: string[] = [];
let removers: Array<() => void> = [];

function open(...names: string[]) {
    for (const name of names) {
        removers.push(setCloseModal((isNavigating) => calls.push(`${name} ${isNavigating}`)));
    }
}

beforeEach(() => {
    calls = [];
    removers = [];
});
afterEach(() => {
    removers.forEach((remove) => remove());
});

it('closes the topmost modal, or one that lies further down', () => {
    open('a', 'b', 'c');
    closeTop();
    // With a and b left, 1 - 5 is raised to 0, so the oldest is closed.
    closeTop(5);
    expect(calls).toEqual(['c undefined', 'a undefined']);
    removers.forEach((remove) => remove());
    expect(areAllModalsHidden()).toBe(true);
});

it('closes one modal after the other, then calls back once', () => {
    open('a', 'b', 'c');
    close(() => calls.push('done'), false, true);
    expect(calls).toEqual(['c false']);
    onModalDidClose();
    onModalDidClose();
    expect(calls).toEqual(['c false', 'b false', 'a false']);
    // The third call finds the list empty and runs the callback; the fourth finds no callback.
    onModalDidClose();
    onModalDidClose();
    expect(calls.slice(3)).toEqual(['done']);
});

it('leaves the modals below open unless all are to be closed, and calls back at once where none is open', () => {
    close(() => calls.push('at once'));
    open('a', 'b');
    close(() => calls.push('after b'));
    onModalDidClose();
    expect(calls).toEqual(['at once', 'b true', 'after b']);
    expect(areAllModalsHidden()).toBe(false);
});

it('keeps the next callback when the one before asks for another closing', () => {
    open('a', 'b');
    close(() => close(() => calls.push('second')));
    onModalDidClose();
    onModalDidClose();
    expect(calls).toEqual(['b true', 'a true', 'second']);
});

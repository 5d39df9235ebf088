// @vitest-environment happy-dom
import {beforeEach, expect, it} from 'vitest';
import CONST from '@src/constants/CONST';
import {ModalFocusManager} from './ModalFocusManager';

const {DELETE, PRESERVE} = CONST.MODAL.RESTORE_FOCUS_TYPE;

let field: HTMLInputElement;

/**
 * Saving the state also blurs the field, so a second modal opened right after finds nobody typing.
 */
function open() {
    const id = ModalFocusManager.getId();
    ModalFocusManager.saveFocusState(id);
    return id;
}

beforeEach(() => {
    field = document.body.appendChild(document.createElement('input'));
    field.focus();
});

// Only lower has the field on record. When it goes first, from underneath, it hands the field to
// upper and leaves the focus alone; upper then gives it back.
it('gives the caret back when the last of several modals has gone, whichever went first', () => {
    const [lower, upper] = [open(), open()];
    ModalFocusManager.restoreFocusState(lower);
    expect(document.activeElement).toBe(document.body);
    ModalFocusManager.restoreFocusState(upper);
    expect(document.activeElement).toBe(field);
});

// The saved field is focused only if no other field holds the focus, unless the caller asks to
// ignore that.
it('leaves the caret to a field that has taken it by now', () => {
    const id = open();
    const next = document.body.appendChild(document.createElement('textarea'));
    next.focus();
    ModalFocusManager.restoreFocusState(id);
    expect(document.activeElement).toBe(next);
});

// After DELETE the next modal finds no record, as the field was blurred. After PRESERVE the record
// of the closed modal stays, and the next modal, which interrupted nothing itself, falls back to
// it.
it('forgets the field, or keeps it until the next modal closes, as it is told', () => {
    ModalFocusManager.restoreFocusState(open(), false, DELETE);
    ModalFocusManager.restoreFocusState(open());
    expect(document.activeElement).toBe(document.body);
    field.focus();
    ModalFocusManager.restoreFocusState(open(), false, PRESERVE);
    expect(document.activeElement).toBe(document.body);
    ModalFocusManager.restoreFocusState(open());
    expect(document.activeElement).toBe(field);
});

it('knows the field that a press on a button has taken the focus from', () => {
    // Has to come before the blur: the modal prefers this saved field to whatever has the focus
    // when it opens.
    ModalFocusManager.saveFocusedInput();
    field.blur();
    ModalFocusManager.restoreFocusState(open());
    expect(document.activeElement).toBe(field);
});

// Without an id, the newest entry is meant at the time of the call: first upper, and lower once
// upper is gone. With no entry left, the promise is settled already, so the last wait ends.
it('lets those who want the focus wait for the newest modal', async () => {
    const [lower, upper] = [1001, 1002];
    ModalFocusManager.resetReadyToFocus(lower);
    ModalFocusManager.resetReadyToFocus(upper);
    const order: string[] = [];
    const waiting = [
        ModalFocusManager.isReadyToFocus().then(() => order.push('upper')),
        ModalFocusManager.isReadyToFocus(lower).then(() => order.push('lower')),
    ];
    ModalFocusManager.setReadyToFocus();
    await waiting[0];
    expect(order).toEqual(['upper']);
    ModalFocusManager.setReadyToFocus(lower);
    await Promise.all([...waiting, ModalFocusManager.isReadyToFocus()]);
    expect(order).toEqual(['upper', 'lower']);
});

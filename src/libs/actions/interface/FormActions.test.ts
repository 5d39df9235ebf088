/*
 * Checks how a form's errors and drafts are stored, and above all that typed text survives a
 * window that closes before the store has written it. For that, the last test copies the notes in
 * localStorage right after typing, lets the store finish, empties the drafts, puts the copy back
 * and calls takeUpUnstoredValues, as a new window would.
 */
import {beforeAll, expect, it} from 'vitest';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {
    clearDraftValues,
    clearErrorFields,
    clearErrors,
    setDraftValues,
    setErrorFields,
    setErrors,
    takeUpUnstoredValues,
} from './FormActions';

const FORM = LODEXKEYS.FORMS.DEBUG_DETAILS_FORM;
const DRAFT = LODEXKEYS.FORMS.DEBUG_DETAILS_FORM_DRAFT;
const SECRET_FORM = LODEXKEYS.FORMS.PERSONAL_BANK_ACCOUNT_FORM;
const SECRET_DRAFT = LODEXKEYS.FORMS.PERSONAL_BANK_ACCOUNT_FORM_DRAFT;

// Only the bank account draft is declared secret, which is what keeps its values out of the notes.
beforeAll(() => Lodex.init({keys: LODEXKEYS, secretKeys: [SECRET_DRAFT]}));

it('clears what the server said without touching the rest of the form', async () => {
    await Lodex.merge(FORM, {isLoading: true});
    setErrors(FORM, {'1': 'failed'});
    setErrorFields(FORM, {merchant: {'2': 'wrong'}});
    clearErrors(FORM);
    expect(await Lodex.get(FORM)).toEqual({isLoading: true, errorFields: {merchant: {'2': 'wrong'}}});
    clearErrorFields(FORM);
    expect(await Lodex.get(FORM)).toEqual({isLoading: true});
});

it('adds typed values to the draft, which goes as a whole', async () => {
    await setDraftValues(FORM, {merchant: 'Café'});
    await setDraftValues(FORM, {comment: 'Lunch'});
    expect(await Lodex.get(DRAFT)).toEqual({merchant: 'Café', comment: 'Lunch'});
    await setDraftValues(FORM, undefined);
    expect(await Lodex.get(DRAFT)).toBeNull();
    await setDraftValues(FORM, {merchant: 'Café'});
    clearDraftValues(FORM);
    expect(await Lodex.get(DRAFT)).toBeNull();
});

const room = (description: string | null) => setDraftValues(FORM, {room: {description}});

// Each row types something and names the draft expected after the restart. In the row of the
// author, account 2 is signed in by then and must not get what account 1 typed.
it.each<[string, () => unknown, unknown]>([
    ['goes on', () => room('Trains'), {room: {description: 'Trains'}}],
    ['goes on as it was typed last', () => [room('Trains'), room('Trains only')], {room: {description: 'Trains only'}}],
    ['goes on beside others', () => [room('Trains'), setDraftValues(FORM, {name: ''})], {room: {description: 'Trains'}, name: ''}],
    ['stays away once it is saved', () => [room('Trains'), setDraftValues(FORM, {room: null})], null],
    ['stays away once it is as before', () => [room('Trains'), room(null)], null],
    ['stays away with the draft', () => [room('Trains'), clearDraftValues(FORM)], null],
    ['waits for its author', () => [room('Trains'), Lodex.set(LODEXKEYS.SESSION, {accountID: 2})], null],
    ['leaves no secret behind', () => setDraftValues(SECRET_FORM, {accountNumber: '1111222233330000'}), null],
])('what was typed before a window closed %s', async (_name, type, draft) => {
    await Lodex.set(LODEXKEYS.SESSION, {accountID: 1});
    // The store keeps a word of its own there
    const known = localStorage.length;
    // Not awaited on purpose: the copy on the next line has to be taken while the notes are still
    // there.
    type();
    const left = Object.entries<string>(localStorage);
    expect(JSON.stringify(left)).not.toContain('1111');
    // The notes have to disappear by themselves once the store has caught up, which brings the
    // number of entries back to where it was.
    await expect.poll(() => localStorage.length).toBe(known);
    // Empties the drafts as if the write had never reached the disk, so whatever is found later
    // comes from the notes.
    await Lodex.multiSet({[DRAFT]: null, [SECRET_DRAFT]: null});
    left.forEach(([key, text]) => localStorage.setItem(key, text));
    takeUpUnstoredValues();
    expect(await Lodex.get(DRAFT)).toEqual(draft);
    localStorage.clear();
});

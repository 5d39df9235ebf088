/*
 * Tests the composer field together with the hook that appends returned text, in a small parent
 * that holds the value as a real composer would. The cases cover emoji codes, composition by an
 * input method, undo, and text that arrives while somebody writes. Emoji names and the locale
 * outlast a single test, so each test that changes the locale has to put it back.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {useEffect, useRef, useState} from 'react';
import {beforeAll, expect, test, vi} from 'vitest';
import Lodex from '@lodex';
import type {TextInputElement, TextSelection} from '@src/components/controls/TextInput/types';
import {renderWithLayers} from '@src/components/layers/Modal/renderWithLayers';
import LODEXKEYS from '@src/constants/LODEXKEYS';
// Fetched here, so that the time it takes does not count as the time of a test
import '@src/languages/es';
import {addToComposer} from '@src/libs/actions/reports/ReportChatActions';
import {loadEmojis} from '@src/libs/text/EmojiUtils';
import {ComposerField} from './ComposerField';
import {useAppendedText} from './useAppendedText';

/**
 * Set by the mounted composer, so that a test can replace the value from outside, as a draft from
 * another window would.
 */
let bringDraft: (text: string) => void;

function Composer() {
    const input = useRef<TextInputElement>(null);
    const [value, setValue] = useState('');
    // Holds the newest text at once, while the state waits for the next render; the appending hook
    // reads it from here.
    const valueRef = useRef(value);
    const [selection, setSelection] = useState<TextSelection>();
    const change = (text: string, newSelection?: TextSelection) => {
        valueRef.current = text;
        setValue(text);
        // A change without a selection keeps the current one.
        setSelection((current) => newSelection ?? current);
    };
    useAppendedText('1', input, valueRef);
    useEffect(() => {
        bringDraft = setValue;
    }, []);
    return <ComposerField ref={input} value={value} selection={selection} onChangeComment={change} accessibilityLabel="Message" />;
}

/** What the browser does for `insertText`. */
function insertText(_command: string, _hasUI: boolean, text: string) {
    // Finds the field by role, so a test may have just one textbox on the page.
    const field = screen.getByRole<HTMLTextAreaElement>('textbox');
    // Replaces the selected range, or inserts at the caret when start and end are equal.
    const value = field.value.slice(0, field.selectionStart) + text + field.value.slice(field.selectionEnd);
    return fireEvent.input(field, {target: {value}});
}

beforeAll(() => {
    Object.assign(document, {execCommand: insertText});
    // The callback is dropped, so work put off until the browser is idle does not run during these
    // tests.
    vi.stubGlobal('requestIdleCallback', () => 0);
    vi.stubGlobal('cancelIdleCallback', () => {});
});

test('an English code becomes an emoji at once, so that no message goes without, and one in another language when its names are there', async () => {
    await act(() => Lodex.set(LODEXKEYS.NVP_PREFERRED_LOCALE, 'es'));
    renderWithLayers(<Composer />);
    const field = await screen.findByRole<HTMLTextAreaElement>('textbox');
    fireEvent.input(field, {target: {value: ':fuego: :joy:'}});
    // The Spanish names are still loading, so :fuego: stays as typed while :joy: is replaced, with
    // a space added behind it.
    expect(field.value).toBe(':fuego: 😂 ');
    await waitFor(() => expect(field.value).toBe('🔥 😂 '));
    // The store is shared by the tests in this file, and the later ones expect English.
    await act(() => Lodex.set(LODEXKEYS.NVP_PREFERRED_LOCALE, 'en'));
});

test('a space typed behind a new emoji is the one that came with it, or keeps the next word apart', async () => {
    await loadEmojis('en');
    renderWithLayers(<Composer />);
    const field = await screen.findByRole<HTMLTextAreaElement>('textbox');
    // The emoji brings its own space, and the one typed next is absorbed: one space, not two,
    // precedes "end".
    await userEvent.type(field, 'start :joy: end');
    expect(field.value).toBe('start 😂 end');
    await userEvent.type(field, ':joy: mid', {initialSelectionStart: 5, initialSelectionEnd: 5});
    expect(field.value).toBe('start😂 mid 😂 end');
    // Typing "or" directly behind the code still leaves a space before it, the one that came with
    // the emoji.
    await userEvent.type(field, ' :joy:or', {initialSelectionStart: 5, initialSelectionEnd: 5});
    expect(field.value).toBe('start 😂 or😂 mid 😂 end');
});

test('nothing changes the text that an input method composes, and all comes once it is done', async () => {
    renderWithLayers(<Composer />);
    const field = await screen.findByRole<HTMLTextAreaElement>('textbox');
    act(() => field.focus());
    fireEvent.compositionStart(field);
    fireEvent.input(field, {target: {value: ':joy: とう'}, isComposing: true});
    // Appended text has to wait for the composition to end, whereas the draft on the next line
    // does not show up in the final value.
    act(() => addToComposer('1', 'Never sent'));
    act(() => bringDraft('From another window'));
    expect(field.value).toBe(':joy: とう');
    fireEvent.compositionEnd(field);
    await waitFor(() => expect(field.value).toBe('😂 とう\nNever sent'));
});

test('Ctrl+Z takes back what an input method has written, and brings none of the letters that it was made of', async () => {
    renderWithLayers(<Composer />);
    const field = await screen.findByRole<HTMLTextAreaElement>('textbox');
    await userEvent.type(field, 'ok ');
    fireEvent.compositionStart(field);
    // Three steps of one composition. A single undo must go back to "ok " and not stop at "ok ni".
    ['ok n', 'ok ni', 'ok 你'].forEach((value) => fireEvent.input(field, {target: {value}, isComposing: true}));
    fireEvent.compositionEnd(field);
    await userEvent.keyboard('{Control>}z{/Control}');
    expect(field.value).toBe('ok ');
});

test('a text that waits for an input method is not lost with the field', async () => {
    const {unmount} = renderWithLayers(<Composer />);
    const field = await screen.findByRole<HTMLTextAreaElement>('textbox');
    act(() => field.focus());
    fireEvent.compositionStart(field);
    act(() => addToComposer('1', 'Never sent'));
    // The field loses focus and is unmounted without a compositionEnd, so the waiting text has no
    // field left to go to and must turn up in the stored draft.
    act(() => field.blur());
    unmount();
    await waitFor(() => expect(Lodex.getCached(`${LODEXKEYS.DARUZUZION.REPORT_DRAFT_COMMENT}1`)).toBe('Never sent'));
});

test('a text that comes back leaves the caret with whoever writes', async () => {
    renderWithLayers(<Composer />);
    const field = await screen.findByRole<HTMLTextAreaElement>('textbox');
    act(() => field.focus());
    fireEvent.input(field, {target: {value: 'On my '}});
    act(() => addToComposer('1', 'Never sent'));
    // The text is added on a new line behind what was written, and the caret stays at 6, the end
    // of "On my ".
    expect([field.value, field.selectionStart]).toEqual(['On my \nNever sent', 'On my '.length]);
});

/*
 * Runs the hook on a real text area in the document and compares the field's value after a made-up
 * paste event. Each test starts from the same text with its last word selected, so a paste either
 * replaces that word or turns it into a link.
 */
import {renderHook} from '@testing-library/react';
import {afterEach, beforeEach, expect, it, vi} from 'vitest';
import {useHtmlPaste} from './useHtmlPaste';

let field: HTMLTextAreaElement;
const onInput = vi.fn<() => void>();

beforeEach(() => {
    field = document.body.appendChild(document.createElement('textarea'));
    field.addEventListener('input', onInput);
    field.value = 'see docs';
    // `handlePaste` ignores a paste unless its field is the active element.
    field.focus();
    // Characters 4 to 8 of "see docs" are "docs".
    field.setSelectionRange(4, 8);
});
afterEach(() => {
    field.remove();
    onInput.mockClear();
});

function paste(data: Record<string, string>, maxLength?: number) {
    const {result} = renderHook(() => useHtmlPaste({current: field}, undefined, false, maxLength));
    const event = new Event('paste', {cancelable: true});
    // A plain event is given the clipboard; a type that is not listed reads as an empty string,
    // which leads to the plain text.
    result.current.handlePaste(Object.assign(event, {clipboardData: {getData: (type: string) => data[type] ?? ''}}) as ClipboardEvent);
    return field.value;
}

it.each([
    ['formatted text as markdown', {'text/html': '<strong>now</strong>', 'text/plain': 'now'}, 'see *now*'],
    ['an address over words as a link', {'text/plain': 'https://example.com'}, 'see [docs](https://example.com)'],
    [
        'an address that was copied with its looks over words as a link, too',
        {'text/html': '<a href="https://e.com/a"><i>https://e.com/a</i></a>', 'text/plain': 'https://e.com/a'},
        'see [docs](https://e.com/a)',
    ],
    ['the text of HTML that says nothing', {'text/html': '<img src="file:///C:/a.png">', 'text/plain': 'a'}, 'see a'],
    ['copied emoji as text', {'text/html': '<img src="a.png" data-stringify-type="emoji">', 'text/plain': '🙂'}, 'see 🙂'],
])('pastes %s', (_, data, expected) => expect(paste(data)).toBe(expected));

// With a limit of 8, "see " leaves 4 characters once "docs" is replaced, so "manual" is cut to
// "manu". The field is then full, and the second paste must not even fire an input event.
it('counts the selected text as room, and changes nothing without room', () => {
    expect(paste({'text/plain': 'manual'}, 8)).toBe('see manu');
    expect(onInput).toHaveBeenCalledTimes(1);
    expect(paste({'text/plain': 'more'}, 8)).toBe('see manu');
    expect(onInput).toHaveBeenCalledTimes(1);
});

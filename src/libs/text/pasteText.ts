export type TextField = HTMLInputElement | HTMLTextAreaElement;

/** The browser takes long for every line that can be undone; hundreds of them would hold up the window for seconds. */
const MOST_UNDOABLE_LINES = 100;

/** Puts a text in place of what is selected in the field in use, cut to the room that the field has. A full field stays as it is. */
export function pasteText(field: TextField, text: string, maxLength: number) {
    const {selectionStart, selectionEnd, value} = field;
    const start = selectionStart ?? value.length;
    const end = selectionEnd ?? start;
    const room = maxLength - value.length + end - start;
    if (room <= 0) {
        return;
    }
    const inserted = text.slice(0, room);
    const isShort = inserted.split('\n').length <= MOST_UNDOABLE_LINES;
    // Only what the browser itself inserts can be undone
    // oxlint-disable-next-line typescript/no-deprecated -- nothing has taken its place
    if (!isShort || !document.execCommand?.('insertText', false, inserted)) {
        field.setRangeText(inserted, start, end, 'end');
        field.dispatchEvent(new InputEvent('input', {bubbles: true, inputType: 'insertFromPaste'}));
    }
}

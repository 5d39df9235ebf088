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
    // Only what the browser itself inserts can be undone, and it inserts where the focus is
    const isInUse = document.activeElement === field;
    // Deprecated, but nothing has taken its place.
    if (!isShort || !isInUse || !document.execCommand?.('insertText', false, inserted)) {
        field.setRangeText(inserted, start, end, 'end');
        field.dispatchEvent(new InputEvent('input', {bubbles: true, inputType: 'insertFromPaste'}));
    }
}

/** Gives a field another text as the user's own hand would: its change handler hears of it. */
export function setText(field: TextField, text: string) {
    // React passes over an event when the text was set through the element's own property
    const {prototype} = field instanceof HTMLTextAreaElement ? HTMLTextAreaElement : HTMLInputElement;
    Reflect.set(prototype, 'value', text, field);
    field.dispatchEvent(new Event('input', {bubbles: true}));
}

/** Puts a text in place of a part of a field's text, in a way that can be undone. The caret goes behind it. */
export function replaceText(field: TextField, start: number, end: number, text: string) {
    field.focus({preventScroll: true});
    field.setSelectionRange(start, end);
    pasteText(field, text, Infinity);
}

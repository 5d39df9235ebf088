/** Shows the end of a field's text and, unless told otherwise, puts the caret there. */
export function moveCaretToEndAndScroll(field: HTMLInputElement | HTMLTextAreaElement, shouldMoveCaret = true) {
    if (shouldMoveCaret) {
        field.setSelectionRange(field.value.length, field.value.length);
    }
    field.scrollTop = field.scrollHeight;
}

function announceInput(field: HTMLElement) {
    field.dispatchEvent(new InputEvent('input', {bubbles: true, inputType: 'insertFromPaste'}));
}

/** Scrolls a field so that its caret is in sight. */
function revealCaret(field: HTMLElement) {
    const selection = window.getSelection();
    if (!selection?.rangeCount) {
        return;
    }
    const caret = selection.getRangeAt(0).getBoundingClientRect();
    const frame = field.getBoundingClientRect();
    field.scrollTo({
        left: Math.max(0, caret.left - frame.left + field.scrollLeft - field.clientWidth / 2),
        top: Math.max(0, caret.top - frame.top + field.scrollTop - field.clientHeight / 2),
    });
}

function pasteIntoEditable(field: HTMLElement, text: string, maxLength: number): boolean {
    const selection = window.getSelection();
    const range = selection?.rangeCount ? selection.getRangeAt(0) : undefined;
    const room = maxLength - (field.textContent?.length ?? 0) + (range?.toString().length ?? 0);
    if (!selection || !range || room <= 0) {
        return false;
    }
    range.deleteContents();
    range.insertNode(document.createTextNode(text.slice(0, room)));
    range.collapse(false);
    selection.removeAllRanges();
    selection.addRange(range);
    return true;
}

function pasteIntoTextField(field: HTMLInputElement | HTMLTextAreaElement, text: string, maxLength: number): boolean {
    const start = field.selectionStart ?? field.value.length;
    const end = field.selectionEnd ?? start;
    const room = maxLength - field.value.length + end - start;
    if (room <= 0) {
        return false;
    }
    field.setRangeText(text.slice(0, room), start, end, 'end');
    return true;
}

/** Puts a text in place of a field's selection, cut to the room that the field has. A full field stays as it is. */
export function pasteText(field: HTMLElement, text: string, maxLength: number) {
    const isTextField = field instanceof HTMLInputElement || field instanceof HTMLTextAreaElement;
    const hasChanged = isTextField ? pasteIntoTextField(field, text, maxLength) : pasteIntoEditable(field, text, maxLength);
    if (!hasChanged) {
        return;
    }
    announceInput(field);
    if (!isTextField) {
        requestAnimationFrame(() => revealCaret(field));
    }
}

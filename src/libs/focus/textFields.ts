/**
 * Moves the view or the caret of an element to its end, doing nothing for elements that lack what
 * is needed.
 */
export function scrollToBottom(element: HTMLElement) {
    if ('scrollTop' in element) {
        // More than can be scrolled; the browser stops at the end.
        element.scrollTop = element.scrollHeight;
    }
}

/** @public */
export function scrollToRight(element: HTMLElement) {
    if ('scrollLeft' in element) {
        element.scrollLeft = element.scrollWidth;
    }
}

/** Puts the caret behind the last character. */
export function moveSelectionToEnd(element: HTMLElement) {
    if (element instanceof HTMLInputElement || element instanceof HTMLTextAreaElement) {
        element.setSelectionRange(element.value.length, element.value.length);
    }
}

/**
 * Recognises elements that match the field selector and takes the focus off the active element.
 */
const FIELDS = 'input, textarea, [contenteditable="true"]';

export function isField(element: Element | null) {
    return !!element?.matches(FIELDS);
}

export function blurFocusedElement() {
    // The active element may be null or not an HTML element, such as an SVG one.
    if (document.activeElement instanceof HTMLElement) {
        document.activeElement.blur();
    }
}

const FIELDS = 'input, textarea, [contenteditable="true"]';

/** Whether an element is one to type in. */
export function isField(element: EventTarget | null): element is HTMLElement {
    return element instanceof HTMLElement && element.matches(FIELDS);
}

/** The field that has the keyboard focus. */
export function getFocusedField(): HTMLElement | undefined {
    const focused = document.activeElement;
    return isField(focused) ? focused : undefined;
}

export function blurActiveElement() {
    if (document.activeElement instanceof HTMLElement) {
        document.activeElement.blur();
    }
}

const RIGHT_BUTTON = 2;

/** For what has a menu of its own: whoever types goes on after the menu, so a right press leaves the caret in its field. */
export function keepCaretOnRightPress(event: Pick<MouseEvent, 'button' | 'target' | 'preventDefault'>) {
    if (event.button === RIGHT_BUTTON && getFocusedField() && !isField(event.target)) {
        event.preventDefault();
    }
}

/** Whether the browser filled the field in by itself. */
export function isInputAutoFilled(element: Element | null | undefined): boolean {
    if (typeof element?.matches !== 'function') {
        return false;
    }
    try {
        return element.matches(':-webkit-autofill, :autofill');
    } catch {
        return element.matches(':-webkit-autofill');
    }
}

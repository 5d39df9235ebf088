import type {RefObject} from 'react';

/** Whether the field that a handle holds has the keyboard focus. @public */
export function isTextInputFocused(handle: RefObject<object | null>): boolean {
    const element = handle.current;
    return !!element && 'isFocused' in element && typeof element.isFocused === 'function' && element.isFocused() === true;
}

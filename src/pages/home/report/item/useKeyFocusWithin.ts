import {useState} from 'react';
import type {FocusEvent} from 'react';

/** Whether the keyboard has led to an element or into it, with the handlers that find out. */
export function useKeyFocusWithin(isIgnored: boolean) {
    const [hasKeyFocus, setHasKeyFocus] = useState(false);
    return {
        hasKeyFocus,
        focusHandlers: {
            onFocus: ({target}: FocusEvent<HTMLElement>) => setHasKeyFocus(target.matches(':focus-visible') && !isIgnored),
            onBlur: ({currentTarget, relatedTarget}: FocusEvent<HTMLElement>) => {
                if (!currentTarget.contains(relatedTarget)) {
                    setHasKeyFocus(false);
                }
            },
        },
    };
}

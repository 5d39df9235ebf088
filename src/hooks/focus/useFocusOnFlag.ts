import {useLayoutEffect} from 'react';
import type {RefObject} from 'react';

/** Gives an element the keyboard focus when the flag is raised. */
export function useFocusOnFlag(element: RefObject<HTMLElement | null>, shouldFocus: boolean) {
    useLayoutEffect(() => {
        if (shouldFocus) {
            element.current?.focus();
        }
    }, [element, shouldFocus]);
}

import {use, useLayoutEffect} from 'react';
import type {RefObject} from 'react';
import {ScreenWrapperStatusContext} from '@src/hooks/navigation/ScreenWrapperStatusContext';

/** The element that last asked for the keyboard focus, in the whole client. */
const lastElementToFocus: {current: HTMLElement | null} = {current: null};

/** Gives an element the keyboard focus once its screen has finished opening. */
export function useFocusAfterScreenTransition(element: RefObject<HTMLElement | null>, shouldFocus: boolean, shouldSyncFocus = true) {
    const didScreenTransitionEnd = use(ScreenWrapperStatusContext)?.didScreenTransitionEnd ?? true;
    useLayoutEffect(() => {
        if (!shouldFocus) {
            return;
        }
        lastElementToFocus.current = element.current;
        // A control inside the element keeps the focus that it has
        if (shouldSyncFocus && didScreenTransitionEnd && !element.current?.contains(document.activeElement)) {
            element.current?.focus({preventScroll: true});
        }
    }, [didScreenTransitionEnd, element, shouldFocus, shouldSyncFocus]);
}

import {use, useEffect} from 'react';
import type {RefObject} from 'react';
import {ScreenWrapperStatusContext} from '@src/hooks/navigation/ScreenWrapperStatusContext';
import {focusAfterEarlyTyping, keepTypingForField} from '@src/libs/focus/earlyTyping';

/** Gives a field the focus once its screen stands still. A slow screen must not cost the first digits. */
export function useFocusOnStillScreen(input: RefObject<HTMLInputElement | null>, shouldFocus: boolean) {
    const isScreenStill = use(ScreenWrapperStatusContext)?.didScreenTransitionEnd ?? true;
    useEffect(() => {
        if (!shouldFocus) {
            return undefined;
        }
        if (!isScreenStill) {
            return keepTypingForField();
        }
        focusAfterEarlyTyping(input.current, {preventScroll: true});
        return undefined;
    }, [input, shouldFocus, isScreenStill]);
}

/*
 * Starts a timer when the screen is focused and the caller wants the caret, and calls it off with
 * the keeping of typed keys when either changes.
 */
import {useEffect} from 'react';
import type {RefObject} from 'react';
import CONST from '@src/constants/CONST';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import {focusAfterEarlyTyping, keepTypingForField} from '@src/libs/focus/earlyTyping';
import type {TextField} from '@src/libs/text/pasteText';

/** Puts the caret into a field once the screen has opened, behind what was typed meanwhile. */
export function useDelayedInputFocus(input: RefObject<TextField | null>, shouldFocus: boolean) {
    const isFocused = useIsScreenFocused();
    useEffect(() => {
        if (!isFocused || !shouldFocus) {
            return undefined;
        }
        const stopKeeping = keepTypingForField();
        // Reads the ref only when the time is up, so a field that was mounted during the
        // transition is found too.
        const timer = window.setTimeout(() => focusAfterEarlyTyping(input.current), CONST.ANIMATED_TRANSITION);
        return () => {
            window.clearTimeout(timer);
            stopKeeping();
        };
    }, [input, isFocused, shouldFocus]);
}

import {useEffect} from 'react';
import type {RefObject} from 'react';
import CONST from '@src/constants/CONST';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';

/** Puts the caret into a field once the screen has opened. */
export function useDelayedInputFocus(input: RefObject<HTMLElement | null>, shouldFocus: boolean) {
    const isFocused = useIsScreenFocused();
    useEffect(() => {
        if (!isFocused || !shouldFocus) {
            return undefined;
        }
        const timer = window.setTimeout(() => input.current?.focus(), CONST.ANIMATED_TRANSITION);
        return () => window.clearTimeout(timer);
    }, [input, isFocused, shouldFocus]);
}

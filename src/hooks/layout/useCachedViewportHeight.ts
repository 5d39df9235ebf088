/*
 * Foretells the height above the keyboard from the last one seen. Focus events set it ahead of the
 * resize, and each new window height then corrects it and may teach a new reduced height.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import CONST from '@src/constants/CONST';
import {isField} from '@src/libs/focus/focusedElement';
import {useDebouncedState} from '@src/hooks/timing/useDebouncedState';

/**
 * Read once at loading, as the measure of a window without a keyboard.
 */
const initialHeight = typeof window === 'undefined' ? 0 : (window.visualViewport?.height ?? window.innerHeight);

/** The height that is left above an on-screen keyboard, known as soon as a field is entered and not only once the keyboard is up. */
export function useCachedViewportHeight(isNeeded: boolean, windowHeight: number): number {
    const [, height, setHeight] = useDebouncedState(windowHeight, CONST.TIMING.RESIZE_DEBOUNCE_TIME);
    // Until a smaller height has been seen, entering a field foretells no change.
    const reducedHeight = useRef(initialHeight);

    useEffect(() => {
        if (!isNeeded) {
            return undefined;
        }
        const enter = ({target}: FocusEvent) => isField(target) && setHeight(reducedHeight.current);
        const leave = ({target}: FocusEvent) => isField(target) && setHeight(initialHeight);
        window.addEventListener('focusin', enter);
        window.addEventListener('focusout', leave);
        return () => {
            window.removeEventListener('focusin', enter);
            window.removeEventListener('focusout', leave);
        };
    }, [isNeeded]);

    const follow = useEffectEvent(() => {
        if (!isNeeded) {
            return;
        }
        setHeight(windowHeight);
        // Turning to landscape also lowers the window, so only portrait counts: from 800, a
        // portrait 500 is remembered, a landscape 380 is not.
        if (window.matchMedia('(orientation: portrait)').matches && windowHeight < initialHeight) {
            reducedHeight.current = windowHeight;
        }
    });
    useEffect(() => follow(), [windowHeight]);

    return isNeeded ? height : windowHeight;
}

/*
 * Listens on the document for touches and for keys that move through a list, and turns them into
 * flags for the list. Each press sets a flag and its release, or the window's loss of focus for
 * keys, clears it.
 */
import {useEffect, useState} from 'react';
import CONST from '@src/constants/CONST';
import {isMobileChrome} from '@src/libs/platform/device/Browser';
import {canUseTouchScreen} from '@src/libs/platform/device/DeviceCapabilities';

const {ARROW_DOWN, ARROW_UP, TAB} = CONST.KEYBOARD_SHORTCUTS;
const MOVING_KEYS = new Set<string>([ARROW_DOWN.shortcutKey, ARROW_UP.shortcutKey, TAB.shortcutKey]);

/** Whether fingers touch the screen, and whether a key that moves through a list is held down. */
export function useListInput() {
    const [isScreenTouched, setIsScreenTouched] = useState(false);
    const [shouldDebounceScrolling, setShouldDebounceScrolling] = useState(false);

    // All listeners share one abort signal, so a single abort on unmount removes every one of
    // them. A listener added without these options would outlive the list.
    useEffect(() => {
        const listening = new AbortController();
        const options = {passive: true, signal: listening.signal};
        const hearKey = (event: KeyboardEvent) => {
            if (MOVING_KEYS.has(event.key)) {
                // One handler serves both events: keydown, also when repeated, gives true and
                // keyup gives false.
                setShouldDebounceScrolling(event.type === 'keydown');
            }
        };
        document.addEventListener('keydown', hearKey, options);
        document.addEventListener('keyup', hearKey, options);
        // The key may be let go over another window
        window.addEventListener('blur', () => setShouldDebounceScrolling(false), options);
        if (canUseTouchScreen()) {
            document.addEventListener('touchstart', () => setIsScreenTouched(true), options);
            document.addEventListener('touchend', () => setIsScreenTouched(false), options);
        }
        return () => listening.abort();
    }, []);
    return {isScreenTouched, shouldIgnoreFocus: isMobileChrome() && isScreenTouched, shouldDebounceScrolling};
}

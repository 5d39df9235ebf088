/*
 * Picks a value from the root state at the first drawing, then again on each state event.
 */
import {useEffect, useRef, useState} from 'react';
import Log from '@src/libs/diagnostics/Log';
import {navigationRef} from '@src/libs/Navigation/navigationRef';
import type {RootState} from '@src/libs/Navigation/types';

const readRootState = () => navigationRef.getRootState() as RootState | undefined;

/** A value picked from the root navigation state; the component is drawn again when that value changes. */
export function useRootNavigationState<Value>(selector: (state: RootState | undefined) => Value): Value {
    const [value, setValue] = useState(() => {
        if (navigationRef.isReady()) {
            return selector(readRootState());
        }
        Log.warn('[src/hooks/useRootNavigationState] NavigationRef is not ready. Returning selector value with undefined.');
        return selector(undefined);
    });

    // The listener is added only once, so it reaches the newest selector through this ref.
    const latestSelector = useRef(selector);
    useEffect(() => {
        latestSelector.current = selector;
    });
    // The wrapping function makes React store the result even if it is a function itself. A
    // selector that builds a new object draws the component at every event.
    useEffect(() => navigationRef.addListener('state', () => setValue(() => latestSelector.current(readRootState()))), []);
    return value;
}

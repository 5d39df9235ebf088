import {useEffect, useEffectEvent, useRef} from 'react';
import {useIsScreenFocused} from './useIsScreenFocused';

/** Calls back once when the user is back from the page that a field has opened. The field says when it opens one. */
export function useReturnToScreen(onReturn: () => void) {
    const isFocused = useIsScreenFocused();
    const isAway = useRef(false);
    const comeBack = useEffectEvent(() => onReturn());
    useEffect(() => {
        if (isFocused && isAway.current) {
            isAway.current = false;
            comeBack();
        }
    }, [isFocused]);
    return {
        leaveScreen: () => {
            isAway.current = true;
        },
    };
}

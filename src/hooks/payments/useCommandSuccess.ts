import {useEffect, useEffectEvent, useRef} from 'react';

/**
 * Tells once that a command has come back well. Several commands share one mark of success, and an old mark may lie in the store:
 * it counts only when this screen has seen its own command on the way.
 */
export function useCommandSuccess(isInFlight: boolean | undefined, hasSucceeded: boolean | undefined, onSuccess: () => void) {
    const wasInFlight = useRef(false);
    const settle = useEffectEvent(() => {
        if (hasSucceeded) {
            onSuccess();
        }
    });
    useEffect(() => {
        if (wasInFlight.current && !isInFlight) {
            settle();
        }
        wasInFlight.current = !!isInFlight;
    }, [isInFlight]);
}

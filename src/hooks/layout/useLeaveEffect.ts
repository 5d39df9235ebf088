import {use, useEffect, useEffectEvent} from 'react';
import {LeavingContext} from './LeavingContext';

/**
 * Calls back as soon as the screen or pane around the caller begins to leave. By the time it has gone, somebody may have opened it anew,
 * and what is cleared then would be missing there.
 */
export function useLeaveEffect(leave: () => void) {
    const isLeaving = use(LeavingContext);
    const callBack = useEffectEvent(leave);
    useEffect(() => (isLeaving ? undefined : () => callBack()), [isLeaving]);
}

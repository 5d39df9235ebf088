import {useEffect, useEffectEvent} from 'react';

/** Calls back when the window has changed its size and the page has taken its new shape. */
export function useAfterResize(isActive: boolean, callback: () => void) {
    const call = useEffectEvent(callback);
    useEffect(() => {
        if (!isActive) {
            return undefined;
        }
        let frame = 0;
        const wait = () => {
            cancelAnimationFrame(frame);
            frame = requestAnimationFrame(() => call());
        };
        window.addEventListener('resize', wait);
        return () => {
            cancelAnimationFrame(frame);
            window.removeEventListener('resize', wait);
        };
    }, [isActive]);
}

import {useEffect, useState} from 'react';

const CONFIRMATION_TIME = 1800;

/** A button that rests for a moment after a press: whether it is ready, and what sends it to rest. */
export function useThrottledButtonState(): [isReady: boolean, rest: () => void] {
    const [isReady, setIsReady] = useState(true);
    useEffect(() => {
        if (isReady) {
            return undefined;
        }
        const timer = window.setTimeout(() => setIsReady(true), CONFIRMATION_TIME);
        return () => window.clearTimeout(timer);
    }, [isReady]);
    return [isReady, () => setIsReady(false)];
}

import {useEffect, useState} from 'react';

/** How long a code may take before another one can be asked for, in seconds. */
const WAIT = 30;

/** How long somebody still has to wait before asking for another code. The time is absent once nobody has to. */
export function useCodeCountdown(canSkipWait: boolean) {
    const [secondsLeft, setSecondsLeft] = useState(WAIT);
    const isWaiting = secondsLeft > 0 && !canSkipWait;
    useEffect(() => {
        if (!isWaiting) {
            return undefined;
        }
        const timer = window.setTimeout(() => setSecondsLeft(secondsLeft - 1), 1000);
        return () => window.clearTimeout(timer);
    }, [isWaiting, secondsLeft]);
    return {
        timeRemaining: isWaiting ? `0:${String(secondsLeft).padStart(2, '0')}` : undefined,
        restart: () => setSecondsLeft(WAIT),
    };
}

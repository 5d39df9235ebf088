import {useEffect, useState} from 'react';
import CONST from '@src/constants/CONST';

/** Whether somebody has waited for so long that they should hear of it. */
export function useIsLong(isWaiting: boolean): boolean {
    const [isLong, setIsLong] = useState(false);
    useEffect(() => {
        if (!isWaiting) {
            return undefined;
        }
        const timer = window.setTimeout(() => setIsLong(true), CONST.TIMING.ACTIVITY_INDICATOR_TIMEOUT);
        return () => {
            window.clearTimeout(timer);
            setIsLong(false);
        };
    }, [isWaiting]);
    return isLong;
}

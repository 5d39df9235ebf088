import {useEffect, useEffectEvent} from 'react';
import {navigationRef} from '@src/libs/Navigation/navigationRef';

/** Closes what lies over all screens once another screen than the one it was opened on is in front, as after a step back in the history. */
export function useCloseOnLeaving(isOpen: boolean, close: () => void) {
    const leave = useEffectEvent(close);
    useEffect(() => {
        if (!isOpen) {
            return undefined;
        }
        const screen = navigationRef.getCurrentRoute()?.key;
        return navigationRef.addListener('state', () => {
            if (navigationRef.getCurrentRoute()?.key !== screen) {
                leave();
            }
        });
    }, [isOpen]);
}

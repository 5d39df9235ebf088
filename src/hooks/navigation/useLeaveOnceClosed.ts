import {useIsFocused} from '@react-navigation/core';
import {useEffect, useEffectEvent, useState} from 'react';

/** Leaves a page that was open to the user and no longer is, since what lies behind it shows why. Says whether it leaves. */
export function useLeaveOnceClosed(isOpen: boolean, isClosed: boolean, onLeave: () => void): boolean {
    const isFocused = useIsFocused();
    const [wasOpen, setWasOpen] = useState(false);
    if (isOpen && !wasOpen) {
        setWasOpen(true);
    }
    const isLeaving = wasOpen && isClosed;
    const leave = useEffectEvent(onLeave);
    useEffect(() => {
        if (isLeaving && isFocused) {
            leave();
        }
    }, [isLeaving, isFocused]);
    return isLeaving;
}

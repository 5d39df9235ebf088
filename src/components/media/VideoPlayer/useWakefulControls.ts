import {useEffect, useRef, useState} from 'react';

/** The controls stay this long after the mouse has come to rest. */
const CONTROLS_DELAY = 2500;

/** Whether somebody has just reached for the controls of a video. */
export function useWakefulControls() {
    const [areControlsAwake, setAreControlsAwake] = useState(true);
    const sleepTimer = useRef<number>(undefined);
    useEffect(() => () => window.clearTimeout(sleepTimer.current), []);
    const wakeControls = () => {
        window.clearTimeout(sleepTimer.current);
        setAreControlsAwake(true);
        sleepTimer.current = window.setTimeout(() => setAreControlsAwake(false), CONTROLS_DELAY);
    };
    return {areControlsAwake, wakeControls};
}

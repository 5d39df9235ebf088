/*
 * Keeps the visibility of the arrows and a single hide timer. With a touch screen they start out
 * shown and go after the delay; without one they start hidden, no timer runs, and they change only
 * through setShouldShowArrows.
 */
import {useEffect, useRef, useState} from 'react';
import CONST from '@src/constants/CONST';
import {canUseTouchScreen} from '@src/libs/platform/device/DeviceCapabilities';

/** Whether the arrows show. Under fingers they go away by themselves, so that nothing covers the picture. */
export function useCarouselArrows() {
    const [hasTouchScreen] = useState(canUseTouchScreen);
    const [shouldShowArrows, setShouldShow] = useState(hasTouchScreen);
    const timer = useRef<number>(undefined);

    const cancelAutoHideArrows = () => window.clearTimeout(timer.current);
    const autoHideArrows = () => {
        if (hasTouchScreen) {
            // The pending timer goes first, so the delay counts from the latest call and an
            // earlier one can't hide the arrows too soon.
            window.clearTimeout(timer.current);
            timer.current = window.setTimeout(() => setShouldShow(false), CONST.ARROW_HIDE_DELAY);
        }
    };
    useEffect(() => {
        if (hasTouchScreen) {
            timer.current = window.setTimeout(() => setShouldShow(false), CONST.ARROW_HIDE_DELAY);
        }
        // Stops whichever timer is pending by then, including one started later by autoHideArrows.
        return () => window.clearTimeout(timer.current);
    }, [hasTouchScreen]);
    return {
        shouldShowArrows,
        setShouldShowArrows: (shouldShow = true) => {
            setShouldShow(shouldShow);
            autoHideArrows();
        },
        autoHideArrows,
        cancelAutoHideArrows,
    };
}

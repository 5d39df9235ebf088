import {use, useEffect, useReducer} from 'react';
import {isMobile, isMobileWebKit} from '@src/libs/platform/device/Browser';
import {FullScreenContext} from './FullScreenContext';
import {useCachedViewportHeight} from './useCachedViewportHeight';
import {usePrevious} from '@src/hooks/basics/usePrevious';
import {useWindowDimensions} from './useWindowDimensions';

export interface WindowDimensions {
    windowWidth: number;
    windowHeight: number;
}

const isLandscape = ({windowWidth, windowHeight}: WindowDimensions) => windowWidth > windowHeight;

/** The size of the window. While a video fills the screen, the size from before: nothing behind the video moves. */
export function useResponsiveWindowDimensions(shouldUseCachedViewportHeight = false): WindowDimensions {
    // A video changes the context without telling: what was read before must not be kept.
    'use no memo';

    const fullScreen = use(FullScreenContext);
    const {width, height} = useWindowDimensions();
    const windowHeight = useCachedViewportHeight(shouldUseCachedViewportHeight && isMobileWebKit(), height);
    const current = {windowWidth: width, windowHeight};
    const previous = usePrevious(current);
    const [, redraw] = useReducer((count: number) => count + 1, 0);

    const isFullScreen = !!fullScreen?.isFullScreenRef.current;
    const locked = fullScreen?.lockedWindowDimensionsRef.current;
    const isTurned = isFullScreen && !!locked && isMobile() && isLandscape(locked) !== isLandscape(current);
    const isFrozen = isFullScreen || !!locked;

    useEffect(() => {
        if (isFullScreen && !locked) {
            fullScreen?.lockWindowDimensions(previous);
        } else if (isTurned) {
            fullScreen?.lockWindowDimensions(current);
        } else if (!isFullScreen && locked) {
            fullScreen?.unlockWindowDimensions();
            redraw();
        }
    });
    useEffect(() => {
        if (!isFrozen) {
            return undefined;
        }
        // The video hears of the same event and may hear of it later.
        const redrawSoon = () => window.setTimeout(redraw);
        document.addEventListener('fullscreenchange', redrawSoon);
        return () => document.removeEventListener('fullscreenchange', redrawSoon);
    }, [isFrozen]);

    if (!isFrozen || isTurned) {
        return current;
    }
    return locked ?? previous;
}

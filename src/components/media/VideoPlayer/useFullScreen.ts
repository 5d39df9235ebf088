import {useEffect, useState} from 'react';
import type {RefObject} from 'react';
import {useEscapeKey} from '@src/components/layers/Modal/useEscapeKey';
import {useFullScreenContext} from '@src/hooks/layout/FullScreenContext';
import Log from '@src/libs/diagnostics/Log';

/** Lets a frame fill the screen. The page behind keeps its layout meanwhile. */
export function useFullScreen(frame: RefObject<HTMLElement | null>) {
    const {isFullScreenRef, lockWindowDimensions, unlockWindowDimensions} = useFullScreenContext();
    const [isFullScreen, setIsFullScreen] = useState(false);

    useEffect(() => {
        const element = frame.current;
        let isNowFull = false;
        const handleChange = () => {
            isNowFull = document.fullscreenElement === element;
            isFullScreenRef.current = isNowFull;
            setIsFullScreen(isNowFull);
            if (!isNowFull) {
                unlockWindowDimensions();
            }
        };
        element?.addEventListener('fullscreenchange', handleChange);
        return () => {
            element?.removeEventListener('fullscreenchange', handleChange);
            // Whoever goes away in full screen doesn't hear of its end
            if (isNowFull) {
                isFullScreenRef.current = false;
                unlockWindowDimensions();
            }
        };
    }, [frame, isFullScreenRef, unlockWindowDimensions]);
    // The desktop gives the key to the page before it ends full screen, and the view underneath would close
    useEscapeKey(isFullScreen, () => void document.exitFullscreen());

    const toggleFullScreen = () => {
        if (isFullScreen) {
            void document.exitFullscreen();
            return;
        }
        lockWindowDimensions({windowWidth: window.innerWidth, windowHeight: window.innerHeight});
        frame.current?.requestFullscreen().catch((error: unknown) => {
            unlockWindowDimensions();
            Log.hmmm('[VideoPlayer] No full screen', {error});
        });
    };

    return {isFullScreen, toggleFullScreen};
}

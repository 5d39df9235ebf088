/*
 * Hands down refs for full screen and for locked window dimensions, with functions that set and
 * release the lock.
 */
import {useState} from 'react';
import type {ReactNode} from 'react';
import {FullScreenContext} from '@src/hooks/layout/FullScreenContext';
import type {FullScreenContextValue} from '@src/hooks/layout/FullScreenContext';

function createFullScreenState(): FullScreenContextValue {
    // Named outside the returned object so that both functions write to the very ref that is
    // handed out.
    const lockedWindowDimensionsRef: FullScreenContextValue['lockedWindowDimensionsRef'] = {current: null};
    return {
        isFullScreenRef: {current: false},
        lockedWindowDimensionsRef,
        lockWindowDimensions: (dimensions) => {
            lockedWindowDimensionsRef.current = dimensions;
        },
        unlockWindowDimensions: () => {
            lockedWindowDimensionsRef.current = null;
        },
    };
}

/** Lets a video in full screen keep the layouts behind it as they are. */
export function FullScreenContextProvider({children}: {children: ReactNode}) {
    // React calls the function once and keeps the result. Writing to the refs redraws nothing, so
    // readers see a change only when they next look.
    const [value] = useState(createFullScreenState);
    return <FullScreenContext value={value}>{children}</FullScreenContext>;
}

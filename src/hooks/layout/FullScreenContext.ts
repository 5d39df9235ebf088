import {createContext, use} from 'react';
import type {WindowDimensions} from './useResponsiveWindowDimensions';

export interface FullScreenContextValue {
    /** Set by a video when it enters and leaves full screen. */
    isFullScreenRef: {current: boolean};
    /** The window's size from before, which layouts keep meanwhile. */
    lockedWindowDimensionsRef: {current: WindowDimensions | null};
    lockWindowDimensions: (dimensions: WindowDimensions) => void;
    unlockWindowDimensions: () => void;
}

export const FullScreenContext = createContext<FullScreenContextValue | null>(null);

export function useFullScreenContext() {
    const value = use(FullScreenContext);
    if (!value) {
        throw new Error('useFullScreenContext must be used within a FullScreenContextProvider');
    }
    return value;
}

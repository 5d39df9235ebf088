import {createContext, use} from 'react';
import type {AnyRoute, AnyState} from '@src/libs/Navigation/types';

interface ScrollOffsetContextValue {
    saveScrollOffset: (route: AnyRoute, scrollOffset: number) => void;
    getScrollOffset: (route: AnyRoute) => number | undefined;
    /** Lists that count rows keep the index of the first one in place of an offset. */
    saveScrollIndex: (route: AnyRoute, scrollIndex: number) => void;
    getScrollIndex: (route: AnyRoute) => number | undefined;
    /** Forgets the places of screens that nobody comes back to. */
    cleanStaleScrollOffsets: (state: AnyState) => void;
}

export const ScrollOffsetContext = createContext<ScrollOffsetContextValue>({
    saveScrollOffset: () => {},
    getScrollOffset: () => undefined,
    saveScrollIndex: () => {},
    getScrollIndex: () => undefined,
    cleanStaleScrollOffsets: () => {},
});

/** Where lists were scrolled to, so that they open there again. */
export function useScrollOffsets() {
    return use(ScrollOffsetContext);
}

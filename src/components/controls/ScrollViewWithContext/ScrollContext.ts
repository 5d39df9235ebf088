import {createContext} from 'react';
import type {RefObject} from 'react';
import type {ScrollViewHandle} from '../ScrollView';

interface ScrollContextValue {
    /** How far the area around is scrolled, in pixels. */
    contentOffsetY: number;
    scrollViewRef: RefObject<ScrollViewHandle | null> | null;
}

/** The scrolling area around, for what has to follow it or move it. */
export const ScrollContext = createContext<ScrollContextValue>({contentOffsetY: 0, scrollViewRef: null});

import {createContext} from 'react';

interface ScreenWrapperStatus {
    /** The screen has finished opening. */
    didScreenTransitionEnd: boolean;
    /** The frame keeps its content clear of the window's upper edge. */
    isSafeAreaTopPaddingApplied: boolean;
    isSafeAreaBottomPaddingApplied: boolean;
}

/** What a screen's frame tells its content. */
export const ScreenWrapperStatusContext = createContext<ScreenWrapperStatus | undefined>(undefined);

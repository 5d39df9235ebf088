import {createContext, use} from 'react';
import {aroundScreens} from '@src/libs/Navigation/aroundScreens';

export interface SidePanelContextValue {
    sidePanelNVP?: {open?: boolean};
    shouldHideSidePanel: boolean;
    isSidePanelTransitionEnded: boolean;
    shouldHideSidePanelBackdrop: boolean;
    /** The panel moves, or lies over the screens. */
    shouldHideToolTip: boolean;
    openSidePanel: () => void;
    closeSidePanel: () => void;
}

/** The panel's frame provides it; without one there is no panel. */
export const SidePanelContext = aroundScreens(
    createContext<SidePanelContextValue>({
        shouldHideSidePanel: true,
        isSidePanelTransitionEnded: true,
        shouldHideSidePanelBackdrop: true,
        shouldHideToolTip: false,
        openSidePanel: () => {},
        closeSidePanel: () => {},
    }),
);

/** The help panel at the window's right edge. */
export function useSidePanel() {
    return use(SidePanelContext);
}

import {createContext, use} from 'react';
import {aroundScreens} from '@src/libs/Navigation/aroundScreens';

/** How far the help panel reaches into the window, in pixels; the panel's frame provides it. */
export const SidePanelOffsetContext = aroundScreens(createContext(0));

export function useSidePanelOffset() {
    return use(SidePanelOffsetContext);
}

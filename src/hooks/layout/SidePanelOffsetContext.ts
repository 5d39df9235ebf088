import {createContext, use} from 'react';

/** How far the help panel reaches into the window, in pixels; the panel's frame provides it. */
export const SidePanelOffsetContext = createContext(0);

export function useSidePanelOffset() {
    return use(SidePanelOffsetContext);
}

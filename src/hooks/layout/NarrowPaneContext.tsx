import {createContext} from 'react';
import type {ReactNode} from 'react';

export const NarrowPaneContext = createContext({isInNarrowPane: false});
const IN_NARROW_PANE = {isInNarrowPane: true};

/** Tells a screen that it is drawn in a narrow pane, however wide the window is. */
export function NarrowPaneContextProvider({children}: {children: ReactNode}) {
    return <NarrowPaneContext value={IN_NARROW_PANE}>{children}</NarrowPaneContext>;
}

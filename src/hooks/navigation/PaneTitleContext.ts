import {createContext, use} from 'react';
import {useIsScreenFocused} from './useIsScreenFocused';

/** The ID of the title after which a pane is called. */
export const PaneTitleContext = createContext<string | undefined>(undefined);

/** What the title of a screen takes as its ID: in a pane that of the pane's name, as long as the screen is the one in front. */
export function usePaneTitleID() {
    const id = use(PaneTitleContext);
    return useIsScreenFocused() ? id : undefined;
}

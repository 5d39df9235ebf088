import {createContext, use} from 'react';
import {useIsScreenFocused} from './useIsScreenFocused';

/** The ID of the title after which a pane or page is called. */
export const ScreenTitleContext = createContext<string | undefined>(undefined);

/** What the title of a screen takes as its ID, as long as the screen is the one in front. */
export function useScreenTitleID() {
    const id = use(ScreenTitleContext);
    return useIsScreenFocused() ? id : undefined;
}

import {createContext} from 'react';

interface FullScreenBlockingViewContextValue {
    /** A screen begins to cover the whole window, also the tab bar. */
    addRouteKey: (routeKey: string) => void;
    removeRouteKey: (routeKey: string) => void;
    isBlockingViewVisible: boolean;
}

/** Which screens cover the whole window. */
export const FullScreenBlockingViewContext = createContext<FullScreenBlockingViewContextValue>({
    addRouteKey: () => {},
    removeRouteKey: () => {},
    isBlockingViewVisible: false,
});

/*
 * Collects the route keys of blocking screens and tells everything inside whether at least one is
 * there.
 */
import {useState} from 'react';
import type {ReactNode} from 'react';
import {FullScreenBlockingViewContext} from '@src/hooks/layout/FullScreenBlockingViewContext';

/** Keeps track of the screens that cover the whole window. */
export function FullScreenBlockingViewContextProvider({children}: {children: ReactNode}) {
    const [routeKeys, setRouteKeys] = useState<ReadonlySet<string>>(new Set());
    // Made once, so both functions stay the same and may stand among an effect's dependencies.
    const [change] = useState(() => ({
        // A new set each time, as React skips an unchanged reference. A key added twice counts
        // once, and one removal takes it out.
        addRouteKey: (routeKey: string) => setRouteKeys((keys) => new Set([...keys, routeKey])),
        removeRouteKey: (routeKey: string) => setRouteKeys((keys) => new Set([...keys].filter((key) => key !== routeKey))),
    }));
    return (
        <FullScreenBlockingViewContext value={{...change, isBlockingViewVisible: routeKeys.size > 0}}>
            {children}
        </FullScreenBlockingViewContext>
    );
}

import {createContext, use, useState} from 'react';
import type {ReactNode} from 'react';

type WideRHPContextValue = {
    /** Keys of the routes that take the wide right-hand pane. */
    wideRHPRouteKeys: string[];
    /** Whether the report under a wide pane's step is veiled, and how far. */
    shouldRenderSecondaryOverlay: boolean;
    secondOverlayProgress: number;
    /** How far the pane has grown: 0 is its usual width, 1 the wide one. */
    expandedRHPProgress: number;
    /** A screen with a receipt beside it asks for the wide pane while it is mounted. */
    setIsWide: (routeKey: string, isWide: boolean) => void;
    /** Reports that are known to be expenses before their records have come, so that the pane opens wide at once. */
    expenseReportIDs: ReadonlySet<string>;
    markReportIDAsExpense: (reportID: string) => void;
};

const WideRHPContext = createContext<WideRHPContextValue>({
    wideRHPRouteKeys: [],
    shouldRenderSecondaryOverlay: false,
    secondOverlayProgress: 0,
    expandedRHPProgress: 0,
    setIsWide: () => {},
    expenseReportIDs: new Set(),
    markReportIDAsExpense: () => {},
});

/** Keeps track of the screens that need the wide right-hand pane. Stands above the signed-in navigators. */
export function WideRHPContextProvider({children}: {children: ReactNode}) {
    const [wideRHPRouteKeys, setWideRHPRouteKeys] = useState<string[]>([]);
    const [expenseReportIDs, setExpenseReportIDs] = useState<ReadonlySet<string>>(new Set());
    const setIsWide = (routeKey: string, isWide: boolean) =>
        setWideRHPRouteKeys((keys) => {
            const others = keys.filter((key) => key !== routeKey);
            return isWide ? [...others, routeKey] : others;
        });
    const isExpanded = wideRHPRouteKeys.length > 0;
    const value = {
        wideRHPRouteKeys,
        // A second report over a wide one leaves the first in sight beside it.
        shouldRenderSecondaryOverlay: wideRHPRouteKeys.length > 1,
        secondOverlayProgress: wideRHPRouteKeys.length > 1 ? 1 : 0,
        expandedRHPProgress: isExpanded ? 1 : 0,
        setIsWide,
        expenseReportIDs,
        markReportIDAsExpense: (reportID: string) => setExpenseReportIDs((ids) => (ids.has(reportID) ? ids : new Set([...ids, reportID]))),
    };
    return <WideRHPContext value={value}>{children}</WideRHPContext>;
}

export function useWideRHPContext() {
    return use(WideRHPContext);
}

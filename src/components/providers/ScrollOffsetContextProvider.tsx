/*
 * Remembers scroll positions in a map outside React state, so saving one redraws nothing, and
 * hands the reading and writing functions down through context. A position is filed under a key
 * made from its route, and the same route later finds it by building the same key. Entries go in
 * two ways: a caller passes the navigation state to the cleaning function, or the priority mode
 * changes.
 */
import {useEffect, useRef, useState} from 'react';
import type {ReactNode} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import SCREENS from '@src/constants/SCREENS';
import {ScrollOffsetContext} from '@src/hooks/layout/ScrollOffsetContext';
import {isSidebarScreenName} from '@src/libs/Navigation/helpers/routeNames';
import {getFocusedRoute, getParam, listScreens} from '@src/libs/Navigation/helpers/state';
import type {AnyRoute, AnyState} from '@src/libs/Navigation/types';

/** Reports opened from the search lead back to it. */
const OPENED_FROM_SEARCH: readonly string[] = [SCREENS.SEARCH.MONEY_REQUEST_REPORT, SCREENS.SEARCH.REPORT_RHP];

/**
 * A policy takes precedence over a search query. A search route with q "a b" ends in "-a%20b", and
 * a route with neither ends in "-global".
 */
function getKey(route: AnyRoute): string {
    const policyID = getParam(route, 'policyID');
    if (policyID) {
        return `${route.name}-${policyID}`;
    }
    const query = route.name === SCREENS.SEARCH.ROOT ? getParam(route, 'q') : undefined;
    return query ? `${route.name}-${encodeURIComponent(query)}` : `${route.name}-global`;
}

function createScrollOffsets() {
    const offsets = new Map<string, number>();
    const forget = (isStale: (key: string) => boolean) => [...offsets.keys()].filter(isStale).forEach((key) => offsets.delete(key));
    // Offsets and indexes share this map and its keys, so for one route the latest save wins,
    // whichever of the two it was.
    const save = (route: AnyRoute, value: number) => void offsets.set(getKey(route), value);
    const get = (route: AnyRoute) => offsets.get(getKey(route));
    return {
        forget,
        value: {
            saveScrollOffset: save,
            getScrollOffset: get,
            saveScrollIndex: save,
            getScrollIndex: get,
            cleanStaleScrollOffsets: (state: AnyState) => {
                const focused = getFocusedRoute(state);
                if (!focused || OPENED_FROM_SEARCH.includes(focused.name)) {
                    return;
                }
                if (focused.name === SCREENS.SEARCH.ROOT) {
                    // The prefix matches the keys of all queries, and only the query in focus
                    // keeps its place.
                    forget((key) => key.startsWith(SCREENS.SEARCH.ROOT) && key !== getKey(focused));
                    return;
                }
                // Elsewhere, a position lasts as long as its sidebar screen is still somewhere in
                // the navigation state.
                const kept = new Set(
                    listScreens(state)
                        .filter(({name}) => isSidebarScreenName(name))
                        .map(getKey),
                );
                forget((key) => !kept.has(key));
            },
        },
    };
}

/** Keeps where lists were scrolled to while the page lives. */
export function ScrollOffsetContextProvider({children}: {children: ReactNode}) {
    // The function itself is passed, so React calls it for the first state only, and the map and
    // the context value stay the same across renders.
    const [{value, forget}] = useState(createScrollOffsets);
    const [priorityMode] = useLodex(LODEXKEYS.NVP_PRIORITY_MODE);
    // It starts at the current mode, so the first run of the effect forgets nothing. A mode that
    // arrives after being undefined does not count as a change either.
    const previousMode = useRef(priorityMode);

    useEffect(() => {
        // The lists hold other rows now.
        if (previousMode.current && previousMode.current !== priorityMode) {
            forget((key) => key.includes(SCREENS.HOME) || key.includes(SCREENS.SEARCH.ROOT));
        }
        previousMode.current = priorityMode;
    }, [priorityMode, forget]);
    return <ScrollOffsetContext value={value}>{children}</ScrollOffsetContext>;
}

/*
 * Keeps the panel and the navigation history in step, in both directions. One effect reports the
 * panel's visibility to the navigator; the other watches the last history entry and closes or
 * opens the panel when that entry changes.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import CONST from '@src/constants/CONST';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useRootNavigationState} from '@src/hooks/navigation/useRootNavigationState';
import {useSidePanel} from '@src/hooks/layout/useSidePanel';
import Navigation from '@src/libs/Navigation/Navigation';
import {navigationRef} from '@src/libs/Navigation/navigationRef';

const {ACTION_TYPE, CUSTOM_HISTORY_ENTRY_SIDE_PANEL} = CONST.NAVIGATION;

/** Gives a panel that lies over the content a step in the history: back closes it, forward opens it again. */
export function useSyncSidePanelWithHistory() {
    const {isExtraLargeScreenWidth} = useResponsiveLayout();
    const {shouldHideSidePanel, openSidePanel, closeSidePanel} = useSidePanel();
    const isVisible = !shouldHideSidePanel && !isExtraLargeScreenWidth;
    const lastEntry = useRootNavigationState((state) => state?.history?.at(-1));
    const previousEntry = useRef(lastEntry);

    useEffect(() => {
        void Navigation.isNavigationReady().then(() =>
            navigationRef.dispatch({type: ACTION_TYPE.TOGGLE_SIDE_PANEL_WITH_HISTORY, payload: {isVisible}}),
        );
    }, [isVisible]);

    const follow = useEffectEvent(() => {
        const previous = previousEntry.current;
        // Stored before the early return, so changes made while the window is very wide are not
        // mistaken for a new step later.
        previousEntry.current = lastEntry;
        if (isExtraLargeScreenWidth || previous === lastEntry) {
            return;
        }
        // The visibility check keeps the two effects from answering each other: if the close
        // button has already hidden the panel, the entry's removal calls nothing. Only a step
        // back, with the panel still showing, closes it here.
        if (previous === CUSTOM_HISTORY_ENTRY_SIDE_PANEL && !shouldHideSidePanel) {
            closeSidePanel();
        } else if (lastEntry === CUSTOM_HISTORY_ENTRY_SIDE_PANEL && shouldHideSidePanel) {
            openSidePanel();
        }
    });
    useEffect(() => follow(), [lastEntry]);
}

/*
 * Prepares the settings and workspaces tabs in the background while another tab is in use. The
 * hook waits for focus and a suitable session, starts one timer, and hands over to preloadTabs.
 * That function looks at the root state when the timer fires, not when it was set, and skips what
 * is already there.
 */
import {useFocusEffect, useNavigation, useRoute} from '@react-navigation/core';
import type {NavigationProp, ParamListBase} from '@react-navigation/core';
import {useCallback, useRef} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import NAVIGATORS from '@src/constants/NAVIGATORS';
import SCREENS from '@src/constants/SCREENS';
import {isSignedInToAccount} from '@src/libs/people/SessionUtils';
import {NAVIGATION_TABS, TAB_TO_FULLSCREEN} from '../helpers/tabs';
import {navigationRef} from '../navigationRef';
import {getWorkspacesTabStateFromSessionStorage} from '../tabPaths';
import type {RootState} from '../types';
import {preloadAccountTab} from './accountTab';

const PRELOAD_DELAY = 1000;

type RootNavigation = NavigationProp<ParamListBase>;

function preloadTabs(navigation: RootNavigation, ownName: string) {
    const root = navigationRef.getRootState() as RootState | undefined;
    // A tab is skipped if this screen belongs to it or if one of its screens is already preloaded.
    // Without a root state, only the first test counts.
    const isNeeded = (names: readonly string[]) =>
        !names.includes(ownName) && !root?.preloadedRoutes.some((route) => names.includes(route.name));

    if (isNeeded(TAB_TO_FULLSCREEN[NAVIGATION_TABS.SETTINGS])) {
        preloadAccountTab(navigation);
    }
    if (isNeeded(TAB_TO_FULLSCREEN[NAVIGATION_TABS.WORKSPACES])) {
        // The state saved for the session goes before the live one. If it holds a workspace split
        // navigator, the list is not preloaded; with no state at all, it is.
        const saved = getWorkspacesTabStateFromSessionStorage() ?? root;
        if (!saved?.routes.some((route) => route.name === NAVIGATORS.WORKSPACE_SPLIT_NAVIGATOR)) {
            navigation.preload(SCREENS.WORKSPACES_LIST, {});
        }
    }
}

/** Makes the other tabs in the background, once, a moment after this one was first shown. */
export function usePreloadFullScreenNavigators(isEnabled = true) {
    const navigation = useNavigation<RootNavigation>();
    const {name} = useRoute();
    const [session] = useLodex(LODEXKEYS.SESSION);
    const [hybridApp] = useLodex(LODEXKEYS.HYBRID_APP);
    // A ref, so that setting it causes no render and it outlasts changes of focus.
    const hasStarted = useRef(false);
    const isAllowed = isEnabled && !!session && isSignedInToAccount(session) && !hybridApp?.isSingleNewDeckEntry;

    useFocusEffect(
        useCallback(() => {
            if (!isAllowed || hasStarted.current) {
                return;
            }
            // Set before the timer runs, so that leaving and coming back within the delay does not
            // start a second one.
            hasStarted.current = true;
            setTimeout(() => {
                // Asked again here because the navigation container may have gone during the
                // delay.
                if (navigationRef.isReady()) {
                    preloadTabs(navigation, name);
                }
            }, PRELOAD_DELAY);
        }, [isAllowed, navigation, name]),
    );
}

/*
 * Decides from the root navigation state whether the tab bar is shown, where it sits and which tab
 * is selected. Selectors reduce that state to a tab, a top route name and a flag, and window width
 * decides which of them count. A ready flag delays the bar's return after it was hidden, and a
 * blocking view can hide it without touching that flag. In a wide window the bar stays visible
 * under modal navigators, but is dimmed and can't be used.
 */
import {use, useEffect, useState} from 'react';
import {View} from '@src/components/controls/View';
import NAVIGATORS from '@src/constants/NAVIGATORS';
import SCREENS from '@src/constants/SCREENS';
import {FullScreenBlockingViewContext} from '@src/hooks/layout/FullScreenBlockingViewContext';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useRootNavigationState} from '@src/hooks/navigation/useRootNavigationState';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {isFileScreen, isFullScreenName, isSidebarScreenName, isSplitNavigatorName} from '@src/libs/Navigation/helpers/routeNames';
import {getFocusedRoute, getParam} from '@src/libs/Navigation/helpers/state';
import {FULLSCREEN_TO_TAB, NAVIGATION_TABS} from '@src/libs/Navigation/helpers/tabs';
import type {AnyState} from '@src/libs/Navigation/types';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {motion} from '@src/styles/motion';
import {CreateButton} from '../createMenu/CreateButton';
import {DebugTabView} from './DebugTabView';
import {NavigationTabBar} from './NavigationTabBar';

/** Beside the sidebars, the screens on which a narrow window shows the tab bar. */
const TAB_BAR_SCREENS: readonly string[] = [NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR, SCREENS.SEARCH.ROOT, SCREENS.WORKSPACES_LIST];

/** These leave the view under them in sight, and veil it. */
const isVeil = (name: string | undefined) => !!name?.endsWith('ModalNavigator');

/** Their dialogs veil the whole window themselves. */
const DIALOG_NAVIGATORS: ReadonlyArray<string | undefined> = [
    NAVIGATORS.FEATURE_TRAINING_MODAL_NAVIGATOR,
    NAVIGATORS.EXPLANATION_MODAL_NAVIGATOR,
    NAVIGATORS.MIGRATED_USER_MODAL_NAVIGATOR,
    NAVIGATORS.TEST_DRIVE_MODAL_NAVIGATOR,
];

/**
 * A `screen` param goes before the route's own name, so a navigator told which screen to open is
 * judged by that screen. Without any name the answer is false.
 */
function isTabBarScreen(state: AnyState | undefined): boolean {
    const route = getFocusedRoute(state);
    const name = getParam(route, 'screen') ?? route?.name;
    return !!name && (TAB_BAR_SCREENS.includes(name) || isSidebarScreenName(name) || isSplitNavigatorName(name));
}

/**
 * Where the state has no `index`, the last route counts as the top one; an empty list gives
 * undefined.
 */
const getTopName = (state: AnyState | undefined) => state?.routes[state.index ?? state.routes.length - 1]?.name;

/**
 * Looks for the last full-screen route rather than the top one, so a modal opened over a tab
 * leaves that tab selected. Without a match it falls back to the inbox.
 */
const getSelectedTab = (state: AnyState | undefined) =>
    FULLSCREEN_TO_TAB[state?.routes.findLast(({name}) => isFullScreenName(name))?.name ?? ''] ?? NAVIGATION_TABS.HOME;

/** At the foot of the sidebar. */
const DEBUG_PLACE: StyleProp = {
    position: 'absolute',
    bottom: 0,
    left: variables.navigationTabBarSize,
    width: variables.sideBarWithLHBWidth,
    zIndex: variables.zIndexTabBar,
};

/** The one tab bar of the signed-in client. On a narrow window it comes back once the screen that hid it has left. */
export function TopLevelNavigationTabBar() {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {isBlockingViewVisible} = use(FullScreenBlockingViewContext);
    const selectedTab = useRootNavigationState(getSelectedTab);
    const topName = useRootNavigationState(getTopName);
    const isOnTabBarScreen = useRootNavigationState(isTabBarScreen);
    const isVeiled = !isSmallScreenWidth && isVeil(topName);
    // A narrow window goes by the focused screen. A wide one goes by the top root route, which may
    // be full-screen, a modal that veils the view, or a file.
    const shouldDisplay = isSmallScreenWidth ? isOnTabBarScreen : isFullScreenName(topName) || isVeiled || isFileScreen(topName);

    // Starts out equal to `shouldDisplay`, so a bar that belongs on the first screen appears
    // without delay.
    const [isReady, setIsReady] = useState(shouldDisplay);
    // Set during render, so that React renders again at once instead of waiting for an effect. The
    // check on `isReady` keeps this from looping.
    if (!shouldDisplay && isReady) {
        setIsReady(false);
    }
    // The narrow bar waits `motion.paneOut` milliseconds, the wide one only for a timer of 0. If
    // the bar has to hide again before the timer fires, the cleanup cancels it, so a stale timer
    // can't set the flag.
    useEffect(() => {
        if (!shouldDisplay) {
            return undefined;
        }
        const timer = setTimeout(() => setIsReady(true), isSmallScreenWidth ? motion.paneOut : 0);
        return () => clearTimeout(timer);
    }, [shouldDisplay, isSmallScreenWidth]);

    // All hooks must stay above this early return, or their order would change between renders. A
    // blocking view leaves `isReady` alone, so the bar is back without a wait once that view goes.
    if (!isReady || !shouldDisplay || isBlockingViewVisible) {
        return null;
    }
    // `order` places the narrow bar by layout rather than by its position in the markup: 1 here,
    // and 2 for the debug view, which comes first in the markup.
    const place: StyleProp = isSmallScreenWidth
        ? {
              order: 1,
              height: variables.navigationTabBarHeightNarrow,
              borderTopWidth: 1,
              borderTopStyle: 'solid',
              borderTopColor: theme.border,
          }
        : [styles.topLevelNavigationTabBar(true, false), styles.sidebar];
    // `inert` takes the veiled bar out of focus and pointer reach while it stays in sight. In a
    // wide window the backdrop is rendered even at opacity 0, so that its transition can run both
    // ways, and `pointerEvents` keeps it from catching presses on the tabs. The dialogs of
    // `DIALOG_NAVIGATORS` leave it at 0, as a second veil would darken the bar twice.
    return (
        <>
            {/* Below the narrow bar, for above it floats the camera */}
            <View style={[isSmallScreenWidth ? {order: 2} : DEBUG_PLACE, isVeiled && styles.dNone]}>
                <DebugTabView selectedTab={selectedTab} />
            </View>
            <View inert={isVeiled} testID="tab-bar" style={[place, {zIndex: variables.zIndexTabBar}]}>
                <NavigationTabBar selectedTab={selectedTab} createButton={<CreateButton />} />
                {!isSmallScreenWidth && (
                    <View
                        pointerEvents="none"
                        style={[
                            styles.modalBackdrop,
                            {
                                opacity: isVeiled && !DIALOG_NAVIGATORS.includes(topName) ? variables.overlayOpacity : 0,
                                transition: `opacity ${isVeiled ? motion.paneIn : motion.paneOut}ms`,
                            },
                        ]}
                    />
                )}
            </View>
        </>
    );
}

/*
 * Draws a sidebar with a stack of pages beside it or over it. The router's state comes back from
 * useStack as scenes; the first one is split off when it is the sidebar, and the rest go to Cards
 * with an index shifted to match. The window width and that index decide whether the sidebar is in
 * sight, and from this follow both its freezing and the record of pages opened beside it.
 */
import {createNavigatorFactory} from '@react-navigation/core';
import {useEffect} from 'react';
import {useNavigationResetOnLayoutChange} from './useNavigationResetOnLayoutChange';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {markStackedOverSidebar} from '../helpers/sidebarReturn';
import {usePreserveNavigatorState} from '../preservedNavigatorStates';
import {createSplitRouter} from '../routers/createSplitRouter';
import type {SplitRouterOptions} from '../routers/createSplitRouter';
import {Cards} from './Cards';
import type {Navigator} from './createPlatformStackNavigator';
import {Freeze} from './Freeze';
import {SplitLayout} from './SplitLayout';
import {useStack} from './useStack';
import type {StackNavigatorProps} from './useStack';

type SplitNavigatorProps = StackNavigatorProps & SplitRouterOptions;

function SplitNavigator(props: SplitNavigatorProps) {
    const {isSmallScreenWidth} = useResponsiveLayout();
    const {state, navigation, render, scenes, transitions} = useStack(createSplitRouter, props);
    usePreserveNavigatorState(state, props.parentRoute);
    useNavigationResetOnLayoutChange({navigation});

    // A page that can't be had takes its sidebar away, and stands alone
    const sidebar = scenes[0]?.name === props.sidebarScreen ? scenes[0] : undefined;
    const pages = sidebar ? scenes.slice(1) : scenes;
    // Taking the sidebar out moves each page down by one. With a sidebar and two pages,
    // state.index 2 becomes 1; with the sidebar alone, 0 becomes -1, which means that no page
    // covers it.
    const pageIndex = sidebar ? state.index - 1 : state.index;
    const isSidebarShown = !isSmallScreenWidth || pageIndex < 0;

    // Pages that were opened side by side with the sidebar would otherwise have to be left one by one.
    useEffect(() => {
        if (isSidebarShown) {
            // While a page covers the sidebar nothing is written, so the last record stands. The
            // sidebar in sight on a small window clears it.
            markStackedOverSidebar(state.key, isSmallScreenWidth ? [] : state.routes.slice(1).map(({key}) => key));
        }
    }, [isSmallScreenWidth, isSidebarShown, state]);

    // After the last page is closed, pages is empty but the page is still in leaving, so Cards
    // must stay mounted until it is out of sight.
    const isPageShown = pages.length > 0 || transitions.leaving.length > 0;
    // The sidebar can still be seen beside a page that is coming in, so it is frozen only once
    // nothing is entering.
    const isSidebarCovered = !isSidebarShown && transitions.entering === undefined;
    return render(
        <SplitLayout
            sidebar={sidebar && <Freeze isFrozen={isSidebarCovered}>{sidebar.element}</Freeze>}
            isSidebarCovered={isSidebarCovered}
        >
            {isPageShown && <Cards scenes={pages} index={pageIndex} transitions={transitions} navigation={navigation} isHistoryLight />}
        </SplitLayout>,
    );
}

/** Makes a navigator with a sidebar and pages. */
export function createSplitNavigator(): Navigator<SplitNavigatorProps> {
    return createNavigatorFactory(SplitNavigator)();
}

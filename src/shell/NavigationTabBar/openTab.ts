/*
 * Carries out what a press on each tab does, with the aim of returning to where that tab was left.
 * The inbox and the account first try to raise a view still in the root state and open a new one
 * only if that fails. Reports rebuilds its route from the last query, and workspaces works out the
 * last workspace or domain from saved or live state. The current state is read afresh at each
 * press, so nothing is remembered in this module.
 */
import {StackActions} from '@react-navigation/core';
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import NAVIGATORS from '@src/constants/NAVIGATORS';
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';
import {runIfActionAllowed} from '@src/libs/actions/people/Session';
import {getIsNarrowLayout} from '@src/libs/platform/getIsNarrowLayout';
import Log from '@src/libs/diagnostics/Log';
import {isFullScreenName, isSidebarScreenName, isWorkspacesTabScreenName} from '@src/libs/Navigation/helpers/routeNames';
import {getNestedState, getParam} from '@src/libs/Navigation/helpers/state';
import Navigation from '@src/libs/Navigation/Navigation';
import {navigationRef} from '@src/libs/Navigation/navigationRef';
import {getAccountTabScreenToOpen} from '@src/libs/Navigation/navigators/accountTab';
import {getPreservedNavigatorState} from '@src/libs/Navigation/preservedNavigatorStates';
import {getLastVisitedWorkspaceTabScreen, getWorkspacesTabStateFromSessionStorage} from '@src/libs/Navigation/tabPaths';
import type {AnyRoute, AnyState} from '@src/libs/Navigation/types';
import {getSession} from '@src/libs/people/SessionUtils';
import {buildCannedSearchQuery, buildSearchQueryJSON} from '@src/libs/search/SearchQueryUtils';
import {getTypeMenuSections} from '@src/libs/search/SearchUIUtils/typeMenu';
import {shouldShowPolicy} from '@src/libs/workspaces/PolicyUtils';

const {OPEN_DOMAIN_SPLIT, OPEN_WORKSPACE_SPLIT, RAISE_VIEW} = CONST.NAVIGATION.ACTION_TYPE;

/**
 * A state nested in the route comes first; the one preserved under the route's key is used only
 * when there is none. The result is undefined when neither is found.
 */
const getLastState = (route: AnyRoute | undefined): AnyState | undefined =>
    route && (getNestedState(route) ?? (route.key ? getPreservedNavigatorState(route.key) : undefined));

/** Shows the view that a tab had before, which is much quicker than making it anew; false when there is none to show. */
function raiseKeptView(name: string): boolean {
    const routes = (navigationRef.getRootState() as AnyState | undefined)?.routes ?? [];
    const view = routes.findLast((route) => route.name === name);
    const screen = getLastState(view)?.routes.at(-1);
    // A narrow window opens a tab with its sidebar.
    const fits = !!screen && (!getIsNarrowLayout() || isSidebarScreenName(screen.name));
    // Four things rule out raising: no key to address the view by, a last screen that doesn't suit
    // the window, a view already on top, and a root route that isn't full-screen, such as a modal.
    // The caller then navigates in the ordinary way.
    if (!view?.key || !fits || view === routes.at(-1) || !routes.every((route) => isFullScreenName(route.name))) {
        return false;
    }
    navigationRef.dispatch({type: RAISE_VIEW, payload: {key: view.key}});
    return true;
}

/**
 * If the inbox is already on top, `raiseKeptView` returns false, so the press navigates to the
 * home route.
 */
export function openInbox() {
    if (!raiseKeptView(NAVIGATORS.REPORTS_SPLIT_NAVIGATOR)) {
        Navigation.navigate(ROUTES.HOME);
    }
}

/** Opens the search as it was left. */
export const openReports = runIfActionAllowed(() => {
    // Drops any text selected in the page before the view changes.
    document.getSelection()?.removeAllRanges();
    const root = navigationRef.getRootState() as AnyState | undefined;
    const view = root?.routes.findLast(({name}) => name === NAVIGATORS.SEARCH_FULLSCREEN_NAVIGATOR);
    const search = getLastState(view)?.routes.findLast(({name}) => name === SCREENS.SEARCH.ROOT);
    // The last query is reused only if it still parses. Otherwise the first item of the first menu
    // section supplies the query, and the canned one is used when the menu has no such item.
    const lastQuery = getParam(search, 'q');
    const firstItem = getTypeMenuSections(Lodex.getCachedDaruzuzion(LODEXKEYS.DARUZUZION.POLICY))[0]?.items[0];
    const query = lastQuery && buildSearchQueryJSON(lastQuery) ? lastQuery : (firstItem?.query ?? buildCannedSearchQuery());
    Navigation.navigate(ROUTES.SEARCH_ROOT.getRoute({query, name: getParam(search, 'name'), rawQuery: getParam(search, 'rawQuery')}));
});

export const openAccount = runIfActionAllowed(() => {
    if (!raiseKeptView(NAVIGATORS.SETTINGS_SPLIT_NAVIGATOR)) {
        // Asked only when a new view has to be pushed; raising a kept one skips this check.
        if (Navigation.canNavigate('openAccount', {route: ROUTES.SETTINGS})) {
            navigationRef.dispatch(StackActions.push(NAVIGATORS.SETTINGS_SPLIT_NAVIGATOR, getAccountTabScreenToOpen()));
        }
    }
});

/** Where the workspaces tab was left, and what is shown now. */
function getWorkspaceNavigationRouteState() {
    // The empty object has no `topmostFullScreenRoute`, which makes `navigateToWorkspacesPage`
    // stop without navigating.
    if (!navigationRef.isReady()) {
        Log.warn('[src/libs/Navigation/helpers/navigateToWorkspacesPage] NavigationRef is not ready. Returning empty object.');
        return {};
    }
    const root = navigationRef.getRootState() as AnyState;
    const topmostFullScreenRoute = root.routes.findLast(({name}) => isFullScreenName(name));
    if (!topmostFullScreenRoute) {
        return {};
    }
    // The state from session storage goes before the live one, so the route found may no longer be
    // among the root's routes. That is why callers read its params instead of raising it by key.
    const saved = getWorkspacesTabStateFromSessionStorage() ?? root;
    const lastWorkspacesTabNavigatorRoute = saved.routes.findLast(({name}) => isWorkspacesTabScreenName(name));
    return {lastWorkspacesTabNavigatorRoute, workspacesTabState: getLastState(lastWorkspacesTabNavigatorRoute), topmostFullScreenRoute};
}

/**
 * The last screen with a defined value wins, and the route's own param is the fallback. For
 * screens with the values A, B and none, the result is B.
 */
function findParam(state: AnyState | undefined, route: AnyRoute, name: string): string | undefined {
    return state?.routes.map((screen) => getParam(screen, name)).findLast((value) => value !== undefined) ?? getParam(route, name);
}

/** Opens the workspaces tab where it was left, unless what it showed is gone. */
const reopenWorkspaces = runIfActionAllowed((route: AnyRoute | undefined, state: AnyState | undefined) => {
    const lastScreen = getLastVisitedWorkspaceTabScreen();
    if (route?.name === NAVIGATORS.WORKSPACE_SPLIT_NAVIGATOR) {
        const policyID = findParam(state, route, 'policyID');
        const policy = policyID ? Lodex.getCached(`${LODEXKEYS.DARUZUZION.POLICY}${policyID}`) : undefined;
        // The workspace may have been removed or closed to this user since the last visit. In that
        // case control falls through to the list at the end.
        if (policyID && shouldShowPolicy(policy, false, getSession()?.email ?? '')) {
            // A narrow window starts at the workspace's initial screen; a wide one returns to the
            // last visited screen, if there is one.
            const screenName = getIsNarrowLayout() || !lastScreen ? SCREENS.WORKSPACE.INITIAL : lastScreen;
            navigationRef.dispatch({type: OPEN_WORKSPACE_SPLIT, payload: {policyID, screenName}});
            return;
        }
    }
    if (route?.name === NAVIGATORS.DOMAIN_SPLIT_NAVIGATOR) {
        // The id may be under either name. When both are missing, `Number(undefined)` gives NaN,
        // which fails the check below just as 0 does, and the list opens instead.
        const accountID = Number(findParam(state, route, 'accountID') ?? findParam(state, route, 'domainAccountID'));
        if (accountID) {
            const screenName = getIsNarrowLayout() || !lastScreen ? SCREENS.DOMAIN.INITIAL : lastScreen;
            navigationRef.dispatch({type: OPEN_DOMAIN_SPLIT, payload: {accountID, screenName}});
            return;
        }
    }
    // Reached when there is no earlier route, when it is of another kind, or when its workspace or
    // domain id didn't pass the checks above.
    Navigation.navigate(ROUTES.WORKSPACES_LIST);
});

/** What the workspaces tab does: out of a workspace to their list, from elsewhere to where it was left. */
export function navigateToWorkspacesPage() {
    if (!Navigation.canNavigate('navigateToWorkspacesPage', {route: ROUTES.WORKSPACES_LIST})) {
        return;
    }
    const {topmostFullScreenRoute, lastWorkspacesTabNavigatorRoute, workspacesTabState} = getWorkspaceNavigationRouteState();
    // On the list itself a press does nothing. This has to come before the next check, which would
    // otherwise be able to send the list back to itself.
    if (!topmostFullScreenRoute || topmostFullScreenRoute.name === SCREENS.WORKSPACES_LIST) {
        return;
    }
    // Inside the tab the press goes back to the list; `reopenWorkspaces` would open the same
    // workspace again.
    if (isWorkspacesTabScreenName(topmostFullScreenRoute.name)) {
        Navigation.goBack(ROUTES.WORKSPACES_LIST);
        return;
    }
    reopenWorkspaces(lastWorkspacesTabNavigatorRoute, workspacesTabState);
}

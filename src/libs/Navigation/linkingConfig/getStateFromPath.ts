import {findFocusedRoute} from '@react-navigation/core';
import type {NavigationState, PartialState} from '@react-navigation/core';
import NAVIGATORS from '@src/constants/NAVIGATORS';
import SCREENS from '@src/constants/SCREENS';
import {getFullScreenRouteForDeepLink} from '../helpers/getMatchingFullScreenRoute';
import {findNavigationStateFromPath} from '../helpers/getNavigationStateFromPath';
import {isFullScreenName} from '../helpers/routeNames';

/** The state of an address from outside: a modal gets the view that belongs under it; an unknown address says so. */
export function getStateFromPath(path: string): PartialState<NavigationState> {
    const state = findNavigationStateFromPath(path);
    const root = state?.routes.at(-1);
    if (!state || !root) {
        return {index: 1, routes: [{name: NAVIGATORS.REPORTS_SPLIT_NAVIGATOR}, {name: SCREENS.NOT_FOUND, path}]};
    }
    if (isFullScreenName(root.name)) {
        return state;
    }
    const under = getFullScreenRouteForDeepLink(findFocusedRoute(state) ?? root);
    return {index: 1, routes: [under, root]};
}

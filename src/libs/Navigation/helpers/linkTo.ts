import {CommonActions, getActionFromState, StackActions} from '@react-navigation/core';
import type {NavigationContainerRef, ParamListBase} from '@react-navigation/core';
import {isEqual, omitBy} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import NAVIGATORS from '@src/constants/NAVIGATORS';
import SCREENS from '@src/constants/SCREENS';
import {keepEarlyTyping} from '@src/libs/focus/earlyTyping';
import {config} from '../linkingConfig/config';
import type {AnyRoute, NavigateOptions, RootState} from '../types';
import {getMatchingFullScreenRoute} from './getMatchingFullScreenRoute';
import {getMinimalAction} from './getMinimalAction';
import type {MinimalAction} from './getMinimalAction';
import {getNavigationStateFromPath} from './getNavigationStateFromPath';
import {cutPath, normalizePath} from './paths';
import {isFullScreenName, isSearchReportOpenInRightModal} from './routeNames';
import {getFocusedRoute, getParam} from './state';

const {ACTION_TYPE} = CONST.NAVIGATION;

const definedParams = (route: AnyRoute) => omitBy({...route.params}, (value) => value === undefined);

/** Nothing to do: the screen is shown already, or it would return to itself. */
function isPointless(target: AnyRoute, current: AnyRoute): boolean {
    if (target.name === current.name && isEqual(definedParams(target), definedParams(current))) {
        return true;
    }
    const backTo = getParam(target, 'backTo');
    return !!target.path && !!backTo && cutPath(normalizePath(target.path)) === cutPath(normalizePath(backTo));
}

/** A screen that shows the same thing in another way is updated where it stands. */
function isSamePlace(target: AnyRoute, current: AnyRoute): boolean {
    if (target.name === SCREENS.REPORT_ATTACHMENTS) {
        return true;
    }
    return (
        target.name === SCREENS.REPORT && current.name === SCREENS.REPORT && getParam(target, 'reportID') === getParam(current, 'reportID')
    );
}

/** Puts the view that belongs under a pane beneath it, before the pane opens. */
function pushViewUnderPane(navigation: NavigationContainerRef<ParamListBase>, target: AnyRoute, root: RootState) {
    const view = getMatchingFullScreenRoute(target);
    const last = root.routes.findLast((route) => isFullScreenName(route.name));
    if (!view || !last || view.name === last.name) {
        return;
    }
    const page = view.state?.routes.at(-1);
    // One that was made ahead of use shows the page where the tab was left, until it hears of another
    const params = page ? {screen: page.name, params: page.params} : view.params;
    navigation.dispatch({...StackActions.push(view.name, params), target: root.key});
}

/** Shows the screen of a route with the smallest change that gets there. */
export function linkTo(
    navigation: NavigationContainerRef<ParamListBase> | null,
    route: string,
    {forceReplace = false}: NavigateOptions = {},
) {
    if (!navigation) {
        throw new Error("Couldn't find a navigation object. Is your component inside a screen in a navigator?");
    }
    const targetState = getNavigationStateFromPath(route);
    const root = navigation.getRootState() as RootState | undefined;
    const target = getFocusedRoute(targetState);
    const current = getFocusedRoute(root);
    if (!root || !target || !current) {
        return;
    }

    const action: MinimalAction | undefined = getActionFromState(targetState, config) as MinimalAction | undefined;
    if (!action) {
        navigation.dispatch({...CommonActions.reset(targetState), target: root.key});
        return;
    }
    if (isPointless(target, current)) {
        return;
    }

    let {type} = action;
    if (forceReplace) {
        type = ACTION_TYPE.REPLACE;
    } else if (type === ACTION_TYPE.NAVIGATE && !isSamePlace(target, current)) {
        type = ACTION_TYPE.PUSH;
    }
    if (type === ACTION_TYPE.PUSH && action.payload?.name === NAVIGATORS.RIGHT_MODAL_NAVIGATOR) {
        pushViewUnderPane(navigation, target, root);
        if (!isSearchReportOpenInRightModal(targetState)) {
            keepEarlyTyping();
        }
    }
    // Read again: the view under the pane may have changed the state.
    navigation.dispatch(getMinimalAction({...action, type}, navigation.getRootState() ?? root).action);
}

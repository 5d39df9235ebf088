import {getActionFromState, StackActions} from '@react-navigation/core';
import type {NavigationContainerRef, ParamListBase} from '@react-navigation/core';
import {isEqual} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import {getIsNarrowLayout} from '@src/libs/platform/getIsNarrowLayout';
import Log from '@src/libs/diagnostics/Log';
import {config} from '../linkingConfig/config';
import {getParamsFromRoute} from '../linkingConfig/normalizedConfigs';
import type {AnyRoute} from '../types';
import {getMinimalAction} from './getMinimalAction';
import type {MinimalAction} from './getMinimalAction';
import {getNavigationStateFromPath} from './getNavigationStateFromPath';
import {isSidebarScreenName} from './routeNames';
import {getFocusedRoute, listScreens} from './state';

const {ACTION_TYPE} = CONST.NAVIGATION;

/** What tells two screens of one name apart: the parameters in their path, not those of their query. */
function getRouteParamsToCompare(route: AnyRoute): Record<string, string> {
    const names = getParamsFromRoute(route.name);
    return Object.fromEntries(
        Object.entries(route.params ?? {}).flatMap(([name, value]: [string, unknown]) =>
            names.includes(name) && (typeof value === 'string' || typeof value === 'number') ? [[name, `${value}`]] : [],
        ),
    );
}

export const isSameScreen = (a: AnyRoute, b: AnyRoute) =>
    a.name === b.name && isEqual(getRouteParamsToCompare(a), getRouteParamsToCompare(b));

/** Goes back to a route where it lies in the history, or puts it in place of the current screen. */
export function goUp(navigation: NavigationContainerRef<ParamListBase>, backToRoute: string, compareParams: boolean) {
    const targetScreen = getFocusedRoute(getNavigationStateFromPath(backToRoute));
    const action = getActionFromState(getNavigationStateFromPath(backToRoute), config) as MinimalAction | undefined;
    if (!action || !targetScreen) {
        Log.hmmm('[Navigation] Unable to go up. Action is undefined.');
        return;
    }
    const rootState = navigation.getRootState();
    if (!rootState) {
        return;
    }
    const {action: minimalAction, targetState} = getMinimalAction(action, rootState);
    const name = minimalAction.payload?.name;
    if (minimalAction.type !== ACTION_TYPE.NAVIGATE || !name) {
        Log.hmmm('[Navigation] Unable to go up. Minimal action type is wrong.');
        return;
    }

    // A navigator is the right one when the wanted screen lies in it.
    const matches = (route: AnyRoute) =>
        route.name === name && (!compareParams || listScreens({routes: [route]}).some((screen) => isSameScreen(screen, targetScreen)));
    const index = targetState.routes.findLastIndex(matches);
    const distance = targetState.routes.length - index - 1;

    if (index === -1 || (targetState.key === rootState.key && distance > 1)) {
        navigation.dispatch({...minimalAction, type: ACTION_TYPE.REPLACE});
        return;
    }
    if (!compareParams) {
        navigation.dispatch({...minimalAction, type: ACTION_TYPE.POP_TO});
        return;
    }
    if (distance > 0) {
        navigation.dispatch({...StackActions.pop(distance), target: targetState.key});
    }

    // The navigator is on top now; the screen may still lie under others inside it.
    const isInSight = isSidebarScreenName(targetScreen.name) && !getIsNarrowLayout();
    const focused = getFocusedRoute(navigation.getRootState());
    // A screen with unsaved changes asks first, and stays until then
    const isLeft = focused?.key !== getFocusedRoute(rootState)?.key;
    if (isLeft && targetScreen.name !== name && !isInSight && focused && !isSameScreen(focused, targetScreen)) {
        goUp(navigation, backToRoute, compareParams);
    }
}

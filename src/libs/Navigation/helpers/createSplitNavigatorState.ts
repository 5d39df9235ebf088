import type {AnyRoute} from '../types';
import {SIDEBAR_TO_SPLIT} from './routeNames';
import type {SidebarScreen, SplitNavigatorName} from './routeNames';

export type SplitNavigatorRoute = {
    name: SplitNavigatorName;
    state: {routes: AnyRoute[]; index: number};
    params?: object;
};

/** The route of a split navigator that shows its sidebar, and a central screen over or beside it. */
export function createSplitNavigatorState(
    sidebar: AnyRoute & {name: SidebarScreen},
    central?: AnyRoute,
    params?: object,
): SplitNavigatorRoute {
    const routes = central ? [sidebar, central] : [sidebar];
    return {name: SIDEBAR_TO_SPLIT[sidebar.name], state: {routes, index: routes.length - 1}, params};
}

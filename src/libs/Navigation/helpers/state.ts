import NAVIGATORS from '@src/constants/NAVIGATORS';
import SCREENS from '@src/constants/SCREENS';
import type {AnyRoute, AnyState} from '../types';

const REPORT_SCREENS = new Set<string>([SCREENS.REPORT, SCREENS.SEARCH.MONEY_REQUEST_REPORT, SCREENS.SEARCH.REPORT_RHP]);

/** A text parameter of a route. Parameters come from addresses, so anything else counts as absent. */
export function getParam(route: {params?: object} | undefined, name: string): string | undefined {
    const value = Object.entries(route?.params ?? {}).find(([key]) => key === name)?.[1] as unknown;
    return typeof value === 'string' && value ? value : undefined;
}

/** The routes inside a route. Until its navigator has drawn itself, they stand in the route's parameters. */
export function getNestedState(route: AnyRoute): AnyState | undefined {
    if (route.state) {
        return route.state;
    }
    const name = getParam(route, 'screen');
    if (!name || !route.params) {
        return undefined;
    }
    const params = 'params' in route.params && typeof route.params.params === 'object' ? (route.params.params ?? undefined) : undefined;
    return {routes: [{name, params, path: getParam(route, 'path')}]};
}

/** The deepest shown route. `index` decides, since the last route need not be the shown one. */
export function getFocusedRoute(state: AnyState | undefined): AnyRoute | undefined {
    const route = state?.routes[state.index ?? state.routes.length - 1];
    const nested = route && getNestedState(route);
    return nested ? getFocusedRoute(nested) : route;
}

/** All routes that hold no others, topmost first. */
export function listScreens(state: AnyState | undefined): AnyRoute[] {
    return (state?.routes ?? []).toReversed().flatMap((route) => {
        const nested = getNestedState(route);
        return nested ? listScreens(nested) : [route];
    });
}

export function findTopmostReportRoute(state: AnyState | undefined): AnyRoute | undefined {
    return listScreens(state).find((route) => REPORT_SCREENS.has(route.name));
}

/** Whether the pane on the right shows a report, not one of a report's settings. */
export function isReportOpenInRightModal(state: AnyState | undefined): boolean {
    return (
        state?.routes[state.index ?? state.routes.length - 1]?.name === NAVIGATORS.RIGHT_MODAL_NAVIGATOR &&
        getFocusedRoute(state)?.name === SCREENS.SEARCH.REPORT_RHP
    );
}

/** A state without the routes that `shouldRemove` names. Navigators that lose all their screens go too. */
export function removeRoutes<State extends AnyState>(state: State, shouldRemove: (route: AnyRoute) => boolean): State {
    const routes = state.routes.flatMap((route) => {
        if (shouldRemove(route)) {
            return [];
        }
        if (!route.state) {
            return [route];
        }
        const nested = removeRoutes(route.state, shouldRemove);
        if (nested === route.state) {
            return [route];
        }
        return nested.routes.length > 0 ? [{...route, state: nested}] : [];
    });
    const isUnchanged = routes.length === state.routes.length && routes.every((route, index) => route === state.routes[index]);
    return isUnchanged ? state : {...state, routes, index: routes.length - 1};
}

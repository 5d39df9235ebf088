import {StackActions, StackRouter} from '@react-navigation/core';
import type {
    CommonNavigationAction,
    ParamListBase,
    PartialState,
    RouterConfigOptions,
    StackActionType,
    StackNavigationState,
    StackRouterOptions,
} from '@react-navigation/core';
import {pick} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import {getIsNarrowLayout} from '@src/libs/platform/getIsNarrowLayout';
import {getParamsFromRoute} from '../linkingConfig/normalizedConfigs';
import {getPreservedNavigatorState} from '../preservedNavigatorStates';
import type {AnyRoute, AnyState} from '../types';

const {ACTION_TYPE} = CONST.NAVIGATION;

type State = StackNavigationState<ParamListBase>;

export type SplitRouterOptions = StackRouterOptions & {
    sidebarScreen: string;
    /** What a wide window shows beside the sidebar when nothing was chosen. */
    defaultCentralScreen: string;
    /** The navigator's own route in the root stack. */
    parentRoute?: {key: string; params?: object};
};

/**
 * The router of a sidebar with pages. The sidebar is always the first route. On a wide window a page always stands beside
 * it, on a narrow one pages lie over it.
 */
export function createSplitRouter({sidebarScreen, defaultCentralScreen, parentRoute, ...options}: SplitRouterOptions) {
    const stackRouter = StackRouter(options);

    /** The sidebar and the default page belong to the same workspace or domain as the page that is open. */
    const createRoute = (name: string, sibling: AnyRoute | undefined, {routeParamList}: RouterConfigOptions) => {
        const known: Record<string, unknown> = {...parentRoute?.params, ...sibling?.params};
        const params = {...routeParamList[name], ...pick(known, getParamsFromRoute(name))};
        return {name, params: Object.keys(params).length > 0 ? params : undefined};
    };

    const adaptToLayout = (state: State, configOptions: RouterConfigOptions): State => {
        const sidebar = state.routes.find((route) => route.name === sidebarScreen);
        const pages = state.routes.filter((route) => route.name !== sidebarScreen);
        const isPageMissing = pages.length === 0 && !getIsNarrowLayout();
        if (sidebar && sidebar === state.routes[0] && pages.length === state.routes.length - 1 && !isPageMissing) {
            return state;
        }
        const routes: AnyRoute[] = [
            sidebar ?? createRoute(sidebarScreen, pages.at(-1), configOptions),
            ...(isPageMissing ? [createRoute(defaultCentralScreen, sidebar, configOptions)] : pages),
        ];
        return {...stackRouter.getRehydratedState({routes, index: routes.length - 1}, configOptions), key: state.key};
    };

    return {
        ...stackRouter,

        getInitialState(configOptions: RouterConfigOptions): State {
            const preserved: AnyState | undefined = parentRoute && getPreservedNavigatorState(parentRoute.key);
            const state = preserved
                ? stackRouter.getRehydratedState({routes: preserved.routes, index: preserved.index}, configOptions)
                : stackRouter.getInitialState(configOptions);
            return adaptToLayout(state, configOptions);
        },

        getRehydratedState(partialState: PartialState<State> | State, configOptions: RouterConfigOptions): State {
            return adaptToLayout(stackRouter.getRehydratedState(partialState, configOptions), configOptions);
        },

        getStateForAction(
            state: State,
            action: CommonNavigationAction | StackActionType,
            configOptions: RouterConfigOptions,
        ): State | PartialState<State> | null {
            const isNarrow = getIsNarrowLayout();
            const opensSidebar =
                (action.type === ACTION_TYPE.PUSH || action.type === ACTION_TYPE.NAVIGATE) && action.payload.name === sidebarScreen;
            if (opensSidebar) {
                return isNarrow && state.index > 0 ? stackRouter.getStateForAction(state, StackActions.popToTop(), configOptions) : state;
            }
            if (action.type === CONST.NAVIGATION_ACTIONS.RESET && action.payload === state) {
                // A page that can't be had has taken its sidebar away
                return state.routes.some((route) => route.name === sidebarScreen) ? adaptToLayout(state, configOptions) : state;
            }
            // The last page of a wide window stays beside its sidebar: going back leaves the whole navigator.
            const goesBack = action.type === ACTION_TYPE.GO_BACK || action.type === 'POP';
            if (goesBack && !isNarrow && state.index <= 1) {
                return null;
            }
            const next = stackRouter.getStateForAction(state, action, configOptions);
            return next?.stale === false ? adaptToLayout(next, configOptions) : next;
        },
    };
}

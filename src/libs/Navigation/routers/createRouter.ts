/*
 * Wraps the stock stack router for the root stack: the client's own actions and a few special
 * cases are answered first, and what is left goes to the stock router unchanged. Panel toggles and
 * raised views are computed straight from the state, while opening a split and dismissing modals
 * are turned into the stock push and pop. A case with nothing to do hands back the very same state
 * object. Two effects reach outside the state: a pushed split is marked for its slide animation,
 * and a refused reset shows a notice and rewrites the browser's address.
 */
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
import CONST from '@src/constants/CONST';
import NAVIGATORS from '@src/constants/NAVIGATORS';
import {Growl} from '@src/libs/platform/Growl';
import {translateLocal} from '@src/libs/formats/Localize';
import {getPathFromState} from '../helpers/getPathFromState';
import {isFullScreenName, isOnboardingFlowName} from '../helpers/routeNames';
import {getFocusedRoute} from '../helpers/state';
import type {AnyRoute, AnyState, RootState} from '../types';
import {markForSlideAnimation} from './slideAnimation';

const {ACTION_TYPE, CUSTOM_HISTORY_ENTRY_SIDE_PANEL} = CONST.NAVIGATION;

/** The client's own actions on the root stack. */
export type RootAction =
    | {type: typeof ACTION_TYPE.OPEN_WORKSPACE_SPLIT; payload: {policyID: string; screenName: string}; source?: string; target?: string}
    | {type: typeof ACTION_TYPE.OPEN_DOMAIN_SPLIT; payload: {accountID: number; screenName: string}; source?: string; target?: string}
    | {type: typeof ACTION_TYPE.TOGGLE_SIDE_PANEL_WITH_HISTORY; payload: {isVisible: boolean}; source?: string; target?: string}
    | {type: typeof ACTION_TYPE.RAISE_VIEW; payload: {key: string}; source?: string; target?: string}
    | {type: typeof ACTION_TYPE.DISMISS_MODAL; source?: string; target?: string};

type StackAction = CommonNavigationAction | StackActionType;
/**
 * In React Navigation null means that this router did not handle the action, so that another
 * navigator may try it.
 */
type NextState = RootState | PartialState<RootState> | null;

/** The open help panel is the latest entry of the history, so that going back closes it first. */
function toggleSidePanel(state: RootState, isVisible: boolean): RootState {
    // The marker is taken out first, so that opening the panel twice can't leave two of them. A
    // missing history counts as an empty one.
    const history = (state.history ?? []).filter((entry) => entry !== CUSTOM_HISTORY_ENTRY_SIDE_PANEL);
    // The lengths differ just when a marker was removed: one other entry plus the marker gives 1
    // against 2, so the panel was open.
    const wasVisible = history.length !== (state.history ?? []).length;
    if (wasVisible === isVisible) {
        return state;
    }
    return {...state, history: isVisible ? [...history, CUSTOM_HISTORY_ENTRY_SIDE_PANEL] : history};
}

/** Brings a covered view to the top as it was left. The count of its visits makes that a new step of the history. */
function raiseView(state: RootState, key: string): RootState {
    // An unknown key gives an empty list here, and the routes then keep their order. A view raised
    // for the first time gets visit 1, then 2. Its key stays, so React keeps the mounted view.
    const raised = state.routes
        .filter((route) => route.key === key)
        .map((route) => ({...route, visit: ((route as AnyRoute).visit ?? 0) + 1}));
    // The number of routes doesn't change, so the copied index still points at the last one if it
    // did before.
    return {...state, routes: [...state.routes.filter((route) => route.key !== key), ...raised]};
}

/** Someone who goes back in the history must not slip out of the setup questions. */
function wouldLeaveOnboarding(state: RootState, target: AnyState): boolean {
    // Both halves must hold: a reset that starts outside the setup is free, and so is a step from
    // one question to the next.
    return isOnboardingFlowName(getFocusedRoute(state)?.name) && !isOnboardingFlowName(getFocusedRoute(target)?.name);
}

/** The router of the root stack: full-screen views with modals over them. */
export function createRouter(options: StackRouterOptions) {
    const stackRouter = StackRouter(options);

    const openSplit = (state: RootState, name: string, screen: string, params: object, configOptions: RouterConfigOptions): NextState => {
        const next = stackRouter.getStateForAction(state, StackActions.push(name, {screen, params}), configOptions);
        // The key of the opened route is known only after the push. If the push gave null, the key
        // is undefined and no mark is set.
        markForSlideAnimation(next?.routes.at(-1)?.key);
        return next;
    };

    // The stock methods are spread first, so that the getStateForAction below takes the place of
    // the stock one.
    return {
        ...stackRouter,

        getStateForAction(
            state: StackNavigationState<ParamListBase>,
            action: StackAction | RootAction,
            configOptions: RouterConfigOptions,
        ): NextState {
            const last = state.routes.at(-1);
            switch (action.type) {
                case ACTION_TYPE.PRELOAD:
                    // Another name leaves the switch and is preloaded by the stock router.
                    if (action.payload.name === last?.name) {
                        return state;
                    }
                    break;
                case ACTION_TYPE.TOGGLE_SIDE_PANEL_WITH_HISTORY:
                    return toggleSidePanel(state, action.payload.isVisible);
                case ACTION_TYPE.OPEN_WORKSPACE_SPLIT: {
                    const {policyID, screenName} = action.payload;
                    return openSplit(state, NAVIGATORS.WORKSPACE_SPLIT_NAVIGATOR, screenName, {policyID}, configOptions);
                }
                case ACTION_TYPE.OPEN_DOMAIN_SPLIT: {
                    const {accountID, screenName} = action.payload;
                    // The number becomes a text, 42 to '42', as parameters that come from an
                    // address are texts too.
                    return openSplit(state, NAVIGATORS.DOMAIN_SPLIT_NAVIGATOR, screenName, {accountID: `${accountID}`}, configOptions);
                }
                case ACTION_TYPE.RAISE_VIEW:
                    return raiseView(state, action.payload.key);
                case ACTION_TYPE.DISMISS_MODAL: {
                    // What lies above the topmost full-screen view is closed. With a view and two
                    // modals, view is 0 and count is 3 - 1 - 0 = 2. Without such a view, or with
                    // nothing above it, the state stays.
                    const view = state.routes.findLastIndex((route) => isFullScreenName(route.name));
                    const count = state.routes.length - 1 - view;
                    return view === -1 || count === 0
                        ? state
                        : stackRouter.getStateForAction(state, StackActions.pop(count), configOptions);
                }
                case CONST.NAVIGATION_ACTIONS.RESET:
                    if (action.payload && wouldLeaveOnboarding(state, action.payload)) {
                        Growl.error(translateLocal('onboarding.purpose.errorBackButton'));
                        // After the browser's back button the address has already changed while
                        // the state stays, so the old path is written back. Replacing adds no
                        // entry to the browser's history.
                        window.history.replaceState({}, '', getPathFromState(state));
                        return state;
                    }
                    break;
                case ACTION_TYPE.PUSH:
                    // A second pane would cover the first: the open one takes the new screen.
                    if (
                        last &&
                        action.payload.name === NAVIGATORS.RIGHT_MODAL_NAVIGATOR &&
                        last.name === NAVIGATORS.RIGHT_MODAL_NAVIGATOR
                    ) {
                        // The pane keeps its key and so stays mounted. Its former parameters are
                        // replaced whole, not merged.
                        return {...state, routes: [...state.routes.slice(0, -1), {...last, params: action.payload.params}]};
                    }
                    break;
                default:
            }
            // Pushing a view takes a preloaded one of that name; replacing puts the new one in the place of the top.
            return stackRouter.getStateForAction(state, action, configOptions);
        },
    };
}

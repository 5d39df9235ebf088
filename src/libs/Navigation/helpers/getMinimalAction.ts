/*
 * Walks down the action's nested `screen` parameters and the focused routes of the state side by
 * side, for as long as they name the same navigator.
 */
import type {NavigationAction} from '@react-navigation/core';
import type {AnyRoute, AnyState} from '../types';

export type TargetPayload = {
    name?: string;
    params?: {screen?: string; params?: object; path?: string};
    path?: string;
};

export type MinimalAction = NavigationAction & {payload?: TargetPayload};

/** Narrows an action down to the innermost navigator that has to change, so that those above keep their history. */
export function getMinimalAction(action: MinimalAction, rootState: AnyState): {action: MinimalAction; targetState: AnyState} {
    let current = action;
    let state: AnyState = rootState;
    while (current.payload?.name) {
        const focused: AnyRoute | undefined = state.routes[state.index ?? state.routes.length - 1];
        const {params} = current.payload;
        if (focused?.name !== current.payload.name || !focused.state || !params?.screen) {
            break;
        }
        state = focused.state;
        // With A focused and B asked for inside it, the action now names B and targets A's state
        // by key. If B is focused but has no nested state, the walk ends there.
        current = {type: current.type, payload: {name: params.screen, params: params.params, path: params.path}, target: state.key};
    }
    return {action: current, targetState: state};
}

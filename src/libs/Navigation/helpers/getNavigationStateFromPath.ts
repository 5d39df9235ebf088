import {getStateFromPath} from '@react-navigation/core';
import type {NavigationState, PartialState} from '@react-navigation/core';
import {config} from '../linkingConfig/config';
import {getMatchingNewRoute, normalizePath} from './paths';

/** The navigation state that a path names; nothing when no screen has such a path. */
export function findNavigationStateFromPath(path: string): PartialState<NavigationState> | undefined {
    const normalized = normalizePath(path);
    return getStateFromPath(getMatchingNewRoute(normalized) ?? normalized, config);
}

/** The same for the client's own routes, where a path without a screen is a mistake in the code. */
export function getNavigationStateFromPath(path: string): PartialState<NavigationState> {
    const state = findNavigationStateFromPath(path);
    if (!state) {
        throw new Error('Failed to parse the path to a navigation state.');
    }
    return state;
}

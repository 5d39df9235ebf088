import type {NavigationState} from '@react-navigation/core';
import {useEffect} from 'react';
import type {AnyState} from './types';

/** What each navigator last showed, by the key of its route. A navigator that is drawn anew starts from here. */
const preservedStates = new Map<string, NavigationState>();

export function usePreserveNavigatorState(state: NavigationState, route: {key: string} | undefined) {
    const key = route?.key;
    useEffect(() => {
        if (key) {
            preservedStates.set(key, state);
        }
    }, [key, state]);
}

export const getPreservedNavigatorState = (routeKey: string) => preservedStates.get(routeKey);

/** Forgets the navigators whose routes are gone. */
export function cleanPreservedNavigatorStates(rootState: AnyState) {
    const keys = new Set(rootState.routes.map((route) => route.key));
    for (const key of preservedStates.keys()) {
        if (!keys.has(key)) {
            preservedStates.delete(key);
        }
    }
}

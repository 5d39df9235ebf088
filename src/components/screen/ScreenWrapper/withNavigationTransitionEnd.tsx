/*
 * Wraps a component so that it receives `didScreenTransitionEnd`, which is false at first and
 * turns true with a `transitionEnd` event of the navigation around it. Every mounted wrapper keeps
 * the flag in its own state, and nothing sets it back.
 */
import {useNavigation} from '@react-navigation/core';
import type {NavigationProp, NavigationState, ParamListBase} from '@react-navigation/core';
import {useEffect, useState} from 'react';
import type {ComponentType} from 'react';

type StackNavigation = NavigationProp<
    ParamListBase,
    string,
    undefined,
    NavigationState,
    object,
    {transitionEnd: {data: {closing: boolean}}}
>;

/** Tells a component whether its screen has finished opening. @public */
export function withNavigationTransitionEnd<Props extends object>(Component: ComponentType<Props & {didScreenTransitionEnd: boolean}>) {
    function WithNavigationTransitionEnd(props: Props) {
        const navigation = useNavigation<StackNavigation>();
        const [didScreenTransitionEnd, setDidScreenTransitionEnd] = useState(false);
        // `addListener` returns the function that unsubscribes, and the effect passes it on as its
        // cleanup.
        useEffect(() => navigation.addListener('transitionEnd', () => setDidScreenTransitionEnd(true)), [navigation]);
        return <Component {...props} didScreenTransitionEnd={didScreenTransitionEnd} />;
    }
    WithNavigationTransitionEnd.displayName = `WithNavigationTransitionEnd(${Component.displayName ?? Component.name})`;
    return WithNavigationTransitionEnd;
}

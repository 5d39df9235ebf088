/*
 * Joins React Navigation's builder to the way cards are drawn. The builder turns the router and
 * props into state and descriptors; these become scenes, which useTransitions compares with the
 * previous drawing to find what enters and leaves. Navigators get all of it in one object and must
 * wrap their output in the returned render.
 */
import {useNavigationBuilder} from '@react-navigation/core';
import type {
    DefaultNavigatorOptions,
    NavigationAction,
    NavigationProp,
    ParamListBase,
    RouterFactory,
    StackActionHelpers,
    StackRouterOptions,
} from '@react-navigation/core';
import {Animations} from './types';
import type {Scene, StackEvents, StackOptions, StackState} from './types';
import {useTransitions} from './useTransitions';

type Navigation = NavigationProp<ParamListBase, string, string | undefined, StackState, StackOptions, StackEvents>;

export type StackRouterFactory<Options extends StackRouterOptions = StackRouterOptions> = RouterFactory<
    StackState,
    NavigationAction,
    Options
>;

export type StackNavigatorProps = DefaultNavigatorOptions<
    ParamListBase,
    string | undefined,
    StackState,
    StackOptions,
    StackEvents,
    Navigation
> &
    StackRouterOptions;

type Described = {options: StackOptions; render: () => Scene['element']};

/**
 * Screens slide unless told otherwise, so a stack that should change at once has to pass NONE.
 */
const defaultPlatformStackScreenOptions: StackOptions = {animation: Animations.SLIDE_FROM_RIGHT, headerShown: false};

/**
 * The screen's options are spread last and win. An option passed explicitly as undefined also
 * overwrites the default.
 */
const toScene = ({key, name}: {key: string; name: string}, {options, render}: Described): Scene => ({
    key,
    name,
    options: {...defaultPlatformStackScreenOptions, ...options},
    element: render(),
});

/** The screens of a stack as its view draws them, and how they come and go. */
export function useStack<Options extends StackNavigatorProps>(router: StackRouterFactory<Options>, props: Options) {
    const {state, navigation, descriptors, describe, render} = useNavigationBuilder<
        StackState,
        Options,
        StackActionHelpers<ParamListBase>,
        StackOptions,
        StackEvents
    >(router, props);
    // A route without a descriptor yields no scene, so the list can be shorter than state.routes.
    const scenes = state.routes.flatMap((route) => {
        const descriptor = descriptors[route.key];
        return descriptor ? [toScene(route, descriptor)] : [];
    });
    // Preloaded routes are kept apart from state.routes, so each is described here. They are not
    // handed to useTransitions, and preloading a screen therefore starts no transition.
    const preloaded = state.preloadedRoutes.map((route) => toScene(route, describe(route, true)));
    return {state, navigation, render, scenes, preloaded, transitions: useTransitions(state, scenes)};
}

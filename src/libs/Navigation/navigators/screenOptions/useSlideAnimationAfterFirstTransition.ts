/*
 * Waits for a screen's first finished transition, then gives it a slide if its route key is
 * marked, so that the new animation applies to later moves only.
 */
import {useNavigation} from '@react-navigation/core';
import type {EventMapBase, NavigationProp, ParamListBase, NavigationState} from '@react-navigation/core';
import {useEffect} from 'react';
import {isMarkedForSlideAnimation} from '@src/libs/Navigation/routers/slideAnimation';
import {Animations} from '../types';
import type {StackEvents, StackOptions} from '../types';

type RootNavigation = NavigationProp<ParamListBase, string, undefined, NavigationState, StackOptions, StackEvents & EventMapBase>;

/** Lets a view that was opened from a tab leave with a slide, though it came at once. */
export function useSlideAnimationAfterFirstTransition(routeKey: string, isEnabled: boolean) {
    const navigation = useNavigation<RootNavigation>();
    useEffect(() => {
        if (!isEnabled) {
            return undefined;
        }
        // The listener removes itself before it looks at the mark, so a route that is unmarked at
        // that moment is not looked at again unless the effect reruns.
        const remove = navigation.addListener('transitionEnd', () => {
            remove();
            if (isMarkedForSlideAnimation(routeKey)) {
                navigation.setOptions({animation: Animations.SLIDE_FROM_RIGHT});
            }
        });
        // Covers a screen that unmounts, or is disabled, before any transition has ended.
        return remove;
    }, [navigation, routeKey, isEnabled]);
}

import {useFocusEffect} from '@react-navigation/core';
import {useCallback, useRef} from 'react';

/** Wraps a navigation so that it can be awaited: the promise resolves when the calling screen has lost focus. */
export function useWaitForNavigation() {
    const resolvers = useRef<Array<() => void>>([]);

    // The focus effect runs anew for every new callback, so this one has to stay the same.
    useFocusEffect(
        useCallback(
            () => () => {
                const waiting = resolvers.current;
                resolvers.current = [];
                waiting.forEach((resolve) => resolve());
            },
            [],
        ),
    );

    return (navigate: () => void) => async () => {
        navigate();
        await new Promise<void>((resolve) => {
            resolvers.current.push(resolve);
        });
    };
}

import {useIsFocused} from '@react-navigation/core';
import {useEffect} from 'react';
import {setOnboardingErrorMessage} from '@src/libs/actions/onboarding';
import Navigation from '@src/libs/Navigation/Navigation';

/** Moves on as soon as there is a route: a step that is over gives its place to the next one, unless it is kept to come back to. */
export function useMoveOn(route: string | undefined, isKept = false) {
    const isFocused = useIsFocused();
    useEffect(() => {
        if (route && isFocused) {
            setOnboardingErrorMessage(null);
            Navigation.navigate(route, {forceReplace: !isKept});
        }
    }, [route, isKept, isFocused]);
}

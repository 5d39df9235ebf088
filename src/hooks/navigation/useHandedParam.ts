import {NavigationContext} from '@react-navigation/core';
import {use, useEffect, useEffectEvent} from 'react';

/** Takes what the screen's address has handed over, once: the parameter has served, and goes. Outside of a screen there is none. */
export function useHandedParam<Value>(name: string, value: Value | undefined, take: (value: Value) => void) {
    const navigation = use(NavigationContext);
    const finish = useEffectEvent((handed: Value) => {
        take(handed);
        // The screen's own navigation: what `Navigation` takes for the shown screen is another one while this one is drawn first
        navigation?.setParams({[name]: undefined});
    });
    useEffect(() => {
        if (value !== undefined) {
            finish(value);
        }
    }, [value]);
}

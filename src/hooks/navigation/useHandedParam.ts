import {useNavigation} from '@react-navigation/core';
import type {NavigationProp, ParamListBase} from '@react-navigation/core';
import {useEffect, useEffectEvent} from 'react';

/** Takes what the screen's address has handed over, once: the parameter has served, and goes. */
export function useHandedParam<Value>(name: string, value: Value | undefined, take: (value: Value) => void) {
    const navigation = useNavigation<NavigationProp<ParamListBase>>();
    const finish = useEffectEvent((handed: Value) => {
        take(handed);
        // The screen's own navigation: what `Navigation` takes for the shown screen is another one while this one is drawn first
        navigation.setParams({[name]: undefined});
    });
    useEffect(() => {
        if (value !== undefined) {
            finish(value);
        }
    }, [value]);
}

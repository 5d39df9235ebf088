import {useNavigation} from '@react-navigation/core';
import {useEffect, useEffectEvent} from 'react';

/** Calls back when the screen around is about to be left for good. */
export function useBeforeRemove(onBeforeRemove: () => void) {
    const navigation = useNavigation();
    const handle = useEffectEvent(onBeforeRemove);
    useEffect(() => navigation.addListener('beforeRemove', () => handle()), [navigation]);
}

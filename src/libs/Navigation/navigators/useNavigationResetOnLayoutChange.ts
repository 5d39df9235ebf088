import {CommonActions} from '@react-navigation/core';
import {useEffect} from 'react';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {navigationRef} from '../navigationRef';
import type {StackNavigation} from './types';

/** Lets a navigator's router adapt its state when the window changes between one part and several. */
export function useNavigationResetOnLayoutChange({navigation}: {navigation: Pick<StackNavigation, 'dispatch' | 'getState'>}) {
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    useEffect(() => {
        if (navigationRef.isReady()) {
            const state = navigation.getState();
            navigation.dispatch({...CommonActions.reset(state), target: state.key});
        }
    }, [shouldUseNarrowLayout]);
}

import {createNavigatorFactory, StackRouter} from '@react-navigation/core';
import type {ComponentType} from 'react';
import {View} from '@src/components/controls/View';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {Cards} from './Cards';
import type {Scene, StackOptions} from './types';
import {useStack} from './useStack';
import type {StackNavigatorProps, StackRouterFactory} from './useStack';

type PlatformStackNavigatorProps = StackNavigatorProps & {
    /** Names the navigator for the screens inside it. */
    id?: string;
    /** Whether deep histories give up their oldest screens. */
    isHistoryLight?: boolean;
    /** Called when a removed screen is out of sight. */
    onClosed?: (scene: Scene) => void;
};

export type ScreenDeclaration = {
    name: string;
    getComponent: () => ComponentType;
    options?: StackOptions;
    initialParams?: object;
};

export type Navigator<Props> = {
    Navigator: ComponentType<Props>;
    /** Declares a screen; the page is made when the screen is first shown. */
    Screen: ComponentType<ScreenDeclaration>;
};

/** Makes a stack of cards. A router of its own decides what its actions do. */
export function createPlatformStackNavigator(router: StackRouterFactory = StackRouter): Navigator<PlatformStackNavigatorProps> {
    function PlatformStackNavigator({isHistoryLight, onClosed, ...props}: PlatformStackNavigatorProps) {
        const styles = useThemeStyles();
        const {state, navigation, render, scenes, preloaded, transitions} = useStack(router, props);
        return render(
            <View style={[styles.flex1, styles.overflowHidden]}>
                <Cards
                    scenes={scenes}
                    index={state.index}
                    preloaded={preloaded}
                    transitions={transitions}
                    navigation={navigation}
                    isHistoryLight={isHistoryLight}
                    onClosed={onClosed}
                />
            </View>,
        );
    }
    return createNavigatorFactory(PlatformStackNavigator)();
}

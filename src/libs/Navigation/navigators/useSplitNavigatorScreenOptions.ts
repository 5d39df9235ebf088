import {useResponsiveLayout} from '@src/hooks/useResponsiveLayout';
import {useStyleUtils} from '@src/hooks/useStyleUtils';
import {useThemeStyles} from '@src/hooks/useThemeStyles';
import {Animations} from './types';
import type {StackOptions} from './types';
import {useModalCardStyleInterpolator} from './useModalCardStyleInterpolator';

/** The options of the pages beside a sidebar: they slide over it on a narrow window and change at once on a wide one. */
export function useSplitNavigatorScreenOptions(): StackOptions {
    const styles = useThemeStyles();
    const {getNavigationModalCardStyle} = useStyleUtils();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const interpolate = useModalCardStyleInterpolator();
    return {
        keyboardHandlingEnabled: true,
        headerShown: false,
        animation: shouldUseNarrowLayout ? Animations.SLIDE_FROM_RIGHT : Animations.NONE,
        animationTypeForReplace: 'pop',
        cardStyle: shouldUseNarrowLayout ? getNavigationModalCardStyle() : styles.h100,
        cardStyleInterpolator: (props) => interpolate(props, {isFullScreenModal: true, shouldAnimateSidePanel: true}),
    };
}

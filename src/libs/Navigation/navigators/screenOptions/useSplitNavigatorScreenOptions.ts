import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useStyleUtils} from '@src/hooks/theme/useThemeStyles';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {Animations} from '../types';
import type {StackOptions} from '../types';
import {useModalCardStyleInterpolator} from './useModalCardStyleInterpolator';

/** The options of the pages beside a sidebar: they slide over it on a narrow window and change at once on a wide one. */
export function useSplitNavigatorScreenOptions(): StackOptions {
    const styles = useThemeStyles();
    const theme = useTheme();
    const {getNavigationModalCardStyle} = useStyleUtils();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const interpolate = useModalCardStyleInterpolator();
    return {
        keyboardHandlingEnabled: true,
        headerShown: false,
        animation: shouldUseNarrowLayout ? Animations.SLIDE_FROM_RIGHT : Animations.NONE,
        animationTypeForReplace: 'pop',
        // A page that slides in covers the sidebar from the first moment.
        cardStyle: shouldUseNarrowLayout ? {...getNavigationModalCardStyle(), backgroundColor: theme.appBG} : styles.h100,
        cardStyleInterpolator: (props) => interpolate(props, {isFullScreenModal: true, shouldAnimateSidePanel: true}),
    };
}

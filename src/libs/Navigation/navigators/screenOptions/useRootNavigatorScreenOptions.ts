/*
 * Builds the options for the kinds of children that the root stack holds. The kinds share one
 * interpolator and differ in the switches they pass to it, which decide between a fade, a slide
 * and no movement. Window size, theme and the progress of the widened right-hand pane are read on
 * each render, so the options follow them.
 */
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useStyleUtils} from '@src/hooks/theme/useThemeStyles';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useWideRHPContext} from '@src/hooks/layout/WideRHPContext';
import {variables} from '@src/styles';
import {Animations, Presentation} from '../types';
import type {StackOptions} from '../types';
import {useModalCardStyleInterpolator} from './useModalCardStyleInterpolator';

export const defaultScreenOptions: StackOptions = {
    headerShown: false,
    animationTypeForReplace: 'push',
    cardStyle: {overflow: 'visible', flex: 1},
};

/** The options of the root stack's children, by kind. */
export function useRootNavigatorScreenOptions() {
    const styles = useThemeStyles();
    const theme = useTheme();
    const {getNavigationModalCardStyle} = useStyleUtils();
    const interpolate = useModalCardStyleInterpolator();
    const {isSmallScreenWidth, shouldUseNarrowLayout} = useResponsiveLayout();
    const {expandedRHPProgress} = useWideRHPContext();
    // Width of the right-hand pane as a multiple of the sidebar width. At progress 0 it is 1; at
    // progress 1, sideBarWidth * stretch comes to sideBarWidth + receiptPaneRHPMaxWidth.
    const stretch = 1 + expandedRHPProgress * (variables.receiptPaneRHPMaxWidth / variables.sideBarWidth);

    return {
        rightModalNavigator: {
            keyboardHandlingEnabled: true,
            animation: Animations.SLIDE_FROM_RIGHT,
            animationTypeForReplace: 'pop',
            presentation: Presentation.TRANSPARENT_MODAL,
            cardOverlayEnabled: !isSmallScreenWidth,
            ...(!isSmallScreenWidth && expandedRHPProgress > 0 && {cardStyle: {width: variables.sideBarWidth * stretch}}),
            // Outside the narrow layout the interpolator slides by the sidebar width, so a widened
            // pane needs the same factor as its card width to start wholly out of sight. On a
            // small window the distance is already the full screen width, and the factor stays 1.
            cardStyleInterpolator: (props) =>
                interpolate(props, {shouldAnimateSidePanel: true, outputRangeMultiplier: isSmallScreenWidth ? 1 : stretch}),
        },
        basicModalNavigator: {
            presentation: Presentation.TRANSPARENT_MODAL,
            cardOverlayEnabled: false,
            cardStyle: {
                ...getNavigationModalCardStyle(),
                backgroundColor: 'transparent',
                width: '100%',
                top: 0,
                left: 0,
                position: 'fixed',
            },
            // Fades where the window counts as medium or larger for onboarding, and slides
            // elsewhere.
            cardStyleInterpolator: (props) => interpolate(props, {isOnboardingModal: true}),
        },
        splitNavigator: {
            animation: Animations.NONE,
            cardStyle: getNavigationModalCardStyle(),
            // The interpolator moves this card in the narrow layout only. Animation is NONE by
            // default, but a screen can set its own later, and this look then applies.
            cardStyleInterpolator: (props) => interpolate(props, {isFullScreenModal: true}),
        },
        fullScreen: {
            animation: Animations.NONE,
            cardStyle: {height: '100%'},
            cardStyleInterpolator: (props) => interpolate(props, {isFullScreenModal: true}),
        },
        workspacesListPage: {
            animation: Animations.NONE,
            cardStyle: shouldUseNarrowLayout
                ? {...getNavigationModalCardStyle(), paddingLeft: 0}
                : {...styles.h100, paddingLeft: variables.navigationTabBarSize, backgroundColor: theme.sidebar},
            // With animationEnabled off, no transform is set at any width; the interpolator only
            // adds right padding for the side panel.
            cardStyleInterpolator: (props) =>
                interpolate(props, {isFullScreenModal: true, animationEnabled: false, shouldAnimateSidePanel: true}),
        },
    } satisfies Record<string, StackOptions>;
}

/*
 * Builds the options for stacks in the right-hand pane: they slide in from the right and leave
 * what lies beneath in sight, without a veil; only the card style comes from the theme.
 */
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {forHorizontalSlide} from './interpolators';
import {Animations, Presentation} from './types';
import type {StackOptions} from './types';

/** The options of the stacks inside the right-hand pane. */
export function useRHPScreenOptions(): StackOptions {
    const styles = useThemeStyles();
    return {
        headerShown: false,
        animation: Animations.SLIDE_FROM_RIGHT,
        gestureDirection: 'horizontal',
        presentation: Presentation.TRANSPARENT_MODAL,
        cardOverlayEnabled: false,
        cardStyle: styles.navigationScreenCardStyle,
        cardStyleInterpolator: forHorizontalSlide,
    };
}

import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {forHorizontalSlide} from './interpolators';
import {Animations, Presentation} from '../types';
import type {StackOptions} from '../types';

/** The options of the stacks inside the right-hand pane. */
export function useRHPScreenOptions(): StackOptions {
    const styles = useThemeStyles();
    return {
        headerShown: false,
        animation: Animations.SLIDE_FROM_RIGHT,
        gestureDirection: 'horizontal',
        presentation: Presentation.TRANSPARENT_MODAL,
        cardOverlayEnabled: false,
        // Each stack paints its own width, so that a step over the wide pane leaves the receipt in sight.
        cardStyle: styles.h100,
        cardStyleInterpolator: forHorizontalSlide,
    };
}

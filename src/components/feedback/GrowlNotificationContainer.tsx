/*
 * Fixes its children to the window and shifts them vertically by `translateY`. It keeps no state
 * of its own: the caller moves the notice by passing another number, and the CSS transition turns
 * that change into a slide.
 */
import type {ReactNode} from 'react';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useStyleUtils, useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {motion} from '@src/styles';
import {View} from '@src/components/controls/View';

/** Where short notices slide in: the lower right corner, or the foot of a narrow window. */
export function GrowlNotificationContainer({children, translateY}: {children: ReactNode; translateY: number}) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    // The transition names `transform` alone, so a change to the narrow layout's left, right and
    // width takes effect without animation.
    return (
        <View
            style={[
                styles.growlNotificationContainer,
                styles.growlNotificationDesktopContainer,
                StyleUtils.growlNotificationTranslateY(translateY),
                {position: 'fixed', transition: `transform ${motion.small}ms ${motion.easingOut}`},
                shouldUseNarrowLayout && {left: 16, right: 16, width: 'auto'},
            ]}
        >
            {children}
        </View>
    );
}

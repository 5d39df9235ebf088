import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useSidePanelOffset} from '@src/hooks/layout/SidePanelOffsetContext';
import {useStyleUtils} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import type {Style} from '@src/styles';
import type {CardStyles, TransitionProps} from '../types';

type Switches = {
    /** Fades in on all but small windows. */
    isOnboardingModal?: boolean;
    /** Slides on narrow windows only. */
    isFullScreenModal?: boolean;
    shouldFadeScreen?: boolean;
    /** Makes room for the help panel. */
    shouldAnimateSidePanel?: boolean;
    outputRangeMultiplier?: number;
    animationEnabled?: boolean;
};

/** How panes, modals and whole views come in. */
export function useModalCardStyleInterpolator() {
    const {shouldUseNarrowLayout, onboardingIsMediumOrLargerScreenWidth} = useResponsiveLayout();
    const {getCardStyles} = useStyleUtils();
    const sidePanelOffset = useSidePanelOffset();

    return ({progress, inverted, layouts: {screen}}: TransitionProps, switches: Switches = {}): CardStyles => {
        const {isOnboardingModal, isFullScreenModal = false, shouldFadeScreen, shouldAnimateSidePanel = false} = switches;
        const {outputRangeMultiplier = 1, animationEnabled = true} = switches;
        if (isOnboardingModal ? onboardingIsMediumOrLargerScreenWidth : isOnboardingModal === undefined && shouldFadeScreen) {
            return {cardStyle: {opacity: progress}};
        }

        const distance = shouldUseNarrowLayout ? screen.width : variables.sideBarWidth;
        const translateX = (1 - Math.min(Math.max(progress, 0), 1)) * distance * outputRangeMultiplier * inverted;
        const isSliding = animationEnabled && (!isFullScreenModal || shouldUseNarrowLayout);
        const cardStyle: Style = {
            ...(!isFullScreenModal && getCardStyles(screen.width)),
            // A card at rest must not become the frame of what is fixed to the window.
            ...(isSliding && translateX !== 0 && {transform: `translateX(${translateX}px)`}),
            ...(shouldAnimateSidePanel && (isFullScreenModal ? {paddingRight: sidePanelOffset} : {right: sidePanelOffset})),
        };
        return {containerStyle: {overflow: 'hidden'}, cardStyle};
    };
}

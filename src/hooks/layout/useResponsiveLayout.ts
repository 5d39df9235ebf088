/*
 * Derives all layout flags from one reading of the window size, the type of the open modal and the
 * navigation around the caller. Width decides between small, medium and large; the modal or
 * navigation decides whether the caller sits in the narrow pane. Either a small width or that pane
 * gives the narrow layout.
 */
import {NavigationContainerRefContext, NavigationContext} from '@react-navigation/core';
import {use, useState} from 'react';
import CONST from '@src/constants/CONST';
import NAVIGATORS from '@src/constants/NAVIGATORS';
import {variables} from '@src/styles';
import {ModalContext} from './ModalContext';
import {useResponsiveWindowDimensions} from './useResponsiveWindowDimensions';

/** Which layout to draw. A screen in the right-hand pane takes the narrow one on every window. */
export function useResponsiveLayout() {
    const {windowWidth: width, windowHeight: height} = useResponsiveWindowDimensions();
    // Read once per mounted component, so a later change of the screen's height does not reach the
    // flag below.
    const [screenHeight] = useState(() => window.screen.height);
    const {activeModalType} = use(ModalContext);
    const screenNavigation = use(NavigationContext);
    const containerNavigation = use(NavigationContainerRefContext);
    const navigation = screenNavigation ?? containerNavigation;

    // A width equal to a breakpoint still belongs to the smaller class.
    const isSmallScreenWidth = width <= variables.mobileResponsiveWidthBreakpoint;
    const isLargeScreenWidth = width > variables.tabletResponsiveWidthBreakpoint;
    // An open modal decides by its type alone; the parent navigator counts only when there is
    // none.
    const isInNarrowPaneModal =
        activeModalType === CONST.MODAL.MODAL_TYPE.RIGHT_DOCKED ||
        (!activeModalType && !!navigation?.getParent(NAVIGATORS.RIGHT_MODAL_NAVIGATOR));

    return {
        shouldUseNarrowLayout: isSmallScreenWidth || isInNarrowPaneModal,
        isInNarrowPaneModal,
        isSmallScreenWidth,
        isMediumScreenWidth: !isSmallScreenWidth && !isLargeScreenWidth,
        isLargeScreenWidth,
        isExtraLargeScreenWidth: width > variables.sidePanelResponsiveWidthBreakpoint,
        isExtraSmallScreenWidth: width <= variables.extraSmallMobileResponsiveWidthBreakpoint,
        isExtraSmallScreenHeight: screenHeight <= variables.extraSmallMobileResponsiveHeightBreakpoint,
        isSmallScreen: Math.min(width, height) <= variables.mobileResponsiveWidthBreakpoint,
        onboardingIsMediumOrLargerScreenWidth: !isSmallScreenWidth,
    };
}

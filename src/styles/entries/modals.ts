/*
 * Makes the styles of panes, popovers and dialogs, and of the veils behind them, from a theme.
 * What is fixed stands in the table, while the pane width that depends on the screen and the veil
 * that follows an animation are functions of those values. `overlayStyles` sets place and opacity
 * but no colour, which has to come from an entry such as `overlayBackground`.
 */
import {defineStyles} from '../defineStyles';
import type {Style} from '../flattenStyle';
import {layout} from '../layout';
import type {ThemeColors} from '../themes';
import {variables} from '../variables';

/**
 * In `popoverContainer` the 7px padding and the 1px border put the content 8px from the edge.
 * `modalStackNavigatorContainer` has no width; `modalStackNavigatorContainerWidth` gives it.
 */
export const createModalStyles = (theme: ThemeColors) => ({
    ...defineStyles({
        modalBackdrop: {position: 'absolute', inset: 0, backgroundColor: theme.overlay},
        modalAnimatedContainer: {width: '100%'},
        overlayBackground: {backgroundColor: theme.overlay},
        modalStackNavigatorContainer: {
            position: 'absolute',
            top: 0,
            bottom: 0,
            right: 0,
            backgroundColor: theme.appBG,
            boxShadow: theme.elevation.pane,
        },
        navigationScreenCardStyle: {height: '100%', backgroundColor: theme.appBG},
        wideRHPExtendedCardInterpolatorStyles: {
            position: 'fixed',
            right: 0,
            height: '100%',
            width: variables.sideBarWidth + variables.receiptPaneRHPMaxWidth,
        },
        draggableTopBar: {height: variables.headerGap, WebkitAppRegion: 'drag'},
        popoverContainer: {
            backgroundColor: theme.cardBG,
            borderWidth: 1,
            borderStyle: 'solid',
            borderColor: theme.border,
            borderRadius: variables.componentBorderRadiusCard,
            boxShadow: theme.elevation.floating,
            padding: 7,
        },
        confirmDialog: {
            width: variables.modalWidthConfirm,
            maxWidth: '100%',
            padding: variables.modalPadding,
            borderRadius: variables.componentBorderRadiusXLarge,
            backgroundColor: theme.cardBG,
            boxShadow: theme.elevation.floating,
            ...layout.edgeAround,
        },
    }),
    modalStackNavigatorContainerWidth: (isSmallScreenWidth: boolean): Style => ({
        width: isSmallScreenWidth ? '100%' : variables.sideBarWidth,
    }),
    /** The veil behind a pane: `progress` runs from 0 to 1 while the pane comes in. */
    overlayStyles: ({
        progress,
        hasMarginLeft = false,
        hasMarginRight = false,
        sidePanelOffset = 0,
    }: {
        /**
         * Scales the veil's full opacity: 0.5 gives half of `overlayOpacity`. It is not clamped,
         * so a value above 1 would go past that.
         */
        progress: number;
        /**
         * Leaves a strip of `receiptPaneRHPMaxWidth` at the left uncovered.
         */
        hasMarginLeft?: boolean;
        hasMarginRight?: boolean;
        /**
         * Added to the right margin even without `hasMarginRight`: an offset of 300 gives `right:
         * 300` alone and `sideBarWidth + 300` with it.
         */
        sidePanelOffset?: number;
    }): Style => ({
        position: 'fixed',
        top: 0,
        bottom: 0,
        left: hasMarginLeft ? variables.receiptPaneRHPMaxWidth : 0,
        right: (hasMarginRight ? variables.sideBarWidth : 0) + sidePanelOffset,
        opacity: progress * variables.overlayOpacity,
    }),
});

/*
 * Places a tooltip and its pointer beside a target, from measures that the caller supplies. It
 * takes two drawings: the first has no sizes and gives an invisible box, and once the caller
 * passes the measured sizes getTooltipStyles picks a side and getHorizontalPlace sets the
 * horizontal position. That function also moves the box away from the window's edges and the
 * pointer back towards the target. The scale for the opening animation is a separate style, to be
 * combined with these by the caller.
 */
import type {ThemeStyles} from '..';
import {flattenStyle} from '../flattenStyle';
import type {Style, StyleProp} from '../flattenStyle';
import {FontUtils} from '../FontUtils';
import {keptInHighContrast} from '../keptInHighContrast';
import type {ThemeColors} from '../themes';
import {variables} from '../variables';

/** Room that must stay free above a target, or its tooltip moves below it. */
const EXTRA_ROOM_ABOVE = 28;

/**
 * Offsets and sizes of the target are in window coordinates, since they are compared with
 * windowWidth and handed to elementFromPoint.
 */
export interface TooltipParams {
    /** The drawn tooltip, so that it doesn't count as something that covers its target. */
    tooltip?: HTMLElement | null;
    windowWidth: number;
    xOffset: number;
    yOffset: number;
    tooltipTargetWidth: number;
    tooltipTargetHeight: number;
    maxWidth: number;
    minWidth?: number;
    /** Measured width of the text, unknown on the first drawing. */
    tooltipContentWidth?: number;
    /** Measured height of the box, unknown on the first drawing. */
    tooltipWrapperHeight?: number;
    /**
     * Moves the box away from its computed place. For a centred tooltip the pointer takes the
     * opposite shift and so stays over the target.
     */
    manualShiftHorizontal?: number;
    manualShiftVertical?: number;
    shouldAddHorizontalPadding?: boolean;
    shouldForceRenderingBelow?: boolean;
    anchorAlignment?: {horizontal: 'left' | 'center' | 'right'; vertical: 'top' | 'center' | 'bottom'};
    wrapperStyle?: StyleProp;
    isEducationTooltip?: boolean;
}

/**
 * Rounds away from zero, so a shift is never smaller than what is needed: 9 becomes 12, -9 becomes
 * -12, and 0 stays 0.
 */
function roundToMultipleOfFour(value: number) {
    return Math.sign(value) * Math.ceil(Math.abs(value) / 4) * 4;
}

/** Whether something such as a header lies over the upper part of the target. */
function isCoveredAtTop(tooltip: HTMLElement | null | undefined, x: number, y: number, height: number) {
    // Asks for the topmost element at one point on the target's upper edge. Without a tooltip
    // element the question isn't asked and the answer is false.
    const element = tooltip && document.elementFromPoint(x, y);
    if (!element || tooltip.contains(element)) {
        return false;
    }
    const {top, bottom} = element.getBoundingClientRect();
    // The element must begin above the target and end within it. The target itself begins at y and
    // an ancestor around it ends lower, so neither counts. A header from 200 to 310 does cover a
    // target from 300 to 320.
    return top < y && y < bottom && bottom < y + height;
}

function getHorizontalPlace(params: TooltipParams, width: number, pointerWidth: number) {
    const {xOffset, tooltipTargetWidth, windowWidth, manualShiftHorizontal = 0, anchorAlignment} = params;
    const gutter = variables.gutterWidth;
    let left = xOffset + manualShiftHorizontal;
    // The pointer's place is relative to the box, the value of left to the window. A box moved
    // right by 10 therefore needs its pointer 10 further left.
    let pointerLeft = width / 2 - pointerWidth / 2 - manualShiftHorizontal;
    if (anchorAlignment?.horizontal === 'left') {
        pointerLeft = pointerWidth / 2;
    } else if (anchorAlignment?.horizontal === 'right') {
        // Leaves half a pointer's width between the pointer and the right end, mirroring the left
        // case.
        pointerLeft = width - 1.5 * pointerWidth;
        // Brings the right edges of box and target together.
        left += tooltipTargetWidth - width;
    } else {
        left += tooltipTargetWidth / 2 - width / 2;
    }

    // A target partly outside the window gets no correction, so its tooltip leaves the window
    // along with it.
    const isTargetInside = xOffset >= 0 && xOffset + tooltipTargetWidth <= windowWidth;
    let shift = 0;
    // The left edge is tested first, so a box too wide for both gutters is fitted to the left one.
    if (isTargetInside && left < gutter) {
        shift = roundToMultipleOfFour(gutter - left);
    } else if (isTargetInside && left + width > windowWidth - gutter) {
        shift = roundToMultipleOfFour(windowWidth - gutter - left - width);
    }

    // the pointer goes back over its target, but never past the rounded corner of the box
    const reach = width / 2 - pointerWidth / 2 - variables.componentBorderRadiusSmall;
    // Runs against the shift and stops at the reach: a box moved right by 108 would want its
    // pointer 108 to the left but gets no more than the reach.
    const correction = shift > 0 ? Math.max(-shift, -reach) : Math.min(-shift, reach);
    // With left alignment the pointer keeps its fixed place and the correction is dropped.
    return {left: left + shift, pointerLeft: anchorAlignment?.horizontal === 'left' ? pointerLeft : pointerLeft + correction};
}

export const createTooltipUtils = (theme: ThemeColors, styles: ThemeStyles) => ({
    /** Places a tooltip at its target. Until both of its sizes are known it is drawn unseen, so that it can be measured. */
    getTooltipStyles: (params: TooltipParams) => {
        const {tooltip, xOffset, yOffset, tooltipTargetWidth, tooltipTargetHeight, maxWidth, minWidth, isEducationTooltip = false} = params;
        const {tooltipContentWidth, tooltipWrapperHeight: height, manualShiftVertical = 0, shouldAddHorizontalPadding = true} = params;
        const wrapperStyle = flattenStyle(params.wrapperStyle);
        const pointerWidth = isEducationTooltip ? 16 : 12;
        const pointerHeight = isEducationTooltip ? 8 : 4;
        // Must match the horizontal padding that the root style takes from ph2, because the
        // measured width covers the text alone.
        const padding = shouldAddHorizontalPadding ? 2 * Number(styles.ph2.paddingHorizontal) : 0;

        // A text of 200 without padding gives a box of 201. An unknown or zero width passes
        // through unchanged, which keeps the tooltip in its measuring state.
        let width = tooltipContentWidth ? tooltipContentWidth + padding + 1 : tooltipContentWidth;
        // The minimum waits for a measured width. Applied earlier, it would make the box look
        // measured.
        if (width && minWidth) {
            width = Math.max(width, minWidth);
        }

        let opacity = 0;
        let isBelow = false;
        let place = {left: 0, pointerLeft: 0};
        let top = 0;
        let pointerTop = 0;
        // Both sizes are needed, since the height decides the side and the width the horizontal
        // place.
        if (width && height) {
            opacity = 1;
            // One reason is enough to go below. The test for a cover stands last because it
            // queries the document, which is skipped if a cheaper test has already decided.
            isBelow =
                !!params.shouldForceRenderingBelow ||
                yOffset - height - pointerHeight < variables.gutterWidth + EXTRA_ROOM_ABOVE ||
                params.anchorAlignment?.vertical === 'top' ||
                isCoveredAtTop(tooltip, xOffset + tooltipTargetWidth / 2, yOffset, tooltipTargetHeight);
            // The pointer's height separates box and target. For a target at 300 with height 20, a
            // box of 24 and a pointer of 4 give 272 above or 324 below.
            top = manualShiftVertical + (isBelow ? yOffset + tooltipTargetHeight + pointerHeight : yOffset - height - pointerHeight);
            // Counted from the top of the box: just over it when the box is below the target,
            // otherwise at its lower edge.
            pointerTop = isBelow ? -pointerHeight : height;
            place = getHorizontalPlace(params, width, pointerWidth);
        }

        // The width stays undefined on the first drawing, so the box takes its natural size up to
        // maxWidth and can be measured. Education tooltips skip the last entry and so can receive
        // clicks.
        const rootWrapperStyle: StyleProp = [
            {
                ...keptInHighContrast,
                position: 'absolute',
                backgroundColor: theme.heading,
                borderRadius: variables.componentBorderRadiusSmall,
            },
            styles.pv1,
            styles.ph2,
            {zIndex: variables.tooltipZIndex, width, maxWidth, top, left: place.left, opacity},
            wrapperStyle,
            styles.userSelectNone,
            !isEducationTooltip && styles.pointerEventsNone,
        ];
        const textStyle: Style = {
            color: theme.textReversed,
            ...FontUtils.fontFamily.platform.TLV_NEUE,
            fontSize: variables.fontSizeSmall,
            lineHeight: variables.lineHeightSmall,
            overflow: 'hidden',
            textAlign: 'center',
        };
        // A box without size whose borders form a triangle: the transparent sides cut the coloured
        // top border to a point facing down. Below the target it is flipped to face up.
        const pointerStyle: StyleProp = [
            {
                width: 0,
                height: 0,
                backgroundColor: 'transparent',
                borderStyle: 'solid',
                borderWidth: 0,
                borderLeftWidth: pointerWidth / 2,
                borderRightWidth: pointerWidth / 2,
                borderTopWidth: pointerHeight,
                borderLeftColor: 'transparent',
                borderRightColor: 'transparent',
                borderTopColor: wrapperStyle.backgroundColor ?? theme.heading,
            },
            isBelow && styles.flipUpsideDown,
        ];
        // The pointer's wrapper carries the same opacity as the root, so both appear together.
        return {
            rootWrapperStyle: flattenStyle(rootWrapperStyle),
            textStyle,
            pointerWrapperStyle: {position: 'absolute', top: pointerTop, left: place.pointerLeft, opacity} satisfies Style,
            pointerStyle: flattenStyle(pointerStyle),
        };
    },

    /** The box grows from nothing to its full size while `currentSize` runs from 0 to 1. */
    getTooltipAnimatedStyles: ({
        currentSize,
    }: {
        tooltipContentWidth?: number;
        tooltipWrapperHeight?: number;
        currentSize: number;
    }): Style => ({
        transform: [{scale: currentSize}],
    }),
});

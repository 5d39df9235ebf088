import CONST from '@src/constants/CONST';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import type {ElementRef} from './PopoverContext';
import type {AnchorAlignment, AnchorPosition} from './PopoverWithMeasuredContent';

export interface PopoverPosition extends AnchorPosition {
    /** Size of the anchor. */
    width: number;
    height: number;
}

const {ANCHOR_ORIGIN_HORIZONTAL, ANCHOR_ORIGIN_VERTICAL, POPOVER_MENU_PADDING} = CONST.MODAL;
const NOWHERE: PopoverPosition = {horizontal: 0, vertical: 0, width: 0, height: 0};
const DEFAULT_ORIGIN: AnchorAlignment = {horizontal: ANCHOR_ORIGIN_HORIZONTAL.RIGHT, vertical: ANCHOR_ORIGIN_VERTICAL.TOP};
const PART_OF_WIDTH = {left: 0, center: 0.5, right: 1};

/** Where a popover of this alignment stands: under the anchor when its upper edge is aligned, else above it. */
function measure(anchor: HTMLElement, origin: AnchorAlignment): PopoverPosition {
    const {left, top, width, height} = anchor.getBoundingClientRect();
    const isBelow = origin.vertical === ANCHOR_ORIGIN_VERTICAL.TOP;
    return {
        horizontal: left + width * PART_OF_WIDTH[origin.horizontal],
        vertical: isBelow ? top + height + POPOVER_MENU_PADDING : top - POPOVER_MENU_PADDING,
        width,
        height,
    };
}

/** Finds the place beside an element at which a popover opens. */
export function usePopoverPosition() {
    const {isSmallScreenWidth} = useResponsiveLayout();
    const calculatePopoverPosition = (anchorRef: ElementRef, anchorOrigin = DEFAULT_ORIGIN): Promise<PopoverPosition> =>
        Promise.resolve(isSmallScreenWidth || !anchorRef.current ? NOWHERE : measure(anchorRef.current, anchorOrigin));
    return {calculatePopoverPosition};
}

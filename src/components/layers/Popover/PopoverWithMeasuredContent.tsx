import {useLayoutEffect, useRef, useState} from 'react';
import CONST from '@src/constants/CONST';
import {useAfterResize} from '@src/hooks/layout/useAfterResize';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useWindowDimensions} from '@src/hooks/layout/useWindowDimensions';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {Modal} from '../Modal';
import type {WindowPosition} from '../Modal';
import {Popover} from './Popover';
import type {PopoverProps} from './Popover';
import {computeHorizontalShift, computeVerticalShift} from './shifts';

/** A point of the window, in pixels. */
export interface AnchorPosition {
    horizontal: number;
    vertical: number;
}

/** Which corner or edge of the popover lies on the anchor position. */
export interface AnchorAlignment {
    horizontal: ValueOf<typeof CONST.MODAL.ANCHOR_ORIGIN_HORIZONTAL>;
    vertical: ValueOf<typeof CONST.MODAL.ANCHOR_ORIGIN_VERTICAL>;
}

interface Size {
    width: number;
    height: number;
}

export interface PopoverWithMeasuredContentProps extends Omit<PopoverProps, 'popoverAnchorPosition'> {
    anchorPosition: AnchorPosition;
    anchorAlignment?: AnchorAlignment;
    anchorDimensions?: Size;
    /** The expected size, until the content is measured. */
    popoverDimensions?: Size;
    /** Jumps to the other side of the anchor where the content doesn't fit, in place of sliding over it. */
    shouldSwitchPositionIfOverflow?: boolean;
    /** Keeps the upper edge in place when content that stands above its anchor grows. */
    shouldMeasureAnchorPositionFromTop?: boolean;
    /** The expected size is right: nothing is measured. */
    shouldSkipRemeasurement?: boolean;
}

const {ANCHOR_ORIGIN_HORIZONTAL, ANCHOR_ORIGIN_VERTICAL, MODAL_TYPE} = CONST.MODAL;
const DEFAULT_ALIGNMENT: AnchorAlignment = {horizontal: ANCHOR_ORIGIN_HORIZONTAL.RIGHT, vertical: ANCHOR_ORIGIN_VERTICAL.TOP};
const UNKNOWN_SIZE: Size = {width: 0, height: 0};

/** The share of the popover's size that lies before its anchor position. */
const PART_BEFORE_ANCHOR = {left: 0, top: 0, center: 0.5, right: 1, bottom: 1};

function getPosition(props: PopoverWithMeasuredContentProps, size: Size, window: Size): WindowPosition {
    const {anchorPosition, anchorAlignment = DEFAULT_ALIGNMENT, anchorDimensions, shouldSwitchPositionIfOverflow} = props;
    const left = anchorPosition.horizontal - size.width * PART_BEFORE_ANCHOR[anchorAlignment.horizontal];
    const top = anchorPosition.vertical - size.height * PART_BEFORE_ANCHOR[anchorAlignment.vertical];
    const shownLeft = left + computeHorizontalShift(left, size.width, window.width);
    const shownTop =
        top + computeVerticalShift(top, size.height, window.height, anchorDimensions?.height ?? 0, shouldSwitchPositionIfOverflow);
    if (anchorAlignment.vertical === ANCHOR_ORIGIN_VERTICAL.BOTTOM && !props.shouldMeasureAnchorPositionFromTop) {
        return {left: shownLeft, bottom: window.height - (shownTop + size.height)};
    }
    return {left: shownLeft, top: shownTop};
}

/** The anchor's position, also after another size of the window has moved what the popover belongs to. */
function useAnchorPosition({anchorRef, anchorPosition, isVisible}: PopoverWithMeasuredContentProps): AnchorPosition {
    const {horizontal, vertical} = anchorPosition;
    const opened = useRef<{element: HTMLElement; left: number; top: number}>(undefined);
    const [moved, setMoved] = useState({from: anchorPosition, to: anchorPosition});
    useLayoutEffect(() => {
        const element = isVisible ? anchorRef?.current : undefined;
        const {left = 0, top = 0} = element?.getBoundingClientRect() ?? {};
        opened.current = element ? {element, left, top} : undefined;
    }, [anchorRef, horizontal, vertical, isVisible]);
    useAfterResize(isVisible, () => {
        if (opened.current?.element.isConnected) {
            const {left, top} = opened.current.element.getBoundingClientRect();
            const to = {horizontal: horizontal + left - opened.current.left, vertical: vertical + top - opened.current.top};
            setMoved({from: anchorPosition, to});
        }
    });
    const isStill = moved.from.horizontal === horizontal && moved.from.vertical === vertical;
    return isStill ? moved.to : anchorPosition;
}

function MeasuredPopover(props: PopoverWithMeasuredContentProps) {
    const {
        anchorPosition: _anchorPosition,
        anchorAlignment: _anchorAlignment,
        anchorDimensions: _anchorDimensions,
        shouldSwitchPositionIfOverflow: _shouldSwitchPositionIfOverflow,
        shouldMeasureAnchorPositionFromTop: _shouldMeasureAnchorPositionFromTop,
        popoverDimensions = UNKNOWN_SIZE,
        shouldSkipRemeasurement = false,
        ...popover
    } = props;
    const window = useWindowDimensions();
    const [measuredSize, setMeasuredSize] = useState<Size>();
    const anchorPosition = useAnchorPosition(props);
    const size = (!shouldSkipRemeasurement && measuredSize) || popoverDimensions;
    return (
        <Popover
            {...popover}
            popoverAnchorPosition={getPosition({...props, anchorPosition}, size, window)}
            onLayout={({nativeEvent}) => setMeasuredSize(nativeEvent.layout)}
        />
    );
}

/** A popover beside its anchor that stays inside the window. On a small window it stands at the foot. */
export function PopoverWithMeasuredContent(props: PopoverWithMeasuredContentProps) {
    const {isSmallScreenWidth} = useResponsiveLayout();
    if (isSmallScreenWidth) {
        return <Modal {...props} type={MODAL_TYPE.BOTTOM_DOCKED} animationIn="slideInUp" animationOut="slideOutDown" />;
    }
    return <MeasuredPopover {...props} />;
}

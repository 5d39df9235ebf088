/*
 * Holds the state of a label and hands the children the controls to show, hide and place it.
 * Showing mounts BaseGenericTooltip and brings it to size 1, after a delay or at once. Hiding sets
 * the size back to 0 but leaves it mounted, until bounds without a width take it off the page.
 * Which way it appears depends on TooltipSense, which the labels share.
 */
import {debounce} from 'es-toolkit';
import {useEffect, useState} from 'react';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import Log from '@src/libs/diagnostics/Log';
import {isEmptyString} from '@src/libs/text/StringUtils/isEmptyString';
import {variables} from '@src/styles';
import {BaseGenericTooltip} from './BaseGenericTooltip';
import {TooltipSense} from './TooltipSense';
import type {Bounds, GenericTooltipProps} from './types';

const DELAY = 500;
const DURATION = 140;
const NOWHERE: Bounds = {x: 0, y: 0, width: 0, height: 0};

/**
 * A shift given as a function is worked out anew on each render that draws the label.
 */
const resolveShift = (shift: number | (() => number)) => (typeof shift === 'function' ? shift() : shift);

/** When a label comes and goes. What it belongs to is drawn by the children. */
export function GenericTooltip({
    children,
    text = '',
    renderTooltipContent,
    renderTooltipContentKey = [],
    numberOfLines = CONST.TOOLTIP_MAX_LINES,
    maxWidth = variables.sideBarWidth - 2 * variables.uploadViewMargin,
    shiftHorizontal = 0,
    shiftVertical = 0,
    shouldForceAnimate = false,
    shouldUseOverlay = false,
    shouldRender = true,
    ...look
}: GenericTooltipProps) {
    const {preferredLocale} = useLocalize();
    const [isRendered, setIsRendered] = useState(false);
    const [isVisible, setIsVisible] = useState(false);
    const [targetBounds, setTargetBounds] = useState(NOWHERE);
    const [isOverlayShown, setIsOverlayShown] = useState(shouldUseOverlay);
    const [growth, setGrowth] = useState<{size: 0 | 1; duration: number}>({size: 0, duration: 0});
    // Made once, in a state initializer: a new debounced function on each render would leave an
    // older timer that cancel cannot reach.
    const [growLater] = useState(() => debounce(() => setGrowth({size: 1, duration: DURATION}), DELAY));

    const showTooltip = () => {
        setIsRendered(true);
        setIsVisible(true);
        growLater.cancel();
        // Asked before activate is called below, so the answer does not stem from this very
        // showing. If it is yes, the label appears at once; otherwise it waits 500 ms and grows
        // for 140, as it does whenever shouldForceAnimate is set.
        if (TooltipSense.isActive() && !shouldForceAnimate) {
            setGrowth({size: 1, duration: 0});
        } else {
            growLater();
        }
        TooltipSense.activate();
    };
    const hideTooltip = () => {
        // Without this, a timer still running would make the label grow after the mouse has gone.
        growLater.cancel();
        setGrowth({size: 0, duration: 0});
        TooltipSense.deactivate();
        setIsVisible(false);
    };
    const updateTargetBounds = (bounds: Bounds) => {
        // An element without a width is not in sight, so its label goes too; showTooltip brings it
        // back.
        if (!bounds.width) {
            setIsRendered(false);
        }
        setTargetBounds(bounds);
    };

    // Drops a timer that is still running on unmount.
    useEffect(() => () => growLater.cancel(), [growLater]);

    const hasTwoContents = !!text && !!renderTooltipContent;
    useEffect(() => {
        if (hasTwoContents) {
            Log.warn(
                'Developer error: Cannot use both text and renderTooltipContent props at the same time in <TooltipRenderedOnPageBody />!',
            );
        }
    }, [hasTwoContents]);

    const target = children({isVisible, showTooltip, hideTooltip, updateTargetBounds});
    const hasLabel = !!renderTooltipContent || !isEmptyString(text);
    return (
        <>
            {hasLabel && shouldRender && isRendered && (
                <BaseGenericTooltip
                    {...look}
                    key={[text, ...renderTooltipContentKey, preferredLocale].join('-')}
                    text={text}
                    renderTooltipContent={renderTooltipContent}
                    numberOfLines={numberOfLines}
                    maxWidth={maxWidth}
                    targetBounds={targetBounds}
                    shiftHorizontal={resolveShift(shiftHorizontal)}
                    shiftVertical={resolveShift(shiftVertical)}
                    {...growth}
                    onPopoverOpen={hideTooltip}
                    onHideTooltip={
                        isOverlayShown
                            ? () => {
                                  // Once pressed, the overlay stays away for good, while the label
                                  // itself can come back.
                                  setIsOverlayShown(false);
                                  hideTooltip();
                              }
                            : undefined
                    }
                />
            )}
            {target}
        </>
    );
}

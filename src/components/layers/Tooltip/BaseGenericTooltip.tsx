/*
 * Measures a label, places it beside the target's bounds and draws it, with its pointer, over the
 * page. The first render has no sizes; a layout effect reads them from the box and its content and
 * keeps them in state, which brings a second render before the browser paints. The owner sets size
 * and duration, and learns through callbacks of the height, of a popover that has opened and of a
 * press on the overlay. The result goes into a portal at the end of the body or, in place, into
 * the browser's top layer.
 */
import {use, useEffect, useEffectEvent, useLayoutEffect, useRef, useState} from 'react';
import {createPortal} from 'react-dom';
import CONST from '@src/constants/CONST';
import {useStyleUtils, useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useWindowDimensions} from '@src/hooks/layout/useWindowDimensions';
import {variables} from '@src/styles';
import {PopoverContext, TransparentOverlay} from '../Popover';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import type {Bounds, GenericTooltipProps} from './types';

interface BaseGenericTooltipProps extends Omit<
    GenericTooltipProps,
    | 'children'
    | 'shiftHorizontal'
    | 'shiftVertical'
    | 'renderTooltipContentKey'
    | 'shouldForceAnimate'
    | 'shouldUseOverlay'
    | 'shouldRender'
> {
    targetBounds: Bounds;
    shiftHorizontal: number;
    shiftVertical: number;
    maxWidth: number;
    /** 0 while hidden, 1 while shown. */
    size: 0 | 1;
    /** How long the label takes to grow, in milliseconds. */
    duration: number;
    onHideTooltip?: () => void;
    /** Tells how high the label is. */
    onMeasure?: (height: number) => void;
    /** Called when a popover opens, which the label would lie over. */
    onPopoverOpen?: () => void;
    /** It keeps its place in the document, so that the Tab key finds its buttons, in a pane too. */
    isInPlace?: boolean;
}

/**
 * Undoes the frame, size and margins that browsers give an element with the popover attribute.
 */
const UNFRAMED = {width: 'auto', height: 'auto', margin: 0, padding: 0, border: 0, backgroundColor: 'transparent'};

/** In the browser's top layer nothing clips or moves an element, whatever it stands in. */
function raise(element: HTMLElement | null) {
    // A manual popover is not closed by Escape or a click outside, and opening it closes no
    // others. showPopover throws without the attribute, so this comes first. React passes null on
    // unmount, hence the optional calls.
    element?.setAttribute('popover', 'manual');
    element?.showPopover();
}

/** The label itself, at the end of the page and above everything else. */
export function BaseGenericTooltip(props: BaseGenericTooltipProps) {
    const {text, renderTooltipContent, targetBounds, isEducationTooltip = false, onTooltipPress, onHideTooltip} = props;
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {width: windowWidth} = useWindowDimensions();
    const {setActivePopoverExtraAnchorRef, popover} = use(PopoverContext);
    const box = useRef<HTMLDivElement>(null);
    const content = useRef<HTMLElement>(null);
    // An effect event, so that the layout effect can run once and still reach the current
    // callback.
    const tellHeight = useEffectEvent((height: number) => props.onMeasure?.(height));
    const [measured, setMeasured] = useState<{tooltip: HTMLElement; tooltipContentWidth: number; tooltipWrapperHeight: number}>();

    // Runs once for each mount, so new content is measured only if the label is mounted anew.
    // GenericTooltip sees to that with a key made of text, content key and language.
    useLayoutEffect(() => {
        if (box.current && content.current) {
            setMeasured({
                tooltip: box.current,
                tooltipContentWidth: content.current.offsetWidth,
                tooltipWrapperHeight: box.current.offsetHeight,
            });
            tellHeight(box.current.offsetHeight);
        }
    }, []);
    // Starts with the popover that is open already, so that only one opened later makes the label
    // give way. Closing one just updates the ref.
    const knownPopover = useRef(popover);
    const giveWay = useEffectEvent(() => props.onPopoverOpen?.());
    useEffect(() => {
        if (popover && popover !== knownPopover.current) {
            giveWay();
        }
        knownPopover.current = popover;
    }, [popover]);
    useEffect(() => {
        if (isEducationTooltip) {
            setActivePopoverExtraAnchorRef(box);
        }
    }, [isEducationTooltip, setActivePopoverExtraAnchorRef]);

    // On the first render measured is undefined and spreads to nothing, so the sizes are simply
    // absent.
    const tooltipStyles = StyleUtils.getTooltipStyles({
        ...measured,
        windowWidth,
        xOffset: targetBounds.x,
        yOffset: targetBounds.y,
        tooltipTargetWidth: targetBounds.width,
        tooltipTargetHeight: targetBounds.height,
        maxWidth: props.maxWidth,
        minWidth: props.minWidth,
        manualShiftHorizontal: props.shiftHorizontal,
        manualShiftVertical: props.shiftVertical,
        shouldForceRenderingBelow: props.shouldForceRenderingBelow,
        anchorAlignment: props.anchorAlignment,
        wrapperStyle: props.wrapperStyle,
        isEducationTooltip,
    });
    // Only the transform is animated; with a duration of 0 a new size applies at once.
    const boxStyle = [
        tooltipStyles.rootWrapperStyle,
        StyleUtils.getTooltipAnimatedStyles({...measured, currentSize: props.size}),
        {transition: `transform ${props.duration}ms`},
    ];
    // The content ref marks the text or the custom content alone, whose width is read. The box
    // further down surrounds it together with the pointer and gives the height.
    const label = (
        <>
            {renderTooltipContent ? (
                <View ref={(element) => void (content.current = element)} fsClass={CONST.FULLSTORY.CLASS.UNMASK}>
                    {renderTooltipContent()}
                </View>
            ) : (
                <Text numberOfLines={props.numberOfLines} fsClass={CONST.FULLSTORY.CLASS.UNMASK} style={tooltipStyles.textStyle}>
                    <Text ref={(element) => void (content.current = element)} style={tooltipStyles.textStyle}>
                        {text}
                    </Text>
                </Text>
            )}
            <View style={tooltipStyles.pointerWrapperStyle}>
                <View style={tooltipStyles.pointerStyle} />
            </View>
        </>
    );

    // The layer spans the window but lets the mouse through to the page and to the overlay before
    // it; only the box of an educational label takes presses again.
    const layer = (
        <>
            {onHideTooltip && <TransparentOverlay onPress={onHideTooltip} />}
            <View
                ref={props.isInPlace ? raise : undefined}
                style={[styles.pFixed, styles.pointerEventsNone, UNFRAMED, {inset: 0, zIndex: variables.tooltipZIndex}]}
            >
                {isEducationTooltip && onTooltipPress ? (
                    <PressableWithoutFeedback
                        ref={box}
                        role={CONST.ROLE.TOOLTIP}
                        accessibilityLabel="tooltip"
                        onPress={onTooltipPress}
                        style={[...boxStyle, styles.pointerEventsAuto]}
                    >
                        {label}
                    </PressableWithoutFeedback>
                ) : (
                    <View
                        ref={box}
                        role={isEducationTooltip ? CONST.ROLE.TOOLTIP : undefined}
                        style={[...boxStyle, isEducationTooltip && styles.pointerEventsAuto]}
                    >
                        {label}
                    </View>
                )}
            </View>
        </>
    );
    return props.isInPlace ? layer : createPortal(layer, document.body);
}

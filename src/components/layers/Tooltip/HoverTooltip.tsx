import {cloneElement, isValidElement, useEffect, useEffectEvent, useRef, useState} from 'react';
import type {MouseEvent, Ref} from 'react';
import {hasHoverSupport} from '@src/libs/platform/device/DeviceCapabilities';
import {Hoverable} from '@src/components/controls/Hoverable';
import {mergeRefs} from '@src/components/controls/mergeRefs';
import {GenericTooltip} from './GenericTooltip';
import type {Bounds, HoverTarget, TooltipControls, TooltipProps} from './types';
import {useElementBounds} from './useElementBounds';

const canHover = hasHoverSupport();

/** How far from the mouse a line of text may end and still count as the one it points at. */
const REACH = 5;

interface EnteredElement {
    element: HTMLElement;
    x: number;
    y: number;
}

/** A link may be broken over several lines: the label points at the line that the mouse came in on. */
function getBoundsAtMouse({element, x, y}: EnteredElement): Bounds {
    const line = [...element.getClientRects()].find(
        ({left, right, top, bottom}) => left <= x + REACH && right >= x - REACH && top <= y + REACH && bottom >= y - REACH,
    );
    return line ?? element.getBoundingClientRect();
}

interface HoveredElementProps extends TooltipControls {
    children: HoverTarget;
    shouldHandleScroll: boolean;
    ref?: Ref<HTMLElement>;
}

function HoveredElement({children, isVisible, showTooltip, hideTooltip, updateTargetBounds, shouldHandleScroll, ref}: HoveredElementProps) {
    const element = useRef<HTMLElement>(null);
    const [entered, setEntered] = useState<EnteredElement>();
    useElementBounds(element, isVisible, (bounds) => updateTargetBounds(bounds.width && entered ? getBoundsAtMouse(entered) : bounds));
    const hide = useEffectEvent(hideTooltip);
    useEffect(() => {
        if (!isVisible) {
            return undefined;
        }
        // The label may lie over what one wants to read
        const listen = ({key}: KeyboardEvent) => key === 'Escape' && hide();
        document.addEventListener('keydown', listen, true);
        return () => document.removeEventListener('keydown', listen, true);
    }, [isVisible]);
    return (
        <Hoverable ref={mergeRefs(element, ref)} onHoverIn={showTooltip} onHoverOut={hideTooltip} shouldHandleScroll={shouldHandleScroll}>
            {cloneElement(children, {
                onMouseEnter: (event: MouseEvent<HTMLElement>) => {
                    setEntered({element: event.currentTarget, x: event.clientX, y: event.clientY});
                    children.props.onMouseEnter?.(event);
                },
            })}
        </Hoverable>
    );
}

/** Shows a label while the mouse rests on an element. */
export function HoverTooltip({children, shouldHandleScroll = false, isFocused = true, ref, ...label}: TooltipProps) {
    if (!canHover || !isFocused) {
        return children;
    }
    return (
        <GenericTooltip {...label}>
            {(controls) =>
                isValidElement(children) ? (
                    <HoveredElement {...controls} shouldHandleScroll={shouldHandleScroll} ref={ref}>
                        {children as HoverTarget}
                    </HoveredElement>
                ) : (
                    children
                )
            }
        </GenericTooltip>
    );
}

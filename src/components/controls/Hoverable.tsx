/*
 * Tells one child element whether the mouse rests on it, by cloning the child with a merged ref
 * and mouse handlers instead of adding an element. Mouse events set the state, while a scroll, an
 * opening dialog or a hidden page can clear it without one. After a scroll or a freeze, when mouse
 * events may have been passed over, the element's :hover match tells where the mouse is now.
 * onHoverIn and onHoverOut need not come in pairs, so handlers must bear a repeated or a missing
 * call.
 */
import {cloneElement, useEffect, useEffectEvent, useRef, useState} from 'react';
import type {MouseEvent, MouseEventHandler, ReactElement, Ref} from 'react';
import Lodex from '@lodex';
import {PubSub} from '@commonkit/PubSub';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {hasHoverSupport} from '@src/libs/platform/device/DeviceCapabilities';
import {mergeRefs} from './mergeRefs';

/**
 * The child must hand these three on to a DOM element, or the hover goes unnoticed.
 */
type HoverableElement = ReactElement<{
    ref?: Ref<HTMLElement>;
    onMouseEnter?: MouseEventHandler<HTMLElement>;
    onMouseLeave?: MouseEventHandler<HTMLElement>;
}>;

export interface HoverableProps {
    children: HoverableElement | ((isHovered: boolean) => HoverableElement);
    isDisabled?: boolean;
    onHoverIn?: () => void;
    onHoverOut?: () => void;
    /** Not hovered while the list around it scrolls. */
    shouldHandleScroll?: boolean;
    /** Keeps the state as it is, wherever the mouse goes. */
    shouldFreezeCapture?: boolean;
    ref?: Ref<HTMLElement>;
}

function ActiveHoverable({children, onHoverIn, onHoverOut, shouldHandleScroll = false, shouldFreezeCapture = false, ref}: HoverableProps) {
    const [isHovered, setIsHovered] = useState(false);
    // A ref rather than state: update must read the current value at once, and a scroll alone
    // needs no new drawing.
    const isScrolling = useRef(false);
    const element = useRef<HTMLElement>(null);

    // A dialog that opens over the element takes the mouse without a word.
    useEffect(() => {
        if (!isHovered) {
            return undefined;
        }
        // Starts as true because the first report only tells how things stand: with a dialog
        // already open, the hovered element may lie inside it and keeps its state. A closed dialog
        // that opens reports false, then true, and only that step clears the hover.
        let wasVisible = true;
        const connection = Lodex.connectWithoutView({
            key: LODEXKEYS.MODAL,
            callback: (modal) => {
                const isVisible = !!modal?.isVisible;
                if (isVisible && !wasVisible) {
                    setIsHovered(false);
                }
                wasVisible = isVisible;
            },
        });
        return () => Lodex.disconnect(connection);
    }, [isHovered]);

    const update = (hovered: boolean) => {
        // Whoever leaves while the list moves has left all the same
        if (hovered && shouldHandleScroll && isScrolling.current) {
            return;
        }
        setIsHovered(hovered);
        (hovered ? onHoverIn : onHoverOut)?.();
    };

    // Where the mouse went meanwhile, nobody has told
    const catchUp = useEffectEvent(() => update(!!element.current?.matches(':hover')));
    const wasFrozen = useRef(false);
    useEffect(() => {
        // Only the step from frozen to free catches up; on the first run wasFrozen is false, so
        // mounting calls no handler.
        if (wasFrozen.current && !shouldFreezeCapture) {
            catchUp();
        }
        wasFrozen.current = shouldFreezeCapture;
    }, [shouldFreezeCapture]);

    // An effect event sees the latest isHovered and callbacks, so the subscription below needn't
    // be renewed when they change.
    const followScroll = useEffectEvent((scrolling: boolean) => {
        isScrolling.current = scrolling;
        if (scrolling && isHovered) {
            setIsHovered(false);
            onHoverOut?.();
        } else if (!scrolling && element.current?.matches(':hover')) {
            setIsHovered(true);
            onHoverIn?.();
        }
    });
    useEffect(() => {
        if (!shouldHandleScroll) {
            return undefined;
        }
        const subscription = PubSub.subscribe(CONST.EVENTS.SCROLLING, (scrolling) => followScroll(scrolling === true));
        return () => PubSub.unsubscribe([subscription]);
    }, [shouldHandleScroll]);

    useEffect(() => {
        const leaveHiddenPage = () => {
            // The mouse may be elsewhere by the time the page shows again, so the hover is
            // dropped, without a call to onHoverOut.
            if (document.visibilityState === 'hidden') {
                setIsHovered(false);
            }
        };
        document.addEventListener('visibilitychange', leaveHiddenPage);
        return () => document.removeEventListener('visibilitychange', leaveHiddenPage);
    }, []);

    const child = typeof children === 'function' ? children(isHovered) : children;
    // oxlint-disable-next-line react/refs -- the copy only carries the handlers; nothing reads them while drawing
    return cloneElement(child, {
        ref: (node: HTMLElement | null) => mergeRefs(element, ref, child.props.ref)(node),
        onMouseEnter: (event: MouseEvent<HTMLElement>) => {
            if (!shouldFreezeCapture) {
                update(true);
            }
            // The child's own handler runs even while the state is frozen.
            child.props.onMouseEnter?.(event);
        },
        onMouseLeave: (event: MouseEvent<HTMLElement>) => {
            if (!shouldFreezeCapture) {
                update(false);
            }
            child.props.onMouseLeave?.(event);
        },
    });
}

/** Tells its child whether the mouse rests on it. Fingers don't rest: on a touch screen nothing is ever hovered. */
export function Hoverable({isDisabled = false, ...props}: HoverableProps) {
    // The two ways out draw different element types, so when isDisabled flips, React mounts the
    // child anew and its state is lost.
    if (!isDisabled && hasHoverSupport()) {
        return <ActiveHoverable {...props} />;
    }
    const child = typeof props.children === 'function' ? props.children(false) : props.children;
    return cloneElement(child, {ref: mergeRefs(props.ref, child.props.ref)});
}

import {use, useEffect, useRef, useState} from 'react';
import {mergeRefs} from '@src/components/controls/mergeRefs';
import {PopoverContext} from '../Popover';
import {HoverTooltip} from './HoverTooltip';
import type {TooltipProps} from './types';

/** A tooltip that stays away while a popover is open at the same element. */
export function PopoverAnchorTooltip({shouldRender = true, children, ref, ...props}: TooltipProps) {
    const {isOpen, popoverAnchor} = use(PopoverContext);
    const element = useRef<HTMLElement>(null);
    const [isAnchor, setIsAnchor] = useState(false);
    useEffect(() => {
        setIsAnchor(isOpen && !!popoverAnchor && !!element.current?.contains(popoverAnchor));
    }, [isOpen, popoverAnchor]);

    if (!shouldRender) {
        return children;
    }
    // The element must stay the same one: the popover hangs on it
    return (
        <HoverTooltip {...props} ref={mergeRefs(element, ref)} shouldRender={!isAnchor}>
            {children}
        </HoverTooltip>
    );
}

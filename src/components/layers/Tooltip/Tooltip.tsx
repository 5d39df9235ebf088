import {HoverTooltip} from './HoverTooltip';
import type {TooltipProps} from './types';

/** A small label beside an element while the mouse rests on it. */
export function Tooltip({shouldRender = true, children, ...props}: TooltipProps) {
    return shouldRender ? <HoverTooltip {...props}>{children}</HoverTooltip> : children;
}

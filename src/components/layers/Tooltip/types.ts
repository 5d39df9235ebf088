import type {ReactElement, ReactNode, Ref} from 'react';
import type {StyleProp} from '@src/styles';
import type {AnchorAlignment} from '../Popover';

/** Where something stands in the window. A width of 0 means that it is gone. */
export interface Bounds {
    x: number;
    y: number;
    width: number;
    height: number;
}

export interface TooltipControls {
    isVisible: boolean;
    showTooltip: () => void;
    hideTooltip: () => void;
    updateTargetBounds: (bounds: Bounds) => void;
}

export interface GenericTooltipProps {
    children: (controls: TooltipControls) => ReactNode;
    text?: string;
    /** Draws something else than a text. */
    renderTooltipContent?: () => ReactNode;
    /** Values whose change draws that anew. */
    renderTooltipContentKey?: readonly string[];
    numberOfLines?: number;
    maxWidth?: number;
    minWidth?: number;
    shiftHorizontal?: number | (() => number);
    shiftVertical?: number | (() => number);
    shouldForceRenderingBelow?: boolean;
    wrapperStyle?: StyleProp;
    /** Where the label stands at its target. */
    anchorAlignment?: AnchorAlignment;
    /** Whether the label comes with its delay even right after another one. */
    shouldForceAnimate?: boolean;
    /** Whether a press anywhere hides the label for good. */
    shouldUseOverlay?: boolean;
    shouldRender?: boolean;
    /** A hint for newcomers, which can be pressed. */
    isEducationTooltip?: boolean;
    onTooltipPress?: () => void;
}

export interface TooltipProps extends Omit<GenericTooltipProps, 'children'> {
    /** The element that the mouse rests on. */
    children: ReactNode;
    /** Stays away while the list around it scrolls. */
    shouldHandleScroll?: boolean;
    /** Whether the screen around it is in front. */
    isFocused?: boolean;
    ref?: Ref<HTMLElement>;
}

export type HoverTarget = ReactElement<{
    ref?: Ref<HTMLElement>;
    onMouseEnter?: (event: React.MouseEvent<HTMLElement>) => void;
}>;

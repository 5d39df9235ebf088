/*
 * Shows a label for as long as it is mounted, without waiting for the mouse. The bounds reported
 * for the anchor go into state, and each change places the label again, at full size and with no
 * animation.
 */
import {useState} from 'react';
import type {RefObject} from 'react';
import {variables} from '@src/styles';
import {BaseGenericTooltip} from './BaseGenericTooltip';
import type {Bounds, GenericTooltipProps} from './types';
import {useElementBounds} from './useElementBounds';

export interface EducationalTooltipProps extends Pick<
    GenericTooltipProps,
    'renderTooltipContent' | 'anchorAlignment' | 'shouldForceRenderingBelow'
> {
    anchorRef: RefObject<HTMLElement | null>;
    /** Tells how high it is. */
    onMeasure?: (height: number) => void;
    shiftVertical?: number;
}

/** A label that shows without the mouse, follows its element, and can be pressed. */
export function EducationalTooltip({anchorRef, shiftVertical = 0, ...label}: EducationalTooltipProps) {
    // Until bounds with a width have arrived nothing is drawn, which also covers an anchor that is
    // hidden and measures 0.
    const [bounds, setBounds] = useState<Bounds>();
    useElementBounds(anchorRef, true, setBounds);
    return (
        !!bounds?.width && (
            <BaseGenericTooltip
                {...label}
                isEducationTooltip
                isInPlace
                targetBounds={bounds}
                shiftHorizontal={0}
                shiftVertical={shiftVertical}
                maxWidth={variables.tooltipMaxWidth}
                size={1}
                duration={0}
            />
        )
    );
}

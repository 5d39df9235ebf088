import {use, useEffect, useEffectEvent} from 'react';
import type {RefObject} from 'react';
import {EducationalTooltip} from '@src/components/layers/Tooltip';
import type {EducationalTooltipProps} from '@src/components/layers/Tooltip';
import {ProductTrainingContext} from './ProductTrainingContext';
import type {TooltipButtons} from './TooltipContent';
import type {TooltipName} from './tooltips';
import {useIsInSight} from './useIsInSight';
import {useProductTrainingContext} from './useProductTrainingContext';

interface TrainingTooltipProps
    extends TooltipButtons, Pick<EducationalTooltipProps, 'anchorAlignment' | 'shiftVertical' | 'shouldForceRenderingBelow'> {
    name: TooltipName;
    /** The control that it is about. Pressing that ends the hint. */
    anchorRef: RefObject<HTMLElement | null>;
    shouldShow?: boolean;
    /** The user has done what it says in some other way. */
    isFollowed?: boolean;
}

/** A one-time hint at a control. It stands right after the control, and asks for its turn only while that is in sight. */
export function TrainingTooltip({
    name,
    anchorRef,
    shouldShow = true,
    isFollowed = false,
    onConfirm,
    onDismiss,
    ...place
}: TrainingTooltipProps) {
    const {isTooltipDue} = use(ProductTrainingContext);
    const isInSight = useIsInSight(anchorRef, shouldShow && isTooltipDue(name));
    const training = useProductTrainingContext(name, isInSight, {onConfirm, onDismiss});
    const isShown = training.shouldShowProductTrainingTooltip;

    const hide = useEffectEvent(training.hideProductTrainingTooltip);
    useEffect(() => {
        if (isFollowed) {
            hide();
        }
    }, [isFollowed]);
    useEffect(() => {
        const listening = new AbortController();
        const options = {capture: true, signal: listening.signal};
        const anchor = isShown ? anchorRef.current : null;
        anchor?.addEventListener('click', () => hide(), options);
        anchor?.addEventListener('keydown', ({key}) => (key === 'Enter' || key === ' ') && hide(), options);
        return () => listening.abort();
    }, [isShown, anchorRef]);

    return isShown && <EducationalTooltip {...place} anchorRef={anchorRef} renderTooltipContent={training.renderProductTrainingTooltip} />;
}

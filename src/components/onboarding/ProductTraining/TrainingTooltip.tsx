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
    /** For a control that makes room for it: how high it is, or 0 once there is nothing more to hint at. */
    onRoomChange?: (height: number) => void;
}

/** A one-time hint at a control. It stands right after the control, and asks for its turn only while that is in sight. */
export function TrainingTooltip({
    name,
    anchorRef,
    shouldShow = true,
    isFollowed = false,
    onConfirm,
    onDismiss,
    onRoomChange,
    ...place
}: TrainingTooltipProps) {
    const {isTooltipDue} = use(ProductTrainingContext);
    const isDue = shouldShow && isTooltipDue(name);
    const isInSight = useIsInSight(anchorRef, isDue);
    const training = useProductTrainingContext(name, isInSight, {onConfirm, onDismiss});
    const isShown = training.shouldShowProductTrainingTooltip;

    const hide = useEffectEvent(training.hideProductTrainingTooltip);
    useEffect(() => {
        if (isFollowed) {
            hide();
        }
    }, [isFollowed]);
    // Out of sight it keeps its room, or the page would jump while it scrolls
    const giveRoomBack = useEffectEvent(() => onRoomChange?.(0));
    useEffect(() => {
        if (!isDue) {
            giveRoomBack();
        }
    }, [isDue]);
    useEffect(() => {
        const listening = new AbortController();
        const options = {capture: true, signal: listening.signal};
        const anchor = isShown ? anchorRef.current : null;
        anchor?.addEventListener('click', () => hide(), options);
        anchor?.addEventListener('keydown', ({key}) => (key === 'Enter' || key === ' ') && hide(), options);
        return () => listening.abort();
    }, [isShown, anchorRef]);

    return (
        isShown && (
            <EducationalTooltip
                {...place}
                anchorRef={anchorRef}
                onMeasure={onRoomChange}
                renderTooltipContent={training.renderProductTrainingTooltip}
            />
        )
    );
}

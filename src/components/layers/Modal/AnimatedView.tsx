import {useEffectEvent, useLayoutEffect, useRef, useState} from 'react';
import {View} from '@src/components/controls/View';
import type {ViewProps} from '@src/components/controls/View';
import type {ModalKeyframe} from './animations';

export interface AnimatedViewProps extends Omit<ViewProps, 'ref'> {
    /** While false, the view plays its leaving animation and then goes. */
    isShown: boolean;
    /** Without animations the view comes and goes at once. */
    entering?: ModalKeyframe;
    leaving?: ModalKeyframe;
    enteringDuration: number;
    leavingDuration: number;
    onEntered?: () => void;
    onLeft?: () => void;
}

const REDUCED_MOTION = '(prefers-reduced-motion: reduce)';

function play(element: HTMLElement, {from, to}: ModalKeyframe, duration: number, isEntering: boolean) {
    const {easing, ...end} = to;
    // Who asks the system for less motion gets a fade of the same length in place of a slide
    const isCalm = 'transform' in from && window.matchMedia(REDUCED_MOTION).matches;
    const frames = isCalm ? [{opacity: isEntering ? 0 : 1}, {opacity: isEntering ? 1 : 0}] : [from, end];
    return element.animate(frames, {duration, easing, fill: isEntering ? 'none' : 'forwards'});
}

/** A view that moves when it comes and when it goes. It stays on the page until it has left. */
export function AnimatedView({
    isShown,
    entering,
    leaving,
    enteringDuration,
    leavingDuration,
    onEntered,
    onLeft,
    ...props
}: AnimatedViewProps) {
    const element = useRef<HTMLDivElement>(null);
    const [isDrawn, setIsDrawn] = useState(isShown);
    if (isShown && !isDrawn) {
        setIsDrawn(true);
    }

    const move = useEffectEvent(() => {
        const keyframe = isShown ? entering : leaving;
        const duration = keyframe ? (isShown ? enteringDuration : leavingDuration) : 0;
        const animation = keyframe && element.current ? play(element.current, keyframe, duration, isShown) : undefined;
        return {animation, duration};
    });
    const finish = useEffectEvent(() => {
        if (isShown) {
            onEntered?.();
        } else {
            setIsDrawn(false);
            onLeft?.();
        }
    });

    useLayoutEffect(() => {
        if (!isDrawn) {
            return undefined;
        }
        const {animation, duration} = move();
        // A hidden window plays no animations, but what waits for their end must go on
        const timer = setTimeout(() => finish(), duration);
        return () => {
            clearTimeout(timer);
            animation?.cancel();
        };
    }, [isDrawn, isShown]);

    return isDrawn ? <View {...props} ref={element} /> : null;
}

import {useEffect, useEffectEvent, useState} from 'react';
import type {RefObject} from 'react';

/** The movements by which the layers around an element are just coming in. */
function getEntryAnimations(element: HTMLElement) {
    // Test pages know no animations
    const animations = document.getAnimations?.() ?? [];
    return animations.filter(({effect}) => {
        const target = effect instanceof KeyframeEffect ? effect.target : null;
        return !!target && target !== element && target.contains(element) && effect?.getComputedTiming().endTime !== Infinity;
    });
}

/**
 * Whether a screen has come to rest. Its own card, a pane or a modal may carry it in, and a page that was loaded late finds
 * all of them still: so this looks at what really moves.
 */
export function useEntryTransition(element: RefObject<HTMLElement | null>, onEnd: (() => void) | undefined) {
    const [didEnd, setDidEnd] = useState(false);
    const announce = useEffectEvent(() => onEnd?.());

    useEffect(() => {
        let isGone = false;
        // The layers around begin to move only after their content is there
        const timer = window.setTimeout(async () => {
            const animations = element.current ? getEntryAnimations(element.current) : [];
            await Promise.allSettled(animations.map((animation) => animation.finished));
            if (!isGone) {
                setDidEnd(true);
                announce();
            }
        });
        return () => {
            isGone = true;
            window.clearTimeout(timer);
        };
    }, [element]);
    return didEnd;
}

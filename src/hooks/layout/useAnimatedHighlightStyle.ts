/*
 * Turns a flag into a style and leaves the movement to CSS transitions. The phase is the only
 * state: timers move it on, and each drawing derives height, opacity and colour from it. When the
 * flag goes, the timers are cleared and the item rests.
 */
import {useEffect, useState} from 'react';
import CONST from '@src/constants/CONST';
import type {Style} from '@src/styles';
import {useTheme} from '@src/hooks/theme/useTheme';

interface HighlightOptions {
    shouldHighlight: boolean;
    borderRadius: number;
    /** Of an item that grows into its list. */
    height?: number;
    highlightColor?: string;
    backgroundColor?: string;
    itemEnterDelay?: number;
    itemEnterDuration?: number;
    highlightStartDelay?: number;
    highlightStartDuration?: number;
    highlightEndDelay?: number;
    highlightEndDuration?: number;
}

/**
 * 'resting' and 'fading' draw alike; leaving 'highlighted' is what takes the colour back.
 */
type Phase = 'hidden' | 'resting' | 'highlighted' | 'fading';

/** Lets a new or linked item grow into its place and light up for a moment. An item that was there before only lights up. */
export function useAnimatedHighlightStyle({
    shouldHighlight,
    borderRadius,
    height,
    highlightColor,
    backgroundColor,
    itemEnterDelay = CONST.ANIMATED_HIGHLIGHT_ENTRY_DELAY,
    itemEnterDuration = CONST.ANIMATED_HIGHLIGHT_ENTRY_DURATION,
    highlightStartDelay = CONST.ANIMATED_HIGHLIGHT_START_DELAY,
    highlightStartDuration = CONST.ANIMATED_HIGHLIGHT_START_DURATION,
    highlightEndDelay = CONST.ANIMATED_HIGHLIGHT_END_DELAY,
    highlightEndDuration = CONST.ANIMATED_HIGHLIGHT_END_DURATION,
}: HighlightOptions): Style {
    const theme = useTheme();
    // Only an item flagged at its first drawing starts hidden. One flagged later starts from
    // 'resting' and does not collapse.
    const [phase, setPhase] = useState<Phase>(shouldHighlight ? 'hidden' : 'resting');

    useEffect(() => {
        if (!shouldHighlight) {
            return undefined;
        }
        // All delays count from the same moment. With an entry of 50 + 300 and a start delay of
        // 10, the light comes at 360; with a start duration of 300 and an end delay of 500, it
        // fades at 1160.
        const start = itemEnterDelay + itemEnterDuration + highlightStartDelay;
        const steps: Array<[Phase, number]> = [
            ['resting', itemEnterDelay],
            ['highlighted', start],
            ['fading', start + highlightStartDuration + highlightEndDelay],
        ];
        const timers = steps.map(([next, delay]) => window.setTimeout(() => setPhase(next), delay));
        return () => {
            timers.forEach((timer) => window.clearTimeout(timer));
            // An item interrupted halfway would otherwise stay hidden or lit.
            setPhase('resting');
        };
    }, [shouldHighlight, itemEnterDelay, itemEnterDuration, highlightStartDelay, highlightStartDuration, highlightEndDelay]);

    const isHidden = phase === 'hidden';
    // A transition takes its duration from the style it moves to, so lighting up uses the start
    // duration and going back the end one.
    const colorDuration = phase === 'highlighted' ? highlightStartDuration : highlightEndDuration;
    return {
        backgroundColor: phase === 'highlighted' ? (highlightColor ?? theme.border) : (backgroundColor ?? theme.appBG),
        borderRadius,
        height: height === undefined ? 'auto' : isHidden ? 0 : height,
        opacity: isHidden ? 0 : 1,
        transition: `height ${itemEnterDuration}ms, opacity ${itemEnterDuration}ms, background-color ${colorDuration}ms ease-in-out`,
    };
}

/*
 * Draws one screen of a stack and plays its coming and going with the browser's own animations. An
 * interpolator turns a progress, 0 for away and 1 for at rest, into styles; a change of `phase`
 * starts a run between those two ends. `onTransition` hears of the start and the end, and `Cards`
 * finishes the transition on that end, so a move that isn't interrupted must report one even when
 * nothing moves.
 */
import {Activity, use, useLayoutEffect, useRef} from 'react';
import {Overlay} from '@src/components/layers/Overlay';
import {View} from '@src/components/controls/View';
import {LeavingContext} from '@src/hooks/layout/LeavingContext';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useWindowDimensions} from '@src/hooks/layout/useWindowDimensions';
import {motion, toCSS} from '@src/styles';
import type {Style} from '@src/styles';
import {Freeze} from './Freeze';
import {forFade, forHorizontalSlide} from './screenOptions/interpolators';
import {Animations} from './types';
import type {Scene, StackOptions} from './types';

type CardProps = {
    scene: Scene;
    phase: 'entering' | 'leaving' | 'standing';
    /** Comes or goes without moving. */
    isStill?: boolean;
    /** Made ahead of use: drawn out of sight, and started when it is shown. */
    isPreloaded?: boolean;
    /** Lies out of sight under another card: kept, but not updated. */
    isCovered?: boolean;
    /** Shines through what lies over it, and can't be reached meanwhile. */
    isInert?: boolean;
    onGoBack?: () => void;
    onTransition?: (event: 'transitionStart' | 'transitionEnd', isClosing: boolean) => void;
};

/** The whole of the stack, unless the card's own style says otherwise. */
const CARD: Style = {position: 'absolute', top: 0, right: 0, width: '100%', height: '100%'};

/**
 * Asked anew at each transition, so a changed system setting counts from the next one on.
 */
const prefersStillness = () => window.matchMedia('(prefers-reduced-motion: reduce)').matches;

/**
 * A screen's own interpolator wins, then the fade; all other animations slide. With `NONE` the
 * result still gives the resting style, though no frames are played.
 */
function getInterpolator({animation, cardStyleInterpolator}: StackOptions) {
    return cardStyleInterpolator ?? (animation === Animations.FADE ? forFade : forHorizontalSlide);
}

/** One screen of a stack, with the way it comes and goes. */
export function Card({
    scene,
    phase,
    isStill = false,
    isPreloaded = false,
    isCovered = false,
    isInert = false,
    onGoBack,
    onTransition,
}: CardProps) {
    const styles = useThemeStyles();
    const screen = useWindowDimensions();
    const card = useRef<HTMLDivElement>(null);
    const veil = useRef<HTMLDivElement>(null);
    const {options} = scene;
    const interpolate = (progress: number) => getInterpolator(options)({progress, inverted: 1, layouts: {screen}});
    const resting = interpolate(1);
    const isMoving = phase !== 'standing';
    // A screen also counts as leaving when a card further out leaves, which the context passes
    // down. The events below look at this card's own `phase` alone.
    const isLeaving = use(LeavingContext) || phase === 'leaving';

    // The effect that animates runs only when `phase` changes, so it would hold on to an old
    // callback. This ref gives it the latest one, and its effect stands first so that it is up to
    // date before `transitionStart`.
    const announce = useRef(onTransition);
    useLayoutEffect(() => {
        announce.current = onTransition;
    });

    useLayoutEffect(() => {
        const element = card.current;
        if (!isMoving || !element) {
            return undefined;
        }
        const isClosing = phase === 'leaving';
        announce.current?.('transitionStart', isClosing);
        if (isStill || options.animation === Animations.NONE || prefersStillness()) {
            // The end comes in a later task, never within the same call as the start. The cleanup
            // drops it if the phase changes or the card goes first.
            const timer = setTimeout(() => announce.current?.('transitionEnd', isClosing));
            return () => clearTimeout(timer);
        }
        // Both frames name both properties. An interpolator that sets only a transform gets
        // opacity 1 at each end.
        const [away, here] = [0, 1].map((progress) => {
            const {transform = 'none', opacity = 1} = toCSS(interpolate(progress).cardStyle) ?? {};
            return {transform, opacity};
        });
        const frames = [away, here].flatMap((frame) => frame ?? []);
        // Leaving plays the same frames backwards, and `forwards` holds the card away until it is
        // removed; otherwise it would jump back into view. Entering needs no hold, as it ends in
        // the resting style.
        const timing: KeyframeAnimationOptions = {
            duration: isClosing ? motion.paneOut : motion.paneIn,
            easing: motion.easing,
            direction: isClosing ? 'reverse' : 'normal',
            fill: isClosing ? 'forwards' : 'none',
        };
        const fading = veil.current?.animate([{opacity: 0}, {opacity: 1}], timing);
        const animation = element.animate(frames, timing);
        animation.onfinish = () => announce.current?.('transitionEnd', isClosing);
        // A cancelled animation fires no `finish`, so an interrupted move reports no
        // `transitionEnd`.
        return () => {
            animation.cancel();
            fading?.cancel();
        };
    }, [phase]);

    return (
        <View
            inert={isInert || isCovered || isPreloaded || phase === 'leaving'}
            style={[styles.fullScreen, resting.containerStyle, (isCovered || isPreloaded) && styles.visibilityHidden]}
        >
            {options.cardOverlayEnabled && (
                <View ref={veil}>
                    <Overlay onPress={onGoBack} />
                </View>
            )}
            <View ref={card} style={[CARD, resting.cardStyle, options.cardStyle]} dataSet={{screen: scene.name}}>
                <Activity mode={isPreloaded ? 'hidden' : 'visible'}>
                    <LeavingContext value={isLeaving}>
                        <Freeze isFrozen={isCovered}>{scene.element}</Freeze>
                    </LeavingContext>
                </Activity>
            </View>
        </View>
    );
}

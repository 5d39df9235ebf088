import type {AnimationItem} from 'lottie-web';
import {useEffect, useRef} from 'react';
import type {Animation} from '@src/assets/animations';
import Log from '@src/libs/diagnostics/Log';
import type {StyleProp} from '@src/styles';
import {View} from '@src/components/controls/View';

export interface AnimationViewProps {
    /** An entry of `LottieAnimations`. */
    source: Animation;
    autoPlay?: boolean;
    loop?: boolean;
    style?: StyleProp;
    /** Added to the style where the animation is shown in a page, as it always is here. */
    webStyle?: StyleProp;
    /** Waits until the page has nothing more urgent to do. */
    shouldLoadAfterInteractions?: boolean;
    testID?: string;
}

/** A frame in which everything stands at its place, for people who want no motion. */
const STILL_FRAME = 30;

async function play(container: HTMLElement, source: Animation, options: {autoplay: boolean; loop: boolean}) {
    // the player knows no page without a window, and most pages need no player
    const [{default: player}, {default: animationData}] = await Promise.all([
        import('lottie-web/build/player/lottie_light'),
        source.file(),
    ]);
    // the player writes into the document that it is given
    return player.loadAnimation({container, animationData: structuredClone(animationData), renderer: 'svg', ...options});
}

/** Plays an animation. Its place has the right proportions before the animation is there. */
export function AnimationView({
    source,
    autoPlay = false,
    loop = false,
    style,
    webStyle,
    shouldLoadAfterInteractions = false,
    testID = 'LottieView',
}: AnimationViewProps) {
    const container = useRef<HTMLDivElement>(null);

    useEffect(() => {
        let animation: AnimationItem | undefined;
        let isGone = false;
        const load = async () => {
            const isStill = window.matchMedia('(prefers-reduced-motion: reduce)').matches;
            if (!container.current || isGone) {
                return;
            }
            const loaded = await play(container.current, source, {autoplay: autoPlay && !isStill, loop});
            if (isGone) {
                loaded.destroy();
                return;
            }
            animation = loaded;
            if (isStill) {
                loaded.goToAndStop(STILL_FRAME, true);
            }
        };
        const start = () => {
            load().catch((error: unknown) => Log.warn('An animation could not be loaded', {error: String(error)}));
        };
        const wait = shouldLoadAfterInteractions ? window.requestIdleCallback(start) : undefined;
        if (wait === undefined) {
            start();
        }
        return () => {
            isGone = true;
            if (wait !== undefined) {
                window.cancelIdleCallback(wait);
            }
            animation?.destroy();
        };
    }, [source, autoPlay, loop, shouldLoadAfterInteractions]);

    return <View ref={container} aria-hidden testID={testID} style={[{aspectRatio: source.w / source.h}, style, webStyle]} />;
}

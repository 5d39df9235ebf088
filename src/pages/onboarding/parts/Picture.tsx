/*
 * Draws one illustration as a square, fetched lazily by its name; the list of names has a single
 * entry, and the result is looked up by that same name.
 */
import type {IllustrationName} from '@src/assets/illustrations';
import {ImageSVG} from '@src/components/media/ImageSVG';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {variables} from '@src/styles';

export function Picture({name, size = variables.onboardingPictureSize}: {name: IllustrationName; size?: number}) {
    const pictures = useMemoizedLazyIllustrations([name]);
    return <ImageSVG src={pictures[name]} width={size} height={size} />;
}

/*
 * Draws a row of five rounded placeholders, as wide as STEP times their number.
 */
import {SkeletonViewContentLoader} from '@src/components/feedback/SkeletonViewContentLoader';
import {variables} from '@src/styles';

const WIDTH = 88;
/**
 * One place and the gap after it, 100 in all: the third place starts at 200, and the whole is 500
 * wide.
 */
const STEP = WIDTH + 12;
const HEIGHT = 28;
const PLACES = [0, 1, 2, 3, 4];

/** Stands in for the filter buttons until what they name has been read. */
export function SearchFiltersSkeleton({shouldAnimate = true}: {shouldAnimate?: boolean}) {
    return (
        <SkeletonViewContentLoader animate={shouldAnimate} width={STEP * PLACES.length} height={HEIGHT}>
            {PLACES.map((place) => (
                <rect key={place} x={place * STEP} width={WIDTH} height={HEIGHT} rx={variables.componentBorderRadius} />
            ))}
        </SkeletonViewContentLoader>
    );
}

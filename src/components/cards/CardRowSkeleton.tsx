/*
 * Gives `ItemListSkeletonView` a row style and a drawing that mimic a card row, with a round
 * picture, two lines of text and, on wide layouts, two short bars at the right.
 */
import {ItemListSkeletonView} from '@src/components/feedback/Skeletons/ItemListSkeletonView';
import type {ItemListSkeletonViewProps} from '@src/components/feedback/Skeletons/ItemListSkeletonView';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

/** Rows in the shape of a list of cards. */
export function CardRowSkeleton(props: Pick<ItemListSkeletonViewProps, 'shouldAnimate' | 'fixedNumItems' | 'gradientOpacityEnabled'>) {
    const styles = useThemeStyles();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    // The circle spans 16 to 56 across, and the text bars begin at 66. The right-hand bars start
    // at the full width and are moved back, so they keep their distance from the edge at any
    // width: the first covers 104 to 84 from it, the second 72 to 22.
    return (
        <ItemListSkeletonView
            {...props}
            itemViewStyle={[styles.highlightBG, styles.mb2, styles.ml5, styles.borderRadiusComponentNormal, {width: 'calc(100% - 40px)'}]}
            renderSkeletonItem={() => (
                <>
                    <circle cx={36} cy={32} r={20} />
                    <rect x={66} y={22} width={120} height={7} rx={3} />
                    <rect x={66} y={36} width={60} height={7} rx={3} />
                    {!shouldUseNarrowLayout && (
                        <>
                            <rect x="100%" transform="translate(-104)" y={28} width={20} height={7} rx={3} />
                            <rect x="100%" transform="translate(-72)" y={28} width={50} height={7} rx={3} />
                        </>
                    )}
                </>
            )}
        />
    );
}

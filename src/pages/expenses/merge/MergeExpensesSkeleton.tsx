/*
 * Draws placeholder rows in the shape of an expense list: a block at the left, two lines beside it
 * and two at the right edge.
 */
import {ItemListSkeletonView} from '@src/components/feedback/Skeletons';
import type {ItemListSkeletonViewProps} from '@src/components/feedback/Skeletons';

export function MergeExpensesSkeleton(props: Pick<ItemListSkeletonViewProps, 'fixedNumItems' | 'speed'>) {
    // The bars at the right start at 100% and are moved back by their width plus 12: 60 + 12 = 72
    // and 40 + 12 = 52. Both therefore end 12 before the edge at any row width.
    return (
        <ItemListSkeletonView
            {...props}
            itemViewHeight={64}
            renderSkeletonItem={() => (
                <>
                    <rect x={20} y={12} width={36} height={40} rx={4} />
                    <rect x={68} y={21} width={120} height={7} />
                    <rect x={68} y={36} width={60} height={7} />
                    <rect x="100%" y={21} width={60} height={7} transform="translate(-72)" />
                    <rect x="100%" y={36} width={40} height={7} transform="translate(-52)" />
                </>
            )}
        />
    );
}

/*
 * Draws placeholder rows for the expense list while it loads, with widths that repeat every three
 * rows.
 */
import {ItemListSkeletonView} from '@src/components/feedback/Skeletons';

const TEXT_WIDTHS = [120, 90, 70];
const AMOUNT_WIDTHS = [45, 36, 24];

export function UnreportedExpensesSkeleton({fixedNumberOfItems}: {fixedNumberOfItems: number}) {
    return (
        <ItemListSkeletonView
            fixedNumItems={fixedNumberOfItems}
            itemViewHeight={64}
            renderSkeletonItem={({itemIndex}) => {
                // Row 3 gets 45 again. The amount starts at the right edge and is shifted left by
                // its width plus 20, here 65, which leaves a 20 pixel margin whatever the width.
                const amountWidth = AMOUNT_WIDTHS[itemIndex % 3] ?? 0;
                return (
                    <>
                        <rect x={20} y={22} width={20} height={20} rx={4} />
                        <rect x={52} y={12} width={36} height={40} rx={4} />
                        <rect x={100} y={26} width={TEXT_WIDTHS[itemIndex % 3]} height={12} />
                        <rect x="100%" y={26} width={amountWidth} height={12} transform={`translate(${-20 - amountWidth})`} />
                    </>
                );
            }}
        />
    );
}

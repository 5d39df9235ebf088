/*
 * Supplies `ItemListSkeletonView` with the look of a table row: a highlighted, rounded box holding
 * a circle and two bars of fixed width.
 */
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {ItemListSkeletonView} from './ItemListSkeletonView';
import type {ItemListSkeletonViewProps} from './ItemListSkeletonView';

/**
 * The row's style, height and shapes are kept out, as they are decided here and must fit one
 * another.
 */
type TableListItemSkeletonProps = Pick<ItemListSkeletonViewProps, 'shouldAnimate' | 'fixedNumItems' | 'gradientOpacityEnabled'>;

/** Rows of a table that are still on their way. */
export function TableListItemSkeleton(props: TableListItemSkeletonProps) {
    const styles = useThemeStyles();
    return (
        <ItemListSkeletonView
            {...props}
            itemViewStyle={[styles.highlightBG, styles.mb2, styles.ml5, styles.borderRadiusComponentNormal, {width: 'calc(100% - 40px)'}]}
            renderSkeletonItem={() => (
                <>
                    <circle cx={40} cy={32} r={20} />
                    <rect x={80} y={20} width={124} height={8} rx={4} />
                    <rect x={80} y={36} width={60} height={8} rx={4} />
                </>
            )}
        />
    );
}

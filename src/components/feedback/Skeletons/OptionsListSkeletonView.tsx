/*
 * Gives `ItemListSkeletonView` the shapes of a list entry: a round picture with two bars beside
 * it. `shouldStyleAsTable` switches the row's box and the positions together; the other props pass
 * through unchanged.
 */
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {ItemListSkeletonView} from './ItemListSkeletonView';

export interface OptionsListSkeletonViewProps {
    shouldAnimate?: boolean;
    shouldStyleAsTable?: boolean;
    gradientOpacityEnabled?: boolean;
    fixedNumItems?: number;
    speed?: number;
}

/**
 * Widths of the lower bar, taken in turn so that the rows look uneven: row 4 gets 4 % 3 = 1, thus
 * 50%. Table rows use 10% throughout.
 */
const LINE_WIDTHS = ['100%', '50%', '25%'];

/** People or chats that are still on their way. */
export function OptionsListSkeletonView({shouldStyleAsTable = false, ...props}: OptionsListSkeletonViewProps) {
    const styles = useThemeStyles();
    // Keeps 12 pixels between circle and bars: 36 + 20 + 12 = 68 in a table, 40 + 20 + 12 = 72
    // elsewhere. Change it together with the circle's `cx`.
    const barStart = shouldStyleAsTable ? 68 : 72;
    return (
        <ItemListSkeletonView
            {...props}
            itemViewStyle={
                shouldStyleAsTable && [
                    styles.highlightBG,
                    styles.mb2,
                    styles.ml5,
                    styles.borderRadiusComponentNormal,
                    {width: 'calc(100% - 40px)'},
                ]
            }
            renderSkeletonItem={({itemIndex}) => (
                <>
                    <circle cx={shouldStyleAsTable ? 36 : 40} cy={32} r={20} />
                    <rect x={barStart} y={18} width="20%" height={8} rx={4} />
                    <rect
                        x={barStart}
                        y={38}
                        width={shouldStyleAsTable ? '10%' : LINE_WIDTHS[itemIndex % LINE_WIDTHS.length]}
                        height={8}
                        rx={4}
                    />
                </>
            )}
        />
    );
}

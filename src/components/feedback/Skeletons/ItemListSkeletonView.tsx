/*
 * Fills a box with skeleton rows, either a fixed number or as many as its measured height takes.
 * The box reports its height on layout, the height becomes a row count in state, and the next
 * render draws that many `SkeletonViewContentLoader` elements. The caller's `renderSkeletonItem`
 * supplies the shapes of each.
 */
import {useState} from 'react';
import type {ReactNode} from 'react';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {flattenStyle} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {SkeletonViewContentLoader} from '../SkeletonViewContentLoader';
import {View} from '@src/components/controls/View';

export interface ItemListSkeletonViewProps {
    /** Gives the shapes of one row. */
    renderSkeletonItem: (row: {itemIndex: number}) => ReactNode;
    shouldAnimate?: boolean;
    /** Draws this many rows instead of as many as fit. */
    fixedNumItems?: number;
    /** Fades the rows out towards the bottom. */
    gradientOpacityEnabled?: boolean;
    itemViewStyle?: StyleProp;
    /**
     * Height of the drawing without its margins, which are added for the count.
     */
    itemViewHeight?: number;
    speed?: number;
    style?: StyleProp;
}

/**
 * A length given as text, or none at all, counts as 0 in the sum.
 */
const toNumber = (length: number | string | undefined) => (typeof length === 'number' ? length : 0);

/** Rows in the shape of those that are still on their way, as many as there is room for. */
export function ItemListSkeletonView({
    renderSkeletonItem,
    shouldAnimate = true,
    fixedNumItems = 0,
    gradientOpacityEnabled = false,
    itemViewStyle,
    itemViewHeight = CONST.LHN_SKELETON_VIEW_ITEM_HEIGHT,
    speed,
    style,
}: ItemListSkeletonViewProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // Stays 0 until the first layout, so without `fixedNumItems` the first render is an empty box.
    const [fittingCount, setFittingCount] = useState(0);
    // `||` and not `??`, because 0, the default, means that the measured count applies.
    const count = fixedNumItems || fittingCount;

    const {marginTop, marginBottom} = flattenStyle(itemViewStyle);
    // Distance from one row to the next. With a height of 64 and a bottom margin of 8 it is 72, so
    // a box of 300 gets ceil(300 / 72) = 5 rows, and the last one is cut off at the edge.
    const pitch = itemViewHeight + toNumber(marginTop) + toNumber(marginBottom);

    // The fade runs evenly from 1 to 0: of five rows the third gets 1 - 2 / 4 = 0.5.
    return (
        <View
            style={[styles.flex1, styles.overflowHidden, style]}
            onLayout={({nativeEvent: {layout}}) => setFittingCount(Math.ceil(layout.height / pitch))}
        >
            {Array.from({length: count}, (_, itemIndex) => (
                <SkeletonViewContentLoader
                    key={`skeletonContainer${itemIndex}`}
                    animate={shouldAnimate}
                    speed={speed}
                    height={itemViewHeight}
                    backgroundColor={theme.skeletonLHNIn}
                    foregroundColor={theme.skeletonLHNOut}
                    style={[
                        itemViewStyle,
                        {opacity: gradientOpacityEnabled && count > 1 ? 1 - itemIndex / (count - 1) : 1, minHeight: itemViewHeight},
                    ]}
                >
                    {renderSkeletonItem({itemIndex})}
                </SkeletonViewContentLoader>
            ))}
        </View>
    );
}

/*
 * Draws grey bars in the same card style as a slip, at the width the caller gives, to hold the
 * place of an expense that is loading. Three bars stand at the left and one at the right, each
 * group in its own loader.
 */
import {View} from '@src/components/controls/View';
import {SkeletonViewContentLoader} from '@src/components/feedback/SkeletonViewContentLoader';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';

/** The shape of an expense that is still on its way. */
export function TransactionPreviewSkeletonView({transactionPreviewWidth}: {transactionPreviewWidth: number}) {
    const styles = useThemeStyles();
    // Both loaders take this height, so equal y values line up across the card: the bars at y 24
    // form one row from 24 to 44. The lowest bar ends at 61.75, which the height has to cover.
    const height = variables.transactionPreviewSkeletonHeight;
    return (
        <View
            testID="TransactionPreviewSkeletonView"
            style={[
                styles.slip,
                styles.mt2,
                styles.flexRow,
                styles.justifyContentBetween,
                styles.alignItemsEnd,
                {width: transactionPreviewWidth},
            ]}
        >
            <SkeletonViewContentLoader width={120} height={height}>
                <rect x={0} y={4} width={64} height={8} />
                <rect x={0} y={24} width={120} height={20} />
                <rect x={0} y={54.75} width={80} height={7} />
            </SkeletonViewContentLoader>
            <SkeletonViewContentLoader width={68} height={height}>
                <rect x={0} y={24} width={68} height={20} />
            </SkeletonViewContentLoader>
        </View>
    );
}

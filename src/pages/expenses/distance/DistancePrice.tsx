/*
 * Shows the length of a drive and, where a rate is known, the amount it comes to. Callers pass 0
 * meters when there is nothing valid to price, and the line is then empty but still there.
 */
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {DistanceRequestUtils} from '@src/libs/expenses/distance/DistanceRequestUtils';
import type {MileageRate} from '@src/libs/expenses/distance/DistanceRequestUtils';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {variables} from '@src/styles';

/** What a way comes to. The line keeps its room while the length is unknown. */
export function DistancePrice({meters, rate: {unit, rate, currency}}: {meters: number; rate: MileageRate}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    // The two cases exclude each other. Without a rate only the distance is shown; with one, the
    // distance text and the amount stand at either end of a leader. The test is against undefined,
    // so a rate of 0 still shows its amount. The outer view stays mounted in each case, which lets
    // a screen reader announce new content in the status region, and its minimum height keeps the
    // things below from jumping.
    return (
        <View role="status" style={[styles.flexRow, styles.alignItemsBaseline, styles.gap2, {minHeight: variables.lineHeightNormal}]}>
            {meters > 0 && rate === undefined && (
                <Text>{consult(() => DistanceRequestUtils.getDistanceForDisplay(true, meters, unit, translate))}</Text>
            )}
            {meters > 0 && rate !== undefined && (
                <>
                    <Text>
                        {consult(() =>
                            DistanceRequestUtils.withLocalDecimals(
                                DistanceRequestUtils.getDistanceMerchant(true, meters, unit, rate, currency, translate),
                            ),
                        )}
                    </Text>
                    <View style={styles.leader} />
                    <Text style={styles.textStrong}>
                        {consult(() =>
                            convertToDisplayString(DistanceRequestUtils.getDistanceRequestAmount(meters, unit, rate, currency), currency),
                        )}
                    </Text>
                </>
            )}
        </View>
    );
}

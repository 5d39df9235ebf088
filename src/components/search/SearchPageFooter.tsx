/*
 * Draws the strip below the search results with the number of expenses and, when it is known,
 * their total. It holds no state: the numbers come in as props and are formatted for the user's
 * locale and the given currency. Whether the device is offline decides the colour of the values,
 * and the window's width decides the side they stand on.
 */
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {formatLabel} from '@src/libs/formats/Localize';
import {variables} from '@src/styles';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';

interface SearchPageFooterProps {
    count: number;
    /** In minor units; none while amounts of several currencies wait to be converted. */
    total?: number;
    /**
     * Read only together with total, to format it.
     */
    currency?: string;
}

/** How many expenses there are and what they come to. Offline the numbers may be old, and step back. */
export function SearchPageFooter({count, total, currency}: SearchPageFooterProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate, numberFormat} = useLocalize();
    const consult = useRule();
    const {isOffline} = useNetwork();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const color = isOffline ? theme.textSupporting : theme.text;
    // Each entry is a pair of label and formatted value. The test is against undefined, so a total
    // of 0 is still shown: count 3 with total 0 gives two entries, count 3 without a total gives
    // one.
    const entries = [
        [translate('common.expenses'), numberFormat(count)],
        ...(total === undefined ? [] : [[translate('common.totalSpend'), consult(() => convertToDisplayString(total, currency))]]),
    ];
    // The label serves as the React key below, so the labels of the entries have to differ.
    return (
        <View
            testID="SearchPageFooter"
            style={[
                styles.flexRow,
                styles.alignItemsCenter,
                styles.gap6,
                styles.ph5,
                styles.borderTop,
                styles.flexShrink0,
                {
                    height: variables.buttonMediumHeight + 4,
                    backgroundColor: theme.appBG,
                    justifyContent: shouldUseNarrowLayout ? 'flex-start' : 'flex-end',
                },
            ]}
        >
            {entries.map(([label = '', value]) => (
                <Text key={label}>
                    <Text color={theme.textSupporting}>{consult(() => formatLabel(label, ''))}</Text>
                    <Text color={color} family="TLV_NEUE_BOLD">
                        {value}
                    </Text>
                </Text>
            ))}
        </View>
    );
}

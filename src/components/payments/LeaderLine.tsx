/*
 * Lays out one line of a price summary, with the amount set larger when it is the total.
 */
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

interface LeaderLineProps {
    label: string;
    amount: string;
    isTotal?: boolean;
}

/** A label, a dotted line, and its amount. */
export function LeaderLine({label, amount, isTotal = false}: LeaderLineProps) {
    const styles = useThemeStyles();
    // Baseline alignment keeps label and amount level although a total uses a larger font. The
    // label gives way when room is short; the amount neither shrinks nor wraps.
    return (
        <View style={[styles.flexRow, styles.gap2, {alignItems: 'baseline'}]}>
            <Text style={[styles.flexShrink1, isTotal ? styles.textStrong : styles.textSupporting]}>{label}</Text>
            <View style={styles.leader} />
            <Text style={[styles.flexShrink0, isTotal && styles.textHeadlineH1, {whiteSpace: 'nowrap'}]}>{amount}</Text>
        </View>
    );
}

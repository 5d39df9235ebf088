/*
 * Sets two small labels at opposite ends of one line. The right one is centred in a box of a
 * minimum width, so that it can stand over a column of that width, and moves inwards where the
 * rows below end in an arrow.
 */
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';

interface ListColumnHeaderProps {
    canSelectMultiple?: boolean;
    leftHeaderText?: string;
    rightHeaderText?: string;
    /**
     * A longer text widens the box. The default of 60 matches the box in
     * `ListItemRightCaretWithLabel`.
     */
    rightHeaderMinimumWidth?: number;
    shouldShowRightCaret?: boolean;
}

/** The names of a table's first and last column. */
export function ListColumnHeader({
    canSelectMultiple = false,
    leftHeaderText = '',
    rightHeaderText = '',
    rightHeaderMinimumWidth = 60,
    shouldShowRightCaret = false,
}: ListColumnHeaderProps) {
    const styles = useThemeStyles();
    const columns = (
        <View style={[styles.flexRow, styles.flex1, styles.justifyContentBetween]}>
            <Text style={styles.textMicroSupporting}>{leftHeaderText}</Text>
            <View style={[{minWidth: rightHeaderMinimumWidth}, shouldShowRightCaret && {marginRight: variables.iconSizeSmall + 8}]}>
                <Text textAlign="center" style={styles.textMicroSupporting}>
                    {rightHeaderText}
                </Text>
            </View>
        </View>
    );
    // With checkboxes the bare line is returned, so whoever places it must supply the padding;
    // otherwise it brings its own.
    return canSelectMultiple ? columns : <View style={[styles.flexRow, styles.ph5, styles.pv2]}>{columns}</View>;
}

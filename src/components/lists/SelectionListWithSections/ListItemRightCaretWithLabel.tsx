/*
 * Centres a word in a box and puts an arrow after it, both optional. The box is drawn even without
 * a word, so the column keeps its width from row to row.
 */
import {icons} from '@src/assets/icons';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';

/** The last column of a table: a word and the arrow that says that the row opens. */
export function ListItemRightCaretWithLabel({labelText, shouldShowCaret = false}: {labelText?: string; shouldShowCaret?: boolean}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // The 60 here equals the default `rightHeaderMinimumWidth` of `ListColumnHeader`. If only one
    // changes, the column's name no longer stands centred over its words.
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2]}>
            <View style={{minWidth: 60}}>
                {!!labelText && (
                    <Text textAlign="center" style={styles.textLabelSupporting}>
                        {labelText}
                    </Text>
                )}
            </View>
            {shouldShowCaret && <Icon src={icons['chevron-right']} small fill={theme.icon} />}
        </View>
    );
}

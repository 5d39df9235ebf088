/*
 * Shows a warning icon beside a message, or nothing at all without one.
 */
import {icons} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

/** A short word on something that is wrong with an entry. */
export function InlineSystemMessage({message}: {message: string}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // An empty message returns null rather than an empty row, so that no lone icon is left. The
    // hooks stand above, so they run in either case.
    if (!message) {
        return null;
    }
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2]}>
            <Icon src={icons.exclamation} small fill={theme.danger} />
            <Text style={[styles.textLabelSupporting, styles.flexShrink1]}>{message}</Text>
        </View>
    );
}

/*
 * Draws a section's title in a band of fixed height, so every heading takes the same room, and
 * drops the heading role inside a listbox, whose children should be options or groups of options.
 */
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';

/** The name of a section above its rows. */
export function SectionHeading({title, isInListbox = false}: {title?: string; isInListbox?: boolean}) {
    const styles = useThemeStyles();
    return (
        <View style={[styles.ph5, styles.justifyContentCenter, {height: variables.optionsListSectionHeaderHeight}]}>
            <Text {...(isInListbox ? {role: 'presentation'} : {role: 'heading', 'aria-level': 2})} style={styles.textLabelSupporting}>
                {title}
            </Text>
        </View>
    );
}

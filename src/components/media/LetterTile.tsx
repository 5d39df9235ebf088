/*
 * Draws a bordered square with the first character of `name` in upper case. It is hidden from
 * screen readers, so the name has to be told beside it.
 */
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';

/** Stands for a bank or an outside service in place of its logo. */
export function LetterTile({name}: {name: string}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const size = variables.avatarSizeNormal;
    // `Array.from` splits by code points: a name that starts with an emoji yields a whole symbol,
    // where `name[0]` would yield half. An empty name leaves the tile blank.
    return (
        <View
            aria-hidden
            style={[
                styles.alignItemsCenter,
                styles.justifyContentCenter,
                {
                    width: size,
                    height: size,
                    border: `1px solid ${theme.borderQuiet}`,
                    borderRadius: variables.componentBorderRadius,
                    backgroundColor: theme.cardBG,
                },
            ]}
        >
            <Text style={styles.textHeadlineH2}>{Array.from(name)[0]?.toUpperCase()}</Text>
        </View>
    );
}

/*
 * Draws a bordered square whose corners and lettering scale with `size`, hidden from assistive
 * technology because the letter says nothing by itself.
 */
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';

/** Stands for an outside service or bank, by the first letter of its name. */
export function LetterTile({name, size = 40}: {name: string; size?: number}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // At the default size of 40 the radius is 8, the font size 18 and the line height 20px.
    // `Array.from` splits by code point, so a first character made of a surrogate pair stays
    // whole.
    const tile = {width: size, height: size, borderRadius: size / 5, backgroundColor: theme.cardBG, border: `1px solid ${theme.borderQuiet}`};
    return (
        <View aria-hidden style={[styles.alignItemsCenter, styles.justifyContentCenter, styles.flexShrink0, tile]}>
            <Text style={[styles.textHeadlineH2, {fontSize: size * 0.45, lineHeight: `${size / 2}px`}]}>{Array.from(name)[0]}</Text>
        </View>
    );
}

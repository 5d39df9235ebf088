import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {StyleProp} from '@src/styles';
import {Text} from './Text';
import {View} from './View';

/** The end of a file's name tells what it is, and often which one of a series. */
const END_LENGTH = 10;

/** One line that is cut in its middle where it is too long. */
export function TextWithMiddleEllipsis({text, style}: {text: string; style?: StyleProp}) {
    const styles = useThemeStyles();
    const letters = Array.from(text);
    return (
        <View title={text} style={[styles.flexRow, styles.flexShrink1, {minWidth: 0}]}>
            <Text numberOfLines={1} style={[styles.flexShrink1, styles.pre, style]}>
                {letters.slice(0, -END_LENGTH).join('')}
            </Text>
            <Text style={[styles.flexShrink0, styles.pre, style]}>{letters.slice(-END_LENGTH).join('')}</Text>
        </View>
    );
}

/*
 * Draws a single box from its props alone; MagicCodeInput decides which box is focused and whether
 * the code is wrong.
 */
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';

/** One digit of a code in its frame, or the caret that waits for it. */
export function CodeBox({digit, isFocused, isWrong}: {digit: string; isFocused: boolean; isWrong: boolean}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // The box is hidden from screen readers because the field in MagicCodeInput carries the digits
    // in its label. A focused box that already holds a digit gets the focus style but no caret.
    return (
        <View
            aria-hidden
            style={[
                styles.textInputContainer,
                styles.flex1,
                styles.alignItemsCenter,
                styles.justifyContentCenter,
                isWrong && styles.textInputError,
                isFocused && styles.textInputFocused,
            ]}
        >
            <Text style={[styles.textXLarge, styles.textStrong]}>{digit}</Text>
            {isFocused && digit === CONST.MAGIC_CODE_EMPTY_CHAR && (
                <View className="magic-code-cursor" style={{backgroundColor: theme.text}} />
            )}
        </View>
    );
}

/*
 * Lays two texts in a row: the box around the leading one may shrink, and its `minWidth: 0` lets
 * it go below its content's width, which a flex item otherwise refuses. The trailing text never
 * shrinks, and `whiteSpace: 'pre'` keeps a space at its start that would otherwise collapse.
 */
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {StyleProp} from '@src/styles';

interface TextWithEllipsisProps {
    leadingText: string;
    trailingText: string;
    textStyle?: StyleProp;
    leadingTextParentStyle?: StyleProp;
    wrapperStyle?: StyleProp;
}

/** Two texts in one line, of which only the first is cut. */
export function TextWithEllipsis({leadingText, trailingText, textStyle, leadingTextParentStyle, wrapperStyle}: TextWithEllipsisProps) {
    const styles = useThemeStyles();
    return (
        <View style={[styles.flexRow, wrapperStyle]}>
            <View style={[styles.flexShrink1, {minWidth: 0}, leadingTextParentStyle]}>
                <Text numberOfLines={1} style={textStyle}>
                    {leadingText}
                </Text>
            </View>
            <Text style={[styles.flexShrink0, {whiteSpace: 'pre'}, textStyle]}>{trailingText}</Text>
        </View>
    );
}

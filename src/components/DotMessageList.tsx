import {useMessageText} from '@src/hooks/useMessageText';
import {useStyleUtils, useThemeStyles} from '@src/hooks/useThemeStyles';
import type {StyleProp} from '@src/styles';
import type {Errors} from '@src/types/lodex/OfflineFeedback';
import {Text} from './Text';
import {View} from './View';

export interface DotMessageListProps {
    /** Texts, or keys of texts, by the time at which they came up. */
    messages: Record<string, string | null | undefined> | Errors;
    type: 'error' | 'success';
    /** Called by what a message itself offers as a way out. */
    dismissError?: () => void;
    style?: StyleProp;
    textStyles?: StyleProp;
}

/** Notices behind one dot, the oldest first. The same notice shows once. */
export function DotMessageList({messages, type, style, textStyles}: DotMessageListProps) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const getMessageText = useMessageText();

    const texts = Object.entries(messages)
        .toSorted(([a], [b]) => Number(a) - Number(b))
        .flatMap(([, message]) => (message ? [getMessageText(message)] : []));
    if (texts.length === 0) {
        return null;
    }
    const isError = type === 'error';
    return (
        <View role={isError ? 'alert' : 'status'} style={[styles.flexRow, styles.alignItemsStart, styles.gap2, style]}>
            <View style={[styles.dotIndicator, isError ? styles.dotIndicatorDanger : styles.dotIndicatorSuccess, {marginTop: 4}]} />
            <View style={[styles.flex1, styles.gap1]}>
                {[...new Set(texts)].map((text) => (
                    <Text key={text} style={[StyleUtils.getDotIndicatorTextStyles(isError), styles.breakWord, textStyles]}>
                        {text}
                    </Text>
                ))}
            </View>
        </View>
    );
}

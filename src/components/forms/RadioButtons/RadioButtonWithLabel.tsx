/*
 * Draws a radio button beside its words, with an error message below, and sends a press on either
 * to the same onPress. It holds no state: the parent decides through isChecked whether the button
 * is filled, so a press changes nothing until the parent renders again.
 */
import type {ReactNode} from 'react';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {StyleProp} from '@src/styles';
import {FormHelpMessage} from '../FormHelpMessage';
import {PressableWithDimming} from '@src/components/controls/Pressable';
import {RadioButton} from '@src/components/controls/RadioButton';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';

export interface RadioButtonWithLabelProps {
    isChecked: boolean;
    onPress: () => void;
    label?: string;
    /** Drawn after the label, or in place of one. */
    labelElement?: ReactNode;
    hasError?: boolean;
    /** A text or the key of one. */
    errorText?: string;
    style?: StyleProp;
    wrapperStyle?: StyleProp;
    shouldBlendOpacity?: boolean;
}

/** One choice of several, whose words can be pressed too. */
export function RadioButtonWithLabel({
    isChecked,
    onPress,
    label = '',
    labelElement,
    hasError = false,
    errorText = '',
    style,
    wrapperStyle,
    shouldBlendOpacity = false,
}: RadioButtonWithLabelProps) {
    const styles = useThemeStyles();
    // Either kind of label will do, but a choice without words is a mistake in the calling code,
    // so it fails at once during rendering. An empty label counts as none.
    if (!label && !labelElement) {
        throw new Error('Must provide at least label or labelComponent prop');
    }
    // The words are kept out of the tab order and are not exposed as a control of their own, since
    // the radio button beside them already is one. Otherwise each choice would be met twice by
    // keyboard. Their handler calls onPress without passing on the press event.
    return (
        <>
            <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2, styles.mln0Half, style]}>
                <RadioButton isChecked={isChecked} onPress={onPress} accessibilityLabel={label} hasError={hasError} shouldUseNewStyle />
                <PressableWithDimming
                    tabIndex={-1}
                    accessible={false}
                    hoverDimmingValue={0.8}
                    pressDimmingValue={0.5}
                    shouldBlendOpacity={shouldBlendOpacity}
                    style={[styles.flexRow, styles.flexWrap, styles.flexShrink1, styles.alignItemsCenter, styles.userSelectNone]}
                    wrapperStyle={[styles.flex1, wrapperStyle]}
                    onPress={() => onPress()}
                >
                    {!!label && <Text>{label}</Text>}
                    {labelElement}
                </PressableWithDimming>
            </View>
            <FormHelpMessage message={errorText} />
        </>
    );
}

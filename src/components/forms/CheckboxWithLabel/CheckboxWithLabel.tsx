/*
 * Draws a checkbox with a label beside it and an error under it, where a press on either the box
 * or the label runs the same toggle. The state belongs to the parent while value is given, and to
 * the component otherwise. Both ways end in isChecked, which is what the box shows and what toggle
 * turns round.
 */
import {useId, useState} from 'react';
import type {ComponentType, Ref} from 'react';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {Checkbox} from '@src/components/controls/Checkbox';
import {FormHelpMessage} from '../FormHelpMessage';
import {PressableWithDimming} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';

export interface CheckboxWithLabelProps {
    /**
     * False counts as given too; only undefined leaves the state to the component.
     */
    value?: boolean;
    /**
     * Read at the first drawing only; a later change has no effect.
     */
    defaultValue?: boolean;
    onInputChange?: (value: boolean) => void;
    label?: string;
    /** Drawn after the label, or in place of one. */
    LabelComponent?: ComponentType;
    /**
     * Falls back to label. With a LabelComponent alone that is empty, so the name of the checkbox
     * has to be given here.
     */
    accessibilityLabel?: string;
    /** A text or the key of one. */
    errorText?: string;
    style?: StyleProp;
    /**
     * Goes to the checkbox itself, while style goes to the outermost view.
     */
    ref?: Ref<HTMLDivElement>;
}

/** A checkbox whose words can be pressed too. */
export function CheckboxWithLabel({
    value,
    defaultValue = false,
    onInputChange = () => {},
    label = '',
    LabelComponent,
    accessibilityLabel = label,
    errorText = '',
    style,
    ref,
}: CheckboxWithLabelProps) {
    const styles = useThemeStyles();
    const [ownValue, setOwnValue] = useState(value ?? defaultValue);
    const isChecked = value ?? ownValue;
    // Ties the message to the checkbox, which refers to it only while there is an error.
    const errorID = useId();

    const toggle = () => {
        // The parent hears of the press in both cases. If it holds the value and keeps it as it
        // was, the box stays as it was too.
        onInputChange(!isChecked);
        if (value === undefined) {
            setOwnValue(!isChecked);
        }
    };
    return (
        <View style={style}>
            <View style={[styles.flexRow, styles.alignItemsStart, styles.gap2, styles.mln0Half]}>
                <Checkbox
                    ref={ref}
                    isChecked={isChecked}
                    onPress={toggle}
                    hasError={!!errorText}
                    aria-describedby={errorText ? errorID : undefined}
                    accessibilityLabel={accessibilityLabel}
                />
                <PressableWithDimming
                    isNested
                    tabIndex={-1}
                    // The checkbox says the same words, but not the links that may be among them
                    accessible={!!LabelComponent}
                    hoverDimmingValue={variables.checkboxLabelHoverOpacity}
                    pressDimmingValue={variables.checkboxLabelActiveOpacity}
                    style={[styles.flexShrink1, styles.pv0Half, styles.userSelectNone]}
                    onPress={toggle}
                >
                    {!!label && <Text>{label}</Text>}
                    {!!LabelComponent && <LabelComponent />}
                </PressableWithDimming>
            </View>
            <FormHelpMessage nativeID={errorID} message={errorText} />
        </View>
    );
}

/*
 * Draws one radio choice and reports presses, without keeping any state: whether it is chosen
 * comes from the caller. Both looks mark the choice with a check mark, light on a filled container
 * in the new style and in the checkbox colour on a plain one otherwise. Both dimming values are 1,
 * which turns dimming off, so hovering shows on the container instead.
 */
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import {Icon} from './Icon';
import {PressableWithDimming} from './Pressable';
import {View} from './View';

export interface RadioButtonProps {
    /**
     * A press does not change this here; the mark moves once the caller passes a new value.
     */
    isChecked: boolean;
    /**
     * Also called when the choice is already made, and without the press event.
     */
    onPress: () => void;
    accessibilityLabel: string;
    /**
     * Only colours the border; the button can still be pressed.
     */
    hasError?: boolean;
    disabled?: boolean;
    /** Filled when chosen, like a checkbox. */
    shouldUseNewStyle?: boolean;
}

/** One choice of several. */
export function RadioButton({
    isChecked,
    onPress,
    accessibilityLabel,
    hasError = false,
    disabled = false,
    shouldUseNewStyle = false,
}: RadioButtonProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // The two icons below exclude each other: this one needs shouldUseNewStyle, the other needs it
    // to be off, so a chosen button draws exactly one.
    const isFilled = isChecked && shouldUseNewStyle;
    return (
        <PressableWithDimming
            role={CONST.ROLE.RADIO}
            aria-checked={isChecked}
            accessibilityLabel={accessibilityLabel}
            disabled={disabled}
            hoverDimmingValue={1}
            pressDimmingValue={1}
            style={{padding: 2, borderRadius: 12}}
            onPress={() => onPress()}
        >
            {({hovered}) => (
                <View
                    style={[
                        shouldUseNewStyle ? styles.newRadioButtonContainer : styles.radioButtonContainer,
                        hovered && styles.controlHovered,
                        hasError && styles.borderColorDanger,
                        disabled && [styles.cursorDisabled, styles.buttonOpacityDisabled],
                        isFilled && [styles.checkedContainer, styles.borderColorFocus],
                    ]}
                >
                    {isFilled && (
                        <Icon
                            src={icons.checkmark}
                            width={variables.checkboxCaret}
                            height={variables.checkboxCaret}
                            fill={theme.textLight}
                        />
                    )}
                    {isChecked && !shouldUseNewStyle && <Icon src={icons.checkmark} width={20} height={20} fill={theme.checkBox} />}
                </View>
            )}
        </PressableWithDimming>
    );
}

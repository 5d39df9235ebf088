/*
 * Draws the box of a checkbox and its icon from props alone. It handles no press or key, so
 * whatever surrounds it must supply the role and the toggling, as Checkbox does. Sizes that arrive
 * as undefined fall back to the shared variables, which lets Checkbox pass its own optional props
 * straight on.
 */
import {icons} from '@src/assets/icons';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useStyleUtils, useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {Icon} from './Icon';
import {View} from './View';

export interface CheckboxMarkProps {
    isChecked?: boolean;
    /** Some of what the box stands for is checked. */
    isIndeterminate?: boolean;
    hasError?: boolean;
    disabled?: boolean;
    containerSize?: number;
    containerBorderRadius?: number;
    /**
     * Width and height of the icon inside the box. It doesn't follow containerSize, so a larger
     * box needs a larger caretSize too.
     */
    caretSize?: number;
    containerStyle?: StyleProp;
}

/** The box of a checkbox, where a press on something around it ticks it. */
export function CheckboxMark({
    isChecked = false,
    isIndeterminate = false,
    hasError = false,
    disabled = false,
    isHovered = false,
    containerSize = variables.checkboxSize,
    containerBorderRadius = variables.componentBorderRadiusSmall,
    caretSize = variables.checkboxCaret,
    containerStyle,
}: CheckboxMarkProps & {isHovered?: boolean}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    // Both states fill the box, but isChecked picks the icon: checked gives the checkmark even if
    // isIndeterminate is set too, and the minus needs isChecked false with isIndeterminate true.
    const isFilled = isChecked || isIndeterminate;
    return (
        <View
            style={[
                StyleUtils.getCheckboxContainerStyle(containerSize, containerBorderRadius),
                containerStyle,
                isFilled && styles.checkedContainer,
                isHovered && styles.controlHovered,
                hasError && styles.borderColorDanger,
                disabled && [styles.cursorDisabled, styles.buttonOpacityDisabled],
                isFilled && styles.borderColorFocus,
            ]}
        >
            {isFilled && (
                <Icon src={isChecked ? icons.checkmark : icons.minus} width={caretSize} height={caretSize} fill={theme.textLight} />
            )}
        </View>
    );
}

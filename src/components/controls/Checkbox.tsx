import type {KeyboardEvent, ReactNode, Ref} from 'react';
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useStyleUtils, useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {Icon} from './Icon';
import {PressableWithDimming} from './Pressable';
import type {PressableWithDimmingProps} from './Pressable';
import {View} from './View';

export interface CheckboxProps {
    isChecked?: boolean;
    /** Some of what the box stands for is checked. */
    isIndeterminate?: boolean;
    hasError?: boolean;
    disabled?: boolean;
    onPress: () => void;
    /** Whether Enter toggles too; Space always does. */
    shouldSelectOnPressEnter?: boolean;
    onMouseDown?: PressableWithDimmingProps['onMouseDown'];
    shouldStopMouseDownPropagation?: boolean;
    containerSize?: number;
    containerBorderRadius?: number;
    caretSize?: number;
    style?: StyleProp;
    containerStyle?: StyleProp;
    wrapperStyle?: StyleProp;
    /** Drawn instead of the box. */
    children?: ReactNode;
    accessibilityLabel?: string;
    'aria-describedby'?: string;
    /** -1 where the row around does the same for the keyboard. */
    tabIndex?: number;
    testID?: string;
    ref?: Ref<HTMLDivElement>;
}

/** A box to tick. */
export function Checkbox({
    isChecked = false,
    isIndeterminate = false,
    hasError = false,
    disabled = false,
    onPress,
    shouldSelectOnPressEnter = false,
    onMouseDown,
    shouldStopMouseDownPropagation = false,
    containerSize = variables.checkboxSize,
    containerBorderRadius = variables.componentBorderRadiusSmall,
    caretSize = variables.checkboxCaret,
    style,
    containerStyle,
    wrapperStyle,
    children,
    accessibilityLabel,
    'aria-describedby': describedBy,
    tabIndex,
    testID,
    ref,
}: CheckboxProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const isFilled = isChecked || isIndeterminate;

    const toggleByKey = (event: KeyboardEvent<HTMLElement>) => {
        if (event.code !== 'Space' && !(event.code === 'Enter' && shouldSelectOnPressEnter)) {
            return;
        }
        event.preventDefault();
        if (!disabled && !event.repeat) {
            onPress();
        }
    };

    return (
        <PressableWithDimming
            ref={ref}
            testID={testID}
            role={CONST.ROLE.CHECKBOX}
            aria-checked={isIndeterminate ? 'mixed' : isChecked}
            aria-invalid={hasError || undefined}
            accessibilityLabel={accessibilityLabel}
            aria-describedby={describedBy}
            tabIndex={tabIndex}
            disabled={disabled}
            pressDimmingValue={1}
            wrapperStyle={wrapperStyle}
            style={[StyleUtils.getCheckboxPressableStyle(containerBorderRadius + 2), style]}
            onKeyDown={toggleByKey}
            onMouseDown={(event) => {
                if (shouldStopMouseDownPropagation) {
                    event.stopPropagation();
                }
                onMouseDown?.(event);
            }}
            onPress={(event) => {
                if (!event.type || event.type === 'click') {
                    onPress();
                }
            }}
        >
            {({hovered}) =>
                children ?? (
                    <View
                        style={[
                            StyleUtils.getCheckboxContainerStyle(containerSize, containerBorderRadius),
                            containerStyle,
                            isFilled && styles.checkedContainer,
                            hovered && styles.controlHovered,
                            hasError && styles.borderColorDanger,
                            disabled && [styles.cursorDisabled, styles.buttonOpacityDisabled],
                            isFilled && styles.borderColorFocus,
                        ]}
                    >
                        {isFilled && (
                            <Icon
                                src={isChecked ? icons.checkmark : icons.minus}
                                width={caretSize}
                                height={caretSize}
                                fill={theme.textLight}
                            />
                        )}
                    </View>
                )
            }
        </PressableWithDimming>
    );
}

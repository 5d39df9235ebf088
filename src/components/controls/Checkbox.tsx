/*
 * Draws a box to tick as a pressable with the checkbox role and holds no state: the caller passes
 * isChecked and changes it when onPress is called. Mouse and key reach onPress by separate ways, a
 * click through the pressable's press handler and a key through toggleByKey, and one press must
 * call it only once. The pressable also hands its hover state to the drawing, which CheckboxMark
 * does unless children take its place.
 */
import type {KeyboardEvent, ReactNode, Ref} from 'react';
import CONST from '@src/constants/CONST';
import {useStyleUtils} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import type {StyleProp} from '@src/styles';
import {CheckboxMark} from './CheckboxMark';
import type {CheckboxMarkProps} from './CheckboxMark';
import {PressableWithDimming} from './Pressable';
import type {PressableWithDimmingProps} from './Pressable';

export interface CheckboxProps extends CheckboxMarkProps {
    onPress: () => void;
    /** Whether Enter toggles too; Space always does. */
    shouldSelectOnPressEnter?: boolean;
    onMouseDown?: PressableWithDimmingProps['onMouseDown'];
    shouldStopMouseDownPropagation?: boolean;
    style?: StyleProp;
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
    containerSize,
    containerBorderRadius = variables.componentBorderRadiusSmall,
    caretSize,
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
    const StyleUtils = useStyleUtils();

    const toggleByKey = (event: KeyboardEvent<HTMLElement>) => {
        // Enter without shouldSelectOnPressEnter leaves here with its default action intact, so a
        // form around the box can still take it.
        if (event.code !== 'Space' && !(event.code === 'Enter' && shouldSelectOnPressEnter)) {
            return;
        }
        // Cancelling comes before the disabled check, so Space doesn't scroll the page even when
        // nothing toggles. BasePressable leaves a cancelled key alone.
        event.preventDefault();
        // A key held down sends repeated events; without this check the box would flip back and
        // forth until the key is released.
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
                // Stopping only keeps the event from the elements around; onMouseDown below still
                // gets it.
                if (shouldStopMouseDownPropagation) {
                    event.stopPropagation();
                }
                onMouseDown?.(event);
            }}
            onPress={(event) => {
                // A press that came from a key carries the type keydown and is dropped here, since
                // toggleByKey is the one to answer keys. An event without a type counts as a
                // click.
                if (!event.type || event.type === 'click') {
                    onPress();
                }
            }}
        >
            {({hovered}) =>
                children ?? (
                    <CheckboxMark
                        {...{
                            isChecked,
                            isIndeterminate,
                            hasError,
                            disabled,
                            containerSize,
                            containerBorderRadius,
                            caretSize,
                            containerStyle,
                        }}
                        isHovered={hovered}
                    />
                )
            }
        </PressableWithDimming>
    );
}

import type {Ref} from 'react';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {PressableWithDimming} from './Pressable';
import {View} from './View';

export interface SwitchProps {
    isOn: boolean;
    onToggle: (isOn: boolean) => void;
    accessibilityLabel: string;
    disabled?: boolean;
    testID?: string;
    ref?: Ref<HTMLDivElement>;
}

/** Turns something on or off at once. */
export function Switch({isOn, onToggle, accessibilityLabel, disabled = false, testID, ref}: SwitchProps) {
    const styles = useThemeStyles();
    return (
        <PressableWithDimming
            ref={ref}
            testID={testID}
            role={CONST.ROLE.SWITCH}
            aria-checked={isOn}
            accessibilityLabel={accessibilityLabel}
            disabled={disabled}
            hoverDimmingValue={1}
            pressDimmingValue={0.8}
            style={{borderRadius: 12}}
            onPress={() => onToggle(!isOn)}
        >
            {({hovered}) => (
                <View
                    style={[
                        styles.switchTrack,
                        isOn ? styles.switchTrackOn : hovered && !disabled && styles.switchInactiveHovered,
                        disabled && [styles.cursorDisabled, styles.buttonOpacityDisabled],
                    ]}
                >
                    <View style={[styles.switchThumb, isOn && styles.switchThumbOn]} />
                </View>
            )}
        </PressableWithDimming>
    );
}

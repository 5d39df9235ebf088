/*
 * Draws an on/off switch from a track and a thumb, with the state held by the caller. A press
 * hands the opposite of isOn to onToggle, and the thumb moves once the new value comes back as a
 * prop. Hovering does not dim the control, pressing dims it to 0.8.
 */
import type {Ref} from 'react';
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {Icon} from './Icon';
import {PressableWithDimming} from './Pressable';
import {View} from './View';

export interface SwitchProps {
    /**
     * Also picks the colour of the lock icon. A locked switch still calls onToggle, so the caller
     * has to decide what a press does then.
     */
    isOn: boolean;
    /**
     * Receives the wanted state, not the current one: pressing a switch that is off passes true.
     */
    onToggle: (isOn: boolean) => void;
    accessibilityLabel: string;
    /**
     * Handed to the pressable, and also fades the track and leaves out its hover look.
     */
    disabled?: boolean;
    /** Something else holds the switch; it can still be pressed, to learn what. */
    isLocked?: boolean;
    testID?: string;
    ref?: Ref<HTMLDivElement>;
}

/** Turns something on or off at once. */
export function Switch({isOn, onToggle, accessibilityLabel, disabled = false, isLocked = false, testID, ref}: SwitchProps) {
    const theme = useTheme();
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
                    <View style={[styles.switchThumb, styles.alignItemsCenter, styles.justifyContentCenter, isOn && styles.switchThumbOn]}>
                        {isLocked && <Icon src={icons.lock} extraSmall fill={isOn ? theme.success : theme.icon} />}
                    </View>
                </View>
            )}
        </PressableWithDimming>
    );
}

/*
 * Draws a label and a switch for one boolean that the caller owns. The row keeps no state: a press
 * reports the wanted value through onToggle, and the display changes once the caller passes a new
 * isOn.
 */
import {Switch} from '@src/components/Switch';
import {Text} from '@src/components/Text';
import {View} from '@src/components/View';
import {useThemeStyles} from '@src/hooks/useThemeStyles';

interface SwitchRowProps {
    label: string;
    isOn: boolean;
    onToggle: (isOn: boolean) => void;
    disabled?: boolean;
}

/** A setting that is on or off. Its words can be pressed too. */
export function SwitchRow({label, isOn, onToggle, disabled = false}: SwitchRowProps) {
    const styles = useThemeStyles();
    // The label has to check disabled itself before it calls onToggle; with isOn true, pressing it
    // asks for false.
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap4, styles.ph3, styles.mh2, styles.mnh40, styles.pv2]}>
            <Text
                style={[styles.flex1, !disabled && styles.cursorPointer, styles.userSelectNone]}
                onClick={() => !disabled && onToggle(!isOn)}
            >
                {label}
            </Text>
            <Switch accessibilityLabel={label} isOn={isOn} onToggle={onToggle} disabled={disabled} />
        </View>
    );
}

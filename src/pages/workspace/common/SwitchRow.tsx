/*
 * Lays out a label, an optional explanation and a switch within `OfflineWithFeedback`, which
 * receives the pending action, the errors and the close handler untouched. The row keeps no state:
 * a toggle goes to `onToggle`, and the switch is given whatever `isOn` the caller passes next.
 */
import {OfflineWithFeedback} from '@src/components/OfflineWithFeedback';
import type {OfflineWithFeedbackProps} from '@src/components/OfflineWithFeedback';
import {Switch} from '@src/components/Switch';
import {Text} from '@src/components/Text';
import {View} from '@src/components/View';
import {useThemeStyles} from '@src/hooks/useThemeStyles';

interface SwitchRowProps extends Pick<OfflineWithFeedbackProps, 'pendingAction' | 'errors' | 'onClose'> {
    /**
     * Also names the switch for screen readers, so it should make sense without the explanation.
     */
    label: string;
    explanation?: string;
    isOn: boolean;
    onToggle: (isOn: boolean) => void;
}

/** Something of a workspace that is on or off, and what became of the last change. */
export function SwitchRow({label, explanation, isOn, onToggle, ...feedback}: SwitchRowProps) {
    const styles = useThemeStyles();
    return (
        <OfflineWithFeedback {...feedback} errorRowStyles={[styles.ph5, styles.pb2]}>
            <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap4, styles.ph5, styles.mnh40, styles.pv2]}>
                <View style={styles.flex1}>
                    <Text>{label}</Text>
                    {!!explanation && <Text style={styles.textLabelSupporting}>{explanation}</Text>}
                </View>
                <Switch accessibilityLabel={label} isOn={isOn} onToggle={onToggle} />
            </View>
        </OfflineWithFeedback>
    );
}

import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import type {OfflineWithFeedbackProps} from '@src/components/feedback/OfflineWithFeedback';
import {Switch} from '@src/components/controls/Switch';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';

interface SwitchRowProps extends Pick<OfflineWithFeedbackProps, 'pendingAction' | 'errors' | 'onClose'> {
    label: string;
    explanation?: string;
    isOn: boolean;
    onToggle: (isOn: boolean) => void;
    disabled?: boolean;
}

/** A setting that is on or off, and what became of its last change. Its words can be pressed too. */
export function SwitchRow({label, explanation, isOn, onToggle, disabled = false, ...feedback}: SwitchRowProps) {
    const styles = useThemeStyles();
    return (
        <OfflineWithFeedback {...feedback} errorRowStyles={[styles.ph5, styles.pb2]}>
            <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap4, styles.ph5, styles.mnh40, styles.pv2]}>
                <View style={styles.flex1}>
                    <Text style={[!disabled && styles.cursorPointer, styles.userSelectNone]} onClick={() => !disabled && onToggle(!isOn)}>
                        {label}
                    </Text>
                    {!!explanation && <Text style={styles.textLabelSupporting}>{explanation}</Text>}
                </View>
                <Switch accessibilityLabel={label} isOn={isOn} onToggle={onToggle} disabled={disabled} />
            </View>
        </OfflineWithFeedback>
    );
}

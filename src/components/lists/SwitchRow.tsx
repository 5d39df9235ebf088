import type {ReactNode} from 'react';
import type {ImageAsset} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {Switch} from '@src/components/controls/Switch';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import type {OfflineWithFeedbackProps} from '@src/components/feedback/OfflineWithFeedback';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {motion, variables} from '@src/styles';
import type {StyleProp} from '@src/styles';

/** What became of the last change of a setting. */
export type SettingFeedback = Pick<OfflineWithFeedbackProps, 'pendingAction' | 'errors' | 'onClose'>;

export interface SwitchRowProps extends SettingFeedback {
    label: string;
    explanation?: ReactNode;
    /** The picture of a feature; its name is bold then. */
    icon?: ImageAsset;

    /** The row heads a section of a page. */
    isHeading?: boolean;
    isOn: boolean;
    onToggle: (isOn: boolean) => void;
    disabled?: boolean;
    /** Something else holds the switch. A press says this, or calls it where there is more to offer. */
    lockReason?: string | (() => void);
    switchAccessibilityLabel?: string;
    /** Shown under the row while the switch is on. */
    subMenuItems?: ReactNode;
    style?: StyleProp;
}

const ICON_SIZE = 40;
/** Words stand this far from the start of a row with a picture. */
const INDENT = ICON_SIZE + 12;

/** A setting that is on or off, and what became of its last change. Its words can be pressed too. */
export function SwitchRow({
    label,
    explanation,
    icon,
    isHeading = false,
    isOn,
    onToggle,
    disabled = false,
    lockReason,
    switchAccessibilityLabel = label,
    subMenuItems,
    style,
    ...feedback
}: SwitchRowProps) {
    const styles = useThemeStyles();
    const {tell} = useConfirmModal();
    const toggle = () => {
        if (!lockReason) {
            onToggle(!isOn);
        } else if (typeof lockReason === 'string') {
            tell({title: label, prompt: lockReason});
        } else {
            lockReason();
        }
    };
    return (
        <View>
            <OfflineWithFeedback
                {...feedback}
                errorRowStyles={[styles.ph5, styles.pb2, !!icon && {paddingLeft: variables.pageGutter + INDENT}]}
            >
                <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.ph5, styles.mnh40, styles.pv2, style]}>
                    {!!icon && <Icon src={icon} width={ICON_SIZE} height={ICON_SIZE} />}
                    <View style={[styles.flex1, styles.mr1]}>
                        <Text
                            style={[
                                isHeading ? styles.textHeadlineH2 : !!icon && styles.textStrong,
                                !disabled && styles.cursorPointer,
                                styles.userSelectNone,
                            ]}
                            onClick={() => !disabled && toggle()}
                        >
                            {label}
                        </Text>
                        {!!explanation && <Text style={styles.textLabelSupporting}>{explanation}</Text>}
                    </View>
                    <Switch
                        accessibilityLabel={switchAccessibilityLabel}
                        isOn={isOn}
                        isLocked={!!lockReason}
                        onToggle={toggle}
                        disabled={disabled}
                    />
                </View>
            </OfflineWithFeedback>
            {!!subMenuItems && (
                <View
                    inert={!isOn}
                    style={{
                        display: 'grid',
                        gridTemplateRows: isOn ? '1fr' : '0fr',
                        visibility: isOn ? 'visible' : 'hidden',
                        transition: `grid-template-rows ${motion.popoverIn}ms, visibility ${motion.popoverIn}ms`,
                    }}
                >
                    <View style={[styles.overflowHidden, !!icon && {paddingLeft: INDENT}]}>{subMenuItems}</View>
                </View>
            )}
        </View>
    );
}

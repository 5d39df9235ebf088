import {Avatar} from '@src/components/Avatar';
import {Text} from '@src/components/Text';
import {View} from '@src/components/View';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/useThemeStyles';
import {getReportActionText} from '@src/libs/ReportActionsUtils';
import {getDetailsOfAccount} from '@src/libs/ReportUtils';
import type {ReportActionItemProps} from './types';

/** Who said something, when, and what. */
export function ReportActionItem({action, displayAsGroup}: ReportActionItemProps) {
    const styles = useThemeStyles();
    const {datetimeToCalendarTime} = useLocalize();
    const text = <Text>{getReportActionText(action)}</Text>;
    if (displayAsGroup) {
        return <View style={[styles.reportActionItem, styles.pl18]}>{text}</View>;
    }
    const name = getDetailsOfAccount(action.actorAccountID)?.displayName ?? '';
    return (
        <View style={styles.reportActionItem}>
            <Avatar name={name} avatarID={action.actorAccountID ?? 0} />
            <View style={styles.flex1}>
                <View style={[styles.flexRow, styles.alignItemsBaseline, styles.gap2]}>
                    <Text style={styles.textStrong}>{name}</Text>
                    <Text style={styles.textMicroSupporting}>{datetimeToCalendarTime(action.created)}</Text>
                </View>
                {text}
            </View>
        </View>
    );
}

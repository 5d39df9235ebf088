import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {DateCell} from '@src/components/expenses/TransactionItemRow';
import {Avatar} from '@src/components/media/Avatar';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {getReportActionHtml, getReportActionText, isHiddenByModeration} from '@src/libs/reports/ReportActionsUtils';
import type {ChatRow} from '@src/libs/search/SearchUIUtils';

/** A long message shows its start here, and the rest in its chat. */
const MAX_HEIGHT = 200;

/** A message as its chat shows it, with where it was said. The whole row opens it, so its links take no press. */
export function ChatListItem({row: {action, from, formattedFrom, reportName, created}}: {row: ChatRow}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const isHidden = isHiddenByModeration(action);
    const isComment = action.actionName === CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT;
    return (
        <View style={[styles.flex1, styles.flexRow, styles.gap3, styles.pv3, {minWidth: 0}]}>
            <Avatar source={from.avatar} avatarID={from.accountID} name={formattedFrom} />
            <View style={[styles.flex1, {minWidth: 0}]}>
                <View style={[styles.flexRow, styles.gap2, {alignItems: 'baseline'}]}>
                    <Text numberOfLines={1} style={styles.textStrong}>
                        {formattedFrom}
                    </Text>
                    <Text numberOfLines={1} style={[styles.textLabelSupporting, styles.flex1]}>
                        {reportName}
                    </Text>
                    <DateCell created={created} isLargeScreenWidth={false} />
                </View>
                {isComment && !isHidden ? (
                    <View inert style={[styles.overflowHidden, {maxHeight: MAX_HEIGHT}]}>
                        <RenderHTML html={`<comment>${getReportActionHtml(action)}</comment>`} />
                    </View>
                ) : (
                    <Text style={styles.textSupporting}>{isHidden ? translate('moderation.flaggedContent') : getReportActionText(action)}</Text>
                )}
            </View>
        </View>
    );
}

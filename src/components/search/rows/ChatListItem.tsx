/*
 * Draws a chat message that the search found: the avatar, a line with sender, chat name and date,
 * and the content below. The content goes one of three ways. A plain comment is rendered as HTML
 * by Message, a message hidden by moderation gives way to a fixed notice, and the rest is worded
 * by getMessageText. Message also hands the report and the hash of the search to the attachments
 * inside it, through AttachmentContext.
 */
import {use} from 'react';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {DateCell} from '@src/components/expenses/TransactionItemRow';
import {AttachmentContext} from '@src/components/media/AttachmentContext';
import {Avatar} from '@src/components/media/Avatar';
import {RenderHTML} from '@src/components/reports/RenderHTML';
import CONST from '@src/constants/CONST';
import {SearchHashContext} from '@src/hooks/search/SearchScope';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {addAttachmentIDsToHtml} from '@src/libs/files/addAttachmentIDsToHtml';
import {getReportActionHtml, isHiddenByModeration} from '@src/libs/reports/ReportActionsUtils';
import {isCreatedTaskReportAction} from '@src/libs/reports/ReportUtils';
import {getMessageText} from '@src/libs/search/SearchUIUtils';
import type {ChatRow} from '@src/libs/search/SearchUIUtils';

/** A long message shows its start here, and the rest in its chat. */
const MAX_HEIGHT = 200;

/** Pictures and videos open from here. A message without any leaves every press to its row, also one on a link. */
function Message({html, reportID}: {html: string; reportID: string | undefined}) {
    // The html decides who gets a press. Without an attachment the content is inert, takes neither
    // click nor focus, and the click lands on the row around it. With one, stopPropagation keeps a
    // click in the content from opening the row as well.
    const styles = useThemeStyles();
    // Read from the context around the results and passed on as hashKey, so the attachment context
    // is tied to the search that is on screen.
    const {currentSearchHash} = use(SearchHashContext);
    return (
        <AttachmentContext value={{type: CONST.ATTACHMENT_TYPE.SEARCH, reportID, hashKey: currentSearchHash}}>
            <View
                inert={!CONST.ATTACHMENT_REGEX.test(html)}
                onClick={(event) => event.stopPropagation()}
                style={[styles.overflowHidden, styles.alignSelfStart, styles.mw100, {maxHeight: MAX_HEIGHT}]}
            >
                <RenderHTML html={`<comment>${html}</comment>`} style={styles.ownDirection} />
            </View>
        </AttachmentContext>
    );
}

/** A message as its chat shows it, with where it was said. */
export function ChatListItem({row: {action, report, from, formattedFrom, reportName, created}}: {row: ChatRow}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    // Goes before the kind of message: a hidden comment must not get to Message, which would
    // render its html, so the notice takes its place whatever the message is.
    const isHidden = isHiddenByModeration(action);
    // What stands for a task is worded by the name that the task has now
    const isComment = action.actionName === CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT && !isCreatedTaskReportAction(action);
    // The minWidth of 0, here and on the column inside, lets the one-line names be cut. A flex
    // item otherwise doesn't shrink below the width of its content, and a long name would push the
    // date out.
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
                    <Message
                        html={addAttachmentIDsToHtml(getReportActionHtml(action), action.reportActionID)}
                        reportID={report?.reportID}
                    />
                ) : (
                    <Text style={styles.textSupporting}>
                        {isHidden ? translate('moderation.flaggedContent') : consult(() => getMessageText({action, report}))}
                    </Text>
                )}
            </View>
        </View>
    );
}

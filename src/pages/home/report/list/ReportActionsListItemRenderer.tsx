/*
 * Picks one of two renderings for a row. The created entry of a chat thread becomes the beginning
 * of the chat with the parent message inside it, followed by the replies divider if asked for;
 * other entries go with their props unchanged to StoredReportActionItem.
 */
import {memo} from 'react';
import {isCreatedAction} from '@src/libs/reports/ReportActionsUtils';
import {isChatThread, isExpenseRequest} from '@src/libs/reports/ReportUtils';
import {useRule} from '@src/hooks/useRule';
import {ChatBeginning} from '../item/ChatBeginning';
import type {ReportActionItemProps} from '../item';
import {RepliesDivider} from './RepliesDivider';
import {ReportActionItemParentAction} from './ReportActionItemParentAction';
import {StoredReportActionItem} from './StoredReportActionItem';

/** One row of a chat. A thread begins with the message that it grew out of. */
export const ReportActionsListItemRenderer = memo((props: ReportActionItemProps) => {
    const {action, report, shouldDisplayReplyDivider = false, shouldHideThreadDividerLine = false} = props;
    const consult = useRule();
    // Without a report the row falls through to the ordinary item. The expense test can only take
    // away: a thread that is an expense request keeps the ordinary row.
    if (report && isCreatedAction(action) && isChatThread(report) && !consult(() => isExpenseRequest(report))) {
        return (
            <>
                <ChatBeginning report={report} shouldDisableOpacity>
                    <ReportActionItemParentAction report={report} />
                </ChatBeginning>
                {shouldDisplayReplyDivider && <RepliesDivider shouldHideThreadDividerLine={shouldHideThreadDividerLine} />}
            </>
        );
    }
    return <StoredReportActionItem {...props} />;
});

import {memo} from 'react';
import {useLodex} from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getLinkedTransactionID, isCreatedAction} from '@src/libs/ReportActionsUtils';
import {getOriginalReportID, isChatThread, isExpenseRequest} from '@src/libs/ReportUtils';
import {ReportActionItem} from '../item';
import type {ReportActionItemProps} from '../item';
import {RepliesDivider} from './RepliesDivider';
import {ReportActionItemParentAction} from './ReportActionItemParentAction';

const {REPORT_ACTIONS_DRAFTS, REPORT_ACTIONS_REACTIONS, TRANSACTION} = LODEXKEYS.DARUZUZION;

/** One row of a chat. A thread begins with the message that it grew out of. */
export const ReportActionsListItemRenderer = memo((props: ReportActionItemProps) => {
    const {action, report, shouldDisplayReplyDivider = false, shouldHideThreadDividerLine = false} = props;
    const {reportActionID} = action;
    const transactionID = getLinkedTransactionID(action);
    const [draftMessage] = useLodex(
        `${REPORT_ACTIONS_DRAFTS}${getOriginalReportID(report?.reportID, action)}`,
        {selector: (drafts) => drafts?.[reportActionID]?.message, allowDynamicKey: true},
        [reportActionID],
    );
    const [emojiReactions] = useLodex(`${REPORT_ACTIONS_REACTIONS}${reportActionID}`);
    const [linkedTransactionRouteError] = useLodex(transactionID ? `${TRANSACTION}${transactionID}` : undefined, {
        selector: (transaction) => transaction?.errorFields?.route ?? undefined,
    });

    if (report && isCreatedAction(action) && isChatThread(report) && !isExpenseRequest(report)) {
        return (
            <>
                <ReportActionItemParentAction report={report} />
                {shouldDisplayReplyDivider && <RepliesDivider shouldHideThreadDividerLine={shouldHideThreadDividerLine} />}
            </>
        );
    }
    return (
        <ReportActionItem
            {...props}
            draftMessage={draftMessage}
            emojiReactions={emojiReactions}
            linkedTransactionRouteError={linkedTransactionRouteError}
        />
    );
});

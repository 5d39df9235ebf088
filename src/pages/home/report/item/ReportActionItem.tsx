/*
 * Resolves which report an entry belongs to and passes it on to be drawn, or draws the beginning
 * of the chat for a created action. Long lists stay cheap because the memo compares a chosen set
 * of fields by value instead of comparing props by identity. Whatever the drawing comes to depend
 * on must therefore be added to one of the two field lists, or the entry will go on showing its
 * old state.
 */
import {isEqual, pick} from 'es-toolkit';
import {memo} from 'react';
import {getOriginalReportID, getReport, isArchivedNonExpenseReport} from '@src/libs/reports/ReportUtils';
import {isCreatedAction} from '@src/libs/reports/ReportActionsUtils';
import {useRule} from '@src/hooks/useRule';
import {PureReportActionItem} from './PureReportActionItem';
import {ReportActionItemCreated} from './ReportActionItemCreated';
import type {ReportActionItemProps} from './types';

/** What an entry's looks depend on besides the entry itself; a new message changes much else in a report. */
const REPORT_FIELDS = [
    'reportID',
    'type',
    'chatType',
    'policyID',
    'statusNum',
    'stateNum',
    'parentReportID',
    'parentReportActionID',
    'reportName',
    'description',
    'managerID',
    'total',
    'nonReimbursableTotal',
    'policyName',
    'policyAvatar',
    'pendingFields',
    'errorFields',
    'fieldList',
] as const;

/**
 * Props such as `index` and `reportActions` are absent on purpose of the comparison: a change in
 * them alone does not draw the entry again.
 */
const OWN_FIELDS = [
    'displayAsGroup',
    'shouldDisplayNewMarker',
    'shouldHideThreadDividerLine',
    'shouldDisplayContextMenu',
    'shouldHighlight',
    'draftMessage',
    'isReportArchived',
    'action',
    'emojiReactions',
    'linkedTransactionRouteError',
] as const;

/**
 * Two looks that are deeply equal make the memo skip the draw. If `lastMessageText` goes from 'hi'
 * to 'later', both picks come out the same and nothing is drawn; a new `reportName` makes them
 * differ. A missing report stays undefined, so its arrival counts as a change.
 */
const getLook = (props: ReportActionItemProps) => [pick(props, OWN_FIELDS), props.report && pick(props.report, REPORT_FIELDS)];

/** One entry of a report. In a long list it is drawn again only when something about it has changed. */
export const ReportActionItem = memo(
    ({
        action,
        report,
        isReportArchived = false,
        shouldDisplayContextMenu = true,
        shouldHighlight = false,
        ...props
    }: ReportActionItemProps) => {
        const consult = useRule();
        if (isCreatedAction(action)) {
            return <ReportActionItemCreated reportID={report?.reportID} policyID={report?.policyID} />;
        }
        const originalReportID = consult(() => getOriginalReportID(report?.reportID, action));
        // If the entry is shown in report '5' but belongs to '9', report '9' is looked up and
        // passed as `report`, with '5' as the fallback if it is not found. `shownReportID` and the
        // archived state still come from '5'.
        return (
            <PureReportActionItem
                action={action}
                report={originalReportID === report?.reportID ? report : (consult(() => getReport(originalReportID)) ?? report)}
                shownReportID={report?.reportID}
                originalReportID={originalReportID}
                isArchivedRoom={isArchivedNonExpenseReport(report, isReportArchived)}
                displayAsGroup={props.displayAsGroup}
                shouldDisplayNewMarker={props.shouldDisplayNewMarker}
                shouldHideThreadDividerLine={props.shouldHideThreadDividerLine}
                shouldDisplayContextMenu={shouldDisplayContextMenu}
                shouldHighlight={shouldHighlight}
                draftMessage={props.draftMessage}
                emojiReactions={props.emojiReactions}
                linkedTransactionRouteError={props.linkedTransactionRouteError}
            />
        );
    },
    (previous, next) => isEqual(getLook(previous), getLook(next)),
);

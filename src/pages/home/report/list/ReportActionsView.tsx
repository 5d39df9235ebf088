import {getCombinedReportActions, shouldReportActionBeVisible} from '@src/libs/reports/ReportActionsUtils';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {canUserPerformWriteAction, getCurrentUserAccountID} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/Report';
import type {ReportAction} from '@src/types/lodex/ReportAction';
import type {ReportMetadata} from '@src/types/lodex/ReportMetadata';
import {useReportIsArchived} from '@src/hooks/reports/useReportIsArchived';
import {useTransactionThreadReportID} from '@src/hooks/reports/useTransactionThreadReportID';
import {keepUnsentNewest} from './keepUnsentNewest';
import {ReportActionsList} from './ReportActionsList';
import {ReportActionsSkeletonView} from './ReportActionsSkeletonView';
import {useLoadReportActions} from '@src/hooks/reports/useLoadReportActions';
import {usePaginatedReportActions} from '@src/hooks/reports/usePaginatedReportActions';
import {UserTypingEventListener} from './UserTypingEventListener';
import {MissingActionView} from './MissingActionView';

interface ReportActionsViewProps {
    report: Report;
    reportMetadata: ReportMetadata;
    /** The entry that a link leads to. */
    reportActionID?: string;
}

/** What has been said in a report, together with the thread of its only expense. */
export function ReportActionsView({report, reportMetadata, reportActionID}: ReportActionsViewProps) {
    const {reportID} = report;
    const {isOffline} = useNetwork();
    const isReportArchived = useReportIsArchived(reportID);
    const own = usePaginatedReportActions(reportID, reportActionID);
    const threadID = useTransactionThreadReportID(report);
    const thread = usePaginatedReportActions(threadID);

    const canWrite = canUserPerformWriteAction(report, isReportArchived);
    const allActions = threadID ? getCombinedReportActions(own.reportActions, threadID, thread.reportActions, reportID) : own.reportActions;
    const visibleActions = keepUnsentNewest(
        allActions.filter((action) => shouldReportActionBeVisible(action, action.reportActionID, canWrite)),
        getCurrentUserAccountID(),
    );
    const ownIDs = threadID ? new Set(own.sortedAllReportActions.map((action) => action.reportActionID)) : undefined;

    const {loadOlderChats, loadNewerChats} = useLoadReportActions({
        reportID,
        reportActionID,
        reportActions: allActions,
        isOwnAction: (action: ReportAction) => !ownIDs || ownIDs.has(action.reportActionID),
        transactionThreadReport: thread.report,
        hasOlderActions: own.hasOlderActions || thread.hasOlderActions,
        hasNewerActions: own.hasNewerActions || thread.hasNewerActions,
    });

    if (reportActionID && !own.linkedAction && (isOffline || !reportMetadata.isLoadingInitialReportActions)) {
        return <MissingActionView />;
    }
    return (
        <>
            <UserTypingEventListener report={report} />
            {visibleActions.length > 0 || !reportMetadata.isLoadingInitialReportActions ? (
                <ReportActionsList
                    // A link opens the list at another place
                    key={reportActionID ?? ''}
                    report={report}
                    transactionThreadReport={thread.report}
                    reportActions={visibleActions}
                    reportMetadata={reportMetadata}
                    linkedReportActionID={reportActionID}
                    hasNewerActions={own.hasNewerActions}
                    isReportArchived={isReportArchived}
                    loadOlderChats={loadOlderChats}
                    loadNewerChats={loadNewerChats}
                />
            ) : (
                <ReportActionsSkeletonView shouldAnimate={!isOffline} />
            )}
        </>
    );
}

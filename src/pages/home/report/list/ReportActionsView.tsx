/*
 * Gathers the entries of a report and of its transaction thread, if it has one, and hands them to
 * a list. They pass through two stages: allActions, the combined entries, steer the loading, and
 * visibleActions, what the filter leaves of them, are shown. An effect asks for older pages as
 * long as too few entries are visible. At the end the state of the first load decides between the
 * missing-entry notice, the skeleton and the list, unless the caller lays the list out through
 * renderList.
 */
import {useEffect, useEffectEvent} from 'react';
import type {ReactNode} from 'react';
import {getCombinedReportActions, shouldReportActionBeVisible} from '@src/libs/reports/ReportActionsUtils';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {canUserPerformWriteAction, getCurrentUserAccountID} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {ReportMetadata} from '@src/types/lodex/reports/ReportMetadata';
import {useReportIsArchived} from '@src/hooks/reports/useReportIsArchived';
import {useTransactionThreadReportID} from '@src/hooks/reports/useTransactionThreadReportID';
import {keepUnsentNewest} from '@src/libs/reports/keepUnsentNewest';
import {ReportActionsList} from './ReportActionsList';
import type {ReportActionsListProps} from './ReportActionsList';
import {ReportActionsSkeletonView} from './ReportActionsSkeletonView';
import {useLoadReportActions} from '@src/hooks/reports/useLoadReportActions';
import {usePaginatedReportActions} from '@src/hooks/reports/usePaginatedReportActions';
import {useRule} from '@src/hooks/useRule';
import {UserTypingEventListener} from './UserTypingEventListener';
import {MissingActionView} from './MissingActionView';
import {useSpokenEntries} from './useSpokenEntries';

/** So many entries fill a usual window. */
const WINDOWFUL = 20;

interface ReportActionsViewProps {
    report: Report;
    reportMetadata: ReportMetadata;
    /** The entry that a link leads to. */
    reportActionID?: string;
    /** Lays the entries out otherwise than as a chat. */
    renderList?: (list: ReportActionsListProps) => ReactNode;
}

/** What has been said in a report, together with the thread of its only expense. */
export function ReportActionsView({report, reportMetadata, reportActionID, renderList}: ReportActionsViewProps) {
    const {reportID} = report;
    const {isOffline} = useNetwork();
    const isReportArchived = useReportIsArchived(reportID);
    const own = usePaginatedReportActions(reportID, reportActionID);
    const threadID = useTransactionThreadReportID(report);
    const thread = usePaginatedReportActions(threadID);

    const consult = useRule();
    const canWrite = consult(() => canUserPerformWriteAction(report, isReportArchived));
    const allActions = threadID
        ? consult(() => getCombinedReportActions(own.reportActions, threadID, thread.reportActions, reportID))
        : own.reportActions;
    // The filter runs first, so keepUnsentNewest works on nothing but visible entries. Whether the
    // user can write is part of the visibility test, which is why it is settled above.
    const visibleActions = consult(() =>
        keepUnsentNewest(
            allActions.filter((action) => shouldReportActionBeVisible(action, action.reportActionID, canWrite)),
            getCurrentUserAccountID(),
        ),
    );
    useSpokenEntries(report, visibleActions, !!reportMetadata.isLoadingInitialReportActions);
    // Tells the report's own entries from those of the thread once both are combined. Without a
    // thread it stays undefined, and isOwnAction then answers true for whatever it is given.
    const ownIDs = threadID ? new Set(own.sortedAllReportActions.map((action) => action.reportActionID)) : undefined;

    // The two histories count as one: as long as either has older entries, there is more to load.
    const hasOlderActions = own.hasOlderActions || thread.hasOlderActions;
    const {loadOlderChats, loadNewerChats} = useLoadReportActions({
        reportID,
        reportActionID,
        reportActions: allActions,
        isOwnAction: (action: ReportAction) => !ownIDs || ownIDs.has(action.reportActionID),
        transactionThreadReport: thread.report,
        hasOlderActions,
        hasNewerActions: own.hasNewerActions || thread.hasNewerActions,
        hasNewerFailed: !!reportMetadata.hasLoadingNewerReportActionsError,
    });

    // Of a page full of deleted messages hardly anything shows, and the list has no new end for anybody to come near
    const oldestID = allActions.at(-1)?.reportActionID;
    // As an effect event this sees the latest visibleActions and loadOlderChats without being a
    // dependency. Listed as dependencies, they could run the effect again on each render.
    const fillWindow = useEffectEvent(() => {
        if (visibleActions.length < WINDOWFUL) {
            loadOlderChats();
        }
    });
    // Once the connection is back, a list asks by itself, unless nothing stands in it
    const isEmptyOffline = isOffline && visibleActions.length === 0;
    // Each page that moves the oldest ID runs the check again. With 5 visible entries after the
    // first page, 12 after the second and 22 after the third, it asks twice more and stops. The ID
    // comes from allActions because a page of hidden entries would not move the visible end, and
    // the chain would break there.
    useEffect(() => fillWindow(), [oldestID, hasOlderActions, isEmptyOffline]);

    // A linked entry counts as missing once no first load can bring it: offline, or when that load
    // is over. This return has to stay below the hooks, which must run in the same order on each
    // render.
    if (reportActionID && !own.linkedAction && (isOffline || !reportMetadata.isLoadingInitialReportActions)) {
        return <MissingActionView />;
    }
    // hasNewerActions is that of the report alone here, whereas the loader above also counts the
    // thread.
    const list = {
        report,
        reportMetadata,
        isReportArchived,
        loadOlderChats,
        loadNewerChats,
        transactionThreadReport: thread.report,
        reportActions: visibleActions,
        linkedReportActionID: reportActionID,
        hasNewerActions: own.hasNewerActions,
    };
    // An empty report gets the list as soon as its first load is over; the skeleton is for one
    // that is both empty and loading.
    const isFilled = visibleActions.length > 0 || !reportMetadata.isLoadingInitialReportActions;
    // A link opens the list at another place
    const chat = isFilled ? (
        <ReportActionsList key={reportActionID ?? ''} {...list} />
    ) : (
        <ReportActionsSkeletonView shouldAnimate={!isOffline} />
    );
    // renderList gets its props even during the first load, so it has to cope with an empty
    // reportActions itself.
    return (
        <>
            <UserTypingEventListener report={report} />
            {renderList ? renderList(list) : chat}
        </>
    );
}

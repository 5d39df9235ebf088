import {useRef} from 'react';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {getNewerActions, getOlderActions} from '@src/libs/actions/reports/ReportChatActions';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';

interface ReportActionsToLoad {
    reportID: string;
    /** The entry that a link leads to. */
    reportActionID?: string;
    /** What is shown, newest first: the report's own entries and those of its only expense. */
    reportActions: readonly ReportAction[];
    isOwnAction: (action: ReportAction) => boolean;
    transactionThreadReport?: Report;
    hasOlderActions: boolean;
    hasNewerActions: boolean;
    /** Whether the last request for newer entries has failed. */
    hasNewerFailed: boolean;
}

/** Asks for what comes before and after the entries shown. `isForced` asks again after a failure. */
export function useLoadReportActions({
    reportID,
    reportActionID,
    reportActions,
    isOwnAction,
    transactionThreadReport,
    hasOlderActions,
    hasNewerActions,
    hasNewerFailed,
}: ReportActionsToLoad) {
    const {isOffline} = useNetwork();
    const isFocused = useIsScreenFocused();
    // The newest entry is another one once the page has arrived, so one request runs at a time
    const askedAfterID = useRef<string>(undefined);
    const threadID = transactionThreadReport?.reportID;
    const isThreadAction = (action: ReportAction) => !isOwnAction(action);

    const loadOlderChats = (isForced = false) => {
        if ((isOffline && !isForced) || reportActions.length === 0 || !hasOlderActions) {
            return;
        }
        getOlderActions(reportID, reportActions.findLast(isOwnAction)?.reportActionID);
        if (threadID) {
            getOlderActions(threadID, reportActions.findLast(isThreadAction)?.reportActionID);
        }
    };

    const loadNewerChats = (isForced = false) => {
        const newest = reportActions[0];
        const isDue =
            reportActionID &&
            isFocused &&
            newest &&
            newest.pendingAction !== 'delete' &&
            hasNewerActions &&
            !isOffline &&
            (hasNewerFailed || askedAfterID.current !== newest.reportActionID);
        if (!isForced && !isDue) {
            return;
        }
        askedAfterID.current = newest?.reportActionID;
        if (!threadID) {
            getNewerActions(reportID, newest?.reportActionID);
            return;
        }
        getNewerActions(reportID, reportActions.find(isOwnAction)?.reportActionID);
        getNewerActions(threadID, reportActions.find(isThreadAction)?.reportActionID);
    };

    return {loadOlderChats, loadNewerChats};
}

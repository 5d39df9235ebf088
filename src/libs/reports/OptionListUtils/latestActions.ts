import {
    findOneTransactionThreadReportID,
    getCombinedReportActions,
    getSortedReportActions,
    isActionableMentionWhisper,
    isCreatedAction,
    isMoneyRequestAction,
    isReportPreviewAction,
    isWhisperAction,
    shouldReportActionBeVisible,
} from '@src/libs/reports/ReportActionsUtils';
import {canUserPerformWriteAction, getReport, isReportArchived} from '@src/libs/reports/ReportUtils';
import {getAllReportActions} from '@src/libs/reports/ReportUtils/store';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction, ReportActions} from '@src/types/lodex/reports/ReportAction';

interface LatestActions {
    /** All entries of the report and of the thread that is shown with it, newest first. */
    sorted: readonly ReportAction[];
    lastAction?: ReportAction;
    lastVisibleAction?: ReportAction;
}

interface KnownActions extends LatestActions {
    report: Report | undefined;
    threadActions: ReportActions | undefined;
}

/** Kept as long as the entries stay the same. */
const known = new WeakMap<ReportActions, KnownActions>();

function isVisibleToList(action: ReportAction, canWrite: boolean): boolean {
    const mayWhisper = isReportPreviewAction(action) || isMoneyRequestAction(action) || isActionableMentionWhisper(action);
    return (
        (!isWhisperAction(action) || mayWhisper) &&
        shouldReportActionBeVisible(action, action.reportActionID, canWrite) &&
        !isCreatedAction(action) &&
        action.pendingAction !== 'delete'
    );
}

/** What stands newest in a report. */
export function getLatestActions(reportID: string | undefined): LatestActions {
    const actions = getAllReportActions(reportID);
    const report = getReport(reportID);
    const threadID = findOneTransactionThreadReportID(report, getReport(report?.chatReportID), actions);
    const threadActions = threadID ? getAllReportActions(threadID) : undefined;
    const found = known.get(actions);
    if (found && found.report === report && found.threadActions === threadActions) {
        return found;
    }
    const own = getSortedReportActions(Object.values(actions), true);
    const sorted = threadActions
        ? getCombinedReportActions(own, threadID, getSortedReportActions(Object.values(threadActions), true), reportID)
        : own;
    const canWrite = canUserPerformWriteAction(report, isReportArchived(reportID));
    const latest: KnownActions = {
        report,
        threadActions,
        sorted,
        lastAction: sorted[0],
        lastVisibleAction: sorted.find((action) => isVisibleToList(action, canWrite)),
    };
    known.set(actions, latest);
    return latest;
}

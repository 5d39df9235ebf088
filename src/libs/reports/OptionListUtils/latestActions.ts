/*
 * Finds the newest entry of a report and the newest one a list may show, over its own entries
 * joined with those of its transaction thread. Results are kept by the entries object, along with
 * a record of what else was read to make them, and are reused while neither has changed. Callers
 * then share one result object, so they must not alter it.
 */
import {haveChanged, noteReads, repeatReads} from '@commonkit/Sources';
import type {Reads} from '@commonkit/Sources';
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
import type {ReportAction, ReportActions} from '@src/types/lodex/reports/ReportAction';

interface LatestActions {
    /** All entries of the report and of the thread that is shown with it, newest first. */
    sorted: readonly ReportAction[];
    /**
     * The newest of all, even one that lists leave out; undefined when the report has no entries.
     */
    lastAction?: ReportAction;
    lastVisibleAction?: ReportAction;
}

/** Kept as long as the entries, and all else that was looked up for it, stay the same. */
const known = new WeakMap<ReportActions, {result: LatestActions; reads: Reads}>();

/**
 * Whispers count only if they are report previews, money requests or actionable mentions. Entries
 * waiting to be deleted don't count.
 */
function isVisibleToList(action: ReportAction, canWrite: boolean): boolean {
    const mayWhisper = isReportPreviewAction(action) || isMoneyRequestAction(action) || isActionableMentionWhisper(action);
    return (
        (!isWhisperAction(action) || mayWhisper) &&
        shouldReportActionBeVisible(action, action.reportActionID, canWrite) &&
        !isCreatedAction(action) &&
        action.pendingAction !== 'delete'
    );
}

function findLatestActions(reportID: string | undefined, actions: ReportActions): LatestActions {
    const report = getReport(reportID);
    const threadID = findOneTransactionThreadReportID(report, getReport(report?.chatReportID), actions);
    const own = getSortedReportActions(Object.values(actions), true);
    const sorted = threadID
        ? getCombinedReportActions(own, threadID, getSortedReportActions(Object.values(getAllReportActions(threadID)), true), reportID)
        : own;
    const canWrite = canUserPerformWriteAction(report, isReportArchived(reportID));
    return {sorted, lastAction: sorted[0], lastVisibleAction: sorted.find((action) => isVisibleToList(action, canWrite))};
}

/** What stands newest in a report. */
export function getLatestActions(reportID: string | undefined): LatestActions {
    // The thread's entries aren't part of the key, so only the recorded reads can tell that they
    // have changed.
    const actions = getAllReportActions(reportID);
    const found = known.get(actions);
    if (found && !haveChanged(found.reads)) {
        // On a hit findLatestActions doesn't run, so its stored reads are repeated in its place.
        repeatReads(found.reads);
        return found.result;
    }
    const latest = noteReads(() => findLatestActions(reportID, actions));
    // Replaces an outdated result for the same entries object.
    known.set(actions, latest);
    return latest.result;
}

/*
 * Follows a thread upwards through its parent reports, to find where a message is stored, to list
 * the messages above it, and to adjust their reply counters. getAncestors works on collections
 * passed in by the caller, while the other exported functions read the store. Both upward walks
 * remember the report IDs they have visited, so a circular parent link ends the walk. The counter
 * updates are returned as optimistic and failure data for the caller to apply.
 */
import {mergeUpdate} from '@lodex';
import type {LodexUpdate} from '@lodex/types';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {findOneTransactionThreadReportID, isDeletedAction} from '@src/libs/reports/ReportActionsUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {getAllReportActions, getCurrentUserAccountID, getParentReport, getParentReportAction, getReport} from './store';
import type {AllReportActions, Reports} from './store';

/** Where an entry really lives, and how many replies its ancestors count. */

const {REPORT, REPORT_ACTIONS, REPORT_DRAFT} = LODEXKEYS.DARUZUZION;
const MOST_SHOWN_COMMENTERS = 4;

/** The report that holds an entry: a thread also shows its parent message, and a report the thread of its only expense. */
export function getOriginalReportID(reportID: string | undefined, reportAction: ReportAction | undefined): string | undefined {
    const actions = getAllReportActions(reportID);
    // An action found among the report's own settles the matter at once. A missing report ID is
    // returned as it came, undefined.
    if (!reportID || (reportAction && actions[reportAction.reportActionID])) {
        return reportID;
    }
    const report = getReport(reportID);
    // The action that opened this thread is shown at its top but is stored in the parent report.
    if (reportAction?.childReportID === reportID) {
        return report?.parentReportID;
    }
    // What remains may belong to the thread of a single expense. Without such a thread, the given
    // report is the answer.
    return findOneTransactionThreadReportID(report, getReport(report?.chatReportID), actions) ?? reportID;
}

export interface Ancestor {
    report: Report;
    reportAction: ReportAction;
    shouldDisplayNewMarker: boolean;
}

/** The messages that a thread grew out of, each with its report, the outermost first. */
export function getAncestors(
    report: Report | undefined,
    reports: Reports | undefined,
    draftReports: Reports | undefined,
    allReportActions: AllReportActions | undefined,
    shouldStop: (parentAction: ReportAction, isFirst: boolean) => boolean = () => false,
): Ancestor[] {
    const ancestors: Ancestor[] = [];
    const seen = new Set<string>();
    // After the first round the next report is ancestors[0].report, the parent just put at the
    // front. For C under B under A the list grows from [B] to [A, B].
    for (let current = report; current?.parentReportActionID && !seen.has(current.reportID); current = ancestors[0]?.report) {
        seen.add(current.reportID);
        const {parentReportID, parentReportActionID} = current;
        const reportAction = allReportActions?.[`${REPORT_ACTIONS}${parentReportID}`]?.[parentReportActionID];
        const parent = reports?.[`${REPORT}${parentReportID}`] ?? draftReports?.[`${REPORT_DRAFT}${parentReportID}`];
        // The walk stops at the first gap, so the result is an unbroken chain up from the report.
        // The second argument of shouldStop is true for the nearest message alone, and a message
        // that stops the walk is left out.
        if (!reportAction || !parent || shouldStop(reportAction, ancestors.length === 0)) {
            break;
        }
        // The times are compared as strings, and a parent without a read time counts as the empty
        // string, so its message is marked as new.
        ancestors.unshift({report: parent, reportAction, shouldDisplayNewMarker: reportAction.created > (parent.lastReadTime ?? '')});
    }
    return ancestors;
}

export type ReplyCounters = Required<
    Pick<ReportAction, 'childVisibleActionCount' | 'childCommenterCount' | 'childLastVisibleActionCreated' | 'childOldestFourAccountIDs'>
>;

/** What a message says of its replies once the user has added one, or some are gone. */
function updateOptimisticParentReportAction(
    parentReportAction: ReportAction,
    lastVisibleActionCreated: string,
    change: 'add' | 'delete',
    changedCount = 1,
): ReplyCounters {
    const {childVisibleActionCount = 0, childCommenterCount = 0, childOldestFourAccountIDs = ''} = parentReportAction;
    const counters = {childCommenterCount, childOldestFourAccountIDs, childLastVisibleActionCreated: lastVisibleActionCreated};
    if (change === 'delete') {
        // Clamped at 0 in case the stored count is lower than the number removed. The commenters
        // are cleared when the last reply goes, 1 - 1 = 0, but kept for 3 - 1 = 2, since a count
        // does not tell whose reply was removed.
        const left = Math.max(0, childVisibleActionCount - changedCount);
        const hasLostLast = left === 0 && childVisibleActionCount > 0;
        return {...counters, childVisibleActionCount: left, ...(hasLostLast && {childCommenterCount: 0, childOldestFourAccountIDs: ''})};
    }
    const oldestFour = childOldestFourAccountIDs.split(',').filter(Boolean);
    const accountID = String(getCurrentUserAccountID());
    // With "5,8" stored, a reply by account 9 gives "5,8,9" and one more commenter. An account
    // already listed, or a list that already has four, leaves both fields alone while the reply
    // count still rises.
    if (oldestFour.length < MOST_SHOWN_COMMENTERS && !oldestFour.includes(accountID)) {
        counters.childCommenterCount += 1;
        counters.childOldestFourAccountIDs = [...oldestFour, accountID].join(',');
    }
    return {...counters, childVisibleActionCount: childVisibleActionCount + changedCount};
}

export interface ReplyUpdates {
    optimisticData: LodexUpdate[];
    /** Puts the counters back. */
    failureData: LodexUpdate[];
}

/** Counts a reply, or its deletion, at every message above it, nearest first. */
export function getOptimisticDataForParentReportAction(
    report: Report | undefined,
    lastVisibleActionCreated: string,
    change: 'add' | 'delete',
): ReplyUpdates {
    // Both lists get one entry per message, with the same key and action ID, so a failure restores
    // exactly the messages that were touched.
    const updates: ReplyUpdates = {optimisticData: [], failureData: []};
    const seen = new Set<string>();
    let changedCount = 1;
    for (let current = report; current?.parentReportID && !seen.has(current.reportID); current = getParentReport(current)) {
        seen.add(current.reportID);
        const parentAction = getParentReportAction(current);
        if (!parentAction) {
            break;
        }
        // Must use the changedCount left by the levels below, before this level can raise it for
        // the next one.
        const counters = updateOptimisticParentReportAction(parentAction, lastVisibleActionCreated, change, changedCount);
        const {childVisibleActionCount, childCommenterCount, childLastVisibleActionCreated, childOldestFourAccountIDs} = parentAction;
        const key = `${REPORT_ACTIONS}${current.parentReportID}` as const;
        updates.optimisticData.push(mergeUpdate(key, {[parentAction.reportActionID]: counters}));
        // These are the values from before the change. Counters that the message did not have are
        // written as null.
        updates.failureData.push(
            mergeUpdate(key, {
                [parentAction.reportActionID]: {
                    childVisibleActionCount: childVisibleActionCount ?? null,
                    childCommenterCount: childCommenterCount ?? null,
                    childLastVisibleActionCreated: childLastVisibleActionCreated ?? null,
                    childOldestFourAccountIDs: childOldestFourAccountIDs ?? null,
                },
            }),
        );
        // When adding, the count before the change matters; when deleting, the count after it. A
        // deleted message with 0 replies that receives one makes the next message up gain 2, and
        // if that reply is removed again the next message up loses 2.
        const {childVisibleActionCount: fewest = 0} = change === 'add' ? parentAction : counters;
        if (isDeletedAction(parentAction) && fewest === 0) {
            // A deleted message only stands for its replies, so in the counts above it comes with the first one and goes with the last.
            changedCount += 1;
        }
    }
    return updates;
}

/*
 * Puts report actions in a fixed order and answers questions that depend on it. One comparator
 * defines the order, and the sorting function applies it to a copy, in either direction. Merging a
 * report with its expense thread and finding the latest request both go through that function. The
 * grouping check stands apart: it compares two neighbouring actions and does not sort.
 */
import CONST from '@src/constants/CONST';
import {getReport} from '@src/libs/reports/ReportUtils/store';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {getManagerOnVacation, getVacationer} from './messages';
import {
    getOriginalMessage,
    isActionOfType,
    isCreatedAction,
    isMoneyRequestAction,
    isReportPreviewAction,
    isRequestAction,
    isSentMoneyReportAction,
    isSubmittedAction,
    isSubmittedAndClosedAction,
} from './types';
import type {MaybeAction} from './types';

const {CREATE, TRACK} = CONST.IOU.REPORT_ACTION_TYPE;

/** Oldest first: the creation, then actions without a time, then by time; a preview follows what happened in its moment. */
export function compareReportActions(a: ReportAction, b: ReportAction): number {
    // Two creation actions, as a merged list may hold, fall through to the comparisons by time.
    if (isCreatedAction(a) !== isCreatedAction(b)) {
        return isCreatedAction(a) ? -1 : 1;
    }
    // Two actions without a time compare as equal, so the stable sort leaves them in the order
    // they came in. If just one lacks a time, the result is -1 or 1 and that one goes first.
    if (!a.created || !b.created) {
        return Number(!!a.created) - Number(!!b.created);
    }
    // Times are compared as strings, which needs them all in the same format, with the year first
    // and fixed widths.
    if (a.created !== b.created) {
        return a.created < b.created ? -1 : 1;
    }
    if (isReportPreviewAction(a) !== isReportPreviewAction(b)) {
        return isReportPreviewAction(a) ? 1 : -1;
    }
    // IDs settle a tie in time so that the order does not depend on the input. They compare as
    // strings: "10" comes before "9".
    if (a.reportActionID === b.reportActionID) {
        return 0;
    }
    return a.reportActionID < b.reportActionID ? -1 : 1;
}

/** A new list in the order of the chat. */
export function getSortedReportActions(reportActions: ReadonlyArray<MaybeAction>, isNewestFirst = false): ReportAction[] {
    if (!Array.isArray(reportActions)) {
        throw new TypeError(`ReportActionsUtils.getSortedReportActions requires an array, received ${typeof reportActions}`);
    }
    // The filter also makes a new array, so the sort, which works in place, leaves the caller's
    // list alone.
    const present = reportActions.filter((action): action is ReportAction => !!action);
    // Newest first swaps the arguments, which reverses the whole order: the creation comes last
    // and a preview precedes the others of its moment.
    return present.sort(isNewestFirst ? (a, b) => compareReportActions(b, a) : compareReportActions);
}

/** The actions of an expense report and those of its only expense as one list, newest first. */
export function getCombinedReportActions(
    reportActions: ReportAction[],
    transactionThreadReportID: string | null | undefined,
    transactionThreadReportActions: readonly ReportAction[],
    reportID?: string,
): ReportAction[] {
    // The list comes back here as the same array and unsorted, unlike the merged result.
    if (!transactionThreadReportID || reportActions.some(isSentMoneyReportAction)) {
        return reportActions;
    }
    const threadCreated = transactionThreadReportActions.find(isCreatedAction);
    const reportCreated = reportActions.find(isCreatedAction);
    const isThreadNewer = !!threadCreated && !!reportCreated && threadCreated.created > reportCreated.created;
    // Of two creation actions the earlier one stays. With the report created at 10:00 and the
    // thread at 10:05, the thread's is dropped; with equal times, the report's. If either is
    // missing, nothing is dropped.
    const dropped = isThreadNewer ? threadCreated : threadCreated && reportCreated;
    const isInSelfDM = getReport(reportID)?.chatType === CONST.REPORT.CHAT_TYPE.SELF_DM;
    const combined = [...reportActions, ...transactionThreadReportActions].filter((action) => {
        if (action === dropped) {
            return false;
        }
        const type = isMoneyRequestAction(action) ? getOriginalMessage(action)?.type : undefined;
        // Entries that created an expense are left out of both lists, and tracked ones too unless
        // the report is a self DM.
        return type !== CREATE && (type !== TRACK || isInSelfDM);
    });
    return getSortedReportActions(combined, true);
}

/** @public */
export function getMostRecentIOURequestActionID(reportActions: readonly ReportAction[] | null | undefined): string | null {
    if (!Array.isArray(reportActions)) {
        return null;
    }
    // Sorted oldest first, the last element is the latest request. An empty list gives null.
    return getSortedReportActions(reportActions.filter(isRequestAction)).at(-1)?.reportActionID ?? null;
}

/** Whether an action is drawn under the previous one, without the name and picture of its actor. */
export function canActionsBeGrouped(current: MaybeAction, previous: MaybeAction): boolean {
    if (!current || !previous) {
        return false;
    }
    // A gap of exactly MAX_GROUPING_TIME still allows grouping.
    if (Date.parse(current.created) - Date.parse(previous.created) > CONST.REPORT.ACTIONS.MAX_GROUPING_TIME) {
        return false;
    }
    const {RENAMED} = CONST.REPORT.ACTIONS.TYPE;
    if (isCreatedAction(previous) || isActionOfType(current, RENAMED) || isActionOfType(previous, RENAMED)) {
        return false;
    }
    // Two previews may be grouped with each other, but not a preview with another kind of action.
    if (current.delegateAccountID !== previous.delegateAccountID || isReportPreviewAction(current) !== isReportPreviewAction(previous)) {
        return false;
    }
    // Beside the name stands who was away, which is said of this one entry only
    if ([current, previous].some((action) => getManagerOnVacation(action) || getVacationer(action))) {
        return false;
    }
    const isSubmission = (action: ReportAction) => isSubmittedAction(action) || isSubmittedAndClosedAction(action);
    // An admin who submitted for someone counts as the author. A submission with actor 5 and admin
    // 9 groups under an entry of 9, not under one of 5.
    if (isSubmission(current)) {
        return (current.adminAccountID ?? current.actorAccountID) === previous.actorAccountID;
    }
    // The same rule from the other side: after such a submission the next entry must be from the
    // admin. If both are submissions, the branch above has already decided.
    if (isSubmission(previous) && typeof previous.adminAccountID === 'number') {
        return current.actorAccountID === previous.adminAccountID;
    }
    return current.actorAccountID === previous.actorAccountID;
}

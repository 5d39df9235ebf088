/*
 * Finds the first reason for a report to carry a red dot, and reduces it to a yes or no in
 * shouldShowRedBrickRoad. The reasons are tried in a fixed order, from violations and errors
 * handed in or computed for the report to failed expenses looked up through its threads. Reports
 * and parent actions come from the store, whereas transactions and violations are passed in by the
 * caller.
 */
import CONST from '@src/constants/CONST';
import {findOneTransactionThreadReportID, getLinkedTransactionID, isExpenseThreadParentAction} from '@src/libs/reports/ReportActionsUtils';
import {
    getAllReportActionsErrorsAndReportActionThatRequiresAttention,
    shouldDisplayViolationsRBRInLHN,
} from '@src/libs/reports/ReportUtils';
import {getParentReportAction, getReport, getReportActionByID} from '@src/libs/reports/ReportUtils/store';
import {getTransaction, hasTransactionErrors} from '@src/libs/expenses/TransactionUtils';
import type {AllTransactionViolations, Transactions} from '@src/libs/expenses/TransactionUtils';
import type {Errors} from '@src/types/lodex/OfflineFeedback';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction, ReportActions} from '@src/types/lodex/reports/ReportAction';
import type {ValueOf} from '@src/types/utils/ValueOf';

const {RBR_REASONS} = CONST;

/**
 * reportAction is filled in only for errors found in reportErrors, and may be undefined even then.
 */
interface RedBrickRoadReason {
    reason: ValueOf<typeof RBR_REASONS>;
    reportAction?: ReportAction;
}

/** The expense that the thread with this ID is about. */
function getThreadTransactionID(threadReportID: string | undefined): string | undefined {
    // Goes from the thread to the parent action it hangs on, and from there to the expense linked
    // to that action.
    const thread = getReport(threadReportID);
    return getLinkedTransactionID(getReportActionByID(thread?.parentReportID, thread?.parentReportActionID));
}

/** Why a report has a red dot; nothing when it has none. */
// oxlint-disable-next-line eslint/max-params -- called like this by others
export function getReasonAndReportActionThatHasRedBrickRoad(
    report: Report,
    chatReport: Report | undefined,
    reportActions: ReportActions | null | undefined,
    hasViolations: boolean,
    reportErrors: Errors,
    transactions: Transactions | undefined,
    transactionViolations: AllTransactionViolations | undefined,
    isReportArchived = false,
): RedBrickRoadReason | undefined {
    // Being archived outranks every reason below, errors included.
    if (isReportArchived) {
        return undefined;
    }
    // Comes before the errors, so a report that has both is given this reason and no action to
    // point to.
    if (shouldDisplayViolationsRBRInLHN(report, transactionViolations)) {
        return {reason: RBR_REASONS.HAS_TRANSACTION_THREAD_VIOLATIONS};
    }
    // reportErrors must be an object, if only an empty one, because Object.keys throws on
    // undefined.
    if (Object.keys(reportErrors).length > 0) {
        const {reportAction} = getAllReportActionsErrorsAndReportActionThatRequiresAttention(report, reportActions, isReportArchived);
        return {reason: RBR_REASONS.HAS_ERRORS, reportAction};
    }
    if (hasViolations) {
        return {reason: RBR_REASONS.HAS_VIOLATIONS};
    }
    const hasFailedExpense = (transactionID: string | undefined) => hasTransactionErrors(getTransaction(transactionID, transactions));
    // Covers a report with a single expense thread: a failed expense there marks the report
    // itself. Without such a thread no expense is looked up.
    const threadID = findOneTransactionThreadReportID(report, chatReport, reportActions ?? {});
    if (threadID && hasFailedExpense(getThreadTransactionID(threadID))) {
        return {reason: RBR_REASONS.HAS_ERRORS};
    }
    // The opposite direction: here the report is itself the thread of an expense, and the parent
    // action leads to it.
    const parentReportAction = getParentReportAction(report);
    if (isExpenseThreadParentAction(parentReportAction) && hasFailedExpense(getLinkedTransactionID(parentReportAction))) {
        return {reason: RBR_REASONS.HAS_ERRORS};
    }
    return undefined;
}

/**
 * Taking the parameters from the other function keeps both signatures the same when one changes.
 */
export function shouldShowRedBrickRoad(...parameters: Parameters<typeof getReasonAndReportActionThatHasRedBrickRoad>): boolean {
    return !!getReasonAndReportActionThatHasRedBrickRoad(...parameters);
}

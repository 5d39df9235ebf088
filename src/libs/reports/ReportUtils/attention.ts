/*
 * Decides whether a report waits for the signed-in user, and gathers the flags and errors that
 * lists need for it. getReasonAndReportActionThatRequiresAttention runs through its checks in a
 * fixed order and returns the first reason that applies, with the action behind it where one is
 * known. requiresAttentionFromCurrentUser reduces that to a boolean, which
 * generateReportAttributes combines with violations and errors. Reports, actions and policies are
 * read mainly from the store, so the answer depends on its state at the time of the call.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getPolicy, isPolicyAdmin} from '@src/libs/workspaces/PolicyUtils';
import {
    findOneTransactionThreadReportID,
    getOriginalMessage,
    isActionableCardFraudAlert,
    isActionableJoinRequestPendingReportAction,
    isDeletedAction,
    isReportPreviewAction,
} from '@src/libs/reports/ReportActionsUtils';
import {getReportTransactions, isPendingCardTransaction} from '@src/libs/expenses/TransactionUtils';
import type {AllTransactionViolations} from '@src/libs/expenses/TransactionUtils';
import type {Errors} from '@src/types/lodex/OfflineFeedback';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {shouldDisplayViolationsRBRInLHN, hasReportViolations, getReportErrors} from './failures';
import {isAdminRoom, isArchivedReport, isExpenseReport, isInvoiceRoom, isOpenTaskReport, isReportManager, isSettled} from './kinds';
import {hasMissingInvoiceBankAccount} from './money/totals';
import {awaitsApproval, canApproveIOU, getIOUReportActionToApproveOrPay} from './money/payment';
import {isCurrentUserSubmitter, isUnreadWithMention} from './predicates';
import {getAllReportActions, getReport, getReportNameValuePairs} from './store';
import type {AllReportActions} from './store';

/** What in a report waits for the user, and what lists need to know about it. */

const {REQUIRES_ATTENTION_REASONS} = CONST;

/**
 * An alert stays unresolved as long as its payload has no resolution. The first such action is
 * returned.
 */
export function getUnresolvedCardFraudAlertAction(reportID: string | undefined): ReportAction | undefined {
    return Object.values(getAllReportActions(reportID)).find(
        (action) => isActionableCardFraudAlert(action) && !getOriginalMessage(action)?.resolution,
    );
}

const findJoinRequest = (reportID: string) => Object.values(getAllReportActions(reportID)).find(isActionableJoinRequestPendingReportAction);

interface AttentionResult {
    reason: ValueOf<typeof REQUIRES_ATTENTION_REASONS>;
    reportAction?: ReportAction;
}

/** Whether a workspace pays nothing back, and the report is made of card charges that the bank has yet to post. */
function isOnlyWaitingForCards(report: Report, preview: ReportAction | undefined): boolean {
    const transactions = getReportTransactions(preview?.childReportID);
    const isNobodyToPay = getPolicy(report.policyID)?.reimbursementChoice === CONST.POLICY.REIMBURSEMENT_CHOICES.REIMBURSEMENT_NO;
    // The length check is needed because every() is true for an empty list; without it, a report
    // with no transactions would count as waiting for cards and lose its reminder.
    return isNobodyToPay && transactions.length > 0 && transactions.every(isPendingCardTransaction);
}

export function getReasonAndReportActionThatRequiresAttention(
    report: Report | null | undefined,
    parentReportAction?: ReportAction,
    isReportArchived = false,
): AttentionResult | null {
    if (!report) {
        return null;
    }
    // Checked before the archive test, so a fraud alert still asks for attention in an archived
    // report. The checks below that test are skipped for such a report.
    const fraudAlert = getUnresolvedCardFraudAlertAction(report.reportID);
    if (fraudAlert) {
        return {reason: REQUIRES_ATTENTION_REASONS.HAS_UNRESOLVED_CARD_FRAUD_ALERT, reportAction: fraudAlert};
    }
    if (isReportArchived) {
        return null;
    }
    // Auditors sit in that room too, but only admins answer
    const joinRequest = isAdminRoom(report) && isPolicyAdmin(getPolicy(report.policyID)) ? findJoinRequest(report.reportID) : undefined;
    if (joinRequest) {
        return {reason: REQUIRES_ATTENTION_REASONS.HAS_JOIN_REQUEST, reportAction: joinRequest};
    }
    // No action is returned with this reason, so callers must cope with a result that has none.
    if (isUnreadWithMention(report)) {
        return {reason: REQUIRES_ATTENTION_REASONS.IS_UNREAD_WITH_MENTION};
    }
    // Whoever has left the chat of a deleted task knows only from the task itself that it is gone
    const isOpenTask = isOpenTaskReport(report) && !report.isDeletedParentAction && !isDeletedParent(parentReportAction);
    // The comparison with false is strict: a report whose hasParentAccess is undefined does not
    // count. Where the user does have access to the parent, this branch leaves the reminder out.
    const isOwnTurn =
        report.hasParentAccess === false && isReportManager(report) && (isOpenTask || awaitsApproval(report, getPolicy(report.policyID)));
    // The chat of somebody who has left the workspace asks for nothing any more, but what they submitted still waits
    const isChatArchived = isExpenseReport(report) && isArchivedReport(getReportNameValuePairs(report.chatReportID));
    // Concerns the archived state of the chat above the expense report, not that of the report
    // itself, which has already been handled by the isReportArchived test.
    const isLeftToApprove = isChatArchived && canApproveIOU(report, getPolicy(report.policyID));
    if (report.hasOutstandingChildTask || isOwnTurn || isLeftToApprove) {
        // The first action with a task as its child is offered as the place to go. The reason is
        // returned even when there is none, for example when an approval caused it.
        const reportAction = Object.values(getAllReportActions(report.reportID)).find(
            ({childType}) => childType === CONST.REPORT.TYPE.TASK,
        );
        return {reason: REQUIRES_ATTENTION_REASONS.IS_WAITING_FOR_ASSIGNEE_TO_COMPLETE_ACTION, reportAction};
    }
    const preview = getIOUReportActionToApproveOrPay(report);
    // The outstanding flag is enough without a preview, and a preview is enough without the flag.
    // If only unposted card charges are left, the code goes on to the invoice checks instead of
    // returning null here.
    if ((report.hasOutstandingChildRequest || preview) && !isOnlyWaitingForCards(report, preview)) {
        return {reason: REQUIRES_ATTENTION_REASONS.HAS_CHILD_REPORT_AWAITING_ACTION, reportAction: preview};
    }
    const {HAS_MISSING_INVOICE_BANK_ACCOUNT} = REQUIRES_ATTENTION_REASONS;
    // This looks at the report itself; the invoice room case below looks at the reports behind its
    // previews.
    if (hasMissingInvoiceBankAccount(report.reportID) && !isSettled(report)) {
        return {reason: HAS_MISSING_INVOICE_BANK_ACCOUNT};
    }
    if (isInvoiceRoom(report)) {
        // An unsettled invoice is required, so a paid one no longer asks for a bank account. The
        // preview found becomes the action to open.
        const reportAction = Object.values(getAllReportActions(report.reportID)).find(
            (action) =>
                isReportPreviewAction(action) &&
                hasMissingInvoiceBankAccount(action.childReportID) &&
                !isSettled(getReport(action.childReportID)),
        );
        return reportAction ? {reason: HAS_MISSING_INVOICE_BANK_ACCOUNT, reportAction} : null;
    }
    return null;
}

/**
 * A missing parent message counts as not deleted. As a const, this must be initialised before the
 * function above is called, which holds as long as nothing calls that function while the module is
 * still loading.
 */
const isDeletedParent = (action: ReportAction | undefined) => !!action && isDeletedAction(action);

export function requiresAttentionFromCurrentUser(
    report: Report | null | undefined,
    parentReportAction?: ReportAction,
    isReportArchived = false,
): boolean {
    return !!getReasonAndReportActionThatRequiresAttention(report, parentReportAction, isReportArchived);
}

/**
 * What is worked out for one report. The error map holds the report's own errors merged with those
 * of its single expense thread, and hasErrors tells whether that merged map has entries.
 */
interface GeneratedAttributes {
    doesReportHasViolations: boolean;
    hasViolationsToDisplayInLHN: boolean;
    hasAnyViolations: boolean;
    reportErrors: Errors;
    hasErrors: boolean;
    oneTransactionThreadReportID?: string;
    parentReportAction?: ReportAction;
    requiresAttention: boolean;
}

/**
 * The collections are optional; without reportActions, neither the report's own actions nor its
 * parent action can be found in them.
 */
interface AttributesParams {
    report: Report;
    chatReport?: Report;
    reportActions?: AllReportActions;
    transactionViolations?: AllTransactionViolations;
    isReportArchived?: boolean;
}

export function generateReportAttributes({
    report,
    chatReport,
    reportActions,
    transactionViolations,
    isReportArchived = false,
}: AttributesParams): GeneratedAttributes {
    const {REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
    const ownActions = reportActions?.[`${REPORT_ACTIONS}${report.reportID}`];
    // Looked up in the parent report's actions, since the message that opened a thread is stored
    // there and not in the thread.
    const parentReportAction = report.parentReportActionID
        ? reportActions?.[`${REPORT_ACTIONS}${report.parentReportID}`]?.[report.parentReportActionID]
        : undefined;
    const doesReportHasViolations = hasReportViolations(report.reportID);
    const hasViolationsToDisplayInLHN = shouldDisplayViolationsRBRInLHN(report, transactionViolations);
    const oneTransactionThreadReportID = findOneTransactionThreadReportID(report, chatReport, ownActions);
    // The thread of a report's only expense has no row of its own to say what was refused there
    const thread = getReport(oneTransactionThreadReportID);
    // The thread's errors are spread second, so they win where both maps share a key. Without a
    // thread the second spread adds nothing. The thread's actions come from the store, while the
    // report's own come from the arguments.
    const reportErrors = {
        ...getReportErrors(report, ownActions, isReportArchived),
        ...(thread && getReportErrors(thread, getAllReportActions(thread.reportID), isReportArchived)),
    };
    // Violations count as present when the list should display them, or when an unsettled report
    // submitted by the current user has some. The parent action found above is passed on to the
    // attention check, which uses it to notice a deleted task.
    return {
        doesReportHasViolations,
        hasViolationsToDisplayInLHN,
        hasAnyViolations: hasViolationsToDisplayInLHN || (!isSettled(report) && isCurrentUserSubmitter(report) && doesReportHasViolations),
        reportErrors,
        hasErrors: !isEmptyObject(reportErrors),
        oneTransactionThreadReportID,
        parentReportAction,
        requiresAttention: requiresAttentionFromCurrentUser(report, parentReportAction, isReportArchived),
    };
}

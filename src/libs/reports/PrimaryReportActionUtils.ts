import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {canBeKept} from '@src/libs/expenses/duplicates';
import {
    getAllTransactionViolations,
    getReportTransactions,
    getTransactionViolations,
    hasMissingScanFields,
    hasPendingRTERViolation,
    hasRejectedViolation,
    isBrokenConnectionViolation,
    isDuplicate,
    isOnHold,
    isTransactionPendingDelete,
} from '@src/libs/expenses/TransactionUtils';
import type {AllTransactionViolations} from '@src/libs/expenses/TransactionUtils';
import {getPolicy, isPolicyAdmin} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {TransactionViolations} from '@src/types/lodex/expenses/TransactionViolation';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {findTransactionMoneyRequestAction} from './ReportActionsUtils';
import * as ReportUtils from './ReportUtils';

/** The one thing that a report, its preview or an expense asks of the user now. */

const {PRIMARY_ACTIONS, REPORT_PREVIEW_ACTIONS, TRANSACTION_PRIMARY_ACTIONS} = CONST.REPORT;

export interface FullReportContext {
    report: Report;
    chatReport: Report | undefined;
    policy: Policy | undefined;
    transactions: readonly Transaction[];
    violations: AllTransactionViolations;
    reportActions: readonly ReportAction[];
    isArchived: boolean;
    invoiceReceiverPolicy?: Policy;
}

/** A screen hands in what it is redrawn for; the rest comes from the store. */
export type ReportContext = Pick<FullReportContext, 'report'> & Partial<FullReportContext>;

export function readReportContext({
    report,
    chatReport,
    policy,
    transactions,
    violations,
    reportActions,
    isArchived,
    invoiceReceiverPolicy,
}: ReportContext): FullReportContext {
    return {
        report,
        chatReport: chatReport ?? ReportUtils.getReport(report.chatReportID ?? report.parentReportID),
        policy: policy ?? getPolicy(report.policyID),
        transactions: (transactions ?? getReportTransactions(report.reportID)).filter(
            (transaction) => !isTransactionPendingDelete(transaction),
        ),
        violations: violations ?? getAllTransactionViolations(),
        reportActions: reportActions ?? Object.values(ReportUtils.getAllReportActions(report.reportID)),
        isArchived: isArchived ?? (ReportUtils.isReportArchived(report.reportID) || ReportUtils.isReportArchived(report.chatReportID)),
        invoiceReceiverPolicy,
    };
}

type Submittable = Pick<FullReportContext, 'report' | 'policy' | 'transactions' | 'violations' | 'isArchived'>;

/** Not before every rejection is marked as resolved. A held expense stays behind, so its own stops no other. */
export function canSubmitNow({report, policy, transactions, violations, isArchived}: Submittable): boolean {
    const isRejected = (transaction: Transaction) =>
        !isOnHold(transaction) &&
        hasRejectedViolation(violations[`${LODEXKEYS.DARUZUZION.TRANSACTION_VIOLATIONS}${transaction.transactionID}`]);
    return (
        ReportUtils.canSubmitReport(report, policy, transactions, violations, isArchived) &&
        ReportUtils.isAllowedToSubmitDraftExpenseReport(report, policy) &&
        !transactions.some(isRejected)
    );
}

/** Also what somebody submitted who has left since: then only the chat around the report is archived. */
export function canApproveNow({report, policy, transactions}: FullReportContext): boolean {
    return ReportUtils.canApproveIOU(report, policy, transactions);
}

/** Through the service, or at least by recording a payment made elsewhere. */
export function canPayNow({report, chatReport, policy, transactions, invoiceReceiverPolicy}: FullReportContext): boolean {
    return [false, true].some((isElsewhereOnly) =>
        ReportUtils.canIOUBePaid(report, chatReport, policy, transactions, isElsewhereOnly, undefined, invoiceReceiverPolicy),
    );
}

/** A payer may pay ahead of an approver, but is not asked to. */
function isAwaitingPayment(context: FullReportContext): boolean {
    const {report, policy} = context;
    const awaitsApproval =
        ReportUtils.isExpenseReport(report) &&
        ReportUtils.isProcessingReport(report) &&
        ReportUtils.getApprovalChain(policy, report).length > 0;
    return !awaitsApproval && canPayNow(context);
}

const isUnderWay = (report: Report | undefined) => ReportUtils.isOpenReport(report) || ReportUtils.isProcessingReport(report);

/** What looks like a duplicate asks for a look before its report goes on. */
export const isInDoubt = (transaction: Transaction, report: Report | undefined, violations: Parameters<typeof isDuplicate>[1]) =>
    isUnderWay(report) && isDuplicate(transaction, violations);

/** Whoever has left a workspace settles nothing there any more. */
const isPresentOwner = (report: Report | undefined) => ReportUtils.isReportOwner(report) && !ReportUtils.hasLeftWorkspaceOf(report);

/** Those whom the expenses of a report still concern. */
const isConcerned = (report: Report | undefined, policy: Policy | undefined) =>
    isPresentOwner(report) || ReportUtils.isReportManager(report) || isPolicyAdmin(policy);

/** Whether it is the user's own matter to end a hold: they began it, or it stands in the way of their draft. */
export function isOwnHold(
    report: Report | undefined,
    policy: Policy | undefined,
    transaction: Transaction,
    threadReportID: string | undefined,
): boolean {
    const hold = ReportUtils.getReportActionByID(threadReportID, transaction.comment?.hold ?? undefined);
    // Whoever approves a report may have passed it on since
    const isHolder = ReportUtils.isActionCreator(hold) && (ReportUtils.isIOUReport(report) || isConcerned(report, policy));
    return isHolder || (ReportUtils.isOpenReport(report) && isPresentOwner(report));
}

const maySettleDoubts = (report: Report | undefined, policy: Policy | undefined) => isUnderWay(report) && isConcerned(report, policy);

/** A receipt that waits for its card transaction, or can't meet it, can be declared as paid in cash. */
function mayMarkAsCash(report: Report | undefined, policy: Policy | undefined, violations: TransactionViolations): boolean {
    const isWaiting = hasPendingRTERViolation(violations) || violations.some(isBrokenConnectionViolation);
    return isWaiting && maySettleDoubts(report, policy);
}

const mayMarkAsResolved = (report: Report | undefined, policy: Policy | undefined, violations: TransactionViolations) =>
    hasRejectedViolation(violations) && (isPresentOwner(report) || isPolicyAdmin(policy));

interface ThreadContext {
    threadReportID: string | undefined;
    report: Report | undefined;
    policy: Policy | undefined;
    /** Those that the user sees. */
    violations: TransactionViolations;
    isFromReviewDuplicates?: boolean;
}

/** The main button in the thread of one expense. */
export function getTransactionThreadPrimaryAction(
    transaction: Transaction,
    {threadReportID, report, policy, violations, isFromReviewDuplicates}: ThreadContext,
): ValueOf<typeof TRANSACTION_PRIMARY_ACTIONS> | undefined {
    if (isOnHold(transaction) && !ReportUtils.isFinishedReport(report) && isOwnHold(report, policy, transaction, threadReportID)) {
        return TRANSACTION_PRIMARY_ACTIONS.REMOVE_HOLD;
    }
    const hasChoice = isFromReviewDuplicates ? canBeKept(transaction) : isDuplicate(transaction, violations);
    if (hasChoice && maySettleDoubts(report, policy)) {
        return isFromReviewDuplicates ? TRANSACTION_PRIMARY_ACTIONS.KEEP_THIS_ONE : TRANSACTION_PRIMARY_ACTIONS.REVIEW_DUPLICATES;
    }
    if (mayMarkAsCash(report, policy, violations)) {
        return TRANSACTION_PRIMARY_ACTIONS.MARK_AS_CASH;
    }
    return mayMarkAsResolved(report, policy, violations) ? TRANSACTION_PRIMARY_ACTIONS.MARK_AS_RESOLVED : undefined;
}

/** The next step on a report's way that is the user's to take. */
function getStep(context: FullReportContext) {
    const {report, policy, reportActions} = context;
    if (ReportUtils.isReportOwner(report) && canSubmitNow(context)) {
        return PRIMARY_ACTIONS.SUBMIT;
    }
    if (canApproveNow(context)) {
        return PRIMARY_ACTIONS.APPROVE;
    }
    if (isAwaitingPayment(context)) {
        return PRIMARY_ACTIONS.PAY;
    }
    return ReportUtils.isAwaitingExport(report, policy, reportActions) ? PRIMARY_ACTIONS.EXPORT_TO_ACCOUNTING : undefined;
}

/** The main button of a report. What stands in the way of its next step comes before that step. */
export function getReportPrimaryAction(given: ReportContext): ValueOf<typeof PRIMARY_ACTIONS> | undefined {
    const context = readReportContext(given);
    const {report, policy, transactions, violations, reportActions, isArchived} = context;
    const [only] = transactions;
    if (only && transactions.length === 1 && !isArchived) {
        const action = getTransactionThreadPrimaryAction(only, {
            threadReportID: findTransactionMoneyRequestAction(reportActions, only.transactionID)?.childReportID,
            report,
            policy,
            violations: getTransactionViolations(only, violations, report, policy),
        });
        if (action && action !== TRANSACTION_PRIMARY_ACTIONS.KEEP_THIS_ONE) {
            return action;
        }
    }
    const hasDuplicates = transactions.some((transaction) => isDuplicate(transaction, violations));
    return hasDuplicates && !isArchived && maySettleDoubts(report, policy) ? PRIMARY_ACTIONS.REVIEW_DUPLICATES : getStep(context);
}

/** Whether a report that is still under way has something to look at for its submitter or its approver. */
export function canReviewReport(given: ReportContext): boolean {
    const {report, policy, transactions, violations, isArchived} = readReportContext(given);
    const hasTurn = ReportUtils.isReportOwner(report) || (ReportUtils.isReportManager(report) && ReportUtils.isProcessingReport(report));
    const needsLook = (transaction: Transaction) =>
        hasMissingScanFields(transaction, report) ||
        getTransactionViolations(transaction, violations, report, policy).some(
            ({type, showInReview}) => showInReview ?? type !== CONST.VIOLATION_TYPES.NOTICE,
        );
    return (
        !isArchived && isUnderWay(report) && hasTurn && (ReportUtils.hasReportViolations(report.reportID) || transactions.some(needsLook))
    );
}

/** The button on a report's preview in a chat. */
export function getReportPreviewAction(given: ReportContext): ValueOf<typeof REPORT_PREVIEW_ACTIONS> {
    const context = readReportContext(given);
    const {report, transactions, isArchived} = context;
    const isEmpty = transactions.length === 0 && !report.total;
    if (
        isEmpty &&
        ReportUtils.isExpenseReport(report) &&
        ReportUtils.isReportOwner(report) &&
        ReportUtils.canAddTransaction(report, isArchived)
    ) {
        return REPORT_PREVIEW_ACTIONS.ADD_EXPENSE;
    }
    return canReviewReport(context) ? REPORT_PREVIEW_ACTIONS.REVIEW : (getStep(context) ?? REPORT_PREVIEW_ACTIONS.VIEW);
}

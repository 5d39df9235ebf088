/*
 * Decides whether the user may add expenses to a report and delete expenses, whole reports or
 * comments. canDeleteReportAction is the way in for a single entry: it asks canDeleteTransaction
 * about an expense in a report, canDeleteMoneyRequestReport about a report preview, and settles
 * comments itself. The answers rest on the report's state, on who owns it and on whether an
 * approver has passed it on. The order of the early returns matters: an always deletable expense
 * is let through before authorship is looked at.
 */
import CONST from '@src/constants/CONST';
import {getPolicy, isInstantSubmitEnabled, isPolicyAdmin, isSubmitAndClose} from '@src/libs/workspaces/PolicyUtils';
import {
    getLinkedTransactionID,
    isActionOfType,
    isMoneyRequestAction,
    isReportPreviewAction,
    isSplitBillAction,
    isTrackExpenseAction,
} from '@src/libs/reports/ReportActionsUtils';
import {canDeleteCardTransactionByLiabilityType, isAlwaysDeletable} from '@src/libs/expenses/TransactionUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {
    isClosedReport,
    isExpenseReport,
    isFinishedReport,
    isInvoiceReport,
    isIOUReport,
    isMoneyRequestReport,
    isOpenReport,
    isProcessingReport,
    isReportOwner,
    isSelfDM,
} from './kinds';
import {
    hasLeftWorkspaceOf,
    isActionCreator,
    isAwaitingFirstLevelApproval,
    isBoundToWorkspace,
    isCurrentUserSubmitter,
    isReportArchived,
} from './predicates';
import {getReport, getReportOrDraftReport} from './store';
import {isCreatedTaskReportAction} from './permissions';

/** What may be added to a report, and deleted from it, by the signed-in user. */

const {TYPE} = CONST.REPORT.ACTIONS;

/** Whether somebody has already passed the report on, which takes its expenses out of the submitter's hands. */
function isPastFirstApproval(report: Report | undefined, policy: Policy | undefined): boolean {
    // Without an approval mode, or with submit-and-close, the answer is false whatever state the
    // report is in.
    return !!policy?.approvalMode && !isSubmitAndClose(policy) && isProcessingReport(report) && !isAwaitingFirstLevelApproval(report);
}

/** Whether the user has deleted a report and the service is yet to hear of it. */
const isGoing = (report: Report | undefined) => report?.pendingFields?.preview === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE;

/** Of what the user has left in a workspace they take away drafts at most. */
const isLeftBehind = (report: Report | undefined) => hasLeftWorkspaceOf(report) && !isOpenReport(report);

export function canDeleteMoneyRequestReport(
    report: Report | undefined,
    reportTransactions: readonly Transaction[],
    reportActions: readonly ReportAction[],
    policy?: Policy,
): boolean {
    if (isGoing(report)) {
        return false;
    }
    // The length test is needed because every() is true for an empty list, which would let anybody
    // delete a report without expenses.
    if (reportTransactions.length > 0 && reportTransactions.every(isAlwaysDeletable)) {
        return true;
    }
    const [transaction] = reportTransactions;
    // Finds the entry linked to the first expense and asks whether the user made it. The guard on
    // transaction keeps a report without expenses from reading an ID of undefined.
    const isOwn = isActionCreator(
        reportActions.find((action) => !!transaction && getLinkedTransactionID(action) === transaction.transactionID),
    );
    const isUnderWay = isOpenReport(report) || isProcessingReport(report);
    const mayDeleteCard = canDeleteCardTransactionByLiabilityType(transaction);
    if (isSelfDM(report)) {
        return isOwn && mayDeleteCard;
    }
    if (isInvoiceReport(report)) {
        return isReportOwner(report) && isUnderWay;
    }
    if (isIOUReport(report)) {
        // With exactly one expense, isOwn speaks for the whole report; with two, the answer is
        // false.
        return reportTransactions.length === 1 && isOwn && isUnderWay;
    }
    // The card rule is applied here when the report holds a single expense; the tie to a workspace
    // blocks as soon as one expense has it.
    if (
        !isExpenseReport(report) ||
        isLeftBehind(report) ||
        (reportTransactions.length === 1 && !mayDeleteCard) ||
        reportTransactions.some(isBoundToWorkspace)
    ) {
        return false;
    }
    return isCurrentUserSubmitter(report) && isUnderWay && !isPastFirstApproval(report, policy);
}

/** Whether expenses can come to a report or leave it. */
export function canAddOrDeleteTransactions(report: Report | undefined, isArchived = false): boolean {
    if (!isMoneyRequestReport(report) || isArchived || (isClosedReport(report) && !isOpenReport(report))) {
        return false;
    }
    // Under instant submission a processing report takes changes only while it awaits its first
    // approval. Other reports go by whether they are finished.
    if (isInstantSubmitEnabled(getPolicy(report?.policyID)) && isProcessingReport(report)) {
        return isAwaitingFirstLevelApproval(report);
    }
    return !isFinishedReport(report);
}

const isPassedOn = (report: Report | undefined) => isExpenseReport(report) && isPastFirstApproval(report, getPolicy(report?.policyID));

/**
 * A report takes nothing more of its submitter's once its first approver has passed it on, or when they have left the workspace: then the
 * chat around it is archived.
 */
export function canAddTransaction(report: Report | undefined, isArchived?: boolean): boolean {
    // Being passed on stops the owner alone here, so somebody else may still add an expense.
    const isOutOfOwnHands = hasLeftWorkspaceOf(report) || (isReportOwner(report) && isPassedOn(report));
    return !isOutOfOwnHands && !isGoing(report) && canAddOrDeleteTransactions(report, isArchived);
}

/**
 * The default looks up the archived state at call time, and canDeleteReportAction relies on it.
 * Unlike adding, deleting from an expense report that was passed on is refused to everybody, not
 * just its owner.
 */
function canDeleteTransaction(report: Report | undefined, isArchived: boolean = isReportArchived(report?.reportID)): boolean {
    if (isInvoiceReport(report)) {
        return isReportOwner(report) && (isOpenReport(report) || isProcessingReport(report));
    }
    return canAddOrDeleteTransactions(report, isArchived) && !isPassedOn(report) && !isLeftBehind(report);
}

export function canDeleteReportAction(
    reportAction: ReportAction | undefined,
    reportID: string | undefined,
    transaction: Transaction | undefined,
    transactions?: Record<string, Transaction | undefined>,
    childReportActions?: Record<string, ReportAction | undefined>,
): boolean {
    if (isAlwaysDeletable(transaction)) {
        return true;
    }
    const report = getReportOrDraftReport(reportID);
    if (isMoneyRequestAction(reportAction)) {
        // Split bills and other people's expenses stop here, so authorship is settled for the
        // lines below.
        if (isSplitBillAction(reportAction) || !isActionCreator(reportAction)) {
            return false;
        }
        const mayDeleteCard = canDeleteCardTransactionByLiabilityType(transaction);
        // In a report both its state and the card rule must allow the deletion. Elsewhere a
        // tracked expense needs just the card rule, and other expenses need nothing beyond
        // authorship.
        return isMoneyRequestReport(report) || isInvoiceReport(report)
            ? canDeleteTransaction(report) && mayDeleteCard
            : !isTrackExpenseAction(reportAction) || mayDeleteCard;
    }
    if (report && isReportPreviewAction(reportAction)) {
        const childReport = getReport(reportAction.childReportID);
        // The preview stands for the report behind it, so the transactions and actions passed in
        // must be those of that child report. Left out, they count as empty lists.
        return canDeleteMoneyRequestReport(
            childReport,
            Object.values(transactions ?? {}).filter((entry) => entry !== undefined),
            Object.values(childReportActions ?? {}).filter((entry) => entry !== undefined),
            getPolicy(childReport?.policyID),
        );
    }
    // A comment whose deletion is already pending counts as protected, so it is not offered for
    // deletion again.
    const isProtected =
        !isActionOfType(reportAction, TYPE.ADD_COMMENT) ||
        reportAction.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE ||
        isCreatedTaskReportAction(reportAction) ||
        reportAction.actorAccountID === CONST.ACCOUNT_ID.VALETOR;
    if (isProtected) {
        return false;
    }
    const policy = getPolicy(report?.policyID);
    // An admin may also delete other people's comments, provided the report is found and the
    // workspace is not a personal one.
    return isActionCreator(reportAction) || (!!report && policy?.type !== CONST.POLICY.TYPE.PERSONAL && isPolicyAdmin(policy));
}

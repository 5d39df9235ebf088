/*
 * Decides which entries the menus of a report, of a single expense and of an export offer to the
 * current user. Each menu is a list of pairs of an action and a condition, and a filter keeps the
 * actions whose condition holds. The report menu first completes its context and asks for the
 * primary action, then leaves out paying, submitting, approving and removing a hold where the main
 * button has them already. Hold, reject, split and merge are judged by helpers that the report
 * menu and the expense menu share.
 */
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getChildTransactions} from '@src/libs/expenses/getChildTransactions';
import {
    getCurrency,
    getOriginalTransactionWithSplitInfo,
    getTransaction,
    getTransactionDetails,
    hasTransactionErrors,
    isOnHold,
    isPendingCardTransaction,
    isReceiptBeingScanned,
} from '@src/libs/expenses/TransactionUtils';
import {Permissions} from '@src/libs/people/Permissions';
import {getActivePolicies, isInstantSubmitEnabled, isPolicyAdmin, isPolicyMember, isSubmitAndClose} from '@src/libs/workspaces/PolicyUtils';
import type {ExportTemplate} from '@src/types/lodex/expenses/ExportTemplate';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {canApproveNow, canPayNow, canSubmitNow, getReportPrimaryAction, isOwnHold, readReportContext} from './PrimaryReportActionUtils';
import type {FullReportContext, ReportContext} from './PrimaryReportActionUtils';
import {
    findTransactionMoneyRequestAction,
    getOriginalMessage,
    isMoneyRequestAction,
    isPayAction,
    isReimbursementQueuedAction,
} from './ReportActionsUtils';
import * as ReportUtils from './ReportUtils';

/** What the "More" menu of a report or of one expense offers, in the order of the menu. */

const {EXPORT_OPTIONS, PRIMARY_ACTIONS, SECONDARY_ACTIONS, STATUS_NUM, TRANSACTION_SECONDARY_ACTIONS} = CONST.REPORT;

type MaybeReport = Report | undefined;
type MaybePolicy = Policy | undefined;

/**
 * Keeps the order given and drops what is not offered: [A, true], [B, false], [C, true] gives A,
 * C.
 */
const offered = <Action>(offers: ReadonlyArray<readonly [action: Action, isOffered: boolean]>): Action[] =>
    offers.flatMap(([action, isOffered]) => (isOffered ? [action] : []));

/**
 * None and several both give undefined, so whatever needs a single expense can test for that
 * alone.
 */
const getOnly = (transactions: readonly Transaction[]) => (transactions.length === 1 ? transactions[0] : undefined);

/** Where reports are closed as soon as they have an expense, one that owes nobody anything is over and done with. */
function isClosedAtOnce(transactions: readonly Transaction[], policy: MaybePolicy): boolean {
    // The test on all expenses also holds for an empty list, so a report without expenses counts
    // as well. An expense whose reimbursable is undefined does not pass, since the comparison is
    // with false itself.
    return isInstantSubmitEnabled(policy) && isSubmitAndClose(policy) && transactions.every(({reimbursable}) => reimbursable === false);
}

function getHoldRights(
    report: MaybeReport,
    transaction: Transaction | undefined,
    reportAction: ReportAction | undefined,
    policy: MaybePolicy,
) {
    // The hold field of the expense serves as an action ID, looked up in the report that the
    // expense's action names as its child.
    const holdAction = ReportUtils.getReportActionByID(reportAction?.childReportID, transaction?.comment?.hold ?? undefined);
    return ReportUtils.canHoldUnholdReportAction(report, reportAction, holdAction, transaction, policy);
}

function isHoldAction(
    report: MaybeReport,
    transaction: Transaction | undefined,
    reportAction: ReportAction | undefined,
    policy: MaybePolicy,
): boolean {
    // On an open report the hold is for its owner or the creator of the expense's action; once the
    // report is processing, the hold rights alone decide.
    const mayHoldDraft =
        ReportUtils.isOpenReport(report) && (ReportUtils.isReportOwner(report) || ReportUtils.isActionCreator(reportAction));
    return (
        ReportUtils.isMoneyRequestReport(report) &&
        getHoldRights(report, transaction, reportAction, policy).canHoldRequest &&
        (mayHoldDraft || ReportUtils.isProcessingReport(report))
    );
}

/** Whether the user may send expenses of a submitted report back to their owner. */
export function canRejectReportAction(login: string, report: MaybeReport, policy: MaybePolicy): boolean {
    const isEnabled = Permissions.isBetaEnabled(
        CONST.BETAS.NEWDECK_REJECT,
        Lodex.getCached(LODEXKEYS.BETAS),
        Lodex.getCached(LODEXKEYS.BETA_CONFIGURATION),
    );
    // The manager need not be an admin of the workspace, nor the admin the manager.
    const isResponsible = ReportUtils.isReportManager(report) || isPolicyAdmin(policy, login);
    return isEnabled && isResponsible && ReportUtils.isExpenseReport(report) && ReportUtils.isProcessingReport(report);
}

export function isSplitAction(
    report: MaybeReport,
    transactions: readonly Transaction[],
    originalTransaction: Transaction | undefined,
    policy: MaybePolicy,
): boolean {
    // Several expenses or none end it here. The checks then run from the expense to the report,
    // the workspace and last the user's role.
    const transaction = getOnly(transactions);
    if (!transaction || isPendingCardTransaction(transaction) || isReceiptBeingScanned(transaction) || hasTransactionErrors(transaction)) {
        return false;
    }
    // An amount of 0 or none leaves nothing to divide, and a bill split is left out as well.
    if (!getTransactionDetails(transaction)?.amount || getOriginalTransactionWithSplitInfo(transaction, originalTransaction).isBillSplit) {
        return false;
    }
    // Parts that are in several currencies by now have no sum to spread anew.
    if (new Set(getChildTransactions(undefined, undefined, transaction.comment?.originalTransactionID).map(getCurrency)).size > 1) {
        return false;
    }
    // Compares by number, so this relies on the statuses after CLOSED having greater numbers. A
    // missing status counts as 0.
    if (!ReportUtils.isExpenseReport(report) || (report?.statusNum ?? 0) >= STATUS_NUM.CLOSED || isClosedAtOnce(transactions, policy)) {
        return false;
    }
    if (!isPolicyMember(policy, ReportUtils.getCurrentUserEmail()) || !policy?.isPolicyExpenseChatEnabled) {
        return false;
    }
    const isOwner = ReportUtils.isReportOwner(report);
    // An admin may split at any of the remaining stages. Anyone else has to be the owner while the
    // report is open; after that it takes the manager, or the owner as long as the first approval
    // is awaited.
    return (
        isPolicyAdmin(policy) ||
        (ReportUtils.isOpenReport(report)
            ? isOwner
            : ReportUtils.isReportManager(report) || (isOwner && ReportUtils.isAwaitingFirstLevelApproval(report)))
    );
}

function isMergeAction(report: MaybeReport, transactions: readonly Transaction[], policy: MaybePolicy): boolean {
    const transaction = getOnly(transactions);
    if (!report || !transaction || ReportUtils.isIOUReport(report) || isReceiptBeingScanned(transaction)) {
        return false;
    }
    // A negative amount rules merging out, while 0 and a missing amount pass.
    if ((getTransactionDetails(transaction, undefined, policy, true)?.amount ?? 0) < 0) {
        return false;
    }
    // In the self chat nothing more is asked; elsewhere a report that closes at once is refused
    // before its eligibility is looked up.
    return (
        ReportUtils.isSelfDM(report) ||
        (!isClosedAtOnce(transactions, policy) && ReportUtils.isMoneyRequestReportEligibleForMerge(report.reportID, isPolicyAdmin(policy)))
    );
}

// oxlint-disable-next-line eslint/max-params -- called like this by others
export function getSecondaryTransactionThreadActions(
    login: string,
    report: MaybeReport,
    transaction: Transaction,
    reportAction: ReportAction | undefined,
    originalTransaction: Transaction | undefined,
    policy: MaybePolicy,
    threadReport?: Report,
): Array<ValueOf<typeof TRANSACTION_SECONDARY_ACTIONS>> {
    const {DELETE, HOLD, MERGE, REJECT, REMOVE_HOLD, SPLIT, VIEW_DETAILS} = TRANSACTION_SECONDARY_ACTIONS;
    // Whose own matter the hold is finds its removal on the main button.
    const isHeldByOther = !!threadReport && isOnHold(transaction) && !isOwnHold(report, policy, transaction, threadReport.reportID);
    // The single expense goes in as a list of one, as split, merge and delete work on lists.
    return offered([
        [HOLD, isHoldAction(report, transaction, reportAction, policy)],
        [REMOVE_HOLD, isHeldByOther && isPolicyAdmin(policy)],
        [REJECT, canRejectReportAction(login, report, policy)],
        [SPLIT, isSplitAction(report, [transaction], originalTransaction, policy)],
        [MERGE, isMergeAction(report, [transaction], policy)],
        [VIEW_DETAILS, true],
        [DELETE, ReportUtils.canDeleteMoneyRequestReport(report, [transaction], reportAction ? [reportAction] : [], policy)],
    ]);
}

export function getSecondaryExportReportActions(
    report: MaybeReport,
    policy: MaybePolicy,
    exportTemplates: readonly ExportTemplate[] = [],
): string[] {
    // The CSV download is offered in any case, so the result is never empty. Template names follow
    // the fixed options in the same list of strings, in the order given.
    const options = offered([
        [EXPORT_OPTIONS.EXPORT_TO_INTEGRATION, ReportUtils.canExportToIntegration(report, policy)],
        [EXPORT_OPTIONS.MARK_AS_EXPORTED, ReportUtils.canMarkAsExported(report, policy)],
        [EXPORT_OPTIONS.DOWNLOAD_CSV, true],
    ]);
    return [...options, ...exportTemplates.map(({name}) => name)];
}

/**
 * Only a payment that the payer merely recorded, or one that still waits for a bank account, can be taken back, and none of a workspace that
 * is gone: there nobody could pay again.
 */
function isCancelPaymentAction({report, policy, reportActions}: FullReportContext): boolean {
    const session = {email: ReportUtils.getCurrentUserEmail(), accountID: ReportUtils.getCurrentUserAccountID()};
    if (!ReportUtils.isExpenseReport(report) || !policy || !ReportUtils.isPayer(session, report, true, policy)) {
        return false;
    }
    // A payment that had to wait for a bank account may have left without an entry of its own.
    const lastPayment = reportActions
        .filter((action) => isPayAction(action) || isReimbursementQueuedAction(action))
        .toSorted((one, other) => (one.created < other.created ? -1 : 1))
        .at(-1);
    // Only the newest entry counts: a payment recorded as made elsewhere, but followed by one of
    // another type, no longer makes this true.
    const isRecordedOnly =
        isMoneyRequestAction(lastPayment) && getOriginalMessage(lastPayment)?.paymentType === CONST.IOU.PAYMENT_TYPE.ELSEWHERE;
    // Waiting for a bank account is enough by itself; a settled report also needs its last payment
    // to be a recorded one.
    return !!report.isWaitingOnBankAccount || (ReportUtils.isSettled(report) && isRecordedOnly);
}

/** What was left behind in a workspace, or outlives it, can still be taken to another one that has its submitter as a member. */
function isChangeWorkspaceAction({report, policy, reportActions, isArchived}: FullReportContext): boolean {
    const login = ReportUtils.getCurrentUserEmail();
    const submitter = ReportUtils.getDetailsOfAccount(report.ownerAccountID)?.login ?? '';
    // Membership of the submitter is asked only for an archived report; for a live one, any other
    // active workspace with expense chats will do.
    const hasOther = getActivePolicies(Lodex.getCached(LODEXKEYS.DARUZUZION.POLICY), login).some(
        (other) => other.id !== report.policyID && other.isPolicyExpenseChatEnabled && (!isArchived || isPolicyMember(other, submitter)),
    );
    // Once exported, a report stays where it is, whatever other workspaces there are.
    return (
        hasOther &&
        !ReportUtils.isInvoiceReport(report) &&
        ReportUtils.canEditReportPolicy(report, policy) &&
        !ReportUtils.isExported(reportActions)
    );
}

export function getSecondaryReportActions(given: ReportContext): Array<ValueOf<typeof SECONDARY_ACTIONS>> {
    const context = readReportContext(given);
    const {report, policy, transactions, reportActions, isArchived} = context;
    // The same completed context goes to the primary action and to the conditions below, so both
    // judge the same report and expenses.
    const primary = getReportPrimaryAction(context);
    const transaction = getOnly(transactions);
    const reportAction = findTransactionMoneyRequestAction(reportActions, transaction?.transactionID);
    const [isOwner, isAdmin] = [ReportUtils.isReportOwner(report), isPolicyAdmin(policy)];
    const isLive = ReportUtils.isExpenseReport(report) && !isArchived;
    const isProcessing = isLive && ReportUtils.isProcessingReport(report);
    // A payment that waits for a bank account blocks unapproving; cancelling it stays open to a
    // payer.
    const isApproved = isLive && ReportUtils.isReportApproved(report) && !report.isWaitingOnBankAccount;
    // Where submitting closes a report, there is no approval to undo or to hand to another
    // approver.
    const hasApprovals = !isSubmitAndClose(policy);
    // Also what somebody submitted who has left since
    const awaitsApproval = ReportUtils.isExpenseReport(report) && ReportUtils.isProcessingReport(report) && hasApprovals;
    // Retracting is the owner's way back from processing, reopening the admin's way back from
    // closed; neither is offered on an archived report. Reject asks for a single expense here,
    // while split and merge check that themselves. Export, PDF and details are unconditional.
    return offered([
        [SECONDARY_ACTIONS.PAY, primary !== PRIMARY_ACTIONS.PAY && canPayNow(context)],
        [SECONDARY_ACTIONS.ADD_EXPENSE, isOwner && ReportUtils.canAddTransaction(report, isArchived)],
        [SECONDARY_ACTIONS.SUBMIT, primary !== PRIMARY_ACTIONS.SUBMIT && canSubmitNow(context)],
        [SECONDARY_ACTIONS.APPROVE, primary !== PRIMARY_ACTIONS.APPROVE && canApproveNow(context)],
        [SECONDARY_ACTIONS.UNAPPROVE, isApproved && hasApprovals && (isAdmin || ReportUtils.isReportManager(report))],
        [SECONDARY_ACTIONS.CANCEL_PAYMENT, isCancelPaymentAction(context)],
        [SECONDARY_ACTIONS.RETRACT, isProcessing && isOwner && !isInstantSubmitEnabled(policy)],
        [SECONDARY_ACTIONS.REOPEN, isLive && isAdmin && ReportUtils.isClosedReport(report)],
        [SECONDARY_ACTIONS.HOLD, isHoldAction(report, transaction, reportAction, policy)],
        [
            SECONDARY_ACTIONS.REMOVE_HOLD,
            primary !== PRIMARY_ACTIONS.REMOVE_HOLD && getHoldRights(report, transaction, reportAction, policy).canUnholdRequest,
        ],
        [SECONDARY_ACTIONS.REJECT, !!transaction && canRejectReportAction(ReportUtils.getCurrentUserEmail(), report, policy)],
        [SECONDARY_ACTIONS.SPLIT, isSplitAction(report, transactions, getTransaction(transaction?.comment?.originalTransactionID), policy)],
        [SECONDARY_ACTIONS.MERGE, isMergeAction(report, transactions, policy)],
        [SECONDARY_ACTIONS.EXPORT, true],
        [SECONDARY_ACTIONS.DOWNLOAD_PDF, true],
        [SECONDARY_ACTIONS.CHANGE_WORKSPACE, isChangeWorkspaceAction(context)],
        [SECONDARY_ACTIONS.CHANGE_APPROVER, awaitsApproval && isAdmin],
        [SECONDARY_ACTIONS.VIEW_DETAILS, true],
        [SECONDARY_ACTIONS.DELETE, ReportUtils.canDeleteMoneyRequestReport(report, transactions, reportActions, policy)],
    ]);
}

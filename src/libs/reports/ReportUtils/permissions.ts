/*
 * Decides what the signed-in user may do with an expense, a message or a whole report, from the
 * user's role, the kind of report and how far it has got. Editing is layered: the check for a
 * single field, and the one for a message that holds an expense, first ask whether the expense can
 * be edited at all. Within a check the order matters, since early refusals keep later grants to
 * admins and managers from applying. Records that a caller does not pass are looked up when
 * needed, and no answers are stored. One function opens a page instead of answering.
 */
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {isReportMessageAttachment} from '@src/libs/reports/isReportMessageAttachment';
import Log from '@src/libs/diagnostics/Log';
import Navigation from '@src/libs/Navigation/Navigation';
import {Permissions} from '@src/libs/people/Permissions';
import {getPolicy, isPendingDeletePolicy, isPolicyAdmin} from '@src/libs/workspaces/PolicyUtils';
import {
    getLinkedTransactionID,
    getOriginalMessage,
    getReportActionMessage,
    isActionOfType,
    isDeletedAction,
    isDeletedParentAction,
    isMoneyRequestAction,
    isSentMoneyReportAction,
} from '@src/libs/reports/ReportActionsUtils';
import {
    areAmountAndDateLocked,
    getReportTransactions,
    getTransaction,
    isDistanceRequest,
    isManualDistanceRequest,
    isOnHold,
    isPerDiemRequest,
    isReceiptBeingScanned,
    isUnreported,
} from '@src/libs/expenses/TransactionUtils';
import type {OutstandingReportsByPolicyID} from '@src/types/lodex/Derived';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {
    isClosedReport,
    isExpenseReport,
    isFinishedReport,
    isInvoiceReport,
    isIOUReport,
    isMoneyRequestReport,
    isOpenReport,
    isProcessingReport,
    isReportApproved,
    isReportManager,
    isReportOwner,
    isSettled,
} from './kinds';
import {isReportOutstanding} from './money/payment';
import {
    hasLeftWorkspaceOf,
    isActionCreator,
    isAuditor,
    isAwaitingFirstLevelApproval,
    isBoundToWorkspace,
    isCurrentUserSubmitter,
    isTrackExpenseReport,
} from './predicates';
import {getAllReportActions, getReport, getReportOrDraftReport} from './store';

/** What the signed-in user may do with expenses, messages and reports. */

const {TYPE} = CONST.REPORT.ACTIONS;
const {EDIT_REQUEST_FIELD} = CONST;
type EditRequestField = ValueOf<typeof EDIT_REQUEST_FIELD>;

/**
 * Gives undefined when the action links to no transaction that can be found; the edit check then
 * refuses.
 */
function getLinkedTransaction(reportAction: ReportAction | undefined): Transaction | undefined {
    return getTransaction(getLinkedTransactionID(reportAction));
}

/**
 * The default for linkedTransaction also applies when a caller passes undefined, so the field
 * check below can hand on its own optional argument as it is.
 */
export function canEditMoneyRequest(
    reportAction: ReportAction | undefined,
    isInvoiceLocked = false,
    report?: Report,
    policy?: Policy,
    linkedTransaction: Transaction | undefined = getLinkedTransaction(reportAction),
): boolean {
    if (!isMoneyRequestAction(reportAction) || isDeletedAction(reportAction)) {
        return false;
    }
    const message = getOriginalMessage(reportAction);
    const {CREATE, TRACK} = CONST.IOU.REPORT_ACTION_TYPE;
    // Of the money actions only created and tracked expenses, and money sent directly, can be
    // edited. Other types, such as a plain payment, are refused.
    const isEditableType = message?.type === CREATE || message?.type === TRACK || isSentMoneyReportAction(reportAction);
    // An expense that is still being added may be edited, but not once the adding has brought
    // errors.
    const hasFailed = linkedTransaction?.pendingAction === 'add' && !isEmptyObject(linkedTransaction.errors);
    if (!isEditableType || !linkedTransaction?.transactionID || hasFailed) {
        return false;
    }
    const isOwn = isActionCreator(reportAction);
    // Without a report there is no manager or admin to ask: only a tracked expense passes, and
    // only for its creator.
    if (!message?.IOUReportID) {
        return message?.type === TRACK && isOwn;
    }
    const moneyReport = report ?? getReportOrDraftReport(message.IOUReportID);
    // Settled before any look at the workspace, so being an admin or the manager gives no extra
    // rights on an IOU report.
    if (isIOUReport(moneyReport)) {
        return isProcessingReport(moneyReport) && isOwn;
    }
    // Has to come before the grant below, which would otherwise let the manager of an invoice edit
    // it.
    if (isInvoiceReport(moneyReport) && (isReportManager(moneyReport) || isInvoiceLocked)) {
        return false;
    }
    const workspace = policy ?? getPolicy(moneyReport?.policyID);
    // Holds in whatever state the report is. The limits for approved and settled reports are set
    // per field in canEditFieldOfMoneyRequest.
    if (isPolicyAdmin(workspace) || isReportManager(moneyReport)) {
        return true;
    }
    // The invoices of whoever looks after the workspace no more are its owner's
    if (hasLeftWorkspaceOf(moneyReport) || (isInvoiceReport(moneyReport) && !isReportOwner(moneyReport))) {
        return false;
    }
    // Here the stage of approval alone decides, and who created the expense no longer counts: once
    // the report is past its first approver, the submitter can't edit.
    if (workspace?.type === CONST.POLICY.TYPE.CORPORATE && isProcessingReport(moneyReport) && isCurrentUserSubmitter(moneyReport)) {
        return isAwaitingFirstLevelApproval(moneyReport);
    }
    return !isFinishedReport(moneyReport) && isOwn;
}

/** Fields whose change other people have to agree with once a report is on its way. */
const RESTRICTED_FIELDS = new Set<EditRequestField>([
    EDIT_REQUEST_FIELD.AMOUNT,
    EDIT_REQUEST_FIELD.CURRENCY,
    EDIT_REQUEST_FIELD.MERCHANT,
    EDIT_REQUEST_FIELD.DATE,
    EDIT_REQUEST_FIELD.RECEIPT,
    EDIT_REQUEST_FIELD.DISTANCE,
    EDIT_REQUEST_FIELD.DISTANCE_RATE,
    EDIT_REQUEST_FIELD.REIMBURSABLE,
    EDIT_REQUEST_FIELD.REPORT,
]);

/** The reports of an owner that can still take expenses, in one workspace or in all. */
export function getOutstandingReportsForUser(
    policyID: string | undefined,
    ownerAccountID: number | undefined,
    outstandingReportsByPolicyID: OutstandingReportsByPolicyID | undefined,
): Report[] {
    // A workspace without an entry gives a list with undefined in it, which the next line reads as
    // no reports.
    const reports = policyID ? [outstandingReportsByPolicyID?.[policyID]] : Object.values(outstandingReportsByPolicyID ?? {});
    return reports.flatMap((byKey) => Object.values(byKey ?? {})).filter((report) => report.ownerAccountID === ownerAccountID);
}

/**
 * Says whether the expense may leave its present report. The caller has already made sure that it
 * can be edited and that the report is neither settled nor approved.
 */
function canMoveToAnotherReport(
    transaction: Transaction | undefined,
    report: Report | undefined,
    isAdmin: boolean,
    outstandingReportsByPolicyID: OutstandingReportsByPolicyID | undefined,
): boolean {
    if (isUnreported(transaction)) {
        return true;
    }
    if (isIOUReport(report)) {
        return false;
    }
    const ownReportsOf = (policyID?: string) =>
        getOutstandingReportsForUser(policyID, report?.ownerAccountID, outstandingReportsByPolicyID);
    // An invoice needs at least one outstanding report of the same owner in the same workspace.
    if (isInvoiceReport(report)) {
        return ownReportsOf(report?.policyID).length > 0;
    }
    if (!isReportOutstanding(report, report?.policyID)) {
        return false;
    }
    // Somebody else's open report is left to admins. Its manager is turned away here, although the
    // last line would let them through.
    if (isOpenReport(report) && !isCurrentUserSubmitter(report)) {
        return isAdmin;
    }
    // Called without a workspace, so the owner's outstanding reports in all of them count. Two are
    // enough by themselves; with fewer the user has to be the owner, an admin or the manager.
    return ownReportsOf().length > 1 || isReportOwner(report) || isAdmin || isReportManager(report);
}

// oxlint-disable-next-line eslint/max-params -- called like this by others
export function canEditFieldOfMoneyRequest(
    reportAction: ReportAction | undefined,
    fieldToEdit: EditRequestField,
    isReceiptForActorOnly = false,
    isInvoiceLocked = false,
    outstandingReportsByPolicyID?: OutstandingReportsByPolicyID,
    linkedTransaction?: Transaction,
    moneyReport?: Report,
    policy?: Policy,
): boolean {
    // The general check goes first, so what follows can only narrow its answer, never widen it.
    if (
        !isMoneyRequestAction(reportAction) ||
        !canEditMoneyRequest(reportAction, isInvoiceLocked, moneyReport, policy, linkedTransaction)
    ) {
        return false;
    }
    const report = moneyReport ?? getReport(getOriginalMessage(reportAction)?.IOUReportID);
    const {AMOUNT, CURRENCY, DATE, DISTANCE_RATE, MERCHANT, RECEIPT, REIMBURSABLE, REPORT, TAX_AMOUNT, TAX_RATE} = EDIT_REQUEST_FIELD;
    // Once a workspace is gone there is no rate to choose, nor one that says how much tax there may be
    const needsRates = fieldToEdit === DISTANCE_RATE || fieldToEdit === TAX_RATE || fieldToEdit === TAX_AMOUNT;
    if (needsRates && isExpenseReport(report) && !(policy ?? getPolicy(report?.policyID))) {
        return false;
    }
    // Fields outside the set, such as the tax rate, need no more than the checks so far, even on
    // an approved report.
    if (!RESTRICTED_FIELDS.has(fieldToEdit)) {
        return true;
    }
    const transaction = linkedTransaction ?? getLinkedTransaction(reportAction);
    const isMoneyField = fieldToEdit === AMOUNT || fieldToEdit === CURRENCY;
    // Binds admins and managers too. Locked amounts and dates leave the other restricted fields,
    // such as the merchant, open to the checks below.
    if (isSettled(report) || isReportApproved(report) || ((isMoneyField || fieldToEdit === DATE) && areAmountAndDateLocked(transaction))) {
        return false;
    }
    const isAdmin = isExpenseReport(report) && isPolicyAdmin(policy ?? getPolicy(report?.policyID));
    const isOwn = isActionCreator(reportAction);
    // Roles of admin and manager count on expense reports only. On other kinds, and without a
    // report, just the creator is responsible.
    const isResponsible = isAdmin || (isExpenseReport(report) && isReportManager(report)) || isOwn;
    if (fieldToEdit === REIMBURSABLE) {
        return !isClosedReport(report) && isResponsible;
    }
    // Must stand before the test for per diem and the last line, which ask for less: the amount of
    // a distance expense takes a creator, manager or admin.
    if (isMoneyField && isDistanceRequest(transaction)) {
        return isResponsible;
    }
    if ((isMoneyField || fieldToEdit === MERCHANT) && isPerDiemRequest(transaction)) {
        return false;
    }
    if (fieldToEdit === RECEIPT) {
        // A distance expense has a receipt that can be replaced only if the distance was entered
        // by hand.
        const hasReceiptOfItsOwn = !isDistanceRequest(transaction) || isManualDistanceRequest(transaction);
        const canHaveAnother = !isInvoiceReport(report) && !isReceiptBeingScanned(transaction) && !isPerDiemRequest(transaction);
        // The flag narrows the circle from those responsible to the creator alone, so even an
        // admin is then refused.
        return canHaveAnother && hasReceiptOfItsOwn && (isReceiptForActorOnly ? isOwn : isResponsible);
    }
    if (fieldToEdit === DISTANCE_RATE) {
        return isDistanceRequest(transaction) && isExpenseReport(report);
    }
    if (fieldToEdit === REPORT) {
        return canMoveToAnotherReport(transaction, report, isAdmin, outstandingReportsByPolicyID);
    }
    // What is left is the date, the distance, the merchant, and the amount and currency of
    // ordinary expenses. On a report the general check was enough; an unreported one is its
    // creator's alone.
    return !isUnreported(transaction) || isOwn;
}

/** Whether a comment stands for a task. */
export function isCreatedTaskReportAction(reportAction: ReportAction | undefined): boolean {
    return isActionOfType(reportAction, TYPE.ADD_COMMENT) && !!getReportActionMessage(reportAction)?.taskReportID;
}

/**
 * Only the author may edit, whatever role somebody else has. Comments and money actions qualify,
 * and a money action has to pass canEditMoneyRequest as well.
 */
export function canEditReportAction(reportAction: ReportAction | undefined): boolean {
    if (!reportAction || !isActionCreator(reportAction) || !isActionOfType(reportAction, TYPE.ADD_COMMENT, TYPE.IOU)) {
        return false;
    }
    // An attachment that exists only locally so far is recognised by its flags, in addition to the
    // test on the message itself.
    const isNewAttachment = !!reportAction.isOptimisticAction && (reportAction.isAttachmentOnly || reportAction.isAttachmentWithText);
    return (
        (!isMoneyRequestAction(reportAction) || canEditMoneyRequest(reportAction)) &&
        !isReportMessageAttachment(getReportActionMessage(reportAction)) &&
        !isNewAttachment &&
        !isDeletedAction(reportAction) &&
        !isCreatedTaskReportAction(reportAction) &&
        reportAction.pendingAction !== CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE
    );
}

/**
 * Both can be false, but never both true, since one needs an expense that is on hold and the other
 * one that is not.
 */
interface HoldPermissions {
    canHoldRequest: boolean;
    canUnholdRequest: boolean;
}

/**
 * Works from the records passed in. The hold action is needed to tell who placed the hold; without
 * it nobody counts as the holder.
 */
export function canHoldUnholdReportAction(
    report: Report | undefined,
    reportAction: ReportAction | undefined,
    holdReportAction: ReportAction | undefined,
    transaction: Transaction | undefined,
    policy: Policy | undefined,
): HoldPermissions {
    if (!report || !isMoneyRequestAction(reportAction) || isInvoiceReport(report)) {
        return {canHoldRequest: false, canUnholdRequest: false};
    }
    // Shared by both answers: a finished report, a deleted parent or a workspace that the user has
    // left rules out either step.
    const mayChange = !isFinishedReport(report) && !isDeletedParentAction(reportAction) && !hasLeftWorkspaceOf(report);
    const isHeld = isOnHold(transaction);
    const isOwn = isActionCreator(reportAction);
    const isHolder = isActionCreator(holdReportAction);
    const isManager = isMoneyRequestReport(report) && isReportManager(report);
    const isTracked = isTrackExpenseReport(report);
    const isAdmin = isPolicyAdmin(policy);
    // On an IOU report anyone passes this test, but the final one still asks that the report is
    // processing or the expense is the user's own.
    const mayHold = isIOUReport(report) || (!isTracked && (isAdmin || isOwn || isManager));
    // What was held on a report that its submitter has taken back could never be submitted again
    const isOwnToUnhold = isOwn && (isHolder || isOpenReport(report));
    // On an IOU report only the one who placed the hold can lift it, while elsewhere admins and
    // managers can lift anyone's.
    const mayUnhold = isIOUReport(report) ? isHolder : !isTracked && (isAdmin || isOwnToUnhold || isManager);
    // Holding asks for more than lifting. On an open report an admin can't hold an expense that
    // somebody else created, as it is neither processing nor their own, yet may release one that
    // is held. A receipt still being scanned blocks only the hold.
    return {
        canHoldRequest: mayChange && !isHeld && mayHold && !isReceiptBeingScanned(transaction) && (isProcessingReport(report) || isOwn),
        canUnholdRequest: mayChange && isHeld && mayUnhold,
    };
}

/** Asks for the reason before an expense goes back to its owner. */
export function rejectMoneyRequestReason(reportAction: ReportAction | undefined): void {
    const isAllowed = Permissions.isBetaEnabled(
        CONST.BETAS.NEWDECK_REJECT,
        Lodex.getCached(LODEXKEYS.BETAS),
        Lodex.getCached(LODEXKEYS.BETA_CONFIGURATION),
    );
    if (!isAllowed || !isMoneyRequestAction(reportAction)) {
        return;
    }
    const {IOUTransactionID: transactionID, IOUReportID: reportID} = getOriginalMessage(reportAction) ?? {};
    // The route needs both IDs, so a lack of either is logged and no page opens.
    if (!transactionID || !reportID) {
        Log.warn('Missing transactionID and reportID for the rejection of an expense', {transactionID, reportID});
        return;
    }
    const report = getReport(reportID);
    if (isInvoiceReport(report) || isIOUReport(report)) {
        return;
    }
    // The route that is active now goes along as the third part of the new one, so it has to be
    // read before the move.
    Navigation.goOn(ROUTES.REJECT_MONEY_REQUEST_REASON.getRoute(transactionID, reportID, Navigation.getActiveRoute()));
}

/** Whether a report can go to another workspace. */
export function canEditReportPolicy(report: Report | undefined, policy: Policy | undefined): boolean {
    const isAdmin = isPolicyAdmin(policy);
    const isManager = isReportManager(report);
    // Who the user is plays no part for an IOU report, just its state. One that is settled still
    // qualifies if it was paid elsewhere.
    if (isIOUReport(report)) {
        return isOpenReport(report) || isProcessingReport(report) || isReportManuallyReimbursed(report);
    }
    if (isInvoiceReport(report)) {
        return isOpenReport(report) && !isAuditor(report);
    }
    // Once a workspace is gone nobody has the rights of its admins, who still seem to be some until the service has heard of it
    if (!isExpenseReport(report) || isPendingDeletePolicy(policy) || getReportTransactions(report?.reportID).some(isBoundToWorkspace)) {
        return false;
    }
    // The manager has no say while the report is open; that right starts once it has been handed
    // in.
    if (isOpenReport(report)) {
        return isReportOwner(report) || isAdmin;
    }
    // A payment that waits for a bank account belongs to the workspace whose account it leaves
    if (report?.isWaitingOnBankAccount) {
        return false;
    }
    // Whoever has left a workspace takes nothing that they submitted there to another one
    const isPresentOwner = isReportOwner(report) && !hasLeftWorkspaceOf(report);
    const isOwnersTurn = isProcessingReport(report) && isPresentOwner && isAwaitingFirstLevelApproval(report);
    // The owner's right ends when the report moves past the first approver. The manager and admins
    // keep theirs.
    return isOwnersTurn || isManager || isAdmin;
}

/** Paid outside the service. */
export function isReportManuallyReimbursed(report: Report | undefined): boolean {
    // One payment made elsewhere is enough, even beside others of another type. A report that is
    // not settled gives false whatever its actions say.
    return (
        isSettled(report) &&
        Object.values(getAllReportActions(report?.reportID)).some(
            (action) => isMoneyRequestAction(action) && getOriginalMessage(action)?.paymentType === CONST.IOU.PAYMENT_TYPE.ELSEWHERE,
        )
    );
}

export function isMoneyRequestReportEligibleForMerge(reportID: string, isAdmin: boolean): boolean {
    const report = getReportOrDraftReport(reportID);
    if (!isMoneyRequestReport(report)) {
        return false;
    }
    // Asked before the test for a workspace that was left, so an admin's answer depends on the
    // state of the report alone.
    if (isAdmin) {
        return isOpenReport(report) || isProcessingReport(report);
    }
    if (hasLeftWorkspaceOf(report)) {
        return false;
    }
    if (isReportOwner(report)) {
        // An IOU report qualifies for as long as it is processing, an expense report only until it
        // leaves its first approver.
        return isOpenReport(report) || (isIOUReport(report) && isProcessingReport(report)) || isAwaitingFirstLevelApproval(report);
    }
    // Somebody who is neither admin nor owner has to be the manager, and can merge only on an
    // expense report that has been handed in and not yet decided.
    return isReportManager(report) && isExpenseReport(report) && isProcessingReport(report);
}

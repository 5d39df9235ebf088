import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {wasNeverCreated} from '@src/libs/basics/hasErrors';
import {getEmailDomain} from '@src/libs/people/LoginUtils';
import {
    getAllTransactionViolations,
    getReportTransactions,
    getTransactionViolations,
    hasPendingRTERViolation,
    isOnHold,
    isPendingCardTransaction,
    isReceiptBeingScanned,
    isTransactionPendingDelete,
} from '@src/libs/expenses/TransactionUtils';
import type {AllTransactionViolations} from '@src/libs/expenses/TransactionUtils';
import {getOriginalMessage, isDeletedAction, isReportPreviewAction} from '@src/libs/reports/ReportActionsUtils';
import {getPolicy, isPendingDeletePolicy, isPolicyAdmin, isSubmitAndClose, isSubmittedOnSchedule} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {isOpenExpenseReport, isReportOwner} from '../kinds';
import {getApprovalChain} from './approval';
import {awaitsOwnDecision} from './payment';
import {isReportArchived} from '../predicates';
import {getAllReportActions, getCurrentUserEmail, getReport} from '../store';

/** Who may hand a report in, and which chats have a report that waits for the user. */

/** False when only its own submitter could approve the report, in a workspace that forbids this. */
export function isAllowedToSubmitDraftExpenseReport(
    report: Report | undefined,
    policy: Policy | undefined = getPolicy(report?.policyID),
): boolean {
    return !policy?.preventSelfApproval || isSubmitAndClose(policy) || getApprovalChain(policy, report).length > 0;
}

function areOwnRulesStrict(): boolean {
    const groupID = Lodex.getCached(LODEXKEYS.MY_DOMAIN_SECURITY_GROUPS)?.[getEmailDomain(getCurrentUserEmail())];
    return !!groupID && Lodex.getCached(`${LODEXKEYS.DARUZUZION.SECURITY_GROUP}${groupID}`)?.enableStrictPolicyRules === true;
}

/** Whether the user's company lets nobody hand in expenses that break a rule, and the user's own report has one that is not on hold. */
export function isStoppedByStrictRules(
    report: Report | undefined,
    policy: Policy | undefined,
    transactions: readonly Transaction[],
    allViolations: AllTransactionViolations,
    areRulesStrict = areOwnRulesStrict(),
): boolean {
    const breaksRule = (transaction: Transaction) =>
        !isTransactionPendingDelete(transaction) &&
        !isOnHold(transaction) &&
        getTransactionViolations(transaction, allViolations, report, policy)?.some(({type}) => type === CONST.VIOLATION_TYPES.VIOLATION);
    return areRulesStrict && isReportOwner(report) && transactions.some(breaksRule);
}

/**
 * A draft can be handed in by its owner or an admin, once one of its expenses is not on hold and waits for neither scan nor bank. What
 * somebody has left behind, with a chat that is over, only an admin can.
 */
export function canSubmitReport(
    report: Report | undefined,
    policy: Policy | undefined,
    transactions: readonly Transaction[] = getReportTransactions(report?.reportID),
    allViolations: AllTransactionViolations = getAllTransactionViolations(),
    isArchived: boolean = isReportArchived(report?.reportID) || isReportArchived(report?.chatReportID),
): boolean {
    const isReady = (transaction: Transaction) =>
        !isTransactionPendingDelete(transaction) &&
        !wasNeverCreated(transaction) &&
        !isOnHold(transaction) &&
        !isReceiptBeingScanned(transaction) &&
        !isPendingCardTransaction(transaction) &&
        !hasPendingRTERViolation(getTransactionViolations(transaction, allViolations, report, policy));
    return (
        isOpenExpenseReport(report) &&
        !isPendingDeletePolicy(policy) &&
        ((isReportOwner(report) && !isArchived) || isPolicyAdmin(policy)) &&
        transactions.some(isReady) &&
        !isStoppedByStrictRules(report, policy, transactions, allViolations)
    );
}

/**
 * Whether a chat previews a report that the user has to submit, approve or pay. A report stands in for its stored record; an ID leaves
 * that report out. `getExpenses` gives those that a report will have.
 */
export function hasOutstandingChildRequest(
    chatReport: Report | undefined,
    iouReportOrID?: Report | string,
    getExpenses: (reportID: string) => readonly Transaction[] = getReportTransactions,
): boolean {
    const policy = getPolicy(chatReport?.policyID);
    return Object.values(getAllReportActions(chatReport?.reportID)).some((action) => {
        if (
            !isReportPreviewAction(action) ||
            isDeletedAction(action) ||
            action.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE
        ) {
            return false;
        }
        const reportID = getOriginalMessage(action)?.linkedReportID ?? action.childReportID;
        if (!reportID || reportID === iouReportOrID) {
            return false;
        }
        const report = typeof iouReportOrID === 'object' && iouReportOrID.reportID === reportID ? iouReportOrID : getReport(reportID);
        // Admins may submit for others, but nobody waits for them to.
        const mustSubmit =
            isReportOwner(report) && !isSubmittedOnSchedule(policy) && canSubmitReport(report, policy, getExpenses(reportID));
        return mustSubmit || awaitsOwnDecision(report, chatReport, policy);
    });
}

import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getAccountIDsOfLogins} from '@src/libs/people/PersonalDetailsUtils';
import {
    getPolicy,
    isInstantSubmitEnabled,
    isPaidGroupPolicy,
    isPendingDeletePolicy,
    isPolicyAdmin,
    isSubmitAndClose,
} from '@src/libs/workspaces/PolicyUtils';
import {isDeletedAction, isReportPreviewAction} from '@src/libs/reports/ReportActionsUtils';
import {
    getReportTransactions,
    isPayAtEndBooking,
    isPendingCardTransaction,
    isReceiptBeingScanned,
} from '@src/libs/expenses/TransactionUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {ReportNameValuePairs} from '@src/types/lodex/reports/ReportNameValuePairs';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {
    isArchivedReport,
    isClosedReport,
    isExpenseReport,
    isInvoiceReport,
    isMoneyRequestReport,
    isOpenExpenseReport,
    isProcessingReport,
    isReportApproved,
    isReportManager,
    isSettled,
} from '../kinds';
import {getMoneyRequestSpendBreakdown} from './totals';
import {isInvoiceReceiver, isReportArchived} from '../predicates';
import {getAllReportActions, getCurrentUserAccountID, getCurrentUserEmail, getReport, getReportNameValuePairs} from '../store';

/** Who may approve and pay. */

const {REIMBURSEMENT_CHOICES, TYPE} = CONST.POLICY;

interface PayerSession {
    email?: string;
    accountID?: number;
}

export function isPayer(
    session: PayerSession | undefined,
    iouReport: Report | undefined,
    onlyShowPayElsewhere = false,
    policy: Policy | undefined = getPolicy(iouReport?.policyID),
): boolean {
    const isAdmin = policy?.type !== TYPE.PERSONAL && isPolicyAdmin(policy);
    if (!isPaidGroupPolicy(policy)) {
        const isManager = !!iouReport?.managerID && iouReport.managerID === session?.accountID;
        // Nobody pays what was spent in a workspace that is gone
        return isAdmin || (isMoneyRequestReport(iouReport) && isManager && (!!policy || !isExpenseReport(iouReport)));
    }
    if (policy?.reimbursementChoice === REIMBURSEMENT_CHOICES.REIMBURSEMENT_YES) {
        const reimburser = policy.achAccount?.reimburser;
        return reimburser ? session?.email === reimburser : isAdmin;
    }
    return isAdmin && (onlyShowPayElsewhere || policy?.reimbursementChoice === REIMBURSEMENT_CHOICES.REIMBURSEMENT_MANUAL);
}

/** Whether the user decides over the account of a workspace, and so may pay a debt of their own from it. */
export const paysForWorkspace = (policy: Policy): boolean =>
    isPaidGroupPolicy(policy) && isPayer({email: getCurrentUserEmail(), accountID: getCurrentUserAccountID()}, undefined, true, policy);

/** The user and, in somebody else's account, whoever uses it. */
function getPresentAccountIDs() {
    const delegate = Lodex.getCached(LODEXKEYS.ACCOUNT)?.delegatedAccess?.delegate;
    return [getCurrentUserAccountID(), ...getAccountIDsOfLogins(delegate ? [delegate] : [])];
}

/** False for the user's own report in a workspace where nobody approves their own. */
export function isAllowedToApproveExpenseReport(
    report: Report | undefined,
    policy: Policy | undefined = getPolicy(report?.policyID),
    approverAccountID?: number,
): boolean {
    const approverIDs = approverAccountID === undefined ? getPresentAccountIDs() : [approverAccountID];
    return !policy?.preventSelfApproval || !approverIDs.includes(report?.ownerAccountID ?? CONST.DEFAULT_NUMBER_ID);
}

/** Whether a report waits for the user's approval, whatever its expenses still wait for. */
export function isAwaitingOwnApproval(iouReport: Report | undefined, policy: Policy | undefined = getPolicy(iouReport?.policyID)): boolean {
    const isOver = isOpenExpenseReport(iouReport) || isReportApproved(iouReport) || isSettled(iouReport) || isClosedReport(iouReport);
    return (
        isExpenseReport(iouReport) &&
        isPaidGroupPolicy(policy) &&
        !isPendingDeletePolicy(policy) &&
        !isSubmitAndClose(policy) &&
        !isOver &&
        isReportManager(iouReport) &&
        isAllowedToApproveExpenseReport(iouReport, policy) &&
        !isReportArchived(iouReport?.reportID)
    );
}

export function canApproveIOU(
    iouReport: Report | undefined,
    policy: Policy | undefined,
    transactions: readonly Transaction[] = getReportTransactions(iouReport?.reportID),
): boolean {
    const areAllUnfinished = transactions.every(
        (transaction) => isReceiptBeingScanned(transaction) || isPendingCardTransaction(transaction),
    );
    return !areAllUnfinished && !isPayAtEndBooking(transactions) && isAwaitingOwnApproval(iouReport, policy);
}

/** A payer may pay ahead of the approver, but it is not their turn then. */
export const awaitsApproval = (report: Report | undefined, policy: Policy | undefined): boolean =>
    isExpenseReport(report) && isProcessingReport(report) && !isSubmitAndClose(policy);

/** A payer need not wait for an approver, except with a report of their own that they could not approve. */
const awaitsOthers = (iouReport: Report, policy: Policy | undefined): boolean =>
    awaitsApproval(iouReport, policy) && !isAllowedToApproveExpenseReport(iouReport, policy);

// oxlint-disable-next-line eslint/max-params -- called like this by others
export function canIOUBePaid(
    iouReport: Report | undefined,
    chatReport: Report | undefined,
    policy: Policy | undefined,
    transactions: readonly Transaction[] = getReportTransactions(iouReport?.reportID),
    onlyShowPayElsewhere = false,
    chatReportNameValuePairs: ReportNameValuePairs | undefined = getReportNameValuePairs(chatReport?.reportID),
    invoiceReceiverPolicy?: Policy,
    shouldRefuseWhenApprovable = true,
): boolean {
    const isChatArchived = isArchivedReport(chatReportNameValuePairs);
    if (!iouReport || isEmptyObject(iouReport)) {
        return false;
    }
    // What a workspace pays back says nothing of who pays its invoices
    if (isExpenseReport(iouReport) && policy?.reimbursementChoice === REIMBURSEMENT_CHOICES.REIMBURSEMENT_NO) {
        if (!onlyShowPayElsewhere || iouReport.statusNum !== CONST.REPORT.STATUS_NUM.SUBMITTED) {
            return false;
        }
    }
    const {reimbursableSpend} = getMoneyRequestSpendBreakdown(iouReport);
    if (isInvoiceReport(iouReport)) {
        // Every invoice that has been sent has the open status until it is paid; only its state tells a draft.
        const isSent = iouReport.stateNum !== CONST.REPORT.STATE_NUM.OPEN;
        const isDue = isSent && !isSettled(iouReport) && (iouReport.total === undefined || reimbursableSpend > 0);
        return isDue && !isChatArchived && isInvoiceReceiver(chatReport, invoiceReceiverPolicy);
    }
    const session = {email: getCurrentUserEmail(), accountID: getCurrentUserAccountID()};
    return (
        isPayer(session, iouReport, onlyShowPayElsewhere, policy) &&
        !isPendingDeletePolicy(policy) &&
        !isOpenExpenseReport(iouReport) &&
        !awaitsOthers(iouReport, policy) &&
        !isSettled(iouReport) &&
        !iouReport.isWaitingOnBankAccount &&
        (reimbursableSpend > 0 || (onlyShowPayElsewhere && reimbursableSpend < 0)) &&
        !isChatArchived &&
        !isPayAtEndBooking(transactions) &&
        !(shouldRefuseWhenApprovable && canApproveIOU(iouReport, policy, transactions))
    );
}

/** Whether a report waits for the user to approve or pay it. */
export const awaitsOwnDecision = (report: Report | undefined, chatReport: Report | undefined, policy: Policy | undefined): boolean =>
    canApproveIOU(report, policy) || (!awaitsApproval(report, policy) && canIOUBePaid(report, chatReport, policy));

/** The first preview in a chat whose report waits for the user to approve or pay it. */
export function getIOUReportActionToApproveOrPay(chatReport: Report | undefined, updatedIOUReport?: Report): ReportAction | undefined {
    return Object.values(getAllReportActions(chatReport?.reportID)).find((action) => {
        if (!isReportPreviewAction(action) || isDeletedAction(action)) {
            return false;
        }
        const isUpdated = !!updatedIOUReport && updatedIOUReport.reportID === action.childReportID;
        const iouReport = isUpdated ? updatedIOUReport : getReport(action.childReportID);
        return awaitsOwnDecision(iouReport, chatReport, getPolicy(iouReport?.policyID));
    });
}

/** Whether an expense report can still take expenses: it is a draft, or submitted and nobody has approved it. */
export function isReportOutstanding(
    report: Report | null | undefined,
    policyID: string | undefined,
    reportNameValuePairs?: Record<string, ReportNameValuePairs | undefined>,
    allowSubmitted = true,
): boolean {
    if (!isExpenseReport(report) || report?.stateNum === undefined || report.statusNum === undefined || report.policyID !== policyID) {
        return false;
    }
    const {SUBMITTED} = CONST.REPORT.STATE_NUM;
    const limit = allowSubmitted || isInstantSubmitEnabled(getPolicy(policyID)) ? SUBMITTED : SUBMITTED - 1;
    const pairs = reportNameValuePairs?.[`reportNameValuePairs_${report.reportID}`] ?? getReportNameValuePairs(report.reportID);
    return (
        report.stateNum <= limit &&
        report.statusNum <= limit &&
        !isArchivedReport(pairs) &&
        !Object.values(getAllReportActions(report.reportID)).some((action) => action?.actionName === CONST.REPORT.ACTIONS.TYPE.FORWARDED)
    );
}

/*
 * Moves an expense report along its chain of approvers, back out of approval, or over to another
 * approver. Each action builds a history entry on the client, derives the optimistic change of the
 * report from it through getDecisionUpdates, and sends the entry's ID with the command. Approval
 * first lets dealWithHolds sort out held expenses and goes on with the report that this returns.
 * The two admin actions share changeApprover and differ in the command they send.
 */
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import {toStoredAmount} from '@src/libs/expenses/toStoredAmount';
import {getReportTransactions, isOnHold} from '@src/libs/expenses/TransactionUtils';
import {
    buildOptimisticApprovedReportAction,
    buildOptimisticChangeApproverReportAction,
    buildOptimisticUnapprovedReportAction,
    getCurrentUserAccountID,
    getNextApproverAccountID,
    getReport,
    getTotalToApprove,
    isAwaitingOwnApproval,
} from '@src/libs/reports/ReportUtils';
import {joinUpdates, write} from '@src/libs/server/API';
import type {Report} from '@src/types/lodex/reports/Report';
import {getDecisionUpdates, REPORT_STATES, stopCollecting} from '../getDecisionUpdates';
import {dealWithHolds} from '../hold';

/**
 * Passes a report on to its next approver, or approves it for good. Without `full`, held expenses stay with the user on a new report.
 * Says whether there was anything to approve.
 */
export function approveMoneyRequest(expenseReport: Report | undefined, full = false): boolean {
    // Prefers the cached report over the one handed in, which a screen may have held for a while.
    const current = getReport(expenseReport?.reportID) ?? expenseReport;
    // Approval goes ahead only if the report waits for this user and dealWithHolds returns
    // something; otherwise nothing is sent and the answer is false.
    const preparation = current && isAwaitingOwnApproval(current) ? dealWithHolds(current, full) : undefined;
    if (!preparation) {
        return false;
    }
    const {report, parameters, lodexData} = preparation;
    // From here on the prepared report counts, not `current`, because its total has to fit the
    // expenses that are really approved.
    const {reportID, total = 0, currency = ''} = report;
    // The next approver is chosen by the expenses that go on, so held ones have a say only with
    // `full`.
    const expenses = getReportTransactions(reportID).filter((expense) => full || !isOnHold(expense));
    const managerID = getNextApproverAccountID(report, false, expenses);
    const approval = buildOptimisticApprovedReportAction(toStoredAmount(total, report), currency, reportID);
    // With a next approver, say 7, the entry becomes a forwarding and the report only changes its
    // managerID to 7. Without one, the entry stays an approval and the report takes the approved
    // state.
    const entry = managerID ? {...approval, actionName: CONST.REPORT.ACTIONS.TYPE.FORWARDED} : approval;
    void write(
        WRITE_COMMANDS.APPROVE_MONEY_REQUEST,
        {
            reportID,
            reportActionID: entry.reportActionID,
            full,
            amount: getTotalToApprove(report),
            ...parameters,
        },
        joinUpdates(getDecisionUpdates(report, managerID ? {managerID} : REPORT_STATES.approved, entry), stopCollecting(report), lodexData),
    );
    // Says that the approval was sent off, not that the service accepted it; the write is not
    // awaited.
    return true;
}

export function unapproveExpenseReport(report: Report | undefined) {
    if (!report?.reportID) {
        return;
    }
    const {reportID, total = 0, currency = ''} = report;
    // Puts the report back to submitted, not to a draft, so it waits for approval again.
    const entry = buildOptimisticUnapprovedReportAction(toStoredAmount(total, report), currency, reportID);
    void write(
        WRITE_COMMANDS.UNAPPROVE_EXPENSE_REPORT,
        {reportID, reportActionID: entry.reportActionID},
        getDecisionUpdates(report, {...REPORT_STATES.submitted, isCancelledIOU: false}, entry),
    );
}

/**
 * Only prepares the parameters and updates and sends nothing, so that each caller can add its own
 * command and fields.
 */
function changeApprover(report: Report, managerID: number) {
    const entry = buildOptimisticChangeApproverReportAction(managerID, getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID);
    return {
        parameters: {reportID: report.reportID, reportActionID: entry.reportActionID},
        lodexData: getDecisionUpdates(report, {managerID}, entry),
    };
}

/** An admin takes a report over, and then has the last word on it. */
export function assignReportToMe(report: Report) {
    const {parameters, lodexData} = changeApprover(report, getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID);
    void write(WRITE_COMMANDS.ASSIGN_REPORT_TO_ME, parameters, lodexData);
}

/** An admin asks one more member to approve a report, before it goes on its usual way. */
export function addReportApprover(report: Report, newApproverEmail: string, approverAccountID: number) {
    const {parameters, lodexData} = changeApprover(report, approverAccountID);
    void write(WRITE_COMMANDS.ADD_REPORT_APPROVER, {...parameters, newApproverEmail}, lodexData);
}

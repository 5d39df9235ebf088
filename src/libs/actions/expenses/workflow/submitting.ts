/*
 * Takes expense reports from draft to submitted or closed, and back to draft. As with approval,
 * each action builds a history entry and pairs the command with the optimistic updates made from
 * it. Submitting first separates held expenses and ends the collecting of new ones on the report;
 * retracting may make the report the chat's collecting one again. None of the functions waits for
 * the service.
 */
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {toStoredAmount} from '@src/libs/expenses/toStoredAmount';
import {getReportTransactions, isOnHold} from '@src/libs/expenses/TransactionUtils';
import {
    buildOptimisticReopenedReportAction,
    buildOptimisticRetractedReportAction,
    buildOptimisticSubmittedReportAction,
    getAllReportActions,
    getCurrentUserAccountID,
    getParentReport,
    getReport,
    isOpenExpenseReport,
} from '@src/libs/reports/ReportUtils';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import {getPolicy, getSubmitToAccountID, isPolicyAdmin, isSubmitAndClose} from '@src/libs/workspaces/PolicyUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {LodexData} from '@src/types/lodex/Request';
import {getDecisionUpdates, REPORT_STATES, stopCollecting} from '../getDecisionUpdates';
import {dealWithHolds} from '../hold';

/** Hands a draft to its first approver, or closes it where nobody approves. Held expenses stay behind as a new draft. Says whether it went. */
export function submitReport(expenseReport: Report | undefined): boolean {
    const draft = getReport(expenseReport?.reportID) ?? expenseReport;
    // Only an open expense report can be submitted. If dealWithHolds returns nothing, the draft
    // stays as it is and the caller gets false.
    const preparation = draft && isOpenExpenseReport(draft) ? dealWithHolds(draft, false) : undefined;
    if (!preparation) {
        return false;
    }
    const {report, parameters, lodexData} = preparation;
    const {reportID, total = 0, currency = ''} = report;
    const policy = getPolicy(report.policyID);
    // Held expenses never go along here, as dealWithHolds is called without `full`, so they must
    // not influence who the approver is.
    const expenses = getReportTransactions(reportID).filter((expense) => !isOnHold(expense));
    // When the workspace's rules name nobody, the manager already on the report stays.
    const managerID = getSubmitToAccountID(policy, report, expenses) ?? report.managerID;
    const entry = buildOptimisticSubmittedReportAction(
        toStoredAmount(total, report),
        currency,
        reportID,
        isPolicyAdmin(policy) ? getCurrentUserAccountID() : undefined,
    );
    // Where submitting closes the report, the manager on it is left alone, since nobody has to
    // approve; otherwise the report is submitted to managerID.
    const changes = isSubmitAndClose(policy) ? REPORT_STATES.closed : {...REPORT_STATES.submitted, managerID};
    void write(
        WRITE_COMMANDS.SUBMIT_REPORT,
        {reportID, managerAccountID: managerID, reportActionID: entry.reportActionID, ...parameters},
        joinUpdates(getDecisionUpdates(report, changes, entry), stopCollecting(report), lodexData),
    );
    return true;
}

/** Makes a closed report a draft again. */
export function reopenReport(report: Report | undefined) {
    if (!report) {
        return;
    }
    const entry = buildOptimisticReopenedReportAction();
    void write(
        WRITE_COMMANDS.REOPEN_REPORT,
        {reportID: report.reportID, reportActionID: entry.reportActionID},
        getDecisionUpdates(report, {...REPORT_STATES.open, hasReportBeenReopened: true}, entry),
    );
}

/**
 * Without a creation entry the time is an empty string, which sorts before any other, so such a
 * report counts as the oldest.
 */
const getCreationTime = (reportID: string | undefined) =>
    Object.values(getAllReportActions(reportID)).find(({actionName}) => actionName === CONST.REPORT.ACTIONS.TYPE.CREATED)?.created ?? '';

/** The chat collects new expenses on the younger of this report and the one that it has. */
function collectAgain(report: Report): LodexData {
    const chat = getParentReport(report);
    // The times are compared as strings, and on a tie this report wins. If the chat already
    // collects on a report created later, the result is empty and joinUpdates has nothing to add,
    // so a retracted older report does not take over from a newer draft.
    return chat && getCreationTime(chat.iouReportID) <= getCreationTime(report.reportID)
        ? optimisticMerge(`${LODEXKEYS.DARUZUZION.REPORT}${chat.reportID}`, {iouReportID: report.reportID})
        : {};
}

/** Takes a submitted report back from its approver. */
export function retractReport(report: Report | undefined) {
    if (!report) {
        return;
    }
    const entry = buildOptimisticRetractedReportAction();
    // Both changes go with one write, so a refusal concerns the draft state and the chat's
    // collecting report together.
    void write(
        WRITE_COMMANDS.RETRACT_REPORT,
        {reportID: report.reportID, reportActionID: entry.reportActionID},
        joinUpdates(getDecisionUpdates(report, {...REPORT_STATES.open, hasReportBeenRetracted: true}, entry), collectAgain(report)),
    );
}

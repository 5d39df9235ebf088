/*
 * Makes sure that the thread of an expense has a report in the store before its ID is handed out.
 */
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {createTransactionThreadReport} from '@src/libs/actions/reports/ReportChatActions';
import {findExpenseEntry, getMoneyRequestActionsReportID} from '@src/libs/expenses/findExpenseEntry';
import {getTransaction} from '@src/libs/expenses/TransactionUtils';
import {getReport} from '@src/libs/reports/ReportUtils';

const {REPORT} = LODEXKEYS.DARUZUZION;

/** The thread of an expense, ready to be shown: begun where there is none, and sketched where only the service has it. */
export async function prepareExpenseThread(transactionID: string): Promise<string | undefined> {
    const expense = getTransaction(transactionID);
    const entry = findExpenseEntry(expense);
    const report = getReport(getMoneyRequestActionsReportID(expense));
    // An expense without an entry takes this way too, and the result is undefined if no thread
    // comes of it.
    if (!entry?.childReportID) {
        return createTransactionThreadReport(report, entry)?.reportID;
    }
    const {childReportID: reportID, reportActionID: parentReportActionID} = entry;
    if (!getReport(reportID)) {
        // Awaited, so that whoever receives the ID finds the sketch stored. A report that is there
        // already is left untouched.
        await Lodex.merge(`${REPORT}${reportID}`, {
            reportID,
            type: CONST.REPORT.TYPE.CHAT,
            parentReportID: report?.reportID,
            parentReportActionID,
            policyID: report?.policyID,
        });
    }
    return reportID;
}

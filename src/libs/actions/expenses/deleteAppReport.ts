import {WRITE_COMMANDS} from '@src/constants/commands';
import {getReportTransactions, isTransactionPendingDelete} from '@src/libs/expenses/TransactionUtils';
import {getAllReportActions, getReport, isInvoiceReport} from '@src/libs/reports/ReportUtils';
import {joinUpdates, write} from '@src/libs/server/API';
import {getMoveUpdates} from './moveExpensesToReport';
import {deleteTransactions} from './remove';
import {removeReport} from './updates';

/**
 * Deletes a report and loses none of its expenses: they go back to their owner's own chat. What an invoice asked of a customer was never
 * spent by its sender, so it goes with the invoice.
 */
export function deleteAppReport(reportID: string | undefined) {
    const report = getReport(reportID);
    if (!report) {
        return;
    }
    const expenses = getReportTransactions(reportID).filter((expense) => !isTransactionPendingDelete(expense));
    if (isInvoiceReport(report) && expenses.length > 0) {
        const reportActions = Object.values(getAllReportActions(reportID));
        deleteTransactions(
            {report, reportActions},
            expenses.map(({transactionID}) => transactionID),
        );
        return;
    }
    const moves = expenses.length > 0 ? getMoveUpdates(expenses, undefined) : undefined;
    void write(
        WRITE_COMMANDS.DELETE_APP_REPORT,
        {reportID, ...moves?.parameters},
        joinUpdates(moves?.lodexData ?? {}, removeReport(report, 'iou.error.other')),
    );
}

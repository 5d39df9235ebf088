import {findTransactionMoneyRequestAction} from '@src/libs/reports/ReportActionsUtils';
import {getAllReportActions, getSelfDMReport} from '@src/libs/reports/ReportUtils';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {isUnreported} from './TransactionUtils';

/** The report among whose entries an expense stands: its own, or the user's own chat while it is on none. */
export function getMoneyRequestActionsReportID(transaction: Transaction | undefined): string | undefined {
    return transaction && isUnreported(transaction) ? getSelfDMReport()?.reportID : transaction?.reportID;
}

/** The entry that shows an expense; its `childReportID` is the expense's thread. */
export function findExpenseEntry(transaction: Transaction | undefined) {
    return findTransactionMoneyRequestAction(getAllReportActions(getMoneyRequestActionsReportID(transaction)), transaction?.transactionID);
}

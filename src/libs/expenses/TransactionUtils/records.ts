/*
 * Finds expenses in the Lodex cache by their own ID, by report or by thread, and tells which are
 * on no report. Lookups that find nothing don't throw here, so callers must handle undefined or an
 * empty list.
 */
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getLinkedTransactionID} from '@src/libs/reports/ReportActionsUtils/types';
import {getParentReportAction, getReportOrDraftReport} from '@src/libs/reports/ReportUtils/store';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

const {TRANSACTION} = LODEXKEYS.DARUZUZION;

export type Transactions = Record<string, Transaction | undefined>;

export function getTransaction(transactionID: string | undefined, transactions?: Transactions): Transaction | undefined {
    if (!transactionID) {
        return undefined;
    }
    // A passed collection replaces the cache altogether: an ID absent from it gives undefined even
    // when the cache has that expense. Its keys need the same prefix.
    return transactions ? transactions[`${TRANSACTION}${transactionID}`] : Lodex.getCached(`${TRANSACTION}${transactionID}`);
}

/** The expenses on a report. */
export function getReportTransactions(reportID: string | undefined): Transaction[] {
    return reportID ? Lodex.getCachedMembersWith(TRANSACTION, 'reportID', reportID) : [];
}

/** The expense that a thread is about. @public */
export function getTransactionIDOfThread(threadReportID: string | undefined): string | undefined {
    return getLinkedTransactionID(getParentReportAction(getReportOrDraftReport(threadReportID)));
}

export function isUnreported(transaction: Pick<Transaction, 'reportID'> | undefined): boolean {
    // A missing expense or an empty report ID counts as unreported too.
    return !transaction?.reportID || transaction.reportID === CONST.REPORT.UNREPORTED_REPORT_ID;
}

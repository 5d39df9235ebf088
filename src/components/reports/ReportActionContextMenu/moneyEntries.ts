/*
 * Finds the expense behind a chat entry, says whether it can be held or deleted, and carries the
 * deletion out. The hold check, the delete check and the deletion start from the same lookup, so
 * they agree on which expense is meant. Where that lookup gives no expense, deleting treats the
 * entry as a report preview or as a comment. No state is kept here between calls.
 */
import {keyBy} from 'es-toolkit';
import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {deleteAppReport} from '@src/libs/actions/expenses/deleteAppReport';
import {deleteTrackExpense, deleteTransactions} from '@src/libs/actions/expenses/remove';
import {deleteReportComment} from '@src/libs/actions/reports/ReportChatActions';
import {findExpenseEntry} from '@src/libs/expenses/findExpenseEntry';
import {getReportTransactions, getTransaction, isTransactionPendingDelete, isUnreported} from '@src/libs/expenses/TransactionUtils';
import {
    getLinkedTransactionID,
    isExpenseThreadParentAction,
    isMoneyRequestAction,
    isReportPreviewAction,
} from '@src/libs/reports/ReportActionsUtils';
import {
    canDeleteReportAction,
    canHoldUnholdReportAction,
    getAllReportActions,
    getReport,
    getReportActionByID,
    getSelfDMReport,
} from '@src/libs/reports/ReportUtils';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';

/** What the menu of an entry needs to know and do when the entry stands for an expense or a report. */

const {TRANSACTION, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;

/** The entry of the expense that an entry stands for: itself, or for a report's slip that of the report's only expense. */
export function getMoneyRequestAction(action: ReportAction | undefined) {
    if (isMoneyRequestAction(action)) {
        // A money entry that heads no expense thread ends here with undefined; it is not tried as
        // a preview.
        return isExpenseThreadParentAction(action) ? action : undefined;
    }
    // Taking two elements is enough to tell one expense from several. Those already being deleted
    // don't count: of two expenses with one pending deletion, the other is the only one.
    const [only, another] = isReportPreviewAction(action)
        ? getReportTransactions(action.childReportID).filter((expense) => !isTransactionPendingDelete(expense))
        : [];
    return only && !another ? findExpenseEntry(only) : undefined;
}

/**
 * The report comes from the transaction, so it can be another one than the chat in which the entry
 * is shown.
 */
function readExpense(action: ReportAction | undefined) {
    const entry = getMoneyRequestAction(action);
    const transaction = getTransaction(getLinkedTransactionID(entry));
    return {entry, transaction, report: getReport(transaction?.reportID)};
}

export function getHoldRights(action: ReportAction | undefined) {
    const {entry, transaction, report} = readExpense(action);
    // The hold entry is looked up in the thread below the expense, by the ID that the transaction
    // keeps in its comment; null there becomes undefined.
    const holdEntry = getReportActionByID(entry?.childReportID, transaction?.comment?.hold ?? undefined);
    return canHoldUnholdReportAction(report, entry, holdEntry, transaction, getPolicy(report?.policyID));
}

export function canDeleteEntry(action: ReportAction | undefined, reportID: string): boolean {
    const {entry, transaction, report} = readExpense(action);
    if (entry) {
        // Without a report found through the transaction, the right is judged against the chat
        // that the caller named.
        return canDeleteReportAction(entry, report?.reportID ?? reportID, transaction);
    }
    if (!isReportPreviewAction(action)) {
        // A money entry that gave no expense above is refused outright; other entries are judged
        // as comments.
        return !isMoneyRequestAction(action) && canDeleteReportAction(action, reportID, undefined);
    }
    // Here the expenses pending deletion are passed on too, unlike in `getMoneyRequestAction`.
    const expenses = keyBy(getReportTransactions(action.childReportID), ({transactionID}) => transactionID);
    return canDeleteReportAction(action, action.childReportID, undefined, expenses, getAllReportActions(action.childReportID));
}

/**
 * Checks no rights itself, so `canDeleteEntry` has to be asked beforehand.
 */
export function deleteEntry(action: ReportAction, reportID: string) {
    const {entry, transaction, report} = readExpense(action);
    // A preview with no expense or several takes its whole report along, while one with a single
    // expense goes on below and loses just that.
    if (!entry || !transaction) {
        if (isReportPreviewAction(action)) {
            deleteAppReport(action.childReportID);
        } else {
            deleteReportComment(reportID, action);
        }
        return;
    }
    const {transactionID} = transaction;
    // An expense on no report is deleted by way of the chat with oneself, and the return keeps the
    // ordinary deletion from running as well.
    if (isUnreported(transaction)) {
        const chatReport = getSelfDMReport();
        deleteTrackExpense({chatReportID: chatReport?.reportID, chatReport, transactionID, reportAction: entry});
        return;
    }
    deleteTransactions(
        {report, reportActions: [entry]},
        [transactionID],
        Lodex.getCached(TRANSACTION),
        Lodex.getCached(TRANSACTION_VIOLATIONS),
    );
}

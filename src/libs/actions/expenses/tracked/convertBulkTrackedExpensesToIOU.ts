/*
 * Moves a batch of tracked expenses from the user's own chat onto one IOU report. The target
 * report, its chat, the other participant and the own chat are checked once up front, and a
 * failure there ends the run before anything is written. After that each expense stands alone: its
 * stored fields and its IOU action are gathered, a move is built from them and sent, and one that
 * cannot be moved is logged and skipped while the loop goes on.
 */
import Log from '@src/libs/diagnostics/Log';
import {fitsIOUReport} from '@src/libs/expenses/fitsIOUReport';
import {
    getAmount,
    getCurrency,
    getDescription,
    getFormattedCreated,
    getMerchant,
    getTransaction,
} from '@src/libs/expenses/TransactionUtils';
import {findTransactionMoneyRequestAction} from '@src/libs/reports/ReportActionsUtils';
import {
    getAllReportActions,
    getCurrentUserAccountID,
    getParticipantAccountIDs,
    getReport,
    getSelfDMReport,
    isIOUReport,
} from '@src/libs/reports/ReportUtils';
import type {ExpenseFields} from '../create/types';
import {buildTrackedMove, convertTrackedExpenseToRequest} from './moveTrackedExpense';

/**
 * Gives back undefined, so that a caller can log and leave in a single return statement.
 */
function warn(problem: string, details?: Record<string, unknown>): undefined {
    Log.warn(`[convertBulkTrackedExpensesToIOU] ${problem}`, details);
}

function getTrackedFields(transactionID: string, selfDMReportID: string): ExpenseFields | undefined {
    const transaction = getTransaction(transactionID);
    if (!transaction) {
        return warn('Transaction not found', {transactionID});
    }
    if (!fitsIOUReport(transaction)) {
        return warn('Nobody can owe this expense, skipping', {transactionID});
    }
    const entry = findTransactionMoneyRequestAction(getAllReportActions(selfDMReportID), transactionID);
    if (!entry) {
        return warn('Tracked expense IOU action not found', {transactionID});
    }
    // Past this check the action has a childReportID, which makes
    // getConvertTrackedExpenseInformation attach an error to the note that it adds to the thread.
    if (!entry.childReportID) {
        return warn('No transaction thread found for tracked expense, skipping', {
            transactionID,
            actionReportActionID: entry.reportActionID,
        });
    }
    // buildTrackedMove finds the transaction again through the linked action, and takes the
    // expense out of the chat named by the linked report ID.
    return {
        amount: getAmount(transaction),
        currency: getCurrency(transaction),
        created: getFormattedCreated(transaction),
        merchant: getMerchant(transaction),
        comment: getDescription(transaction),
        attendees: transaction.comment?.attendees,
        linkedTrackedExpenseReportAction: entry,
        linkedTrackedExpenseReportID: selfDMReportID,
    };
}

/** Moves tracked expenses onto a report between two people, with one command for each. */
export function convertBulkTrackedExpensesToIOU(transactionIDs: readonly string[], targetReportID: string) {
    const target = getReport(targetReportID);
    if (!target || !isIOUReport(target)) {
        return warn('Invalid IOU report', {targetReportID});
    }
    const {chatReportID} = target;
    const chatReport = getReport(chatReportID);
    if (!chatReport) {
        return chatReportID ? warn('Chat report not found', {chatReportID}) : warn('No chat report found for IOU', {targetReportID});
    }
    const participantAccountIDs = getParticipantAccountIDs(target);
    // The first participant who is not the current user: with participants 7 and 12 and user 7,
    // this is 12.
    const accountID = participantAccountIDs.find((candidate) => candidate !== getCurrentUserAccountID());
    if (!accountID) {
        return warn('No payer found', {targetReportID, participantAccountIDs});
    }
    const selfDM = getSelfDMReport();
    if (!selfDM) {
        return warn('Self DM not found');
    }
    const destination = {chat: {chatReport}, participantParams: {participant: {accountID}}, moneyRequestReportID: targetReportID};
    // Hands the report that one move returns to the next move. It stays undefined until a move
    // succeeds, and a skipped expense leaves it unchanged.
    let existingIOUReport: typeof target | undefined;
    for (const transactionID of transactionIDs) {
        const transactionParams = getTrackedFields(transactionID, selfDM.reportID);
        const move = transactionParams && buildTrackedMove({...destination, transactionParams, existingIOUReport}, 'submit');
        if (move) {
            convertTrackedExpenseToRequest(move);
            existingIOUReport = move.iouReport;
        }
    }
    return undefined;
}

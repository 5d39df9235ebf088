/*
 * Deletes expenses by queuing a command together with the local updates that go with it.
 * deleteTrackExpense deals with expenses kept in the self DM itself and hands all others to
 * deleteMoneyRequest. On both paths the route is worked out first, then an expense that was never
 * created just has its errors dismissed, and otherwise the command is written. Neither function
 * navigates or waits for the write; the caller gets the route and acts on it.
 */
import {WRITE_COMMANDS} from '@src/constants/commands';
import {wasNeverCreated} from '@src/libs/basics/hasErrors';
import {getTransaction} from '@src/libs/expenses/TransactionUtils';
import type {AllTransactionViolations, Transactions} from '@src/libs/expenses/TransactionUtils';
import {isSelfDM} from '@src/libs/reports/ReportUtils';
import {joinUpdates, write} from '@src/libs/server/API';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {dismissExpenseErrors} from '../retryReceiptUpload';
import {getDeleteTrackExpenseInformation, getTrackExpenseActionableWhisper} from '../tracked/getDeleteTrackExpenseInformation';
import {
    bookChanges,
    getExpensesAfter,
    removeEmptiedReports,
    removeExpense,
    removeTransactionFromDuplicateTransactionViolation,
} from '../updates';
import {getRemovals} from './prepareToCleanUpMoneyRequest';
import {getNavigationUrlAfterTrackExpenseDelete, getNavigationUrlOnMoneyRequestDelete} from './routes';

/** Deletes an expense of a report, and the report with its last one. Gives the route to show afterwards, if what is on screen goes. */
// oxlint-disable-next-line eslint/max-params -- called like this by others
export function deleteMoneyRequest(
    transactionID: string | undefined,
    reportAction: ReportAction,
    transactions: Transactions | undefined,
    violations: AllTransactionViolations | undefined,
    iouReport: Report | undefined,
    chatReport: Report | undefined,
    isChatIOUReportArchived?: boolean,
    isSingleTransactionView = false,
) {
    // getRemovals gives nothing for an expense that is not in the store or is already marked as
    // deleted. A second call for the same expense therefore stops here, and its amount is not
    // taken from the totals twice.
    const [removal] = getRemovals(transactionID ? [transactionID] : []);
    if (!transactionID || !removal) {
        return undefined;
    }
    // Has to be asked before any update is written, while the expense and its report are still as
    // the screen shows them.
    const route = getNavigationUrlOnMoneyRequestDelete(
        transactionID,
        reportAction,
        iouReport,
        chatReport,
        isChatIOUReportArchived,
        isSingleTransactionView,
    );
    // The server has no record of such an expense, so no command is queued for it.
    if (wasNeverCreated(removal.before)) {
        dismissExpenseErrors(removal.before);
        return route;
    }
    const lists = joinUpdates(removeExpense(removal.before), bookChanges([removal]), removeEmptiedReports([removal]));
    // Adds its updates to the lists passed in, as its result is not used, so it must run before
    // the write.
    removeTransactionFromDuplicateTransactionViolation(lists, transactionID, transactions, violations);
    const {reportID = ''} = removal.before;
    // If this is the report's one remaining expense, no expenses are left and the report's ID goes
    // along with the command. With two expenses one remains, and the field is undefined.
    const emptiedReportID = getExpensesAfter(reportID, [removal]).length === 0 ? reportID : undefined;
    // The promise is deliberately not awaited, so the route comes back at once.
    void write(WRITE_COMMANDS.DELETE_MONEY_REQUEST, {transactionID, reportActionID: reportAction.reportActionID, emptiedReportID}, lists);
    return route;
}

/**
 * Two chats can be given: chatReport decides whether the expense is in the self DM, while
 * chatIOUReport is the one handed to deleteMoneyRequest. The transactions, violations and
 * isChatIOUReportArchived matter only on that path, and isChatReportArchived only in the self DM.
 */
interface DeleteTrackExpenseParams {
    chatReportID: string | undefined;
    chatReport: Report | undefined;
    transactionID: string | undefined;
    reportAction: ReportAction;
    iouReport?: Report;
    chatIOUReport?: Report;
    transactions?: Transactions;
    violations?: AllTransactionViolations;
    isSingleTransactionView?: boolean;
    isChatReportArchived?: boolean;
    isChatIOUReportArchived?: boolean;
}

/** Deletes a tracked expense, wherever it is kept, and gives the route to show afterwards. */
export function deleteTrackExpense(params: DeleteTrackExpenseParams) {
    const {
        chatReportID,
        chatReport,
        transactionID,
        reportAction,
        iouReport,
        chatIOUReport,
        isSingleTransactionView,
        isChatIOUReportArchived,
    } = params;
    if (!chatReportID || !transactionID) {
        return undefined;
    }
    // Outside the self DM the expense belongs to a report, so totals, duplicates and an emptied
    // report need the fuller handling there.
    if (!isSelfDM(chatReport)) {
        return deleteMoneyRequest(
            transactionID,
            reportAction,
            params.transactions,
            params.violations,
            iouReport,
            chatIOUReport,
            isChatIOUReportArchived,
            isSingleTransactionView,
        );
    }
    const route = getNavigationUrlAfterTrackExpenseDelete(
        chatReportID,
        chatReport,
        transactionID,
        reportAction,
        iouReport,
        chatIOUReport,
        isSingleTransactionView,
    );
    const expense = getTransaction(transactionID);
    if (expense && wasNeverCreated(expense)) {
        dismissExpenseErrors(expense);
        return route;
    }
    // Stays undefined when the chat has no such whisper for this expense.
    const whisperID = getTrackExpenseActionableWhisper(transactionID, chatReportID)?.reportActionID;
    const {parameters, optimisticData, successData, failureData} = getDeleteTrackExpenseInformation(
        chatReportID,
        transactionID,
        reportAction,
        params.isChatReportArchived,
        true,
        false,
        whisperID,
        'nothing',
    );
    void write(WRITE_COMMANDS.DELETE_MONEY_REQUEST, parameters, {optimisticData, successData, failureData});
    return route;
}

/*
 * Deletes a selection of expenses by sorting it into two groups. Splits that keep some parts are
 * rewritten once each through updateSplitTransactions, and the remaining expenses go through
 * deleteMoneyRequest one at a time. The sorting is finished before the first write, so both groups
 * rest on the same state of the store.
 */
import {getChildTransactions} from '@src/libs/expenses/getChildTransactions';
import {getTransaction, isExpenseSplit} from '@src/libs/expenses/TransactionUtils';
import type {AllTransactionViolations, Transactions} from '@src/libs/expenses/TransactionUtils';
import {findTransactionMoneyRequestAction, getOriginalMessage} from '@src/libs/reports/ReportActionsUtils';
import {getReport, isReportArchived} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {initSplitExpenseItemData, updateSplitTransactions} from '../split';
import type {WorkspaceRules} from '../updates/violations';
import {deleteMoneyRequest} from './deleteMoneyRequest';

/**
 * The rules inherited here are passed on to the rewriting of splits only. The reportActions must
 * include the action of each expense that is to be deleted singly.
 */
export interface DeletionPlace extends WorkspaceRules {
    report: Report | undefined;
    reportActions: readonly ReportAction[];
}

/** The splits that lose some of their parts but not all, each with the parts that it keeps. */
function findThinnedSplits(transactionIDs: readonly string[]) {
    const parts = transactionIDs.map((transactionID) => getTransaction(transactionID)).filter((transaction) => isExpenseSplit(transaction));
    // The set makes two chosen parts of one split lead to a single rewrite. For a split with parts
    // a, b and c, choosing a and b keeps c. Choosing all three keeps nothing, so the split is
    // dropped from this list and its parts are deleted one by one.
    return [...new Set(parts.flatMap((part) => part?.comment?.originalTransactionID ?? []))]
        .map((originalTransactionID) => ({
            originalTransactionID,
            kept: getChildTransactions(undefined, undefined, originalTransactionID).filter(
                ({transactionID}) => !transactionIDs.includes(transactionID),
            ),
        }))
        .filter(({kept}) => kept.length > 0);
}

/**
 * Deletes several expenses of a report; a split that keeps some parts is rewritten over those. Gives the threads of the expenses that
 * were deleted one by one, so that their screens can be closed.
 */
export function deleteTransactions(
    {report, reportActions, ...rules}: DeletionPlace,
    transactionIDs: readonly string[],
    duplicateTransactions?: Transactions,
    duplicateViolations?: AllTransactionViolations,
    isSingleTransactionView = false,
): string[] {
    const splits = findThinnedSplits(transactionIDs);
    const isPartOf = (originalTransactionID: string) => (transactionID: string) =>
        getTransaction(transactionID)?.comment?.originalTransactionID === originalTransactionID;
    // Parts of a rewritten split are left out here, since the rewrite already removes them.
    // Deleting them as well would handle the same amount twice.
    const plainIDs = transactionIDs.filter(
        (transactionID) => !splits.some(({originalTransactionID}) => isPartOf(originalTransactionID)(transactionID)),
    );
    // The rewrite receives just the parts that stay; a chosen part is removed by its absence from
    // splitExpenses.
    for (const {originalTransactionID, kept} of splits) {
        updateSplitTransactions({
            transactionData: {
                reportID: report?.reportID ?? '',
                originalTransactionID,
                splitExpenses: kept.map((part) => initSplitExpenseItemData(part)),
            },
            ...rules,
        });
    }

    const threadIDs = new Set<string>();
    for (const transactionID of plainIDs) {
        // An expense with no matching action in the given list is skipped: no command is sent and
        // no thread is returned for it.
        const action = findTransactionMoneyRequestAction(reportActions, transactionID);
        if (!action) {
            continue;
        }
        // Looked up inside the loop, so that each deletion gets the report as the store holds it
        // at that moment. The report that the caller passed in is used for splits only.
        const iouReport = getReport(getOriginalMessage(action)?.IOUReportID);
        const chatReport = getReport(iouReport?.chatReportID);
        const isArchived = isReportArchived(chatReport?.reportID);
        // The route it returns is ignored, because the caller closes screens by the thread IDs
        // instead.
        deleteMoneyRequest(
            transactionID,
            action,
            duplicateTransactions,
            duplicateViolations,
            iouReport,
            chatReport,
            isArchived,
            isSingleTransactionView,
        );
        // An expense without a thread adds nothing, so the result can be shorter than the
        // selection.
        if (action.childReportID) {
            threadIDs.add(action.childReportID);
        }
    }
    return [...threadIDs];
}

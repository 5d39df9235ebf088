/*
 * Turns result rows into a map of selected expenses and keeps that map in step with the rows. Its
 * keys are the keyForList of expenses; a report or group has no entry of its own and counts
 * through its expenses. The map passed in is never changed.
 */
import {getCurrency, isOnHold} from '@src/libs/expenses/TransactionUtils';
import {getExpensesOf} from '@src/libs/search/SearchUIUtils';
import type {SearchRow, TransactionRow} from '@src/libs/search/SearchUIUtils';
import type {SelectedTransaction, SelectedTransactions} from './SearchContext';

/** An expense as the selection remembers it. */
export function mapTransactionItemToSelectedEntry(row: TransactionRow): [string, SelectedTransaction] {
    // Zero is a valid changed amount: with modifiedAmount 0 and amount 500 the entry gets 0.
    // Anything that is not a number, such as an empty text, falls back to amount.
    const {modifiedAmount, amount} = row;
    return [
        row.keyForList,
        {
            isSelected: true,
            isHeld: isOnHold(row),
            reportID: row.reportID,
            policyID: row.report?.policyID,
            amount: typeof modifiedAmount === 'number' ? modifiedAmount : amount,
            shownAmount: row.formattedTotal,
            currency: getCurrency(row),
            isFromOneTransactionReport: row.isFromOneTransactionReport,
            ownerAccountID: row.reportAction?.actorAccountID ?? undefined,
        },
    ];
}

/**
 * Expenses waiting to be deleted can be neither ticked nor refreshed.
 */
export const getSelectableExpenses = (rows: readonly SearchRow[]) =>
    getExpensesOf(rows).filter(({pendingAction}) => pendingAction !== 'delete');

/** Selects all expenses of some rows, or none of them when one is selected already. */
export function toggleRows(selected: SelectedTransactions, rows: readonly SearchRow[]): SelectedTransactions {
    const expenses = getSelectableExpenses(rows);
    // With A, B and C of which only B is selected, this clears all three, and the next call
    // selects all three. Entries of other rows stay.
    if (expenses.some(({keyForList}) => selected[keyForList]?.isSelected)) {
        const removed = new Set(expenses.map(({keyForList}) => keyForList));
        return Object.fromEntries(Object.entries(selected).filter(([transactionID]) => !removed.has(transactionID)));
    }
    return {...selected, ...Object.fromEntries(expenses.map(mapTransactionItemToSelectedEntry))};
}

/** The selection as the rows now stand. One that has left them altogether stays as it was. */
export function refreshSelection(
    selected: SelectedTransactions,
    rows: readonly SearchRow[],
    areAllMatchingItemsSelected: boolean,
): SelectedTransactions {
    // Entries are made afresh from the rows, so changed amounts or holds are taken over.
    const current = getSelectableExpenses(rows).filter(({keyForList}) => areAllMatchingItemsSelected || selected[keyForList]);
    // With A and B selected, rows that hold only A leave A alone; rows that hold neither leave
    // both.
    return current.length > 0 ? Object.fromEntries(current.map(mapTransactionItemToSelectedEntry)) : selected;
}

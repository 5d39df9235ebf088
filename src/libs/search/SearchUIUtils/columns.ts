/*
 * Works out from the rows of a search which columns to show, whether dates need a year and how
 * wide amounts must be. The choice of columns and of widths rests on getExpensesOf, which flattens
 * rows that hold transactions into single expenses. Results depend on the arguments alone, apart
 * from the year check, which depends on the present date too.
 */
import CONST from '@src/constants/CONST';
import {isCategoryMissing} from '@src/libs/workspaces/PolicyUtils';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {getDescription, isMerchantMissing, isReceiptBeingScanned} from '@src/libs/expenses/TransactionUtils';
import type {ColumnVisibility, SearchRow, TransactionRow} from './types';
import {isDraft} from './values';

const TASK_COLUMNS: ColumnVisibility = {date: true, title: true, description: true, from: true, in: true, assignee: true, action: true};

/**
 * An expense row stands for itself, a row with a transactions list gives its members, and a row
 * with neither gives nothing.
 */
export const getExpensesOf = (rows: readonly SearchRow[]): TransactionRow[] =>
    rows.flatMap((row) => (row.kind === 'expense' ? [row] : 'transactions' in row ? row.transactions : []));

/** The columns that have something to say about these results. */
export function getColumnsToShow(currentAccountID: number | undefined, rows: readonly SearchRow[]): ColumnVisibility {
    if (rows.some(({kind}) => kind === 'task')) {
        return TASK_COLUMNS;
    }
    // Columns not named here stay undefined until an expense turns them on, and no later expense
    // can turn them off again.
    const columns: ColumnVisibility = {receipt: true, type: true, date: true, amount: true, action: true};
    for (const expense of getExpensesOf(rows)) {
        const {category, tag, from, to, report} = expense;
        columns.comments ||= !!expense.reportAction?.childVisibleActionCount;
        // A receipt still being scanned has no merchant yet, but the column is kept for it.
        columns.merchant ||= !isMerchantMissing(expense) || isReceiptBeingScanned(expense);
        columns.description ||= !!getDescription(expense);
        columns.category ||= !isCategoryMissing(category);
        columns.tag ||= !!tag && tag !== CONST.SEARCH.TAG_EMPTY_VALUE;
        columns.from ||= !!from.accountID && from.accountID !== currentAccountID;
        columns.to ||= !!to.accountID && to.accountID !== currentAccountID && !!report && !isDraft(report);
    }
    return columns;
}

/** Whether a date among the results needs its year. */
export const shouldShowYear = (rows: readonly SearchRow[]) =>
    rows.some((row) =>
        ('transactions' in row ? row.transactions.map(({date}) => date) : [row.kind === 'expense' ? row.date : row.created]).some(
            (date) => !!date && DateUtils.doesDateBelongToAPastYear(date),
        ),
    );

/** In hundredths: from here on an amount needs the wider column. */
export const LONG_AMOUNT = 100_000_00;

export function getWideAmountIndicators(rows: readonly SearchRow[]) {
    const expenses = getExpensesOf(rows);
    // Refunds count by size: -10,000,000 is long, 9,999,999 is not, and a missing amount counts as
    // 0.
    const isLong = (amount = 0) => Math.abs(amount) >= LONG_AMOUNT;
    return {
        isAmountColumnWide:
            expenses.some(({formattedTotal}) => isLong(formattedTotal)) || rows.some((row) => row.kind === 'report' && isLong(row.total)),
        isTaxAmountColumnWide: expenses.some(({taxAmount}) => isLong(taxAmount)),
    };
}

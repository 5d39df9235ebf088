/*
 * Orders the rows that a search shows, and the expenses inside them. getSortedSections picks the
 * rule by the kind of row: expenses and tasks read the value of the chosen column from a table and
 * go through compareValues, while groups, reports and chats have a fixed order. Text is compared
 * with the localeCompare passed in by the caller. The rows given are not changed; the result is a
 * new array.
 */
import CONST from '@src/constants/CONST';
import type {SearchQueryJSON, SearchSortBy, SearchSortOrder} from '@src/types/lodex/Search';
import {getCurrency, getTaxAmount} from '@src/libs/expenses/TransactionUtils';
import {getWorthInDollars} from '@src/libs/formats/convertCurrency';
import {Parser} from '@src/libs/text/Parser';
import type {SearchRow, TaskRow, TransactionRow} from './types';

type Compare = (a: string, b: string) => number;

const {TABLE_COLUMNS, SORT_ORDER} = CONST.SEARCH;

/** Orders two values of a column. Amounts count by their size, unless their signs are asked for. */
// oxlint-disable-next-line eslint/max-params -- called like this by others
export function compareValues(
    a: unknown,
    b: unknown,
    sortOrder: SearchSortOrder,
    sortBy: string,
    localeCompare: Compare,
    shouldCompareSigned = false,
): number {
    // Anything other than ascending counts as descending.
    const direction = sortOrder === SORT_ORDER.ASC ? 1 : -1;
    if (typeof a === 'string' && typeof b === 'string') {
        return direction * localeCompare(a, b);
    }
    if (typeof a === 'number' && typeof b === 'number') {
        // By size, -50 comes after 20 in ascending order, since 50 - 20 is 30; with signs it comes
        // before, since -50 - 20 is -70.
        const isBySize = sortBy === TABLE_COLUMNS.TOTAL_AMOUNT && !shouldCompareSigned;
        return direction * (isBySize ? Math.abs(a) - Math.abs(b) : a - b);
    }
    // Missing values and values of different types count as equal, so toSorted, which is stable,
    // leaves such rows in the order they had.
    return 0;
}

/**
 * The keys also decide, together with those of TASK_VALUES, which columns isSortableColumn
 * accepts, so a column added here becomes sortable at once.
 */
const EXPENSE_VALUES: Partial<Record<SearchSortBy, (row: TransactionRow) => string | number>> = {
    date: ({date}) => date,
    merchant: ({formattedMerchant}) => formattedMerchant,
    description: ({comment}) => Parser.htmlToText(comment?.comment ?? ''),
    from: ({formattedFrom}) => formattedFrom,
    to: ({formattedTo}) => formattedTo,
    category: ({category = ''}) => category,
    tag: ({tag = ''}) => tag,
    // Amounts in different currencies can't be compared as they stand, so both kinds of amount are
    // converted first.
    amount: (row) => getWorthInDollars(row.formattedTotal, getCurrency(row)),
    taxAmount: (row) => getWorthInDollars(getTaxAmount(row, true), getCurrency(row)),
    // The name of a custom unit goes before the card, so a card expense that has one is sorted by
    // that name.
    type: ({managedCard, cardID, comment}) => comment?.customUnit?.name?.toLowerCase() ?? (managedCard || cardID ? 'card' : 'cash'),
};

const TASK_VALUES: Partial<Record<SearchSortBy, (row: TaskRow) => string | undefined>> = {
    date: ({created}) => created,
    title: ({reportName}) => reportName,
    description: ({description}) => description,
    from: ({from}) => from.displayName,
    assignee: ({assignee}) => assignee.displayName,
    in: ({parentReportName}) => parentReportName,
};

/** The columns by which expenses or tasks can be ordered. */
export const isSortableColumn = (column: SearchSortBy) => column in EXPENSE_VALUES || column in TASK_VALUES;

/** Orders the rows of a search. Rows of one search are all of one kind. */
export function getSortedSections(
    rows: readonly SearchRow[],
    {sortBy, sortOrder}: Pick<SearchQueryJSON, 'sortBy' | 'sortOrder'>,
    localeCompare: Compare,
): SearchRow[] {
    // Newest first, whatever sortOrder says, because the arguments are swapped. If either time is
    // missing, the two count as equal.
    const byTime = (a = '', b = '') => (a && b ? localeCompare(b, a) : 0);
    // A column missing from the table has no reader, so both values are undefined and the result
    // is 0.
    const byColumn = <Row>(a: Row, b: Row, read: ((row: Row) => string | number | undefined) | undefined) =>
        compareValues(read?.(a), read?.(b), sortOrder, sortBy, localeCompare);
    const sorted = rows.toSorted((a, b) => {
        if (a.kind === 'expense' && b.kind === 'expense') {
            // Expenses of one day keep an order of their own from one search to the next.
            return byColumn(a, b, EXPENSE_VALUES[sortBy]) || localeCompare(a.transactionID, b.transactionID);
        }
        if (a.kind === 'task' && b.kind === 'task') {
            return byColumn(a, b, TASK_VALUES[sortBy]);
        }
        if (a.kind === 'group' && b.kind === 'group') {
            // Testing a is enough because the groups of one search share one grouping. Withdrawals
            // go by posting date, the others by name, or by login when there is no name.
            return a.entryID ? byTime(a.debitPosted, b.debitPosted) : localeCompare(a.displayName || a.login, b.displayName || b.login);
        }
        // Reports and chats end up here and ignore the chosen column.
        return 'created' in a && 'created' in b ? byTime(a.created, b.created) : 0;
    });
    // Copies the row with its sorted list, so the transactions of the rows passed in keep their
    // order.
    return sorted.map((row) =>
        'transactions' in row ? {...row, transactions: row.transactions.toSorted((a, b) => byTime(a.date, b.date))} : row,
    );
}

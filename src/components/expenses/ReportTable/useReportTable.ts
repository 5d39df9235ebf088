/*
 * Works out what a report's table shows: the sorted expenses, the columns worth having, and the
 * selection. The sort lives in this hook, while the selection is shared through the search context
 * and is cut down here to the expenses of this report that can be selected. On unmount the hook
 * empties that selection if it holds any of them.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {getResultColumns} from '@src/components/expenses/TransactionItemRow';
import {useSearchContext} from '@src/components/search/SearchContext';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {getShownAmount, getTransactionValue} from '@src/libs/expenses/getTransactionValue';
import {getCreated, getDescription, getMerchantToShow, isScanning, isTransactionDateInPastYear} from '@src/libs/expenses/TransactionUtils';
import {compareValues, LONG_AMOUNT} from '@src/libs/search/SearchUIUtils';
import type {ColumnVisibility} from '@src/libs/search/SearchUIUtils';
import {isSelectable} from '@src/libs/search/selection';
import {isCategoryMissing} from '@src/libs/workspaces/PolicyUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {SearchSortBy, SearchSortOrder} from '@src/types/lodex/Search';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {minBy} from 'es-toolkit/compat';
import {xor} from 'es-toolkit';

/** Equal values keep their places whatever changes about their expenses. */
const byArrival = (one: Transaction, other: Transaction) =>
    `${one.inserted} ${one.transactionID}` < `${other.inserted} ${other.transactionID}` ? -1 : 1;

/**
 * A column that would be empty for all expenses is left out, apart from the ones that always
 * stand.
 */
function getTable(expenses: readonly Transaction[], report: Report) {
    const visibility: ColumnVisibility = {
        receipt: true,
        type: true,
        date: true,
        merchant: expenses.some((expense) => !!getMerchantToShow(expense) || isScanning(expense)),
        description: expenses.some((expense) => !!getDescription(expense)),
        category: expenses.some(({category}) => !isCategoryMissing(category)),
        tag: expenses.some(({tag}) => !!tag),
        taxAmount: expenses.some(({taxAmount}) => !!taxAmount),
        comments: true,
        amount: true,
    };
    // One column of text always stands, and takes up the room.
    visibility.merchant ||= !visibility.description;
    // The absolute value is taken, so a long negative amount asks for the wider column too.
    const hasLongAmounts = expenses.some((expense) => Math.abs(getShownAmount(expense, report)) >= LONG_AMOUNT);
    // If the earliest expense is not from a past year, none is, so one check settles the form of
    // all dates. Without expenses there is no earliest and the answer is false.
    const earliest = minBy(expenses, getCreated);
    return getResultColumns(visibility, !!earliest && isTransactionDateInPastYear(earliest), hasLongAmounts);
}

/** The expenses of a report in the order that the user has chosen, their columns, and which of them are selected. */
export function useReportTable(report: Report, expenses: readonly Transaction[]) {
    const {localeCompare} = useLocalize();
    const consult = useRule();
    const {selectedTransactionIDs, setSelectedTransactionIDs} = useSearchContext();
    const [sort, setSort] = useState<{sortBy: SearchSortBy; sortOrder: SearchSortOrder}>({sortBy: 'date', sortOrder: 'asc'});
    const {sortBy, sortOrder} = sort;
    // Values are read once per expense before sorting, not again in each comparison. Ties go to
    // byArrival whatever the sort order, so turning the order round does not turn equal rows
    // round.
    const sorted = consult(() => expenses.map((expense) => ({expense, value: getTransactionValue(expense, sortBy, report)})))
        .toSorted(
            (one, other) =>
                compareValues(one.value, other.value, sortOrder, sortBy, localeCompare, true) || byArrival(one.expense, other.expense),
        )
        .map(({expense}) => expense);

    const selectableIDs = expenses.filter(isSelectable).map(({transactionID}) => transactionID);
    const chosen = new Set(selectedTransactionIDs);
    // With a, b and x in the shared selection and a and c selectable here, only a remains.
    // Expenses that have stopped being selectable so fall out of the count by themselves.
    const selectedIDs = new Set(selectableIDs.filter((transactionID) => chosen.has(transactionID)));
    // An effect event sees the selection of the latest render, although the effect that calls it
    // is set up only once.
    const dropSelection = useEffectEvent(() => {
        if (selectedIDs.size > 0) {
            setSelectedTransactionIDs([]);
        }
    });
    // The work is in the cleanup, so it runs when the table goes and not when it appears.
    useEffect(() => () => dropSelection(), []);

    return {
        sorted,
        sort,
        setSort,
        table: consult(() => getTable(expenses, report)),
        selectedIDs,
        isAllSelected: selectedIDs.size > 0 && selectedIDs.size === selectableIDs.length,
        // With only some expenses selected this clears them; it takes a press with none selected
        // to select all.
        toggleAll: () => setSelectedTransactionIDs(selectedIDs.size > 0 ? [] : selectableIDs),
        // From a and b, toggling b leaves a, and toggling c gives a, b and c. Starting from
        // selectedIDs also sheds IDs in the shared selection that do not belong here.
        toggle: (transactionID: string) => setSelectedTransactionIDs(xor([...selectedIDs], [transactionID])),
    };
}

export type ReportTable = ReturnType<typeof useReportTable>;

import {useEffect, useEffectEvent, useRef} from 'react';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import {useLodex} from '@src/hooks/useLodex';
import {wasNeverCreated} from '@src/libs/basics/hasErrors';
import {getPlainFields} from '@src/libs/expenses/TransactionUtils';
import {getExpensesOf} from '@src/libs/search/SearchUIUtils';
import type {SearchRow} from '@src/libs/search/SearchUIUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {SearchDataType} from '@src/types/lodex/Search';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';

const {TRANSACTION, REPORT} = LODEXKEYS.DARUZUZION;
const {CHAT, TASK} = CONST.SEARCH.DATA_TYPES;
type Family<Record> = {[key: string]: Record | undefined} | undefined;

/** A text that changes with whatever may change what a search finds, or its sum. */
const describe = <Record>(family: Family<Record>, read: (record: Record) => unknown[] | false) =>
    Object.values(family ?? {})
        .flatMap((record) => (record && read(record)) || [])
        .join();

function readExpense(expense: Transaction): unknown[] {
    const {attendees, ...fields} = getPlainFields(expense);
    return [
        expense.transactionID,
        expense.reportID,
        expense.modifiedAmount,
        expense.modifiedCurrency,
        expense.modifiedCreated,
        expense.taxCode,
        expense.comment?.hold,
        !!expense.receipt?.source,
        ...Object.values(fields),
        ...attendees.map(({email, displayName}) => email || displayName),
    ];
}

/** A changed record is another object, so all others need not be read again. */
const texts = new WeakMap<Transaction, string>();

const describeExpenses = (expenses: Family<Transaction>) =>
    describe(expenses, (expense) => {
        const text = texts.get(expense) ?? readExpense(expense).join();
        texts.set(expense, text);
        return [text];
    });

function describeReports(reports: Family<Report>, type: SearchDataType): string {
    const isConcerned = (report: Report) =>
        type === CHAT || (report.type !== CONST.REPORT.TYPE.CHAT && (report.type === CONST.REPORT.TYPE.TASK) === (type === TASK));
    return describe(
        reports,
        (report) =>
            isConcerned(report) && [
                report.reportName,
                report.statusNum,
                report.managerID,
                report.total,
                report.lastVisibleActionCreated,
                // Messages are found by whether they have been read, and by whether their chat is pinned
                ...(type === CHAT ? [report.lastReadTime, report.isPinned] : []),
            ],
    );
}

interface NewResultsParams {
    type: SearchDataType;
    /** Nothing while there are no results yet. */
    rows: readonly SearchRow[] | undefined;
    /** The service is being asked already. */
    isLoading: boolean;
    /** Asks for the results again. */
    onRecordsChange: () => void;
    /** Called with the rows that have come in that way. */
    onNewResults: (keys: string[]) => void;
}

/** Searches again when the store's expenses or reports change, and tells which results are new. It must stand outside the search scope. */
export function useNewResults({type, rows, isLoading, onRecordsChange, onNewResults}: NewResultsParams) {
    const [expenses = ''] = useLodex(type === CHAT || type === TASK ? undefined : TRANSACTION, {selector: describeExpenses});
    const [reports = ''] = useLodex(REPORT, {selector: (all) => describeReports(all, type)}, [type]);
    // An expense that the store gets anew loses what the search said about it. Of one that was refused no search says anything.
    const isIncomplete = getExpensesOf(rows ?? []).some((expense) => !expense.convertedCurrency && !wasNeverCreated(expense));
    const isFocused = useIsScreenFocused();
    const {isOffline} = useNetwork();

    const known = useRef({expenses, reports, isIncomplete});
    const isWaiting = useRef(false);
    const drawnRows = useRef(rows);
    /** The rows as they were before a change that starts a search. One's own new expense stands among them with the change itself. */
    const rowsBefore = useRef<readonly SearchRow[]>(undefined);
    const compare = useEffectEvent(() => {
        const before = rowsBefore.current;
        rowsBefore.current = undefined;
        if (!before || !rows) {
            return;
        }
        const keysOf = (some: readonly SearchRow[]) => [...some, ...getExpensesOf(some)].map(({keyForList}) => keyForList);
        const seen = new Set(keysOf(before));
        // At the end of a full page stand those that only move up from the next one.
        const end = rows.length < CONST.SEARCH.RESULTS_PAGE_SIZE ? rows.length : rows.findLastIndex(({keyForList}) => seen.has(keyForList));
        const keys = rows.slice(0, end).flatMap((row) => (keysOf([row]).every((key) => seen.has(key)) ? [] : [row.keyForList]));
        if (keys.length > 0) {
            onNewResults(keys);
        }
    });
    useEffect(() => (isLoading ? undefined : compare()), [isLoading]);

    const refresh = useEffectEvent(() => {
        rowsBefore.current ??= rows;
        onRecordsChange();
    });
    useEffect(() => {
        const before = known.current;
        known.current = {expenses, reports, isIncomplete};
        if (before.expenses !== expenses || before.reports !== reports || (isIncomplete && !before.isIncomplete)) {
            isWaiting.current = true;
            // What was made offline is no news any more when the search starts
            rowsBefore.current ??= isLoading || isOffline ? undefined : drawnRows.current;
        }
        // Changes wait until somebody can see what comes of them
        if (isWaiting.current && isFocused && !isOffline && !isLoading) {
            isWaiting.current = false;
            refresh();
        }
    }, [expenses, reports, isIncomplete, isFocused, isOffline, isLoading]);
    useEffect(() => {
        drawnRows.current = rows;
    }, [rows]);
}

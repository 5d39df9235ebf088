/*
 * Opens a search result on the page that fits its kind. A search keeps its findings in a snapshot,
 * apart from the collections that other screens read, so an expense is first copied from there
 * into the store. Then its thread is prepared, the snapshot is pointed at that thread, and
 * navigation comes last. The order matters, since the preparation gets nothing but the expense's
 * ID.
 */
import Lodex, {mergeUpdate} from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {prepareExpenseThread} from '@src/libs/actions/expenses/openExpense';
import {Performance} from '@src/libs/diagnostics/Telemetry/Performance';
import {Timing} from '@src/libs/diagnostics/Telemetry/Timing';
import {getMoneyRequestActionsReportID} from '@src/libs/expenses/findExpenseEntry';
import {getCurrency, getReportTransactions} from '@src/libs/expenses/TransactionUtils';
import {getReportIDForTransaction} from '@src/libs/expenses/MoneyRequestReportViewUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {findTransactionMoneyRequestAction} from '@src/libs/reports/ReportActionsUtils';
import {getReport} from '@src/libs/reports/ReportUtils';
import {createReportActionsLookupMaps, readResults} from '@src/libs/search/SearchUIUtils/results';
import type {GroupRow, SearchRow, TransactionRow} from '@src/libs/search/SearchUIUtils/types';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import {changeResults} from './search';

const {REPORT, REPORT_ACTIONS, TRANSACTION, SNAPSHOT} = LODEXKEYS.DARUZUZION;

/** Copies what only a search knows of some expenses to where other screens look, so that they open at once. */
export function setOptimisticDataForTransactionThreadPreview(hash: number, transactionIDs: readonly string[]) {
    const results = readResults(Lodex.getCached(`${SNAPSHOT}${hash}`)?.data);
    const {moneyRequestActions} = createReportActionsLookupMaps(results);
    // A set keeps the lookup quick when many expenses are asked for at once.
    const wanted = new Set(transactionIDs);
    const updates: LodexUpdate[] = [];
    for (const found of results.transactions.filter(({transactionID}) => wanted.has(transactionID))) {
        const {transactionID, reportID} = found;
        const [report, entry] = [results.reports.get(reportID), moneyRequestActions.get(transactionID)];
        const actionsKey = `${REPORT_ACTIONS}${getMoneyRequestActionsReportID(found)}` as const;
        // Only what the store lacks is written, so that a report it already has is not overlaid
        // with the search's copy.
        if (report && !getReport(reportID)) {
            updates.push(mergeUpdate(`${REPORT}${reportID}`, report));
        }
        if (entry && !findTransactionMoneyRequestAction(Lodex.getCached(actionsKey), transactionID)) {
            updates.push(mergeUpdate(actionsKey, {[entry.reportActionID]: entry}));
        }
        if (!Lodex.getCached(`${TRANSACTION}${transactionID}`)) {
            // In the store a converted amount is in the report's currency, and only where that is another one.
            const {convertedAmount, convertedCurrency, ...expense} = found;
            // An expense in EUR on a USD report keeps its amount converted to USD. If the search
            // converted to GBP instead, the amount is dropped, as the report is not in that
            // currency.
            const isConverted = convertedCurrency === report?.currency && convertedCurrency !== getCurrency(found);
            updates.push(mergeUpdate(`${TRANSACTION}${transactionID}`, {...expense, ...(isConverted && {convertedAmount})}));
        }
    }
    // One update carries the whole batch, and callers can wait for it.
    return Lodex.update(updates);
}

/** The thread of an expense, which may have to begin now; the results point at it from then on. */
async function prepareSearchTransactionThread({transactionID, transactionThreadReportID}: TransactionRow, hash: number) {
    await setOptimisticDataForTransactionThreadPreview(hash, [transactionID]);
    const threadID = await prepareExpenseThread(transactionID);
    // Without this the row would keep its old thread ID, or none, and the next press would start
    // from that.
    if (threadID && threadID !== transactionThreadReportID) {
        await Lodex.update([changeResults(hash, {[`${TRANSACTION}${transactionID}`]: {transactionThreadReportID: threadID}})]);
    }
    return threadID;
}

/** Opens what a row stands for. Groups have no page: the search itself goes into them. */
export async function openResult(row: Exclude<SearchRow, GroupRow>, hash: number, onOpenExpense?: (reportID: string) => void) {
    // Read before any waiting, so that going back leads to where the row was pressed.
    const backTo = Navigation.getActiveRoute();
    const showInPane = (reportID: string | undefined, reportActionID?: string) =>
        reportID && Navigation.navigate(ROUTES.SEARCH_REPORT.getRoute({reportID, reportActionID, backTo}));
    // Timing starts ahead of the preparation, so that the waiting below is part of what is
    // measured.
    Performance.markStart(CONST.TIMING.OPEN_REPORT_SEARCH);
    Timing.start(CONST.TIMING.OPEN_REPORT_SEARCH);
    if (row.kind === 'report') {
        const [first] = row.transactions;
        // A report with several expenses, or with none, opens without waiting for a thread.
        if (first?.isFromOneTransactionReport) {
            await prepareSearchTransactionThread(first, hash);
        }
        Navigation.navigate(ROUTES.SEARCH_MONEY_REQUEST_REPORT.getRoute({reportID: row.reportID, backTo}));
    } else if (row.kind === 'expense') {
        const threadID = await prepareSearchTransactionThread(row, hash);
        // One that was refused counts for nothing, and yet it is listed on the report
        const isFromOneTransactionReport = row.isFromOneTransactionReport && getReportTransactions(row.reportID).length < 2;
        // The thread ID just prepared replaces the row's own, which may be out of date by now.
        const reportID = getReportIDForTransaction({...row, isFromOneTransactionReport, transactionThreadReportID: threadID});
        if (reportID) {
            onOpenExpense?.(reportID);
        }
        showInPane(reportID);
    } else {
        // A chat row's key goes along as the action ID, so that the page opens at that message.
        showInPane(row.report?.reportID, row.kind === 'chat' ? row.keyForList : undefined);
    }
}

/*
 * Takes a search row to the page that shows it. openResult picks the route by the row's kind. For
 * an expense it first writes what the search knows to the shared keys, then finds the report to
 * show or starts a thread for it. That write has to settle before the navigation, so that the page
 * can find the data when it opens. A row that yields no report ID leads nowhere.
 */
import Lodex, {mergeUpdate} from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {createTransactionThreadReport} from '@src/libs/actions/reports/ReportChatActions';
import Log from '@src/libs/diagnostics/Log';
import Navigation from '@src/libs/Navigation/Navigation';
import type {SearchRow, TransactionRow} from '@src/libs/search/SearchUIUtils';
import {getReport} from '@src/libs/reports/ReportUtils';

const {REPORT, REPORT_ACTIONS, TRANSACTION, SNAPSHOT} = LODEXKEYS.DARUZUZION;
const NO_THREAD = CONST.REPORT.UNREPORTED_REPORT_ID;

/** Copies what the search knows of an expense to where screens outside the search look, so that it opens at once. */
async function keepForOtherScreens({report, reportAction, transactionID, transactionThreadReportID}: TransactionRow, hash: number) {
    // The search's own copy of the transaction, found by the hash of that search. If the snapshot
    // or the entry is missing, no transaction is written.
    const transaction = Lodex.getCached(`${SNAPSHOT}${hash}`)?.data[`${TRANSACTION}${transactionID}`];
    // The report, the transaction and the thread are written only where none is known yet, so that
    // the search's copy doesn't go over what is already there. The action is merged whenever it
    // comes with its report.
    await Lodex.update([
        ...(report && !getReport(report.reportID) ? [mergeUpdate(`${REPORT}${report.reportID}`, report)] : []),
        ...(report && reportAction
            ? [mergeUpdate(`${REPORT_ACTIONS}${report.reportID}`, {[reportAction.reportActionID]: reportAction})]
            : []),
        ...(transaction && !Lodex.getCached(`${TRANSACTION}${transactionID}`)
            ? [mergeUpdate(`${TRANSACTION}${transactionID}`, transaction)]
            : []),
        ...(reportAction && transactionThreadReportID !== NO_THREAD && !getReport(transactionThreadReportID)
            ? [
                  mergeUpdate(`${REPORT}${transactionThreadReportID}`, {
                      reportID: transactionThreadReportID,
                      type: CONST.REPORT.TYPE.CHAT,
                      parentReportID: report?.reportID,
                      parentReportActionID: reportAction.reportActionID,
                      policyID: report?.policyID,
                  }),
              ]
            : []),
    ]);
}

/** The report in which an expense is shown: its own one when it stands there alone, else its thread, which may have to begin. */
function findReportOfExpense(row: TransactionRow): string | undefined {
    const {isFromOneTransactionReport, reportID, transactionThreadReportID, reportAction, report} = row;
    // An expense that is on no report carries the same ID as NO_THREAD, so it must not be taken
    // for a report of its own and goes on to its thread.
    if (isFromOneTransactionReport && reportID && reportID !== NO_THREAD) {
        return reportID;
    }
    // NO_THREAD means that there is no thread yet, so one is created here. If that gives no
    // report, the result is undefined and openResult stays where it is.
    return transactionThreadReportID === NO_THREAD
        ? createTransactionThreadReport(report, reportAction)?.reportID
        : transactionThreadReportID;
}

/** Opens what a row stands for. Groups have no page: the search itself goes into them. */
export async function openResult(row: Exclude<SearchRow, {kind: 'group'}>, hash: number) {
    // Read before the await below, so that it is the route of the moment of the press, even if the
    // user moves on meanwhile.
    const backTo = Navigation.getActiveRoute();
    if (row.kind === 'chat') {
        const reportID = row.report?.reportID;
        if (reportID) {
            Navigation.navigate(ROUTES.SEARCH_REPORT.getRoute({reportID, reportActionID: row.action.reportActionID, backTo}));
        }
        return;
    }
    if (row.kind === 'report') {
        Navigation.navigate(ROUTES.SEARCH_MONEY_REQUEST_REPORT.getRoute({reportID: row.reportID, backTo}));
        return;
    }
    if (row.kind === 'expense') {
        // A failed write is only logged: the navigation goes ahead without the copy.
        await keepForOtherScreens(row, hash).catch((error: unknown) =>
            Log.warn('[Search] An expense was not kept for its page', {error: String(error)}),
        );
    }
    const reportID = row.kind === 'expense' ? findReportOfExpense(row) : row.reportID;
    if (reportID) {
        Navigation.navigate(ROUTES.SEARCH_REPORT.getRoute({reportID, backTo}));
    }
}

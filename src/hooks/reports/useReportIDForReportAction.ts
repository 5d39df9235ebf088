/*
 * Looks for the entry in three places, and the first match decides: the given report's own
 * actions, then the link from a parent's entry to this report, then the thread of a single
 * expense. The thread's ID depends on the expenses that remain, so these are collected first. If
 * no place fits, the result is undefined.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useTransactionsAndViolationsForReport} from '@src/hooks/expenses/useTransactionsAndViolationsForReport';
import {useLodex} from '@src/hooks/useLodex';
import {getAllNonDeletedTransactions} from '@src/libs/expenses/MoneyRequestReportViewUtils';
import {isTransactionPendingDelete} from '@src/libs/expenses/TransactionUtils';
import {findOneTransactionThreadReportID} from '@src/libs/reports/ReportActionsUtils';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {isEmptyObject} from '@src/types/utils/EmptyObject';

const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;

/** The report that holds an entry which another one shows: that one itself, its parent, or the thread of its only expense. */
export function useReportIDForReportAction(reportID: string | undefined, reportAction: ReportAction | undefined): string | undefined {
    const {isOffline} = useNetwork();
    const [report] = useLodex(reportID ? `${REPORT}${reportID}` : undefined);
    const [actions] = useLodex(reportID ? `${REPORT_ACTIONS}${reportID}` : undefined);
    const [chatReport] = useLodex(report?.chatReportID ? `${REPORT}${report.chatReportID}` : undefined);
    const {transactions} = useTransactionsAndViolationsForReport(reportID);
    // Offline this filter lets expenses that await deletion through. Online they drop out, so of
    // two expenses with one being deleted, only the other's ID goes on to the search for a thread.
    const transactionIDs = getAllNonDeletedTransactions(transactions, Object.values(actions ?? {}))
        .filter((transaction) => isOffline || !isTransactionPendingDelete(transaction))
        .map(({transactionID}) => transactionID);
    const threadID = findOneTransactionThreadReportID(report, chatReport, actions, isOffline, transactionIDs);
    const actionID = reportAction?.reportActionID ?? '';
    // Hooks can't follow the early returns below, so the thread is consulted even where the report
    // holds the entry itself.
    const [isInThread] = useLodex(threadID ? `${REPORT_ACTIONS}${threadID}` : undefined, {selector: (entries) => !!entries?.[actionID]}, [
        actionID,
    ]);
    if (!isEmptyObject(actions?.[actionID])) {
        return reportID;
    }
    // An entry whose childReportID is this very report belongs to the parent: for report "7", an
    // entry with childReportID "7" gives the parentReportID of report "7".
    if (reportID && reportAction?.childReportID === reportID) {
        return report?.parentReportID;
    }
    return isInThread ? threadID : undefined;
}

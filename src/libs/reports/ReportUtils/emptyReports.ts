/*
 * Tells whether an account already has an expense report without expenses in a given workspace.
 * hasEmptyReportsForPolicy has the reports reduced to summaries, keeps the account's own empty
 * ones, gathers their workspace IDs and looks up the one asked for. Expenses come from the map
 * passed in, or from getReportTransactions when there is none.
 */
import CONST from '@src/constants/CONST';
import {getReportTransactions, isTransactionPendingDelete} from '@src/libs/expenses/TransactionUtils';
import type {Transactions} from '@src/libs/expenses/TransactionUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import {isEmptyObject} from '@src/types/utils/EmptyObject';

/** Expense reports that somebody has begun and left without expenses. */

const {STATE_NUM, STATUS_NUM, TYPE} = CONST.REPORT;

type ReportSummary = Pick<
    Report,
    | 'reportID'
    | 'policyID'
    | 'ownerAccountID'
    | 'type'
    | 'stateNum'
    | 'statusNum'
    | 'total'
    | 'nonReimbursableTotal'
    | 'pendingAction'
    | 'errors'
>;
type Summaries = ReadonlyArray<ReportSummary | undefined> | Record<string, ReportSummary | undefined> | null | undefined;

/** Only what the check reads, so that a screen that selects this is not redrawn by every new message. */
function getReportSummariesForEmptyCheck(reports: Summaries): ReportSummary[] {
    return Object.values(reports ?? {}).flatMap((report) => {
        if (!report) {
            return [];
        }
        const {reportID, policyID, ownerAccountID, type, stateNum, statusNum, total, nonReimbursableTotal, pendingAction, errors} = report;
        // An empty errors object is left out below, because it is truthy and would make
        // isEmptyExpenseReport turn the report down.
        return {
            reportID,
            policyID,
            ownerAccountID,
            type,
            stateNum,
            statusNum,
            total,
            nonReimbursableTotal,
            pendingAction,
            ...(!isEmptyObject(errors) && {errors}),
        };
    });
}

function isEmptyExpenseReport(report: ReportSummary, transactions: Transactions | undefined): boolean {
    // Missing numbers count as 0, so a report without a state passes as under way.
    const isUnderWay = (report.stateNum ?? 0) <= STATE_NUM.SUBMITTED && (report.statusNum ?? 0) <= STATUS_NUM.SUBMITTED;
    if (
        !report.reportID ||
        report.type !== TYPE.EXPENSE ||
        !isUnderWay ||
        report.errors ||
        report.pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.DELETE
    ) {
        return false;
    }
    const own = transactions
        ? Object.values(transactions).filter((transaction) => transaction?.reportID === report.reportID)
        : getReportTransactions(report.reportID);
    // Expenses about to be deleted do not count. No expenses at all gives true, as every() does
    // for an empty list; two expenses with one pending deletion give false.
    return own.every(isTransactionPendingDelete);
}

function getPolicyIDsWithEmptyReportsForAccount(
    reports: Summaries,
    accountID: number | undefined,
    transactions?: Transactions,
): Record<string, true> {
    // Two empty reports in one workspace end up under one key. An account ID of 0 or undefined
    // matches nothing.
    return Object.fromEntries(
        getReportSummariesForEmptyCheck(reports).flatMap((report) =>
            accountID && report.ownerAccountID === accountID && report.policyID && isEmptyExpenseReport(report, transactions)
                ? [[report.policyID, true] as const]
                : [],
        ),
    );
}

export function hasEmptyReportsForPolicy(
    reports: Summaries,
    policyID: string | undefined,
    accountID: number | undefined,
    transactions?: Transactions,
): boolean {
    return !!policyID && policyID in getPolicyIDsWithEmptyReportsForAccount(reports, accountID, transactions);
}

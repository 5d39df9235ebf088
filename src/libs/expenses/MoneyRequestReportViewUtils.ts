import CONST from '@src/constants/CONST';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {
    getLinkedTransactionID,
    getOriginalMessage,
    isCreatedAction,
    isDeletedAction,
    isDeletedParentAction,
    isMoneyRequestAction,
} from '@src/libs/reports/ReportActionsUtils';
import {
    getMoneyRequestSpendBreakdown,
    getNonHeldAndFullAmount,
    hasHeldExpenses,
    hasOnlyHeldExpenses,
    hasUpdatedTotal,
    isChatThread,
    isInvoiceReport,
    isMoneyRequestReport,
} from '@src/libs/reports/ReportUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {ReportMetadata} from '@src/types/lodex/reports/ReportMetadata';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {isTransactionPendingDelete} from './TransactionUtils';
import type {Transactions} from './TransactionUtils';

/** What the view of a report shows: a table of its expenses, and its other entries below. */

const {ADD, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const {REPORT_PREVIEW_ACTIONS, UNREPORTED_REPORT_ID} = CONST.REPORT;

/** The entries that stand for expenses are left out, since the table has those. */
export function isActionVisibleOnMoneyRequestReport(action: ReportAction): boolean {
    if (!isMoneyRequestAction(action)) {
        return !isCreatedAction(action);
    }
    const payload = getOriginalMessage(action);
    return !!payload && payload.type !== CONST.IOU.REPORT_ACTION_TYPE.CREATE && payload.type !== CONST.IOU.REPORT_ACTION_TYPE.TRACK;
}

/** A report may have hundreds of expenses, so their entries are looked up once. The first entry of an expense counts. */
const indexByExpense = (reportActions: readonly ReportAction[]) =>
    new Map(reportActions.toReversed().map((action) => [getLinkedTransactionID(action), action]));

/** @public */
export function getThreadReportIDsForTransactions(reportActions: readonly ReportAction[], transactions: readonly Transaction[]): string[] {
    const actions = indexByExpense(reportActions);
    return transactions.flatMap(
        (transaction) => (!isTransactionPendingDelete(transaction) && actions.get(transaction.transactionID)?.childReportID) || [],
    );
}

interface SearchedExpense {
    reportID?: string;
    transactionThreadReportID?: string;
    isFromOneTransactionReport?: boolean;
}

/** What a row of the search opens: the report when it has only this expense or the expense has no thread, else the thread. */
export function getReportIDForTransaction({
    reportID,
    transactionThreadReportID,
    isFromOneTransactionReport,
}: SearchedExpense): string | undefined {
    const isWholeReport = isFromOneTransactionReport && reportID !== UNREPORTED_REPORT_ID;
    return isWholeReport || transactionThreadReportID === UNREPORTED_REPORT_ID ? reportID : transactionThreadReportID;
}

/** The expenses that the table lists. Those being deleted stay, to be shown struck through. */
export function getAllNonDeletedTransactions(
    transactions: Transactions | undefined,
    reportActions: readonly ReportAction[],
    isOffline = false,
): Transaction[] {
    const actions = indexByExpense(reportActions);
    return Object.values(transactions ?? {}).filter((transaction): transaction is Transaction => {
        if (!transaction) {
            return false;
        }
        const action = actions.get(transaction.transactionID);
        if (isTransactionPendingDelete(transaction) || (isOffline && action?.pendingAction === DELETE)) {
            return true;
        }
        return !isDeletedParentAction(action) && (reportActions.length === 0 || !isDeletedAction(action));
    });
}

/** A report with a single expense shows that expense itself, and so does a thread. */
export function shouldDisplayReportTableView(report: Report | undefined, transactions: readonly Transaction[]): boolean {
    const isSingleExpense = transactions.length === 1 && transactions[0]?.reportID === report?.reportID;
    return !isChatThread(report) && !isSingleExpense;
}

/** Whether a report has expenses that have not arrived yet. */
export function shouldWaitForTransactions(
    report: Report | undefined,
    transactions: readonly Transaction[] | undefined,
    reportMetadata: ReportMetadata | undefined,
): boolean {
    if (!(isMoneyRequestReport(report) || isInvoiceReport(report)) || report?.pendingFields?.createReport === ADD) {
        return false;
    }
    const isFirstLoad = !!reportMetadata?.isLoadingInitialReportActions && !reportMetadata.hasOnceLoadedReportActions;
    return !transactions || (transactions.length === 0 && (isFirstLoad || !!report?.total));
}

export function getTotalAmountForIOUReportPreviewButton(
    report: Report | undefined,
    policy: Policy | undefined,
    action: ValueOf<typeof REPORT_PREVIEW_ACTIONS>,
): string {
    const {totalDisplaySpend, reimbursableSpend} = getMoneyRequestSpendBreakdown(report);
    if (action !== REPORT_PREVIEW_ACTIONS.PAY) {
        return convertToDisplayString(totalDisplaySpend, report?.currency);
    }
    if (hasOnlyHeldExpenses(report?.reportID)) {
        return '';
    }
    const {nonHeldAmount, hasValidNonHeldAmount} = getNonHeldAndFullAmount(report, true);
    const isPartHeld = hasHeldExpenses(report?.reportID) && hasUpdatedTotal(report, policy) && hasValidNonHeldAmount;
    return isPartHeld ? nonHeldAmount : convertToDisplayString(reimbursableSpend, report?.currency);
}

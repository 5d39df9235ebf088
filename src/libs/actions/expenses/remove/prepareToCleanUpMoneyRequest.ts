/*
 * Works out what deleting expenses does to their report, without writing to the store. getRemovals
 * decides which expenses still count, and the plan builds on that: whether the report is emptied,
 * which entries are blanked, and the new totals and preview. The preview is made last, since its
 * text quotes the total of the updated report.
 */
import {escapeText} from '@commonkit/escapeText';
import CONST from '@src/constants/CONST';
import {getChangedTotals} from '@src/libs/expenses/getChangedTotals';
import {toStoredAmount} from '@src/libs/expenses/toStoredAmount';
import {getCurrency, getTransaction, isTransactionPendingDelete} from '@src/libs/expenses/TransactionUtils';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {translateLocal} from '@src/libs/formats/Localize';
import {getReportActionMessage, isCreatedAction, isDeletedAction} from '@src/libs/reports/ReportActionsUtils';
import {
    canUserPerformWriteAction,
    getAllReportActions,
    getDetailsOfAccount,
    getParentReportAction,
    getReport,
    hasNonReimbursableTransactions,
    optimisticReportLastData,
} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {blankEntry, getExpensesAfter, getViolationsWithout} from '../updates';

const {DELETE, UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

/** The removals of those expenses whose amounts are still in the totals: one that is marked as deleted has been taken out with its mark. */
export function getRemovals(transactionIDs: readonly string[]) {
    // Repeated IDs count once, and unknown or already marked expenses drop out. For [a, a, b] with
    // b marked as deleted, the result is a single removal, that of a.
    return [...new Set(transactionIDs)].flatMap((transactionID) => {
        const before = getTransaction(transactionID);
        return before && !isTransactionPendingDelete(before) ? [{before}] : [];
    });
}

function blankOtherEntries(reportID: string | undefined) {
    // Skips entries with nothing left to blank: those being deleted or already deleted, those
    // without a message, and the one that records the creation.
    const isShown = (entry: ReportAction) =>
        entry.pendingAction !== DELETE && !isCreatedAction(entry) && !!entry.message && !isDeletedAction(entry);
    return Object.fromEntries(
        Object.values(getAllReportActions(reportID))
            .filter(isShown)
            .map((entry) => [entry.reportActionID, blankEntry(entry)]),
    );
}

/**
 * Expects the report with its totals already changed; with the old one the text would show the old
 * amount.
 */
function getUpdatedPreview(preview: ReportAction, report: Report, removedCount: number, isGoing: boolean): ReportAction {
    const text = translateLocal(hasNonReimbursableTransactions(report.reportID) ? 'iou.payerSpentAmount' : 'iou.payerOwesAmount', {
        payer: getDetailsOfAccount(report.managerID)?.login ?? '',
        amount: convertToDisplayString(toStoredAmount(report.total ?? 0, report), report.currency),
    });
    const fragment = getReportActionMessage(preview);
    // The text is escaped for the html field because it contains the payer's login. The count
    // stops at zero: with 1 counted and 2 removed it gives 0, and a missing count is treated as 0.
    // A deletion time is set only when the report goes.
    return {
        ...preview,
        pendingAction: isGoing ? DELETE : UPDATE,
        message: fragment && [{...fragment, text, html: escapeText(text), deleted: isGoing ? DateUtils.getDBTime() : ''}],
        childMoneyRequestCount: Math.max(0, (preview.childMoneyRequestCount ?? 0) - removedCount),
    };
}

/** What becomes of a report, its entries and its preview when an expense goes. Writes nothing. */
// oxlint-disable-next-line eslint/max-params -- called like this by others
export function prepareToCleanUpMoneyRequest(
    transactionID: string,
    reportAction: ReportAction,
    iouReport: Report | undefined,
    chatReport: Report | undefined,
    isChatIOUReportArchived: boolean | undefined,
    blankTransactionLink = true,
    alsoDeletedIDs: readonly string[] = [],
    selectedTransactionIDs: readonly string[] = [],
) {
    // The caller's copy may be from before an earlier deletion, whose mark is in the store already.
    const report = getReport(iouReport?.reportID) ?? iouReport;
    // Expenses of other reports are dropped, as their amounts are not in this report's total.
    const removals = getRemovals([transactionID, ...alsoDeletedIDs]).filter(({before}) => before.reportID === report?.reportID);
    const {reportActionID, childReportID: transactionThreadID} = reportAction;
    // At least one removal is required, so a report that was already empty is not deleted by this.
    // With two expenses, one as transactionID and the other in alsoDeletedIDs, none remain and the
    // report goes.
    const shouldDeleteIOUReport = !!report && removals.length > 0 && getExpensesAfter(report.reportID, removals).length === 0;
    // The expense's own entry can also be among the others, so it is written after them; this
    // version, with its thread flag and original message, has to win.
    const updatedReportAction = {
        ...(shouldDeleteIOUReport && blankOtherEntries(report.reportID)),
        [reportActionID]: {
            ...blankEntry(reportAction, {isDeletedParentAction: !!transactionThreadID}),
            originalMessage: {IOUTransactionID: blankTransactionLink ? null : transactionID},
        },
    };
    // With no chat to check, writing is taken as allowed.
    const canWrite = !chatReport || canUserPerformWriteAction(chatReport, isChatIOUReportArchived);
    // One expense in another currency is enough to leave the totals as they were: with a USD
    // report and a selection that includes a EUR expense, nothing is subtracted. The
    // selectedTransactionIDs serve this check only and are not removed by it.
    const isInReportCurrency = getRemovals([transactionID, ...selectedTransactionIDs]).every(
        ({before}) => getCurrency(before) === report?.currency,
    );
    // Later spreads win, so changed totals and last-message data replace the copied fields. A
    // report without a numeric total keeps its totals untouched.
    const updatedIOUReport: Report | undefined = report && {
        ...report,
        ...(isInReportCurrency && typeof report.total === 'number' && getChangedTotals(report, removals)),
        ...optimisticReportLastData(report.reportID, updatedReportAction, canWrite),
    };
    const reportPreviewAction = getParentReportAction(report);
    // Holds the preview both before and after the change, so a caller can restore the old one. The
    // updated preview is missing when there is no report or no parent entry.
    return {
        shouldDeleteTransactionThread: !!transactionThreadID,
        shouldDeleteIOUReport,
        updatedReportAction,
        updatedIOUReport,
        updatedReportPreviewAction:
            reportPreviewAction &&
            updatedIOUReport &&
            getUpdatedPreview(reportPreviewAction, updatedIOUReport, removals.length, shouldDeleteIOUReport),
        transactionThreadID,
        transactionThread: getReport(transactionThreadID) ?? null,
        transaction: getTransaction(transactionID),
        transactionViolations: getViolationsWithout(transactionID),
        reportPreviewAction,
    };
}

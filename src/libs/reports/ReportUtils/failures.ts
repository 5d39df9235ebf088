/*
 * Gathers the problems of a report from its own error fields, its entries, its expenses'
 * violations and unfinished receipt scans. getReportErrors flattens the failures into one map, and
 * builds on getAllReportActionsErrorsAndReportActionThatRequiresAttention, which also names the
 * entry to point the user to. Violations are answered separately as yes or no. The functions read
 * stored data and write nothing back.
 */
import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {translateLocal} from '@src/libs/formats/Localize';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import {
    findOneTransactionThreadReportID,
    getLinkedTransactionID,
    isDeletedAction,
    isMoneyRequestAction,
    isReportPreviewAction,
    isSplitBillAction,
    isTrackExpenseAction,
    wasActionTakenByCurrentUser,
} from '@src/libs/reports/ReportActionsUtils';
import {
    getReportTransactions,
    getTransaction,
    hasMissingScanFields,
    hasNoticeTypeViolation,
    hasViolation,
    hasViolationOfType,
    hasWarningTypeViolation,
    hasVisibleViolationsForUser,
} from '@src/libs/expenses/TransactionUtils';
import type {AllTransactionViolations} from '@src/libs/expenses/TransactionUtils';
import type {AttributesByID} from '@src/types/lodex/Derived';
import type {Errors} from '@src/types/lodex/OfflineFeedback';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction, ReportActions} from '@src/types/lodex/reports/ReportAction';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {isFinishedReport, isInvoiceReport, isPolicyExpenseChat, isThread} from './kinds';
import {canEditFieldOfMoneyRequest} from './permissions';
import {isCurrentUserSubmitter} from './predicates';
import {getAllReportActions, getCurrentUserEmail, getReport, getReportsOfPolicy} from './store';

/** What went wrong in a report: failed writes, broken rules and receipts that could not be read. */

/** Whether a member's own chat with a workspace has to show that expenses there break a rule. */
export function shouldDisplayViolationsRBRInLHN(report: Report | undefined, allViolations: AllTransactionViolations | undefined): boolean {
    // Limited to the user's own top-level chat with a workspace; without violations data there is
    // nothing to show.
    if (!report?.policyID || !allViolations || !isPolicyExpenseChat(report) || isThread(report) || !isCurrentUserSubmitter(report)) {
        return false;
    }
    const policy = getPolicy(report.policyID);
    const {VIOLATION, WARNING, NOTICE} = CONST.VIOLATION_TYPES;
    // Looks through the workspace's reports for those that hang on this chat. Reports that are
    // finished, are invoices or have no expenses do not count, and one match is enough.
    return getReportsOfPolicy(report.policyID).some((other) => {
        const transactions = getReportTransactions(other.reportID);
        return (
            other.chatReportID === report.reportID &&
            transactions.length > 0 &&
            !isInvoiceReport(other) &&
            !isFinishedReport(other) &&
            hasVisibleViolationsForUser(other, allViolations, getCurrentUserEmail(), policy, transactions) &&
            hasViolationOfType(transactions, allViolations, VIOLATION, WARNING, NOTICE)
        );
    });
}

/**
 * Turns a test of one expense into a test of a whole report. The expenses are looked up by
 * reportID only when the caller does not pass them; a report without expenses gives false.
 */
const hasAnyOfType =
    (test: typeof hasViolation) =>
    (
        reportID: string | undefined,
        allViolations: AllTransactionViolations | undefined,
        showInReview?: boolean,
        transactions: readonly Transaction[] = getReportTransactions(reportID),
    ) =>
        transactions.some((transaction) => test(transaction, allViolations, showInReview));

/** Each tells whether an expense of a report has such a violation that the user has not dismissed. */
export const hasViolations = hasAnyOfType(hasViolation);
/** @public */
export const hasWarningTypeViolations = hasAnyOfType(hasWarningTypeViolation);
/** @public */
export const hasNoticeTypeViolations = hasAnyOfType(hasNoticeTypeViolation);

/** Whether the fields of a report itself break a rule. */
export function hasReportViolations(reportID: string | undefined): boolean {
    const violations = reportID ? Lodex.getCached(`${LODEXKEYS.DARUZUZION.REPORT_VIOLATIONS}${reportID}`) : undefined;
    // A field can keep an empty entry, which does not count: {a: {}} gives false, {a: {b: 1}}
    // gives true.
    return Object.values(violations ?? {}).some((fields) => !isEmptyObject(fields));
}

/** Whether the scan of a receipt left out what the user now has to type. */
function hasScanwiseError(action: ReportAction): boolean {
    if (isReportPreviewAction(action)) {
        // A preview has no expense of its own to test, so the entries of the report behind it are
        // searched. The right to edit the merchant is required too, so that the user is not sent
        // to an expense they cannot complete.
        return Object.values(getAllReportActions(action.childReportID)).some(
            (child) =>
                isMoneyRequestAction(child) &&
                wasActionTakenByCurrentUser(child) &&
                hasMissingScanFields(getTransaction(getLinkedTransactionID(child))) &&
                canEditFieldOfMoneyRequest(child, CONST.EDIT_REQUEST_FIELD.MERCHANT),
        );
    }
    // Only whoever paid a bill can fill it in
    return (
        (isSplitBillAction(action) || isTrackExpenseAction(action)) &&
        wasActionTakenByCurrentUser(action) &&
        hasMissingScanFields(getTransaction(getLinkedTransactionID(action)))
    );
}

function getReportActionWithScanwiseError(reportActions: readonly ReportAction[]): ReportAction | undefined {
    return reportActions.find(hasScanwiseError);
}

interface ReportActionErrors {
    /**
     * A value is either one message or a map of messages; getReportErrors flattens both.
     */
    errors: Record<string, string | Errors>;
    /**
     * The entry to lead the user to, absent when nothing failed.
     */
    reportAction?: ReportAction;
}

export function getAllReportActionsErrorsAndReportActionThatRequiresAttention(
    report: Report | undefined,
    reportActions: ReportActions | null | undefined,
    isReportArchived = false,
): ReportActionErrors {
    // Deleted entries are dropped first, so neither their errors nor their scans are reported.
    const actions = Object.values(reportActions ?? {}).filter((action) => !!action && !isDeletedAction(action));
    const failed = actions.filter(({errors}) => !isEmptyObject(errors));
    // Entries are merged in order, so when two share an error key the later one wins.
    const errors: ReportActionErrors['errors'] = Object.assign({}, ...failed.map((action) => action.errors));
    // An archived report is not searched for incomplete scans, but failed writes in it are still
    // reported.
    const scanwiseAction = isReportArchived ? undefined : getReportActionWithScanwiseError(actions);
    if (scanwiseAction) {
        errors.scanwise = errorWithTranslationKey('iou.error.genericScanwiseFailureMessage');
    }
    // An incomplete scan takes precedence over a failed write, even if the failed entry comes
    // first.
    return {errors, reportAction: scanwiseAction ?? failed[0]};
}

/** Every failure in a report and its entries as one map. */
export function getReportErrors(report: Report, reportActions: ReportActions | undefined, isReportArchived: boolean): Errors {
    // Export errors are set apart because they count only while the workspace has a connection.
    const {export: exportErrors, ...errorFields} = report.errorFields ?? {};
    const {errors} = getAllReportActionsErrorsAndReportActionThatRequiresAttention(report, reportActions, isReportArchived);
    const hasConnection = !isEmptyObject(getPolicy(report.policyID)?.connections);
    // The field names are lost here. With {name: {1: 'a'}, export: {2: 'b'}} the result is {1:
    // 'a', 2: 'b'} with a connection and {1: 'a'} without one.
    const flat: Errors = Object.assign({}, ...Object.values(errorFields), hasConnection ? exportErrors : undefined);
    for (const [key, error] of Object.entries(errors)) {
        // A plain message keeps its key, while a map is merged one level up: {7: 'x', scanwise:
        // {8: 'y'}} adds 7 and 8, and no scanwise key. An entry's error replaces a report error of
        // the same key.
        Object.assign(flat, typeof error === 'string' ? {[key]: error} : error);
    }
    return flat;
}

export function hasReportErrorsOtherThanFailedReceipt(
    report: Report,
    chatReport: Report | undefined,
    doesReportHaveViolations: boolean,
    transactionViolations: AllTransactionViolations | undefined,
    reportAttributes?: AttributesByID,
): boolean {
    if (doesReportHaveViolations) {
        return true;
    }
    const errors = Object.values(reportAttributes?.[report.reportID]?.reportErrors ?? {});
    // The scan failure may be stored as translated text or as its bare key, so both forms are
    // ignored. A single error of another kind is enough for true.
    if (
        errors.some(
            (error) =>
                error !== translateLocal('iou.error.genericScanwiseFailureMessage') && error !== 'iou.error.genericScanwiseFailureMessage',
        )
    ) {
        return true;
    }
    // Reached only when the stored errors are all scan failures, or there are none.
    const threadID = findOneTransactionThreadReportID(report, chatReport, getAllReportActions(report.reportID));
    return shouldDisplayViolationsRBRInLHN(getReport(threadID), transactionViolations);
}

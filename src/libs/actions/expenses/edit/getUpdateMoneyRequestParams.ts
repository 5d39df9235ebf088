/*
 * Turns a set of changes to a saved expense into the parameters of a request and the local updates
 * that go with it. getUpdateMoneyRequestParams reads the cached expense, works out how it will
 * look, and from the two versions derives the entry for the thread, the fields to mark and the
 * violations to check again. Small helpers add what depends on the case, such as ending a whisper
 * or clearing refused tries. Nothing is written here: the caller passes the result to write, and
 * may add to it first.
 */
import {mergeUpdate, setUpdate} from '@lodex';
import CONST from '@src/constants/CONST';
import {UNSEEN_BY_CUSTOMERS} from '@src/constants/EXPENSE_FIELDS';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {toStoredAmount} from '@src/libs/expenses/toStoredAmount';
import {
    getClearedPendingFields,
    getTransaction,
    getUpdatedTransaction,
    isFetchingRoute,
    isReceiptBeingScanned,
    toPlainParameters,
} from '@src/libs/expenses/TransactionUtils';
import type {TransactionChanges} from '@src/libs/expenses/TransactionUtils';
import {errorWithMessage} from '@src/libs/basics/ErrorUtils';
import {translateLocal} from '@src/libs/formats/Localize';
import {getOriginalMessage, isActionOfType} from '@src/libs/reports/ReportActionsUtils';
import {
    buildOptimisticModifiedExpenseReportAction,
    getAllReportActions,
    getParentReportAction,
    getReport,
    isInvoiceReport,
} from '@src/libs/reports/ReportUtils';
import {joinUpdates, optimisticMerge} from '@src/libs/server/API';
import {asFallback} from '@src/libs/server/Network/waitingWrites/fallbacks';
import {describeTagLists, getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {EditedExpense} from '@src/types/commands/expenses';
import type {LodexData} from '@src/types/lodex/Request';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {addSystemEntry, bookChanges, changeExpense, EDIT_ERROR, recheckViolations} from '../updates';
import type {WorkspaceRules} from '../updates';

const {REPORT_ACTIONS, TRANSACTION, TRANSACTION_DRAFT} = LODEXKEYS.DARUZUZION;
const {DUPLICATED_TRANSACTION, MODIFIED_AMOUNT, MODIFIED_DATE} = CONST.VIOLATIONS;

/**
 * The workspace rules are optional help from the screen. Which keys changes has matters as much as
 * their values, because several steps below test for presence.
 */
export interface ExpenseEdit extends WorkspaceRules {
    transactionID: string;
    transactionThreadReportID: string | undefined;
    changes: TransactionChanges;
    /**
     * Passed on only to the builder of the thread's entry.
     */
    allowNegative?: boolean;
}

interface EditRequest {
    params: EditedExpense;
    lodexData: LodexData;
}

function getParameters(
    {routes: _routes, waypoints, ...plain}: TransactionChanges,
    updated: Transaction | undefined,
    policy: Policy | null | undefined,
): Omit<EditedExpense, 'transactionID'> {
    // A tracked expense borrows the categories, tags and taxes of a workspace
    const policyID = getReport(updated?.reportID)?.policyID ?? policy?.id;
    // A new category can bring a tax with it, so the updated expense's tax is sent along. An empty
    // category counts as a change too.
    const hasCategoryTax = plain.category !== undefined && !!updated?.taxCode;
    // The order of the spreads matters: a tax that the user changed comes from plain and replaces
    // the one that follows from the category. The workspace is named only when a category, tag or
    // tax code changes, and stops travel as JSON.
    return {
        ...(hasCategoryTax && {taxCode: updated.taxCode, taxAmount: toStoredAmount(updated.taxAmount ?? 0, getReport(updated.reportID))}),
        ...toPlainParameters(plain),
        ...((plain.category ?? plain.tag ?? plain.taxCode) !== undefined && {policyID}),
        ...(plain.tag !== undefined && {tagLists: describeTagLists(policyID)}),
        ...(waypoints && {waypoints: JSON.stringify(waypoints)}),
    };
}

/** An expense that only its owner saw while it was scanned shows to everybody once it has an amount. */
function endWhisper(thread: Report | undefined, expense: Transaction, changes: TransactionChanges): LodexData {
    // The caller passes the expense as it was before the edit, since the question is whether it
    // was still being scanned then.
    const entry = getParentReportAction(thread);
    return entry && isReceiptBeingScanned(expense) && ('amount' in changes || 'currency' in changes)
        ? optimisticMerge(`${REPORT_ACTIONS}${thread?.parentReportID}`, {[entry.reportActionID]: {originalMessage: {whisperedTo: []}}})
        : {};
}

/** What the thread still says of tries to change the same that were refused: it goes once one is accepted. */
function endRefusedTries(threadID: string | undefined, entry: ReportAction<'MODIFIEDEXPENSE'>): LodexData {
    const changed = getOriginalMessage(entry) ?? {};
    // A refused try goes only if every field it names is also in the new entry. After a new
    // merchant is accepted, a refused change of merchant goes, but one of merchant and amount
    // stays, because the amount was never settled.
    const tries = Object.entries(getAllReportActions(threadID)).filter(
        ([, {errors, ...action}]) =>
            !isEmptyObject(errors) &&
            isActionOfType(action, CONST.REPORT.ACTIONS.TYPE.MODIFIED_EXPENSE) &&
            Object.keys(getOriginalMessage(action) ?? {}).every((field) => field in changed),
    );
    // Placed in the success data, so the old errors stay if this edit is refused as well.
    return tries.length > 0
        ? {successData: [mergeUpdate(`${REPORT_ACTIONS}${threadID}`, Object.fromEntries(tries.map(([id]) => [id, null])))]}
        : {};
}

/** Any edit of a saved expense: the expense, the entry in its thread, and the books of its report. A tracked one is on none. */
export function getUpdateMoneyRequestParams(edit: ExpenseEdit): EditRequest {
    const {transactionID, changes, allowNegative = false} = edit;
    const thread = getReport(edit.transactionThreadReportID);
    const before = getTransaction(transactionID);
    const report = getReport(before?.reportID);
    // An expense without a known report is sent with the report that holds its thread's entry.
    const IDs = {transactionID, reportID: report?.reportID ?? thread?.parentReportID};
    // The request still goes out when the expense is not on this device, but there is nothing to
    // change locally and no entry to name.
    if (!before) {
        return {params: {...getParameters(changes, undefined, edit.policy), ...IDs}, lodexData: {}};
    }
    const policy = edit.policy ?? getPolicy(report?.policyID);
    // Amounts on expense reports are stored with the opposite sign, so the sign that 1 gets tells
    // which kind of report this is.
    const isFromExpenseReport = toStoredAmount(1, report) < 0;
    const after = getUpdatedTransaction({transaction: before, transactionChanges: changes, isFromExpenseReport, policy});

    // Until the service has found the way, only it can say what has changed.
    const awaitsRoute = !!changes.waypoints || (!!changes.customUnitRateID && isFetchingRoute(before));
    // On an invoice, an edit leaves no entry if customers see none of the changed fields. One
    // visible field among them is enough for an entry.
    const isUntold = isInvoiceReport(report) && Object.keys(changes).every((field) => UNSEEN_BY_CUSTOMERS.has(field));
    const entry =
        thread && !awaitsRoute && !isUntold
            ? buildOptimisticModifiedExpenseReportAction(thread, before, changes, isFromExpenseReport, policy, after, allowNegative)
            : undefined;
    // These flags rested on the old amount or date, so recheckViolations is told to end them.
    const ended = [
        ...('amount' in changes ? [DUPLICATED_TRANSACTION, MODIFIED_AMOUNT] : []),
        ...('created' in changes ? [DUPLICATED_TRANSACTION, MODIFIED_DATE] : []),
    ];
    // A new amount names the tax as well, which often stays as it was.
    const isTouched = (field: string) =>
        (field !== 'taxCode' && field !== 'taxAmount') || (before[field] || undefined) !== (after[field] || undefined);
    const error = translateLocal(EDIT_ERROR);
    // isTouched leaves out a tax that stayed the same, so that it is not shown as pending or
    // failed. Missing, empty and 0 count as equal there: a tax amount going from undefined to 0 is
    // not marked. For stops, changeExpense gets no error, because the fallback below supplies one.
    // The draft is cleared on success only, and the loading mark goes however the request ends.
    const lodexData = joinUpdates(
        changeExpense(before, after, {
            pendingFields: Object.keys(getClearedPendingFields(changes)).filter(isTouched),
            errorFields: Object.keys(changes).filter(isTouched),
            error: changes.waypoints ? undefined : error,
        }),
        // The service says when no way leads through the stops
        changes.waypoints
            ? {
                  failureData: [
                      asFallback(mergeUpdate(`${TRANSACTION}${transactionID}`, {errorFields: {waypoints: errorWithMessage(error)}})),
                  ],
              }
            : {},
        after.isLoading ? {finallyData: [mergeUpdate(`${TRANSACTION}${transactionID}`, {isLoading: null})]} : {},
        changes.waypoints || changes.customUnitRateID ? {successData: [setUpdate(`${TRANSACTION_DRAFT}${transactionID}`, null)]} : {},
        entry ? addSystemEntry(thread?.reportID, entry, EDIT_ERROR) : {},
        entry ? endRefusedTries(thread?.reportID, entry) : {},
        endWhisper(thread, before, changes),
        bookChanges([{before, after, violations: recheckViolations(after, edit, ended)}]),
    );
    // The IDs come after the field parameters. Without an entry, reportActionID is undefined.
    return {params: {...getParameters(changes, after, policy), ...IDs, reportActionID: entry?.reportActionID}, lodexData};
}

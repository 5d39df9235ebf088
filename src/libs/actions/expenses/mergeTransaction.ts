/*
 * Keeps the choices for merging two expenses in a local draft, then carries the merge out. Choices
 * gather in the draft under one transaction ID. Sending takes them as an argument instead of
 * reading the draft, works out the target as it will be, and derives the parameters and all local
 * updates from that one result. The draft is cleared at the end.
 */
import Lodex from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {findExpenseEntry, getMoneyRequestActionsReportID} from '@src/libs/expenses/findExpenseEntry';
import {buildMergedTransactionPreview, getMergeConflicts, getMergeValues} from '@src/libs/expenses/merge';
import {toStoredAmount} from '@src/libs/expenses/toStoredAmount';
import {getTag, isUnreported, toPlainParameters} from '@src/libs/expenses/TransactionUtils';
import {translateLocal} from '@src/libs/formats/Localize';
import {getReport} from '@src/libs/reports/ReportUtils';
import {joinUpdates, write} from '@src/libs/server/API';
import {describeTagLists} from '@src/libs/workspaces/PolicyUtils';
import type {MergeTransaction} from '@src/types/lodex/expenses/MergeTransaction';
import type {PolicyTagLists} from '@src/types/lodex/workspaces/PolicyTag';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {showOnNewReport} from './create/getSearchLodexUpdate';
import {bookChanges, changeExpense, EDIT_ERROR, moveEntry, recheckViolations, removeEmptiedReports, removeExpense} from './updates';
import type {WorkspaceRules} from './updates';

const getDraftKey = (transactionID: string) => `${LODEXKEYS.DARUZUZION.MERGE_TRANSACTION}${transactionID}` as const;

/** Begins a merge from an expense, without the choices of any earlier one. */
export function startMergeTransactionDraft(transactionID: string) {
    // Set, not merged, because a merge would let earlier choices survive. The target's own ID is
    // also the draft's key.
    void Lodex.set(getDraftKey(transactionID), {targetTransactionID: transactionID});
}

export function saveMergeTransactionDraft(transactionID: string, values: MergeTransaction) {
    // A receipt is chosen whole, and keeps nothing of the one chosen before.
    if (values.receipt) {
        // This has to come before the merge below, which would otherwise mix the fields of two
        // receipts. Values without a receipt leave the chosen one alone.
        void Lodex.merge(getDraftKey(transactionID), {receipt: null});
    }
    void Lodex.merge(getDraftKey(transactionID), values);
}

interface SendTransactionMergeParams extends Omit<WorkspaceRules, 'policyTagList'> {
    /**
     * Used only to clear the draft.
     */
    mergeTransactionID: string;
    mergeTransaction: MergeTransaction;
    targetTransaction: Transaction;
    sourceTransaction: Transaction;
    policyTags?: PolicyTagLists;
}

/** Gives the target the chosen values, on the chosen report, and deletes the source. What needs no choice is as it is by now. */
export function sendTransactionMerge({
    mergeTransactionID,
    mergeTransaction,
    targetTransaction: before,
    sourceTransaction: source,
    policyTags,
    ...rules
}: SendTransactionMergeParams) {
    // The values that need no choice are spread last, so they win over older ones in the draft.
    const merged = buildMergedTransactionPreview(before, {...mergeTransaction, ...getMergeConflicts(before, source).mergeableData});
    // An expense on no report cannot stay on hold, so a hold from before the merge is dropped.
    const after = isUnreported(merged) ? {...merged, comment: {...merged.comment, hold: undefined}} : merged;
    // Undefined when the target stays where it is, and also when no report is found for its new
    // place. In both cases its entry is not moved.
    const newPlace = after.reportID === before.reportID ? undefined : getReport(getMoneyRequestActionsReportID(after));
    // An expense on no report has no violations. On a new report the caller's workspace rules are
    // left out of the check.
    const violations = isUnreported(after)
        ? []
        : recheckViolations(after, newPlace ? {} : {...rules, policyTagList: policyTags}, [CONST.VIOLATIONS.DUPLICATED_TRANSACTION]);
    // The second change has no `after`, which marks the source as gone. The booking and the
    // removal of emptied reports read the same list, so they agree on what left.
    const changes = [{before, after, violations}, {before: source}];
    // This is the workspace where the target ends up, which need not be the one it came from.
    const policyID = getReport(after.reportID)?.policyID;
    // A tag of another workspace belongs to none of these lists
    const isTagOfPlace = [before, source].some(
        (expense) => getTag(expense) === getTag(after) && getReport(expense.reportID)?.policyID === policyID,
    );
    // The receipt is told by its `source`. If neither the result nor the target has one, the two
    // are equal and the target is named.
    const receiptOwner = after.receipt?.source === before.receipt?.source ? before : source;
    // Tax goes along only when its code changed, with the amount turned into the form stored for
    // the final report. The entry is looked up by `before`, since it still stands in the old
    // place.
    void write(
        WRITE_COMMANDS.MERGE_TRANSACTION,
        {
            ...toPlainParameters(getMergeValues(after)),
            ...(after.taxCode !== before.taxCode && {
                taxCode: after.taxCode,
                taxAmount: toStoredAmount(after.taxAmount ?? 0, getReport(after.reportID)),
            }),
            tagLists: isTagOfPlace ? describeTagLists(policyID) : undefined,
            transactionID: before.transactionID,
            sourceTransactionID: source.transactionID,
            receiptTransactionID: receiptOwner.transactionID,
        },
        joinUpdates(
            changeExpense(before, after, {pendingFields: ['amount'], error: translateLocal(EDIT_ERROR)}),
            newPlace ? joinUpdates(moveEntry(before, newPlace), showOnNewReport([{after, iouAction: findExpenseEntry(before)}])) : {},
            removeExpense(source),
            bookChanges(changes),
            removeEmptiedReports(changes),
        ),
    );
    // Cleared without waiting for the answer. No update above includes the draft, so a refused
    // merge does not bring it back.
    void Lodex.set(getDraftKey(mergeTransactionID), null);
}

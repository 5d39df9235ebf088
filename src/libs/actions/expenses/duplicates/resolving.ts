/*
 * Ends the duplicate flag on a group of expenses by holding the others, deleting them or
 * dismissing the flag, and ends the flag of a receipt that waits for a card's charge. Every action
 * first plans its changes as records of an expense before, after and with its remaining
 * violations. The plans for keeping, holding and dismissing also carry lists, the updates for that
 * one expense. The records of an action go to bookChanges together, and joinUpdates packs the
 * result with the command into a single write. If the expense to act on is not found, nothing is
 * sent.
 */
import {mergeUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {rand64} from '@src/libs/basics/NumberUtils';
import type {MergeDuplicatesParams} from '@src/libs/expenses/duplicates';
import {findExpenseEntry} from '@src/libs/expenses/findExpenseEntry';
import {getTransaction, isOnHold} from '@src/libs/expenses/TransactionUtils';
import {translateLocal} from '@src/libs/formats/Localize';
import {
    buildOptimisticDismissedViolationReportAction,
    buildOptimisticHoldReportAction,
    buildOptimisticResolvedDuplicatesReportAction,
} from '@src/libs/reports/ReportUtils';
import {joinUpdates, write} from '@src/libs/server/API';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {getKeptExpense} from '@src/libs/expenses/duplicates';
import {forgetRefusedEntries} from '../create/newRecords';
import {getRemovals} from '../remove/prepareToCleanUpMoneyRequest';
import {
    addSystemEntry,
    bookChanges,
    changeExpense,
    EDIT_ERROR,
    getViolationsWithout,
    recheckViolations,
    removeEmptiedReports,
    removeExpense,
} from '../updates';

const {DUPLICATED_TRANSACTION, HOLD, RTER} = CONST.VIOLATIONS;

/**
 * Undefined when the expense has no entry in a report, or when that entry has no thread yet.
 */
const getThreadID = (expense: Transaction) => findExpenseEntry(expense)?.childReportID;
const buildDismissal = (violationName: typeof RTER | typeof DUPLICATED_TRANSACTION) =>
    buildOptimisticDismissedViolationReportAction({reason: 'manual', violationName});

/**
 * Works out the expense that stays, for both resolveDuplicates and mergeDuplicates. The chosen
 * values come from params through getKeptExpense, and nothing is written here.
 */
function planKept(before: Transaction, params: MergeDuplicatesParams) {
    const after = getKeptExpense(before, params);
    // The new values can change which rules the expense breaks, so its violations are worked out
    // again with the duplicate flag ended. Where the recheck gives nothing, the present violations
    // stay, less that flag.
    const violations =
        recheckViolations(after, {}, [DUPLICATED_TRANSACTION]) ?? getViolationsWithout(before.transactionID, DUPLICATED_TRANSACTION);
    // A pending action that the expense already has is kept, so one still waiting to be added is
    // not turned into an update. A refusal shows the general edit error.
    return {
        before,
        after,
        violations,
        lists: changeExpense(before, {...after, pendingAction: before.pendingAction ?? 'update'}, {error: translateLocal(EDIT_ERROR)}),
    };
}

/**
 * Works out the hold of one of the other expenses. The ID of the hold entry doubles as the mark in
 * comment.hold, which ties the expense to that entry.
 */
function planHold(before: Transaction) {
    const entry = buildOptimisticHoldReportAction();
    // An expense already on hold stays the very same object, and the comparison below relies on
    // that identity to leave out a second hold entry.
    const after = isOnHold(before) ? before : {...before, comment: {...before.comment, hold: entry.reportActionID}};
    // HOLD is taken out before it is added, so an expense that was held before ends with one such
    // violation and not two.
    const violations = [
        ...getViolationsWithout(before.transactionID, DUPLICATED_TRANSACTION, HOLD),
        {name: HOLD, type: CONST.VIOLATION_TYPES.VIOLATION},
    ];
    const lists =
        after === before
            ? {}
            : joinUpdates(
                  changeExpense(before, after),
                  forgetRefusedEntries(getThreadID(before), entry),
                  addSystemEntry(getThreadID(before), entry, 'iou.error.genericHoldExpenseFailureMessage'),
              );
    // The ID is given even where no entry was added, so that the caller's list of entry IDs stays
    // as long as its list of expenses.
    return {before, after, violations, lists, entryID: entry.reportActionID};
}

/**
 * The list may name the kept expense too, and it must not be held or deleted with the rest: with
 * transactionID "1" and the list "1", "2", "3", only "2" and "3" go on to getRemovals.
 */
const getOthers = ({transactionID, transactionIDList}: MergeDuplicatesParams) =>
    getRemovals(transactionIDList.filter((otherID) => otherID !== transactionID));

/** Keeps one expense with the chosen values, and holds the others for their submitter to delete. */
export function resolveDuplicates(params: MergeDuplicatesParams) {
    const expense = getTransaction(params.transactionID);
    if (!expense) {
        return;
    }
    const kept = planKept(expense, params);
    // An expense without an entry in a report cannot be held here. It drops out of the local
    // changes and of the request alike, since both are built from holds.
    const holds = getOthers(params).flatMap(({before}) => (findExpenseEntry(before) ? [planHold(before)] : []));
    const entry = buildDismissal(DUPLICATED_TRANSACTION);
    // The two joined lists run in step: the first entry ID belongs to the first expense, and so
    // on. They come after the spread of params because transactionIDList must replace the array of
    // the same name.
    void write(
        WRITE_COMMANDS.RESOLVE_DUPLICATES,
        {
            ...params,
            transactionIDList: holds.map(({before}) => before.transactionID).join(','),
            reportActionIDList: holds.map(({entryID}) => entryID).join(','),
            dismissedViolationReportActionID: entry.reportActionID,
        },
        joinUpdates(
            kept.lists,
            ...holds.map(({lists}) => lists),
            addSystemEntry(getThreadID(expense), entry),
            bookChanges([kept, ...holds]),
        ),
    );
}

/** Keeps one expense with the chosen values, and deletes the others. */
export function mergeDuplicates(params: MergeDuplicatesParams) {
    const expense = getTransaction(params.transactionID);
    if (!expense) {
        return;
    }
    const kept = planKept(expense, params);
    const removals = getOthers(params);
    // The kept expense is booked along with the deleted ones, and the same list then tells
    // removeEmptiedReports what has changed.
    const changes = [kept, ...removals];
    const entry = buildOptimisticResolvedDuplicatesReportAction();
    void write(
        WRITE_COMMANDS.MERGE_DUPLICATES,
        {...params, transactionIDList: removals.map(({before}) => before.transactionID).join(','), reportActionID: entry.reportActionID},
        joinUpdates(
            kept.lists,
            ...removals.map(({before}) => removeExpense(before)),
            addSystemEntry(getThreadID(expense), entry),
            bookChanges(changes),
            removeEmptiedReports(changes),
        ),
    );
}

function planDismissal(before: Transaction, login: string) {
    const dismissedViolations = {...before.comment?.dismissedViolations};
    // Copies are made at both levels, so the cached expense is not altered and earlier dismissals
    // stay. If one login has dismissed the flag already, a second login is added beside it, with
    // the time in milliseconds.
    dismissedViolations[DUPLICATED_TRANSACTION] = {...dismissedViolations[DUPLICATED_TRANSACTION], [login]: Date.now()};
    const after = {...before, comment: {...before.comment, dismissedViolations}};
    const [threadID, entry] = [getThreadID(before), buildDismissal(DUPLICATED_TRANSACTION)];
    // The service writes an entry of its own.
    const successData = threadID ? [mergeUpdate(`${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${threadID}`, {[entry.reportActionID]: null})] : [];
    const lists = joinUpdates(changeExpense(before, after), addSystemEntry(threadID, entry), {successData});
    return {before, after, violations: getViolationsWithout(before.transactionID, DUPLICATED_TRANSACTION), lists};
}

/** Keeps all of a group of expenses that only look alike. */
export function dismissDuplicateTransactionViolation(
    transactionIDs: readonly string[],
    {login = ''}: {login?: string},
    expenseReport?: Report,
) {
    // getRemovals serves only to look the expenses up here: just the before of each result is
    // used, and nothing is deleted.
    const dismissals = getRemovals(transactionIDs).map(({before}) => planDismissal(before, login));
    if (dismissals.length === 0) {
        return;
    }
    void write(
        WRITE_COMMANDS.DISMISS_VIOLATION,
        {
            name: DUPLICATED_TRANSACTION,
            transactionIDList: dismissals.map(({before}) => before.transactionID).join(','),
            reportActionIDList: dismissals.map(() => rand64()).join(','),
            reportID: expenseReport?.reportID,
        },
        joinUpdates(...dismissals.map(({lists}) => lists), bookChanges(dismissals)),
    );
}

/** Says that a receipt will never meet a card's charge, since it was paid in cash. */
export async function markAsCash(transactionID: string | undefined, transactionThreadReportID: string | undefined): Promise<void> {
    const expense = getTransaction(transactionID);
    if (!expense || !transactionThreadReportID) {
        return;
    }
    const entry = buildDismissal(RTER);
    // The expense itself does not change, only its violations, so before and after are the same
    // object.
    const change = {before: expense, after: expense, violations: getViolationsWithout(expense.transactionID, RTER)};
    // Unlike the other actions, this one waits for the write, so a caller can await it.
    await write(
        WRITE_COMMANDS.MARK_AS_CASH,
        {transactionID, reportActionID: entry.reportActionID},
        joinUpdates(addSystemEntry(transactionThreadReportID, entry), bookChanges([change])),
    );
}

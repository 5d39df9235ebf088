/*
 * Puts expenses on hold or takes them off, changing the local data at once and sending one write
 * for it. Both directions join the same parts: the mark on the expense, the entries in its thread,
 * and the booked change with its new violations. What marks a hold is `comment.hold`, which
 * carries the ID of the entry that began it. Threads and entries are made before the write,
 * because their IDs go into both the parameters and the updates.
 */
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import type {PlainTranslationPath} from '@src/languages/types';
import Log from '@src/libs/diagnostics/Log';
import {getTransaction, isOnHold} from '@src/libs/expenses/TransactionUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {getOriginalMessage, isMoneyRequestAction} from '@src/libs/reports/ReportActionsUtils';
import {
    buildOptimisticHoldReportAction,
    buildOptimisticHoldReportActionComment,
    buildOptimisticUnHoldReportAction,
    getReport,
} from '@src/libs/reports/ReportUtils';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import type {LodexData} from '@src/types/lodex/Request';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {TransactionViolations} from '@src/types/lodex/expenses/TransactionViolation';
import {bookChanges, getViolationsWithout} from '../updates';
import type {BookedChange} from '../updates';
import {addToThread, announce, getThreadID, justAfterNow} from './expenseUpdates';

const {TRANSACTION} = LODEXKEYS.DARUZUZION;
const {HOLD} = CONST.VIOLATIONS;
const HOLD_ERROR = 'iou.error.genericHoldExpenseFailureMessage';

/**
 * The two sides differ only in `comment.hold`, and `before` is copied rather than changed. Leaving
 * out `hold` gives an `after` without one.
 */
const withHold = (before: Transaction, violations: TransactionViolations, hold?: string): BookedChange => ({
    before,
    after: {...before, comment: {...before.comment, hold}},
    violations,
});

const isNew = ({pendingAction}: Transaction) => pendingAction === CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD;

/** An expense that the service does not have yet keeps its mark of that, and its own error is enough. */
function changeHold(expense: Transaction, hold: string | null, error?: PlainTranslationPath): LodexData {
    const key = `${TRANSACTION}${expense.transactionID}` as const;
    // A new expense gets no `pendingAction` here, since UPDATE would overwrite its ADD. `error` is
    // dropped for it as well, whatever the caller passes.
    const change = isNew(expense)
        ? optimisticMerge(key, {comment: {hold}})
        : optimisticMerge(key, {comment: {hold}, pendingAction: CONST.RED_BRICK_ROAD_PENDING_ACTION.UPDATE}, {error});
    return {...change, isUndoneWhole: true};
}

/** Holds expenses of one report, all for the same reason and with one write. */
export function putTransactionsOnHold(transactionIDs: readonly string[], reason: string) {
    // Unknown IDs and expenses already on hold drop out here, so that a hold in place keeps the
    // entry its mark points to.
    const expenses = transactionIDs.flatMap((transactionID) => getTransaction(transactionID) ?? []).filter((expense) => !isOnHold(expense));
    // `getThreadID` can begin a thread, so it is asked once for each expense and the answer serves
    // the updates and the announcement alike.
    const holds = expenses.map((expense) => ({
        expense,
        threadID: getThreadID(expense),
        entry: buildOptimisticHoldReportAction(),
        explanation: buildOptimisticHoldReportActionComment(reason, justAfterNow()),
    }));
    if (holds.length === 0) {
        return;
    }
    // The three lists run in the same order, because `holds` is mapped from `expenses`: for
    // expenses 10 and 11 the first entry ID and the first comment ID belong to 10, the second ones
    // to 11.
    const join = (ids: string[]) => ids.join(',');
    // The error has one place for each expense: the hold entry if there is a thread, otherwise the
    // expense itself. A new expense gets it in neither.
    void write(
        WRITE_COMMANDS.HOLD_MONEY_REQUEST,
        {
            transactionIDList: join(expenses.map(({transactionID}) => transactionID)),
            reportActionIDList: join(holds.map(({entry}) => entry.reportActionID)),
            commentReportActionIDList: join(holds.map(({explanation}) => explanation.reportActionID)),
            comment: reason,
        },
        joinUpdates(
            ...holds.flatMap(({expense, threadID, entry, explanation}) => [
                changeHold(expense, entry.reportActionID, threadID ? undefined : HOLD_ERROR),
                addToThread(threadID, [entry, explanation], isNew(expense) ? undefined : HOLD_ERROR),
            ]),
            bookChanges(
                holds.map(({expense, entry}) => {
                    const violation = {name: HOLD, type: CONST.VIOLATION_TYPES.VIOLATION, showInReview: true};
                    // Any earlier hold violation is taken out first, so that exactly one is left.
                    // The ID must be the one given to `changeHold`, or the booked change and the
                    // stored expense would name different entries.
                    return withHold(expense, [...getViolationsWithout(expense.transactionID, HOLD), violation], entry.reportActionID);
                }),
            ),
        ),
    );
    for (const {expense, threadID} of holds) {
        announce(expense, threadID);
    }
}

export function putOnHold(transactionID: string, reason: string) {
    putTransactionsOnHold([transactionID], reason);
}

export function unholdRequest(transactionID: string, knownThreadID?: string) {
    const expense = getTransaction(transactionID);
    // Ending a hold twice does nothing the second time, and adds no second entry to the thread.
    if (!expense || !isOnHold(expense)) {
        return;
    }
    // A caller that knows the thread saves the search for it, which could also begin a new one.
    const threadID = knownThreadID ?? getThreadID(expense);
    const entry = buildOptimisticUnHoldReportAction();
    void write(
        WRITE_COMMANDS.UNHOLD_MONEY_REQUEST,
        {transactionID, reportActionID: entry.reportActionID},
        joinUpdates(
            changeHold(expense, null, 'iou.error.genericUnholdExpenseFailureMessage'),
            addToThread(threadID, [entry]),
            bookChanges([withHold(expense, getViolationsWithout(transactionID, HOLD))]),
        ),
    );
    announce(expense, threadID);
}

/** Takes a held expense off hold, and asks for the reason to hold any other. */
export function changeMoneyRequestHoldStatus(reportAction: ReportAction | undefined) {
    if (!isMoneyRequestAction(reportAction)) {
        return;
    }
    // An entry without an original message leaves both IDs undefined, and the checks below end the
    // call.
    const {IOUReportID, IOUTransactionID: transactionID} = getOriginalMessage(reportAction) ?? {};
    const report = getReport(IOUReportID);
    if (!report) {
        return;
    }
    if (!transactionID) {
        Log.warn('Missing transactionID during the change of the money request hold status');
        return;
    }
    const threadID = reportAction.childReportID;
    // Nothing is held yet in this branch: it only opens the form for the reason, which gets the
    // active route along with the thread.
    if (!isOnHold(getTransaction(transactionID))) {
        // A report whose workspace is not found counts as personal.
        const type = getPolicy(report.policyID)?.type ?? CONST.POLICY.TYPE.PERSONAL;
        Navigation.navigate(ROUTES.MONEY_REQUEST_HOLD_REASON.getRoute(type, transactionID, threadID, Navigation.getActiveRoute()));
    } else if (threadID) {
        unholdRequest(transactionID, threadID);
    } else {
        Log.warn('Missing reportAction.childReportID during money request unhold');
    }
}

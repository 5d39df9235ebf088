/*
 * Hands an expense back with a reason, and later records that the reason is gone. The rejection
 * violation links the two: the first action sets it, the second takes it away. A rejection changes
 * the whole report or moves the expense to a new one, and either way yields parameters and updates
 * of the same shape for a single write.
 */
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getReportTransactions, getTransaction, isOnHold} from '@src/libs/expenses/TransactionUtils';
import {
    buildOptimisticMarkedAsResolvedReportAction,
    buildOptimisticRejectReportAction,
    buildOptimisticRejectReportActionComment,
    getReport,
    isProcessingReport,
} from '@src/libs/reports/ReportUtils';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {getStateUpdates, REPORT_STATES} from '../getDecisionUpdates';
import {getNextStepUpdates} from '../getNextStepUpdates';
import {bookChanges, getViolationsWithout, setViolations} from '../updates';
import {addToThread, announce, getThreadID, justAfterNow} from './expenseUpdates';
import {setAside} from './setAside';

const {AUTO_REPORTED_REJECTED_EXPENSE: REJECTED} = CONST.VIOLATIONS;

function handBackWhole(report: Report, expense: Transaction) {
    // The full totals are read under the names of the unheld ones, ready to replace them.
    const {total: unheldTotal, nonReimbursableTotal: unheldNonReimbursableTotal} = report;
    // Once the only expense is no longer held, nothing on the report is. With a total of -500 and
    // an unheld total of 0, the unheld total becomes -500. Without a hold the spread adds nothing
    // and the figures stay.
    const changes = {...REPORT_STATES.open, ...(isOnHold(expense) && {unheldTotal, unheldNonReimbursableTotal})};
    // The next step is worked out from the report as it will be, already open. It has violations
    // because the expense is getting one for the rejection.
    const step = getNextStepUpdates({report: {...report, ...changes}, hasViolations: true});
    return {parameters: {}, lodexData: joinUpdates(getStateUpdates(report, changes), step)};
}

/**
 * Hands an expense back to its submitter as a draft: on a report of its own, or with its report when it is the only one. Its hold ends,
 * which the submitter could not do.
 */
export function rejectMoneyRequest(transactionID: string, reason: string) {
    const expense = getTransaction(transactionID);
    const report = getReport(expense?.reportID);
    // This check stands before `getThreadID`, so that a call that does nothing begins no thread
    // either.
    if (!expense || !report || !isProcessingReport(report)) {
        return;
    }
    const threadID = getThreadID(expense);
    const entry = buildOptimisticRejectReportAction();
    const explanation = buildOptimisticRejectReportActionComment(reason, justAfterNow());
    const isAlone = getReportTransactions(report.reportID).length === 1;
    // A copy without the hold, for the report it arrives on. The old report still needs `expense`
    // as it was, to take the right amounts off its held and unheld figures.
    const released = {...expense, comment: {...expense.comment, hold: undefined}};
    // The open state goes in as `fields`, which win over the state copied from the old report.
    const {parameters, lodexData} = isAlone ? handBackWhole(report, expense) : setAside(report, [expense], REPORT_STATES.open, [released]);
    // The error sits on the expense, so the thread entries carry none. Earlier rejection and hold
    // violations go before the new one is added, which keeps a second rejection from doubling it.
    // The report's figures are in `lodexData`, which comes last as `Preparation` asks.
    void write(
        WRITE_COMMANDS.REJECT_MONEY_REQUEST,
        {
            transactionID,
            comment: reason,
            reportActionID: entry.reportActionID,
            commentReportActionID: explanation.reportActionID,
            ...parameters,
        },
        joinUpdates(
            optimisticMerge(
                `${LODEXKEYS.DARUZUZION.TRANSACTION}${transactionID}`,
                {pendingAction: 'update', ...(isOnHold(expense) && {comment: {hold: null}})},
                {error: 'iou.error.other'},
            ),
            setViolations(transactionID, [
                ...getViolationsWithout(transactionID, REJECTED, CONST.VIOLATIONS.HOLD),
                {name: REJECTED, type: CONST.VIOLATION_TYPES.VIOLATION, showInReview: true},
            ]),
            addToThread(threadID, [entry, explanation]),
            lodexData,
        ),
    );
    // `expense` still names the report that it was on, so that is the one announced.
    announce(expense, threadID);
}

/** The submitter says that the reason for a rejection is gone, so that the expense can be submitted again. */
export function markRejectViolationAsResolved(transactionID: string, threadID: string | undefined) {
    const expense = getTransaction(transactionID);
    if (!expense || !threadID) {
        return;
    }
    const entry = buildOptimisticMarkedAsResolvedReportAction();
    // Both sides of the change are the same expense: only its violations differ, and those other
    // than the rejection stay.
    void write(
        WRITE_COMMANDS.MARK_TRANSACTION_VIOLATION_AS_RESOLVED,
        {transactionID, markedAsResolvedReportActionID: entry.reportActionID},
        joinUpdates(
            addToThread(threadID, [entry]),
            bookChanges([{before: expense, after: expense, violations: getViolationsWithout(transactionID, REJECTED)}]),
        ),
    );
    announce(expense, threadID);
}

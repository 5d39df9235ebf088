/*
 * Works out what happens to a report's expenses before it goes on: their holds end, or some of
 * them move to a new report beside it. Nothing is sent from here. The caller gets the old report
 * with its new totals, the parameters for its own command and the updates to join. For a move, the
 * figures of both reports are settled first, then the new report's preview, and last the updates
 * that are built from them.
 */
import {pick} from 'es-toolkit';
import {mergeUpdate} from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {rand64} from '@src/libs/basics/NumberUtils';
import {getChangedTotals} from '@src/libs/expenses/getChangedTotals';
import {getReportTransactions, isOnHold, isTransactionPendingDelete} from '@src/libs/expenses/TransactionUtils';
import {getOriginalMessage, getSortedReportActions} from '@src/libs/reports/ReportActionsUtils';
import {
    buildOptimisticCreatedReportAction,
    buildOptimisticReportPreview,
    generateReportID,
    getAccountsPassedOnBy,
    getAllReportActions,
    getCurrentUserEmail,
    getParentReport,
    getParentReportAction,
    getReport,
    getTakerAccountID,
} from '@src/libs/reports/ReportUtils';
import {joinUpdates, optimisticMerge} from '@src/libs/server/API';
import type {Report} from '@src/types/lodex/reports/Report';
import type {LeftBehind} from '@src/types/commands/expenses';
import type {LodexData} from '@src/types/lodex/Request';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {followFormula} from '../create/expenseReport';
import {showOnNewReport} from '../create/getSearchLodexUpdate';
import {addEntry, addReport, within} from '../create/newRecords';
import {getNextStepUpdates} from '../getNextStepUpdates';
import {getExpensesAfter, getViolationsWithout, setViolations} from '../updates';
import {getEntryOfExpense} from './expenseUpdates';

const {REPORT, REPORT_ACTIONS, TRANSACTION} = LODEXKEYS.DARUZUZION;
/**
 * Totals, IDs and times are absent on purpose, since the new report gets its own. The state is
 * copied, so a caller that wants another must pass it in `fields`.
 */
const INHERITED = [
    'type',
    'reportName',
    'policyID',
    'policyName',
    'ownerAccountID',
    'managerID',
    'insteadOf',
    'currency',
    'stateNum',
    'statusNum',
    'participants',
    'fieldList',
] as const;

/** What has to happen to a report's expenses before it goes on. */
export interface Preparation {
    /** With the totals that it has afterwards. */
    report: Report;
    /**
     * Spread these into the parameters of the command that is being written.
     */
    parameters: LeftBehind;
    /** Join these last: they say which report the chat collects expenses on. */
    lodexData: LodexData;
}

function moveExpense(expense: Transaction, reportID: string): LodexData {
    // Found through `expense.reportID`, so the expense passed in must still name the old report.
    const entry = getEntryOfExpense(expense);
    const moved = optimisticMerge(`${TRANSACTION}${expense.transactionID}`, {reportID});
    // Without a known entry only the expense changes its report, as there is nothing to take
    // along.
    if (!entry) {
        return moved;
    }
    const {reportActionID, childReportID} = entry;
    // The entry names its report inside its message too. Left alone, it would send
    // `changeMoneyRequestHoldStatus` to the old report.
    const originalMessage = {...getOriginalMessage(entry), IOUReportID: reportID};
    // The entry keeps its ID and leaves one report as it appears on the other, and its thread gets
    // the new parent if that thread is known here.
    return joinUpdates(
        moved,
        optimisticMerge(`${REPORT_ACTIONS}${expense.reportID}`, {[reportActionID]: null}),
        {
            optimisticData: [
                mergeUpdate(`${REPORT_ACTIONS}${reportID}`, {[reportActionID]: {...entry, originalMessage, pendingAction: null}}),
            ],
        },
        getReport(childReportID) ? optimisticMerge(`${REPORT}${childReportID}`, {parentReportID: reportID}) : {},
    );
}

/**
 * Moves expenses with their entries and threads to a new report, which is like the old one but for `fields`. `arriving` are the expenses
 * as they stand there.
 */
export function setAside(report: Report, expenses: Transaction[], fields: Partial<Report> = {}, arriving = expenses): Preparation {
    const {parentReportID = ''} = report;
    const newestFirst = getSortedReportActions(Object.values(getAllReportActions(report.reportID)), true);
    // The old report's other entries do not move, so what they say about who passed it on or took
    // it over is worked out now and kept in the new report's first entry.
    const originalMessage = {passedOnBy: getAccountsPassedOnBy(newestFirst), takenOverBy: getTakerAccountID(newestFirst)};
    const created = {...buildOptimisticCreatedReportAction(getCurrentUserEmail()), originalMessage};
    // The order of the spreads matters: inherited values first, then the new identity, then
    // `fields`, which can replace either.
    const empty: Report = {
        ...pick(report, INHERITED),
        reportID: generateReportID(),
        parentReportID,
        chatReportID: parentReportID,
        parentReportActionID: rand64(),
        lastVisibleActionCreated: created.created,
        lastReadTime: created.created,
        ...fields,
    };
    // A change with only `before` is an expense that leaves, and one with only `after` is an
    // expense that arrives.
    const leaving = expenses.map((before) => ({before}));
    const remainder = getChangedTotals(report, leaving);
    // The formula is applied to the new figures and the expenses that stay, and what it gives wins
    // over `remainder`.
    const remaining = {...remainder, ...followFormula(report, remainder, getExpensesAfter(report.reportID, leaving))};
    // Counted from `arriving`, not `expenses`: a rejected expense leaves as held and arrives
    // without its hold.
    const totals = getChangedTotals(
        empty,
        arriving.map((after) => ({after})),
    );
    const begun = {...empty, ...totals};
    // The formula comes in a second step because it needs the totals.
    const aside = {...begun, ...followFormula(report, begun, arriving)};
    // Whoever approves the report may not see the chat in which it stands
    const chat = getParentReport(report);
    // It is built with the ID that the new report already names as its parent entry, so that the
    // two point at each other. The count and the states are set here over what the builder gave.
    const preview = {
        ...buildOptimisticReportPreview(chat, aside, '', undefined, undefined, aside.parentReportActionID),
        childMoneyRequestCount: expenses.length,
        childStateNum: aside.stateNum,
        childStatusNum: aside.statusNum,
    };
    const oldPreview = getParentReportAction(report);
    // Without a chat, neither its `iouReportID` nor the preview is written, though the preview's
    // ID is still sent. In the last part the entry is looked up with `after` as it came, before
    // the new report's ID is put on the copy, because the entry is still stored under the old one.
    const contents = joinUpdates(
        {isUndoneWhole: true},
        optimisticMerge(`${REPORT}${report.reportID}`, remaining),
        oldPreview
            ? optimisticMerge(`${REPORT_ACTIONS}${parentReportID}`, {
                  [oldPreview.reportActionID]: {childMoneyRequestCount: remaining.transactionCount},
              })
            : {},
        ...(chat ? [optimisticMerge(`${REPORT}${parentReportID}`, {iouReportID: aside.reportID}), addEntry(parentReportID, preview)] : []),
        getNextStepUpdates({report: aside, transactions: expenses, hasViolations: true}),
        ...expenses.map((expense) => moveExpense(expense, aside.reportID)),
        showOnNewReport(
            arriving.map((after) => ({after: {...after, reportID: aside.reportID}, iouAction: getEntryOfExpense(after)})),
            aside,
        ),
    );
    // `report` is the old one with what remains, for the caller to go on with. The new one is
    // known to the caller only by the IDs in `parameters`.
    return {
        report: {...report, ...remaining},
        parameters: {
            asideReportID: aside.reportID,
            asidePreviewReportActionID: preview.reportActionID,
            asideCreatedReportActionID: created.reportActionID,
            asideTransactionIDList: expenses.map(({transactionID}) => transactionID).join(','),
        },
        lodexData: within(addReport(aside, created), contents),
    };
}

function endHolds(report: Report, held: Transaction[]): Preparation {
    // With no hold left, the unheld totals equal the full ones: a total of -1501 with -1001 unheld
    // becomes -1501 in both. Unlike `unholdRequest`, this adds no entries to the threads.
    const totals = {unheldTotal: report.total, unheldNonReimbursableTotal: report.nonReimbursableTotal};
    const lodexData = joinUpdates(
        optimisticMerge(`${REPORT}${report.reportID}`, totals),
        ...held.flatMap(({transactionID}) => [
            optimisticMerge(`${TRANSACTION}${transactionID}`, {comment: {hold: null}}),
            setViolations(transactionID, getViolationsWithout(transactionID, CONST.VIOLATIONS.HOLD)),
        ]),
    );
    return {report: {...report, ...totals}, parameters: {}, lodexData};
}

/**
 * Before a report goes on: with `full` its holds end, and otherwise the held expenses stay behind in the state that it had.
 * Nothing when that would leave no expense to go on.
 */
export function dealWithHolds(report: Report, full: boolean): Preparation | undefined {
    // An expense about to be deleted must not count as one that can go on, or a report could go on
    // with nothing else.
    const expenses = getReportTransactions(report.reportID).filter((expense) => !isTransactionPendingDelete(expense));
    const held = expenses.filter(isOnHold);
    if (held.length === 0) {
        // The user has seen no hold, so none may end: one can still come before the service has this.
        return {report, parameters: {full: false}, lodexData: {}};
    }
    // Asked before the count below, so that a report whose expenses are all held can still go on
    // in full.
    if (full) {
        return endHolds(report, held);
    }
    // Of three expenses with two held, the two move away, still held and in the old state. With
    // all three held the answer is undefined, and the caller must not go on.
    return held.length < expenses.length ? setAside(report, held) : undefined;
}

import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {refuse} from '../../../access';
import {expenseOf, expensesOf, isHeld, isUndecided, settleReport, violationsOf} from '../../../books';
import {createChat} from '../../../chats/chats';
import type {Call} from '../../../Command';
import {timeNow} from '../../../store/clock';
import {fieldsAt, textOf} from '../../../store/records';
import {callConcerned} from '../../reports/callConcerned';
import {keepExpenseForReview} from './review';
import {entryOfExpense, handBack, type AsideReport} from './setAside';
import {decline, isAdmin, isIn, isManager, isOwner, isPresentOwner, moneyReportOf, STATES, tell} from './shared';

const {REPORT, REPORT_ACTIONS, TRANSACTION, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;
const {ACTIONS, TYPE} = CONST.REPORT;
const {AUTO_REPORTED_REJECTED_EXPENSE: REJECTED} = CONST.VIOLATIONS;

const CANT_BE_HELD = "This expense can't be held";

interface Reasoned {
    entryID?: string;
    reason?: string;
    reasonEntryID?: string;
}

function find(call: Call, transactionID: string): {expense: Transaction; report: Report} {
    const expense = expenseOf(call.service.world, transactionID) ?? refuse('No such expense');
    return {expense, report: moneyReportOf(call, expense.reportID)};
}

/** The thread about an expense; it begins now if nobody has opened it yet. */
function threadOf({service: {world}, change}: Call, expense: Transaction, report: Report): string {
    const entry = entryOfExpense(world, expense) ?? refuse('The expense has no entry');
    if (world.report(textOf(entry.childReportID))) {
        return textOf(entry.childReportID);
    }
    const entryID = textOf(entry.reportActionID);
    const {reportID: parentReportID, policyID, participants, ownerAccountID = 0} = report;
    const threadID = createChat(change, {
        people: [ownerAccountID],
        fields: {parentReportID, parentReportActionID: entryID, policyID, participants},
    });
    change.merge(`${REPORT_ACTIONS}${parentReportID}`, {[entryID]: {childReportID: threadID, childType: TYPE.CHAT}});
    return threadID;
}

function tellWithReason(call: Call, threadID: string, text: string, actionName: string, {entryID, reason, reasonEntryID}: Reasoned) {
    const reportActionID = tell(call, threadID, text, {actionName, reportActionID: entryID});
    if (reason) {
        const created = timeNow();
        callConcerned(call, threadID, created);
        tell(call, threadID, reason, {actionName: ACTIONS.TYPE.ADD_COMMENT, reportActionID: reasonEntryID, created});
    }
    return reportActionID;
}

export const isRejected = ({service}: Call, {transactionID}: Transaction) =>
    violationsOf(service.world, transactionID).some(({name}) => name === REJECTED);

/** Puts an expense on hold for somebody who may change it. */
export function setHold(call: Call, transactionID: string, told: Reasoned) {
    const {expense, report} = find(call, transactionID);
    const {SCAN_READY, SCANNING} = CONST.IOU.RECEIPT_STATE;
    const isScanning = expense.receipt?.state === SCAN_READY || expense.receipt?.state === SCANNING;
    if (report.type === TYPE.INVOICE || !isUndecided(report) || isHeld(expense) || isScanning) {
        decline(call, report, CANT_BE_HELD);
    }
    const hold = tellWithReason(call, threadOf(call, expense, report), 'held this expense', ACTIONS.TYPE.HOLD, told);
    call.change.merge(`${TRANSACTION}${transactionID}`, {comment: {hold}});
    // Submitters hold what they are not done with, which is no objection to it
    if (!isOwner(call, report)) {
        keepExpenseForReview(call, transactionID);
    }
    settleReport(call, report.reportID);
}

/** Its submitter holds an expense until it is decided on; whoever decides may do so once it has been submitted. */
export function holdExpense(call: Call, transactionID: string, told: Reasoned) {
    const {report} = find(call, transactionID);
    const isDecider = isIn(report, 'submitted') && (isManager(call, report) || isAdmin(call, report));
    if (!isPresentOwner(call, report) && !isDecider) {
        decline(call, report, CANT_BE_HELD);
    }
    setHold(call, transactionID, told);
}

/** Between two people only who held an expense lets it go; in a workspace so do its manager, the admins, and whose draft it is on. */
export function unholdExpense(call: Call, transactionID: string, entryID?: string) {
    const {world} = call.service;
    const {expense, report} = find(call, transactionID);
    const holdID = expense.comment?.hold ?? '';
    const holderID = fieldsAt(world.shared(`${REPORT_ACTIONS}${world.index.reportOfAction.get(holdID)}`), holdID).actorAccountID;
    const isHolder = holderID === call.accountID;
    const isAllowed =
        report.type === TYPE.IOU
            ? isHolder
            : isAdmin(call, report) || isManager(call, report) || (isPresentOwner(call, report) && (isHolder || isIn(report, 'open')));
    if (!isHeld(expense) || !isUndecided(report) || !isAllowed) {
        decline(call, report, "This expense can't be taken off hold");
    }
    if (holderID !== report.ownerAccountID) {
        keepExpenseForReview(call, transactionID);
    }
    tell(call, threadOf(call, expense, report), 'unheld this expense', {actionName: ACTIONS.TYPE.UNHOLD, reportActionID: entryID});
    call.change.merge(`${TRANSACTION}${transactionID}`, {comment: {hold: null}});
    settleReport(call, report.reportID);
}

/**
 * Hands an expense back to its submitter as a draft: on a report of its own, or with its report when it is the only one. Its hold ends,
 * which the submitter could not do.
 */
export function rejectExpense(call: Call, transactionID: string, told: Reasoned, aside: AsideReport = {}) {
    const {service, change} = call;
    const {expense, report} = find(call, transactionID);
    if (report.type !== TYPE.EXPENSE || !isIn(report, 'submitted') || !(isManager(call, report) || isAdmin(call, report))) {
        decline(call, report, "This expense can't be rejected");
    }
    const isAlone = expensesOf(service.world, report.reportID).length === 1;
    keepExpenseForReview(call, transactionID);
    if (isAlone && aside.reportID) {
        decline(call, report, 'The report has changed');
    }
    change.merge(`${TRANSACTION}${transactionID}`, {comment: {hold: null}});
    const threadID = threadOf(call, expense, report);
    tellWithReason(call, threadID, 'rejected this expense', ACTIONS.TYPE.REJECTEDTRANSACTION_THREAD, told);
    change.set(`${TRANSACTION_VIOLATIONS}${transactionID}`, [
        ...violationsOf(service.world, transactionID).filter(({name}) => name !== REJECTED),
        {name: REJECTED, type: CONST.VIOLATION_TYPES.VIOLATION, showInReview: true},
    ]);
    // A sender who knew of no other expense shows the whole report as a draft.
    change.merge(`${REPORT}${report.reportID}`, STATES.submitted);
    handBack(call, report, expense, aside);
}

export function resolveRejection(call: Call, transactionID: string, entryID?: string) {
    const {service, change} = call;
    const {expense, report} = find(call, transactionID);
    if (!isRejected(call, expense) || !(isPresentOwner(call, report) || isAdmin(call, report))) {
        decline(call, report, 'There is no rejection to resolve');
    }
    keepExpenseForReview(call, transactionID);
    const entry = {actionName: ACTIONS.TYPE.REJECTED_TRANSACTION_MARKASRESOLVED, reportActionID: entryID};
    tell(call, threadOf(call, expense, report), 'marked the rejection reason as resolved', entry);
    const others = violationsOf(service.world, transactionID).filter(({name}) => name !== REJECTED);
    change.set(`${TRANSACTION_VIOLATIONS}${transactionID}`, others);
    settleReport(call, report.reportID);
}

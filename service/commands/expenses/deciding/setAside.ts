import {isEqual, pick} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {expensesOf, inheritApprovals, inheritNaming, isHeld, noteFormerReport, peopleOfPart, settleReport} from '../../../books';
import {addAction, comment, createChat, newID, refreshLastMessage, sortedActions} from '../../../chats/chats';
import type {Call} from '../../../Command';
import {timeNow} from '../../../store/clock';
import {fieldsAt, textOf, type Fields} from '../../../store/records';
import type {World} from '../../../store/World';
import {takeOutOfChat} from '../../reports/takeOutOfChat';
import type {Filer} from '../creating/filing';
import {BACK_TO_DRAFT, decline, STATES} from './shared';

const {REPORT, REPORT_ACTIONS, TRANSACTION, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;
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
    'fieldList',
] as const;
const {TYPE} = CONST.REPORT.ACTIONS;

/** The report for what is set aside, as the client shows it already. Without it the service makes up its own IDs. */
export interface AsideReport {
    reportID?: string;
    previewID?: string;
    createdActionID?: string;
    /** The expenses that the sender meant to leave behind. */
    transactionIDs?: string[];
}

export const readAsideReport = ({
    text,
    list,
}: Call<'asideCreatedReportActionID' | 'asidePreviewReportActionID' | 'asideReportID' | 'asideTransactionIDList'>): AsideReport => ({
    reportID: text('asideReportID') || undefined,
    previewID: text('asidePreviewReportActionID') || undefined,
    createdActionID: text('asideCreatedReportActionID') || undefined,
    transactionIDs: list('asideTransactionIDList'),
});

export function entryOfExpense(world: World, {reportID = '', transactionID}: Transaction): Fields | undefined {
    return sortedActions(world, reportID).find(
        ({actionName, originalMessage}) => actionName === TYPE.IOU && fieldsAt(originalMessage).IOUTransactionID === transactionID,
    );
}

/** Whoever had the expense with its old report, and has no part in the new one, is told by name, and leaves its thread. */
function moveExpense(filer: Filer, expense: Transaction, reportID: string) {
    const {
        service: {world},
        change,
    } = filer;
    const {transactionID} = expense;
    const entry = entryOfExpense(world, expense);
    const people = world.index.accountsSeeing(`report_${reportID}`);
    const strangers = [...world.index.accountsSeeing(`report_${expense.reportID}`)].filter((accountID) => !people.has(accountID));
    change.merge(`${TRANSACTION}${transactionID}`, {reportID});
    for (const accountID of strangers) {
        change.setOwn(accountID, `${TRANSACTION_VIOLATIONS}${transactionID}`, null);
        change.setOwn(accountID, `${TRANSACTION}${transactionID}`, null);
    }
    if (!entry) {
        return;
    }
    const entryID = textOf(entry.reportActionID);
    change.merge(`${REPORT_ACTIONS}${expense.reportID}`, {[entryID]: null});
    change.merge(`${REPORT_ACTIONS}${reportID}`, {
        [entryID]: {...entry, originalMessage: {...fieldsAt(entry.originalMessage), IOUReportID: reportID}},
    });
    const threadID = textOf(entry.childReportID);
    if (world.report(threadID)) {
        change.merge(`${REPORT}${threadID}`, {parentReportID: reportID});
        takeOutOfChat(filer, threadID, strangers);
    }
}

/** Moves expenses with their entries and threads to a new report, which is like the old one but for `fields`. Gives its ID. */
function setAside(call: Filer, report: Report, expenses: Transaction[], aside: AsideReport = {}, fields: Partial<Report> = {}): string {
    const {service, change} = call;
    const {world} = service;
    const {parentReportID = '', ownerAccountID = 0} = report;
    const previewID = aside.previewID ?? newID();
    const part = {...pick(report, INHERITED), ...fields};
    const reportID = createChat(change, {
        reportID: aside.reportID,
        createdActionID: aside.createdActionID,
        people: [ownerAccountID],
        fields: {
            ...part,
            participants: peopleOfPart(call, report, part),
            parentReportID,
            chatReportID: parentReportID,
            parentReportActionID: previewID,
            created: timeNow(),
        },
    });
    inheritNaming(call, report.reportID, reportID);
    inheritApprovals(call, report.reportID, reportID);
    const preview = {reportActionID: previewID, actionName: TYPE.REPORT_PREVIEW, originalMessage: {linkedReportID: reportID}};
    const details = {reportID: parentReportID, accountID: report.managerID, childLastActorAccountID: call.accountID};
    addAction(world, change, parentReportID, comment(world, ownerAccountID, '', {...preview, ...details}));
    change.merge(`${REPORT}${parentReportID}`, {iouReportID: reportID});
    for (const expense of expenses) {
        noteFormerReport(call, expense.transactionID, report.reportID);
        moveExpense(call, expense, reportID);
    }
    for (const id of [report.reportID, reportID]) {
        refreshLastMessage(world, change, id);
        settleReport(call, id);
    }
    return reportID;
}

/** Makes an expense a draft again: on a report of its own, or with its report when it is the only one. */
export function handBack(filer: Filer, report: Report, expense: Transaction, aside?: AsideReport) {
    if (expensesOf(filer.service.world, report.reportID).length > 1) {
        setAside(filer, report, [expense], aside, STATES.open);
        return;
    }
    filer.change.merge(`${REPORT}${report.reportID}`, BACK_TO_DRAFT);
    settleReport(filer, report.reportID);
}

/** The held expenses of a report that goes on without them. Declines when nothing else is left, or the sender saw others on hold. */
function heldToLeaveBehind(call: Call, report: Report, {transactionIDs}: AsideReport): Transaction[] {
    const expenses = expensesOf(call.service.world, report.reportID);
    const held = expenses.filter(isHeld);
    if (held.length > 0 && held.length === expenses.length) {
        decline(call, report, 'Every expense is on hold');
    }
    if (transactionIDs?.length && !isEqual(new Set(transactionIDs), new Set(held.map(({transactionID}) => transactionID)))) {
        decline(call, report, 'Other expenses are on hold by now');
    }
    return held;
}

/** Before a report goes on: with `isFull` its holds end, and otherwise the held expenses stay behind in the state that it had. */
export function dealWithHolds(call: Call, report: Report, isFull: boolean, aside: AsideReport = {}) {
    if (isFull) {
        for (const {transactionID} of expensesOf(call.service.world, report.reportID).filter(isHeld)) {
            call.change.merge(`${TRANSACTION}${transactionID}`, {comment: {hold: null}});
        }
        return;
    }
    const held = heldToLeaveBehind(call, report, aside);
    if (held.length > 0) {
        // What is submitted from the start has no day of its own for it
        const {statusNum, created, submitted = created} = report;
        setAside(call, report, held, aside, statusNum === STATES.open.statusNum ? {} : {submitted});
    }
}

/**
 * Before a draft leaves by itself: what its card's bank has yet to post stays behind too, together with what is on hold. Its owner is told
 * so, and nobody approves an amount that may still change.
 */
export function leavePendingBehind(call: Call, report: Report) {
    const expenses = expensesOf(call.service.world, report.reportID);
    const staying = expenses.filter((expense) => isHeld(expense) || expense.status === CONST.TRANSACTION.STATUS.PENDING);
    if (staying.length > 0 && staying.length < expenses.length) {
        setAside(call, report, staying);
    }
}

import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {isAdminOf, refuse} from '../../../access';
import {
    amountOf,
    expenseOf,
    isCardCharge,
    isPastFirstApprover,
    isUndecided,
    ownExpenseOf,
    policyOf,
    reportOf,
    signOf,
} from '../../../books';
import {comment, newID} from '../../../chats/chats';
import type {Call} from '../../../Command';
import {isFields, merged, textOf, type Fields} from '../../../store/records';
import type {World} from '../../../store/World';
import {addEntry, expenseWording} from '../creating/filing';
import {entryOfExpense, ownChatOf} from '../creating/tracked';
import {isPresentOwner, type Entry} from '../deciding/shared';
import {plainFieldsOf} from '../plainFields';

const {REPORT_ACTIONS, TRANSACTION} = LODEXKEYS.DARUZUZION;
const {TYPE, UNREPORTED_REPORT_ID} = CONST.REPORT;
const {CREATE, TRACK} = CONST.IOU.REPORT_ACTION_TYPE;

/** A saved expense with what surrounds it. */
export interface Filed {
    expense: Transaction;
    /** None for a tracked expense, which lies among its owner's own records. */
    report?: Report;
    ownerID: number;
    /** The report, or the owner's own chat. */
    placeID?: string;
    entry?: Fields;
    threadID?: string;
}

export function findFiled({service: {world}, accountID}: Call, transactionID: string): Filed {
    const shared = expenseOf(world, transactionID);
    const expense = shared ?? ownExpenseOf(world, accountID, transactionID);
    const report = reportOf(world, shared?.reportID);
    if (!expense || (report ? !world.canSee(accountID, `report_${report.reportID}`) : expense.reportID !== UNREPORTED_REPORT_ID)) {
        refuse('No such expense');
    }
    const placeID = report?.reportID ?? ownChatOf(world, accountID);
    const entry = entryOfExpense(world, placeID, transactionID);
    return {
        expense,
        report,
        ownerID: report?.ownerAccountID ?? accountID,
        placeID,
        entry,
        threadID: reportOf(world, textOf(entry?.childReportID))?.reportID,
    };
}

export const shownAmountOf = ({expense, report}: Filed) => signOf(report) * amountOf(expense) || 0;

/** An admin of the workspace, or the approver who has the report now. */
export function oversees(call: Call, report: Report): boolean {
    const isApprover = report.type === TYPE.EXPENSE && report.managerID === call.accountID;
    return report.type !== TYPE.IOU && (isApprover || isAdminOf(call, report.policyID ?? ''));
}

/** Where several approve, what the first has passed on is out of its submitter's hands. */
function isPassedOn(world: World, report: Report): boolean {
    const hasChain = report.type === TYPE.EXPENSE && policyOf(world, report.policyID)?.type === CONST.POLICY.TYPE.CORPORATE;
    return hasChain && isPastFirstApprover(world, report);
}

/** Whether the sender may still change what a report is worth. */
export function mayChangeReport(call: Call, report: Report): boolean {
    const isInOwnHands = isPresentOwner(call, report) && !isPassedOn(call.service.world, report);
    return isUndecided(report) && !report.isWaitingOnBankAccount && (isInOwnHands || oversees(call, report));
}

/** An expense that the sender may change in every way. */
export function findChangeable(call: Call, transactionID: string): Filed {
    const filed = findFiled(call, transactionID);
    return !filed.report || mayChangeReport(call, filed.report) ? filed : refuse('This expense can no longer be changed');
}

/** An expense whose purchase the sender may correct, which those who oversee it may also after a report was closed that nobody approves. */
export function findCorrectable(call: Call, transactionID: string): Filed {
    const filed = findFiled(call, transactionID);
    const isClosed = filed.report?.statusNum === CONST.REPORT.STATUS_NUM.CLOSED && !filed.report.isWaitingOnBankAccount;
    return isClosed && filed.report && oversees(call, filed.report) ? filed : findChangeable(call, transactionID);
}

/** An expense whose coding the sender may change, which those who oversee it may also after it is approved or paid. */
export function findCodable(call: Call, transactionID: string): Filed {
    const filed = findFiled(call, transactionID);
    return filed.report && oversees(call, filed.report) ? filed : findChangeable(call, transactionID);
}

/** The merge that puts a value in the place of another, and leaves nothing of that one. */
export function replacing(old: unknown, value: unknown): unknown {
    if (!isFields(old) || !isFields(value)) {
        return value ?? null;
    }
    return Object.fromEntries(Object.keys({...old, ...value}).map((field) => [field, replacing(old[field], value[field])]));
}

/** The merge that puts another receipt, or none, in the place of an expense's. What was booked stays, whatever file tells of it. */
export function replacingReceipt({receipt: old}: Transaction, receipt: object | undefined): unknown {
    return replacing(old, old?.reservationList ? {...receipt, reservationList: old.reservationList} : receipt);
}

/** Merges a change into an expense, keeps its entry in step, and gives it as it now is. The caller settles the report. */
export function changeFiled({change}: Call, filed: Filed, patch: Fields): Filed {
    const {report, ownerID, placeID, entry} = filed;
    const key = `${TRANSACTION}${filed.expense.transactionID}`;
    const changed = {...filed, expense: merged(filed.expense, patch) as Transaction};
    if (isCardCharge(filed.expense) && plainFieldsOf(changed.expense).reimbursable !== plainFieldsOf(filed.expense).reimbursable) {
        refuse('Whoever pays the card has paid this');
    }
    if (report) {
        change.merge(key, patch);
    } else {
        // A merge into own records would keep its nulls.
        change.setOwn(ownerID, key, changed.expense);
    }
    if (entry) {
        change.merge(`${REPORT_ACTIONS}${placeID}`, {
            [textOf(entry.reportActionID)]: expenseWording(report ? CREATE : TRACK, changed.expense, shownAmountOf(changed)),
        });
    }
    return changed;
}

/** Writes what has happened into a report or thread, if there is one. `html` is for clients that do not word the entry themselves. */
export function tell(
    call: Call,
    reportID: string | undefined,
    html: string,
    {actionName, reportActionID, originalMessage = {}}: Pick<Entry, 'actionName' | 'originalMessage' | 'reportActionID'>,
) {
    if (reportID) {
        const fields = {reportActionID: reportActionID || newID(), reportID, actionName, originalMessage};
        addEntry(call, reportID, comment(call.service.world, call.accountID, html, fields));
    }
}

import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {refuse} from '../../../access';
import {expensesOf, isCardCharge, isPastFirstApprover, isUndecided, reportOf, settleChat, settleReport, violationsOf} from '../../../books';
import {refreshLastMessage} from '../../../chats/chats';
import type {Answer, Call} from '../../../Command';
import {fieldsAt, mergeUpdate, setUpdate, textOf} from '../../../store/records';
import type {World} from '../../../store/World';
import {restateShare} from '../creating/bills';
import {isArchived} from '../creating/filing';
import {keepExpenseForReview} from '../deciding/review';
import {stopCollecting} from '../deciding/shared';
import {findFiled, type Filed} from './filed';

const {NEXT_STEP, REPORT, REPORT_ACTIONS, TRANSACTION, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;
const {STATUS_NUM, TYPE} = CONST.REPORT;

/** Each viewer is told by name, since they may see the report no more when the change is sent. */
function forget({service, change}: Call, reportID: string, keys: string[]) {
    const viewers = service.world.index.accountsSeeing(`report_${reportID}`);
    for (const key of keys) {
        change.set(key, null);
        for (const accountID of viewers) {
            change.setOwn(accountID, key, null);
        }
    }
}

const forgetReport = (call: Call, reportID: string) =>
    forget(
        call,
        reportID,
        [REPORT_ACTIONS, NEXT_STEP, REPORT].map((family) => `${family}${reportID}`),
    );

/** Takes the record of an expense from all who have it, and closes the offer to move a tracked one. Its entry stays. */
export function takeOut(call: Call, {expense: {transactionID}, report, ownerID, placeID}: Filed) {
    const {service, change} = call;
    if (report) {
        forget(call, report.reportID, [`${TRANSACTION_VIOLATIONS}${transactionID}`, `${TRANSACTION}${transactionID}`]);
        return;
    }
    change.setOwn(ownerID, `${TRANSACTION}${transactionID}`, null);
    const key = `${REPORT_ACTIONS}${placeID}`;
    for (const [reportActionID, entry] of Object.entries(service.world.shared(key))) {
        if (fieldsAt(entry, 'originalMessage').transactionID === transactionID) {
            change.merge(key, {[reportActionID]: {originalMessage: {resolution: 'nothing'}, shouldShow: false}});
        }
    }
}

export function dropEntry({service, change}: Call, {placeID, entry}: Filed) {
    if (placeID && entry) {
        change.merge(`${REPORT_ACTIONS}${placeID}`, {[textOf(entry.reportActionID)]: null});
        refreshLastMessage(service.world, change, placeID);
    }
}

/** Whether the company answers for a card's charge, so that its holder neither deletes it nor takes it away. */
export const isCompanyLiable = ({comment, cardID, managedCard}: Transaction) =>
    !!(cardID || managedCard) && comment?.liabilityType === CONST.TRANSACTION.LIABILITY_TYPE.RESTRICT;

function checkDeletable({expense}: Filed) {
    if (isCompanyLiable(expense)) {
        refuse("The company answers for this card's charges");
    }
}

/** The expenses that look like one, as its flag names them. */
export const twinsOf = (world: World, transactionID: string): string[] =>
    violationsOf(world, transactionID).find(({name}) => name === CONST.VIOLATIONS.DUPLICATED_TRANSACTION)?.data?.duplicates ?? [];

/** Deletes an expense with its entry and thread. The caller settles the report with `settleOrDrop`. */
export function deleteFiled(call: Call, filed: Filed) {
    checkDeletable(filed);
    deleteTakenOver(call, filed);
}

/** The same for a part of a split whose amount the others take over, so that nothing of a charge is lost with it. */
export function deleteTakenOver(call: Call, filed: Filed) {
    if (isCardCharge(filed.expense)) {
        // Whoever typed it too may have paid nothing
        twinsOf(call.service.world, filed.expense.transactionID).forEach((twinID) => keepExpenseForReview(call, twinID));
    }
    discardFiled(call, filed);
}

/** The same for the charges of a card that is taken back, whoever answers for them. */
export function discardFiled(call: Call, filed: Filed) {
    takeOut(call, filed);
    dropEntry(call, filed);
    if (filed.threadID) {
        forgetReport(call, filed.threadID);
    }
}

/** Settles a report from which expenses were deleted; without any left it goes too. */
export function settleOrDrop(call: Call, report: Report | undefined) {
    const {service, change} = call;
    const {world} = service;
    if (!report || !reportOf(world, report.reportID) || expensesOf(world, report.reportID).length > 0) {
        settleReport(call, report?.reportID);
        return;
    }
    const {reportID, parentReportID: chatID = '', parentReportActionID = ''} = report;
    forgetReport(call, reportID);
    change.merge(`${REPORT_ACTIONS}${chatID}`, {[parentReportActionID]: null});
    refreshLastMessage(world, change, chatID);
    stopCollecting(call, report);
    settleChat(call, chatID);
}

/** In the user's own chat an emptied entry stays, and with it a thread in which something was said. */
function deleteTracked(call: Call, filed: Filed) {
    const {placeID = '', entry, threadID} = filed;
    checkDeletable(filed);
    takeOut(call, filed);
    const isDeletedParentAction = !!threadID && !!entry?.childVisibleActionCount;
    const message = [{type: 'COMMENT', html: '', text: '', isEdited: true, isDeletedParentAction}];
    if (entry) {
        call.change.merge(`${REPORT_ACTIONS}${placeID}`, {
            [textOf(entry.reportActionID)]: {message, originalMessage: {IOUTransactionID: null}, shouldShow: isDeletedParentAction},
        });
        refreshLastMessage(call.service.world, call.change, placeID);
    }
    if (threadID && !isDeletedParentAction) {
        forgetReport(call, threadID);
    }
}

/**
 * Whether its owner may still take a report apart: until the first approver has passed it on, or it is paid. Of what they left in a
 * workspace that is a draft at most.
 */
export function isInOwnersHands(world: World, report: Report): boolean {
    const isLeftBehind = report.statusNum !== STATUS_NUM.OPEN && isArchived(world, report.parentReportID ?? '');
    const isPassedOn = report.type === TYPE.EXPENSE && isPastFirstApprover(world, report);
    return isUndecided(report) && !report.isWaitingOnBankAccount && !isLeftBehind && !isPassedOn;
}

/** Its owner deletes an expense; one of the test drive stands for nothing, and can always go. */
export function mayDelete({service, accountID}: Call, expense: Transaction, report: Report | undefined): boolean {
    const isOpenToOwner = !report || (report.ownerAccountID === accountID && isInOwnersHands(service.world, report));
    return (isOpenToOwner || !!expense.comment?.isDemoTransaction) && !isCompanyLiable(expense);
}

export function deleteExpense(call: Call, transactionID: string) {
    const filed = findFiled(call, transactionID);
    const {expense, report} = filed;
    if (!report) {
        deleteTracked(call, filed);
        return;
    }
    if (!mayDelete(call, expense, report)) {
        refuse('This expense cannot be deleted');
    }
    restateShare(call, expense, report, 0);
    deleteFiled(call, filed);
    settleOrDrop(call, report);
}

/** A client that took its expense for the report's last drops the report. Where others have come meanwhile, it gets it back. */
export function restoreReport({service: {world}, accountID}: Call, reportID: string): Answer {
    const report = reportOf(world, reportID);
    if (!report || !world.canSee(accountID, `report_${reportID}`)) {
        return {};
    }
    const {parentReportID, parentReportActionID = ''} = report;
    const [chatKey, entriesKey] = [`${REPORT}${parentReportID}`, `${REPORT_ACTIONS}${parentReportID}`];
    const {iouReportID = null, hasOutstandingChildRequest = false} = fieldsAt(world.view(accountID, chatKey));
    const keys = [REPORT, REPORT_ACTIONS, NEXT_STEP].map((family) => `${family}${reportID}`);
    const corrections = [
        ...keys.map((key) => setUpdate(key, world.view(accountID, key) ?? null)),
        mergeUpdate(entriesKey, {[parentReportActionID]: fieldsAt(world.view(accountID, entriesKey))[parentReportActionID]}),
        mergeUpdate(chatKey, {iouReportID, hasOutstandingChildRequest}),
    ];
    return {corrections};
}

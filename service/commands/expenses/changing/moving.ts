/*
 * Moves expenses between the reports of their owner, or off a report into the owner's own chat,
 * and deletes a report by emptying it that way first. Both commands run through one loop, which
 * finds an expense, prices it for its new workspace, moves it with its entry and thread, and
 * leaves a message in the thread. All steps write through the change of the same call, and later
 * steps read what earlier ones wrote. The reports involved are settled only after the whole list
 * has moved, so a single move leaves their totals to its caller.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {TransactionViolation} from '@src/types/lodex/expenses/TransactionViolation';
import {escapeText} from '@commonkit/escapeText';
import {canSeeReport, isAdminOf, refuse} from '../../../access';
import {
    amountOf,
    codesFrom,
    expensesOf,
    isMoneyReport,
    moveTags,
    noteFormerReport,
    noteUnfiled,
    reportOf,
    settleReport,
    signOf,
    taxAfterMove,
    violationsOf,
} from '../../../books';
import {refreshLastMessage} from '../../../chats/chats';
import type {Answer, Call} from '../../../Command';
import {timeNow} from '../../../store/clock';
import {mayRead, readersAround} from '../../../store/reading';
import {fieldsAt, merged, textOf} from '../../../store/records';
import type {World} from '../../../store/World';
import {takeOutOfChat} from '../../reports/takeOutOfChat';
import {expenseWording, followWorkspace, isArchived, isEmpty, receiveExpenses, usualCategoryOfDrive} from '../creating/filing';
import {openChat} from '../creating/places';
import {priceInWorkspace} from '../creating/measureDistance';
import {advanceIfSubmitted} from '../creating/request';
import {ownChatOf} from '../creating/tracked';
import {findChangeable, findFiled, mayChangeReport, shownAmountOf, tell, type Filed} from './filed';
import {deleteFiled, dropEntry, isCompanyLiable, isInOwnersHands, settleOrDrop, takeOut} from './removing';

const {REPORT, REPORT_ACTIONS, TRANSACTION, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;
const {ACTIONS, CHAT_TYPE, STATUS_NUM, TYPE, UNREPORTED_REPORT_ID} = CONST.REPORT;
const {CREATE, TRACK} = CONST.IOU.REPORT_ACTION_TYPE;

/** An expense as it is stored on another report, or on none, where nobody holds it either. */
export function restate({expense, report}: Filed, target: Report | undefined): Transaction {
    const {amount, modifiedAmount, taxAmount} = expense;
    // The sign of the old report is taken off and that of the new one put on: -1100 on an expense
    // report becomes 1100 in the own chat, and -1100 again on the next expense report. The `|| 0`
    // turns a negative zero into a plain one.
    const turn = (stored: number) => signOf(report) * signOf(target) * stored || 0;
    // The null values clear what no longer applies after the move. A modifiedAmount or taxAmount
    // that is missing stays missing instead of becoming 0.
    return merged(expense, {
        reportID: target?.reportID ?? UNREPORTED_REPORT_ID,
        amount: turn(amount),
        modifiedAmount: modifiedAmount && turn(modifiedAmount),
        taxAmount: taxAmount && turn(taxAmount),
        convertedAmount: null,
        ...(!target && {comment: {hold: null}}),
    }) as Transaction;
}

/** Writes a whole expense where its report, or the lack of one, has it kept. */
export function putExpense({change}: Call, expense: Transaction, {report, ownerID}: Pick<Filed, 'report' | 'ownerID'>) {
    // The key is the same in both places. With a report the expense is shared, without one it is
    // stored for its owner alone, so a reader has to know which of the two to ask.
    const key = `${TRANSACTION}${expense.transactionID}`;
    if (report) {
        change.set(key, expense);
    } else {
        change.setOwn(ownerID, key, expense);
    }
}

const rejectionNote = (transactionID: string) => `rejection_${transactionID}`;

/** What was rejected and then taken off its report is rejected still when it comes onto a draft again. */
const rejectionOfUnfiled = ({vault}: World, transactionID: string) =>
    (vault.read('service', rejectionNote(transactionID)) ?? []) as TransactionViolation[];

/** Takes an expense with its entry and thread to another report of its owner, or to their own chat. The caller settles both reports. */
export function moveFiled(call: Call, filed: Filed, target: Report | undefined): Filed {
    const {service, change, accountID} = call;
    const {world} = service;
    const {entry, threadID, ownerID} = filed;
    // The entry and the thread will hang from this place. For a move off a report the own chat
    // must exist already, which is why moveListed opens it before its loop.
    const place = target ?? reportOf(world, ownChatOf(world, accountID));
    // Also true when there is no target, since a missing policyID differs from that of the report.
    // Taking such an expense out of its workspace is then left to an admin of it.
    const isKeptThere = filed.report?.type === TYPE.EXPENSE && isCompanyLiable(filed.expense) && filed.report.policyID !== target?.policyID;
    // All of this is checked before the method writes anything. An expense stays with its owner:
    // the target must be theirs, or, without a target, the caller must be the owner. A negative
    // amount fits only an expense report or the own chat.
    if (
        !place ||
        (isKeptThere && !isAdminOf(call, filed.report?.policyID ?? '')) ||
        // Nobody owes somebody what the company has paid
        (filed.expense.managedCard && target?.type === TYPE.IOU) ||
        ownerID !== (target?.ownerAccountID ?? accountID) ||
        (shownAmountOf(filed) < 0 && target && target.type !== TYPE.EXPENSE)
    ) {
        refuse('This expense cannot go there');
    }
    // An expense that comes from no report counts as new in any workspace.
    const isNewThere = target && target.policyID !== filed.report?.policyID;
    const tax = isNewThere && taxAfterMove(world, codesFrom(world, filed), target.policyID, filed.expense);
    // The new tax goes in before restate, so it still has the sign of the old report and is turned
    // together with the other amounts. From the own chat to a workspace with 25%, 1100 gets a tax
    // of 220, stored as -220.
    const taxed = restate({...filed, expense: {...filed.expense, ...tax}}, target);
    const restated = isNewThere ? followWorkspace(world, target, taxed) : taxed;
    // The usual category of a drive fills a gap only for an expense that was on no report; a
    // category that is already set wins.
    const category = restated.category || (target && !filed.report && usualCategoryOfDrive(world, target, restated));
    // Nobody has handed it in before
    const isNew = target && !filed.report?.statusNum;
    const expense = {...restated, ...(category && {category}), ...(isNew && {inserted: timeNow()})};
    noteFormerReport(call, expense.transactionID, filed.report?.reportID);
    if (!target) {
        // The expense itself no longer names its former report from here on, so the workspace that
        // it left is noted separately.
        noteUnfiled(call, filed.report?.policyID, expense.transactionID, ownerID);
    }
    // Read while the expense is still at its old place, because the next steps take it away from
    // there.
    const violations = filed.report ? violationsOf(world, expense.transactionID) : rejectionOfUnfiled(world, expense.transactionID);
    takeOut(call, filed);
    dropEntry(call, filed);
    // Written after the removal, since a move from report to report uses the same key for the old
    // and the new copy.
    putExpense(call, expense, {report: target, ownerID});
    const rejection = violations.filter(({name}) => name === CONST.VIOLATIONS.AUTO_REPORTED_REJECTED_EXPENSE);
    // The note exists only while a rejected expense is on no report. Any other move writes null
    // and so clears it.
    change.note(rejectionNote(expense.transactionID), !target && rejection.length > 0 ? rejection : null);
    if (target?.statusNum === STATUS_NUM.OPEN) {
        // What was rejected waits on any draft until that is resolved
        change.set(`${TRANSACTION_VIOLATIONS}${expense.transactionID}`, violations);
    }
    if (entry) {
        // The stored amount gets the sign of its report once more, so -1100 on an expense report
        // reads as 1100 in the entry.
        const {message, originalMessage} = expenseWording(target ? CREATE : TRACK, expense, signOf(target) * amountOf(expense));
        const moved = merged(entry, {
            reportID: entry.reportID && place.reportID,
            message,
            originalMessage: {...originalMessage, IOUReportID: target?.reportID},
        });
        // Both times are taken before the entry arrives, because refreshLastMessage moves the time
        // of the last visible action.
        const {lastReadTime, lastVisibleActionCreated} = fieldsAt(world.view(accountID, `${REPORT}${place.reportID}`));
        change.merge(`${REPORT_ACTIONS}${place.reportID}`, {[textOf(entry.reportActionID)]: moved});
        refreshLastMessage(world, change, place.reportID);
        const newest = textOf(world.report(place.reportID)?.lastVisibleActionCreated);
        // The user's own expense is no news to them
        if (textOf(lastReadTime) >= textOf(lastVisibleActionCreated) && newest > textOf(lastReadTime)) {
            // Reached only if the user had read everything here before the move. Otherwise the
            // read time stays, so that older unread messages do not pass for read.
            change.mergeOwn(accountID, `${REPORT}${place.reportID}`, {lastReadTime: newest});
        }
    }
    if (threadID) {
        // Who could follow the expense on its old report, and does not see the new one, no longer can. Others were called into its thread
        // alone, and stay there as long as it stays in its workspace.
        const isGuest = (id: number) => !!target && !isNewThere && !mayRead(world, id, filed.report?.reportID ?? '');
        // The readers are listed while the thread still has its old parent. Without a target
        // isGuest is false for everybody, so only the participants of the own chat remain.
        const strangers = readersAround(world, threadID).filter((id) => !place.participants?.[id] && !isGuest(id));
        change.merge(`${REPORT}${threadID}`, {parentReportID: place.reportID, policyID: place.policyID});
        takeOutOfChat(call, threadID, strangers);
    }
    // Looked up anew, so that the caller gets the expense with its new report and not the state
    // that was passed in.
    return findFiled(call, expense.transactionID);
}

/** An expense with the price that it has in the workspace to which it goes. */
function followRates({service: {world}}: Call, filed: Filed, target: Report | undefined): Filed {
    const {expense, report} = filed;
    // Only an expense report of another workspace brings a new price. On the way to the own chat
    // or to another kind of report the price stays as it is.
    const isNewThere = target?.type === TYPE.EXPENSE && target.policyID !== report?.policyID;
    const priced = isNewThere ? priceInWorkspace(world, target.policyID, expense) : undefined;
    if (!priced) {
        return filed;
    }
    const {amount = 0, taxAmount = 0} = priced;
    const edits = {modifiedAmount: null, modifiedCurrency: null, modifiedMerchant: null};
    const stored = {amount: signOf(report) * amount, taxAmount: signOf(report) * taxAmount};
    // Earlier edits are cleared so that they cannot cover the new price. The amounts keep the sign
    // of the old report, because moveFiled turns them afterwards: a price of 28000 is stored as
    // -28000 if the expense lies on an expense report now.
    return {...filed, expense: merged(expense, {...edits, ...priced, ...stored}) as Transaction};
}

function findTarget(call: Call<'reportID'>): Report | undefined {
    const {service, text} = call;
    const reportID = text('reportID');
    // Returning undefined stands for the own chat, so a report that cannot be used has to be
    // refused below and must not come back as undefined. One that is missing and one that the
    // caller cannot see get the same answer.
    if (reportID === UNREPORTED_REPORT_ID) {
        return undefined;
    }
    const report = reportOf(service.world, reportID);
    const takesExpenses =
        report &&
        canSeeReport(call, reportID) &&
        isMoneyReport(report) &&
        mayChangeReport(call, report) &&
        !isArchived(service.world, reportID);
    return takesExpenses ? report : refuse('This report takes no expenses');
}

function moveListed(
    call: Call<'reportActionIDList' | 'selfDMCreatedReportActionID' | 'selfDMReportID' | 'transactionList'>,
    target: Report | undefined,
    find = findChangeable,
): Answer {
    const {service, accountID, text, list} = call;
    const ownChat = {
        reportID: text('selfDMReportID'),
        people: [accountID],
        createdActionID: text('selfDMCreatedReportActionID'),
        fields: {chatType: CHAT_TYPE.SELF_DM},
    };
    const lodexData = target ? [] : openChat(call, ownChatOf(service.world, accountID), ownChat).lodexData;
    const entryIDs = list('reportActionIDList');
    // Has to be asked before the loop, which puts expenses on the target.
    const areFirst = !!target && isEmpty(service.world, target.reportID);
    const touched = new Set<string | undefined>();
    for (const [position, transactionID] of list('transactionList').entries()) {
        // Each lookup sees the moves made before it. An ID that is listed twice is therefore
        // already at its goal the second time and gets skipped.
        const filed = find(call, transactionID);
        const fromReportID = filed.report?.reportID;
        if (fromReportID === target?.reportID) {
            continue;
        }
        const {threadID, expense} = moveFiled(call, followRates(call, filed, target), target);
        if (target) {
            // Uses the state from before the move, since the codes to translate are those of the
            // workspace that the expense left.
            moveTags(call, target, codesFrom(call.service.world, filed), [expense]);
        }
        // IDs are matched by position in the sent list, and skipped expenses count too: if the
        // first of two is skipped, the second still takes the second ID.
        const reportActionID = entryIDs[position];
        if (target) {
            tell(call, threadID, `moved this expense to ${escapeText(target.reportName ?? '')}`, {
                actionName: ACTIONS.TYPE.MOVED_TRANSACTION,
                reportActionID,
                originalMessage: {toReportID: target.reportID},
            });
        } else {
            tell(call, threadID, 'moved this expense to your personal space', {
                actionName: ACTIONS.TYPE.UNREPORTED_TRANSACTION,
                reportActionID,
                originalMessage: {fromReportID},
            });
        }
        touched.add(fromReportID);
    }
    const isTaking = target && touched.size > 0;
    if (isTaking) {
        receiveExpenses(call, target, areFirst);
    }
    // A set settles each former report once, however many expenses left it. It can hold undefined,
    // for expenses that came from the own chat.
    for (const reportID of [...touched, target?.reportID]) {
        settleReport(call, reportID);
    }
    if (isTaking) {
        advanceIfSubmitted(call, target);
    }
    return {lodexData};
}

/**
 * The target is checked before the loop starts, so a report that takes no expenses is refused
 * before anything moves.
 */
export const moveExpenses = (
    call: Call<'reportActionIDList' | 'reportID' | 'selfDMCreatedReportActionID' | 'selfDMReportID' | 'transactionList'>,
) => moveListed(call, findTarget(call));

/**
 * The report goes, and the expenses that its owner saw on it go back to their own chat. What an invoice asked of a customer was never spent
 * by its sender, so it goes too.
 */
export function deleteReport(
    call: Call<'reportActionIDList' | 'reportID' | 'selfDMCreatedReportActionID' | 'selfDMReportID' | 'transactionList'>,
): Answer {
    const {world} = call.service;
    const report = reportOf(world, call.text('reportID'));
    if (!report || !isMoneyReport(report) || !isInOwnersHands(world, report)) {
        refuse('This report cannot be deleted');
    }
    // This list is kept from before the move, because afterwards the report is empty and an
    // invoice's expenses could no longer be found through it.
    const expenses = expensesOf(world, report.reportID);
    const isOnIt = (id: string) => expenses.some(({transactionID}) => transactionID === id);
    // Being on a report that may be deleted is enough for an expense to leave it. Any other ID in
    // the sent list must be changeable by itself, so nothing can be taken off an approved report
    // this way.
    const find: typeof findFiled = (sender, id) => (isOnIt(id) ? findFiled : findChangeable)(sender, id);
    const answer = expenses.length > 0 ? moveListed(call, undefined, find) : {};
    // The sender lists the expenses that they know of. One that remains was not in that list, and
    // the report must not disappear with it.
    if (expensesOf(world, report.reportID).length > 0) {
        refuse('This report has other expenses by now');
    }
    if (report.type === TYPE.INVOICE) {
        // Each one is looked up again, since by now it lies in the own chat and the earlier lookup
        // would point to the report.
        expenses.forEach(({transactionID}) => deleteFiled(call, findFiled(call, transactionID)));
    }
    settleOrDrop(call, report);
    return answer;
}

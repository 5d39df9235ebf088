import {sumBy} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {refuse} from '../../../access';
import {
    amountOf,
    currencyOf,
    expensesOf,
    inheritLostTags,
    merchantOf,
    ownExpenseOf,
    signOf,
    smallestStep,
    violationsOf,
} from '../../../books';
import type {Call} from '../../../Command';
import {listOf, merged, textOf, type Fields} from '../../../store/records';
import {addEntry, expenseEntry, expenseWording} from '../creating/filing';
import {amountIn, readDay} from '../creating/readExpense';
import {inheritReview} from '../deciding/review';
import {placeTag} from '../readTag';
import {changeFiled, findChangeable, findFiled, mayChangeReport, shownAmountOf, type Filed} from './filed';
import {putExpense, restate} from './moving';
import {withOwnReceipt} from './receipts';
import {deleteFiled, deleteTakenOver, mayDelete, settleOrDrop, takeOut} from './removing';

const {REPORT_ACTIONS, TRANSACTION, TRANSACTION_VIOLATIONS} = LODEXKEYS.DARUZUZION;
const {AUTO_REPORTED_REJECTED_EXPENSE: REJECTED} = CONST.VIOLATIONS;
const {CREATE, TRACK} = CONST.IOU.REPORT_ACTION_TYPE;

/** The values of an expense that are worked out anew from those that were typed into it. */
export const NO_EDITS = {modifiedAmount: null, modifiedCurrency: null, modifiedCreated: null, modifiedMerchant: null};

/** The tax of an expense if it had another stored amount at the same rate. */
export function shareOfTax(expense: Transaction, amount: number, currency: string = currencyOf(expense)): number | undefined {
    const step = smallestStep(currency);
    return expense.taxAmount && Math.round((expense.taxAmount * amount) / (amountOf(expense) || Infinity) / step) * step;
}

/** The parts that a command names, which must make up exactly what the present expenses come to, unless their owner only deletes some. */
function readParts(call: Call<'splits'>, present: Filed[]): Fields[] {
    const parts = listOf(call.json('splits'));
    const amounts = parts.map(({amount}) => amountIn(amount));
    const total = sumBy(present, shownAmountOf);
    const [currency = '', ...others] = new Set(present.map(({expense}) => currencyOf(expense)));
    const step = total % smallestStep(currency) === 0 ? smallestStep(currency) : 1;
    const hasOwnIDs = new Set(parts.map(({transactionID}) => textOf(transactionID)).filter((id) => /^\w+$/.test(id))).size === parts.length;
    const addsUp = sumBy(amounts, (amount) => amount) === total && amounts.every((amount) => amount * total > 0 && amount % step === 0);
    const isAsBefore = (part: Fields) =>
        present.some((filed) => filed.expense.transactionID === part.transactionID && shownAmountOf(filed) === part.amount);
    const onlyDeletes = parts.every(isAsBefore) && present.every(({ownerID}) => ownerID === call.accountID);
    return parts.length > 0 && hasOwnIDs && (onlyDeletes || (addsUp && others.length === 0))
        ? parts
        : refuse('The parts do not add up to the expense');
}

/**
 * A part of a drive or per diem has a typed amount, so nothing is left of what the whole was worked out from. It comes back with the
 * whole amount when the split is undone.
 */
function toPart(call: Call, {expense, report, ownerID}: Filed, part: Fields, originalTransactionID: string | undefined): Fields {
    const {world} = call.service;
    const tagged = {transactionID: textOf(part.transactionID), policyID: report?.policyID, before: expense.tag};
    const amount = signOf(report) * Number(part.amount);
    const source = originalTransactionID ? undefined : ownExpenseOf(world, ownerID, expense.comment?.originalTransactionID ?? '');
    const whole = source && amountOf(source) === part.amount && currencyOf(source) === currencyOf(expense) ? source : undefined;
    return {
        ...NO_EDITS,
        modifiedWaypoints: whole?.modifiedWaypoints ?? null,
        routes: whole?.routes ?? null,
        amount,
        currency: currencyOf(expense),
        created: readDay(textOf(part.created)),
        merchant: textOf(part.merchant) || merchantOf(expense),
        category: textOf(part.category),
        tag: placeTag(call, tagged, textOf(part.tag), part.tagLists),
        ...(part.taxCode !== undefined && {taxCode: textOf(part.taxCode)}),
        taxAmount: part.taxAmount === undefined ? (shareOfTax(expense, amount) ?? null) : signOf(report) * amountIn(part.taxAmount) || 0,
        comment: {
            type: whole?.comment?.type ?? null,
            customUnit: whole?.comment?.customUnit ?? null,
            waypoints: whole?.comment?.waypoints ?? null,
            comment: textOf(part.comment),
            originalTransactionID: originalTransactionID ?? null,
            source: originalTransactionID ? CONST.IOU.TYPE.SPLIT : null,
        },
    };
}

/** A new expense beside `model`, and like it in all that the part does not say. With `takenEntry` it takes that over with its thread. */
function addPart(call: Call, model: Filed, part: Fields, originalTransactionID: string | undefined, takenEntry?: Fields) {
    const {report, ownerID, placeID = ''} = model;
    const transactionID = textOf(part.transactionID);
    call.change.claimIDs(transactionID);
    if (ownExpenseOf(call.service.world, ownerID, transactionID)) {
        refuse('Not a new expense');
    }
    inheritLostTags(call, report?.policyID, model.expense.transactionID, transactionID);
    const values = {...toPart(call, model, part, originalTransactionID), transactionID};
    const expense = merged(withOwnReceipt(call, model.expense), values) as Transaction;
    putExpense(call, expense, model);
    inheritReview(call, model.expense.transactionID, transactionID);
    if (report) {
        const rejections = violationsOf(call.service.world, model.expense.transactionID).filter(({name}) => name === REJECTED);
        call.change.set(`${TRANSACTION_VIOLATIONS}${transactionID}`, rejections);
    }
    const type = report ? CREATE : TRACK;
    const wording = expenseWording(type, expense, Number(part.amount));
    if (takenEntry) {
        call.change.merge(`${REPORT_ACTIONS}${placeID}`, {[textOf(takenEntry.reportActionID)]: wording});
        return;
    }
    const more = {IOUReportID: report?.reportID, participantAccountIDs: [ownerID]};
    addEntry(
        call,
        placeID,
        merged(expenseEntry({...call, accountID: ownerID}, type, expense, textOf(part.reportActionID), more), wording) as Fields,
    );
}

export function splitExpense(call: Call<'splits' | 'transactionID'>) {
    const original = findChangeable(call, call.text('transactionID'));
    const {transactionID, comment} = original.expense;
    const parts = readParts(call, [original]);
    if (parts.length < 2 || comment?.originalTransactionID) {
        refuse('This expense cannot be split');
    }
    for (const [position, part] of parts.entries()) {
        addPart(call, original, part, transactionID, position === 0 ? original.entry : undefined);
    }
    takeOut(call, original);
    for (const accountID of new Set([original.ownerID, call.accountID])) {
        call.change.setOwn(accountID, `${TRANSACTION}${transactionID}`, {
            ...restate(original, undefined),
            reportID: CONST.REPORT.SPLIT_REPORT_ID,
        });
    }
    settleOrDrop(call, original.report);
}

/** The parts of a split that the sender sees, wherever each has gone since. */
function findParts(call: Call, {expense, ownerID}: Filed): Filed[] {
    const {world} = call.service;
    const originalID = expense.comment?.originalTransactionID;
    const own = world.vault.entries(`${call.accountID}`, TRANSACTION).map(([, record]) => record as Transaction);
    const reported = world.homesOf(call.accountID, 'report_').flatMap((reportID) => expensesOf(world, reportID));
    const parts = [...own, ...reported]
        .filter((other) => originalID && other.comment?.originalTransactionID === originalID)
        .map(({transactionID}) => findFiled(call, transactionID));
    // The shares of a bill have an original too, but one that several people share.
    const isOfBill = !!ownExpenseOf(world, ownerID, originalID ?? '')?.comment?.splits?.length;
    return parts.length > 0 && !isOfBill ? parts : refuse('Not a part of a split');
}

/**
 * Changes, adds and deletes parts; with one left the split is undone. A part that the sender may not change any more, such as one that is
 * approved or paid, stays as it is, but what they have left in a workspace they may still delete.
 */
export function changeSplit(call: Call<'splits' | 'transactionID'>) {
    const model = findFiled(call, call.text('transactionID'));
    const present = findParts(call, model);
    const parts = readParts(call, present);
    const linkID = parts.length > 1 ? model.expense.comment?.originalTransactionID : undefined;
    const isWhole = sumBy(parts, ({amount}) => Number(amount)) === sumBy(present, shownAmountOf);
    const isNew = ({transactionID}: Fields) => !present.some(({expense}) => expense.transactionID === transactionID);
    for (const part of parts.filter(isNew)) {
        const {expense} = findChangeable(call, model.expense.transactionID);
        addPart(call, {...model, expense: merged(expense, {comment: {hold: null}}) as Transaction}, part, linkID);
    }
    for (const filed of present) {
        const part = parts.find(({transactionID}) => transactionID === filed.expense.transactionID);
        const isOpen = !filed.report || mayChangeReport(call, filed.report);
        if (!part && (isOpen || mayDelete(call, filed.expense, filed.report))) {
            (isWhole ? deleteTakenOver : deleteFiled)(call, filed);
        } else if (part && isOpen) {
            changeFiled(call, filed, toPart(call, filed, part, linkID));
        } else if (Number(part?.amount) !== shownAmountOf(filed)) {
            refuse('A part can no longer be changed');
        }
    }
    for (const {report} of present) {
        settleOrDrop(call, report);
    }
}

import {escapeText} from '@commonkit/escapeText';
import CONST from '@src/constants/CONST';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {refuse} from '../../../access';
import {amountOf, merchantOf, settleReport} from '../../../books';
import type {Call} from '../../../Command';
import {drawReceipt} from '../../../files/receipts';
import {readReceipt} from '../creating/readExpense';
import {changeFiled, findCorrectable, replacingReceipt, tell} from './filed';

/** Whether an expense still lacks what a scan was to read, also when the receipt for that is gone. An amount of nothing may be typed. */
const awaitsScan = (expense: Transaction) => !amountOf(expense) && expense.modifiedAmount !== 0;

/** A drawn receipt shows its expense as that now is, so before it passes to another one it becomes a file of its own. */
export function withOwnReceipt({service, accountID}: Call, expense: Transaction): Transaction {
    const {receipt} = expense;
    const [, name] = /^\/files\/receipts\/(.+)$/.exec(receipt?.source ?? '') ?? [];
    const drawing = name && drawReceipt(service.world, name, accountID);
    if (!drawing) {
        return expense;
    }
    const source = service.files.add({...drawing, name: receipt?.filename ?? name}, {isPrivate: true});
    return {...expense, receipt: {...receipt, source}};
}

export function replaceReceipt(call: Call<'receipt' | 'receiptFilename' | 'transactionID'>) {
    const filed = findCorrectable(call, call.text('transactionID'));
    const {receipt, filename} = readReceipt(call) ?? refuse('No file was sent');
    const waiting = awaitsScan(filed.expense) ? {...receipt, state: CONST.IOU.RECEIPT_STATE.SCAN_READY} : receipt;
    changeFiled(call, filed, {receipt: replacingReceipt(filed.expense, waiting), filename});
    settleReport(call, filed.report?.reportID);
}

export function detachReceipt(call: Call<'reportActionID' | 'transactionID'>) {
    const filed = findCorrectable(call, call.text('transactionID'));
    const [{transactionID}, merchant] = [filed.expense, merchantOf(filed.expense)];
    changeFiled(call, filed, {receipt: replacingReceipt(filed.expense, undefined), filename: ''});
    const text = escapeText(`detached a receipt from expense '${merchant}'`);
    tell(call, filed.report?.reportID, text, {
        actionName: CONST.REPORT.ACTIONS.TYPE.MANAGER_DETACH_RECEIPT,
        reportActionID: call.text('reportActionID'),
        originalMessage: {transactionID, merchant},
    });
    settleReport(call, filed.report?.reportID);
}

import {escapeText} from '@commonkit/escapeText';
import CONST from '@src/constants/CONST';
import {refuse} from '../../../access';
import {merchantOf, settleReport} from '../../../books';
import type {Call} from '../../../Command';
import {readReceipt} from '../creating/readExpense';
import {changeFiled, findChangeable, replacing, tell} from './filed';

export function replaceReceipt(call: Call) {
    const filed = findChangeable(call, call.text('transactionID'));
    const {receipt, filename} = readReceipt(call) ?? refuse('No file was sent');
    changeFiled(call, filed, {receipt: replacing(filed.expense.receipt, receipt), filename});
    settleReport(call, filed.report?.reportID);
}

export function detachReceipt(call: Call) {
    const filed = findChangeable(call, call.text('transactionID'));
    const [{transactionID}, merchant] = [filed.expense, merchantOf(filed.expense)];
    changeFiled(call, filed, {receipt: null, filename: ''});
    const text = escapeText(`detached a receipt from expense '${merchant}'`);
    tell(call, filed.report?.reportID, call.text('reportActionID'), CONST.REPORT.ACTIONS.TYPE.MANAGER_DETACH_RECEIPT, text, {
        transactionID,
        merchant,
    });
    settleReport(call, filed.report?.reportID);
}

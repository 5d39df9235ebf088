/*
 * Sends money to another person by filing a single expense on a new report that is already in the
 * paid state. The request is read and checked first, then the chat and the report are opened, and
 * the report, its entry in the chat and the expense are written through `change`. Only then come
 * the payment entry, `settleReport` and `transfer`, which work on what was written before them.
 */
import {escapeText} from '@commonkit/escapeText';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {PaymentMethodType} from '@src/types/lodex/reports/OriginalMessage';
import {refuse} from '../../../access';
import {formatAmount, reportOf, settleReport} from '../../../books';
import {comment, newID, plainText} from '../../../chats/chats';
import type {Answer, CallOf} from '../../../Command';
import {addEntryWithThread, openReport} from '../creating/filing';
import {accountNamed, chatWith} from '../creating/places';
import {readExpense} from '../creating/readExpense';
import {transfer} from './paying';
import {methodOf, STATES} from './shared';

const {REPORT, REPORT_ACTIONS, TRANSACTION} = LODEXKEYS.DARUZUZION;

/** Money that is sent unasked is a report of its own, which belongs to who gets it and is paid from the start. */
export function sendMoney(call: CallOf<'SendMoneyElsewhere'>, paymentType: PaymentMethodType): Answer {
    const {service, change, accountID, text} = call;
    const {world} = service;
    const recipientID = accountNamed(call, text('recipientEmail'), Number(text('recipientAccountID')));
    const expense = readExpense(call);
    const {transactionID, amount, currency} = expense;
    // Stands before `chatWith` and `openReport`, so a zero or negative amount, or a sender naming
    // themselves, opens neither.
    if (amount <= 0 || recipientID === accountID) {
        refuse('Nothing would be sent');
    }
    const {chat, lodexData} = chatWith(call, recipientID, text);
    const report = openReport(call, chat, currency, text);
    const {reportID} = report;
    // The chat keeps the collecting report that `chat` names, or null for none, since a paid
    // report takes no more expenses.
    change.merge(`${REPORT}${chat.reportID}`, {iouReportID: chat.iouReportID ?? null});
    change.merge(`${REPORT}${reportID}`, {...STATES.paid, ownerAccountID: recipientID, managerID: accountID});
    change.merge(`${REPORT_ACTIONS}${chat.reportID}`, {[report.parentReportActionID ?? '']: {accountID}});
    change.set(`${TRANSACTION}${transactionID}`, {...expense, reportID});

    const description = plainText(expense.comment?.comment ?? '');
    // An empty description drops out with its "for": "sent $12.00 for lunch elsewhere" becomes
    // "sent $12.00 elsewhere".
    const sentence = `sent ${formatAmount(amount, currency)}${description && ` for ${description}`} ${methodOf(paymentType)}`;
    const entry = comment(world, accountID, escapeText(sentence), {
        reportActionID: text('reportActionID') || newID(),
        actionName: CONST.REPORT.ACTIONS.TYPE.IOU,
        originalMessage: {
            type: CONST.IOU.REPORT_ACTION_TYPE.PAY,
            paymentType,
            IOUDetails: {amount, currency, comment: description},
            IOUTransactionID: transactionID,
            IOUReportID: reportID,
        },
    });
    addEntryWithThread(call, report, entry, text);
    settleReport(call, reportID);
    // Read again, so that the transfer goes by the owner, manager and state merged above; `report`
    // is just the fallback.
    transfer(call, reportOf(world, reportID) ?? report, {paymentType});
    return {lodexData};
}

/*
 * Sends money to a person by building the whole outcome on the client first: the report, its
 * expense, entry, thread and preview, and the chat where none is found. `sendMoney` binds the
 * payment method and returns the function that callers use. That function gathers the typed
 * values, has `getSendMoneyParams` build the request and its lists, writes both, and then ends the
 * flow in the chat. The IDs of the new records stand in the lists as well as in the request, so
 * both have to come from the same objects.
 */
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import {rememberQuickAction} from '@src/libs/actions/interface/QuickAction';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {rand64} from '@src/libs/basics/NumberUtils';
import {getDBTime} from '@src/libs/formats/databaseTime';
import {
    buildOptimisticIOUReport,
    buildOptimisticMoneyRequestEntities,
    buildOptimisticReportPreview,
    getCurrentUserEmail,
} from '@src/libs/reports/ReportUtils';
import {joinUpdates, write} from '@src/libs/server/API';
import type {PaymentMethodType} from '@src/types/lodex/reports/OriginalMessage';
import type {Report} from '@src/types/lodex/reports/Report';
import type {TransactionParticipant} from '@src/types/lodex/expenses/Transaction';
import {buildExpense, getExpenseParameters, withParsedComment} from '../create/buildExpense';
import {endFlow} from '../create/endFlow';
import {beginChatWith, findExpenseChat, getPerson} from '../create/expenseChat';
import type {ExpenseChat} from '../create/expenseChat';
import {getSearchLodexUpdate} from '../create/getSearchLodexUpdate';
import {addEntry, addExpense, addNewestEntry, addReport, addThread, getNewestEntryFields, within} from '../create/newRecords';
import type {ExpenseFields, ReceiptFile} from '../create/types';

const {ELSEWHERE, TALLIVO} = CONST.IOU.PAYMENT_TYPE;

/** Money that is sent unasked is a report of its own between two people, paid from the start. `managerID` is who pays. */
function getSendMoneyParams(
    report: Report | undefined,
    typed: ExpenseFields,
    paymentMethodType: PaymentMethodType,
    managerID: number,
    recipient: TransactionParticipant,
) {
    const {amount, currency, comment = ''} = typed;
    const payee = getPerson(recipient);
    const known = findExpenseChat(report, recipient);
    // A chat that is found brings no lists and no `createdActionID`; a new one brings its own
    // data, which has to be stored along with the rest.
    const {chatReport, createdActionID, lodexData: chatData = {}}: ExpenseChat = known ? {chatReport: known} : beginChatWith(payee);
    // Made ahead of both records, because the report is built with the ID of its preview and the
    // preview is built from the report.
    const previewID = rand64();
    const iouReport = {
        ...buildOptimisticIOUReport(payee.accountID, managerID, amount, chatReport.reportID, currency, true, previewID),
        transactionCount: 1,
    };
    const {reportID, stateNum: childStateNum, statusNum: childStatusNum} = iouReport;
    // The expense and the request use these fields, while the entry below gets the comment as it
    // was typed.
    const fields = withParsedComment(typed);
    const expense = buildExpense(fields, {reportID, report: iouReport});
    // Needs the expense to be built already, as its `transactionID` ties the entry to it.
    const [, createdEntry, entry, thread, threadCreatedEntry] = buildOptimisticMoneyRequestEntities({
        iouReport,
        type: CONST.IOU.REPORT_ACTION_TYPE.PAY,
        amount,
        currency,
        comment,
        payeeEmail: getCurrentUserEmail(),
        participants: [payee],
        transactionID: expense.transactionID,
        paymentType: paymentMethodType,
        isSendMoneyFlow: true,
    });
    // The state of the report is copied onto its preview, so that the two agree from the start.
    const preview = {
        ...buildOptimisticReportPreview(chatReport, iouReport, '', expense, undefined, previewID),
        childStateNum,
        childStatusNum,
    };
    // One error for all that is new here: the preview, the expense, the entry, the thread and the
    // report each get it for the case that the request fails.
    const errors = errorWithTranslationKey('iou.error.other');
    const records = joinUpdates(
        addNewestEntry(chatReport, preview, errors),
        addExpense(expense, errors),
        addEntry(reportID, entry, errors),
        addThread(thread, threadCreatedEntry, errors),
        getSearchLodexUpdate({participant: payee, transaction: expense, iouReport, iouAction: entry}) ?? {},
    );
    const params = {
        ...getExpenseParameters(fields, expense),
        paymentMethodType,
        recipientAccountID: payee.accountID,
        recipientEmail: payee.login,
        chatReportID: chatReport.reportID,
        createdChatReportActionID: createdActionID,
        moneyRequestReportID: reportID,
        moneyRequestCreatedReportActionID: createdEntry.reportActionID,
        reportPreviewReportActionID: previewID,
        reportActionID: entry.reportActionID,
        transactionThreadReportID: thread?.reportID,
        createdReportActionIDForThread: threadCreatedEntry?.reportActionID,
    };
    // Nested from the outside in: the chat, then the report, then what belongs to it. The report
    // has no earlier entry, hence `undefined` beside the payment entry from which its newest-entry
    // fields are taken.
    return {
        params,
        ...within(chatData, within(addReport({...iouReport, ...getNewestEntryFields(undefined, entry)}, createdEntry, errors), records)),
    };
}

/**
 * Both exported functions share this body, so they differ just in the payment method and the
 * command that follows from it. Without a date, the first ten characters of the database time are
 * used: `2026-12-30 09:15:00` gives `2026-12-30`.
 */
const sendMoney =
    (paymentMethodType: typeof ELSEWHERE | typeof TALLIVO) =>
    // oxlint-disable-next-line eslint/max-params -- called like this by others
    (
        report: Report | undefined,
        amount: number,
        currency: string,
        comment: string,
        managerID: number,
        recipient: TransactionParticipant,
        created = getDBTime().slice(0, 10),
        merchant?: string,
        receipt?: ReceiptFile,
    ) => {
        const typed = {amount, currency, comment, created, merchant, receipt};
        const {params, ...lodexData} = getSendMoneyParams(report, typed, paymentMethodType, managerID, recipient);
        void write(
            paymentMethodType === TALLIVO ? WRITE_COMMANDS.SEND_MONEY_WITH_WALLET : WRITE_COMMANDS.SEND_MONEY_ELSEWHERE,
            params,
            lodexData,
        );
        // The chat ID comes from the request and not from `report`, which may be undefined or
        // another chat than the one that was used.
        rememberQuickAction(CONST.QUICK_ACTIONS.SEND_MONEY, params.chatReportID);
        endFlow(params.chatReportID, params.chatReportID);
    };

export const sendMoneyElsewhere = sendMoney(ELSEWHERE);
export const sendMoneyWithWallet = sendMoney(TALLIVO);

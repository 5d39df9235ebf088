/*
 * Builds what a test drive adds to a new expense: a comment in the chat, and a payment that marks
 * the report as reimbursed at once. It takes the records that were already made for the expense
 * and returns request parameters together with store updates. Those updates belong after any that
 * set the same report whole, as addReport does, or the paid state would be overwritten.
 */
import {mergeUpdate} from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getDBTime} from '@src/libs/formats/databaseTime';
import {translateLocal} from '@src/libs/formats/Localize';
import {getAmount, getCurrency, getDescription} from '@src/libs/expenses/TransactionUtils';
import {
    buildOptimisticAddCommentReportAction,
    buildOptimisticIOUReportAction,
    getCurrentUserAccountID,
    getDisplayNameForParticipant,
} from '@src/libs/reports/ReportUtils';
import {joinUpdates} from '@src/libs/server/API';
import type {MoneyRequestInformation} from './getMoneyRequestInformation';
import {addEntry} from './newRecords';

/** In the test drive the user tells the receiver what this is about, and the expense is paid at once. */
export function getTestDriveData({chatReport, iouReport, iouAction, transaction, createdIOUReportAction, ids}: MoneyRequestInformation) {
    const userID = getCurrentUserAccountID();
    const name = getDisplayNameForParticipant({accountID: userID, shouldUseShortForm: true});
    const text = translateLocal('testDrive.employeeInviteMessage', {name});
    const {commentText, reportAction} = buildOptimisticAddCommentReportAction(text, undefined, userID, 0, undefined, chatReport.reportID);
    // The stored time has a space and no zone, and is read as UTC: `2026-01-02 10:00:00.000`
    // becomes `2026-01-02T10:00:00.000Z`. Without the Z it would be taken for local time. A report
    // that already existed has no created entry, so the expense's own entry gives the time.
    const reportBegan = Date.parse(`${(createdIOUReportAction ?? iouAction).created.replace(' ', 'T')}Z`);
    const payment = buildOptimisticIOUReportAction({
        type: CONST.IOU.REPORT_ACTION_TYPE.PAY,
        paymentType: CONST.IOU.PAYMENT_TYPE.ELSEWHERE,
        amount: getAmount(transaction),
        currency: getCurrency(transaction),
        comment: getDescription(transaction),
        participants: [{accountID: ids.payerAccountID, login: ids.payerEmail}],
        iouReportID: iouReport.reportID,
        transactionID: transaction.transactionID,
        reportActionID: iouAction.reportActionID,
    });
    // Merged over the report, so the fields not named here keep their values.
    const paid = {
        lastActionType: CONST.REPORT.ACTIONS.TYPE.MARKED_REIMBURSED,
        statusNum: CONST.REPORT.STATUS_NUM.REIMBURSED,
        hasOutstandingChildRequest: false,
        lastActorAccountID: userID,
    };
    // The parameters carry the ID and text of the same comment that the chat shows. It is dated
    // one millisecond before the entry read above, 09:59:59.999 in the example, so that it
    // precedes what it introduces. As addEntry gets no errors, a refusal removes the comment
    // again.
    return {
        parameters: {isTestDrive: true, testDriveCommentReportActionID: reportAction.reportActionID, testDriveComment: commentText},
        lodexData: joinUpdates(addEntry(chatReport.reportID, {...reportAction, created: getDBTime(reportBegan - 1)}), {
            optimisticData: [
                mergeUpdate(`${LODEXKEYS.DARUZUZION.REPORT}${iouReport.reportID}`, paid),
                mergeUpdate(`${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${iouReport.reportID}`, {[payment.reportActionID]: payment}),
            ],
            failureData: [
                mergeUpdate(`${LODEXKEYS.DARUZUZION.REPORT}${iouReport.reportID}`, {statusNum: iouReport.statusNum, lastActionType: null}),
            ],
        }),
    };
}

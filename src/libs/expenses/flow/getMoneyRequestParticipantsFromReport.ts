import {
    getCurrentUserAccountID,
    getParticipantAccountIDs,
    getReportOrDraftReport,
    hasClosedAccount,
    isInvoiceRoom,
    isMoneyRequestReport,
    isPolicyExpenseChat,
    isSelfDM,
} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {TransactionParticipant} from '@src/types/lodex/expenses/Transaction';

/** Whom an expense is for when it is begun in a report. */
export function getMoneyRequestParticipantsFromReport(report: Report | undefined): TransactionParticipant[] {
    const chat = isMoneyRequestReport(report) ? getReportOrDraftReport(report?.chatReportID) : report;
    if (isPolicyExpenseChat(chat) || isSelfDM(chat)) {
        return [{accountID: 0, reportID: chat?.reportID, isPolicyExpenseChat: isPolicyExpenseChat(chat), selected: true}];
    }
    if (isInvoiceRoom(chat)) {
        return [
            {reportID: chat?.reportID, selected: true},
            {policyID: chat?.policyID, isSender: true, selected: false},
        ];
    }
    const userID = getCurrentUserAccountID();
    const others = getParticipantAccountIDs(chat).filter((accountID) => accountID !== userID);
    const reachable = others.filter((accountID) => !hasClosedAccount(accountID));
    // The service refuses an expense for a closed account, which then stays to be seen. One for nobody at all could not be made again.
    return (reachable.length > 0 ? reachable : others).map((accountID) => ({accountID, selected: true}));
}

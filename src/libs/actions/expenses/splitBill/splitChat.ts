import CONST from '@src/constants/CONST';
import {buildOptimisticChatReport, getChatByParticipants, getCurrentUserAccountID, getReport} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {TransactionParticipant} from '@src/types/lodex/expenses/Transaction';
import {beginChat, getPerson} from '../create/expenseChat';
import type {ExpenseChat} from '../create/expenseChat';

/** The chat in which a bill is split: the one that is named, the one of exactly these people, or a new one. */
function getOrCreateOptimisticSplitChatReport(
    existingSplitChatReportID: string | undefined,
    participants: readonly TransactionParticipant[],
    participantAccountIDs: readonly number[],
    currentUserAccountID: number,
): {existingSplitChatReport: Report | null; splitChatReport: Report} {
    const participantList = [...participantAccountIDs, currentUserAccountID];
    const isGroup = participants.length > 1;
    // With several people, the chat that the first of them brings along is no place for the others.
    const named = getReport(existingSplitChatReportID || (isGroup ? undefined : participants[0]?.reportID));
    const existing = named ?? getChatByParticipants(participantList, isGroup);
    if (existing) {
        return {existingSplitChatReport: existing, splitChatReport: existing};
    }
    const group = isGroup ? {reportName: '', chatType: CONST.REPORT.CHAT_TYPE.GROUP} : {};
    return {existingSplitChatReport: null, splitChatReport: buildOptimisticChatReport({participantList, ...group})};
}

export function getSplitChat(existingSplitChatReportID: string | undefined, participants: readonly TransactionParticipant[]): ExpenseChat {
    const people = participants.map(getPerson);
    const {existingSplitChatReport, splitChatReport} = getOrCreateOptimisticSplitChatReport(
        existingSplitChatReportID,
        participants,
        people.map(({accountID}) => accountID),
        getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID,
    );
    return existingSplitChatReport ? {chatReport: splitChatReport} : beginChat(splitChatReport, people);
}

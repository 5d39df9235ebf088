import type {ChatType, Report} from '@src/types/lodex/reports/Report';
import {getParticipantAccountIDs, isChatReport, isPolicyExpenseChat, isSelfDM, isThread, isGroupChat} from './kinds';
import {getAllReports} from './store';

/** The chats that are known by who is in them, or by the workspace that they belong to. */

/** The workspace's room of a kind. */
export function getRoom(chatType: ChatType, policyID: string | undefined): Report | undefined {
    return Object.values(getAllReports()).find(
        (report) => !!report && report.policyID === policyID && report.chatType === chatType && !isThread(report),
    );
}

/** The chat in which exactly these people, and nobody else, talk. */
export function getChatByParticipants(participantAccountIDs: readonly number[], shouldIncludeGroupChats = false): Report | undefined {
    const wanted = new Set(participantAccountIDs);
    return Object.values(getAllReports()).find((report) => {
        const isPossible =
            !!report?.participants &&
            !isThread(report) &&
            isChatReport(report) &&
            (!report.chatType || (shouldIncludeGroupChats && isGroupChat(report)));
        if (!isPossible) {
            return false;
        }
        const accountIDs = getParticipantAccountIDs(report);
        return accountIDs.length === wanted.size && accountIDs.every((accountID) => wanted.has(accountID));
    });
}

export function getSelfDMReport(): Report | undefined {
    return Object.values(getAllReports()).find((report) => isSelfDM(report) && !isThread(report));
}

/** The chat of a member with a workspace. */
export function getPolicyExpenseChat(ownerAccountID: number | undefined, policyID: string | undefined): Report | undefined {
    return Object.values(getAllReports()).find(
        (report) =>
            isPolicyExpenseChat(report) && !isThread(report) && report?.policyID === policyID && report?.ownerAccountID === ownerAccountID,
    );
}

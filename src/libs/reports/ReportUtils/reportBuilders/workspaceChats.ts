/*
 * Prepares a workspace's chats before the service answers: the announce room, and the admins and
 * expense chats it starts with. Both builders take a chat from buildOptimisticChatReport, pair it
 * with a created action and key that action by its own ID. The announce builder returns store
 * updates for the optimistic, success and failure cases, all under the new report's ID. The other
 * returns plain data and leaves the writing to its caller.
 */
import {mergeUpdate, setUpdate} from '@lodex';
import type {LodexUpdate} from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {isStaffLogin} from '@src/libs/people/LoginUtils';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportActions} from '@src/types/lodex/reports/ReportAction';
import type {PendingChatMember} from '@src/types/lodex/reports/ReportMetadata';
import {buildOptimisticCreatedReportAction} from '../actionBuilders';
import {getRoom} from '../findChats';
import {buildOptimisticChatReport} from './reports';
import {getCurrentUserAccountID, getCurrentUserEmail} from '../store';

/** The chats that come with a workspace, as they show until the service sends its own. */

const {CHAT_TYPE, WORKSPACE_CHAT_ROOMS} = CONST.REPORT;
const {REPORT, REPORT_ACTIONS, REPORT_DRAFT, REPORT_METADATA} = LODEXKEYS.DARUZUZION;

interface AnnounceChat {
    announceChatReportID: string;
    announceChatReportActionID: string;
    announceChatData: Record<'lodexOptimisticData' | 'lodexSuccessData' | 'lodexFailureData', LodexUpdate[]>;
}

/** A workspace gets its #announce room with the third member. */
export function buildOptimisticAnnounceChat(policyID: string, accountIDs: readonly number[]): AnnounceChat {
    // Two accounts give the empty result, three give a room unless the policy already has one. The
    // empty result has the same shape, so a caller can spread its lists without a check.
    if (accountIDs.length < 3 || getRoom(CHAT_TYPE.POLICY_ANNOUNCE, policyID)) {
        return {
            announceChatReportID: '',
            announceChatReportActionID: '',
            announceChatData: {lodexOptimisticData: [], lodexSuccessData: [], lodexFailureData: []},
        };
    }
    // No report ID is passed, so a new one is generated, and the keys of all the updates below are
    // built from it.
    const chat = buildOptimisticChatReport({
        participantList: accountIDs,
        reportName: WORKSPACE_CHAT_ROOMS.ANNOUNCE,
        chatType: CHAT_TYPE.POLICY_ANNOUNCE,
        policyID,
        oldPolicyName: getPolicy(policyID)?.name,
        writeCapability: CONST.REPORT.WRITE_CAPABILITIES.ADMINS,
    });
    const {reportID} = chat;
    const created = buildOptimisticCreatedReportAction(CONST.POLICY.OWNER_EMAIL_FAKE);
    // The optimistic list sets whole values and nulls a draft under the same ID. Success merges,
    // so it touches just the pending marks and the metadata flag and leaves the rest of the chat
    // in place. Failure sets the report, its metadata and its actions to null, which undoes the
    // room.
    return {
        announceChatReportID: reportID,
        announceChatReportActionID: created.reportActionID,
        announceChatData: {
            lodexOptimisticData: [
                setUpdate(`${REPORT}${reportID}`, {...chat, pendingFields: {addWorkspaceRoom: CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD}}),
                setUpdate(`${REPORT_DRAFT}${reportID}`, null),
                setUpdate(`${REPORT_ACTIONS}${reportID}`, {[created.reportActionID]: created}),
            ],
            lodexSuccessData: [
                mergeUpdate(`${REPORT}${reportID}`, {pendingFields: {addWorkspaceRoom: null}, pendingAction: null}),
                mergeUpdate(`${REPORT_METADATA}${reportID}`, {isOptimisticReport: false}),
                mergeUpdate(`${REPORT_ACTIONS}${reportID}`, {[created.reportActionID]: {pendingAction: null}}),
            ],
            lodexFailureData: [
                setUpdate(`${REPORT}${reportID}`, null),
                setUpdate(`${REPORT_METADATA}${reportID}`, null),
                setUpdate(`${REPORT_ACTIONS}${reportID}`, null),
            ],
        },
    };
}

/** The entry that each member being added to a chat or removed from it has in the chat's metadata. */
export function getPendingChatMembers(
    accountIDs: readonly number[],
    previousPendingChatMembers: readonly PendingChatMember[],
    pendingAction: PendingChatMember['pendingAction'],
): PendingChatMember[] {
    // New entries follow the earlier ones and nothing is merged, so an account already in the list
    // gets a second entry. IDs become strings, 7 turning into '7', and the earlier list itself is
    // not changed.
    return [...previousPendingChatMembers, ...accountIDs.map((accountID) => ({accountID: String(accountID), pendingAction}))];
}

interface WorkspaceChats {
    adminsChatReportID: string;
    adminsChatData: Report;
    adminsReportActionData: ReportActions;
    adminsCreatedReportActionID: string;
    expenseChatReportID: string;
    expenseChatData: Report;
    expenseReportActionData: ReportActions;
    expenseCreatedReportActionID: string;
    pendingChatMembers: PendingChatMember[];
}

export {isStaffLogin};

export function buildOptimisticWorkspaceChats(policyID: string, policyName: string, expenseReportID?: string): WorkspaceChats {
    const accountID = getCurrentUserAccountID();
    const email = getCurrentUserEmail();
    // Without a known account both chats start with no participants, and pendingChatMembers is
    // empty too, as it is made from this same list.
    const participantList = accountID ? [accountID] : [];
    const shared = {participantList, policyID, oldPolicyName: policyName};
    const adminsChatData = buildOptimisticChatReport({
        ...shared,
        reportName: WORKSPACE_CHAT_ROOMS.ADMINS,
        chatType: CHAT_TYPE.POLICY_ADMINS,
        isPinned: !isStaffLogin(email),
    });
    // The current user owns this chat. A given expenseReportID becomes its ID; otherwise one is
    // generated, as for the admins chat.
    const expenseChatData = buildOptimisticChatReport({
        ...shared,
        reportName: '',
        chatType: CHAT_TYPE.POLICY_EXPENSE_CHAT,
        ownerAccountID: accountID,
        isOwnPolicyExpenseChat: true,
        optimisticReportID: expenseReportID,
    });
    // The admins chat's first action is built with the fake owner email, the expense chat's with
    // the current user's.
    const adminsCreated = buildOptimisticCreatedReportAction(CONST.POLICY.OWNER_EMAIL_FAKE);
    const expenseCreated = buildOptimisticCreatedReportAction(email);
    return {
        adminsChatReportID: adminsChatData.reportID,
        adminsChatData,
        adminsReportActionData: {[adminsCreated.reportActionID]: adminsCreated},
        adminsCreatedReportActionID: adminsCreated.reportActionID,
        expenseChatReportID: expenseChatData.reportID,
        expenseChatData,
        expenseReportActionData: {[expenseCreated.reportActionID]: expenseCreated},
        expenseCreatedReportActionID: expenseCreated.reportActionID,
        pendingChatMembers: getPendingChatMembers(participantList, [], CONST.RED_BRICK_ROAD_PENDING_ACTION.ADD),
    };
}

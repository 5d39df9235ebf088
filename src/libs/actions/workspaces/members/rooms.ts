import {mergeUpdate} from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {
    getCurrentUserAccountID,
    getDetailsOfAccount,
    getPendingChatMembers,
    getReportMetadata,
    getRoom,
} from '@src/libs/reports/ReportUtils';
import {joinUpdates, optimisticMerge} from '@src/libs/server/API';
import type {LodexData} from '@src/types/lodex/Request';

/** Who is in the two rooms that every workspace has. */

const {REPORT, REPORT_METADATA} = LODEXKEYS.DARUZUZION;
const {ADD, DELETE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;

type WorkspaceRoom = typeof CONST.REPORT.CHAT_TYPE.POLICY_ADMINS | typeof CONST.REPORT.CHAT_TYPE.POLICY_ANNOUNCE;

export const CLOSED_CHAT = {stateNum: CONST.REPORT.STATE_NUM.APPROVED, statusNum: CONST.REPORT.STATUS_NUM.CLOSED};

/** Whether this client has made an account up for somebody whom it doesn't know. The service will name the real one. */
export function isMadeUpAccount(accountID: number): boolean {
    const details = getDetailsOfAccount(accountID);
    return !details || !!details.isOptimisticPersonalDetail;
}

/** Shows people as coming or going until the service has answered. */
export function markPendingMembers(reportID: string, accountIDs: readonly number[], pendingAction: typeof ADD | typeof DELETE): LodexData {
    const key = `${REPORT_METADATA}${reportID}` as const;
    const before = getReportMetadata(reportID)?.pendingChatMembers ?? [];
    // Marks of earlier changes are gone by the time this one is answered
    const cleared = [mergeUpdate(key, {pendingChatMembers: null})];
    return {
        optimisticData: [mergeUpdate(key, {pendingChatMembers: getPendingChatMembers(accountIDs, before, pendingAction)})],
        successData: cleared,
        failureData: cleared,
    };
}

export function buildRoomMembersLodexData(chatType: WorkspaceRoom, policyID: string, accountIDs: readonly number[]): LodexData {
    const room = getRoom(chatType, policyID);
    const added = accountIDs.filter((accountID) => !room?.participants?.[accountID]);
    if (!room || added.length === 0) {
        return {};
    }
    const key = `${REPORT}${room.reportID}` as const;
    const participant = {notificationPreference: CONST.REPORT.NOTIFICATION_PREFERENCE.ALWAYS};
    return joinUpdates(
        optimisticMerge(key, {participants: Object.fromEntries(added.map((id) => [id, participant]))}),
        {successData: [mergeUpdate(key, {participants: Object.fromEntries(added.filter(isMadeUpAccount).map((id) => [id, null]))})]},
        markPendingMembers(room.reportID, added, ADD),
    );
}

/** Takes people out of a room. For the user it is closed at once. */
export function removeOptimisticRoomMembers(
    chatType: WorkspaceRoom,
    policyID: string,
    policyName: string,
    accountIDs: readonly number[],
): LodexData {
    const room = getRoom(chatType, policyID);
    const removed = accountIDs.filter((accountID) => !!room?.participants?.[accountID]);
    if (!room || removed.length === 0) {
        return {};
    }
    const isUserRemoved = removed.some((accountID) => accountID === getCurrentUserAccountID());
    return joinUpdates(
        isUserRemoved ? optimisticMerge(`${REPORT}${room.reportID}`, {...CLOSED_CHAT, oldPolicyName: policyName}) : {},
        markPendingMembers(room.reportID, removed, DELETE),
    );
}

/*
 * Changes who belongs to a chat, group or room, and how each change shows before the service has
 * answered. Except for joining, which is handed to the notification settings, and clearing an
 * error, which stays local, a change reads the stored report first, builds optimistic, success and
 * failure updates from it, and passes them to write. The report must be read before that write,
 * because the failure updates restore what it held. Participants live on the report and pending
 * members in its metadata, so invitations and removals have to keep both in step. Entries with
 * errors stay in the pending list until clearChatMemberError takes them out.
 */
import Lodex, {mergeUpdate, setUpdate} from '@lodex';
import type {ChangeOf} from '@lodex';
import type {LodexUpdate} from '@lodex/types';
import {LODEX_METHOD} from '@commonkit/LODEX_METHOD';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {joinUpdates, write} from '@src/libs/server/API';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import {addSMSDomainIfPhoneNumber, formatPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import Log from '@src/libs/diagnostics/Log';
import {buildOptimisticPersonalDetails, findNewAccounts} from '@src/libs/people/PersonalDetailsUtils';
import {
    getCurrentUserAccountID,
    getDefaultNotificationPreferenceForReport,
    getPendingChatMembers,
    getReport,
    getReportMetadata,
    getReportNotificationPreference,
    isChatThread,
    isGroupChat,
    isUserCreatedPolicyRoom,
} from '@src/libs/reports/ReportUtils';
import type {PendingChatMember} from '@src/types/lodex/reports/ReportMetadata';
import type {Participant, Report} from '@src/types/lodex/reports/Report';
import type {LodexData} from '@src/types/lodex/Request';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {navigateToMostRecentReport} from './navigateToMostRecentReport';
import {updateNotificationPreference} from './settings';
import {broadcastUserIsLeavingRoom} from './typing';

/** Who takes part in a chat or room. */

const {REPORT, REPORT_ACTIONS, REPORT_METADATA} = LODEXKEYS.DARUZUZION;
const {HIDDEN} = CONST.REPORT.NOTIFICATION_PREFERENCE;
const {ADD, UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
/**
 * Merged into a report as it is left. The empty reportID is also what makes a second call to
 * leaveGroupChat or leaveRoom stop at its first check.
 */
const CLOSED = {reportID: null, stateNum: CONST.REPORT.STATE_NUM.APPROVED, statusNum: CONST.REPORT.STATUS_NUM.CLOSED};

/**
 * The user stays among the participants with a hidden preference instead of being taken out. The
 * pin and an earlier leaving error are touched only where they exist, so the merge adds no
 * needless fields to other reports.
 */
const withoutCurrentUser = ({errorFields, isPinned}: Report) => ({
    ...(isPinned && {isPinned: false}),
    participants: {[getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID]: {notificationPreference: HIDDEN}},
    ...(errorFields?.leave && {errorFields: {leave: null}}),
});

/** The user has gone on to another chat, so the one that could not be left says it for itself. */
const withLeavingError = (report: Report) => ({
    ...report,
    errorFields: {...report.errorFields, leave: errorWithTranslationKey('roomMembersPage.error.genericLeave')},
});

/**
 * Keeps an empty list out of the metadata: when the last pending member goes, the field is cleared
 * instead of holding an array with nothing in it.
 */
const orNull = (members: PendingChatMember[]) => (members.length > 0 ? members : null);

/** What earlier changes leave marked. Those that were not refused are over once a later one is answered. */
const findRefused = (members: PendingChatMember[] | null | undefined) => members?.filter(({errors}) => errors) ?? [];

/**
 * Joining moves the user's notification preference from its present value to the default for this
 * report. The parent IDs go along so that the message above a thread can be updated too.
 */
export function joinReport(report: Report) {
    const {reportID, parentReportID, parentReportActionID} = report;
    const preference = getDefaultNotificationPreferenceForReport(report);
    updateNotificationPreference(reportID, getReportNotificationPreference(report), preference, parentReportID, parentReportActionID);
}

export function leaveGroupChat(reportID: string, shouldClearQuickAction: boolean) {
    const report = getReport(reportID);
    if (!report?.reportID) {
        Log.warn('Attempting to leave Group Chat that does not existing locally');
        return;
    }
    const key = `${REPORT}${reportID}` as const;
    // Has to be read before the write, whose optimistic data may clear it. A refusal then puts
    // this value back, or null if there was none.
    const quickAction = Lodex.getCached(LODEXKEYS.NVP_QUICK_ACTION_GLOBAL_CREATE);
    navigateToMostRecentReport(report);
    // The failure data merges the whole earlier report back, which undoes the closed state, the
    // hidden preference and the lost pin in one go and adds the error. Success drops the report
    // altogether.
    void write(
        WRITE_COMMANDS.LEAVE_GROUP_CHAT,
        {reportID},
        {
            optimisticData: [
                mergeUpdate(key, {...CLOSED, ...withoutCurrentUser(report)}),
                ...(shouldClearQuickAction ? [setUpdate(LODEXKEYS.NVP_QUICK_ACTION_GLOBAL_CREATE, null)] : []),
            ],
            successData: [setUpdate(key, null)],
            failureData: [
                mergeUpdate(key, withLeavingError(report)),
                ...(shouldClearQuickAction ? [setUpdate(LODEXKEYS.NVP_QUICK_ACTION_GLOBAL_CREATE, quickAction ?? null)] : []),
            ],
        },
    );
}

/** Leaves a room or thread. Threads, and rooms of a workspace that the user belongs to, stay where they are open to the user anyway. */
export function leaveRoom(reportID: string, isWorkspaceMemberLeavingWorkspaceRoom = false) {
    const report = getReport(reportID);
    if (!report?.reportID) {
        // A second press finds the room left
        return;
    }
    const isThread = isChatThread(report);
    const {reportName, parentReportID, parentReportActionID, visibility, hasParentAccess} = report;
    // A private room can't be reached any more once it is left, so belonging to its workspace does
    // not keep it in place.
    const isClosedRoom = isUserCreatedPolicyRoom(report) && visibility === CONST.REPORT.VISIBILITY.PRIVATE;
    // A thread is kept unless hasParentAccess is exactly false, so an undefined value keeps it.
    // For other rooms both conditions count: a workspace member who leaves a private room gets
    // true && !true, which is false, and the room is closed.
    const isKept = isThread ? hasParentAccess !== false : isWorkspaceMemberLeavingWorkspaceRoom && !isClosedRoom;
    const key = `${REPORT}${reportID}` as const;
    // Kept for the failure data, since the message above the thread gets a hidden preference at
    // once. A user without an entry among the participants falls back to the report's default.
    const previousPreference =
        report.participants?.[getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID]?.notificationPreference ??
        getDefaultNotificationPreferenceForReport(report);
    // Gives a list, so that it can be spread into each set of updates. Without both parent IDs it
    // is empty and nothing is written above the room.
    const atParent = (childReportNotificationPreference: typeof previousPreference): LodexUpdate[] =>
        parentReportID && parentReportActionID
            ? [mergeUpdate(`${REPORT_ACTIONS}${parentReportID}`, {[parentReportActionID]: {childReportNotificationPreference}})]
            : [];
    broadcastUserIsLeavingRoom(reportID);
    // A kept room gets the same merge on success as at first, while any other is replaced as a
    // whole, so its old fields don't linger. On failure the earlier report is merged back and the
    // parent message gets its former preference again.
    void write(
        WRITE_COMMANDS.LEAVE_ROOM,
        {reportID},
        {
            optimisticData: [mergeUpdate(key, {...(isKept ? {} : CLOSED), ...withoutCurrentUser(report)}), ...atParent(HIDDEN)],
            successData: [
                // Messages that mention the room still need its name.
                isKept ? mergeUpdate(key, withoutCurrentUser(report)) : {lodexMethod: LODEX_METHOD.SET, key, value: {reportName}},
                ...atParent(HIDDEN),
            ],
            failureData: [mergeUpdate(key, withLeavingError(report)), ...atParent(previousPreference)],
        },
    );
    // Only a kept room that is not a thread leaves the user where they are. A thread is left
    // behind on screen even though its report stays.
    if (isThread || !isKept) {
        navigateToMostRecentReport(report);
    }
}

/** The lists for inviting people, by their logins, and what the command says of them. */
export function buildInviteToRoomLodexData(
    reportID: string,
    inviteeEmailsToAccountIDs: Readonly<Record<string, number>>,
    formatLogin: (login: string) => string = formatPhoneNumber,
) {
    const report = getReport(reportID);
    const inviteeEmails = Object.keys(inviteeEmailsToAccountIDs);
    const accountIDs = Object.values(inviteeEmailsToAccountIDs);
    // Logins and account IDs are matched by position. That holds because keys and values of one
    // object come in the same order, and mapping the logins doesn't change it.
    const {newAccountIDs, newLogins} = findNewAccounts(inviteeEmails.map(addSMSDomainIfPhoneNumber), accountIDs);
    const member: Participant = {
        notificationPreference: getDefaultNotificationPreferenceForReport(report),
        role: CONST.REPORT.ROLE.MEMBER,
    };
    const previousMembers = getReportMetadata(reportID)?.pendingChatMembers;
    // Starts from the whole earlier list, so members that other changes have marked stay marked
    // while this invitation is under way.
    const pendingMembers = getPendingChatMembers(accountIDs, previousMembers ?? [], 'add');
    const isInvitee = (accountID: string) => accountIDs.includes(Number(accountID));
    const errors = errorWithTranslationKey('roomMembersPage.error.genericAdd');
    // Only the service gives these back, once the person has come in another way
    const refusedMember = {notificationPreference: null, role: null, pendingAction: ADD, errors};
    const reportKey = `${REPORT}${reportID}` as const;
    const metadataKey = `${REPORT_METADATA}${reportID}` as const;
    // Suppose 5 and 9 were refused earlier, 7 is merely pending, and 9 is invited again. Success
    // keeps only 5: 7 has no error, and 9 is an invitee. Failure starts from the refused 5 and 9
    // and gives 9 the new error, leaving that of 5 as it was.
    const updates: LodexData = {
        optimisticData: [
            mergeUpdate(reportKey, {
                participants: Object.fromEntries(
                    accountIDs.map((accountID) => [accountID, {...member, pendingAction: null, errors: null}]),
                ),
            }),
            mergeUpdate(metadataKey, {pendingChatMembers: pendingMembers}),
        ],
        successData: [
            // The service has sent their real accounts.
            mergeUpdate(reportKey, {participants: Object.fromEntries(newAccountIDs.map((accountID) => [accountID, null]))}),
            mergeUpdate(metadataKey, {
                pendingChatMembers: orNull(findRefused(previousMembers).filter(({accountID}) => !isInvitee(accountID))),
            }),
        ],
        failureData: [
            // The answer to another invitation replaces the whole list below, but not what each person has here
            mergeUpdate(reportKey, {
                participants: Object.fromEntries(accountIDs.map((accountID) => [accountID, refusedMember])),
            }),
            mergeUpdate(metadataKey, {
                pendingChatMembers: getPendingChatMembers(accountIDs, findRefused(previousMembers), 'add').map((entry) =>
                    isInvitee(entry.accountID) ? {...entry, errors} : entry,
                ),
            }),
        ],
    };
    // Nothing has been sent or stored at this point. The caller has to pass these updates to
    // write, together with a command that suits the kind of chat.
    return {
        updates: joinUpdates(updates, buildOptimisticPersonalDetails(newLogins, newAccountIDs, formatLogin)),
        isGroupChat: isGroupChat(report),
        inviteeEmails,
        newAccountIDs,
    };
}

/**
 * The logins name everybody who is invited, but the account IDs only those who are new. With a
 * known 12 and a new 99, inviteeEmails has two entries and accountIDList is "99".
 */
export function inviteToRoom(...invitation: Parameters<typeof buildInviteToRoomLodexData>) {
    const [reportID] = invitation;
    const {updates, isGroupChat: isGroup, inviteeEmails, newAccountIDs} = buildInviteToRoomLodexData(...invitation);
    void write(
        isGroup ? WRITE_COMMANDS.INVITE_TO_GROUP_CHAT : WRITE_COMMANDS.INVITE_TO_ROOM,
        {reportID, inviteeEmails: JSON.stringify(inviteeEmails), accountIDList: newAccountIDs.join(',')},
        updates,
    );
}

export function updateGroupChatMemberRoles(reportID: string, accountIDs: readonly number[], role: ValueOf<typeof CONST.REPORT.ROLE>) {
    const key = `${REPORT}${reportID}` as const;
    const forEach = <Value>(value: Value) => Object.fromEntries(accountIDs.map((accountID) => [accountID, value]));
    // Read before the optimistic update overwrites the roles.
    const before = getReport(reportID)?.participants;
    const settled = {pendingFields: {role: null}, pendingAction: null};
    const errors = errorWithTranslationKey('common.genericErrorMessage');
    // Each member gets their own former role back, since they may have differed: if 11 was an
    // admin and 12 a member, one shared value would be wrong for one of them. Somebody without a
    // known role gets null.
    const restored = accountIDs.map((accountID) => [accountID, {...settled, role: before?.[accountID]?.role ?? null, errors}] as const);
    void write(
        WRITE_COMMANDS.UPDATE_GROUP_CHAT_MEMBER_ROLES,
        {reportID, memberRoles: JSON.stringify(forEach(role))},
        {
            optimisticData: [
                mergeUpdate(key, {participants: forEach({role, pendingFields: {role: UPDATE}, pendingAction: UPDATE, errors: null})}),
            ],
            successData: [mergeUpdate(key, {participants: forEach(settled)})],
            failureData: [mergeUpdate(key, {participants: Object.fromEntries(restored)})],
        },
    );
}

/** Puts away what went wrong with a member. Somebody whose invitation was refused goes altogether, unless they have come in another way. */
export function clearChatMemberError(reportID: string, accountID: number) {
    const pending = getReportMetadata(reportID)?.pendingChatMembers ?? [];
    // Takes only entries with an error. One for the same person that still awaits its answer stays
    // in the list.
    const refused = pending.filter((member) => member.accountID === String(accountID) && member.errors);
    const member = getReport(reportID)?.participants?.[accountID];
    // A refused invitation leaves a participant with the pending action "add" and no notification
    // preference, so the entry is removed. If the person has a preference by now, or only a
    // removal had failed, the entry stays and just loses its error.
    const isMissing = !member?.notificationPreference && [member, ...refused].some((entry) => entry?.pendingAction === 'add');
    const others = pending.filter((member) => !refused.includes(member));
    void Lodex.update([
        mergeUpdate(`${REPORT}${reportID}`, {participants: {[accountID]: isMissing ? null : {pendingAction: null, errors: null}}}),
        mergeUpdate(`${REPORT_METADATA}${reportID}`, {pendingChatMembers: orNull(others)}),
    ]);
}

export function removeFromRoom(reportID: string, accountIDs: readonly number[]) {
    const report = getReport(reportID);
    if (!report) {
        return;
    }
    const metadataKey = `${REPORT_METADATA}${reportID}` as const;
    const previousMembers = getReportMetadata(reportID)?.pendingChatMembers;
    // Serves both outcomes: whatever the answer, the marks of this removal go and only members
    // refused earlier remain.
    const restored = mergeUpdate(metadataKey, {pendingChatMembers: orNull(findRefused(previousMembers))});
    const change = (participant: ChangeOf<Participant> | null) =>
        mergeUpdate(`${REPORT}${reportID}`, {participants: Object.fromEntries(accountIDs.map((accountID) => [accountID, participant]))});
    // The participants stay on the report until the service agrees, marked for deletion in the
    // metadata alone. A refusal therefore has nobody to put back and only adds the error.
    const updates: LodexData = {
        optimisticData: [
            change({errors: null}),
            mergeUpdate(metadataKey, {pendingChatMembers: getPendingChatMembers(accountIDs, previousMembers ?? [], 'delete')}),
        ],
        successData: [change(null), restored],
        failureData: [change({errors: errorWithTranslationKey('common.genericErrorMessage')}), restored],
    };
    // The two commands take the IDs in different forms: 5 and 6 go as "5,6" for a group chat and
    // as "[5,6]" for a room.
    if (isGroupChat(report)) {
        void write(WRITE_COMMANDS.REMOVE_FROM_GROUP_CHAT, {reportID, accountIDList: accountIDs.join(',')}, updates);
    } else {
        void write(WRITE_COMMANDS.REMOVE_FROM_ROOM, {reportID, targetAccountIDs: JSON.stringify(accountIDs)}, updates);
    }
}

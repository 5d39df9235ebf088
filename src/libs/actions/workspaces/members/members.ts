/*
 * Changes who belongs to a workspace by pairing a server command with the local updates that go
 * with it. Role changes, invitations and removals gather their parts from several helpers,
 * covering the employee list, the two rooms and the chats, and joinUpdates makes one set of them
 * for write. The build functions stop before sending and return the updates, so another command
 * can carry them. Invitations leave an ADD mark on the employee entry, and putting away an error
 * later reads that mark to choose between dropping the entry and just cleaning it.
 */
import Lodex, {mergeUpdate, setUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getDBTime} from '@src/libs/formats/databaseTime';
import {addSMSDomainIfPhoneNumber, formatPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import {buildOptimisticPersonalDetails, findNewAccounts, personalDetailsForLogin} from '@src/libs/people/PersonalDetailsUtils';
import {buildOptimisticAnnounceChat, getPolicyExpenseChat, getRoom} from '@src/libs/reports/ReportUtils';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import {Parser} from '@src/libs/text/Parser';
import {getDefaultApprover, getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {ImportedMember} from '@src/types/lodex/workspaces/ImportedSpreadsheet';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {PolicyRole} from '@src/types/lodex/workspaces/PolicyEmployee';
import type {NotificationPreference} from '@src/types/lodex/reports/Report';
import type {LodexData} from '@src/types/lodex/Request';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {createListDownload} from '../lists/downloadList';
import {handApprovalsToOwner, resetAccountingPreferredExporter} from './handOver';
import {buildImportResult} from '../lists/importResult';
import {createPolicyExpenseChats} from './memberChats';
import {buildRoomMembersLodexData, isMadeUpAccount, removeOptimisticRoomMembers} from './rooms';

/** Who belongs to a workspace, and what they may do in it. */

const {POLICY, REPORT, REPORT_ACTIONS, REPORT_METADATA, REPORT_NAME_VALUE_PAIRS} = LODEXKEYS.DARUZUZION;
const {ADD, DELETE, UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const {POLICY_ADMINS, POLICY_ANNOUNCE} = CONST.REPORT.CHAT_TYPE;

/** By login. */
type Accounts = Readonly<Record<string, number>>;

/** The admins room is for those who look after the workspace. */
const belongsToAdminsRoom = (role: PolicyRole) => role !== CONST.POLICY.ROLE.USER;

/**
 * The chat builders name their three lists with a longer prefix than joinUpdates is given
 * elsewhere, so their results pass through here before they are joined.
 */
const toLists = (lists: Record<'lodexOptimisticData' | 'lodexSuccessData' | 'lodexFailureData', LodexUpdate[]>): LodexData => ({
    optimisticData: lists.lodexOptimisticData,
    successData: lists.lodexSuccessData,
    failureData: lists.lodexFailureData,
});

/**
 * Writes null under each account ID to take it out of the participants: accounts 7 and 8 give {7:
 * null, 8: null}. Without an admins room the empty result adds nothing to the join.
 */
function leaveAdminsRoom(policyID: string, accountIDs: readonly number[]): LodexData {
    const room = getRoom(POLICY_ADMINS, policyID);
    return room ? optimisticMerge(`${REPORT}${room.reportID}`, {participants: Object.fromEntries(accountIDs.map((id) => [id, null]))}) : {};
}

/**
 * Logins key the employee list while account IDs key the room participants, so the two lists must
 * speak of the same people. Nothing is checked here; updateWorkspaceMembersRole does that before
 * it calls.
 */
export function buildUpdateWorkspaceMembersRoleLodexData(
    policyID: string,
    logins: readonly string[],
    accountIDs: readonly number[],
    role: PolicyRole,
) {
    const employeeList = Object.fromEntries(logins.map((login) => [login, {role, pendingAction: UPDATE}]));
    // The two role tests are separate. ADMIN keeps the exporter and joins the admins room, USER
    // resets the exporter and leaves the room, and a role that is neither resets the exporter yet
    // still joins the room.
    const updates = joinUpdates(
        optimisticMerge(`${POLICY}${policyID}`, {employeeList}, {error: 'workspace.editor.genericFailureMessage'}),
        role === CONST.POLICY.ROLE.ADMIN ? {} : resetAccountingPreferredExporter(policyID, logins),
        belongsToAdminsRoom(role) ? buildRoomMembersLodexData(POLICY_ADMINS, policyID, accountIDs) : leaveAdminsRoom(policyID, accountIDs),
    );
    return {updates, memberRoles: logins.map((email) => ({email, role}))};
}

export function updateWorkspaceMembersRole(
    policyID: string,
    logins: readonly string[],
    accountIDs: readonly number[],
    role: PolicyRole,
): void {
    // An unknown workspace or an empty list ends here, before a command is queued that would
    // change nobody.
    if (!getPolicy(policyID) || logins.length === 0) {
        return;
    }
    const {updates, memberRoles} = buildUpdateWorkspaceMembersRoleLodexData(policyID, logins, accountIDs, role);
    void write(WRITE_COMMANDS.UPDATE_WORKSPACE_MEMBERS_ROLE, {policyID, employees: JSON.stringify(memberRoles)}, updates);
}

/** What shows when people join a workspace, for any command that brings them in. */
export function buildAddMembersToWorkspaceLodexData(
    invitedEmailsToAccountIDs: Accounts,
    policyID: string,
    presentAccountIDs: readonly number[],
    role: PolicyRole,
    /** How the user follows the new members' chats. */
    notificationPreference?: NotificationPreference,
) {
    // Object.keys and Object.values walk the same object in the same order, so the login and the
    // account ID at one index belong to one person. Filtering or sorting just one of these lists
    // would break that pairing for findNewAccounts.
    const logins = Object.keys(invitedEmailsToAccountIDs).map((login) => addSMSDomainIfPhoneNumber(login));
    const accountIDs = Object.values(invitedEmailsToAccountIDs);
    const {newLogins, newAccountIDs} = findNewAccounts(logins, accountIDs);
    const people = buildOptimisticPersonalDetails(newLogins, newAccountIDs, formatPhoneNumber);
    const membersChats = createPolicyExpenseChats(policyID, invitedEmailsToAccountIDs, false, notificationPreference);
    const announceRoom = buildOptimisticAnnounceChat(policyID, [...presentAccountIDs, ...accountIDs]);
    // Made-up IDs must not stay behind once the service has named the real accounts. With accounts
    // 7 and 8, where 8 is made up, this gives {8: null}. It serves the announce room built just
    // above; for a room that already exists, buildRoomMembersLodexData clears such IDs itself.
    const madeUp = Object.fromEntries(accountIDs.filter(isMadeUpAccount).map((id) => [id, null]));
    const submitsTo = getDefaultApprover(getPolicy(policyID));
    // The ADD mark does more than show the entry as pending: clearMemberError takes it to mean
    // that this person never joined.
    const employeeList = Object.fromEntries(logins.map((email) => [email, {email, role, submitsTo, pendingAction: ADD}]));
    const updates = joinUpdates(
        optimisticMerge(`${POLICY}${policyID}`, {employeeList}, {error: 'workspace.people.error.genericAdd'}),
        people,
        toLists(membersChats),
        toLists(announceRoom.announceChatData),
        announceRoom.announceChatReportID
            ? {successData: [mergeUpdate(`${REPORT}${announceRoom.announceChatReportID}`, {participants: madeUp})]}
            : {},
        buildRoomMembersLodexData(POLICY_ANNOUNCE, policyID, accountIDs),
        belongsToAdminsRoom(role) ? buildRoomMembersLodexData(POLICY_ADMINS, policyID, accountIDs) : {},
    );
    // The chat data goes back along with the updates because the command has to name the same
    // reports that the updates create locally.
    return {updates, announceRoom, membersChats, logins};
}

/** Brings people into a workspace, each with a chat for their expenses. The note is written in markdown. */
export function addMembersToWorkspace(
    invitedEmailsToAccountIDs: Accounts,
    welcomeNote: string,
    policyID: string,
    presentAccountIDs: readonly number[],
    role: PolicyRole,
): void {
    if (isEmptyObject(invitedEmailsToAccountIDs)) {
        return;
    }
    // Updates and chat IDs must come from one and the same call, or the command could speak of
    // other chats than those shown to the user.
    const {updates, announceRoom, membersChats, logins} = buildAddMembersToWorkspaceLodexData(
        invitedEmailsToAccountIDs,
        policyID,
        presentAccountIDs,
        role,
    );
    void write(
        WRITE_COMMANDS.ADD_MEMBERS_TO_WORKSPACE,
        {
            policyID,
            employees: JSON.stringify(logins.map((email) => ({email, role}))),
            welcomeNote: Parser.replace(welcomeNote),
            ...(announceRoom.announceChatReportID && {
                announceChatReportID: announceRoom.announceChatReportID,
                announceCreatedReportActionID: announceRoom.announceChatReportActionID,
            }),
            reportCreationData: JSON.stringify(membersChats.reportCreationData),
        },
        updates,
    );
}

/** Adds the people of a sheet and brings members up to date, unless the roles were chosen for newcomers alone. */
export function importPolicyMembers(policyID: string, members: readonly ImportedMember[], keepsRoles = false): void {
    // A workspace that isn't known here counts as having no employees, so everybody in the sheet
    // is then counted as added.
    const employees = new Map(Object.entries(getPolicy(policyID)?.employeeList ?? {}));
    // Whoever has two rows is one person, and the last row holds
    const people = [...new Map(members.map((member) => [member.email, member])).values()];
    // Suppose ana is already a USER, and the sheet has ana as ADMIN, ana as USER, then bo. Her
    // last row matches what she has, so one person is added and none updated.
    const added = people.filter(({email}) => !employees.has(email)).length;
    // A field left blank in the sheet is no change, and a member with several changed fields still
    // counts once.
    const updated = people.filter((member) => {
        const employee = employees.get(member.email);
        return (
            !!employee &&
            (['role', 'submitsTo', 'forwardsTo'] as const).some((field) => !!member[field] && member[field] !== employee[field])
        );
    }).length;
    // The updates carry just the two counts for the result message; no employee entry is marked as
    // pending, unlike with an invitation.
    void write(
        WRITE_COMMANDS.IMPORT_MEMBERS_SPREADSHEET,
        {policyID, employees: JSON.stringify(members), ...(keepsRoles && {keepsRoles})},
        buildImportResult('spreadsheet.importMembersSuccessfulDescription', {added, updated}),
    );
}

/** Takes members out of a workspace. Their expense chats can still be read. */
export function removeMembers(policyID: string, logins: readonly string[]): void {
    const policy = getPolicy(policyID);
    // The owner is left out whatever the caller passes, since the approvals of those who go are
    // handed to the owner. If nobody else was named, nothing is sent.
    const removed = logins.filter((login) => login !== policy?.owner);
    if (!policy || removed.length === 0) {
        return;
    }
    // A login without known personal details drops out here but stays in the removed list. Of
    // three logins with two known, three entries get the DELETE mark, while two accounts are
    // looked up for chats and rooms.
    const accountIDs = removed.flatMap((login) => personalDetailsForLogin(login)?.accountID ?? []);
    const chats = accountIDs.flatMap((accountID) => getPolicyExpenseChat(accountID, policyID)?.reportID ?? []);
    const employeeList = Object.fromEntries(removed.map((login) => [login, {pendingAction: DELETE}]));
    // Taken once, so that all chats archived by this removal bear the same time.
    const now = getDBTime();
    void write(
        WRITE_COMMANDS.DELETE_MEMBERS_FROM_WORKSPACE,
        {policyID, emailList: removed.join()},
        joinUpdates(
            optimisticMerge(`${POLICY}${policyID}`, {employeeList}, {error: 'workspace.people.error.genericRemove'}),
            handApprovalsToOwner(policy, new Set(removed)),
            resetAccountingPreferredExporter(policyID, removed),
            ...chats.map((reportID) => optimisticMerge(`${REPORT_NAME_VALUE_PAIRS}${reportID}`, {private_isArchived: now})),
            removeOptimisticRoomMembers(POLICY_ANNOUNCE, policyID, policy.name, accountIDs),
            removeOptimisticRoomMembers(POLICY_ADMINS, policyID, policy.name, accountIDs),
        ),
    );
}

/** What a refused invitation has left behind: a chat that was never created, and a person who was made up. */
export function forgetInvitation(policyID: string, login: string): LodexUpdate[] {
    // Works out the updates without applying them, so the caller can put them into its own. The
    // chat goes only if its creation failed, and the personal details only if the account is made
    // up; either can happen without the other.
    const accountID = personalDetailsForLogin(login)?.accountID;
    if (!accountID) {
        return [];
    }
    const chat = getPolicyExpenseChat(accountID, policyID);
    return [
        ...(chat?.errorFields?.createChat
            ? [REPORT, REPORT_ACTIONS, REPORT_METADATA].map((family) => setUpdate(`${family}${chat.reportID}`, null))
            : []),
        ...(isMadeUpAccount(accountID) ? [mergeUpdate(LODEXKEYS.PERSONAL_DETAILS_LIST, {[accountID]: null})] : []),
    ];
}

/** Puts away the error of a member. Somebody who was never added goes with it. */
export function clearMemberError(policyID: string, login: string): void {
    // Read before the update below, which wipes the mark. A failed role change or removal has
    // another mark, so that member stays and loses just the errors and the pending state.
    const wasNeverAdded = getPolicy(policyID)?.employeeList?.[login]?.pendingAction === ADD;
    // The whole list is built before Lodex gets it, so forgetInvitation still finds the account
    // and the chat that it is about to clear.
    void Lodex.update([
        mergeUpdate(`${POLICY}${policyID}`, {employeeList: {[login]: wasNeverAdded ? null : {errors: null, pendingAction: null}}}),
        ...(wasNeverAdded ? forgetInvitation(policyID, login) : []),
    ]);
}

export const downloadMembersCSV = createListDownload(WRITE_COMMANDS.EXPORT_MEMBERS_CSV, 'Members.csv');

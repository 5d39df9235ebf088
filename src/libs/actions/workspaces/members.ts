/*
 * Each change of members patches employeeList in the workspace by login and, in the same write,
 * what depends on membership. The workspace's rooms go by account ID, so logins and IDs are
 * carried side by side; changeRoom leaves out people who are already where they should be. Losing
 * the admin role or leaving also runs handExportsToOwner, and leaving runs handApprovalsToOwner as
 * well. These helpers read the cached workspace, so they must run before write applies the
 * optimistic data.
 */
import Lodex from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {joinUpdates, optimisticMerge, write} from '@src/libs/server/API';
import {getDBTime} from '@src/libs/formats/databaseTime';
import {addSMSDomainIfPhoneNumber, formatPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import {Parser} from '@src/libs/text/Parser';
import {
    buildOptimisticPersonalDetails,
    findNewAccounts,
    getLoginsOfAccounts,
    personalDetailsForLogin,
} from '@src/libs/people/PersonalDetailsUtils';
import {getDefaultApprover, getPolicy, isPolicyAdmin} from '@src/libs/workspaces/PolicyUtils';
import {
    buildOptimisticAnnounceChat,
    getPendingChatMembers,
    getPolicyExpenseChat,
    getReportMetadata,
    getRoom,
} from '@src/libs/reports/ReportUtils';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Policy} from '@src/types/lodex/Policy';
import type {Connections} from '@src/types/lodex/PolicyConnection';
import type {PolicyEmployee, PolicyRole} from '@src/types/lodex/PolicyEmployee';
import type {LodexData} from '@src/types/lodex/Request';
import {createPolicyExpenseChats} from './memberChats';

/** Who belongs to a workspace, and what they may do in it. */

const {POLICY, REPORT, REPORT_METADATA, REPORT_NAME_VALUE_PAIRS} = LODEXKEYS.DARUZUZION;
const {ADD, DELETE, UPDATE} = CONST.RED_BRICK_ROAD_PENDING_ACTION;
const {POLICY_ADMINS, POLICY_ANNOUNCE} = CONST.REPORT.CHAT_TYPE;
const {ALWAYS} = CONST.REPORT.NOTIFICATION_PREFERENCE;
const FAILURE = 'workspace.editor.genericFailureMessage';

/**
 * The rooms that changeRoom can look up by workspace.
 */
type WorkspaceRoom = typeof POLICY_ADMINS | typeof POLICY_ANNOUNCE;
/** By login. */
type Accounts = Readonly<Record<string, number>>;

/** The admins room is for those who look after the workspace. */
const belongsToAdminsRoom = (role: PolicyRole) => role !== CONST.POLICY.ROLE.USER;

/** Brings people into one of the workspace's own rooms, or takes them out. */
function changeRoom(
    room: WorkspaceRoom,
    policyID: string,
    accountIDs: readonly number[],
    pendingAction: typeof ADD | typeof DELETE,
): LodexData {
    const report = getRoom(room, policyID);
    // Keeps those for whom the change means something. With account 7 in the room and [7, 8]
    // given, adding keeps only 8 and removing keeps only 7.
    const changed = accountIDs.filter((accountID) => !!report?.participants?.[accountID] === (pendingAction === DELETE));
    if (!report || changed.length === 0) {
        return {};
    }
    // In a merge, null takes the participant out of the room.
    const participant = pendingAction === ADD ? {notificationPreference: ALWAYS} : null;
    const metadataKey = `${REPORT_METADATA}${report.reportID}` as const;
    // The list as it was is kept, because it is put back once the service has answered.
    const before = getReportMetadata(report.reportID)?.pendingChatMembers;
    const pendingChatMembers = getPendingChatMembers(changed, before ?? [], pendingAction);
    // Participants and pending marks lie under different keys. The marks are restored in
    // finallyData, so they go away after a success as well as after a failure, and null clears the
    // field if there was no list before.
    return joinUpdates(
        optimisticMerge(`${REPORT}${report.reportID}`, {participants: Object.fromEntries(changed.map((id) => [id, participant]))}),
        {
            optimisticData: optimisticMerge(metadataKey, {pendingChatMembers}).optimisticData,
            finallyData: optimisticMerge(metadataKey, {pendingChatMembers: before ?? null}).optimisticData,
        },
    );
}

type ConfigChange = Partial<Record<keyof Connections, object>>;

/** Exports go on with the owner's rights when those who lent theirs lose them. */
function handExportsToOwner(policy: Policy, logins: readonly string[]): ConfigChange {
    const {connections = {}, ownerAccountID} = policy;
    // Only admins among the given logins count. Somebody without that role has no rights to lose,
    // so an export in their name stays as it is.
    const admins = new Set(logins.filter((login) => isPolicyAdmin(policy, login)));
    // If the workspace has no owner login, it is looked up from the owner's account ID, and an
    // empty string remains when that fails too.
    const exporter = policy.owner || getLoginsOfAccounts(ownerAccountID ? [ownerAccountID] : [])[0] || '';
    const change: ConfigChange = {};
    // These four keep the exporter at the same place in their settings, but quickbooksOnline marks
    // the whole export as waiting, not just the exporter.
    for (const name of ['xero', 'quickbooksOnline', 'intacct', 'quickbooksDesktop'] as const) {
        if (admins.has(connections[name]?.config?.export?.exporter ?? '')) {
            const field = name === 'quickbooksOnline' ? 'export' : 'exporter';
            change[name] = {config: {export: {exporter}, pendingFields: {[field]: UPDATE}}};
        }
    }
    // netsuite keeps its settings under options.config, so it can't share the loop.
    if (admins.has(connections.netsuite?.options?.config?.exporter ?? '')) {
        change.netsuite = {options: {config: {exporter, pendingFields: {exporter: UPDATE}}}};
    }
    return change;
}

/**
 * An empty change adds no connections key to the patch at all.
 */
const withConnections = (change: ConfigChange) => (Object.keys(change).length > 0 ? {connections: change} : {});

/**
 * logins and accountIDs must describe the same people: the first are used for roles and exports,
 * the second for the admins room.
 */
export function updateWorkspaceMembersRole(
    policyID: string,
    logins: readonly string[],
    accountIDs: readonly number[],
    role: PolicyRole,
): void {
    const policy = getPolicy(policyID);
    if (!policy || logins.length === 0) {
        return;
    }
    // For logins a and b this gives {a: {role, pendingAction}, b: {role, pendingAction}}, and the
    // merge leaves other members alone.
    const employeeList = Object.fromEntries(logins.map((login) => [login, {role, pendingAction: UPDATE}]));
    // Any role but ADMIN gives up the exports, whereas only USER leaves the admins room. A role
    // between the two loses the first and keeps the second.
    const exports = role === CONST.POLICY.ROLE.ADMIN ? {} : handExportsToOwner(policy, logins);
    void write(
        WRITE_COMMANDS.UPDATE_WORKSPACE_MEMBERS_ROLE,
        {policyID, employees: JSON.stringify(logins.map((email) => ({email, role})))},
        joinUpdates(
            optimisticMerge(`${POLICY}${policyID}`, {employeeList, ...withConnections(exports)}, {error: FAILURE}),
            changeRoom(POLICY_ADMINS, policyID, accountIDs, belongsToAdminsRoom(role) ? ADD : DELETE),
        ),
    );
}

/** Brings people into a workspace, each with a chat for their expenses. */
export function addMembersToWorkspace(
    invitedEmailsToAccountIDs: Accounts,
    welcomeNote: string,
    policyID: string,
    presentAccountIDs: readonly number[],
    role: PolicyRole,
): void {
    const invited = Object.entries(invitedEmailsToAccountIDs);
    // A phone number becomes a login by getting the SMS domain, and employeeList and the command
    // both use that form. Logins and IDs come from the same entries, so equal positions belong to
    // the same person.
    const logins = invited.map(([login]) => addSMSDomainIfPhoneNumber(login));
    const accountIDs = invited.map(([, accountID]) => accountID);
    if (logins.length === 0) {
        return;
    }
    // Only people without an account known here get made-up details.
    const {newLogins, newAccountIDs} = findNewAccounts(logins, accountIDs);
    const people = buildOptimisticPersonalDetails(newLogins, newAccountIDs, formatPhoneNumber);
    // This takes the map as it was given, with the logins before the SMS domain was added.
    const chats = createPolicyExpenseChats(policyID, invitedEmailsToAccountIDs);
    // The announce chat is built for the members who are present and the new ones together.
    const announce = buildOptimisticAnnounceChat(policyID, [...presentAccountIDs, ...accountIDs]);
    const submitsTo = getDefaultApprover(getPolicy(policyID));
    const employeeList = Object.fromEntries(logins.map((email) => [email, {email, role, submitsTo, pendingAction: ADD}]));
    // The chat builders name their lists differently from what joinUpdates takes, so the three are
    // renamed here.
    const toLists = (lists: Record<'lodexOptimisticData' | 'lodexSuccessData' | 'lodexFailureData', LodexUpdate[]>): LodexData => ({
        optimisticData: lists.lodexOptimisticData,
        successData: lists.lodexSuccessData,
        failureData: lists.lodexFailureData,
    });
    // The announce chat's IDs are sent only if one was built. changeRoom adds nothing when it
    // finds no room, so it can be joined in either case.
    void write(
        WRITE_COMMANDS.ADD_MEMBERS_TO_WORKSPACE,
        {
            policyID,
            employees: JSON.stringify(logins.map((email) => ({email, role}))),
            welcomeNote: Parser.replace(welcomeNote, {shouldEscapeText: false}),
            ...(announce.announceChatReportID && {
                announceChatReportID: announce.announceChatReportID,
                announceCreatedReportActionID: announce.announceChatReportActionID,
            }),
            reportCreationData: JSON.stringify(chats.reportCreationData),
        },
        joinUpdates(
            optimisticMerge(`${POLICY}${policyID}`, {employeeList}, {error: 'workspace.people.error.genericAdd'}),
            // People who were made up stay after a refusal, so that the row with the error has a name
            {optimisticData: people.optimisticData, successData: people.finallyData},
            toLists(chats),
            toLists(announce.announceChatData),
            changeRoom(POLICY_ANNOUNCE, policyID, accountIDs, ADD),
            belongsToAdminsRoom(role) ? changeRoom(POLICY_ADMINS, policyID, accountIDs, ADD) : {},
        ),
    );
}

/** Whoever submitted or forwarded to a removed member does so to the owner from now on. */
function handApprovalsToOwner({employeeList = {}, owner}: Policy, removed: ReadonlySet<string>): Record<string, Partial<PolicyEmployee>> {
    // Gives a patch for each remaining member who points to somebody removed. If a submits to b
    // and forwards to c, and only b leaves, the result is {a: {submitsTo: owner}}. Removed members
    // are skipped, since removeMembers marks them itself.
    const entries = Object.entries(employeeList).flatMap(([login, employee]) => {
        const fields = (['submitsTo', 'forwardsTo', 'overLimitForwardsTo'] as const).filter((field) => removed.has(employee[field] ?? ''));
        return removed.has(login) || fields.length === 0
            ? []
            : [[login, Object.fromEntries(fields.map((field) => [field, owner]))] as const];
    });
    return Object.fromEntries(entries);
}

/** Takes members out of a workspace. Their expense chats can still be read. */
export function removeMembers(policyID: string, logins: readonly string[]): void {
    const policy = getPolicy(policyID);
    // The owner is never removed, even if chosen, because approvals and exports are handed to
    // them. The set also drops logins given twice.
    const removed = new Set(logins.filter((login) => login !== policy?.owner));
    if (!policy || removed.size === 0) {
        return;
    }
    // A login without known details yields no account ID and so no chat or room change, but it is
    // still removed from employeeList and sent.
    const accountIDs = [...removed].flatMap((login) => personalDetailsForLogin(login)?.accountID ?? []);
    const chats = accountIDs.flatMap((accountID) => getPolicyExpenseChat(accountID, policyID)?.reportID ?? []);
    const employeeList = {
        ...handApprovalsToOwner(policy, removed),
        ...Object.fromEntries([...removed].map((login) => [login, {pendingAction: DELETE}])),
    };
    // Taken once, so that all chats are archived with the same time.
    const now = getDBTime();
    // The logins are sent as one string with commas. The workspace's approver is replaced only if
    // they are among the removed. changeRoom skips people who aren't in a room, so both rooms can
    // be given the full list.
    void write(
        WRITE_COMMANDS.DELETE_MEMBERS_FROM_WORKSPACE,
        {policyID, emailList: [...removed].join()},
        joinUpdates(
            optimisticMerge(
                `${POLICY}${policyID}`,
                {
                    employeeList,
                    ...(removed.has(policy.approver ?? '') && {approver: policy.owner}),
                    ...withConnections(handExportsToOwner(policy, [...removed])),
                },
                {error: 'workspace.people.error.genericRemove'},
            ),
            ...chats.map((reportID) => optimisticMerge(`${REPORT_NAME_VALUE_PAIRS}${reportID}`, {private_isArchived: now})),
            changeRoom(POLICY_ANNOUNCE, policyID, accountIDs, DELETE),
            changeRoom(POLICY_ADMINS, policyID, accountIDs, DELETE),
        ),
    );
}

/** Puts away the error of a member. Somebody who was never added goes with it. */
export function clearMemberError(policyID: string, login: string): void {
    const employee = getPolicy(policyID)?.employeeList?.[login];
    // For a member who was already in, the pending mark goes together with the errors, so the row
    // looks settled again.
    const change = employee?.pendingAction === ADD ? null : {errors: null, pendingAction: null};
    void Lodex.merge(`${POLICY}${policyID}`, {employeeList: {[login]: change}});
}

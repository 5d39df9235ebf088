/*
 * Prepares what is needed to bring an accountant into a workspace and one of its chats: the
 * parameters for the command and the matching store updates. The workspace role is settled first,
 * then the chat membership, and both sets of updates are joined for the caller to send. Whatever
 * the accountant already has yields no update.
 */
import {mergeUpdate} from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {buildAddMembersToWorkspaceLodexData, buildUpdateWorkspaceMembersRoleLodexData} from '@src/libs/actions/workspaces/members/members';
import {isMadeUpAccount} from '@src/libs/actions/workspaces/members/rooms';
import {joinUpdates, optimisticMerge} from '@src/libs/server/API';
import {getMemberAccountIDsForWorkspace, getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ParametersOf} from '@src/types/commands';
import type {LodexData} from '@src/types/lodex/Request';
import type {Accountant} from '@src/types/lodex/expenses/Transaction';
import {getPerson} from '../create/expenseChat';
import type {Person} from '../create/expenseChat';

const {ADMIN} = CONST.POLICY.ROLE;

type Invitation = Pick<
    ParametersOf<'ShareTrackedExpense'>,
    'reportCreationData' | 'announceChatReportID' | 'announceCreatedReportActionID'
>;

/**
 * An admin needs no updates, and a member with another role gets a role change; neither brings
 * parameters. Somebody new is added as an admin, and only then are there parameters, for the chats
 * created along with the membership. The member list is looked up by login, not by account ID.
 */
function makeAdmin(policyID: string, {login, accountID}: Person): {updates: LodexData; parameters?: Invitation} {
    const members = getPolicy(policyID)?.employeeList;
    if (members?.[login]) {
        return members[login].role === ADMIN
            ? {updates: {}}
            : buildUpdateWorkspaceMembersRoleLodexData(policyID, [login], [accountID], ADMIN);
    }
    const presentIDs = Object.values(getMemberAccountIDsForWorkspace(members));
    const {updates, membersChats, announceRoom} = buildAddMembersToWorkspaceLodexData({[login]: accountID}, policyID, presentIDs, ADMIN);
    const parameters = {
        reportCreationData: JSON.stringify(membersChats.reportCreationData),
        announceChatReportID: announceRoom.announceChatReportID,
        announceCreatedReportActionID: announceRoom.announceChatReportActionID,
    };
    return {updates, parameters};
}

/** Makes an accountant an admin of a chat's workspace and a member of that chat, as far as they are not. Nothing without one. */
export function inviteAccountant(accountant: Accountant | undefined, {reportID, policyID, participants}: Report) {
    // All three are needed: the login and account ID identify the person, and without a policyID
    // there is no workspace to join.
    if (!accountant?.login || !accountant.accountID || !policyID) {
        return undefined;
    }
    const {login, accountID} = getPerson(accountant);
    const {updates, parameters} = makeAdmin(policyID, {login, accountID});
    const key = `${LODEXKEYS.DARUZUZION.REPORT}${reportID}` as const;
    const joining = participants?.[accountID]
        ? {}
        : optimisticMerge(key, {participants: {[accountID]: {notificationPreference: 'always'}}});
    // The service names somebody whom this client has made up by their real account.
    const isMadeUp = isMadeUpAccount(accountID);
    // Spreading undefined parameters adds nothing, so for an existing member the email goes alone.
    // The participant entry under a made-up ID is taken out on success, as it would otherwise stay
    // beside the real account.
    return {
        parameters: {accountantEmail: login, ...parameters},
        lodexData: joinUpdates(updates, joining, {successData: isMadeUp ? [mergeUpdate(key, {participants: {[accountID]: null}})] : []}),
    };
}

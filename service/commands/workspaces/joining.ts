/*
 * Lets people enter a workspace on their own initiative and lets admins answer those who ask. The
 * join commands share one routine and differ only in the test that decides between membership at
 * once and a request in the admins' room. Accepting and declining later find that request by its
 * action ID in the same room and take the asker from it. Two more commands list the workspaces
 * that the sender could join, one of them after checking a code.
 */
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {JoinablePolicy} from '@src/types/lodex/workspaces/PolicyJoinMember';
import {adminOf, allow, refuse, roleIn, signedIn, isValidated} from '../../access';
import {allPolicies, settleWorkspace} from '../../books';
import {callWith} from '../../callWith';
import type {Call, Handlers} from '../../Command';
import {fieldsAt, listOf, mergeUpdate, setUpdate, textOf} from '../../store/records';
import {errorNow} from '../errors';
import {validateLogin} from '../people/security';
import {areColleagues, unprovenWorkEmailOf} from './colleagues';
import {addMembers, expenseChatsOf} from './membership';
import {entryOf} from './values';
import {roomOf, tellAdmins, namedWorkspace, workspaceOf, type StoredPolicy, type Workspace} from './workspace';

/** How people come into a workspace by themselves: at once where colleagues are welcome, else when an admin agrees. */

const {POLICY, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
const {ACCEPT, DECLINE} = CONST.REPORT.ACTIONABLE_MENTION_JOIN_WORKSPACE_RESOLUTION;
const {ACTIONABLE_JOIN_REQUEST} = CONST.REPORT.ACTIONS.TYPE;
const {ROLE, TYPE} = CONST.POLICY;

/** Whether the sender has an address of the same company as a login. */
function isColleagueOf({service: {accounts}, accountID}: Call, login: string): boolean {
    // One match is enough, and secondary logins count as much as the main one. An account without
    // private data or secondary logins is judged by its main login alone.
    return [accounts.loginOf(accountID), ...(accounts.private(accountID)?.secondaryLogins ?? [])].some((own) => areColleagues(own, login));
}

/** Leaves a request in the admins' room. Until it is answered the sender knows the workspace's name and no more. */
function askAdmins(workspace: Workspace) {
    const {service, change, accountID, policyID, policy} = workspace;
    const key = `${POLICY}${policyID}`;
    // While the pending flag stands in the sender's own record, asking again changes nothing, so
    // the admins aren't told twice.
    if (fieldsAt(service.world.vault.read(`${accountID}`, key)).isJoinRequestPending) {
        return;
    }
    const {name, type, ownerAccountID, avatarURL} = policy;
    // This goes into the sender's own record and leaves the shared policy untouched. Members and
    // settings aren't copied into it.
    change.mergeOwn(accountID, key, {
        id: policyID,
        name,
        type,
        isJoinRequestPending: true,
        policyDetailsForNonMembers: {[policyID]: {name, type, ownerAccountID, avatar: avatarURL}},
    });
    const email = service.accounts.loginOf(accountID);
    tellAdmins(workspace, ACTIONABLE_JOIN_REQUEST, `${email} has asked to join this workspace.`, {policyID, accountID, email, choice: ''});
}

/** Somebody who was a member once needs an admin's consent, or removing them would mean nothing. */
const join = (isWelcome: (workspace: Workspace<'policyID' | 'inviterEmail'>) => boolean) =>
    allow<'policyID' | 'inviterEmail'>(signedIn, (call) => {
        const workspace = namedWorkspace(call);
        if (workspace.policy.type === TYPE.PERSONAL) {
            refuse('No such workspace');
        }
        // Whoever already has a role here is done: the command succeeds without a change, so a
        // repeated join neither fails nor leaves a request.
        if (roleIn(call, workspace.policyID)) {
            return;
        }
        // An expense chat that the sender owns in this workspace is the trace of an earlier
        // membership.
        const wasMember = expenseChatsOf(workspace).some(({ownerAccountID}) => ownerAccountID === call.accountID);
        // All three conditions must hold. An account that isn't validated is not refused; it ends
        // up in the admins' room like a former member.
        if (isValidated(call) && !wasMember && isWelcome(workspace)) {
            addMembers(workspace, [{accountID: call.accountID, role: ROLE.USER}]);
        } else {
            askAdmins(workspace);
        }
    });

/**
 * The inviter is looked up in the current employee list, so a link stops opening the door once its
 * sender is no longer an admin. An inviter who isn't listed yields undefined, which fails the
 * test, and join then falls back to asking.
 */
function isInvitedByAdmin(workspace: Workspace<'inviterEmail'>): boolean {
    const inviter = workspace.text('inviterEmail');
    return entryOf(workspace.policy.employeeList, inviter)?.role === ROLE.ADMIN && isColleagueOf(workspace, inviter);
}

/**
 * The parameter is an object keyed by policy ID. The admin check and the loop in answerRequests
 * both take their IDs from here, so a workspace can't be answered for without having been handed
 * to the check.
 */
const policiesAskedAbout = ({json}: Call<'requests'>) => Object.keys(fieldsAt(json('requests')));

/** Who asked is read from the request in the room, not from the command. */
const answerRequests = (choice: typeof ACCEPT | typeof DECLINE) =>
    allow<'requests'>(adminOf(policiesAskedAbout), (call) => {
        for (const policyID of policiesAskedAbout(call)) {
            const workspace = workspaceOf(call, policyID);
            // The room is derived from the workspace and not taken from the command, so the ID of
            // an action in some other chat leads to no request.
            const key = `${REPORT_ACTIONS}${roomOf(workspace, CONST.REPORT.CHAT_TYPE.POLICY_ADMINS)?.reportID}`;
            for (const {adminsRoomMessageReportActionID} of listOf(fieldsAt(call.json('requests'), policyID).requests)) {
                const reportActionID = textOf(adminsRoomMessageReportActionID);
                const entry = fieldsAt(call.service.world.shared(key), reportActionID);
                // An action of another kind is refused, and so is a request that already has a
                // choice, which keeps it from being answered twice.
                if (entry.actionName !== ACTIONABLE_JOIN_REQUEST || fieldsAt(entry, 'originalMessage').choice) {
                    refuse('No such request');
                }
                const accountID = Number(entry.actorAccountID);
                if (choice === ACCEPT) {
                    addMembers(workspace, [{accountID, role: ROLE.USER}]);
                    continue;
                }
                call.change.merge(key, {[reportActionID]: {originalMessage: {choice}}});
                // Somebody who has come in by another way meanwhile keeps the workspace's record.
                // For anybody else the preview goes, and with it the pending flag that would stop
                // askAdmins from letting them ask again.
                if (!call.service.world.canSee(accountID, `policy_${policyID}`)) {
                    call.change.setOwn(accountID, `${POLICY}${policyID}`, null);
                }
            }
            settleWorkspace(call, policyID);
        }
    });

function listJoinable(call: Call) {
    const {world} = call.service;
    // The comparison is with the owner's login only; colleagues among the other members don't make
    // a workspace joinable.
    const isJoinable = ({id, type, owner}: StoredPolicy) => type !== TYPE.PERSONAL && isColleagueOf(call, owner) && !roleIn(call, id);
    const joinable = allPolicies(world)
        .filter(isJoinable)
        .map(({id, owner, name, employeeList = {}, automaticJoiningEnabled = false}): [string, JoinablePolicy] => [
            id,
            {policyID: id, policyOwner: owner, policyName: name, employeeCount: Object.keys(employeeList).length, automaticJoiningEnabled},
        ]);
    // An account that isn't validated gets an empty object and no error.
    return {lodexData: [setUpdate(LODEXKEYS.JOINABLE_POLICIES, isValidated(call) ? Object.fromEntries(joinable) : {})]};
}

/** The code is that of the work e-mail address where one has been added, else that of the account's own login. */
function validateAndList(call: Call<'validateCode'>) {
    const error = validateLogin(callWith(call, {partnerUserID: unprovenWorkEmailOf(call), validateCode: call.text('validateCode')}));
    // Refusing ends the command, so the list is built only once the code has been accepted.
    if (error) {
        refuse({
            message: 'Not validated',
            lodexData: [mergeUpdate(LODEXKEYS.VALIDATE_USER_AND_GET_ACCESSIBLE_POLICIES, {errors: errorNow(error)})],
        });
    }
    return listJoinable(call);
}

/**
 * An invite link needs an admin of the sender's company behind it; an accessible workspace needs
 * automatic joining and an owner of that company. Asking passes a test that is never true, so it
 * goes to the admins unless the sender already has a role.
 */
export const joiningHandlers: Handlers = {
    [WRITE_COMMANDS.JOIN_POLICY_VIA_INVITE_LINK]: join(isInvitedByAdmin),
    [WRITE_COMMANDS.JOIN_ACCESSIBLE_POLICY]: join(
        (workspace) => !!workspace.policy.automaticJoiningEnabled && isColleagueOf(workspace, workspace.policy.owner),
    ),
    [WRITE_COMMANDS.ASK_TO_JOIN_POLICY]: join(() => false),
    [WRITE_COMMANDS.ACCEPT_JOIN_REQUEST]: answerRequests(ACCEPT),
    [WRITE_COMMANDS.DECLINE_JOIN_REQUEST]: answerRequests(DECLINE),
    [WRITE_COMMANDS.GET_ACCESSIBLE_POLICIES]: allow(signedIn, listJoinable),
    [WRITE_COMMANDS.VALIDATE_USER_AND_GET_ACCESSIBLE_POLICIES]: allow(signedIn, validateAndList),
};

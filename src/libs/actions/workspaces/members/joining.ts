/*
 * Sends the requests by which a user joins a workspace, answers other people's requests to join,
 * takes over ownership or looks up workspaces to join. Requests go out through write together with
 * updates to the local store, so callers get nothing back and the outcome has to be read from the
 * store. An attempt to join keeps its state under a key of its own for each workspace, whereas a
 * change of owner keeps its flags on the workspace record, where they stay until
 * clearWorkspaceOwnerChangeFlow resets them.
 */
import Lodex, {mergeUpdate} from '@lodex';
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {optimisticMerge, write} from '@src/libs/server/API';
import {errorWithTranslationKey} from '@src/libs/basics/ErrorUtils';
import Log from '@src/libs/diagnostics/Log';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@src/libs/reports/ReportUtils';
import type {PolicyJoinMember} from '@src/types/lodex/workspaces/PolicyJoinMember';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';

/** How people come into a workspace by themselves, and how one changes hands. */

const {POLICY, POLICY_JOIN_MEMBER, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;

/**
 * The three ways in differ in command, request and error text but share one record per workspace,
 * so a new attempt also clears the error that another way in has left.
 */
function join(
    command:
        | typeof WRITE_COMMANDS.JOIN_POLICY_VIA_INVITE_LINK
        | typeof WRITE_COMMANDS.JOIN_ACCESSIBLE_POLICY
        | typeof WRITE_COMMANDS.ASK_TO_JOIN_POLICY,
    request: {policyID: string; inviterEmail?: string},
    error: 'iou.error.genericEditFailureMessage' | 'workspace.people.error.genericAdd',
) {
    // The request is stored beside its errors, so the record also tells which workspace and
    // inviter the attempt was for.
    const toUpdate = (errors: PolicyJoinMember['errors']) => [
        mergeUpdate(`${POLICY_JOIN_MEMBER}${request.policyID}`, {...request, errors}),
    ];
    // No success data is needed: the optimistic update has already cleared the errors, and nothing
    // here writes to the workspace itself.
    void write(command, request, {optimisticData: toUpdate(null), failureData: toUpdate(errorWithTranslationKey(error))});
}

/** Joins with the link that somebody has sent. */
export const inviteMemberToWorkspace = (policyID: string, inviterEmail: string): void =>
    join(WRITE_COMMANDS.JOIN_POLICY_VIA_INVITE_LINK, {policyID, inviterEmail}, 'iou.error.genericEditFailureMessage');

/** Joins a workspace that is open to everybody of the company. */
export const joinAccessiblePolicy = (policyID: string): void =>
    join(WRITE_COMMANDS.JOIN_ACCESSIBLE_POLICY, {policyID}, 'workspace.people.error.genericAdd');

export const askToJoinPolicy = (policyID: string): void =>
    join(WRITE_COMMANDS.ASK_TO_JOIN_POLICY, {policyID}, 'workspace.people.error.genericAdd');

/** Puts away that workspaces could not be joined. */
export const clearJoinErrors = (policyIDs: string[]): void =>
    void Lodex.update(policyIDs.map((policyID) => mergeUpdate(`${POLICY_JOIN_MEMBER}${policyID}`, {errors: null})));

const {ACCEPT, DECLINE} = CONST.REPORT.ACTIONABLE_MENTION_JOIN_WORKSPACE_RESOLUTION;

/** Answers a request to join that stands in the admins room. */
function resolveJoinRequest(
    command: typeof WRITE_COMMANDS.ACCEPT_JOIN_REQUEST | typeof WRITE_COMMANDS.DECLINE_JOIN_REQUEST,
    choice: typeof ACCEPT | typeof DECLINE,
    reportID: string | undefined,
    reportAction: ReportAction<'ACTIONABLEJOINREQUEST'> | undefined,
) {
    // Without the report there is no key to update, and without the action no request to answer,
    // so nothing is sent.
    if (!reportID || !reportAction) {
        Log.warn(`${choice}JoinRequest missing reportID or reportAction`, {reportID, reportAction});
        return;
    }
    const {reportActionID, originalMessage, actorAccountID} = reportAction;
    // The account named in the message goes before the one that wrote it. As ?? only skips null
    // and undefined, a 0 in the message would be kept.
    const accountID = originalMessage?.accountID ?? actorAccountID ?? CONST.DEFAULT_NUMBER_ID;
    // One workspace with one request is sent as JSON text, for example {"P1": {"requests":
    // [{"accountID": 7, "adminsRoomMessageReportActionID": "55"}]}}.
    const request = {requests: [{accountID, adminsRoomMessageReportActionID: reportActionID}]};
    void write(
        command,
        {requests: JSON.stringify({[originalMessage?.policyID ?? CONST.DEFAULT_NUMBER_ID]: request})},
        optimisticMerge(`${REPORT_ACTIONS}${reportID}`, {[reportActionID]: {originalMessage: {choice}, pendingAction: 'update'}}),
    );
}

export const acceptJoinRequest = (reportID: string | undefined, reportAction: ReportAction<'ACTIONABLEJOINREQUEST'> | undefined): void =>
    resolveJoinRequest(WRITE_COMMANDS.ACCEPT_JOIN_REQUEST, ACCEPT, reportID, reportAction);

export const declineJoinRequest = (reportID: string | undefined, reportAction: ReportAction<'ACTIONABLEJOINREQUEST'> | undefined): void =>
    resolveJoinRequest(WRITE_COMMANDS.DECLINE_JOIN_REQUEST, DECLINE, reportID, reportAction);

/** Asks the service to make the user the owner. Why it can't be arrives with the workspace. */
export function requestWorkspaceOwnerChange(policyID: string | undefined): void {
    // Merging into a workspace that isn't in the store would create a record of nothing but flags.
    if (!policyID || !getPolicy(policyID)) {
        return;
    }
    const key = `${POLICY}${policyID}` as const;
    // Sets all three flags at once, so that a new attempt (true, false, false) also wipes the
    // outcome of the last one.
    const state = (isLoading: boolean, isChangeOwnerSuccessful: boolean, isChangeOwnerFailed: boolean) => ({
        isLoading,
        isChangeOwnerSuccessful,
        isChangeOwnerFailed,
    });
    // Read when the request is made, but applied only on success; until then the old owner stays
    // on the record.
    const owner = {owner: getCurrentUserEmail(), ownerAccountID: getCurrentUserAccountID()};
    void write(
        WRITE_COMMANDS.REQUEST_WORKSPACE_OWNER_CHANGE,
        {policyID},
        {
            optimisticData: [mergeUpdate(key, {errorFields: null, ...state(true, false, false)})],
            successData: [mergeUpdate(key, {...state(false, true, false), ...owner})],
            failureData: [mergeUpdate(key, state(false, false, true))],
        },
    );
}

/** Ends a change of owner, so that its outcome no longer shows. */
export function clearWorkspaceOwnerChangeFlow(policyID: string): void {
    if (getPolicy(policyID)) {
        void Lodex.merge(`${POLICY}${policyID}`, {
            isLoading: false,
            isChangeOwnerSuccessful: false,
            isChangeOwnerFailed: false,
            errorFields: {changeOwner: null},
        });
    }
}

/** Asks which workspaces of the company the user could join. The code proves the address of an account that isn't validated yet. */
export function getAccessiblePolicies(validateCode?: string): void {
    const key = LODEXKEYS.VALIDATE_USER_AND_GET_ACCESSIBLE_POLICIES;
    // An empty code counts as none, both for the command and for the parameters.
    const command = validateCode ? WRITE_COMMANDS.VALIDATE_USER_AND_GET_ACCESSIBLE_POLICIES : WRITE_COMMANDS.GET_ACCESSIBLE_POLICIES;
    void write(command, validateCode ? {validateCode} : {}, {
        optimisticData: [mergeUpdate(key, {loading: true, errors: null})],
        successData: [mergeUpdate(key, {loading: false, errors: null})],
        failureData: [mergeUpdate(key, {loading: false})],
    });
}

import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {PolicyRole} from '@src/types/lodex/workspaces/PolicyEmployee';

/** What is chosen on the way to an invitation, kept until it is sent. */

const {WORKSPACE_INVITE_MEMBERS_DRAFT, WORKSPACE_INVITE_MESSAGE_DRAFT, WORKSPACE_INVITE_ROLE_DRAFT} = LODEXKEYS.DARUZUZION;

/** The chosen people: logins with their accounts. */
export function setWorkspaceInviteMembersDraft(policyID: string, members: Record<string, number> | null): void {
    void Lodex.set(`${WORKSPACE_INVITE_MEMBERS_DRAFT}${policyID}`, members);
}

export function setWorkspaceInviteMessageDraft(policyID: string, message: string | null): void {
    void Lodex.set(`${WORKSPACE_INVITE_MESSAGE_DRAFT}${policyID}`, message);
}

export function setWorkspaceInviteRoleDraft(policyID: string, role: PolicyRole | null): void {
    void Lodex.set(`${WORKSPACE_INVITE_ROLE_DRAFT}${policyID}`, role);
}

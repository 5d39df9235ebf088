/**
 * Provides the English text for managing workspace members: inviting them, changing roles, and
 * warning about or refusing a removal. The removal prompts are split by the role the member holds,
 * because the consequence differs: some roles pass to the workspace owner, while others must be
 * dealt with first. Choosing the right prompt, and the right plural form where two are offered, is
 * left to the caller.
 */
export const people = {
    addedWithPrimary: 'Some members were added with their primary logins.',
    // States a blocker rather than asking for confirmation: the member has to finish with the
    // report before removal.
    cannotRemoveUserDueToReport: ({memberName}: {memberName: string}) =>
        `${memberName} has an outstanding processing report to take action on. Please ask them to complete the required action before removing them from the workspace.`,
    error: {
        cannotRemove: "You can't remove yourself or the workspace owner",
        genericAdd: 'There was a problem adding this workspace member',
        genericRemove: 'There was a problem removing that workspace member',
    },
    findMember: 'Find member',
    genericFailureMessage: 'An error occurred removing a member from the workspace, please try again',
    importMembers: 'Import members',
    invitedBySecondaryLogin: ({secondaryLogin}: {secondaryLogin: string}) => `Added by secondary login ${secondaryLogin}.`,
    makeAdmin: 'Make admin',
    makeAuditor: 'Make auditor',
    makeMember: 'Make member',
    removeGroupMemberButtonTitle: 'Remove from group',
    removeMemberPrompt: ({memberName}: {memberName: string}) => `Are you sure you want to remove ${memberName}?`,
    // Expects the names of two people, the one leaving and the owner who takes over their
    // approvals. Swapping them would still compile, as both are strings, but would reverse the
    // meaning.
    removeMemberPromptApprover: ({approver, workspaceOwner}: {approver: string; workspaceOwner: string}) =>
        `If you remove ${approver} from this workspace, we'll replace them in the approval workflow with ${workspaceOwner}, the workspace owner.`,
    removeMemberPromptExporter: ({memberName, workspaceOwner}: {memberName: string; workspaceOwner: string}) =>
        `If you remove ${memberName} from this workspace, we'll replace them as the preferred exporter with ${workspaceOwner}, the workspace owner.`,
    removeMemberPromptPendingApproval: ({memberName}: {memberName: string}) =>
        `${memberName} has outstanding expense reports to approve. Please ask them to approve, or take control of their reports before removing them from the workspace.`,
    // Unlike the approver, exporter and technical contact prompts, this one offers no automatic
    // handover to the owner. The user must name another reimburser first, so no owner name is
    // needed.
    removeMemberPromptReimburser: ({memberName}: {memberName: string}) =>
        `You can't remove ${memberName} from this workspace. Please set a new reimburser in Workflows > Make or track payments, then try again.`,
    removeMemberPromptTechContact: ({memberName, workspaceOwner}: {memberName: string; workspaceOwner: string}) =>
        `If you remove ${memberName} from this workspace, we'll replace them as the technical contact with ${workspaceOwner}, the workspace owner.`,
    removeMemberTitle: 'Remove member',
    // Returns both plural forms and lets the caller pick. Only the singular names the member; the
    // plural ignores memberName, though the type still requires it.
    removeMembersPrompt: ({memberName}: {memberName: string}) => ({
        one: `Are you sure you want to remove ${memberName}?`,
        other: 'Are you sure you want to remove these members?',
    }),
    // Takes no arguments but stays a function, so it has the same one/other result shape as the
    // prompt above.
    removeMembersTitle: () => ({one: 'Remove member', other: 'Remove members'}),
    removeMembersWarningPrompt: ({memberName, ownerName}: {memberName: string; ownerName: string}) =>
        `${memberName} is an approver in this workspace. When you unshare this workspace with them, we’ll replace them in the approval workflow with the workspace owner, ${ownerName}`,
    removeRoomMemberButtonTitle: 'Remove from chat',
    removeWorkspaceMemberButtonTitle: 'Remove from workspace',
    selectAll: 'Select all',
    transferOwner: 'Transfer owner',
    // The label comes before the number, so no plural form is needed: 1 gives "Total workspace
    // members: 1".
    workspaceMembersCount: ({count}: {count: number}) => `Total workspace members: ${count}`,
};

/**
 * Provides the English wording for adding a personal message to an invitation, along with the
 * notice that someone has asked to join a workspace.
 */
export const inviteMessage = {
    confirmDetails: 'Confirm details',
    genericFailureMessage: 'An error occurred while inviting the member to the workspace. Please try again.',
    inviteMessagePrompt: 'Make your invitation extra special by adding a message below!',
    inviteNoMembersError: 'Please select at least one member to invite',
    joinRequest: ({user, workspaceName}: {user: string; workspaceName: string}) => `${user} requested to join ${workspaceName}`,
    personalMessagePrompt: 'Message',
};

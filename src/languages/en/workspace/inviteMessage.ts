export const inviteMessage = {
    confirmDetails: 'Confirm details',
    genericFailureMessage: 'Generic failure message',
    inviteMessagePrompt: 'Make your invitation extra special by adding a message below!',
    inviteNoMembersError: 'Please select at least one member to invite',
    joinRequest: ({user, workspaceName}: {user: string; workspaceName: string}) => `${user} requested to join ${workspaceName}`,
    personalMessagePrompt: 'Personal message prompt',
};

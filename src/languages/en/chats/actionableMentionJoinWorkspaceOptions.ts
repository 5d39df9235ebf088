/**
 * English labels for accepting or declining a request to join a workspace.
 */
export const actionableMentionJoinWorkspaceOptions = {
    accept: 'Accept',
    decline: 'Decline',
};

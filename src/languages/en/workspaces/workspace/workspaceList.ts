/**
 * Labels for joining a workspace directly or asking to join.
 */
export const workspaceList = {
    askToJoin: 'Ask to join',
    joinNow: 'Join now',
};

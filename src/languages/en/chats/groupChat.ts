/**
 * English default name for a group chat, and the warning shown before its last member leaves.
 */
export const groupChat = {
    // Always appends 's, so 'Ana' gives "Ana's group chat".
    defaultReportName: ({displayName}: {displayName: string}) => `${displayName}'s group chat`,
    lastMemberTitle: 'Heads up!',
    lastMemberWarning:
        "Since you're the last person here, leaving will make this chat inaccessible to all members. Are you sure you want to leave?",
};

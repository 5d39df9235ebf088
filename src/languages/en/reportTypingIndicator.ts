/**
 * Offers fixed English typing labels for one person, several people and multiple members.
 */
export const reportTypingIndicator = {
    areTyping: 'Are typing',
    isTyping: 'Is typing',
    multipleMembers: 'Multiple members',
};

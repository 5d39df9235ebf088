/**
 * Gives singular and plural typing phrases, lowercase so they can follow a name.
 */
export const reportTypingIndicator = {
    areTyping: 'are typing...',
    isTyping: 'is typing...',
    multipleMembers: 'Multiple members',
};

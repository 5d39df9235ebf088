/**
 * Labels the two ways of gathering people: extending a group or starting one.
 */
export const newChatPage = {
    addToGroup: 'Add to group',
    startGroup: 'Start group',
};

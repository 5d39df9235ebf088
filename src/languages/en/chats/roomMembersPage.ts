/**
 * Gives the failure texts for adding a member and for leaving the chat.
 */
export const roomMembersPage = {
    error: {
        genericAdd: 'There was a problem adding this room member',
        genericLeave: 'There was a problem leaving this chat',
    },
};
